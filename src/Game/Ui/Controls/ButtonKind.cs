namespace Pitchwright.Game;

/// <summary>How much a button matters: one is filled, the thing to do next.</summary>
public enum ButtonKind
{
    /// <summary>One of several things that can be done.</summary>
    Plain,

    /// <summary>The one thing to do next, in the club's colour.</summary>
    Filled,

    /// <summary>The way out, or what is seldom wanted.</summary>
    Quiet,

    /// <summary>What cannot be taken back.</summary>
    Danger,
}
