namespace Pitchwright.Game;

/// <summary>The root of a scene's controls, which can be locked and hidden as a whole.</summary>
public sealed class UIManager : Element
{
    private readonly HashSet<InputLock> _locks = [];

    /// <summary>The one of the scene that is shown.</summary>
    public static UIManager Instance => PanelScene.Current.Ui;

    public bool InputLocked() => _locks.Count > 0;

    /// <summary>Stops all controls and the back key until the lock is released.</summary>
    public InputLock LockInput()
    {
        var token = new InputLock(this);
        _locks.Add(token);
        Reachable = false;
        return token;
    }

    public void Hide() => Opacity = 0;

    public void Show() => Opacity = 1;

    internal void Drop(InputLock token)
    {
        _locks.Remove(token);
        Reachable = _locks.Count == 0;
    }

    internal void ReleaseLater(InputLock token, float delay)
    {
        if (IsLive)
            Invoke(token.Release, delay);
        else
            token.Release();
    }
}
