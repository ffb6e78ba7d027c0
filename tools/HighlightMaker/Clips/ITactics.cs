namespace Pitchwright.HighlightMaker;

/// <summary>Tells those who have no part in the move where to go.</summary>
internal interface ITactics
{
    /// <summary>Everybody's path is known up to the frame; before the clip, of attackers only.</summary>
    Aim For(Actor man, int frame);
}
