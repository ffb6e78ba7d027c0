namespace Pitchwright.HighlightMaker;

/// <summary>What becomes of a chance.</summary>
internal enum Ending { Goal, InOffKeeper, InOffPost, Caught, Parried, TippedOver, Wide, Over, Woodwork, Foul }
