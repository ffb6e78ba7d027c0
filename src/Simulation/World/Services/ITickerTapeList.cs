namespace Pitchwright.Simulation;

/// <summary>The queue of people who have something to say to the player.</summary>
public interface ITickerTapeList
{
    void NewMessage(Speaker speaker, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText,
        int delay, int param1 = -1, int param2 = -1, int param3 = -1, bool showInstQuit = false);

    /// <summary>Removes what matches; -1 matches any value.</summary>
    void RemoveEntriesOfType(TickerTapeEntry.TickerTapePanelType panelType, int param1 = -1, int param2 = -1, int param3 = -1);

    void RemoveEntriesFromPlayer(Player player);

    void RemoveEntriesFromStaff(Staff oldStaff);

    bool IsTickerTapePending(TickerTapeEntry.TickerTapePanelType panelType);

    bool IsStaffTrainingInProgress(Staff staff);

    void ClearAllMessages();

    /// <summary>Shows whatever waits next: awards, a phone call, the newspaper, a reward, or a conversation.</summary>
    void ShowNextMessage();

    void AdvanceDay();
}

public sealed partial class SilentServices : ITickerTapeList
{
    void ITickerTapeList.NewMessage(Speaker speaker, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText, int delay, int param1, int param2, int param3, bool showInstQuit) => Heard("NewMessage", speaker.Staff ?? speaker.Player ?? speaker.Board ?? (object?)speaker.Agent, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, showInstQuit);

    void ITickerTapeList.RemoveEntriesOfType(TickerTapeEntry.TickerTapePanelType panelType, int param1, int param2, int param3) => Heard("RemoveEntriesOfType", panelType, param1, param2, param3);

    void ITickerTapeList.RemoveEntriesFromPlayer(Player player) => Heard("RemoveEntriesFromPlayer", player);

    void ITickerTapeList.RemoveEntriesFromStaff(Staff oldStaff) => Heard("RemoveEntriesFromStaff", oldStaff);

    bool ITickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType panelType) => Heard("IsTickerTapePending", panelType);

    bool ITickerTapeList.IsStaffTrainingInProgress(Staff staff) => Heard("IsStaffTrainingInProgress", staff);

    void ITickerTapeList.ClearAllMessages() => Heard("ClearAllMessages");

    void ITickerTapeList.ShowNextMessage() => Heard("ShowNextMessage");

    void ITickerTapeList.AdvanceDay() => Heard("AdvanceDay");
}

public static class TickerTapeList
{
    public static ITickerTapeList Instance => GameSession.Current.TickerTapeList;
}
