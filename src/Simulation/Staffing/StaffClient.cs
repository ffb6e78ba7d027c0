namespace Pitchwright.Simulation;

/// <summary>What is particular to talks about a member of staff.</summary>
internal sealed class StaffClient : Client
{
    private readonly Staff _member;

    public StaffClient(Staff member) : base(member, member.PreferredPlaystyle)
    {
        _member = member;
        AgreedFee = StaffTransferMarket.Instance.GetLastPlayerBidAmount(member);
    }

    public override string Name => _member.Name;

    public override string Role => StaffController.GetStaffRoleString(_member.Position) ?? "";

    public override int Rating => _member.Rating;

    public override int Wage => _member.Wage;

    public override int Severance => _member.GetDefaultSeverence();

    internal override bool HasOtherOffers => StaffTransferMarket.Instance.HasOfferBeenMadeForStaffMember(_member);

    /// <summary>The assistant's chair is only lent while its owner acts as manager.</summary>
    internal override bool SignsForOneYearOnly => _member.Position == StaffType.AssistantManager && User.PromotedAssistantManagerToManager;

    internal override bool BelongsTo(Club club) => !_member.IsCaretaker && club._staffController.Employs(_member);

    internal override bool IsOpenTo(Club club) =>
        BelongsTo(club)
        || _member is { StaffID: >= 0, ClubID: ClubIds.FreeAgents }
        || (IsAtAnotherClub && StaffTransferMarket.Instance.HasHadBidAccepted(_member));

    internal override (int Asking, int Minimum) GetDemands(Club club)
    {
        _member.GetNewMinimumAndAgentDemands(club, out var asking, out var minimum);
        return (asking, minimum);
    }

    internal override (int Least, int Most) GetDesiredTerms(Club club) => (Rating - club.GetClubRating()) switch
    {
        _ when SignsForOneYearOnly => (1, 1),
        > 7 => (1, 4),
        > 4 => _member.Personality > 3 ? (1, 3) : (3, 5),
        > -4 and < 0 => (2, 5),
        _ => (1, 5),
    };

    internal override int GetOpeningTerm() => StaffRenewContractPopUp.GetRandomAgentTerm(_member);

    internal override int GetAdvisedWage(Club club) => FinanceController.GetBoardRecommendWageForStaffFromClub(_member, club);

    internal override float GetSigningMargin(Club club) => 0.25f;

    internal override bool IsPlaceTakenAt(Club club) => club._staffController.GetEmployee(_member.Position) is { IsCaretaker: false };

    internal override void NoteWagesProposed() => StaffTransferMarket.Instance.PlayerWagesProposed(_member, false);

    internal override void LeaveOfferWithMarket(Club club, int wage, int term, int signingOnFee, bool isTooLow) =>
        StaffTransferMarket.Instance.MakeOffer(_member, new StaffTransferOffer(club, wage) { _term = term, _signingOnFee = signingOnFee });

    internal override void Renew(int wage, int term, int signingOnFee) => StaffRenewContractPopUp.AcceptContractOffer(_member, wage, term, signingOnFee);

    internal override void Sign(Club club, int wage, int term, int signingOnFee)
    {
        SendMail(IsAtAnotherClub ? Mail.MailType.StaffTransferComplete : Mail.MailType.NewContractOfferConfirmed, delay: 1);
        club._staffController.Hire(_member, wage, AgreedFee, term, signingOnFee);
        StaffTransferMarket.Instance.ClearPlayerBid(_member);
        MailManager.Instance.ClearMailForStaff(Mail.MailType.ContractOfferInterested, _member);
    }

    internal override Mail.MailType? GetObjectionToTermination(Club club)
    {
        if (_member.Position == StaffType.Manager)
            return null;
        if (IsTooDearToPayOff(club))
            return Mail.MailType.TerminateContractBoardRefusal3;
        return Rating >= club.GetStaffMember(StaffType.Manager)!.Rating + 2 ? Mail.MailType.TerminateContractBoardRefusal1 : null;
    }

    internal override void Terminate(Club club)
    {
        var role = _member.Position;
        club._staffController.Fire(_member, true, false, false);
        if (role is not (StaffType.OverseasScout or StaffType.U23Manager))
            StaffTransferMarket.Instance.SetUpStaffApplicants(role);
        if (role == StaffType.Manager && ContractTermination.AreWeOnALosingStreak(club))
            AchievementManager.Instance.UnlockAchievement(AchievementManager.Achievement.FireManagerAfterLosingStreak);
    }
}
