namespace Pitchwright.Engine;

/// <summary>What the mouse or a finger did. Positions count from the upper left, y growing downwards, in the elements' measures.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Delta, Vector2 Start, PointerButton Button = PointerButton.Main, int Clicks = 1)
{
    /// <summary>Where that is within an element.</summary>
    public Vector2 In(Element element) => element.ToLocal(Position);
}

public enum PointerButton { Main, Second, Middle }
