/*
 * Writes files below one folder, first making the folders on their paths and replacing a file that
 * is already there; WriteTexture encodes a picture as PNG and hands the bytes to Write.
 */
using System.Runtime.InteropServices;

namespace Pitchwright.HighlightMaker;

/// <summary>The folder into which the files are written.</summary>
internal sealed class Package(string folder)
{
    public void Write(string path, Action<BinaryWriter> write)
    {
        var file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var writer = new BinaryWriter(File.Create(file));
        write(writer);
    }

    public void WriteTexture(string path, Picture picture)
    {
        using var bitmap = new SKBitmap(picture.Info);
        // On a little-endian machine an SKColor lies in memory as blue, green, red, alpha, just as
        // picture.Info says, so the bytes need no conversion.
        MemoryMarshal.AsBytes(picture.Pixels.AsSpan()).CopyTo(bitmap.GetPixelSpan());
        using var pixels = bitmap.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.None, zLibLevel: 1))!;
        Write(path + ".png", writer => writer.Write(png.AsSpan()));
    }
}
