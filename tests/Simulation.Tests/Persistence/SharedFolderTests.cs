using static Pitchwright.Simulation.Tests.SharedPlace;

namespace Pitchwright.Simulation.Tests;

/// <summary>The folder itself, and the accounts in it.</summary>
public sealed class SharedFolderTests : IDisposable
{
    private readonly SharedPlace _place = new();

    public void Dispose() => _place.Dispose();

    [Theory]
    [InlineData("../data/x")]
    [InlineData("user/../../x")]
    [InlineData("/x")]
    [InlineData("..\\x")]
    [InlineData("")]
    [InlineData("link/x")]
    public void No_path_leads_outside(string path)
    {
        if (!_place.LinkToData("link") && path.StartsWith("link", StringComparison.Ordinal))
            return;

        Task[] attempts = [_place.Files.Upload(path, [1]), _place.Files.Download(path, 9), _place.Files.Delete(path)];

        Assert.All(attempts, attempt => Assert.Equal(CloudProblem.LeadsOutside, ProblemOf(attempt)));
        Assert.Empty(Directory.GetFileSystemEntries(_place.Data));
    }

    [Fact]
    public void The_data_folder_is_refused_and_a_missing_folder_is_never_made()
    {
        var slot = Directory.CreateDirectory(Path.Combine(_place.Data, "1")).FullName;
        string[] refused = _place.LinkToData("link") ? [_place.Data, slot, _place["link/1"]] : [_place.Data, slot];
        Assert.All(refused, folder => Assert.Equal(CloudProblem.IsDataFolder, ProblemOf(_place.Files.Inspect(folder))));
        Assert.Null(ProblemOf(_place.Files.Inspect(Directory.CreateDirectory(_place.Data + "2").FullName)));

        _place.Files.MoveTo(_place["gone"]);
        Assert.Equal(CloudProblem.Gone, ProblemOf(_place.Files.Upload("a/b", [1])));
        Assert.False(Directory.Exists(_place["gone"]));
    }

    [Fact]
    public void A_folder_that_stays_silent_is_given_up()
    {
        if (OperatingSystem.IsWindows())
            return;
        System.Diagnostics.Process.Start("mkfifo", [_place["pipe"]]).WaitForExit();
        var files = new SharedFolder(_place.Data) { Patience = TimeSpan.FromMilliseconds(50) };
        files.MoveTo(_place.Root);

        Assert.Equal(CloudProblem.Silent, ProblemOf(files.Download("pipe", 9)));
    }

    [Fact]
    public void A_folder_that_may_only_be_read_says_so()
    {
        if (OperatingSystem.IsWindows() || Environment.IsPrivilegedProcess)
            return;
        File.SetUnixFileMode(_place.Root, UnixFileMode.UserRead | UnixFileMode.UserExecute);

        Assert.Null(ProblemOf(_place.Files.Probe()));
        Assert.Equal(CloudProblem.ReadOnly, ProblemOf(_place.Files.Upload("a", [1])));
        Assert.Equal(CloudProblem.ReadOnly, ProblemOf(new FolderAccounts(_place.Files).Create("ada@example.org", "eight ch")));
    }

    [Fact]
    public void An_account_opens_to_its_address_and_password_alone()
    {
        var accounts = new FolderAccounts(_place.Files);
        var made = Await(accounts.Create(" Ada@../Example.org ", "eight ch"));
        Assert.DoesNotContain("eight ch", File.ReadAllText(Assert.Single(Directory.GetFiles(_place.Root, "*", SearchOption.AllDirectories))));
        File.WriteAllText(_place[$"accounts/{Guid.Empty:N}.json"], "{ \"Address\": ");

        Assert.Equal(made, Await(accounts.SignIn("ada@../example.ORG", "eight ch")));
        Assert.Equal(CloudProblem.WrongSignIn, ProblemOf(accounts.SignIn("ada@../example.org", "Eight ch")));
        Assert.Equal(CloudProblem.WrongSignIn, ProblemOf(accounts.SignIn("bob@example.org", "eight ch")));
        Assert.Equal(CloudProblem.AddressTaken, ProblemOf(accounts.Create("ADA@../example.org", "another one")));
        Assert.Equal(CloudProblem.ShortPassword, ProblemOf(accounts.Create("bob@example.org", "seven c")));
        Assert.Equal(CloudProblem.NoAddress, ProblemOf(accounts.Create(" ", "eight ch")));
    }

    [Fact]
    public void Folder_and_sign_in_outlive_a_restart_but_the_sign_in_holds_for_no_other_folder()
    {
        using var career = new SavedCareer();
        var other = Directory.CreateDirectory(_place["other"]).FullName;
        var cloud = Run();
        cloud.ChooseFolder(_place.Root);
        cloud.AccountCreated(Await(cloud.Accounts.Create("ada@example.org", "eight ch")), "ada@example.org");

        career.Careers.Restart(backUpRep: true);
        Assert.False(Run(other).IsSignedIn);
        cloud = Run();
        Assert.Equal((_place.Root, true), (cloud.Folder, cloud.IsSignedIn));

        cloud.ChooseFolder(null);
        Assert.False(Run().IsCloudAvailable);
        Assert.False(Run(_place.Root).IsSignedIn);

        CloudServiceManager Run(string? folder = null)
        {
            var manager = new CloudServiceManager(_place.Services, career.Preferences, folder);
            ProblemOf(manager.StartupUseCloud());
            return manager;
        }
    }
}
