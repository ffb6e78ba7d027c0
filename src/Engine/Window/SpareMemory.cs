using System.Runtime.InteropServices;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Hands back to the system what is no longer drawn: the card's copies of pictures, and the pages that the C library keeps after use.</summary>
internal static unsafe class SpareMemory
{
    private const int MappingThreshold = -3;
    private const int LargeBlock = 256 << 10;
    private const long Plenty = 56 << 20;

    /// <summary>Left to itself, the C library takes ever larger pictures from its heap, where the holes that they leave stay with the program.</summary>
    public static void KeepLargeBlocksApart()
    {
        if (Find("mallopt") is not 0 and var set)
            ((delegate* unmanaged<int, int, int>)set)(MappingThreshold, LargeBlock);
    }

    public static void AfterScene(GRContext? graphics)
    {
        WhenFull(graphics)?.PurgeUnlockedResources(scratchResourcesOnly: false);
        if (Find("malloc_trim") is not 0 and var trim)
            Task.Run(() => ((delegate* unmanaged<nuint, int>)trim)(0));
    }

    /// <summary>In a long stay the card gathers spare surfaces. Pictures still in use stay, so nothing has to be sent again.</summary>
    public static void NowAndThen(GRContext? graphics) => WhenFull(graphics)?.PurgeUnlockedResources(scratchResourcesOnly: true);

    /// <summary>A card that holds little keeps it: making its surfaces anew would slow the next click.</summary>
    private static GRContext? WhenFull(GRContext? graphics)
    {
        if (graphics is null)
            return null;
        graphics.GetResourceCacheUsage(out _, out var bytes);
        return bytes > Plenty ? graphics : null;
    }

    /// <summary>Zero where the C library has no such function.</summary>
    private static nint Find(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), name, out var function) ? function : 0;
}
