using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>One kind of conversation: what is said, which answers are offered, and what they do.</summary>
internal sealed record EventType(PanelType Type)
{
    /// <summary>The first figure of a verdict on a season that ended in relegation.</summary>
    public const int WentDown = 1;

    /// <summary>The first figure of a verdict on a target that is met by a hair, or for a board that isn't pleased.</summary>
    public const int OnlyJust = 1;

    /// <summary>The term that is said; unless a row names another, the one called like the type.</summary>
    public string Key { get; init; } = Type.ToString();

    /// <summary>What is added to the key where the sentence differs with the user's role or his agent.</summary>
    public Func<string>? Variant { get; init; }

    /// <summary>Another term that is said in its place, where the figures of the event call for one.</summary>
    public Func<TickerTapeEntry, string?>? Instead { get; init; }

    /// <summary>Whether it is still worth saying.</summary>
    public Func<TickerTapeEntry, bool>? When { get; init; }

    /// <summary>What the sentence is given. If one of these is missing, nothing is said.</summary>
    public Func<TickerTapeEntry, object?[]>? Given { get; init; }

    /// <summary>A sentence that somebody else has worded.</summary>
    public Func<string?>? Sentence { get; init; }

    /// <summary>The answers, where there are several; one that is not on offer is null.</summary>
    public Func<TickerTapeEntry, string?[]>? Captions { get; init; }

    public Action<Answer>? Accept { get; init; }

    /// <summary>In place of <see cref="Accept"/>, where one button leads to the subject and the other just takes note.</summary>
    public Action<Answer> PointsTo { init => (Accept, OnlyPoints) = (value, true); }

    public bool OnlyPoints { get; private init; }

    public Action<Answer>? Decline { get; init; }

    public Stakes Stakes { get; init; }

    /// <summary>The coins that the sentence names, and that a yes takes.</summary>
    public Func<TickerTapeEntry, int>? Price
    {
        get;
        init => (field, Stakes) = (value, Stakes.Coins);
    }

    public string? Say(TickerTapeEntry entry)
    {
        if (When?.Invoke(entry) == false || EventTypes.IsOutOfRole(Type))
            return null;
        if (Sentence is not null)
            return Sentence() is { Length: > 0 } sentence ? sentence : null;

        var given = Given?.Invoke(entry) ?? [];
        return given.Contains(null) ? null : Utils.StringFormat(entry.Words[Instead?.Invoke(entry) ?? Key + Variant?.Invoke()], given);
    }
}
