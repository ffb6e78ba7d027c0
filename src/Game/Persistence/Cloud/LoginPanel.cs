namespace Pitchwright.Game;

/// <summary>The ways into an account of the shared folder, and the way past it.</summary>
public sealed class LoginPanel(Action goOn) : SignInStep(goOn)
{
    private const float errorMsgTime = 3;

    private readonly Label _folder = new() { Colour = Theme.Faint, FontSize = Letter.Small };
    private Routine? _hiding;
    private bool _hasFailed;

    public static bool ShouldBypass => Cloud.IsSignedIn;

    protected override void OnCreated() => Cloud.SetUpClients();

    protected override void OnShow()
    {
        base.OnShow();
        _folder.Text = Cloud.Folder ?? "";
        this.When(Cloud.Check, PostCloudCheck, _ => PostLogin());
    }

    protected override void BackPressed() => SkipLogin();

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new Column { Gap = Space.Tight, Children = [Heading(ScriptTerms.Log_in_to_Pitchwright), _folder] },
        new TermLabel(ScriptTerms.AccountWhy) { Colour = Theme.Quiet, Wrap = true },
        new Column
        {
            Gap = Space.Row,
            Children =
            [
                new PushButton { Term = ScriptTerms.LogIn, Kind = ButtonKind.Filled, Height = 48, Clicked = PanelManager.Open<LoginPanelEmail> },
                .. Cloud.Accounts.Clients.Select(client => ButtonOf(client.Key, client.Value)),
                new PushButton { Term = ScriptTerms.CreateAccount, Height = 48, Clicked = PanelManager.Open<CreateAccountPanel> },
                new PushButton { Term = ScriptTerms.AccountSkip, Kind = ButtonKind.Quiet, Clicked = SkipLogin },
            ],
        },
        errorMsg,
    ];

    private PushButton ButtonOf(SignInType type, ISignInClient client) =>
        new() { Text = Utils.StringFormat(ScriptLocalization.Log_in_with, client.Name), Height = 48, Clicked = () => LoginWith(type) };

    private void PostCloudCheck()
    {
        if (ShouldBypass)
            PostLogin();
        else if (Cloud.RememberedClient is { } type && !_hasFailed)
            LoginWith(type);
    }

    private void LoginWith(SignInType type)
    {
        _hiding?.Stop();
        Ask(() => Cloud.SignInBy(type), account => Cloud.SignedIn(account, type), HandleLoginFailed);
    }

    private void HandleLoginFailed(Task answer)
    {
        Log.Warning($"The sign-in has failed: {CloudTexts.Why(answer)}");
        _hasFailed = true;
        errorMsg.ShowError(ScriptLocalization.LoginErrorIncorrect);
        _hiding = Invoke(errorMsg.Hide, errorMsgTime);
    }
}
