/*
 * Shows a PhoneCall in one of two views: a ringing phone with its keys, or a card on which the
 * caller speaks. Take stores the call and brings the panel in, and OnShow picks the view from
 * IsAnswered, so a call that was already answered goes straight to its line. Answering, agreeing
 * and disagreeing run through Do, which lets the call change its own state and then either closes
 * or redraws with Talk. Hanging up has its own path, since it can lead to a second ring. The panel
 * keeps no rules of its own; it reads IsOver, IsDecided, Line and Offer afresh after each reply.
 */
namespace Pitchwright.Game;

/// <summary>The phone: it rings, and once it is answered the caller speaks on a card with his offer beside him.</summary>
public sealed partial class PhoneCall_Panel : BarePopUp
{
    private const float SecondsUntilSecondRing = 1;
    private const float SecondsForLastLine = 2;

    private PhoneCall _call = null!;
    /// <summary>
    /// Clock time at which the current line began. CloseAfterLastLine counts from it, so it moves
    /// only when a new line is spoken.
    /// </summary>
    private double _lineBegan;

    public override Attention Holds => Attention.Call;

    /// <summary>Goes on with a call wherever it stands.</summary>
    public void Take(PhoneCall call)
    {
        _call = call;
        BringIn();
    }

    public void OnAnswer() => Do(_call.OnAnswer);

    public void OnAgree() => Do(_call.OnAgree);

    public void OnDisagree() => Do(_call.OnDisagree);

    public void OnHangUp()
    {
        // The keys are locked from the first hang-up until Ring unlocks them a second later.
        // Without this check, a second press in that pause would count as another hang-up.
        if (!_keys.Interactable)
            return;

        _call.OnHangUp();
        if (_call.IsOver)
        {
            Close();
            return;
        }

        PutDown();
        (_status.Term, _keys.Interactable) = (ScriptTerms.CallEnded, false);
        Invoke(() => Ring(ScriptTerms.CallAgain), SecondsUntilSecondRing);
    }

    protected override void OnShow()
    {
        Introduce(_call.Caller);
        (_phone.Active, _card.Active) = (!_call.IsAnswered, _call.IsAnswered);
        _card.Words.Finished = () => Stop(SFX.phoneCall);
        // Talk speaks a line only if it differs from the text on the card. Emptying it keeps the
        // last line of an earlier call from being taken for one already spoken.
        _card.Words.Text = "";
        if (_call.IsAnswered)
            Talk();
        else
            Ring(ScriptTerms.CallIncoming);
    }

    protected override void OnDisabled() => Silence();

    /// <summary>The back key never ends a call.</summary>
    protected internal override bool OnBackKey()
    {
        _card.Words.Finish();
        return true;
    }

    private static void Play(SFX sound, bool loop)
    {
        if (!SoundManager.Get().IsSoundEffectPlaying(sound))
            SoundManager.Get().PlaySoundEffect(sound, loop, pauseable: false);
    }

    /// <summary>
    /// Goes by m_instance and not by Get() as Play does, so where there is no sound manager it does
    /// nothing. OnDisabled comes through here too.
    /// </summary>
    private static void Stop(SFX sound) => SoundManager.m_instance?.StopSoundEffect(sound);

    private static void Silence()
    {
        Stop(SFX.incomingCall);
        Stop(SFX.phoneCall);
    }

    private static void PutDown()
    {
        Silence();
        Play(SFX.hangUp, loop: false);
    }

    private void Introduce(Caller caller)
    {
        (_name.Text, _company.Text) = (caller.Name, caller.Company);
        _face.SetFromSeed(caller.Face);
        _lights.SetClub(caller.Club ?? MyClub);
        _emblem.Clear();
        _emblem.Add(Emblem.Of(caller, 48));
        _company.Active = caller.Sponsor is null;

        _card.Face.SetFromSeed(caller.Face);
        _card.Introduce(caller.Name, caller.Company, Emblem.Of(caller, TalkCard.EmblemHeight));
        _card.Light(caller.Club ?? MyClub);
    }

    private void Ring(string status)
    {
        (_status.Term, _keys.Interactable) = (status, true);
        Play(SFX.incomingCall, loop: true);
    }

    /// <summary>A rule that fails ends the call, so that the next in line may speak.</summary>
    private void Do(Action reply)
    {
        try
        {
            reply();
        }
        catch
        {
            Close();
            throw;
        }

        if (_call.IsOver)
            Close();
        else
            Talk();
    }

    private void Talk()
    {
        Stop(SFX.incomingCall);
        (_phone.Active, _card.Active) = (false, true);
        ShowOffer(_call.Offer);
        // An answer that leaves the line unchanged refreshes only the offer and the buttons; the
        // words don't start over and _lineBegan stays.
        if (_card.Words.Text != _call.Line)
        {
            _lineBegan = Stage!.Clock.Time;
            _card.Words.Say(_call.Line);
            Play(SFX.phoneCall, loop: true);
        }

        _card.Offer(_call.IsDecided ? [] : Answers());
        if (_call.IsDecided)
            Start(CloseAfterLastLine());
    }

    private void ShowOffer(CallOffer? offer)
    {
        _card.Aside.Active = offer is not null;
        if (offer is not null)
            (_subject.Text, _sum.Text, _period.Text) = (offer.Subject, Utils.GetFormattedCurrency(offer.Amount), offer.Period);
    }

    /// <summary>
    /// A caller who can't be refused gets a single okay button, which still goes to OnAgree.
    /// </summary>
    private PushButton[] Answers() => _call.CanDisagree
        ? [new() { Term = ScriptTerms.Refuse, Clicked = OnDisagree }, Yes(ScriptTerms.AGREE)]
        : [Yes(ScriptTerms.ButtonOkay)];

    private PushButton Yes(string term) => new() { Term = term, Kind = ButtonKind.Filled, Deliberate = true, Clicked = OnAgree };

    private IEnumerator CloseAfterLastLine()
    {
        // Both conditions must hold. A line spoken in 0.5 seconds stays until 2 seconds have
        // passed, one that takes 5 stays for 5, and finishing the words early with the back key
        // doesn't cut the 2 seconds short.
        yield return Wait.Until(() => !_card.Words.IsSpeaking && Stage!.Clock.Time - _lineBegan >= SecondsForLastLine);
        Close();
    }

    /// <summary>
    /// Do and OnHangUp come here with calls that are already over, so End has to bear that. The
    /// finally block silences the phone and takes the panel away even if End throws.
    /// </summary>
    private void Close()
    {
        try
        {
            _call.End();
        }
        finally
        {
            PutDown();
            Dismiss();
        }
    }
}
