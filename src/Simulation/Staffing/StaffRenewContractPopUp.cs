namespace Pitchwright.Simulation;

/// <summary>What holds for every contract, whether it is bargained for at the table (<see cref="ContractTalk"/>) or settled by letter.</summary>
public static class StaffRenewContractPopUp
{
    public enum WageOfferState
    {
        agentIntro = 0,
        otherBidsIntro = 1,
        makeInitialOffer = 2,
        consideringBids = 3,
        improveWageOffer = 4,
        improveSignOnFeeOffer = 5,
        increaseTerm = 6,
        decreaseTerm = 7,
        finalOffer = 8,
        ultimatum = 9,
        ultimatumThreshold = 10,
        feeAgreed = 11,
    }

    /// <summary>What comes of an offer.</summary>
    public enum FreeAgentBidResponse
    {
        None = 0,
        RejectOffer = 1,
        RejectOfferForOtherBids = 2,
        RejectOfferThreshold = 3,
        ConsideringOffer = 4,
        ImproveWageOffer = 5,
        ImproveSignOnFeeOffer = 6,
        TermTooShort = 7,
        TermTooLong = 8,
        FinalOffer = 9,
        AcceptOffer = 10,
        BoardBlockOffer = 11,
        StaffPositionFilled = 12,
    }

    public const int LowestWage = 50;

    public static int RoundWage(float wage) => Math.Max(LowestWage, Player.RoundWage(wage));

    /// <summary>The years that an agent asks for first.</summary>
    public static int GetRandomAgentTerm(int age, int monthsRemaining) => age > 21 || Dice.Range(0, 100) > (monthsRemaining <= 12 ? 40 : 60) ? 2 : 1;

    public static int GetRandomAgentTerm(Staff contractStaff) => GetRandomAgentTerm(contractStaff.GetAge(), contractStaff.GetRemainingContractMonths());

    public static int GetRandomAgentTerm(Player contractPlayer) =>
        contractPlayer.GetAge() >= 28 && contractPlayer._currentClub is null or { IsUsersClub: true } ? 2 : 3;

    /// <summary>Renews a contract on agreed terms. A signing-on fee below 1 stands for the usual one.</summary>
    public static void AcceptContractOffer(Staff staffMember, int wageOffer, int term, int withAlternateSigningOnFee)
    {
        MailManager.Instance.AddMail(Mail.MailType.ContractRenewalAccepted, ScriptLocalization.The_Board, expiry: 7, delay: 1,
            action: MailAction.Information, staff: staffMember, value1: term, value2: wageOffer);
        staffMember.Wage = wageOffer;
        staffMember.ExtendContract(term, withAlternateSigningOnFee);
        MoraleManager.Instance.UpdateStaffMoraleAfterGettingNewContract(staffMember);
        if (MakesHeadline(staffMember.Rating, staffMember._currentClub, term))
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.MajorRenewalStaff, staffMember.StaffID, null, term);
    }

    public static void AcceptContractOffer(Player player, int wageOffer, int term, int withAlternateSigningOnFee)
    {
        MailManager.Instance.AddMail(Mail.MailType.ContractRenewalAccepted, ScriptLocalization.The_Board, expiry: 14, delay: 1,
            action: MailAction.Information, player: player, value1: term, value2: wageOffer);
        player.ContractWage = wageOffer;
        player.ExtendContract(term, withAlternateSigningOnFee);
        MoraleManager.Instance.UpdatePlayerMoraleAfterGettingNewContract(player);
        if (MakesHeadline(player.GetRoundedOverallRating(), player.ContractClub, term))
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.MajorRenewalPlayer, player._pID, null, term);
    }

    private static bool MakesHeadline(int rating, Club? club, int term) => term >= 2 && rating > club?.GetClubRating() + 4;
}
