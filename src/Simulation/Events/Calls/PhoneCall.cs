namespace Pitchwright.Simulation;

/// <summary>A call from its first ring to its end. Who is hung up on rings once more.</summary>
public abstract class PhoneCall
{
    private bool _hasRungAgain;

    public abstract Caller Caller { get; }

    public bool IsAnswered { get; private set; }

    /// <summary>What the caller has said last.</summary>
    public string Line { get; private set; } = "";

    /// <summary>The sum on the table, if there is one.</summary>
    public virtual CallOffer? Offer => null;

    public virtual bool CanDisagree => true;

    /// <summary>Nothing is left to answer: the call is to <see cref="End"/> once its last line has been heard.</summary>
    public bool IsDecided { get; protected set; }

    public bool IsOver { get; private set; }

    public void OnAnswer()
    {
        if (IsAnswered || IsOver)
            return;

        IsAnswered = true;
        Line = NextLine();
    }

    public void OnHangUp()
    {
        if (IsAnswered || IsOver)
            return;

        if (_hasRungAgain)
            End();
        _hasRungAgain = true;
    }

    public void OnAgree() => Reply(Agree);

    public void OnDisagree()
    {
        if (CanDisagree)
            Reply(Disagree);
    }

    /// <summary>Frees the line.</summary>
    public void End()
    {
        if (IsOver)
            return;

        IsOver = true;
        if (TickerTapeList.Instance.CallOnTheLine == this)
            TickerTapeList.Instance.CallOnTheLine = null;
        Ended();
    }

    protected abstract string NextLine();

    protected abstract void Agree();

    protected virtual void Disagree() => IsDecided = true;

    protected abstract void Ended();

    private void Reply(Action rule)
    {
        if (!IsAnswered || IsDecided || IsOver)
            return;

        rule();
        Line = NextLine();
    }
}
