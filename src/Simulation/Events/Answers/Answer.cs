using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>The button that the user has pressed, what he was asked, and what the rule makes of it.</summary>
internal sealed class Answer(TickerTapeEntry entry, int button, int price)
{
    public TickerTapeEntry Entry => entry;

    public int Button => button;

    /// <summary>The coins that were named. The store's price may have moved since.</summary>
    public int Price => price;

    /// <summary>The member of staff who speaks, if one does.</summary>
    public Staff? Speaker => entry.GetMsgStaff();

    /// <summary>The player who is talked about.</summary>
    public Player? Player => TickerTapeEntry.GetPlayer(entry.param1);

    /// <summary>The member of staff who is talked about.</summary>
    public Staff? Colleague => TickerTapeEntry.GetStaff(entry.param1);

    public Referral? Referral { get; set; }

    /// <summary>Nothing has happened, and the question stands.</summary>
    public bool IsRefused { get; set; }

    /// <summary>Lets somebody say the next thing; nobody says nothing.</summary>
    public static void Queue(Speaker speaker, PanelType type, string? back = null, string? advance = null, int inDays = TickerTapeEntry.AtOnce,
        int param1 = -1, bool mayQuit = false)
    {
        if (speaker != default)
            TickerTapeList.Instance.NewMessage(speaker, type, back, advance ?? ScriptLocalization.ButtonOkay, inDays, param1, showInstQuit: mayQuit);
    }

    /// <summary>Whoever has spoken goes on.</summary>
    public void Reply(PanelType type, string? back = null, string? advance = null, int inDays = TickerTapeEntry.AtOnce, int param1 = -1) =>
        Queue(entry.Speaker, type, back, advance, inDays, param1);

    /// <summary>Whoever has spoken goes on about the same figures.</summary>
    public void ReplyWithSameTerms(PanelType type, string? back, string advance)
    {
        if (entry.Speaker != default)
            TickerTapeList.Instance.NewMessage(entry.Speaker, type, back, advance, TickerTapeEntry.AtOnce, entry.param1, entry.param2, entry.param3);
    }

    public void Open(ScreenID screen) => Referral = new Referral.Screen(screen);

    public void Open(Player? player) => Referral = player is null ? null : new Referral.PlayerCard(player);

    public void Open(Staff? staff) => Referral = staff is null ? null : new Referral.StaffCard(staff);
}
