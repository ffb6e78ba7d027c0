namespace Pitchwright.Bench;

/// <summary>Writes the game's mark as the icon of the Windows program: <c>icon --out src/Game/Pitchwright.ico</c>.</summary>
internal static class IconFile
{
    private const int HeadBytes = 6;
    private const int EntryBytes = 16;

    private static readonly int[] s_sizes = [16, 24, 32, 48, 64, 256];

    public static int Run(string[] args)
    {
        var pictures = Array.ConvertAll(s_sizes, size => Logo.Icon(size).Encode().ToArray());
        using var file = new BinaryWriter(File.Create(new Options(args).GetText("out") ?? "Pitchwright.ico"));
        file.Write([0, 0, 1, 0, (byte)s_sizes.Length, 0]);
        var place = HeadBytes + EntryBytes * s_sizes.Length;
        foreach (var (size, picture) in s_sizes.Zip(pictures))
        {
            // The format writes a side of 256 as 0.
            file.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            file.Write(picture.Length);
            file.Write(place);
            place += picture.Length;
        }
        foreach (var picture in pictures)
            file.Write(picture);
        return 0;
    }
}
