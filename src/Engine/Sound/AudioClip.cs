namespace Pitchwright.Engine;

/// <summary>A sound, ready to be played by any number of sources.</summary>
public sealed class AudioClip
{
    private readonly short[] _samples;

    /// <param name="samples">Values from -1 to 1; with two channels left and right take turns.</param>
    public AudioClip(ReadOnlySpan<float> samples, int rate = Sound.Rate, int channels = 1)
        : this(Quantise(samples), rate, channels)
    {
    }

    private AudioClip(short[] samples, int rate, int channels) => (_samples, Rate, Channels) = (samples, rate, channels);

    public int Rate { get; }

    public int Channels { get; }

    public int Frames => _samples.Length / Channels;

    /// <summary>Seconds at its own pitch.</summary>
    public float Length => (float)Frames / Rate;

    /// <summary>Reads a WAV file of 16 bits from the game's own files.</summary>
    public static AudioClip Load(string path)
    {
        using var file = new BinaryReader(File.OpenRead(GameFiles.Find(path)));
        try
        {
            return Read(file) ?? throw new InvalidDataException($"{path} is no WAV file of 16 bits.");
        }
        catch (EndOfStreamException error)
        {
            throw new InvalidDataException($"The sound {path} breaks off.", error);
        }
    }

    /// <summary>The value between two frames, for one ear.</summary>
    internal float At(double frame, int ear)
    {
        var first = (int)frame;
        var second = first + 1 < Frames ? first + 1 : first;
        var channel = ear % Channels;
        float a = _samples[first * Channels + channel], b = _samples[second * Channels + channel];
        return (a + (b - a) * (float)(frame - first)) / 32768f;
    }

    private static AudioClip? Read(BinaryReader file)
    {
        if (new string(file.ReadChars(4)) != "RIFF" || file.ReadInt32() < 0 || new string(file.ReadChars(4)) != "WAVE")
            return null;
        int rate = 0, channels = 0;
        while (true)
        {
            var name = new string(file.ReadChars(4));
            var length = file.ReadInt32();
            if (name == "data" && channels is 1 or 2)
            {
                var samples = new short[length / 2];
                var bytes = file.ReadBytes(length);
                Buffer.BlockCopy(bytes, 0, samples, 0, Math.Min(bytes.Length, samples.Length * 2));
                return new AudioClip(samples, rate, channels);
            }
            var next = file.BaseStream.Position + length + length % 2;
            if (name == "fmt ")
            {
                var format = file.ReadInt16();
                channels = file.ReadInt16();
                rate = file.ReadInt32();
                file.ReadInt32();
                file.ReadInt16();
                if (format != 1 || file.ReadInt16() != 16 || rate <= 0)
                    return null;
            }
            file.BaseStream.Position = next;
        }
    }

    private static short[] Quantise(ReadOnlySpan<float> samples)
    {
        var result = new short[samples.Length];
        for (var i = 0; i < result.Length; i++)
            result[i] = (short)(Math.Clamp(samples[i], -1, 1) * 32767);
        return result;
    }
}
