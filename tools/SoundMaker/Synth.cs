namespace Pitchwright.SoundMaker;

/// <summary>The few sources that all sounds are made of.</summary>
internal static class Synth
{
    public static double Sine(double phase) => Math.Sin(2 * Math.PI * phase);

    public static double Decay(double t, double time) => t < 0 ? 0 : Math.Exp(-t / time);

    /// <summary>Rises within its first part and falls within its last; both are shares of the length.</summary>
    public static double Swell(double t, double length, double rise, double fall)
    {
        var x = t / length;
        return x is < 0 or > 1 ? 0 : Smooth(x / rise) * Smooth((1 - x) / fall);
    }

    public static double Smooth(double x)
    {
        x = Math.Clamp(x, 0, 1);
        return x * x * (3 - 2 * x);
    }

    public static Wave Noise(double seconds, int seed)
    {
        var dice = new Random(seed);
        return Wave.Of(seconds, _ => dice.NextDouble() * 2 - 1);
    }

    /// <summary>A tone whose pitch moves.</summary>
    public static Wave Glide(double seconds, Func<double, double> frequency, Func<double, double> gain)
    {
        var phase = 0.0;
        return Wave.Of(seconds, t =>
        {
            phase += frequency(t) / Wave.Rate;
            return Sine(phase) * gain(t);
        });
    }

    /// <summary>A struck bar of wood: a tone, its fourth partial, and the touch of the mallet.</summary>
    public static Wave Marimba(double frequency, double ring = 0.16) => Wave.Of(ring * 5, t =>
        (Sine(frequency * t) * Decay(t, ring) + 0.28 * Sine(frequency * 3.93 * t) * Decay(t, ring * 0.25) + 0.1 * Sine(frequency * 9.2 * t) * Decay(t, 0.012))
        * Smooth(t / 0.003) * Smooth((ring * 5 - t) / 0.06));

    /// <summary>A small bell.</summary>
    public static Wave Bell(double frequency, double ring = 0.35) => Wave.Of(ring * 4.5, t =>
        (Sine(frequency * t + 0.35 * Decay(t, ring * 0.3) * Sine(frequency * 3.01 * t)) * Decay(t, ring)
            + 0.3 * Sine(frequency * 2.005 * t) * Decay(t, ring * 0.6))
        * Smooth(t / 0.004) * Smooth((ring * 4.5 - t) / 0.08));
}
