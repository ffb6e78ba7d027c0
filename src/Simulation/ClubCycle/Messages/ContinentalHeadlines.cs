using Headline = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;

namespace Pitchwright.Simulation;

/// <summary>What the papers make of the end of a tie in a continental cup.</summary>
internal static class ContinentalHeadlines
{
    public static void Check(Club club, int result, Fixture fixture, Club opponent, bool wasFavourite)
    {
        var roundsLeft = CompetitionManager.Instance.GetRoundCount(fixture._compID) - fixture._round;
        if (roundsLeft == 0 && result != 0)
            Newspaper.SetPendingNewspaper(result > 0 ? Headline.TeamWinsCups : Headline.CupFinalLoss, (result > 0 ? club : opponent).ClubID, fixture._compID);
        else if ((roundsLeft == 1 || wasFavourite) && HasLostTie(club, fixture))
            Newspaper.SetPendingNewspaper(roundsLeft == 1 ? Headline.TeamLosesInSemiFinalOfAnyCup : Headline.TeamLosesCupGameToLowRankedTeam,
                -1, fixture._compID);
    }

    private static bool HasLostTie(Club club, Fixture secondLeg) =>
        secondLeg._replay >= 0
        && FixtureManager.Instance.GetFixture(secondLeg._replay) is { } firstLeg
        && new TwoLegTie(firstLeg, secondLeg) is { IsLevelOnAwayGoals: false } tie
        && tie.GetWinnerOnAwayGoals() != club;
}
