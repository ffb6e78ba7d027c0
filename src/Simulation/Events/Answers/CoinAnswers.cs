using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using PurchaseID = Pitchwright.Simulation.StoreManager.PurchaseID;

namespace Pitchwright.Simulation;

/// <summary>The answers that cost coins. Where the purchase is refused, the user hears why and nothing else happens.</summary>
internal static class CoinAnswers
{
    public static void SendManagerAway(Answer answer)
    {
        if (Buy(answer, PurchaseID.ManagerAwayTrip))
            Answer.Queue(EventWords.Holder(StaffType.Manager), ManagerAwayTrip, inDays: 2);
    }

    public static void BookFitnessCamp(Answer answer)
    {
        if (!Buy(answer, PurchaseID.FitnessCamp))
            return;

        ThankUserAsManager(answer);
        Answer.Queue(EventWords.Holder(StaffType.Coach), SquadRecovery, inDays: 2);
    }

    public static void BookRehab(Answer answer)
    {
        if (answer.Player is not { } player)
            return;

        if (!StoreManager.NeedsRehab(player))
        {
            Refuse(answer, Utils.StringFormat(ScriptLocalization.RehabNotNeeded, player.PlayerName));
            return;
        }

        if (!Paid(answer, StoreManager.PurchasePlayerRehab(player, answer.Price)))
            return;

        ThankUserAsManager(answer);
        if (player.GetEstimatedDaysLeftUntilRecovery() > 2)
            Answer.Queue(EventWords.Holder(StaffType.Physiotherapist), PlayerReturnsRehab, inDays: 2, param1: player._pID);
    }

    public static void BookMoraleCamp(Answer answer)
    {
        if (!Buy(answer, PurchaseID.MoraleCamp))
            return;

        Answer.Queue(answer.Speaker, ManagerThanksSupport);
        // The manager who has asked for the trip may be gone before it ends.
        if (MyClub?._squadController.GetCaptain() is { } captain)
            Answer.Queue(captain, SquadMoraleCamp, inDays: 2);
    }

    public static void BookCourse(Answer answer)
    {
        if (answer.Speaker is not { } pupil || !Paid(answer, StoreManager.PurchaseStaffTraining(pupil, answer.Price)))
            return;

        answer.Reply(StaffTrainingConfirm);
        pupil.Morale = Math.Min(100, pupil.Morale + 25);
        answer.Reply(StaffTrainingComplete, inDays: 60);
    }

    public static void SpeedUpScout(Answer answer)
    {
        var position = (PlayingPosition)answer.Entry.param1;
        if (!TransferMarket.Instance.CanOptimizeScoutSearch(position))
            Refuse(answer, ScriptLocalization.StoreNothingToSpeedUp);
        else if (Paid(answer, StoreManager.PurchaseExpeditedScoutSearch(position, answer.Price)))
            answer.Reply(ScoutSearchExternal);
    }

    public static void CallOffSearch(Answer answer) => TransferMarket.Instance.CancelScoutSearch((PlayingPosition)answer.Entry.param1);

    public static void WinFans(Answer answer) => Buy(answer, PurchaseID.FanbaseIncrease);

    public static void BookHotel(Answer answer)
    {
        if (Buy(answer, PurchaseID.LuxuryStay))
            answer.Reply(ManagerThanksSupport);
    }

    public static void BookFitnessProgramme(Answer answer)
    {
        if (answer.Player is { } player)
            Paid(answer, StoreManager.PurchasePlayerFitnessProgram(player, answer.Price));
    }

    public static void BribeAgent(Answer answer)
    {
        if (!Buy(answer, PurchaseID.AgentBribe))
            return;

        User.SetPaidToApproachPlayerStaff(answer.Entry.param1, isStaff: answer.Entry.param2 == 1);
        Utils.BoostAgentConfidenceOnBribe(answer.Entry.agent);
    }

    public static void RenewAgent(Answer answer)
    {
        if (Paid(answer, StoreManager.HireAgent(answer.Entry.agent, answer.Price)))
            answer.Reply(AgentYes);
    }

    public static void HireAgent(Answer answer)
    {
        if (Paid(answer, StoreManager.HireAgent(answer.Entry.agent, answer.Price)))
            AgentAnswers.BeginSearch(answer);
    }

    public static void ShowHowToEarn(Answer answer) => answer.Referral = new Referral.Coins();

    private static void ThankUserAsManager(Answer answer)
    {
        if (User.PlayingInManagerRole)
            answer.Reply(ManagerThanksSupport);
    }

    private static bool Buy(Answer answer, PurchaseID id)
    {
        answer.IsRefused = !StoreManager.MakeCurrencyPurchase(StoreManager.GetPurchaseData(id) with { _basePrice = answer.Price });
        if (answer.IsRefused)
            StoreManager.TellRefusal(id);
        return !answer.IsRefused;
    }

    private static void Refuse(Answer answer, string reason)
    {
        answer.IsRefused = true;
        Screens.ShowWarning(ScriptLocalization.StoreNotBought, reason);
    }

    /// <summary>For the purchases that only their price can prevent.</summary>
    private static bool Paid(Answer answer, bool isBought)
    {
        answer.IsRefused = !isBought;
        if (answer.IsRefused)
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
        return isBought;
    }
}
