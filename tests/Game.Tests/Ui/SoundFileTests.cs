namespace Pitchwright.Game.Tests;

/// <summary>The sounds that the build makes are short, soft and free of clicks.</summary>
public class SoundFileTests
{
    public static TheoryData<string> Names =>
    [
        .. Directory.GetFiles(Path.Combine(GameFiles.Folder, "sounds"), "*.wav").Select(file => Path.GetFileNameWithoutExtension(file)),
    ];

    [Fact]
    public void There_are_35() => Assert.Equal(35, Names.Count);

    [Theory]
    [MemberData(nameof(Names))]
    public void Sound_is_soft_and_starts_and_ends_quietly(string name)
    {
        var data = GameFiles.ReadBytes($"sounds/{name}.wav").AsSpan(44);
        var samples = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, short>(data).ToArray().Select(s => s / 32768.0).ToArray();
        var peak = samples.Max(Math.Abs);
        var loops = name == "MatchAmbience";
        Assert.InRange(samples.Length / 44100.0, 0.05, loops ? 10 : 5.1);
        Assert.InRange(peak, 0.1, 0.71);
        Assert.InRange(Math.Abs(samples[^1] - samples[0]), 0, 0.01);
        Assert.True(loops || Math.Abs(samples[0]) <= 0.02);
    }
}
