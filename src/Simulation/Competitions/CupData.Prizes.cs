/*
 * Pays clubs for cup ties and reacts to the cup matches of the user's club. ReportMatchResult pays
 * each decided tie through GiveResultAward, and RoundComplete calls CupFinalDecided after the
 * final, which goes on to CelebrateCup if the user's club has won. CheckForCompetitionMessages is
 * on a separate path: CompetitionManager calls it, and it sees a match only from the side of the
 * user's club. Both paths take the last entry of _rounds as the final.
 */
using static Pitchwright.Simulation.AchievementManager.Achievement;
using Headline = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;
using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>The money and the noise around a domestic cup.</summary>
public sealed partial class CupData
{
    /// <summary>What a won tie pays, by cup tier and by the rounds left until the final; the last column counts for all rounds before it.</summary>
    private static readonly int[][] s_winnerPrizes =
    [
        [1_800_000, 900_000, 360_000, 180_000, 90_000, 67_500, 27_000, 18_000],
        [100_000, 25_000, 15_000, 10_000, 7_000, 5_000],
        [50_000, 16_000, 8_000, 7_000, 6_000, 5_000],
        [25_000, 10_000, 5_000, 3_000, 1_000],
    ];

    private static readonly Dictionary<Country, AchievementManager.Achievement> s_mainCups = new()
    {
        [Country.Argentina] = WinAC1,
        [Country.Brazil] = WinBC1,
        [Country.England] = WinEC1,
        [Country.France] = WinFC1,
        [Country.Germany] = WinGC1,
        [Country.Italy] = WinIC1,
        [Country.Mexico] = WinMC1,
        [Country.Netherlands] = WinNC1,
        [Country.Portugal] = WinPC1,
        [Country.Russia] = WinRC1,
        [Country.Scotland] = WinScoC1,
        [Country.Spain] = WinSC1,
        [Country.Turkey] = WinTC1,
        [Country.US] = WinUSC1,
    };

    /// <summary>
    /// Indexed by tier less one, so an English cup needs a tier from 1 to 4. Other countries have
    /// an achievement only for the main cup.
    /// </summary>
    private static readonly AchievementManager.Achievement[] s_englishCups = [WinEC1, WinEC2, WinEC3, WinEC4];

    /// <summary>Pays the prize of a decided tie. Losers of a final get half, as do those of a main cup's semi-finals.</summary>
    public void GiveResultAward(Fixture fixture, Club? winner, Club? loser)
    {
        if (winner is null || loser is null || fixture._fixtureType != FixtureType.DomCup)
            return;

        // A tier outside the table takes the nearest row.
        var prizes = s_winnerPrizes[Math.Clamp(_tier, 1, s_winnerPrizes.Length) - 1];
        // Zero for the final and one for the semi-finals, so the columns run backwards through the
        // cup. In a tier 2 cup of eight rounds a first-round win gives 7, which is capped at
        // column 5 and pays 5,000; the final pays 100,000 and its loser 50,000.
        var toFinal = _rounds.Count - fixture._round;
        var prize = prizes[Math.Min(toFinal, prizes.Length - 1)];
        winner._financeController.GrantAwardMoney(prize);
        if (toFinal == 0 || (toFinal == 1 && _tier == 1))
            loser._financeController.GrantAwardMoney(prize / 2);
    }

    /// <summary>The winner of the final, once it is played.</summary>
    public Club? GetCupWinner() => GetFinal()?.GetWinner();

    /// <summary>
    /// The result must be in the fixture before this is called: a final that is missing, unplayed
    /// or without a winner throws.
    /// </summary>
    public void CupFinalDecided()
    {
        if (GetFinal() is not { _played: true } final)
            throw new InvalidDataException($"Cup finished but unable to find final: {_compID}");
        var winner = final.GetWinner() ?? throw new InvalidDataException($"Cup has no winner: {_compID}");

        // When the user's club is in the final, CheckForCompetitionMessages sets the headline, so
        // only a final between other clubs makes news here.
        if (winner.IsUsersClub)
            CelebrateCup(winner);
        else if (!final.Involves(MyClub) && _tier <= 2 && HasUser && CompetitionManager.HomeCountry == _country)
            Newspaper.SetPendingNewspaper(Headline.TeamWinsCups, winner.ClubID, _compID);
    }

    public override void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank)
    {
        if (MyClub is not { } club)
            return;

        var isFinal = fixture._round == _rounds.Count;
        switch (TwoLegTie.GetMeaning(result, fixture, club))
        {
            case 1:
                // A smaller rank is the better one. If we are 20th, beating the 12th delights the
                // board (19 < 20) but beating the 13th doesn't (20 < 20 fails).
                if (opponentRank + 7 < ourRank)
                    TellBoardsMind(club, PanelType.BoardDelightedCupWin);
                if (isFinal)
                    Newspaper.SetPendingNewspaper(Headline.TeamWinsCups, club.ClubID, _compID);
                break;
            case 0 when opponent.GetTier(true) < club.GetTier(true):
                Newspaper.SetPendingNewspaper(Headline.GoodCupResult, opponent.ClubID, _compID);
                break;
            // After a lost first leg the tie is still open, so neither the board nor the newspaper
            // reacts yet.
            case -1 when !IsFirstLeg(fixture):
                if (ourRank < opponentRank - 7)
                    TellBoardsMind(club, PanelType.BoardDisapointedCupExit);
                // At most one headline is set, and the stage of the cup goes before the gap in
                // rank. As the 5th we make the last one by losing to the 16th (5 < 6), but not to
                // the 15th.
                if (isFinal)
                    Newspaper.SetPendingNewspaper(Headline.CupFinalLoss, opponent.ClubID, _compID);
                else if (GetRound(fixture._round)?._matchCount == 2)
                    Newspaper.SetPendingNewspaper(Headline.TeamLosesInSemiFinalOfAnyCup, -1, _compID);
                else if (ourRank < opponentRank - 10)
                    Newspaper.SetPendingNewspaper(Headline.TeamLosesCupGameToLowRankedTeam, -1, _compID);
                break;
        }
    }

    private Fixture? GetFinal() => GetFixtures(_rounds[^1]).FirstOrDefault();

    /// <summary>
    /// The first match of a replay round has a negative _replay too, so the type of the round must
    /// be checked as well.
    /// </summary>
    private bool IsFirstLeg(Fixture fixture) => fixture._replay < 0 && GetRound(fixture._round)?._roundType == RoundType.TwoLeg;

    private void CelebrateCup(Club winner)
    {
        var isMajor = _tier == 1;
        CupHonours.Record(_compID, _tier);
        winner.AdjustFanbase(isMajor ? 100_000 : 30_000);
        User.AdjustReputation(isMajor ? 1 : 0.5f, true);
        RewardsList.Instance.NewReward(isMajor ? Reward.RewardType.WinMajorCup : Reward.RewardType.WinMinorCup, 0);
        CupHonours.UnlockDoubles(winner.HasWonLeague(), winner.HasWonEuropeanCup());
        Screens.ShowRatingPrompt();

        if (_country == Country.England)
            AchievementManager.Instance.UnlockAchievement(s_englishCups[_tier - 1]);
        else if (isMajor && s_mainCups.TryGetValue(_country, out var achievement))
            AchievementManager.Instance.UnlockAchievement(achievement);
    }

    private static void TellBoardsMind(Club club, PanelType message) =>
        TickerTapeList.Instance.NewMessage(club, message, null, ScriptLocalization.ButtonOkay, delay: 0);
}
