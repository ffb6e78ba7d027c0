namespace Pitchwright.Engine;

/// <summary>Toggles of which one at most is on.</summary>
public sealed class ToggleGroup
{
    private readonly List<Toggle> _toggles = [];

    /// <summary>Whether the last one may be switched off.</summary>
    public bool AllowsNone { get; init; }

    public Toggle? On => _toggles.Find(toggle => toggle.IsOn);

    internal void Join(Toggle toggle)
    {
        _toggles.Add(toggle);
        if (toggle.IsOn)
            TurnOn(toggle);
    }

    internal void Leave(Toggle toggle) => _toggles.Remove(toggle);

    internal void TurnOn(Toggle toggle)
    {
        foreach (var other in _toggles.Where(other => other != toggle && other.IsOn).ToArray())
        {
            other.SetQuietly(false);
            other.Changed?.Invoke(false);
        }
    }
}
