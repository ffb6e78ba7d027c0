namespace Pitchwright.Platform;

/// <summary>Accounts that the user can sign in with. A refusal is a <see cref="CloudException"/>. Unless one is given: not available.</summary>
public interface IAccounts
{
    /// <summary>The other services by which somebody can prove who he is.</summary>
    IReadOnlyDictionary<SignInType, ISignInClient> Clients => new Dictionary<SignInType, ISignInClient>();

    /// <summary>Whether it can write to an address, to verify it or to reset a password.</summary>
    bool SendsMails => false;

    Task<Account> SignIn(string mail, string password) => CloudException.NotAvailable<Account>();

    Task<Account> SignIn(SignInType type, Credential credential) => CloudException.NotAvailable<Account>();

    Task<Account> Create(string mail, string password) => CloudException.NotAvailable<Account>();

    /// <summary>Whether an account of an earlier run is still there.</summary>
    Task<bool> Knows(string userId) => Task.FromResult(false);

    Task ResetPassword(string mail) => CloudException.NotAvailable<bool>();

    Task SendVerification(Account account) => CloudException.NotAvailable<bool>();
}

/// <summary>Somebody who has signed in. The id names his folders.</summary>
public sealed record Account(string UserId, string DisplayName);

/// <summary>How somebody signed in. The numbers are kept in the preferences.</summary>
public enum SignInType { None, Email, FirstNetwork, SecondNetwork, WebProvider }
