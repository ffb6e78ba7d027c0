using System.Runtime.CompilerServices;

namespace Pitchwright.Simulation;

/// <summary>A cell of the pitch: x 0 to 20 across, y 0 to 28 counted from a side's own goal line.</summary>
public struct PitchCoord(int x, int y) : IEquatable<PitchCoord>
{
    public const int LastColumn = 20;
    public const int LastRow = 28;

    public int x = x;
    public int y = y;

    /// <summary>The same cell, counted from the other side's goal line.</summary>
    public readonly PitchCoord Mirrored => new(LastColumn - x, LastRow - y);

    /// <summary>Rows apart, and half of the columns apart.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly int Distance(PitchCoord other) => Apart(other.y, y) + Apart(other.x, x) / 2;

    public readonly bool Equals(PitchCoord other) => x == other.x && y == other.y;

    public override readonly bool Equals(object? obj) => obj is PitchCoord other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(x, y);

    public override readonly string ToString() => $"{x},{y}";

    public static bool operator ==(PitchCoord left, PitchCoord right) => left.Equals(right);

    public static bool operator !=(PitchCoord left, PitchCoord right) => !left.Equals(right);

    /// <summary>Without a branch, which the processor would guess wrong half the time.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static int Apart(int one, int other) => ((one - other) ^ ((one - other) >> 31)) - ((one - other) >> 31);
}
