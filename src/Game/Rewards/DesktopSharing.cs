using System.Globalization;

namespace Pitchwright.Game;

/// <summary>Sharing on a desktop: the picture becomes a new file in a folder, text and link go to the clipboard.</summary>
public sealed class DesktopSharing(string folder, Device device, TimeProvider clock) : ISharing
{
    public const string FolderName = "Shared";

    public bool IsAvailable => true;

    public void Share(ShareRequest request, Action<ServiceAnswer> done) => done(Share(request));

    private ServiceAnswer Share(ShareRequest request)
    {
        List<string> said = [];
        try
        {
            if (request.Picture is { } picture)
                said.Add(Utils.StringFormat(ScriptLocalization.SharedPicture, Write(picture)));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return new ServiceAnswer(false, Utils.StringFormat(ScriptLocalization.SharedPictureFailed, folder));
        }

        if ($"{request.Text} {request.Link}".Trim() is { Length: > 0 } words)
        {
            device.Clipboard = words;
            said.Add(ScriptLocalization.SharedText);
        }
        return new ServiceAnswer(said.Count > 0, string.Join("\n", said));
    }

    private string Write(byte[] picture)
    {
        Directory.CreateDirectory(folder);
        var name = Path.Combine(folder, "Pitchwright " + clock.GetLocalNow().ToString("yyyy-MM-dd HH.mm.ss", CultureInfo.InvariantCulture));
        var file = name + ".png";
        for (var number = 2; File.Exists(file); number++)
            file = $"{name} ({number}).png";
        WholeFile.Write(file, picture);
        return file;
    }
}
