namespace Pitchwright.Game;

/// <summary>All drawings of the game, in one file that is read when the first of them is shown.</summary>
internal static class ArtFiles
{
    private static readonly Lazy<VectorPack> Opened = new(() => new VectorPack(GameFiles.ReadBytes("art.pack")));

    private static readonly Colour[] Plain = [Colour.White, Colour.White];

    public static VectorPack Pack => Opened.Value;

    /// <summary>One drawing in white or in two colours, or none where the pack has none of that name.</summary>
    public static Sprite? Find(string name, params Colour[] colours)
    {
        if (Pack.Find(name) is not { } part)
            return null;
        var (first, second) = (colours.ElementAtOrDefault(0, Plain), colours.ElementAtOrDefault(1, Plain));
        return new ComposedSprite((name, first, second), part.Box.Width, part.Box.Height, canvas =>
        {
            canvas.Translate(-part.Box.Left, -part.Box.Top);
            part.Draw(canvas, Palette.Of(first, second));
        });
    }

    public static Sprite Get(string name, params Colour[] colours) =>
        Find(name, colours) ?? throw new InvalidOperationException($"There is no drawing {name}.");

    private static Colour ElementAtOrDefault(this Colour[] colours, int index, Colour[] others) => index < colours.Length ? colours[index] : others[index];
}
