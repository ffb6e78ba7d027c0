using static Pitchwright.Simulation.Newspaper;
using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>What the user's club says and does when something begins: his job, a new board, a transfer window.</summary>
public sealed partial class Club
{
    private const int SmallestSquadToThin = 20;
    private const int DaysOfLoanLetters = 4;

    private static bool IsUsersFirstJob => User._playerClubRecords.Count == 0;

    public void SetupNewClubMessage(bool switchedFromAnotherClub, int term)
    {
        AnnounceAppointment(switchedFromAnotherClub, term);
        IntroduceStaff();
        WelcomeByBoard();
        foreach (var role in Enum.GetValues<StaffType>().Where(role => role < StaffType.OverseasScout))
        {
            if (GetStaffMember(role) is null or { StaffID: -1 })
                StaffTransferMarket.Instance.SetUpStaffApplicants(role);
        }

        // At the turn of the season these letters come with it.
        if (Today is not { Month: 6, Day: >= DateManager.startDay } || DateManager.Instance.IsSeasonAboutToTurn)
            return;

        FixtureManager.Instance.SendFixtureEmails();
        SendTVMoneyEmail();
        if (!IsUsersClub)
            return;
        if (Today.Day > DateManager.startDay)
            _squadController.FinalPlayerContractsExpiringReminder();
        _financeController.StartSeasonSponsorship();
        User.targets.SetupSeasonTargets();
        Utils.ResetAllAgentsConfidenceInYou();
    }

    /// <summary>New owners come, once in a job at the most.</summary>
    public void SetupNewBoard()
    {
        if (User.BoardTakenOver)
            return;

        SetPendingNewspaper(NewsPaperHeadline.NewBoard);
        BoardStyle = DrawNewBoardStyle();
        if (User.GetRemainingContractYears() > 0 || User.BoardConfidenceInYou > 8 * BoardStyle + 25 || User.GetTimeInCurrentJob() < 120)
        {
            MailManager.Instance.AddMail(Mail.MailType.NewBoardInstalledAtClub, ScriptLocalization.The_Board, expiry: 14, action: MailAction.Attention);
            User.SetBoardConfidenceInYou(75 - 5 * BoardStyle);
            SetNewBoardsBudgets();
        }
        else
        {
            BoardSays(NewBoardWantsNewDirector, delay: 1);
        }
        User.BoardTakenOver = true;
    }

    /// <summary>The manager asks to be rid of those whom he doesn't need and whose contracts end anyway.</summary>
    public void TransferWindowOpenCheckSquad()
    {
        if (User.PlayingInManagerRole)
            return;

        var squad = _squadController.GetPlayers();
        var unwanted = squad.Where(player => !player.IsOnLoan() && player._squadStatus == SquadStatus.Surplus && player.GetRemainingContractMonths() <= 11);
        foreach (var player in unwanted.Take(squad.Count - SmallestSquadToThin + 1).ToList())
        {
            if (!player.IsTransferListed())
                player.TransferListPlayer(player.GetMinTransferFee(listed: true));
            TickerTapeList.Instance.NewMessage(GetStaffMember(StaffType.Manager), ManagerPlayerTerminateRequest,
                ScriptLocalization.Decline, ScriptLocalization.PROCEED,
                delay: 0, player._pID, _squadController.GetDefaultSeverence(player));
        }
    }

    /// <summary>The letters about them come on several days: all at once, they would be more than there are ways to write one.</summary>
    public void FindLoanTargetsForProspects()
    {
        if (!IsUsersClub)
            return;

        var wanted = _squadController.GetProspectPlayers()
            .FindAll(player => !TransferMarket.IsKeptFromBorrowers(player)
                && !MailManager.Instance.DoesMailForPlayerExist(Mail.MailType.LoanEnquiryPlayer, player));
        for (var i = 0; i < wanted.Count; i++)
            TransferMarket.Instance.FindLoanTargetsForPlayer(wanted[i], delay: 3 + i % DaysOfLoanLetters, MailAction.Information);
    }

