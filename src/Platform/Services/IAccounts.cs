namespace Pitchwright.Platform;

/// <summary>Accounts that a player can sign in with. As it stands: not available.</summary>
public interface IAccounts
{
    bool IsAvailable => false;

    /// <summary>The number of the player who is signed in.</summary>
    string? UserId => null;

    Task<ServiceAnswer> SignIn(string mail, string password) => ServiceAnswer.NotAvailable;

    Task<ServiceAnswer> Create(string mail, string password) => ServiceAnswer.NotAvailable;

    Task<ServiceAnswer> ResetPassword(string mail) => ServiceAnswer.NotAvailable;
}
