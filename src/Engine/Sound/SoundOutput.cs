using SDL;
using static SDL.SDL3;

namespace Pitchwright.Engine;

/// <summary>Brings a stage's sound to the loudspeakers. The device is opened with the first sound and rests while all is silent.</summary>
internal sealed unsafe class SoundOutput : IDisposable
{
    private const int Ahead = Sound.Rate / 16;
    private const int FrameBytes = 2 * sizeof(float);

    private readonly Sound _sound;
    private readonly AutoResetEvent _work = new(false);
    private Thread? _thread;
    private volatile bool _closing;

    public SoundOutput(Sound sound)
    {
        _sound = sound;
        sound.Woken += Wake;
    }

    public void Dispose()
    {
        _sound.Woken -= Wake;
        _closing = true;
        _work.Set();
        _thread?.Join();
        _work.Dispose();
    }

    private void Wake()
    {
        if (_thread is null)
        {
            _sound.HasOutput = true;
            _thread = new Thread(Play) { IsBackground = true, Name = "Sound" };
            _thread.Start();
        }
        _work.Set();
    }

    private void Play()
    {
        var stream = Open();
        if (stream == null)
        {
            Log.Warning($"No sound device answers, so the game plays on silently ({SDL_GetError()}).");
            _sound.HasOutput = false;
            return;
        }

        var buffer = new float[Ahead / 4 * 2];
        var silent = 0;
        while (!_closing)
        {
            if (SDL_GetAudioStreamQueued(stream) >= Ahead * FrameBytes)
            {
                Thread.Sleep(5);
                continue;
            }
            silent = _sound.Mix(buffer) ? 0 : silent + 1;
            if (silent > 8)
            {
                SDL_PauseAudioStreamDevice(stream);
                _work.WaitOne();
                silent = 0;
                SDL_ResumeAudioStreamDevice(stream);
                continue;
            }
            fixed (float* samples = buffer)
                SDL_PutAudioStreamData(stream, (nint)samples, buffer.Length * sizeof(float));
        }
        SDL_DestroyAudioStream(stream);
    }

    private static SDL_AudioStream* Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;
        var format = new SDL_AudioSpec { freq = Sound.Rate, channels = 2, format = SDL_AUDIO_F32 };
        var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
        if (stream != null)
            SDL_ResumeAudioStreamDevice(stream);
        return stream;
    }
}
