namespace Pitchwright.Simulation;

/// <summary>The clinic to which coins send an injured player.</summary>
public static class Rehabilitation
{
    private const int MedicalLevelOfAClinic = 5;

    /// <summary>A club whose own rooms are as good sends nobody there.</summary>
    public static bool IsUsedBy(Club club) => club.MedicalLevel < MedicalLevelOfAClinic;

    public static bool CanHelp(Player player) => StoreManager.NeedsRehab(player);

    /// <summary>Opens the offer, unless the board has something to say.</summary>
    public static void Ask(Player player)
    {
        if (MyClub is { } club && !IsUsedBy(club))
            Screens.ShowWarning(ScriptLocalization.The_Board, ScriptLocalization.MedicalRehabWarning, AvatarSeed.GetSeedForBoard(club));
        else
            Screens.OpenRehabilitation(player);
    }

    /// <summary>Halves his time out, if the coins suffice; the physio reports when he is back from the clinic.</summary>
    public static bool Buy(Player player)
    {
        if (!CanHelp(player))
            return false;
        if (!StoreManager.PurchasePlayerRehab(player))
        {
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
            return false;
        }

        if (MyClub?.GetStaffMember(StaffType.Physiotherapist) is { } physio && player.GetEstimatedDaysLeftUntilRecovery() > 2)
        {
            TickerTapeList.Instance.NewMessage(physio, TickerTapeEntry.TickerTapePanelType.PlayerReturnsRehab,
                null, ScriptLocalization.ButtonOkay, delay: 2, param1: player._pID);
        }

        return true;
    }
}
