namespace Pitchwright.Engine;

/// <summary>One of the game's scenes: everything that comes and goes together. Derive from it and build its tree.</summary>
public class Scene : Element
{
    /// <summary>Enter was pressed, and no control that the user chose has a use for it.</summary>
    protected internal virtual void OnEnterKey()
    {
    }
}
