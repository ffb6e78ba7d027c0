using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Pitchwright.Engine;

/// <summary>The system's own dialogs.</summary>
public sealed unsafe partial class GameWindow
{
    public override Task<string?> ChooseFolder()
    {
        var answer = new TaskCompletionSource<string?>(TaskCreationOptions.RunContinuationsAsynchronously);
        SDL_ShowOpenFolderDialog(&HearFolder, GCHandle.ToIntPtr(GCHandle.Alloc(answer)), _window, (byte*)null, false);
        return answer.Task;
    }

    /// <summary>Comes on whichever thread the system likes. Without a list there was no dialog; an empty one means that the user left it.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void HearFolder(nint asker, byte** folders, int filter)
    {
        var handle = GCHandle.FromIntPtr(asker);
        var answer = (TaskCompletionSource<string?>)handle.Target!;
        handle.Free();
        if (folders == null)
            answer.SetException(new NotSupportedException(SDL_GetError()));
        else
            answer.SetResult(Marshal.PtrToStringUTF8((nint)folders[0]));
    }
}
