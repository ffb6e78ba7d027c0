using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation.Tests;

/// <summary>A career on the first world in which nobody waits yet.</summary>
internal sealed class TalkWorld
{
    public TalkWorld(bool asManager = false, ulong seed = 1)
    {
        QuickCareer.Begin(43, seed, Door);
        Club = MyClub!;
        if (asManager)
            GameController.Instance!.ToggleManagerRole();
        Waiting.ClearAllMessages();
        User.PendingNewsPaperHeadline = 0;
    }

    public static TickerTapeList Waiting => TickerTapeList.Instance;

    public static Newspaper.NewsPaperHeadline Headline => (Newspaper.NewsPaperHeadline)User.PendingNewsPaperHeadline;

    public Recorder Door { get; } = new() { Keep = true };

    public Club Club { get; }

    public Staff Manager => Holder(StaffType.Manager);

    public Player Star => Club._squadController.GetHighestRatedPlayer()!;

    /// <summary>Empties the queue, and says what was in it.</summary>
    public static List<PanelType> Drain()
    {
        var types = Waiting.tickerMessages.Select(entry => entry.panelType).ToList();
        Waiting.ClearAllMessages();
        return types;
    }

    /// <summary>Lets somebody speak who has the user to himself.</summary>
    public static Conversation Begin(Speaker speaker, PanelType type, int param1 = -1, int param2 = -1, int param3 = -1)
    {
        Waiting.ClearAllMessages();
        Waiting.NewMessage(speaker, type, "No", "Yes", 0, param1, param2, param3);
        return Conversation.Begin()!;
    }

    public Staff Holder(StaffType role) => Club.GetStaffMember(role)!;
}
