using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation.Tests;

public class HiringTests
{
    private readonly SmallWorld _world = new();

    private StaffController Mine => _world.Mine._staffController;

    private FinanceController Accounts => _world.Mine._financeController;

    [Fact]
    public void SomebodyFromAnotherClubCostsHisFeeAndLeavesACaretakerBehind()
    {
        var coach = _world.Employ(_world.Other, StaffType.Coach, 55);
        coach.DateOfBirth = "1/1/1950";

        Mine.Hire(coach, 3100, 20_000, 2, -1);

        Assert.Same(coach, Mine.GetStaffMember(StaffType.Coach));
        Assert.Equal((SmallWorld.MyClubID, SmallWorld.OtherClubID, new DateTime(2021, 7, 1)), (coach.ClubID, coach.LastClub, coach.GetContractExpiry()));
        Assert.True(_world.Other.GetStaffMember(StaffType.Coach)!.IsCaretaker);
        Assert.Equal((20_000 + 32_240, 32_240), (Accounts._twTransferCosts, Accounts._twAgentCosts));
        Assert.Equal(3700, TickerTapeList.Instance.tickerMessages.Single(entry => entry.panelType == TickerTapePanelType.ManagerWantsImprovedDeal).param1);
    }

    [Theory]
    [InlineData(StaffType.Physiotherapist, 56, 56)]
    [InlineData(StaffType.SportsScientist, 48, 52)]
    [InlineData(StaffType.U23Manager, 0, 0)]
    public void WhoMindsTheRoleAfterASacking(StaffType role, int least, int most)
    {
        _world.Employ(_world.Mine, StaffType.AssistantManager, 71);
        var member = _world.Employ(_world.Mine, role, 60);
        var (before, severance) = (Accounts._twTransferCosts, member.GetDefaultSeverence());

        Mine.Fire(member, true, false, false);

        Assert.InRange(Mine.GetAllStaff()[(int)role]?.Rating ?? 0, least, most);
        Assert.Equal((ClubIds.FreeAgents, 0, before + severance), (member.ClubID, member.Wage, Accounts._twTransferCosts));
    }

    [Fact]
    public void TheOldRetireAndAStrangerIsLeftAlone()
    {
        var (stranger, own) = (_world.Other.GetStaffMember(StaffType.Manager)!, Mine.GetStaffMember(StaffType.CommercialManager)!);
        stranger.DateOfBirth = own.DateOfBirth = "1/1/1953";

        Mine.Fire(stranger, true, true, true);
        Mine.Fire(own, false, false, false);

        Assert.Equal((SmallWorld.OtherClubID, ClubIds.JustRetired, 0), (stranger.ClubID, own.ClubID, Accounts._twTransferCosts));
    }

    [Fact]
    public void ANewManagerNamesTheWeakOfTheOldStaffOnceInSixWeeks()
    {
        MakeAName();
        foreach (var (role, rating) in new[] { (StaffType.Coach, 69), (StaffType.Scout, 70), (StaffType.Physiotherapist, 50) })
        {
            _world.Employ(_world.Mine, role, rating).EndContractIn(2022);
            _world.AddFreeStaff(role, 72);
        }

        _world.Mine._squadController.UpdateSquadStatuses();
        Mine.Hire(_world.AddFreeStaff(StaffType.AcademyManager, 50), 100, 0, 2, -1);
        Assert.DoesNotContain(TickerTapePanelType.ManagerWantsImprovedDeal, StaffWorld.Said);

        Mine.Hire(_world.AddFreeStaff(StaffType.Manager, 74), 1000, 0, 2, -1);
        Assert.Equal(Newspaper.NewsPaperHeadline.NewManagerAppointment1, (Newspaper.NewsPaperHeadline)User.PendingNewsPaperHeadline);
        Assert.Contains(TickerTapePanelType.ImpressedWithManager, StaffWorld.Said);
        Mine.CheckManagerWantsStaff(Mine.GetStaffMember(StaffType.Manager)!, true);

        Assert.Equal([TickerTapePanelType.ManagerStaffNotWanted, TickerTapePanelType.ManagerStaffNotWanted2],
            StaffWorld.Said.Where(said => $"{said}".Contains("NotWanted")).Order());
        Assert.Contains(TickerTapePanelType.ManagerThanks, StaffWorld.Said);
    }

    [Fact]
    public void AManagerAsksForTheSameHeadOnlyOnceIfSomebodyBetterWouldComeAndHisSuccessorAsksAnew()
    {
        MakeAName();
        _world.Employ(_world.Mine, StaffType.Coach, 50).EndContractIn(2022);
        var manager = Mine.GetStaffMember(StaffType.Manager)!;

        Assert.False(Asks(2019, false));
        _world.AddFreeStaff(StaffType.Coach, manager.Rating);
        Assert.Equal([true, false, true], new[] { (2019, false), (2020, false), (2020, true) }.Select(june => Asks(june.Item1, june.Item2)));

        bool Asks(int year, bool isNew)
        {
            DateManager.Instance.SetDate(new DateTime(year, 6, 14));
            TickerTapeList.Instance.ClearAllMessages();
            User.LastManagerStaffCheck = 0;
            Mine.CheckManagerWantsStaff(manager, isNew);
            return StaffWorld.Said.Contains(TickerTapePanelType.ManagerStaffNotWanted);
        }
    }

