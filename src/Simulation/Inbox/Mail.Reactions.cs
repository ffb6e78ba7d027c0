using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>What people make of it when their mail leaves the inbox.</summary>
public sealed partial class Mail
{
    private const int LongestContractStillDisappointed = 49;

    /// <summary>A manager whose wish for a player went unanswered mostly says so.</summary>
    internal void ReactToBeingIgnored()
    {
        TickerTapePanelType? complaint = _mailType switch
        {
            MailType.ManagerSigningReq1stString or MailType.ManagerSigningReq1stStringUpgrade => TickerTapePanelType.ManagerUnhappyNoSigning,
            MailType.ManagerSigningReqReserve or MailType.ManagerSigningReqReserveUpgrade => TickerTapePanelType.ManagerDisapointedNoSigning,
            _ => null,
        };
        if (complaint is null || Dice.Range(0, 100) < 41 || MyClub is not { } club || User.PlayingInManagerRole)
            return;

        if (club.GetStaffMember(StaffType.Manager) is { } manager && GetPlayer() is { } player && player.ClubID != club.ClubID)
            TransferMarket.MissSigning(manager, complaint.Value, player, delay: 0);
    }

    /// <summary>A player who wanted to stay for good and got no long contract takes it well or badly.</summary>
    internal void ReactToBeingDestroyed()
    {
        if (_mailType != MailType.PlayerWantsToEndCareerWithClub || GetPlayer() is not { } player || !MailConditions.AwaitsNewContract(this)
            || player.GetRemainingContractMonths() > LongestContractStillDisappointed)
            return;

        var takesItWell = Dice.Range(0, 100) >= 50;
        MailManager.Instance.AddMail(takesItWell ? MailType.PlayerReactionPositive : MailType.PlayerReactionNegative, _sender ?? "", expiry: 7,
            action: MailAction.Attention, player: player);
        if (takesItWell)
            return;

        player.SetWontRenewContract();
        player.Morale = 35;
    }
}
