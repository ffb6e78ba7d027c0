namespace Pitchwright.Platform;

/// <summary>A mishap, and the path, the launch option or the system's words that belong to it.</summary>
public sealed class MishapException(Mishap mishap, string detail = "", Exception? cause = null) : UserException($"{mishap}: {detail}", cause)
{
    public Mishap Mishap => mishap;

    public string Detail => detail;
}
