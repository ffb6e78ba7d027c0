namespace Pitchwright.Simulation;

/// <summary>A mail as it reads today. The left button is always there, the right one where there is something to accept or to look at.</summary>
public sealed record MailLetter(string Subject, string Body, MailButton Left)
{
    public MailButton? Right { get; init; }

    public MailLayout Layout { get; init; }

    public int SponsorID { get; init; } = Sponsor.None;

    public bool OffersSquadReport { get; init; }

    /// <summary>Whoever or whatever it was about is gone: it can only be deleted.</summary>
    public bool IsOver { get; init; }
}
