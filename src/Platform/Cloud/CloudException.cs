namespace Pitchwright.Platform;

/// <summary>The shared folder, or an account in it, didn't do what was asked. The problem chooses the sentence for the user.</summary>
public sealed class CloudException(CloudProblem problem, Exception? cause = null) : Exception(cause?.Message ?? problem.ToString(), cause)
{
    public CloudProblem Problem => problem;

    public static Task<T> NotAvailable<T>() => Task.FromException<T>(new CloudException(CloudProblem.Gone));
}

public enum CloudProblem
{
    Gone,
    Full,
    ReadOnly,
    Silent,
    Failed,
    IsDataFolder,
    LeadsOutside,
    TooLarge,
    WrongSignIn,
    NoAddress,
    AddressTaken,
    ShortPassword,
    Arriving,
    Changed,
    OfLaterGame,
    EmptyPack,
}
