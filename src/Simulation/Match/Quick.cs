using System.Runtime.CompilerServices;

namespace Pitchwright.Simulation;

/// <summary>For what a match works out a hundred times in every tick.</summary>
internal static class Quick
{
    /// <summary>As <see cref="Math.Clamp(float, float, float)"/> for anything that is a number, in two instructions.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Clamp(float value, float least, float most) => float.MinNative(float.MaxNative(value, least), most);
}
