namespace Pitchwright.Simulation;

/// <summary>What the user reads when work on the shared folder has failed.</summary>
public static class CloudTexts
{
    private static readonly Dictionary<CloudProblem, string> s_terms = new()
    {
        [CloudProblem.Gone] = ScriptTerms.CloudGone,
        [CloudProblem.Full] = ScriptTerms.CloudFull,
        [CloudProblem.ReadOnly] = ScriptTerms.CloudReadOnly,
        [CloudProblem.Silent] = ScriptTerms.CloudSilent,
        [CloudProblem.Failed] = ScriptTerms.CloudFailed,
        [CloudProblem.IsDataFolder] = ScriptTerms.CloudIsDataFolder,
        [CloudProblem.LeadsOutside] = ScriptTerms.CloudLeadsOutside,
        [CloudProblem.TooLarge] = ScriptTerms.CloudTooLarge,
        [CloudProblem.WrongSignIn] = ScriptTerms.LoginErrorIncorrect,
        [CloudProblem.NoAddress] = ScriptTerms.AccountNoAddress,
        [CloudProblem.AddressTaken] = ScriptTerms.AccountTaken,
        [CloudProblem.ShortPassword] = ScriptTerms.AccountShortPassword,
        [CloudProblem.Arriving] = ScriptTerms.CloudArriving,
        [CloudProblem.Changed] = ScriptTerms.CloudChanged,
        [CloudProblem.OfLaterGame] = ScriptTerms.CloudOfLaterGame,
        [CloudProblem.EmptyPack] = ScriptTerms.PackEmpty,
    };

    /// <summary>Why a task that has ended didn't succeed.</summary>
    public static string Why(Task failed) => failed.Exception?.InnerException is { } error ? Why(error) : ScriptLocalization.LoginCancelled;

    /// <summary>What isn't one of the known problems speaks for itself.</summary>
    public static string Why(Exception error) => error is CloudException known
        ? Utils.StringFormat(Localization.Text(s_terms[known.Problem]), known.Message)
        : error.GetBaseException().Message;
}
