using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using Achievement = Pitchwright.Simulation.AchievementManager.Achievement;
using Headline = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;
using Question = Pitchwright.Simulation.MatchDayPrePressConference.PreConferenceType;

namespace Pitchwright.Simulation;

/// <summary>What follows a match of the user's club. The order counts: a later headline takes the place of an earlier one.</summary>
internal sealed partial class PostMatchMessages(Club club, Fixture fixture, Club opponent, int result) : MessageRules(club)
{
    private const int Remembered = 20;

    /// <summary>A run is made of all that counts; preparation neither lengthens nor ends it.</summary>
    private readonly List<Fixture> _season = FixtureManager.Instance.GetLastXFixturesForClub(club.ClubID, int.MaxValue)
        .FindAll(match => match._fixtureType != FixtureType.Friendly);
    private readonly List<Fixture> _recent = FixtureManager.Instance.GetLastXFixturesForClub(club.ClubID, Remembered);
    private readonly int _ourRank = RankOf(club, fixture);
    private readonly int _theirRank = RankOf(opponent, fixture);

    private bool IsAtHome => fixture._homeTeam == Club;

    /// <summary>By how many places we were the favourites; below 0 for outsiders.</summary>
    private int PlacesAhead => _theirRank - _ourRank;

    public void Check(int meddlingCost)
    {
        User.restPlayersForNextMatch = false;
        HonourResult();
        HonourStatistics();
        Club.CheckForCompetitionMessages(result, fixture, _ourRank, opponent, _theirRank);
        ReportInjuries();
        ReviewForm();
        CountGoals();

        // Nobody cheers a win that puts the club out, or moans about a defeat that takes it through, or on the day that decides the season.
        var tieAgrees = TwoLegTie.GetMeaning(result, fixture, Club) == result;
        if (tieAgrees && (result > 0 ? CheerUpset() : result < 0 && !Newspaper.IsOutcomeWaiting && BlameSomebody()))
            return;

        WeighInterference(meddlingCost);
        Club.CheckForNextFixtureMessages();
    }

    private static int RankOf(Club side, Fixture match) => match._fixtureType == FixtureType.League ? side._leagueRank : 100 - side.GetClubRating();

    private static void Unlock(Achievement achievement, bool earned)
    {
        if (earned)
            AchievementManager.Instance.UnlockAchievement(achievement);
    }

    private int Run(Func<Fixture, bool> lasts) => _season.TakeWhile(lasts).Count();

    private void HonourResult()
    {
        if (result > 0)
            HonourWin();
        if (result == 0 && User.GetDrawBonus() >= 1)
            RewardsList.Instance.NewReward(Reward.RewardType.MatchDraw, 0);
        if (result <= 0)
            CountWinlessRun();
        if (result >= 0)
            CountUnbeatenRun();
    }

    private void HonourWin()
    {
        if (User.GetWinBonus() >= 1)
            RewardsList.Instance.NewReward(Reward.RewardType.MatchWin, 0);
        Unlock(Achievement.GiantKiller, opponent.GetTier(true) < Club.GetTier(true));
        Unlock(Achievement.WinLeagueGame, fixture._fixtureType == FixtureType.League);

        var wins = Run(match => match.GetWinner() == Club);
        Unlock(Achievement.Win3GamesInARow, wins == 3);
        Unlock(Achievement.Win10GamesInARow, wins == 10);
        if (wins >= 4 && wins % 2 == 0)
            Newspaper.SetPendingNewspaper(Headline.WinStreak, wins);

        Unlock(Achievement.WinOnPenalties, fixture.WentToPenalties());
        if (Club._seasonStats.won == 1)
            Say(Club, FirstWin);
    }

    private void CountWinlessRun()
    {
        var run = Run(match => match._played && match.GetWinner() != Club);
        if (run >= 5 && (run - 5) % 3 == 0 && HasFixturesLeft)
            Newspaper.SetPendingNewspaper(Headline.WinlessRun, run);

        var isHopeless = run >= 10 && HasFixturesLeft && Manager.Rating < 40 && Club._leagueRank > Club.ExpectedRank;
        if (isHopeless && Squad.GetLastStartingEleven() is [_, ..] eleven && TakeTurn(ref User.PlayersAskforChangeMsgShown, 9))
            Say(Dice.Pick(eleven), PlayersAskforChange, delay: 1);
    }

    private void CountUnbeatenRun()
    {
        var run = Run(match => match.GetLoser() != Club);
        Unlock(Achievement.TenGamesUnbeaten, run == 10);
        if (run >= 6 && run % 3 == 0)
            Newspaper.SetPendingNewspaper(Headline.UnbeatenRun, run);
    }