    private void AnnounceAppointment(bool switchedFromAnotherClub, int term)
    {
        if (!switchedFromAnotherClub)
        {
            var isUnknown = IsUsersFirstJob && User.GetRating() + 16 < GetClubRating();
            SetPendingNewspaper(isUnknown ? NewsPaperHeadline.YouAppointedNeg : NewsPaperHeadline.YouAppointed, term, delay: 0);
        }
        else if (User._playerClubRecords is [.., var left])
        {
            SetPendingNewspaper(NewsPaperHeadline.LeaveClubToJoinClub, left._clubID);
            User.AdjustReputation(-1, useModifiers: true);
        }
    }

    private void IntroduceStaff()
    {
        var (queue, okay) = (TickerTapeList.Instance, ScriptLocalization.ButtonOkay);
        if (GetStaffMember(StaffType.CommercialManager) is { IsCaretaker: false } seller)
            queue.NewMessage(seller, ComManagerIntroduction, okay, ScriptLocalization.CommercialProfile, delay: 2);
        if (!User.PlayingInManagerRole)
        {
            if (GetStaffMember(StaffType.Manager) is { StaffID: not -1 } manager)
                queue.NewMessage(manager, User.GetRating() + 14 < manager.Rating ? ManagerQuestionsYourAbility : ManagerIntroduction,
                    okay, ScriptLocalization.ManagerProfile, delay: 3);
            else
                BoardSays(NoManagerIntroduction, delay: 3);
        }
        if (IsUsersFirstJob && User.GetRating() + 14 < GetClubRating())
            queue.NewMessage(GetStaffMember(StaffType.AssistantManager), AssistantManPlayerConcerns, null, okay, delay: 3);
    }

    private void WelcomeByBoard()
    {
        BoardSays(IsCustomClub() ? CustomClubIntro : BoardWelcome, delay: 0);
        if (Today is { Month: 3 or 4 or 5 } or { Month: 6, Day: < DateManager.startDay })
            BoardSays(BoardTargetsLateInSeason, delay: 0);
        else
            ShowNewSeasonMessages(delay: DateManager.Instance.IsSeasonAboutToTurn ? 1 : 0);

        // Until he has told the board how he'd like to play, the manager has nothing to argue about.
        if (GetStaffMember(StaffType.Manager) is { IsUser: false } manager)
            User.PreferredPlaystyle = manager.PreferredPlaystyle;
        if (IsCustomClub())
            BoardSays(BoardSetPhilosophyForCustom, delay: 0);
        else
            BoardSays(BoardSetPhilosophy, delay: 0, (int)PlayingStyle);
        BoardSays(BoardWelcome1, delay: 0);
        if (IsUsersFirstJob)
            BoardSays(BoardIntroductionadvice, delay: 4);
    }

    /// <summary>Mild owners are mostly followed by strict ones, and strict ones always by mild.</summary>
    private int DrawNewBoardStyle()
    {
        var roll = Dice.Range(1, 101);
        return BoardStyle switch
        {
            1 or 2 => roll switch { <= 35 => 4, <= 70 => 5, <= 80 => 1, <= 90 => 2, _ => 3 },
            3 => Dice.Range(1, 6),
            4 or 5 => roll <= 34 ? 2 : 1,
            _ => BoardStyle,
        };
    }

    private void SetNewBoardsBudgets()
    {
        var money = _financeController;
        switch (Dice.Range(0, 2 * BoardStyle + 5))
        {
            case <= 4:
                InvestAsNewBoard();
                break;
            case 5 or 6:
                BoardSays(NewBoardNoInvestment, delay: 3);
                break;
            default:
                var cut = money.NewBoardInvestmentReduction();
                BoardSays(NewBoardReducedInvestment, delay: 3, money.GetTotalWageBudget() / 52, money.GetRemainingTransferBudget(excludeWitheld: true), cut);
                break;
        }
    }

    private void InvestAsNewBoard()
    {
        var money = _financeController;
        var transfers = (int)Utils.RoundToSignificantFigure(GetFinancialTier() switch
        {
            1 => money.InitialTransferBudget / 4 * 2,
            2 => money.InitialTransferBudget / 4 * Dice.Range(3, 6),
            _ => money.InitialTransferBudget * Dice.Range(2, 5),
        });
        var weekly = (int)Utils.RoundToSignificantFigure((int)(Dice.Range(0.18f, 0.25f) * money.WageBudget) / 52);
        money.NewBoardInvestment(transfers, weekly * 52);
        BoardSays(NewBoardInvestment, delay: 3, weekly * 52 + transfers, weekly, transfers);
    }
}
