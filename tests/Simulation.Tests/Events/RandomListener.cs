namespace Pitchwright.Simulation.Tests;

/// <summary>Hears out everybody who waits, without a window, and answers by dice of its own.</summary>
internal sealed class RandomListener(ulong seed)
{
    private const int MostInOneGo = 500;

    private readonly Rng _dice = new(seed);

    public List<(DateTime Day, TickerTapeEntry.TickerTapePanelType Type)> Heard { get; } = [];

    /// <summary>Whether he would rather say something else than resign.</summary>
    public bool KeepsJob { get; init; }

    public void HearEverybody()
    {
        if (PhoneCallPopUp.IsPendingPhoneCall())
            PhoneCallPopUp.MakePendingCall();
        if (TickerTapeList.Instance.CallOnTheLine is { } call)
            Take(call);

        for (var count = 0; Conversation.Begin() is { } talk; count++)
        {
            if (count > MostInOneGo)
                throw new InvalidOperationException($"There is no end to {talk.Entry.panelType}.");
            Answer(talk);
        }
    }

    private void Answer(Conversation talk)
    {
        var entry = talk.Entry;
        Heard.Add((Today, entry.panelType));
        List<Action> choices = [.. talk.Answers.Index().Where(answer => answer.Item is not null).Select(answer => (Action)(() => talk.Accept(answer.Index)))];
        if (KeepsJob && entry.panelType == TickerTapeEntry.TickerTapePanelType.BoardTargetsResign)
            choices.Clear();
        if (talk.Refusal is not null)
            choices.Add(talk.Decline);
        _dice.Pick(choices)();

        if (!talk.IsOver && talk.Entry == entry && talk.Refusal is null)
            throw new InvalidOperationException($"Without coins there is no way out of {entry.panelType}.");
    }

    private void Take(PhoneCall call)
    {
        call.OnAnswer();
        while (!call.IsDecided)
        {
            if (call.CanDisagree && _dice.Range(0, 2) == 0)
                call.OnDisagree();
            else
                call.OnAgree();
        }
        call.End();
    }
}
