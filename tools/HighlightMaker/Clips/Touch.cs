namespace Pitchwright.HighlightMaker;

/// <summary>A beat as it falls in one take: its frame, where the ball is, and the way in which it leaves.</summary>
internal sealed record Touch(Beat Beat, int Frame, Vector3 Ball, Vector2 Way)
{
    public int Track => Beat.Track;

    /// <summary>The ball leaves him.</summary>
    public bool IsKick => Beat.Does is Beat.Stroke.Pass or Beat.Stroke.Lob or Beat.Stroke.Cross or Beat.Stroke.Shoot;
}
