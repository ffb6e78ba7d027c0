namespace Pitchwright.Platform;

/// <summary>Tells whoever listens that something has changed. A screen hears it by its own <c>Listen</c>, which ends with the screen.</summary>
public sealed class Signal
{
    private Action? _listeners;

    public void Raise() => _listeners?.Invoke();

    public void Add(Action listener) => _listeners += listener;

    public void Remove(Action listener) => _listeners -= listener;
}
