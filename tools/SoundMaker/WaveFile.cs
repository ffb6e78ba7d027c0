using System.Text;

namespace Pitchwright.SoundMaker;

/// <summary>Brings a sound to the common level and writes it as a file of 16 bits.</summary>
internal static class WaveFile
{
    private const double Peak = 0.7;
    private const double Level = 0.2;

    public static void Save(string path, Wave wave, double loudness)
    {
        var samples = wave.Samples;
        var gain = Math.Min(Peak / samples.Max(Math.Abs), Level / Loudest(samples)) * loudness;

        using var to = new BinaryWriter(File.Create(path), Encoding.ASCII);
        to.Write("RIFF"u8);
        to.Write(36 + samples.Length * 2);
        to.Write("WAVEfmt "u8);
        to.Write(16);
        to.Write((short)1);
        to.Write((short)1);
        to.Write(Wave.Rate);
        to.Write(Wave.Rate * 2);
        to.Write((short)2);
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(samples.Length * 2);
        foreach (var sample in samples)
            to.Write((short)Math.Round(sample * gain * 32767));
    }

    /// <summary>The mean level of the loudest tenth of a second: what the ear goes by.</summary>
    private static double Loudest(float[] samples)
    {
        var window = Math.Min(samples.Length, Wave.Rate / 10);
        var (sum, most) = (0.0, 0.0);
        for (var i = 0; i < samples.Length; i++)
        {
            sum += samples[i] * samples[i] - (i >= window ? samples[i - window] * samples[i - window] : 0);
            most = Math.Max(most, sum);
        }

        return Math.Sqrt(most / window);
    }
}
