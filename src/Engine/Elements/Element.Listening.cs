namespace Pitchwright.Engine;

public partial class Element
{
    private Dictionary<(Signal Signal, Action Listener), Action>? _heard;

    /// <summary>
    /// Hears a signal until the element is switched off; asking twice hears it once. The listener's error is the element's own,
    /// and doesn't reach whoever raised the signal.
    /// </summary>
    protected void Listen(Signal? signal, Action listener)
    {
        if (signal is null || !IsLive)
            return;
        if ((_heard ??= []).TryAdd((signal, listener), Hear))
            signal.Add(_heard[(signal, listener)]);

        void Hear()
        {
            if (IsLive)
                Stage!.Guard(this, listener);
        }
    }

    private void StopListening()
    {
        if (_heard is null)
            return;
        foreach (var (key, hear) in _heard)
            key.Signal.Remove(hear);
        _heard = null;
    }
}
