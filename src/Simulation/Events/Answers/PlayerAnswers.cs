using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>The answers about a player: fines, wishes to leave, a release, a loan.</summary>
internal static class PlayerAnswers
{
    public static void HearOfQuarrel(Answer answer)
    {
        if (answer.Player is { } player)
            MoraleManager.Instance.OnPlayerManagerBustUp(player, answer.Entry.param2);
    }

    public static Action<Answer> Fine(int weeks, bool mayProtest = false) => answer =>
    {
        if (answer.Player is not { } player)
            return;

        MoraleManager.Instance.OnAcceptPlayerFine(player, answer.Entry.param2);
        var backed = answer.Speaker ?? answer.Entry.GetMsgClub()?._staffController.GetManagersVoice();
        Answer.Queue(backed, ManagerThanksSupport);
        MyClub?._financeController.FinePlayer(weeks * player.Wage);
        if (mayProtest && Dice.Range(0, 100) > 50 && !player.GetWontRenewContract())
            Answer.Queue(player, PlayerFineReaction);
    };

    public static void Pardon(Answer answer)
    {
        if (answer.Player is { } player)
            MoraleManager.Instance.OnRejectPlayerFine(player, answer.Entry.param2);
    }

    public static void PutOnList(Answer answer)
    {
        if (answer.Entry.GetMsgPlayer() is { } player && !player.IsTransferListed())
            player.TransferListPlayer(player.GetGenericPlayerValuation());
    }

    public static void RefuseWish(Answer answer)
    {
        if (answer.Entry.GetMsgPlayer() is { } player)
            MoraleManager.Instance.AdjustPlayersMorale(player, -10);
    }

    public static void Release(Answer answer)
    {
        if (MyClub is not { } club || answer.Player is not { } player)
            return;

        var severance = club._squadController.GetDefaultSeverence(player);
        if (severance > 0 && club._financeController.GetRemainingTransferBudget(true) < severance)
        {
            MailManager.Instance.AddMail(Mail.MailType.TerminateContractBoardRefusal3, ScriptLocalization.The_Board, expiry: 3,
                action: MailAction.Attention, player: player);
            return;
        }

        club._squadController.ReleasePlayer(player, severance: true, movingToClub: null, feePaid: 0);
        MailManager.Instance.AddMail(Mail.MailType.TerminateContractAgreed, ScriptLocalization.The_Board, expiry: 2, player: player);
    }

    public static void SeekLoan(Answer answer)
    {
        if (answer.Player is { } player && !MailManager.Instance.DoesMailForPlayerExist(Mail.MailType.LoanEnquiryPlayer, player))
            TransferMarket.Instance.FindLoanTargetsForPlayer(player, 1);
    }
}
