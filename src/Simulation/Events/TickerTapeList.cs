using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>The queue of people who have something to say to the user, and the order in which everything that waits for him comes.</summary>
public sealed class TickerTapeList : ISavedRegistry
{
    private const int Any = -1;

    private List<TickerTapeEntry> _waiting = [];

    public static TickerTapeList Instance => GameSession.Current.TickerTapeList;

    /// <summary>What waits, due or not, in its order.</summary>
    public IReadOnlyList<TickerTapeEntry> tickerMessages => _waiting;

    /// <summary>What has been shown and not yet answered. It outlasts its card, and a save, and comes first again.</summary>
    public TickerTapeEntry? Unanswered { get; internal set; }

    /// <summary>The call that rings or is being held. It outlasts its panel.</summary>
    public PhoneCall? CallOnTheLine { get; internal set; }

    public string FileName => "TickerMessage.txt";

    private IEnumerable<TickerTapeEntry> All => Unanswered is null ? _waiting : _waiting.Prepend(Unanswered);

    /// <summary>Queues what somebody says after some days; with <see cref="TickerTapeEntry.AtOnce"/> it goes before all others.</summary>
    public void NewMessage(Speaker speaker, PanelType panelType, string? backBtnText, string? advanceBtnText,
        int delay, int param1 = -1, int param2 = -1, int param3 = -1, bool showInstQuit = false)
    {
        if (speaker == default)
            throw new ArgumentException("Null staff member passed through to tickertape: " + panelType);

        var entry = new TickerTapeEntry
        {
            Speaker = speaker,
            panelType = panelType,
            backBtnText = string.IsNullOrEmpty(backBtnText) ? null : backBtnText,
            advanceBtnText = string.IsNullOrEmpty(advanceBtnText) ? null : advanceBtnText,
            delay = delay,
            param1 = param1,
            param2 = param2,
            param3 = param3,
            showInstQuit = showInstQuit,
        };
        _waiting.Insert(delay == TickerTapeEntry.AtOnce ? 0 : _waiting.Count, entry);
        if (!entry.IsDue)
            return;

        // While the days run he can't speak yet, and tomorrow his words would be a day old.
        GameController.Instance?.HaltAdvance();
        ShowNextMessage();
    }

    /// <summary>Several players may feel the same for a while. Where nothing has to be answered, one of them says it.</summary>
    public void SpeakForAll(Player player, PanelType panelType, int param1 = -1, int days = 28)
    {
        if (SeasonMarks.Instance.TakeTurn(panelType, days))
            NewMessage(player, panelType, null, ScriptLocalization.ButtonOkay, delay: 0, param1);
    }

    /// <summary>Lets the first in line have the user's attention. Whoever finds no panel in this scene waits, and holds up nobody.</summary>
    public void ShowNextMessage()
    {
        if (IsPlayerFree && SeasonAwards.Instance.awardsPending)
            Screens.ShowAwards();
        if (IsPlayerFree && CallOnTheLine is { } call)
            Screens.ShowPhoneCall(call);
        if (IsPlayerFree && CallOnTheLine is null && PhoneCallPopUp.IsPendingPhoneCall())
            PhoneCallPopUp.MakePendingCall();
        if (IsPlayerFree && Newspaper.IsPendingNewsPaperHeadline())
            Newspaper.ShowHeadline();
        if (IsPlayerFree && RewardsList.Instance.IsPendingReward())
            RewardsList.Instance.ShowNextReward();
        if (IsPlayerFree && GetNextEntry() is not null)
            Screens.ShowConversation();
    }

    /// <summary>The first that is due. Those that are due and have nothing left to say are dropped.</summary>
    public TickerTapeEntry? GetNextEntry()
    {
        RemoveAll(entry => entry.IsDue && HasLostItsPoint(entry));
        return All.FirstOrDefault(entry => entry.IsDue);
    }

    /// <summary>Takes the first that is due out of the queue, to be shown and answered.</summary>
    public TickerTapeEntry? TakeNextEntry()
    {
        if (GetNextEntry() is not { } entry)
            return null;

        GameController.Instance?.HaltAdvance();
        _waiting.Remove(entry);
        return Unanswered = entry;
    }

    public void RemoveEntry(TickerTapeEntry entry) => RemoveAll(other => other == entry);

    public void RemoveEntriesFromStaff(Staff oldStaff) => RemoveAll(entry => entry.GetMsgStaff() == oldStaff);

    public void RemoveEntriesFromPlayer(Player player) => RemoveAll(entry => entry.GetMsgPlayer() == player);

    /// <summary>Removes what matches; -1 matches any value.</summary>
    public void RemoveEntriesOfType(PanelType panelType, int param1 = Any, int param2 = Any, int param3 = Any) =>
        RemoveAll(entry => entry.panelType == panelType && Matches(entry.param1, param1) && Matches(entry.param2, param2) && Matches(entry.param3, param3));

    /// <summary>A save keeps no call: the letter that led to one on its last line would come back, and could be answered again.</summary>
    public void EndDecidedCall()
    {
        if (CallOnTheLine is { IsDecided: true } call)
            call.End();
    }

    public void ClearAllMessages() => RemoveAll(_ => true);

    public bool IsTickerTapePending(PanelType panelType) => All.Any(entry => entry.panelType == panelType);

    public bool IsStaffTrainingInProgress(Staff staff) => All.Any(entry => entry.panelType == PanelType.StaffTrainingComplete && entry.GetMsgStaff() == staff);

    /// <summary>Counts the days down, and stops them for whatever is due.</summary>
    public void AdvanceDay()
    {
        Newspaper.AdvanceDay();
        foreach (var entry in _waiting.Where(entry => !entry.IsDue))
            entry.delay--;
        if (All.Any(entry => entry.IsDue) || Newspaper.IsPendingNewsPaperHeadline() || RewardsList.Instance.IsPendingReward())
            GameController.Instance?.HaltAdvance();
    }

    public string Save()
    {
        var entries = All.ToList();
        foreach (var entry in entries)
            entry.RefreshIds();
        return DataManager.ToJSON(entries);
    }

    public void Load(string text)
    {
        var entries = DataManager.FromJSON<List<TickerTapeEntry>>(text);
        if (entries.Contains(null!))
            throw new InvalidDataException("The list of conversations is incomplete.");

        (_waiting, Unanswered) = (entries, null);
    }

    private static bool IsPlayerFree => Screens.Attention == Attention.Nobody;

    private static bool Matches(int value, int wanted) => wanted == Any || value == wanted;

    private static bool HasLostItsPoint(TickerTapeEntry entry)
    {
        try
        {
            if (TickerTapeEntry.GetMessage(entry) is not null)
                return false;
            Log.Info($"The event {entry.panelType} has nothing to say and is dropped.");
        }
        catch (Exception error)
        {
            // Kept, it would stand first in line for good.
            Log.Error(error);
        }
        return true;
    }

    private void RemoveAll(Predicate<TickerTapeEntry> matches)
    {
        if (Unanswered is not null && matches(Unanswered))
            Unanswered = null;
        _waiting.RemoveAll(matches);
    }
}
