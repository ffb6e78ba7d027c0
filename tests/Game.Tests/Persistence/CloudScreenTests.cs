/*
 * Carries a career from one computer to another through a shared folder that serves as the cloud.
 * Upload plays the first computer: it picks the folder, makes an account, uploads, and returns a
 * description of the career that the second one must match after loading. The other tests put
 * their own CloudServiceManager in place, with fake accounts or a slow probe, to reach sign-ins
 * and delays that a folder doesn't have.
 */
namespace Pitchwright.Game.Tests;

/// <summary>A career goes from one computer to another, by clicks.</summary>
public sealed class CloudScreenTests : IDisposable
{
    private const string Address = "ada@example.org";
    private const string Password = "only for this";

    /// <summary>
    /// xUnit makes a new instance for each test, so each has its own folder, and Dispose removes
    /// it.
    /// </summary>
    private readonly string _shared = Directory.CreateTempSubdirectory("pitchwright-shared-").FullName;

    public void Dispose() => Directory.Delete(_shared, recursive: true);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_second_computer_finds_the_career_of_the_first(bool portrait)
    {
        var career = Upload(portrait);

        using var game = new PlayedGame(width: portrait ? 720 : 1280, height: portrait ? 1280 : 720) { MakesCareer = true };
        game.WaitFor<NewCareerScene>();
        game.Picture("cloud-first-screen");
        ChooseFolder(game);
        game.WaitForText(ScriptLocalization.AccountWhy);
        game.Answer(ScriptLocalization.LogIn);
        game.Fill(Address, "not this one");
        game.Answer(ScriptLocalization.LogIn);
        game.WaitForText(ScriptLocalization.LoginErrorIncorrect);
        game.Picture("cloud-wrong-password");

        var file = Directory.GetFiles(_shared, SavedWorld.Players, SearchOption.AllDirectories).Single();
        // A renamed file plays a copy that is still on its way: the rest of the save is there, but
        // the players are missing. Until the file is back, the career must not be offered for
        // loading.
        File.Move(file, file + ".part");
        // The blank and the capitals must not matter; it is the same account.
        game.Fill(" ADA@example.org", Password);
        game.Answer(ScriptLocalization.LogIn);
        game.WaitForText(ScriptLocalization.CloudArriving);
        Assert.False(game.Shows(ScriptLocalization.LoadCloudSave));
        File.Move(file + ".part", file);
        game.Press(ScriptLocalization.LookAgain);
        game.WaitForText(ScriptLocalization.LoadCloudSave);
        game.Picture("cloud-second-computer");

        // This time the file vanishes after the career was offered, so it is the loading itself
        // that fails. The slate has to recover and offer another look.
        File.Move(file, file + ".part");
        game.Press(ScriptLocalization.LoadCloudSave);
        game.WaitForText(Utils.StringFormat(ScriptLocalization.CloudNotLoaded, ScriptLocalization.CloudArriving));
        game.PlayUntil(() => game.Stage.Root.Find<CloudSlate>()!.Find<PushButton>() is not null);
        game.Picture("cloud-not-loaded");
        File.Move(file + ".part", file);
        game.Press(ScriptLocalization.LookAgain);
        game.WaitForText(ScriptLocalization.LoadCloudSave);
        game.Press(ScriptLocalization.LoadCloudSave);
        game.WaitFor<HubScene>();

        Assert.Equal(career, Describe());
        // Loading from the cloud leaves no save on this computer yet.
        Assert.Empty(game.Careers.Store.Readable);
    }

