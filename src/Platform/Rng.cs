using System.Runtime.CompilerServices;

namespace Pitchwright.Platform;

/// <summary>
/// The game's only dice: quick, seedable, one per session. Whole ranges leave out their upper end, real ranges include it.
/// </summary>
public sealed class Rng
{
    private static readonly AsyncLocal<Rng?> s_seeds = new();

    private ulong _state;

    public Rng(ulong seed) => _state = seed;

    public Rng() : this(s_seeds.Value?.Next() ?? (ulong)Random.Shared.NextInt64())
    {
    }

    /// <summary>From here on, dice that the caller makes without a seed get theirs from this one: a whole run can then be repeated.</summary>
    public static void SeedAll(ulong seed) => s_seeds.Value = new Rng(seed);

    /// <summary>A real number from 0 to 1, both included.</summary>
    public float Value
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => (Next() >> 40) / 16777215f;
    }

    /// <summary>A whole number from <paramref name="min"/> up to, but without, <paramref name="max"/>; an empty range gives its lower end.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public int Range(int min, int max) =>
        max <= min ? min : min + (int)(((Next() >> 32) * (ulong)((long)max - min)) >> 32);

    /// <summary>A real number from <paramref name="min"/> to <paramref name="max"/>, both included.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>One of the items, each as likely as the others.</summary>
    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    /// <summary>Puts the items into a random order.</summary>
    public void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var j = Range(0, i + 1);
            (items[i], items[j]) = (items[j], items[i]);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private ulong Next()
    {
        var z = _state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
