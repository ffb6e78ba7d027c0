using static System.DayOfWeek;
using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using Intensity = Pitchwright.Simulation.StaffDataCardTrainingIntensity.TrainingIntensity;

namespace Pitchwright.Simulation;

/// <summary>What comes up while matches are being played: results, money, training and fitness.</summary>
internal sealed partial class DailyMessages
{
    private const int DaysBetweenWarnings = 28;

    /// <summary>What waits while a rest is asked for, and what is said on the way back from one.</summary>
    private static readonly TickerTapeEntry.TickerTapePanelType[] s_restsFromTraining =
        [ManagerRequestFitnessCamp, SquadRecovery, SquadMoraleCamp, StaffSquadLuxuryBreak];

    private static Intensity Training => (Intensity)User.trainingIntensity;

    private void CheckRunningSeason()
    {
        var weekday = _today.DayOfWeek;
        if (weekday == Friday && InMonths(11, 4) && _today.Day > DateTime.DaysInMonth(_today.Year, _today.Month) - 7 && IsDirector)
            TalkAboutMonth();
        if (weekday == Monday && InMonths(9, 4))
            Club.CheckForU23Game();
        if (weekday == Friday && User.U23OpponentClubID != -1)
            Club.CheckForU23Result();
        TalkAboutMoney();
        var trains = weekday == Thursday && (FixtureManager.Instance.GetNextFixtureForClub(Club) is not { } next || DaysUntil(next) > 0);
        if (trains)
            RiskTrainingInjury();
        JudgeIntensity();
        if (_today is not { Month: 8, Day: <= 14 })
            CheckFitness();
        if (trains && HasFixturesLeft && LastCompetitiveMatch is { } last && last.GetLoser() == Club && DaysUntil(last) >= -7
            && Dice.Range(0, 25) < 10)
            ReportOnTraining();
    }

    private Fixture? LastCompetitiveMatch => LastFixtures(1) is [{ _fixtureType: not FixtureType.Friendly } last] ? last : null;

    /// <summary>The talk offers praise (1) or criticism (0); where results and table disagree, chance decides.</summary>
    private void TalkAboutMonth()
    {
        if (LastCompetitiveMatch is not { } last || Manager.IsCaretaker || Manager.ContractStartDate() > last._matchDate)
            return;

        var isOnTarget = Club._leagueRank <= Club.GetExpectedFinishLowerBound();
        var wentWell = last.GetLoser() != Club && (isOnTarget || HasWonThisMonth());
        Say(Manager, TalkToManagerMonthly, param1: wentWell != isOnTarget ? Dice.Range(0, 2) : isOnTarget ? 1 : 0);
    }

    private bool HasWonThisMonth() =>
        FixtureManager.Instance.GetFixturesForClubForMonth(Club, _today.Month).Exists(match => match._played && match.GetWinner() == Club);

    /// <summary>
    /// Whoever has just asked for a rest has said how training goes, and nobody trains here while the team is away. A new manager first looks round.
    /// </summary>
    private void ReportOnTraining()
    {
        if (Manager.InChargeSince >= _today.AddDays(-1) || s_restsFromTraining.Any(TickerTapeList.Instance.IsTickerTapePending))
            return;

        Squad.SortPlayersByRating();
        var fittest = Squad.GetPlayers().Where(player => !player.IsInjured()).Take(12).ToList();
        List<TickerTapeEntry.TickerTapePanelType> reports = [];
        if (fittest.Count > 0)
            reports.Add(SessionAt(fittest.Average(player => player.Morale)));
        if (Squad.GetNumInjuredPlayers() >= 5 && Squad.GetPlayers().Count(player => !player.IsInjured()) < 22)
            reports.Add(ManagerTrainingInjuries);
        reports.Add(ManagerTrainingGeneric1);
        if (IsDirector)
            reports.Add(ManagerTrainingGeneric2);
        reports.Add(ManagerTrainingGeneric3);
        var report = Dice.Pick(reports);
        if (TakeTurn(report, weeks: 8))
            Say(ManagerOr(StaffType.Coach), report);
    }

    private static TickerTapeEntry.TickerTapePanelType SessionAt(float morale) => morale switch
    {
        > 75 => ManagerTrainingVeryGood,
        > 60 => ManagerTrainingGood,
        >= 45 => ManagerTrainingOkay,
        _ => ManagerTrainingPoor,
    };

    private void TalkAboutMoney()
    {
        if (User.GetCoinBalance() < 1000 && TakeTurn(ref User.LowCoinsMessageShown, 40))
            Point(Club, BoardBuyCoins, ScriptLocalization.View_Coin_Deals);
        if (User.reputation > User.managerialRating + 7 && TakeTurn(ref User.UpgradeCoachingBadgeMsgShown, 26))
            Say(Club, UpgradeCoachingBadge, ScriptLocalization.BtnNo, ScriptLocalization.ShowBadges);
        if ((On(month: 8, Tuesday, 8, 14) || On(month: 1, Tuesday, 22, 28)) && NeedsInvestor())
            Say(Club, BoardInvestmentReq);
        if (On(month: 9, Tuesday, 12, 18) && Club.CanAffordUpgrade() && !ConstructionController.Instance.AnyJobExists(Club.ClubID))
            Point(Club, Boardurgesimprovements, ScriptLocalization.SeeFacilities, param1: InThreeFigures(Finances.GetRemainingTransferBudget(true)));
        if (On(month: 10, Tuesday, 25, 31) && HasEmptySeats && User.GatePrice > (int)QXVUser.GatePriceEnum.VeryLow
            && Club.GetOptimalTicketPrice() != User.GatePrice)
            Say(CommercialManager, LowerPricesRequest, ScriptLocalization.NotNow, ScriptLocalization.BtnYes, param1: Club.GetOptimalTicketPrice());
    }

