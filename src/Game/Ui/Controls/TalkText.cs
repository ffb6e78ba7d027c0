namespace Pitchwright.Game;

/// <summary>Speaks its lines: letter by letter, with a sound for each, one line after another.</summary>
public sealed class TalkText : Label
{
    private readonly List<string> m_speechQueue = [];
    private BasePanel? _panel;
    private Routine? _talk;
    private bool _speaking;

    public TalkText() => (Wrap, LettersShown) = (true, 0);

    /// <summary>Said whenever the panel has come in.</summary>
    public string m_initialText { get; init; } = "";

    /// <summary>Seconds from the panel's arrival to the first line.</summary>
    public float m_initialDelay { get; init; } = 0.5f;

    /// <summary>Seconds between two letters.</summary>
    public float m_letterdelay { get; init; } = 0.03f;

    /// <summary>Seconds for which a finished line stays, at least.</summary>
    public float m_minTextDisplayTime { get; init; } = 1;

    public SFX m_letterSound { get; init; } = SFX.COUNT;

    /// <summary>How much of the line can be read by now.</summary>
    public string Spoken => Text[..LettersShown];

    public bool IsSpeaking() => _speaking;

    /// <summary>Says a line after those that wait.</summary>
    public void Say(string text)
    {
        m_speechQueue.Add(text);
        if (m_speechQueue.Count == 1)
            Go();
    }

    /// <summary>Says a line in place of all others.</summary>
    public void SayImmediate(string text)
    {
        m_speechQueue.Clear();
        m_speechQueue.Add(text);
        Go();
    }

    /// <summary>Drops the line being said and goes on with the next.</summary>
    public void StopCurrentSpeech()
    {
        if (m_speechQueue.Count > 0)
            m_speechQueue.RemoveAt(0);
        Go();
    }

    protected override void OnEnabled()
    {
        _panel = FindAbove<BasePanel>();
        if (_panel is not null)
            _panel.BringInComplete += MadeActive;
        Go();
    }

    /// <summary>Whoever is hidden in mid-line begins it anew next time; the opening line comes with the panel again.</summary>
    protected override void OnDisabled()
    {
        if (_panel is not null)
            _panel.BringInComplete -= MadeActive;
        Silence();
        m_speechQueue.RemoveAll(line => line == m_initialText);
    }

    private void MadeActive()
    {
        if (m_initialText.Length > 0)
            Invoke(() => Say(m_initialText), m_initialDelay);
    }

    private void Go()
    {
        if (!IsLive)
            return;
        _talk?.Stop();
        Silence();
        if (m_speechQueue.Count > 0)
            _talk = Start(Talk());
    }

    private void Silence()
    {
        _speaking = false;
        Write("", 0);
    }

    private IEnumerator Talk()
    {
        while (m_speechQueue.Count > 0)
        {
            yield return null;
            _speaking = true;
            var line = m_speechQueue[0];
            for (var letters = 1; letters <= line.Length; letters++)
            {
                if (char.IsHighSurrogate(line[letters - 1]) && letters < line.Length)
                    letters++;
                Write(line, letters);
                SoundManager.Get().PlaySoundEffect(m_letterSound);
                yield return Frames(m_letterdelay);
            }
            yield return Frames(m_minTextDisplayTime);
            m_speechQueue.RemoveAt(0);
            _speaking = false;
        }
    }

    /// <summary>Waits at least one frame, and until their time has added up.</summary>
    private IEnumerator Frames(float seconds)
    {
        for (var time = 0f; time < seconds; time += Stage!.Clock.Delta)
            yield return null;
    }

    private void Write(string line, int letters) => (Text, LettersShown) = (line, letters);
}