    [Fact]
    public void Other_services_and_mails_are_offered_where_the_accounts_have_them()
    {
        using var game = new PlayedGame();
        var (files, accounts) = (new SharedFolder(game.Folder), new FakeAccounts());
        // The network used last is asked by itself at the start, which explains the first message:
        // its client answers with a cancelled task.
        game.Stage.Preferences.Set(Stored.LastLoginPref, (int)SignInType.FirstNetwork);
        CloudServiceManager.Instance = new(new() { CloudFiles = files, Reachability = files, Accounts = accounts }, game.Stage.Preferences, _shared);

        game.WaitForText(ScriptLocalization.LoginErrorIncorrect);
        game.Stage.Run(200);
        Assert.False(game.Shows(ScriptLocalization.LoginErrorIncorrect));
        game.Answer("Sign in with Web");
        // A refused sign-in must not become the one remembered for the next start.
        Assert.Equal((int)SignInType.FirstNetwork, game.Stage.Preferences.Get(Stored.LastLoginPref));

        game.Answer(ScriptLocalization.LogIn);
        game.Fill(Address);
        game.Answer(ScriptLocalization.ResetPassword);
        Assert.True(game.Shows(Utils.StringFormat(ScriptLocalization.ResetPasswordMailSent, Address)));
        game.Answer(ScriptLocalization.AccountBack);
        game.Answer("Sign in with Second");
        Assert.Equal((int)SignInType.SecondNetwork, game.Stage.Preferences.Get(Stored.LastLoginPref));
        Assert.False(PanelManager.Instance.IsPopUpActive());

        CloudServiceManager.Instance.AccountCreated(new("id", Address), Address);
        // The order tells the story: First is asked unbidden, Web's token is refused, and Second
        // is never asked, because it already holds a login whose token is used directly. The new
        // account then gets its mail.
        Assert.Equal(["ask First", "ask Web", "token refused", "reset", "token held", "verify"], accounts.Calls);
    }

    [Fact]
    public void The_start_goes_on_without_a_folder_that_keeps_it_waiting()
    {
        using var game = new PlayedGame { MakesCareer = true };
        var probe = new SlowProbe();
        CloudServiceManager.Instance = new(new() { CloudFiles = new SharedFolder(game.Folder), Reachability = probe }, game.Stage.Preferences, _shared);

        game.WaitForText(ScriptLocalization.CloudLooking);
        // Until now the probe's task was open and the screen kept looking. Its failure changes
        // only the message; a new career can still be begun.
        probe.Answer.SetException(new CloudException(CloudProblem.Silent));
        game.WaitForText(ScriptLocalization.CloudSilent);

        game.Press(ScriptLocalization.NewCareer);
        game.WaitFor<NewCareerScene>();
    }

    private string Upload(bool portrait)
    {
        using var game = new HubGame(portrait, prepare: Live);
        game.PressInMenu(ScriptLocalization.Settings);
        ChooseFolder(game);
        game.WaitForText(_shared);
        game.Picture("cloud-settings");
        // Each round saves and then moves the date on, so the career is a day ahead of its latest
        // save when it is described. The second computer must get that later day, not the saved
        // one.
        for (var days = 0; days < 2; days++)
        {
            game.Careers.SaveGame();
            game.Careers.FinishSaving();
            DateManager.Instance.SetDate(Today.AddDays(1));
        }
        var career = Describe();

        game.PressInMenu(ScriptLocalization.ChooseAnotherSave);
        game.WaitForText(ScriptLocalization.AccountWhy);
        game.Picture("cloud-sign-in");
        Assert.False(game.Shows("Sign in with"));
        game.Answer(ScriptLocalization.CreateAccount);
        // The repeated password differs only in its capitals, which has to count as a difference.
        game.Fill(Address, Password, Password.ToUpperInvariant());
        game.Answer(ScriptLocalization.AccountMake);
        Assert.True(game.Shows(ScriptLocalization.ErrorPasswordsDontMatch));
        game.Picture("cloud-new-account");
        game.Fill(Address, Password, Password);
        game.Answer(ScriptLocalization.AccountMake);
        game.WaitForText(ScriptLocalization.CloudNoCopy);

        game.Press(ScriptLocalization.SaveLocalSaveToCloud);
        game.WaitForText(ScriptLocalization.CloudSaveUploadSuccessful);
        game.Picture("cloud-uploaded");
        // Deletes the first copy and uploads again, so that a cloud once emptied is shown to take
        // a career anew.
        game.Stage.Input.Click(game.Stage.Root.Find<CloudSlate>()!.Find<IconButton>()!);
        game.WaitForText(ScriptLocalization.CloudDeleteText);
        game.Answer(ScriptLocalization.CloudDelete);
        game.WaitForText(ScriptLocalization.CloudDeleted);
        game.Press(ScriptLocalization.SaveLocalSaveToCloud);
        game.WaitForText(ScriptLocalization.CloudSaveUploadSuccessful);

        game.Press(ScriptLocalization.LoadCloudSave);
        Assert.True(game.Shows(ScriptLocalization.CloudLoadText));
        game.Answer(ScriptLocalization.Cancel);
        game.Press(ScriptLocalization.SaveLocalSaveToCloud);
        game.Picture("cloud-replace");
        // The folder disappears while the question is still open, so replacing fails. It is put
        // back afterwards with the earlier copy, which the second computer loads.
        Directory.Move(_shared, _shared + ".away");
        game.Answer(ScriptLocalization.CloudReplace);
        game.WaitForText(ScriptLocalization.CloudGone);
        Directory.Move(_shared + ".away", _shared);
        game.Picture("cloud-gone");
        game.Press(ScriptLocalization.Continue);
        game.WaitFor<HubScene>();
        return career;
    }

