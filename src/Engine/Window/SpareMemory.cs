using System.Runtime.InteropServices;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Hands back to the system what a scene has left behind: the card's spare surfaces, and the pages that the C library keeps after use.</summary>
internal static class SpareMemory
{
    /// <summary>Some pictures are let go beside the frame.</summary>
    private static readonly TimeSpan s_timeToLetGo = TimeSpan.FromSeconds(1);

    public static void GiveBack(GRContext? graphics)
    {
        graphics?.PurgeUnlockedResources(scratchResourcesOnly: true);
        if (OperatingSystem.IsLinux())
            Task.Delay(s_timeToLetGo).ContinueWith(_ => Trim(), TaskScheduler.Default);
    }

    /// <summary>Not every C library has it.</summary>
    private static unsafe void Trim()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
