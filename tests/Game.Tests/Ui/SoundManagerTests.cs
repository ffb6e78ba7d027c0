namespace Pitchwright.Game.Tests;

public class SoundManagerTests
{
    private const SFX A = SFX.tweet, B = SFX.panelin, C = SFX.panelout, D = SFX.panelswish, E = SFX.hangUp;

    private readonly Stage _stage = new();

    public SoundManagerTests() => _stage.Scenes.Open(new Scene());

    private static SoundManager Sounds => SoundManager.Get();

    [Fact]
    public void An_effect_is_kept_for_twice_its_length()
    {
        var source = Sounds.PlaySoundEffect(SFX.buttonclick)!;
        Assert.Equal(1, source.Volume);
        _stage.Run(25);
        Assert.True(Sounds.IsSoundEffectPlaying(SFX.buttonclick));
        _stage.Run(60);
        Assert.False(Sounds.IsSoundEffectPlaying(SFX.buttonclick));
        Assert.Null(Sounds.PlaySoundEffect(SFX.COUNT));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_ringing_telephone_ends_with_its_scene(bool heard)
    {
        Sounds.ToggleSFX(heard);
        Sounds.PlaySoundEffect(SFX.incomingCall, loop: true);
        Sounds.PlaySoundEffect(SFX.incomingCall, loop: true);
        Assert.Single(_stage.Root.FindAll<AudioSource>());
        _stage.Run(600);
        Assert.True(Sounds.IsSoundEffectPlaying(SFX.incomingCall));
        _stage.Scenes.Open(new Scene());
        Assert.Empty(_stage.Root.FindAll<AudioSource>());
    }

    [Fact]
    public void Switches_and_volumes_are_remembered()
    {
        Sounds.SetSFXVolume(0.4f);
        Assert.Equal(0.4f, Sounds.PlaySoundEffect(SFX.buttonclick)!.Volume);
        Sounds.ToggleSFX(false);
        Assert.Null(Sounds.PlaySoundEffect(SFX.buttonclick));
        Assert.True(Sounds.IsSoundEffectPlaying(SFX.buttonclick));
        Sounds.SetMusicVolume(0.7f);
        _stage.Preferences.SetInt("musicEnabled", 0);

        var next = new Stage(preferences: _stage.Preferences);
        next.Scenes.Open(new Scene());
        Assert.Equal((false, false, 0f), (Sounds.m_bSFXEnabled, Sounds.m_bMusicEnabled, Sounds.MusicVolume));
        Sounds.ToggleMusic(true);
        Sounds.ToggleSFX(true);
        Assert.Equal((1f, 1f, 1), (Sounds.MusicVolume, Sounds.SFXVolume, next.Preferences.GetInt("SFXEnabled")));
    }

    [Fact]
    public void One_line_waits_while_another_is_spoken()
    {
        Sounds.SetSFXVolume(0.5f);
        Sounds.PlaySpeech(A, 1, queue: false);
        Sounds.PlaySpeech(B, 2, queue: false);
        Sounds.PlaySpeech(C, 2, queue: false);
        Sounds.PlaySpeech(D, 1, queue: false);
        Sounds.PlaySpeech(E, 0, queue: true);
        Assert.True(Sounds.IsSoundEffectPlaying(A));
        while (Sounds.IsSoundEffectPlaying(A))
            _stage.Run();
        _stage.Run();

        Assert.Equal([false, false, false, true], new[] { B, C, D, E }.Select(Sounds.IsSoundEffectPlaying));
        Assert.Equal(0.5f, _stage.Root.FindAll<AudioSource>().Single().Volume);
        _stage.Run(300);
        Assert.False(Sounds.IsVOPlaying());
    }

    [Fact]
    public void Music_begins_in_the_next_frame_and_plays_on_across_scenes()
    {
        Sounds.PlayMusic(SFX.CrowdLa);
        Assert.False(Sounds.IsSoundEffectPlaying(SFX.CrowdLa));
        _stage.Run();
        _stage.Scenes.Open(new Scene());
        Assert.True(Sounds.IsSoundEffectPlaying(SFX.CrowdLa));

        Sounds.PlayMusic(SFX.CrowdDrums);
        _stage.Run();
        Assert.Equal((false, true), (Sounds.IsSoundEffectPlaying(SFX.CrowdLa), Sounds.IsSoundEffectPlaying(SFX.CrowdDrums)));
        Sounds.StopSoundEffect(SFX.CrowdDrums);
        _stage.Run(2);
        Assert.Empty(_stage.Root.FindAll<AudioSource>());
    }
}
