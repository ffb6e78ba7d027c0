namespace Pitchwright.ArtMaker;

internal enum Edge { Smooth, Wave, Curl, Spike }

internal enum Line { Straight, Round, Receding, High, Peak, Fringe, ChoppyFringe, Crop, SweepLeft, SweepRight, Curtain, Crown, Band }

internal enum Extra
{
    None, TopKnot, LowBun, Ponytail, SidePonytail, Puffs, Braids, Plait, Dreads, LongDreads, Cornrows,
    Mohawk, Headband, Quiff, Fin, Parting, Bald, Stubble, Horseshoe, ThinTop, CombOver, HighBun, Clip,
}

/// <summary>A hair style as a few measures: how far it stands off the skull, how long it falls, where it begins.</summary>
internal sealed record HairStyle(double Top, double Side, Line Line, Edge Edge = Edge.Smooth, double Size = 2, double Length = 72, Extra Extra = Extra.None)
{
    /// <summary>Above 0 the bulk leans to the right of the picture, below 0 to the left.</summary>
    public double Lean { get; init; }

    /// <summary>Short sides that let the skin through.</summary>
    public bool Fade { get; init; }

    /// <summary>How far long hair spreads from the head at its ends.</summary>
    public double Spread { get; init; } = 6;

    /// <summary>Long hair that lies behind the shoulders only.</summary>
    public bool Behind { get; init; }

    public int Strands { get; init; } = 7;
}