    /// <summary>
    /// Tries the dead ends first: there is no dialog to browse with, and the game's own data folder
    /// is turned down. Returns only when the manager has really taken the shared folder.
    /// </summary>
    private void ChooseFolder(PlayedGame game)
    {
        game.Press(ScriptLocalization.CloudChooseFolder);
        game.Answer(ScriptLocalization.CloudBrowse);
        Assert.True(game.Shows(ScriptLocalization.CloudNoDialog));
        game.Fill(game.Folder);
        game.Answer(ScriptLocalization.CloudUseFolder);
        game.WaitForText(ScriptLocalization.CloudIsDataFolder);
        game.Picture("cloud-folder");
        game.Fill(_shared);
        game.Answer(ScriptLocalization.CloudUseFolder);
        game.PlayUntil(() => CloudServiceManager.Instance.Folder == _shared);
    }

    /// <summary>
    /// Gives the career a mail about a player and some extra coins, so that Describe has more to
    /// compare than a fresh career would.
    /// </summary>
    private static void Live()
    {
        var player = DataManager.Instance.GetPlayersOfClub(MyClub!.ClubID).First();
        MailManager.Instance.AddMail(Mail.MailType.YouthPlayerPromoted, "The academy", expiry: 7, player: player);
        User.AddCoins(1234, storeBackup: false);
    }

    /// <summary>
    /// Puts into one text what must survive the journey. The clubs stand in table order, so a
    /// changed ranking shows as well.
    /// </summary>
    private static string Describe() => string.Join(
        " | ",
        MyClub!.ClubName,
        Today,
        User._coins,
        string.Join(",", MyClub._currentLeague!.GetLeagueTable().Select(club => club.ClubID)),
        GameSession.Current.SavedRegistries.OfType<MailManager>().Single().Save());

    /// <summary>
    /// Its task stays open until the test settles Answer, so the test decides how long the wait
    /// lasts.
    /// </summary>
    private sealed class SlowProbe : IReachability
    {
        public TaskCompletionSource Answer { get; } = new();

        public Task Probe() => Answer.Task;
    }

    private sealed class FakeAccounts : IAccounts
    {
        /// <summary>
        /// Calls has its list by now, as initialisers run before the constructor's body, so the
        /// clients and the accounts write into the same one.
        /// </summary>
        public FakeAccounts() => Clients = new Dictionary<SignInType, ISignInClient>
        {
            [SignInType.FirstNetwork] = new FakeClient("First", Calls, Task.FromCanceled<Credential?>(new(canceled: true))),
            [SignInType.SecondNetwork] = new FakeClient("Second", Calls, Task.FromResult<Credential?>(null)) { CurrentLogin = new("held", "secret") },
            [SignInType.WebProvider] = new FakeClient("Web", Calls, Task.FromResult<Credential?>(new("refused"))),
        };

        public List<string> Calls { get; } = [];

        public IReadOnlyDictionary<SignInType, ISignInClient> Clients { get; }

        public bool SendsMails => true;

        public Task<Account> SignIn(SignInType type, Credential credential)
        {
            Calls.Add($"token {credential.Token}");
            // Only the token of Second's held login is accepted.
            return credential.Token == "held" ? Task.FromResult(new Account("id", "Ada")) : CloudException.NotAvailable<Account>();
        }

        public Task ResetPassword(string mail) => Note("reset");

        public Task SendVerification(Account account) => Note("verify");

        private Task Note(string call)
        {
            Calls.Add(call);
            return Task.CompletedTask;
        }
    }

    private sealed class FakeClient(string name, List<string> calls, Task<Credential?> answer) : ISignInClient
    {
        public string Name => name;

        public bool IsInitialised { get; private set; }

        public Credential? CurrentLogin { get; init; }

        public void Initialise() => IsInitialised = true;

        public void ReportActivated() => calls.Add($"active {name}");

        public Task<Credential?> LogIn()
        {
            // A client asked before Initialise leaves "too early" in the list, which would break
            // the expected order of calls.
            calls.Add(IsInitialised ? $"ask {name}" : "too early");
            return answer;
        }
    }
}
