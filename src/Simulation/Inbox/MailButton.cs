namespace Pitchwright.Simulation;

/// <summary>A button of a mail: its term, what it does, and what becomes of the mail.</summary>
public sealed class MailButton
{
    internal MailButton(string term, Action<Mail>? act, MailEnding ending) => (Term, Act, Ending) = (term, act, ending);

    public string Term { get; }

    public MailEnding Ending { get; }

    /// <summary>It answers nothing, and only puts the mail away.</summary>
    public bool IsQuiet => this == DeleteRefusal || (Act is null && Term is ScriptTerms.Delete or ScriptTerms.BackToInbox);

    internal Action<Mail>? Act { get; }

    internal static MailButton Delete { get; } = new(ScriptTerms.Delete, null, MailEnding.Delete);

    internal static MailButton DeleteRefusal { get; } = new(ScriptTerms.Delete, DealDecisions.GiveUpRefusedBid, MailEnding.Delete);

    public static MailButton BackToInbox { get; } = new(ScriptTerms.BackToInbox, null, MailEnding.Keep);
}
