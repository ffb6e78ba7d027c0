namespace Pitchwright.Simulation;

/// <summary>What becomes of a mail when one of its buttons is pressed.</summary>
public enum MailEnding
{
    /// <summary>It is put away, and stays in the inbox.</summary>
    Keep,
    Delete,

    /// <summary>It stays open, since the button leads somewhere else.</summary>
    Stay,
}
