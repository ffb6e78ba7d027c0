namespace Pitchwright.HighlightMaker;

/// <summary>What becomes of a chance.</summary>
internal enum Ending { Goal, InOffKeeper, InOffPost, Caught, Parried, PushedWide, TippedOver, Wide, Over, Woodwork, Foul }
