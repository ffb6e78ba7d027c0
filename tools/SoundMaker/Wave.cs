namespace Pitchwright.SoundMaker;

/// <summary>A stretch of sound that can be mixed, shaped, filtered and written to a file.</summary>
internal sealed class Wave(double seconds)
{
    public const int Rate = 44100;

    public float[] Samples { get; } = new float[(int)(seconds * Rate)];

    public double Seconds => (double)Samples.Length / Rate;

    /// <summary>Fills the wave from a function of time.</summary>
    public static Wave Of(double seconds, Func<double, double> value)
    {
        var wave = new Wave(seconds);
        for (var i = 0; i < wave.Samples.Length; i++)
            wave.Samples[i] = (float)value((double)i / Rate);
        return wave;
    }

    /// <summary>Adds another wave, starting at a time; what reaches beyond the end is cut.</summary>
    public Wave Add(Wave other, double at = 0, double gain = 1)
    {
        var start = (int)(at * Rate);
        for (var i = Math.Max(0, -start); i < other.Samples.Length && start + i < Samples.Length; i++)
            Samples[start + i] += other.Samples[i] * (float)gain;
        return this;
    }

    public Wave Shape(Func<double, double> gain)
    {
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] *= (float)gain((double)i / Rate);
        return this;
    }

    /// <summary>Runs a band filter whose middle may move with time; q is how narrow it is.</summary>
    public Wave Band(Func<double, double> frequency, double q)
    {
        double low = 0, band = 0;
        for (var i = 0; i < Samples.Length; i++)
        {
            var f = 2 * Math.Sin(Math.PI * Math.Min(frequency((double)i / Rate), Rate / 6.5) / Rate);
            low += f * band;
            var high = Samples[i] - low - band / q;
            band += f * high;
            Samples[i] = (float)(band / q);
        }

        return this;
    }

    public Wave Low(double frequency)
    {
        var (a, one, two) = (1 - Math.Exp(-2 * Math.PI * frequency / Rate), 0.0, 0.0);
        for (var i = 0; i < Samples.Length; i++)
        {
            one += a * (Samples[i] - one);
            two += a * (one - two);
            Samples[i] = (float)two;
        }

        return this;
    }

    public Wave High(double frequency)
    {
        var (a, low) = (1 - Math.Exp(-2 * Math.PI * frequency / Rate), 0.0);
        for (var i = 0; i < Samples.Length; i++)
        {
            low += a * (Samples[i] - low);
            Samples[i] -= (float)low;
        }

        return this;
    }

    /// <summary>The echo of a room: a few delays that feed themselves.</summary>
    public Wave Room(double size, double share)
    {
        var wet = new float[Samples.Length];
        foreach (var delay in new[] { 0.0297, 0.0371, 0.0411, 0.0437, 0.0533 })
        {
            var length = (int)(delay * size * Rate);
            var line = new float[length];
            var dull = 0f;
            for (var i = 0; i < Samples.Length; i++)
            {
                var heard = line[i % length];
                dull += 0.45f * (heard - dull);
                line[i % length] = Samples[i] + dull * 0.76f;
                wet[i] += heard * 0.2f;
            }
        }

        for (var i = 0; i < Samples.Length; i++)
            Samples[i] += wet[i] * (float)share;
        return this;
    }

    /// <summary>Folds the last part over the beginning, so that the end runs into the start unheard.</summary>
    public Wave Looped(double overlap)
    {
        var fold = (int)(overlap * Rate);
        var result = new Wave(Seconds - overlap);
        Array.Copy(Samples, result.Samples, result.Samples.Length);
        for (var i = 0; i < fold; i++)
        {
            var t = (i + 0.5) / fold * Math.PI / 2;
            result.Samples[i] = (float)(Samples[i] * Math.Sin(t) + Samples[result.Samples.Length + i] * Math.Cos(t));
        }

        return result;
    }

    public Wave Faded(double start, double end)
    {
        var last = Seconds;
        return Shape(t => Math.Min(1, t / start) * Math.Min(1, (last - t) / end));
    }
}
