namespace Pitchwright.Game;

/// <summary>Signing in with an address and a password.</summary>
public sealed class LoginPanelEmail(Action goOn) : SignInStep(goOn)
{
    private readonly InputField inputEmail = new();
    private readonly InputField inputPassword = new() { Hidden = true };

    protected override Element FirstFocus => inputEmail.Text.Length > 0 ? inputPassword : inputEmail;

    public void LoginPressed()
    {
        var mail = inputEmail.Text;
        Ask(() => Cloud.Accounts.SignIn(mail, inputPassword.Text), account => Cloud.SignedInByMail(account, mail), ShowRefusal);
    }

    public void OnResetPassword()
    {
        var mail = inputEmail.Text;
        this.When(Cloud.Accounts.ResetPassword(mail), () => ShowReset(mail), why => Log.Error($"The password wasn't reset: {why}"));
    }

    protected override void OnShow()
    {
        base.OnShow();
        if (Cloud.SignInName.Length > 0)
            inputEmail.Text = Cloud.SignInName;
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.EnterEmailAndPassword),
        Field(ScriptTerms.EmailAddress, inputEmail, () => Stage!.Input.Focus = inputPassword),
        Field(ScriptTerms.Password, inputPassword, LoginPressed),
        new PushButton { Term = ScriptTerms.ResetPassword, Kind = ButtonKind.Quiet, Active = Cloud.Accounts.SendsMails, Clicked = OnResetPassword },
        errorMsg,
        Buttons(
            BackButton(),
            new Element { Grow = 1 },
            new PushButton { Term = ScriptTerms.AccountSkip, Kind = ButtonKind.Quiet, Clicked = SkipLogin },
            new PushButton { Term = ScriptTerms.LogIn, Kind = ButtonKind.Filled, MinWidth = 110, Clicked = LoginPressed }),
    ];

    private void ShowRefusal(Task answer) => errorMsg.ShowError(answer.IsCanceled ? ScriptLocalization.LoginErrorIncorrect : CloudTexts.Why(answer));

    private void ShowReset(string mail)
    {
        Log.Info("Reset Password email sent");
        errorMsg.Show(Utils.StringFormat(ScriptLocalization.ResetPasswordMailSent, mail), Theme.Good);
    }
}
