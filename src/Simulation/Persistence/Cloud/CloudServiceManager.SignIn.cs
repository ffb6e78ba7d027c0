namespace Pitchwright.Simulation;

/// <summary>Signing in. The answers come on other threads; what follows from them is done on the frame's, by <see cref="SignedIn"/>.</summary>
public sealed partial class CloudServiceManager
{
    public IAccounts Accounts => _services.Accounts;

    /// <summary>The address that last signed in.</summary>
    public string SignInName => _preferences.Get(Stored.SignInNamePref);

    /// <summary>The other service that the user last signed in by, which may be asked again without a click.</summary>
    public SignInType? RememberedClient => (SignInType)_preferences.Get(Stored.LastLoginPref) is var type && Accounts.Clients.ContainsKey(type) ? type : null;

    public void SetUpClients()
    {
        foreach (var client in Accounts.Clients.Values)
        {
            if (client.IsInitialised)
                client.ReportActivated();
            else
                client.Initialise();
        }
    }

    /// <summary>Lets another service vouch for the user.</summary>
    public async Task<Account> SignInBy(SignInType type)
    {
        var client = Accounts.Clients[type];
        var credential = (type == SignInType.SecondNetwork ? client.CurrentLogin : null) ?? await client.LogIn().ConfigureAwait(false);
        return await Accounts.SignIn(type, credential ?? throw new CloudException(CloudProblem.WrongSignIn)).ConfigureAwait(false);
    }

    /// <summary>Keeps a sign-in, for later runs too.</summary>
    public void SignedIn(Account account, SignInType type)
    {
        Log.Info($"User signed in successfully: {account.DisplayName} ({account.UserId})");
        _preferences.Set(Stored.Account, account.UserId);
        _preferences.Set(Stored.AccountName, account.DisplayName);
        _preferences.Set(Stored.AccountFolder, Folder ?? "");
        _preferences.Set(Stored.LastLoginPref, (int)type);
        _preferences.Save();
        _check = Task.FromResult(true);
    }

    public void SignedInByMail(Account account, string mail)
    {
        _preferences.Set(Stored.SignInNamePref, mail);
        SignedIn(account, SignInType.Email);
    }

    /// <summary>Nobody waits for the mail that verifies the address, and nothing depends on it.</summary>
    public void AccountCreated(Account account, string mail)
    {
        SignedInByMail(account, mail);
        if (Accounts.SendsMails)
            _ = Accounts.SendVerification(account);
    }

    public void SkipLogin() => _preferences.Set(Stored.LastLoginPref, (int)SignInType.None);
}
