namespace Pitchwright.Platform;

/// <summary>How a service outside the game answered: whether it did what was asked, why not, and what it sent.</summary>
public sealed record ServiceAnswer(bool Succeeded, string Message = "", byte[]? Content = null)
{
    /// <summary>The answer of a service that this game has not got.</summary>
    public static Task<ServiceAnswer> NotAvailable { get; } = Task.FromResult(new ServiceAnswer(false, "not available"));
}
