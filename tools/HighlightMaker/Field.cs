namespace Pitchwright.HighlightMaker;

/// <summary>The measures of the pitch, in yards from the centre spot. Clips attack the goal at the positive end.</summary>
internal static class Field
{
    public const float HalfWidth = 37;
    public const float GoalLine = 58;
    public const float PenaltySpot = 46;
    public const float BoxEdge = 40;
    public const float BoxHalfWidth = 22;
    public const float Post = 4;
    public const float Bar = 8 / 3f;
    public const float NetBack = 59.6f;
    public const float EndBoards = 63;
    public const float SideBoards = 41;

    public static readonly Vector2 Goal = new(0, GoalLine);

    /// <summary>How far a point lies inside the penalty area; negative outside it.</summary>
    public static float InsideBox(Vector2 point) => Math.Min(point.Y - BoxEdge, BoxHalfWidth - Math.Abs(point.X));

    public static Vector2 GoalSide(Vector2 point, float yards) => point + yards * (Goal - point).Unit();
}