    [Fact]
    public void TheAssistantActsAndGoesBack()
    {
        var assistant = _world.Employ(_world.Mine, StaffType.AssistantManager, 70, wage: 2000);
        var manager = Mine.GetStaffMember(StaffType.Manager)!;
        Mine.RestoreManagerToAssistantManager();
        Assert.Same(manager, Mine.GetStaffMember(StaffType.Manager));

        Mine.Fire(manager, true, false, false);
        Assert.Contains(TickerTapePanelType.PromoteAssistantManagerToManager, StaffWorld.Said);
        Mine.PromoteAssistantManagerToManager();
        Mine.PromoteAssistantManagerToManager();
        Assert.Same(assistant, Mine.GetStaffMember(StaffType.Manager));
        Assert.Equal((66, 4000, 4600), (assistant.Rating, assistant.Wage, Mine.CalcManagerWageWhenPromotingAsssistant()));

        Mine.RestoreManagerToAssistantManager();
        Assert.Equal((StaffType.AssistantManager, 70, 2000), (assistant.Position, assistant.Rating, assistant.Wage));
        Assert.True(Mine.CanPromoteAssistant);
        Assert.Contains(Mail.MailType.AssistantManagerReturns, _world.Mails);
    }

    [Fact]
    public void TheBoardCountsOnNoAssistantWhoIsAboutToGo()
    {
        var assistant = _world.Employ(_world.Mine, StaffType.AssistantManager, 70);
        assistant.Morale = 0;
        Mine.Fire(Mine.GetStaffMember(StaffType.Manager)!, true, false, false);
        TickerTapeList.Instance.AdvanceDay();
        Assert.Equal(TickerTapePanelType.AssistantResigns, TickerTapeList.Instance.GetNextEntry()?.panelType);

        Mine.Fire(assistant, false, false, false);
        Assert.NotEqual(TickerTapePanelType.PromoteAssistantManagerToManager, TickerTapeList.Instance.GetNextEntry()?.panelType);
    }

    [Theory]
    [InlineData(70, 80)]
    [InlineData(92, 95)]
    [InlineData(97, 97)]
    public void WhatTheActingManagerHasLearntStaysWithHim(int rating, int afterwards)
    {
        var assistant = _world.Employ(_world.Mine, StaffType.AssistantManager, rating);
        Mine.Fire(Mine.GetStaffMember(StaffType.Manager)!, true, false, false);
        Mine.PromoteAssistantManagerToManager();

        assistant.IncreaseStaffRatingAfterTraining();
        Mine.RestoreManagerToAssistantManager();

        Assert.Equal(afterwards, assistant.Rating);
    }

    [Fact]
    public void ANewManagerIsNotTakenForTheActingOne()
    {
        _world.Employ(_world.Mine, StaffType.AssistantManager, 70);
        Mine.PromoteAssistantManagerToManager();

        _world.Employ(_world.Mine, StaffType.Manager, 65);

        Assert.False(Mine.HasActingManager);
    }

    [Fact]
    public void WhileTheUserManagesEverythingHappensToTheManagerSetAside()
    {
        var first = Mine.GetStaffMember(StaffType.Manager)!;
        var assistant = _world.Employ(_world.Mine, StaffType.AssistantManager, 70);
        GameController.Instance!.ToggleManagerRole();
        _world.Mine.Initialise(false);
        Assert.Same(_world.Mine, first._currentClub);

        Mine.Fire(Mine.GetStaffMember(StaffType.Manager), true, false, false);
        var second = _world.Employ(_world.Mine, StaffType.Manager, 65);
        Assert.Equal(ClubIds.FreeAgents, first.ClubID);
        second.EndContractIn(Today.Year);
        Mine.RenegotiateContracts();
        Assert.Equal(ClubIds.FreeAgents, second.ClubID);
        Mine.PromoteAssistantManagerToManager();
        Assert.True(Mine.GetStaffMember(StaffType.Manager)!.IsUser);

        GameController.Instance.ToggleManagerRole();
        Assert.Same(assistant, Mine.GetStaffMember(StaffType.Manager));
        Assert.Single(DataManager.Instance.GetStaffOfClub(SmallWorld.MyClubID), member => member.Position == StaffType.Manager);
    }

    [Theory]
    [InlineData(2, 8)]
    [InlineData(3, 6)]
    public void AClubSearchesOnceForEachRoleThatItLacks(int tier, int searches)
    {
        _world.Other.Tier = tier;

        _world.Other._staffController.ProcessStaffActions(false);
        _world.Other._staffController.ProcessStaffActions(false);

        Assert.Equal(searches, StaffTransferMarket.Instance.SearchRequests.Count());
    }

