namespace Pitchwright.Platform;

/// <summary>Another service, which vouches for the user.</summary>
public interface ISignInClient
{
    /// <summary>What its button calls it.</summary>
    string Name { get; }

    bool IsInitialised { get; }

    /// <summary>A login that it still holds from earlier.</summary>
    Credential? CurrentLogin { get; }

    void Initialise();

    void ReportActivated();

    /// <summary>Asks the user. The answer is none if he isn't logged in afterwards.</summary>
    Task<Credential?> LogIn();
}

/// <summary>What another service hands over as proof. It is no record, so that it never prints itself.</summary>
public sealed class Credential(string token, string? secret = null)
{
    public string Token => token;

    public string? Secret => secret;
}
