using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>The turn of the season: its last Friday, the new one's first day, and the contracts that end on 30 June.</summary>
public sealed partial class GameController
{
    public const int ProcessingStages = 5;

    /// <summary>How many stages of the new season's preparation are done; all of them while none runs.</summary>
    public int ProcessingStage { get; private set; } = ProcessingStages;

    public Signal ProcessingStageChanged { get; } = new();

    /// <summary>Closes the season for every club, and lets the date run on to 7 June.</summary>
    public IEnumerator<object?> EndOfSeason()
    {
        if (Today.Year == DateManager.startYear + 10)
            AchievementManager.Instance.UnlockAchievement(AchievementManager.Achievement.Play10Seasons);
        if (Today.Year == DateManager.startYear + 20)
            AchievementManager.Instance.UnlockAchievement(AchievementManager.Achievement.Play20Seasons);
        CompetitionManager.Instance.UpdateClubRanks();
        StaffTransferMarket.Instance.ProcessOffers();
        StaffTransferMarket.Instance.ClearSearchRequests();
        yield return null;

        yield return Slices.EachClub(club =>
        {
            club.FinalWeeklyUpdate();
            club.EndOfYearUpdate();
        });
        do
            yield return AdvanceDate();
        while (Today.Day < DateManager.startDay);
    }

    public IEnumerator<object?> PrepareNewSeason()
    {
        // Awards that nobody has come to see go with the tables that they are read from.
        SeasonAwards.Instance.awardsPending = false;
        yield return ReachStage(0);
        MoraleManager.Instance.UpdateMoraleAfterSeasonFinish();
        FixtureManager.Instance.GenerateFixtures(firstSeason: false);
        yield return null;
        CompetitionManager.Instance.ChampsLeague.Initialise();

        yield return ReachStage(1);
        yield return Slices.EachClub(club =>
        {
            club.ResetSeasonStats();
            club._financeController.SettleOpenWeek();
            club._financeController.CalculateBudgets();
        });
        // Whoever has come today was promised a clean start, and the new budgets know nothing of it.
        if (User.GetTimeInCurrentJob() == 0)
            _myClub?._financeController.CoverOverspending();
        _myClub?.SendTVMoneyEmail();
        User.ForgetSeason();
        Utils.ResetAllAgentsConfidenceInYou();

        yield return ReachStage(2);
        yield return RenewPeople();

        yield return ReachStage(4);
        yield return Slices.Each(DataManager.Instance.Players, player => player.NewSeason());
        YouthManager.Instance.ReleaseAllYouth();
        TransferMarket.Instance.ClearTransferHistory();
        yield return null;
        OpenUsersSeason();
        yield return ReachStage(ProcessingStages);
    }

    /// <summary>Once a year, also when the day is worked out again after a match or a load.</summary>
    public IEnumerator<object?> SeasonContractUpdates()
    {
        if (SeasonMarks.Instance.ContractRunYear == Today.Year)
            yield break;

        SeasonMarks.Instance.ContractRunYear = Today.Year;
        yield return Slices.EachClub(club => club.StartOfSeasonContractsUpdate());
        yield return Slices.EachClub(club => club._squadController.ResolveRemainingContracts());
        if (Today.Year == DateManager.startYear)
            yield return Slices.EachClub(club => club._staffController.RenegotiateContracts());
        else
            AskUserForNewDeals();
        yield return Slices.EachClub(club =>
        {
            if (club != _myClub)
                club._staffController.ForceHireManagerIfPositionVacant();
        });
    }

    private IEnumerator<object?> ReachStage(int stage)
    {
        ProcessingStage = stage;
        ProcessingStageChanged.Raise();
        yield return Wait.Seconds(0.15f);
    }

    /// <summary>Youths come through, the old without a club give up, and the records of the long retired become new people.</summary>
    private IEnumerator<object?> RenewPeople()
    {
        var world = DataManager.Instance;
        var freePlayers = world.Players.Where(player => player.ClubID == ClubIds.FreeAgents).ToList();
        var freeStaff = world.Staff.Where(member => member.ClubID == ClubIds.FreeAgents).ToList();
        yield return Slices.EachClub(club => club.StartOfSeasonUpdate());

        yield return ReachStage(3);
        yield return Slices.Each(freePlayers, player => player.FreeAgentRetirementCheck());
        foreach (var member in freeStaff.Where(member => member.RetirementRoll()))
            member.Retire();
        yield return null;
        world.StaffAndPlayerRecycling();
    }

    private void OpenUsersSeason()
    {
        JobManager.Instance.GenerateVacancies();
        CheckForEndOfSeasonJobOffers(User.HitTargets, User.FinanceSuitableForJobOffers);
        CheckForAgentJobOffers();
        if (_myClub is null)
            return;

        _myClub._financeController.StartSeasonSponsorship();
        User.targets.SetupSeasonTargets();
        if (User is { PlayingInManagerRole: false, PromotedAssistantManagerToManager: true }
            && _myClub.GetStaffMember(StaffType.Manager) is { StaffID: not -1 })
            TickerTapeList.Instance.NewMessage(_myClub, TickerTapePanelType.MakeAssistantManagerPromotionPermenant,
                ScriptLocalization.Decline, ScriptLocalization.AGREE, delay: 1);
    }

    private void AskUserForNewDeals()
    {
        _myClub?._squadController.SeeIfAnyPlayersWantToSignForLife();
        if (User.currentAgent != -1 && Today.Year >= User.GetAgentContractExpire())
            TickerTapeList.Instance.NewMessage(Speaker.OfAgent(User.currentAgent), TickerTapePanelType.AgentRenewal,
                ScriptLocalization.Decline, ScriptLocalization.Accept, delay: 1);
    }
}
