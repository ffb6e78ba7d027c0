using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>What people say after the user has treated the squad to something of his own accord. Whoever is missing says nothing.</summary>
public static class PurchaseTalk
{
    private const int DaysAway = 2;

    public static void After(StoreManager.PurchaseID purchase)
    {
        if (MyClub is not { } club)
            return;
        switch (purchase)
        {
            case StoreManager.PurchaseID.FitnessCamp:
                ManagerThanks(club);
                StaffSays(club, StaffType.Coach, TickerTapePanelType.SquadRecovery, DaysAway);
                break;
            case StoreManager.PurchaseID.MoraleCamp:
                ManagerThanks(club);
                SquadSays(club, TickerTapePanelType.SquadMoraleCamp);
                break;
            case StoreManager.PurchaseID.LuxuryRetreat:
                SquadSays(club, TickerTapePanelType.StaffSquadLuxuryBreak);
                break;
            case StoreManager.PurchaseID.SquadRehabilitation when club.GetStaffMember(StaffType.Physiotherapist) is { } physio:
                TickerTapeList.Instance.NewMessage(physio, TickerTapePanelType.SquadRehab, ScriptLocalization.ButtonOkay, ScriptLocalization.Physio, DaysAway);
                break;
        }
    }

    private static void ManagerThanks(Club club)
    {
        if (!User.PlayingInManagerRole)
            StaffSays(club, StaffType.Manager, TickerTapePanelType.ManagerThanksSupport, delay: -1);
    }

    /// <summary>The manager speaks for the squad; where the user is the manager, the captain does.</summary>
    private static void SquadSays(Club club, TickerTapePanelType what)
    {
        if (!User.PlayingInManagerRole)
            StaffSays(club, StaffType.Manager, what, DaysAway);
        else if (club._squadController.GetCaptain() is { } captain)
            TickerTapeList.Instance.NewMessage(captain, what, null, ScriptLocalization.ButtonOkay, DaysAway);
    }

    private static void StaffSays(Club club, StaffType role, TickerTapePanelType what, int delay)
    {
        if (club.GetStaffMember(role) is { } speaker)
            TickerTapeList.Instance.NewMessage(speaker, what, null, ScriptLocalization.ButtonOkay, delay);
    }
}
