using System.Diagnostics;

namespace Pitchwright.Game;

/// <summary>Spreads faces that were never drawn before over several frames, so that a list full of them opens at once.</summary>
internal static class NewFaces
{
    private const double MillisecondsInAFrame = 3;

    [ThreadStatic]
    private static (long Frame, double Spent) s_work;

    /// <summary>Draws a face, or answers false when the frame has no more time for new ones.</summary>
    public static bool Draw(long frame, Action draw)
    {
        if (s_work.Frame != frame)
            s_work = (frame, 0);
        if (s_work.Spent > MillisecondsInAFrame)
            return false;
        var start = Stopwatch.GetTimestamp();
        draw();
        s_work.Spent += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        return true;
    }
}
