/*
 * Runs the bargaining over a contract: clicks and the back key become calls on one ContractTalk,
 * and the screen is redrawn from its state. Begin comes first, as it makes the talk that all else
 * reads. The agent's greeting ends after a pause or by a click; then the user changes terms
 * through Step and submits them. A submission leads to ShowAnswer, or to dismissal if the talk has
 * broken off.
 */
using static Pitchwright.Simulation.StaffRenewContractPopUp;

namespace Pitchwright.Game;

/// <summary>The table at which the user bargains with an agent. What is offered and answered is the <see cref="ContractTalk"/>'s matter.</summary>
public sealed partial class StaffRenewContractPopUp_Panel : BasePanel
{
    /// <summary>
    /// Counted from the moment the agent stops speaking, not from when he starts.
    /// </summary>
    private const float SecondsAfterGreeting = 2;

    /// <summary>The button that made an offer accepts the counter-offer next: the second half of a double click must not.</summary>
    private const float SecondsBetweenAnswers = 0.4f;

    private float _sinceAnswer;
    private float _sinceSpoken;

    public ContractTalk Talk { get; private set; } = null!;

    public override Attention Holds => Attention.Conversation;

    /// <summary>
    /// The talk is made before BringIn, because OnShow reads it.
    /// </summary>
    public void Begin(Person person)
    {
        Talk = new ContractTalk(person);
        BringIn();
    }

    public void OnAccept()
    {
        // Time runs from the last answer shown: a click after 0.3 seconds is dropped, one after
        // 0.4 counts.
        if (_sinceAnswer < SecondsBetweenAnswers)
            return;
        // Once the talk is concluded the same button only closes the panel, so nothing is
        // submitted twice.
        if (Talk.IsConcluded)
        {
            GoHome();
            return;
        }

        var response = Talk.Submit();
        if (!Talk.IsBrokenOff)
        {
            ShowAnswer();
            return;
        }

        // A talk that broke off closes without an answer on screen; a block by the board adds a
        // notice.
        Dismiss();
        if (response == FreeAgentBidResponse.BoardBlockOffer)
            PanelManager.Instance.ShowBoardsNotice(ScriptLocalization.Offerreceived);
    }

    /// <summary>
    /// The talk hears of the refusal before the panel goes. A concluded talk is kept away from
    /// here: ShowAnswer hides the button, and OnBackKey goes home instead.
    /// </summary>
    public void OnDecline()
    {
        Talk.Decline();
        Dismiss();
    }

    protected internal override bool OnBackKey()
    {
        if (Talk.IsConcluded)
            GoHome();
        else
            OnDecline();
        return true;
    }

    protected override void OnShow()
    {
        var client = Talk.Client;
        // A client who is not a player is cast to Staff, so any other kind of person would fail
        // there.
        var player = client.Person as Player;
        if (player is null)
            _clientsFace.SetStaff((Staff)client.Person);
        else
            _clientsFace.SetPlayer(player);
        _title.Text = Utils.StringFormat(ScriptLocalization.TalkTitle, Talk.Title, client.Name);
        (_position.Active, _position.Position, _role.Text) = (player is not null, player?.Position ?? default, player is null ? client.Role : "");
        _rating.Rating = client.Rating;
        _earns.Text = client.Wage > 0 ? Utils.StringFormat(ScriptLocalization.TalkEarns, Money(client.Wage)) : "";
        _agent.SetFromSeed(Utils.GetAgentAvatar(client.Agent));
        _agentsName.Text = Utils.GetAgentName(client.Agent);
        _desk.SetClub(MyClub);
        ShowAnswer();
    }

    protected override void OnFrame()
    {
        _sinceAnswer += Stage!.Clock.Delta;
        // Held at 0 while he speaks, so the pause begins when he falls silent. Once it is over
        // EndGreeting is called on every frame until the next answer, and its own test of the
        // state makes that harmless.
        _sinceSpoken = _sentence.IsSpeaking ? 0 : _sinceSpoken + Stage.Clock.Delta;
        if (_sinceSpoken > SecondsAfterGreeting)
            EndGreeting();
    }

    /// <summary>
    /// During the greeting the first click completes the sentence and the next one ends the
    /// greeting. Later on, a click can only complete a sentence.
    /// </summary>
    private void HurryHim()
    {
        if (_sentence.IsSpeaking)
            _sentence.Finish();
        else
            EndGreeting();
    }

    private void EndGreeting()
    {
        if (Talk.State != WageOfferState.agentIntro)
            return;
        Talk.EndGreeting();
        ShowAnswer();
    }

    private void GoHome()
    {
        // The scene is looked up before Dismiss, while the panel is still in its place below it.
        // If there is none, the panel just closes.
        FindAbove<HubScene>()?.GoTo(ScreenID.Home);
        Dismiss();
    }

    private void Step(Action<ContractTalk> change)
    {
        change(Talk);
        ShowTerms();
    }

