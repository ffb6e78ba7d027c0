namespace Pitchwright.HighlightMaker;

/// <summary>Who is who in a clip: two sides of 4-4-2, each row counted from the screen's left. The attackers come first.</summary>
internal static class Tracks
{
    public const int OwnKeeper = 0;
    public const int LeftCentreBack = 2;
    public const int RightCentreBack = 3;
    public const int RightBack = 4;
    public const int LeftWing = 5;
    public const int LeftMid = 6;
    public const int RightMid = 7;
    public const int RightWing = 8;
    public const int LeftStriker = 9;
    public const int RightStriker = 10;
    public const int TheirKeeper = 11;
    public const int TheirBack = 15;
    public const int TheirMid = 18;
    public const int Count = 22;
}
