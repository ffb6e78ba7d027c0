namespace Pitchwright.Game;

/// <summary>Makes an account in the shared folder, and says how little it protects.</summary>
public sealed class CreateAccountPanel(Action goOn) : SignInStep(goOn)
{
    private readonly InputField inputEmail = new();
    private readonly InputField inputPassword = new() { Hidden = true };
    private readonly InputField inputRetypePassword = new() { Hidden = true };

    protected override Element FirstFocus => inputEmail;

    public void CreateAccountPressed()
    {
        var (mail, password) = (inputEmail.Text, inputPassword.Text);
        if (password != inputRetypePassword.Text)
            errorMsg.ShowError(ScriptLocalization.ErrorPasswordsDontMatch);
        else
            Ask(() => Cloud.Accounts.Create(mail, password), account => Cloud.AccountCreated(account, mail), ShowRefusal);
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.CreateAccount),
        new TermLabel(ScriptTerms.AccountHidesNothing) { Colour = Theme.Quiet, Wrap = true },
        Field(ScriptTerms.EmailAddress, inputEmail, () => Stage!.Input.Focus = inputPassword),
        Field(ScriptTerms.Password, inputPassword, () => Stage!.Input.Focus = inputRetypePassword),
        Field(ScriptTerms.ReTypePassword, inputRetypePassword, CreateAccountPressed),
        new TermLabel(ScriptTerms.AccountPasswordAdvice) { Colour = Theme.Middling, Wrap = true },
        errorMsg,
        Buttons(
            BackButton(),
            new Element { Grow = 1 },
            new PushButton { Term = ScriptTerms.AccountMake, Kind = ButtonKind.Filled, Clicked = CreateAccountPressed }),
    ];

    private void ShowRefusal(Task answer) => errorMsg.ShowError(CloudTexts.Why(answer));
}
