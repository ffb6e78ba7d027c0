namespace Pitchwright.Game;

/// <summary>One of the three cards on which the user signs in. They take each other's place, and any of them may end the matter.</summary>
public abstract class SignInStep(Action goOn) : PopUp
{
    protected static CloudServiceManager Cloud => CloudServiceManager.Instance;

    protected StatusLine errorMsg { get; } = new();

    protected override float CardWidth => 500;

    /// <summary>Whether an answer is awaited: until it comes, nothing more is asked.</summary>
    protected bool IsAsking { get; private set; }

    /// <summary>The three, for a scene that goes on in its own way, whether the user has signed in or not.</summary>
    public static PanelGroup Group(Action goOn) =>
        new("SignInPopUps") { m_panels = [new LoginPanel(goOn), new LoginPanelEmail(goOn), new CreateAccountPanel(goOn)] };

    public void SkipLogin()
    {
        Cloud.SkipLogin();
        PostLogin();
    }

    /// <summary>An answer to a card that was left is dropped, and no password stays behind.</summary>
    public override void Dismiss(bool calledByManager)
    {
        base.Dismiss(calledByManager);
        StopRoutines();
        foreach (var field in FindAll<InputField>().Where(field => field.Hidden))
            field.Text = "";
    }

    protected override void OnShow()
    {
        IsAsking = false;
        errorMsg.Hide();
    }

    protected internal override bool OnBackKey()
    {
        BackPressed();
        return true;
    }

    protected virtual void BackPressed() => PanelManager.Open<LoginPanel>();

    protected void PostLogin()
    {
        Dismiss();
        goOn();
    }

    /// <summary>Waits for an account, keeps it and goes on.</summary>
    protected void Ask(Func<Task<Account>> ask, Action<Account> keep, Action<Task> refused)
    {
        if (IsAsking)
            return;
        IsAsking = true;
        errorMsg.ShowWork(ScriptLocalization.AccountChecking);
        var answer = ask();
        this.When(answer, Accepted, _ => Refused());

        void Accepted(Account account)
        {
            keep(account);
            PostLogin();
        }

        void Refused()
        {
            IsAsking = false;
            refused(answer);
        }
    }

    /// <summary>A field below its caption. Typing takes a message away.</summary>
    protected Column Field(string term, InputField field, Action submitted)
    {
        (field.Height, field.FontSize, field.Changed, field.Submitted) = (44, Letter.Lead, _ => OnValueChanged(), _ => submitted());
        return new Column { Gap = Space.Tight, Children = [new Caption(term), field] };
    }

    protected PushButton BackButton() => new() { Term = ScriptTerms.AccountBack, Kind = ButtonKind.Quiet, Clicked = BackPressed };

    private void OnValueChanged()
    {
        if (!IsAsking)
            errorMsg.Hide();
    }
}
