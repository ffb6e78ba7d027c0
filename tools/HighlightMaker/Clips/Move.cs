namespace Pitchwright.HighlightMaker;

/// <summary>A way to a chance, as it is played down the right.</summary>
internal sealed record Move(string Name, HighlightsDB.BuildUp BuildUp, HighlightsDB.Action Finish, params Beat[] Beats)
{
    public HighlightsDB.Quality Quality { get; init; } = HighlightsDB.Quality.Clean;

    /// <summary>How far the whole move is shifted from take to take, across and along.</summary>
    public Vector2 Shift { get; init; } = new(3, 1.2f);

    public bool IsSetPiece => BuildUp is HighlightsDB.BuildUp.Corner or HighlightsDB.BuildUp.FreeKick or HighlightsDB.BuildUp.Penalty;

    public bool IsPenalty => BuildUp == HighlightsDB.BuildUp.Penalty;
}
