/*
 * Mixes a constant tone of 1 before and after it is stopped, so that any jump in the output can
 * only come from the stopping.
 */
namespace Pitchwright.Game.Tests;

public class SoundTests
{
    [Fact]
    public void A_sound_that_is_stopped_dies_away_without_a_step()
    {
        var stage = new Stage();
        var source = new AudioSource { Clip = new AudioClip([.. Enumerable.Repeat(1f, Sound.Rate)]) };
        stage.Keep(source);
        source.Play();
        var output = new float[Sound.Rate / 10];
        stage.Sound.Mix(output);

        source.Stop();
        stage.Sound.Mix(output);

        Assert.False(source.IsPlaying);
        Assert.Equal(1, output[0], 0.001f);
        Assert.Equal(0, output[^1]);
        // Falling from 1 to 0 by at most 0.01 a sample takes at least 100 samples.
        Assert.All(output.Zip(output.Skip(1)), pair => Assert.InRange(pair.First - pair.Second, 0, 0.01f));
        Assert.False(stage.Sound.Mix(output));
    }
}