    [Theory]
    [InlineData(5_200_000, 14, 3625)]
    [InlineData(5_200_000, 15, 4350)]
    [InlineData(0, 0, null)]
    public void TheBestApplicantWhomTheClubCanPayGetsAnOffer(int budget, int days, int? wage)
    {
        var club = _world.Other;
        club._financeController.WageBudget = budget;
        club._staffController.ProcessStaffActions(false);
        var request = StaffTransferMarket.Instance.DoesRequestExistForClub(club, StaffType.Coach)!;
        Staff[] applicants = [.. ((int[])[57, 65, 65, 90]).Select(rating => _world.AddFreeStaff(StaffType.Coach, rating))];
        request._applicants.AddRange(applicants.Select(member => new StaffKeyPair(member)));
        (request._active, request._stage, request._totalDays) = (false, TransferStage.ApplicantsFound, days);

        club._staffController.ProcessStaffActions(false);

        Assert.Contains(applicants[3].StaffID, request._rejectees);
        Assert.Equal(wage is null ? TransferStage.Searching : TransferStage.OfferMade, request._stage);
        Assert.Equal(wage is null ? [] : [applicants[1].StaffID], StaffTransferMarket.Instance.ActiveOffers.Keys);
        if (wage is not null)
        {
            var offer = StaffTransferMarket.Instance.ActiveOffers[applicants[1].StaffID].offers.Single();
            Assert.InRange(offer._wageAmount, wage.Value - 2, wage.Value);
            Assert.Equal(0, offer._feeAmount);
        }
    }

    [Theory]
    [InlineData("a compatriot, if not quite as good")]
    [InlineData("the club's style")]
    [InlineData("no fee")]
    public void AClubTakesWhoFitsItBest(string better)
    {
        var club = _world.Other;
        club._staffController.ProcessStaffActions(false);
        var request = StaffTransferMarket.Instance.DoesRequestExistForClub(club, StaffType.Coach)!;
        var (first, second) = (_world.AddFreeStaff(StaffType.Coach, 65), _world.AddFreeStaff(StaffType.Coach, 65));
        if (better.StartsWith("a compatriot", StringComparison.Ordinal))
            (second.Nationality, second.Rating) = (Utils.GetNationality(club.Country), 60);
        else if (better == "the club's style")
            first.prefferedPlayStyle = PlayStyle.Possession;
        else
            first = _world.Employ(_world.Mine, StaffType.Coach, 74);
        request._applicants.AddRange([new StaffKeyPair(first), new StaffKeyPair(second)]);
        (request._active, request._stage) = (false, TransferStage.ApplicantsFound);

        club._staffController.ProcessStaffActions(false);

        Assert.Equal([second.StaffID], StaffTransferMarket.Instance.ActiveOffers.Keys);
    }

    [Fact]
    public void BeforeASeasonAFreeManagerIsHiredAndPaid()
    {
        var (club, manager, stranger) = (_world.Other, _world.AddFreeStaff(StaffType.Manager, 58), _world.AddFreeStaff(StaffType.Manager, 60));
        manager.Nationality = Utils.GetNationality(club.Country);
        manager.LastClub = stranger.LastClub = SmallWorld.MyClubID;
        club._staffController.Fire(club.GetStaffMember(StaffType.Manager), false, false, false);

        club._staffController.ForceHireManagerIfPositionVacant();

        Assert.Same(manager, club.GetStaffMember(StaffType.Manager));
        Assert.True(manager.Wage > 0);
    }

    [Fact]
    public void TheUsersSearchEndsWhenTheRoleIsFilled()
    {
        Mine.ProcessStaffActions(true);
        Assert.NotNull(StaffTransferMarket.Instance.DoesRequestExistForClub(_world.Mine, StaffType.Scout));

        Mail.MailType[] applications = [Mail.MailType.StaffJobApply2, Mail.MailType.ManagerStaffRecommend];
        foreach (var application in applications)
            MailManager.Instance.AddMail(application, "", 7, staff: _world.AddFreeStaff(StaffType.Scout, 50));
        _world.Employ(_world.Mine, StaffType.Scout, 60);
        Assert.Empty(_world.Mails.Intersect(applications));
        Mine.ProcessStaffActions(true);

        Assert.Null(StaffTransferMarket.Instance.DoesRequestExistForClub(_world.Mine, StaffType.Scout));
        Assert.Null(StaffTransferMarket.Instance.DoesRequestExistForClub(_world.Mine, StaffType.U23Manager));
    }

    /// <summary>So that the better ones would come.</summary>
    private void MakeAName() =>
        (User.reputation, User.managerialRating, _world.Mine.Fanbase, _world.Mine.MedicalLevel) = (100, 100, 50_000_000, 6);
}
