namespace Pitchwright.Simulation;

/// <summary>Somebody has the user's ear. It lasts as long as the same person goes on, and needs no window.</summary>
public sealed class Conversation
{
    private EventType _type = null!;
    private int _price;

    private Conversation(TickerTapeEntry first) => Show(first);

    public TickerTapeEntry Entry { get; private set; } = null!;

    public string Text { get; private set; } = "";

    /// <summary>The captions by the numbers that <see cref="Accept"/> takes; null where one is not on offer.</summary>
    public IReadOnlyList<string?> Answers { get; private set; } = [];

    /// <summary>The caption of <see cref="Decline"/>, if that is on offer.</summary>
    public string? Refusal => string.IsNullOrEmpty(Entry.backBtnText) ? null : Entry.backBtnText;

    public Stakes Stakes => _type.Stakes;

    /// <summary>Whether the refusal refuses nothing. Its words can't tell: they may have waited in a save, in another language.</summary>
    public bool RefusalTakesNote => _type.OnlyPoints;

    public bool IsOver { get; private set; }

    /// <summary>Where the last answer has taken the user, if anywhere.</summary>
    public Referral? Referral { get; private set; }

    private static TickerTapeList Queue => TickerTapeList.Instance;

    /// <summary>Lets the first in the queue speak; nothing when nobody is due.</summary>
    public static Conversation? Begin() => Queue.TakeNextEntry() is { } first ? new Conversation(first) : null;

    /// <summary>A purchase that is refused leaves the same question open.</summary>
    public void Accept(int acceptBtnNumber = 0) => Decide(_type.Accept, acceptBtnNumber);

    public void Decline() => Decide(_type.Decline, 0);

    /// <summary>Leaves without an answer.</summary>
    public void Quit()
    {
        Queue.RemoveEntry(Entry);
        IsOver = true;
    }

    private void Show(TickerTapeEntry entry)
    {
        (Entry, _type, IsOver) = (entry, EventTypes.Of(entry.panelType)!, false);
        Text = _type.Say(entry) ?? "";
        _price = _type.Price?.Invoke(entry) ?? 0;
        var yes = string.IsNullOrEmpty(entry.advanceBtnText) ? null : entry.advanceBtnText;
        Answers = _type.Captions?.Invoke(entry) ?? [yes ?? (Refusal is null ? ScriptLocalization.ButtonOkay : null)];
    }

    /// <summary>The event leaves the queue before its rule runs: neither a failure nor a save on the way can bring it back.</summary>
    private void Decide(Action<Answer>? rule, int button)
    {
        var isOpen = !IsOver && Queue.Unanswered == Entry;
        Quit();
        if (!isOpen)
            return;

        var answer = new Answer(Entry, button, _price);
        rule?.Invoke(answer);
        Referral = answer.Referral;
        if (answer.IsRefused)
            (Queue.Unanswered, IsOver) = (Entry, false);
        else if (Referral is null && Entry.Speaker != default && Queue.GetNextEntry()?.Speaker == Entry.Speaker)
            Show(Queue.TakeNextEntry()!);
    }
}
