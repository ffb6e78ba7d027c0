namespace Pitchwright.Simulation;

/// <summary>What is said in every kind of conversation.</summary>
internal sealed record EventTypes(string Key)
{
    public static EventTypes? Of(TickerTapeEntry.TickerTapePanelType type) => Enum.IsDefined(type) ? new(type.ToString()) : null;

    public string? Say(TickerTapeEntry entry) => Localization.Text(Key);
}