    /// <summary>Nobody speaks of odd pounds.</summary>
    private static int InThreeFigures(int sum) => (int)Utils.RoundToIncrement(sum, Utils.GetIncrement(sum) / 10f);

    private bool NeedsInvestor()
    {
        if (Finances.Balance >= Club.Fanbase * (Club.Tier == 1 ? 10L : 5L))
            return false;

        var wagesLeft = Finances.GetRemainingWageBudget(perWeek: true);
        return (wagesLeft < 0 && (User.BudgetChangedRequested > 0 || !Finances.CanAffordWageBudgetIncrease()))
            || (Finances.GetRemainingTransferBudget(true) < 0 && wagesLeft < 2L * Finances.GetAveragePlayerWageBill())
            || Finances.GetCurrentFinancialHealth() >= 4;
    }

    private void RiskTrainingInjury()
    {
        var chancesIn75 = Training switch { Intensity.VeryIntense => 18, Intensity.Balanced => 8, Intensity.Relaxed => 3, _ => 0 };
        if (Dice.Range(0, 75) >= chancesIn75)
            return;

        var fit = Squad.GetPlayers().Where(player => !player.IsInjured()).ToList();
        if (AnyOf(fit) is not { } unlucky)
            return;

        unlucky.InjurePlayer(InjuryData.GetRandomInjury(mildOnly: true));
        Say(Physio, PlayerInjuredTraining, param1: unlucky._pID);
        if (Squad.GetSquadFitness() > 70 && Training == Intensity.VeryIntense)
            Say(Dice.Pick(fit), PlayerMoansAboutTrainingToHard);
    }

    private void JudgeIntensity()
    {
        var isTooSoft = Training == Intensity.Relaxed && InMonths(9, 3) && Squad.GetSquadFitness() < 70;
        if (isTooSoft && Squad.GetFirstStringPlayers() is [_, ..] firstString && TakeTurn(ref User.PlayerMoansAboutTrainingMsgShown, 4))
            Say(Dice.Pick(firstString), PlayersMoansAboutTrainingToRelaxed);
        if (Training == Intensity.VeryIntense && Squad.GetNumInjuredPlayers() >= 5 && TakeTurn(ref User.SportsScientistTrainingAdviceMsgShown, 4))
            Say(Scientist, SportsScientistTrainingAdvice);
    }

    /// <summary>Three days before a match the single players are looked at, two days before it the team.</summary>
    private void CheckFitness()
    {
        if (FixtureManager.Instance.GetNextFixtureForClub(Club) is not { } next || DaysUntil(next) is not (2 or 3))
            return;

        var team = Squad.GetFirstStringPlayers().FindAll(player => !player.IsInjured() && !player.IsSuspended());
        if (DaysUntil(next) == 3 && Scientist.StaffID != -1)
            WarnOfExhaustion(team.FindAll(player => player.Fitness < 15));
        if (DaysUntil(next) == 2 && team.Count > 0)
            JudgeTeamFitness(team.Average(player => player.Fitness));
    }

    /// <summary>Names the most tired. Somebody always is, and needn't be named before each match.</summary>
    private void WarnOfExhaustion(List<Player> exhausted)
    {
        if (exhausted.MinBy(player => player.Fitness) is not { } player || !SeasonMarks.Instance.TakeTurn(SportsScientistPlayerFitnessLow, DaysBetweenWarnings))
            return;

        if (Squad.GetTopPlayers().Contains(player))
            Say(Scientist, SportsScientistPlayerFitnessboostrequest, ScriptLocalization.BtnNo, param1: player._pID);
        else
            Say(Scientist, SportsScientistPlayerFitnessLow, param1: player._pID);
    }

    private void JudgeTeamFitness(float fitness)
    {
        if (fitness < 55 && TakeTurn(ref User.TrainingCampMessageShown, 6))
        {
            Say(ManagerOr(StaffType.Coach), ManagerRequestFitnessCamp, ScriptLocalization.BtnNo, ScriptLocalization.BtnYes,
                param1: StoreManager.GetBasePrice(StoreManager.PurchaseID.FitnessCamp));
        }
        else if (fitness < 65 && Scientist.StaffID != -1 && Scientist.Rating < Club.GetClubRating() - 4 && IsSettled(Scientist)
            && TakeTurn(ref User.SportsScientistMsgShown, 13))
        {
            Say(ManagerOr(StaffType.AssistantManager), ManagerConcernsSportsS);
        }
    }
}
