using static Pitchwright.Simulation.AchievementManager.Achievement;
using Headline = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;

namespace Pitchwright.Simulation;

/// <summary>Who was best in the league, and what its results mean to the user.</summary>
public sealed partial class League
{
    private static readonly Dictionary<(Country Country, int Tier), AchievementManager.Achievement> s_titles = new()
    {
        [(Country.England, 1)] = WinE1,
        [(Country.England, 2)] = WinE2,
        [(Country.England, 3)] = WinE3,
        [(Country.England, 4)] = WinE4,
        [(Country.England, 5)] = WinE5,
        [(Country.France, 1)] = WinF1,
        [(Country.France, 2)] = WinF2,
        [(Country.Germany, 1)] = WinG1,
        [(Country.Germany, 2)] = WinG2,
        [(Country.Italy, 1)] = WinI1,
        [(Country.Italy, 2)] = WinI2,
        [(Country.Scotland, 1)] = WinSco1,
        [(Country.Scotland, 2)] = WinSco2,
        [(Country.Spain, 1)] = WinS1,
        [(Country.Spain, 2)] = WinS2,
        [(Country.Argentina, 1)] = WinA1,
        [(Country.Brazil, 1)] = WinB1,
        [(Country.Mexico, 1)] = WinM1,
        [(Country.Netherlands, 1)] = WinN1,
        [(Country.Portugal, 1)] = WinP1,
        [(Country.Russia, 1)] = WinR1,
        [(Country.Turkey, 1)] = WinT1,
        [(Country.US, 1)] = WinUS1,
    };

    /// <summary>One win makes no manager of the month.</summary>
    private const int FewestMatches = 2;

    /// <summary>The manager whose club took the largest share of its points since the first of the month.</summary>
    public Staff? GetManagerOfTheMonth()
    {
        var today = Today;
        var start = new DateTime(today.Year, today.Month, 1);
        return GetBestManager(club => FixtureManager.Instance.GetFixturesForClubFromDate(club, start, played: true));
    }

    /// <summary>The same for the whole season, among clubs with enough matches.</summary>
    public Staff? GetManagerOfTheSeason() => GetBestManager(club =>
    {
        var fixtures = FixtureManager.Instance.GetAllFixturesForClub(club);
        return fixtures.Count < _teams.Count / 2 ? [] : fixtures;
    });

    /// <summary>All players of all clubs, in the order of the table.</summary>
    public List<Player> GetLeaguePlayers() => [.. _teams.SelectMany(c => c._squadController.GetPlayers())];

    /// <summary>
    /// The papers write about the champions of the country where the user works; those of other leagues than his own only if there's nothing else.
    /// </summary>
    public void CheckForLeagueTableHeadlines(Fixture fixture)
    {
        if (!HasUser || CompetitionManager.HomeCountry != _country || !AllPlayed() || _teams[0].IsUsersClub)
            return;

        if (MyClub?._currentLeague == this || !Newspaper.IsAnyWaiting)
            Newspaper.SetPendingNewspaper(Headline.TeamwinsLeague, _teams[0].ClubID, fixture._compID);
    }

    public override void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank)
    {
        if (MyClub is not { } club)
            return;

        if (fixture._compID != _compID)
            TellPlayoffResult(club, fixture, opponent);
        else if (AllPlayed())
            TellSeasonResult(club, fixture);
        else
            AnnounceWhatIsCertain(club);
    }

    /// <summary>A manager is judged by his own matches, if they are at least half of his club's.</summary>
    private Staff? GetBestManager(Func<Club, List<Fixture>> getFixtures)
    {
        var bestShare = 0f;
        Staff? best = null;
        foreach (var club in _teams)
        {
            if (club.GetStaffMember(StaffType.Manager) is not { IsCaretaker: false } manager)
                continue;

            var played = getFixtures(club).FindAll(f => f._played);
            var his = played.FindAll(f => f._matchDate > manager.InChargeSince);
            if (his.Count < FewestMatches || 2 * his.Count < played.Count)
                continue;

            var points = his.Sum(f => f.GetPoints(club));
            var share = (float)points / (3 * his.Count);
            if (share > bestShare)
                (bestShare, best) = (share, manager);
        }

        return best;
    }

    private void TellPlayoffResult(Club club, Fixture fixture, Club opponent)
    {
        Club? winner, loser;
        if (_playoffs == PlayoffType.Standard)
        {
            if (fixture._round != FinalRound)
                return;
            (winner, loser) = (fixture.GetWinner(), fixture.GetLoser());
        }
        else
        {
            if (GetRelegationTie() is not { } tie)
                return;
            (winner, loser) = (tie.GetWinner(), tie.GetLoser());
            if (winner is null || loser is null || winner.Tier <= loser.Tier)
                return;
        }

        if (winner == club)
            TellPromotion(fixture);
        else if (SendsDown(club))
            Newspaper.SetPendingNewspaper(Headline.TeamRelegated);
        else if (loser == club)
            Newspaper.SetPendingNewspaper(Headline.CupFinalLoss, opponent.ClubID, fixture._compID);
    }

    private static void TellPromotion(Fixture fixture)
    {
        Announce(Headline.TeamPromoted, -1, fixture._compID);
        RewardsList.Instance.NewReward(Reward.RewardType.Promotion, 0);
        MoraleManager.Instance.UpdateConfidenceImmediatlyAfterPromotion();
    }

    private void TellSeasonResult(Club club, Fixture fixture)
    {
        if (club._leagueInfo.lost == 0)
            AchievementManager.Instance.UnlockAchievement(SeasonUnbeaten);

        if (club._leagueRank == 1)
        {
            TellTitle(club, fixture);
        }
        else if (club._leagueRank <= _automaticPromotion)
        {
            TellPromotion(fixture);
            Screens.ShowRatingPrompt();
        }
        else if (SendsDown(club))
        {
            Announce(Headline.TeamRelegated, -1, null);
        }
        else if (User.RelegationFearsAdmitted && club._leagueRank <= _teamCount - GetRelegationCount(automaticOnly: false))
        {
            Newspaper.SetPendingNewspaper(Headline.AvoidRelegation);
        }

        if (club.GetRankDifference() > 0)
            return;

        if (User.GetHitTargetBonus() >= 1)
            RewardsList.Instance.NewReward(Reward.RewardType.HitSeasonTarget, 0);
        AchievementManager.Instance.UnlockAchievement(MeetTarget);
        club._financeController.PayEndOfSeasonRewardBonus();
    }

    private void TellTitle(Club club, Fixture fixture)
    {
        MoraleManager.Instance.UpdateConfidenceImmediatlyAfterWinningCompetition(true, club.Tier, fixture._compID);
        Announce(Headline.TeamwinsLeague, club.ClubID, fixture._compID);
        RewardsList.Instance.NewReward(Reward.RewardType.WinLeague, 0);
        if (club.Tier != 1)
            RewardsList.Instance.NewReward(Reward.RewardType.Promotion, 0);
        Screens.ShowRatingPrompt();

        if (s_titles.TryGetValue((club.Country, club.Tier), out var title))
            AchievementManager.Instance.UnlockAchievement(title);
        CupHonours.UnlockDoubles(club.HasWonDomesticCup(), club.HasWonEuropeanCup());
    }
}