    private void HonourStatistics()
    {
        var ours = fixture.GetTeamStats(IsAtHome);
        Unlock(Achievement.KeepCleanSheet, GoalsAgainst(fixture) == 0);
        Unlock(Achievement.Make500PassesInMatch, ours?._successfulPasses >= 500);
        Unlock(Achievement.Have20ShotsOnTargetInAMatch, ours?._shotsOnTarget >= 20);
    }

    private void ReportInjuries()
    {
        foreach (var player in Squad.GetLastStartingEleven().Concat(Squad.GetLastStartingSubs()).Where(player => player.IsInjured()).ToList())
        {
            if (IsSentHome(player))
                continue;
            TellOfInjury(player);
            AskForRehab(player);
        }

        if (IsDirector && Squad.GetNumInjuredPlayers() >= 5 && TakeTurn(ref User.ManagerBemoansInjuriesHeadline, 4))
            Newspaper.SetPendingNewspaper(Headline.ManagerBemonasInjuries);
    }

    private void TellOfInjury(Player player)
    {
        if (player.IsOutForWeeks)
            Say(Physio, PlayerInjured1, delay: 1, param1: player._pID);
    }

    /// <summary>A borrowed player who is out for long goes back to his own club.</summary>
    private static bool IsSentHome(Player player)
    {
        if (!player.IsOnLoan() || player.GetEstimatedDaysLeftUntilRecovery() < 43)
            return false;

        if (DataManager.Instance.GetClub(player.LastClubID)?._squadController is { } parent && parent.IsLoanedOutFromThisClub(player))
            parent.RetrieveLoan(player, earlyRecall: true);
        return true;
    }

    private void AskForRehab(Player player)
    {
        if (player._squadStatus != SquadStatus.FirstString || player.GetEstimatedDaysLeftUntilRecovery() < 31 || Club.MedicalLevel > 4)
            return;
        if (player.GetWontRenewContract() && player.GetEstimatedDaysLeftUntilRecovery() > player.GetRemainingContractDays())
            return;

        Say(ManagerOr(StaffType.Physiotherapist), ManagerRequestPlayerRehab, ScriptLocalization.BtnNo, ScriptLocalization.BtnYes,
            delay: 3, player._pID, StoreManager.GetPlayerRehabPrice(player));
    }

    /// <summary>After every eighth match the board looks at the last six. Nobody complains on the day of a win.</summary>
    private void ReviewForm()
    {
        var played = Club._seasonStats.played;
        if (played == 0 || played % 8 != 0 || User.GetTimeInCurrentJob() < 8 || !HasFixturesLeft || _recent.Count < 6)
            return;

        var points = _recent.Take(6).Sum(match => match.GetPoints(Club));
        if (points >= 12 && result >= 0 && !Club.IsUserOnTheWayOut)
            Say(Club, BoardPleasedWithForm);
        if (result > 0)
            return;

        if (points <= 5)
            Say(Club, BoardConcernedWithForm);
        if (points <= 7)
            MatchDayPrePressConference.SetPendingPreMatchQuestion(points <= 4 && IsDirector ? Question.Points2 : AnyPointsQuestion());
        if (points <= 4)
            Newspaper.SetPendingNewspaper(Headline.FansUnrest);
    }

    private static Question AnyPointsQuestion() => Dice.Range(1, 100) > 50 ? Question.Points3 : Question.Points1;

    private void CountGoals()
    {
        var isBoring = Club._seasonStats.played >= 11 && Club._leagueRank > Club.ExpectedRank && _recent.Count >= 10 && _recent.Sum(GoalsFor) <= 7;
        if (isBoring && TakeTurn(ref User.BoringFootballHeadline, 9))
            Newspaper.SetPendingNewspaper(Headline.BoringFootball);
    }

    /// <summary>True when the manager has spoken, and nothing more is said today.</summary>
    private bool CheerUpset()
    {
        if (PlacesAhead < -17)
            Newspaper.SetPendingNewspaper(Headline.ExceptionalResult, opponent.ClubID);
        if (PlacesAhead >= -10 || !IsDirector || !TakeTurn(ManagerLadsPerformedWell, weeks: 8))
            return false;

        Say(Manager, ManagerLadsPerformedWell);
        return true;
    }

    private void WeighInterference(int cost)
    {
        if (!IsDirector || Manager.IsCaretaker)
            return;

        User.TeamMeddlingCostToDate = cost < 1 ? Math.Max(0, User.TeamMeddlingCostToDate - 5) : User.TeamMeddlingCostToDate + cost;
        var hasThreatened = User.ManagerQuitThreatInterferenceIssued;
        if (cost >= 1 && User.TeamMeddlingCostToDate > (8 - Manager.Personality) * (hasThreatened ? 20 : 10))
            Say(Manager, hasThreatened ? ManagerQuitsInterference : ManagerQuitThreatInterference);
    }
}