    /// <summary>
    /// Redraws all that depends on the agent's reply and restarts both counters, which also starts
    /// the waiting time for OnAccept.
    /// </summary>
    private void ShowAnswer()
    {
        (_sinceAnswer, _sinceSpoken) = (0, 0);
        _sentence.Say(Talk.Sentence);
        _demands.Text = Prose.Sentences(Talk.IsOpening ? null : Talk.Demands, Talk.BoardsAdvice);
        ShowMood();
        ShowTerms();
        // During the greeting neither button shows. Once the talk is concluded _back goes too,
        // which leaves only the okay button.
        _accept.Active = Talk.State != WageOfferState.agentIntro;
        _back.Active = _accept.Active && !Talk.IsConcluded;
        _back.Term = Talk.IsTakeItOrLeaveIt ? ScriptTerms.PullOut : ScriptTerms.No_Thanks;
        _accept.Term = Talk.IsConcluded ? ScriptTerms.ButtonOkay : Talk.IsTakeItOrLeaveIt ? ScriptTerms.Accept : ScriptTerms.SubmitOffer;
        _accept.Deliberate = !Talk.IsConcluded;
    }

    private void ShowMood()
    {
        var confidence = Talk.AgentsConfidence;
        (_mood.Text, _mood.Colour) = (Utils.GetMoraleString(confidence), Shades.OfMorale(confidence));
        _moodMarks.ActiveColour = _mood.Colour;
        // The state's number is taken from the five segments, so a lower number fills more: 0
        // lights all five, 1 lights four.
        _moodMarks.SetProgress(_moodMarks.Segments - (int)Utils.GetMoraleState(confidence), 0);
    }

    /// <summary>Once he has signed the budgets hold the deal already: what is left stays as it was shown.</summary>
    private void ShowTerms()
    {
        // Only the notes and costs are frozen after signing; the values on the three cards are
        // still refreshed below.
        if (Talk.State != WageOfferState.feeAgreed)
        {
            ShowWhatIsLeft();
            ShowCosts();
        }

        var years = Utils.StringFormat(ScriptLocalization.TalkYears, Talk.Term);
        Show(_wage, Money(Talk.Wage), Talk.CanDecreaseWage, Talk.CanIncreaseWage, ContractTalk.Terms.Wage);
        Show(_fee, Money(Talk.SigningOnFee), Talk.CanDecreaseSigningFee, true, ContractTalk.Terms.SigningOnFee);
        Show(_term, years, Talk.CanDecreaseTerm, Talk.CanIncreaseTerm, ContractTalk.Terms.Term);
    }

    private void Show(TermCard card, string value, bool canLower, bool canRaise, ContractTalk.Terms term)
    {
        if (Talk.IsBargaining)
            card.ShowOpen(value, canLower, canRaise);
        else
            card.ShowFixed(value, Talk.Changed.HasFlag(term));
    }

    private void ShowWhatIsLeft()
    {
        var finances = MyClub!._financeController;
        var (wages, funds) = (finances.GetRemainingWageBudget(true), finances.GetRemainingTransferBudget(true));
        // Signed, because the change in wage may go either way; no change leaves the note blank.
        var extra = Talk.ExtraWage == 0 ? "" : Utils.StringFormat(ScriptLocalization.WageHeader, NumberText.Signed(Talk.ExtraWage, NumberText.Money));
        ShowUse(_wage, extra, ScriptLocalization.AvailableWages, Talk.ExtraWage, wages);
        ShowUse(_fee, Utils.StringFormat(ScriptLocalization.TalkAtOnce, Money(Talk.CostAtOnce)), ScriptLocalization.AvailableFundsAmount, Talk.CostAtOnce,
            funds);
        var lastDay = DateText.Day(Person.GetLastDay(Talk.NewContractEnd));
        // The bar measures the term against five years, so a term of 3 fills 0.6 of it.
        _term.ShowNotes("", Utils.StringFormat(ScriptLocalization.ContractWillExpire, lastDay), Talk.Term / 5f, Theme.Information);
    }

    /// <summary>
    /// The bar shows the cost as a share of what is left: 50 of 200 gives 0.25. Math.Max keeps the
    /// divisor at 1 or more when the budget is empty or overdrawn. The colour compares with the
    /// true remainder, so a cost equal to it still counts as good.
    /// </summary>
    private static void ShowUse(TermCard card, string note, string leftFormat, int cost, int left) =>
        card.ShowNotes(note, Utils.StringFormat(leftFormat, Money(left)), (float)cost / Math.Max(1, left), cost > left ? Theme.Bad : Theme.Good);

    /// <summary>
    /// A transfer fee of zero hides its whole column, heading included, through the label's parent.
    /// </summary>
    private void ShowCosts()
    {
        _totalCost.Text = Money(Talk.TotalContractCost);
        _annualWage.Text = Money(Talk.AnnualWage);
        _signingFee.Text = Money(Talk.SigningOnFee);
        _agentsFee.Text = Money(Talk.AgentsFee);
        _year1Cost.Text = Money(Talk.Year1Cost);
        (_transferFee.Text, _transferFee.Parent!.Active) = (Money(Talk.TransferFee), Talk.TransferFee > 0);
    }

    private static string Money(int amount) => Utils.GetFormattedCurrency(amount);
}
