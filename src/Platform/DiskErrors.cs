namespace Pitchwright.Platform;

/// <summary>What the systems mean by the numbers in their errors.</summary>
public static class DiskErrors
{
    /// <summary>ENOSPC, EDQUOT, and the two ways in which Windows says it.</summary>
    private static readonly int[] s_noRoom = [28, 122, unchecked((int)0x80070070), unchecked((int)0x80070027)];

    /// <summary>EROFS, and a medium that Windows finds protected.</summary>
    private static readonly int[] s_readOnly = [30, unchecked((int)0x80070013)];

    public static bool IsFull(Exception error) => error is IOException && s_noRoom.Contains(error.HResult);

    public static bool IsForbidden(Exception error) => error is UnauthorizedAccessException || error is IOException && s_readOnly.Contains(error.HResult);
}
