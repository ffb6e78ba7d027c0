namespace Pitchwright.Simulation;

/// <summary>What a mail asks of its reader. A number above 0 is the days left until it is due.</summary>
public static class MailAction
{
    public const int Information = -2;

    /// <summary>No day passes until it has been opened.</summary>
    public const int Attention = -1;

    /// <summary>No day passes until it has been decided.</summary>
    public const int Due = 0;
}
