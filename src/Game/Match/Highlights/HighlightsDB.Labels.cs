namespace Pitchwright.Game;

public sealed partial class HighlightsDB
{
    public const string Folder = "ZRT/HDB/";
    public const string IndexPath = Folder + "HDB";

    public enum Outcome { Invalid = -1, Goal, Miss, Save, PenAwarded, Count }

    [Flags]
    public enum Action { None = 0, Shot = 1, ShotLong = 2, Header = 4, Penalty = 8, FreeKick = 16, Any = 255 }

    [Flags]
    public enum BuildUp { None = 0, Open = 1, Cross = 2, Through = 4, LongBall = 8, Corner = 16, FreeKick = 32, Penalty = 64, Tackle = 128, Any = 255 }

    [Flags]
    public enum Quality { None = 0, Clean = 1, OffGK = 2, Rebound = 4, Scrappy = 8, Any = 255 }

    /// <summary>One clip. Action and build-up are the numbers of their bits; the quality is a mask.</summary>
    public readonly record struct THDBEntry(string sName, byte iAction, byte iBuildUp, byte iQuality);
}
