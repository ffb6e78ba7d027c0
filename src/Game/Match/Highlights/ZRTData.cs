namespace Pitchwright.Game;

/// <summary>The names and numbers on which the highlights' renderer and the tool that makes its files agree.</summary>
public static class ZRTData
{
    public const int iPlayerFrameCount = 240;

    /// <summary>Yards from the centre spot that the view may reach sideways.</summary>
    public const float MaxCameraExtentX = 54;

    /// <summary>Yards from the centre spot that the view may reach along the pitch.</summary>
    public const float MaxCameraExtentY = 68;

    public static readonly IReadOnlyList<string> sKitNames =
    [
        "ZRT/KITS/PLAIN", "ZRT/KITS/STRIPES", "ZRT/KITS/HOOPS", "ZRT/KITS/VILLA", "ZRT/KITS/HLINE", "ZRT/KITS/VLINE", "ZRT/KITS/QUADS", "ZRT/KITS/DIAG",
    ];

    public static readonly IReadOnlyList<string> sPitchNames = ["ZRT/SQUARES", "ZRT/HORIZ", "ZRT/CIRCLES"];

    /// <summary>The hue, of 256, in which the kits' pictures are painted where each of <see cref="EKitColours"/> belongs.</summary>
    public static readonly IReadOnlyList<int> MarkerHues = [0, 85, 169, 127, 182];

    /// <summary>For each frame, the one that shows it mirrored left to right.</summary>
    public static readonly IReadOnlyList<int> iFlipX = Flips(direction => (8 - direction) % 8, block => block ^ 2);

    /// <summary>For each frame, the one that shows it mirrored top to bottom.</summary>
    public static readonly IReadOnlyList<int> iFlipY = Flips(direction => (12 - direction) % 8, block => block ^ 1);

    public enum EKit { ZRTKIT_PLAIN, ZRTKIT_STRIPES, ZRTKIT_HOOPS, ZRTKIT_VILLA, ZRTKIT_HLINE, ZRTKIT_VLINE, ZRTKIT_QUADS, ZRTKIT_DIAG }

    public enum ETeam { HOME, AWAY }

    public enum EEnd { NORTH, SOUTH }

    public enum EHair { SHORT, LONG }

    public enum EKitColours { Primary, Secondary, Shorts, ShortsStripe, Socks, Count }

    public enum EPitch { Squares, Lines, Circles, Count }

    public enum EWeather { Fine, Rain, Snow }

    [Flags]
    public enum HighlightEvents
    {
        None = 0,
        CROWD_CHEER = 1,
        CROWD_OOH = 2,
        GOAL_ANIM = 4,
        RESET_BALLTRAIL = 8,
        SFX_BALL = 16,
        SFX_NET = 32,
        SFX_POST = 64,
        CROWD_ANGRY = 128,
    }

    /// <summary>The first elements of the in-game page. The ball has eleven frames and a splash six.</summary>
    public enum IGTPAGE
    {
        GOALB,
        GOALBS,
        GOALT,
        GOALTS,
        BALLFRAME000,
        BALLFRAME010 = 14,
        CURSOR,
        MARKER,
        CONE,
        IG_NOTEXTURE,
        IG_SPLASH0,
        IG_SPLASH5 = 24,
        IG_SNOW,
        IG_CLOUD,
        IG_CORNERFLAG,
    }

    public static string KitFilename(EKit kit) => sKitNames[(int)kit];

    public static string PitchFilename(EPitch p) => sPitchNames[(int)p];

    private static int[] Flips(Func<int, int> turn, Func<int, int> swapDive) =>
    [
        .. Enumerable.Range(0, iPlayerFrameCount).Select(FrameGroup.Find)
            .Select(frame => frame.Group.Frame(frame.Group == FrameGroup.Dive ? swapDive(frame.Direction) : turn(frame.Direction), frame.Step)),
    ];
}
