namespace Pitchwright.Game;

/// <summary>Keeps the user's hands off all controls until its owner releases it. Only the first release counts.</summary>
public sealed class InputLock
{
    private UIManager? _holder;

    internal InputLock(UIManager holder) => _holder = holder;

    public void Release()
    {
        var holder = _holder;
        _holder = null;
        holder?.Drop(this);
    }

    /// <summary>Releases the lock after some seconds of game time.</summary>
    public void Release(float delay) => _holder?.ReleaseLater(this, delay);
}
