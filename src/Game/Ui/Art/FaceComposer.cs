using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Lays the parts of a face over each other, from the hair behind the neck to the fringe.</summary>
internal sealed class FaceComposer(VectorPack pack)
{
    private const int Behind = 1;
    private const int OnSkin = 2;
    private const int Grown = 3;
    private const int Outline = 4;

    /// <summary>What a portrait shows of the measures in which faces are drawn: head, neck and shoulders.</summary>
    public static readonly SKRect Portrait = SKRect.Create(-18.5f, -3, 147, 147);

    /// <summary>What the big moments show: down to the chest.</summary>
    public static readonly SKRect Bust = SKRect.Create(-37, -3, 184, 196);

    public void Draw(SKCanvas canvas, AvatarSeed parts, KitLook? kit, FaceMood mood)
    {
        var (first, second) = kit is { } worn ? (worn.First, worn.Second) : (Colour.White, Colour.White);
        var tints = Palette.Face(AvatarManager.GetSkinColor(parts.SkinColor), AvatarManager.GetHairColor(parts.HairColor),
            parts.Face + parts.Clothes, first, second);
        var letter = parts.Gender == 0 ? 'm' : 'f';
        var head = pack.Find($"head-{parts.Gender}");
        var face = pack.Find(PartNames.Face(parts.Face, parts.Gender, parts.Age));
        var hair = pack.Find(PartNames.Hair(parts.HairStyle, parts.Gender));

        hair?.Draw(canvas, tints, Behind);
        head?.Draw(canvas, tints, Behind);
        Clothes(canvas, parts.Clothes, letter, kit, tints);
        head?.Draw(canvas, tints);
        face?.Draw(canvas, tints);
        if (mood.HasFlag(FaceMood.Blinking))
            pack.Find($"eyelids-{letter}")?.Draw(canvas, tints);
        if (mood.HasFlag(FaceMood.Speaking))
            pack.Find($"mouth-{letter}")?.Draw(canvas, tints);
        if (parts.Gender == 0 && pack.Find($"beard-{parts.FacialHair}") is { } beard && face?.Shape(Outline) is { } jaw)
            Beard(canvas, beard, jaw, tints);
        pack.Find($"accessory-{parts.Accessory}")?.Draw(canvas, tints);
        hair?.Draw(canvas, tints);
    }

    /// <summary>Somebody without a face: only the shape of a head and shoulders.</summary>
    public void DrawNobody(SKCanvas canvas, int gender)
    {
        var tints = new SKColor[(int)Tint.Count];
        Array.Fill(tints, SKColors.Black);
        var head = pack.Find($"head-{gender}");
        head?.Draw(canvas, tints, Behind);
        pack.Find($"kit-{(gender == 0 ? 'm' : 'f')}-1")?.Draw(canvas, tints);
        head?.Draw(canvas, tints);
    }

    /// <summary>A part by itself, in everyday colours, for those who choose one.</summary>
    public static void DrawPart(SKCanvas canvas, VectorPart part)
    {
        var tints = Palette.Face(AvatarManager.GetSkinColor(2), AvatarManager.GetHairColor(5), 0, Colour.Grey, Colour.White);
        foreach (var layer in new[] { Behind, OnSkin, Grown, 0 })
            part.Draw(canvas, tints, layer);
    }

    private void Clothes(SKCanvas canvas, int clothes, char letter, KitLook? kit, SKColor[] tints)
    {
        if (kit is not { } worn)
        {
            pack.Find($"clothes-{letter}-{clothes}")?.Draw(canvas, tints);
            return;
        }

        pack.Find($"kit-{letter}-{Math.Clamp(worn.Id, 0, 2)}")?.Draw(canvas, tints);
        if (worn.Id > 0)
            pack.Find($"pattern-{letter}-{worn.Id - 1}")?.Draw(canvas, tints);
    }

    /// <summary>Beards are drawn too large and cut to the jaw they grow on.</summary>
    private static void Beard(SKCanvas canvas, VectorPart beard, SKPath jaw, SKColor[] tints)
    {
        canvas.Save();
        canvas.ClipPath(jaw, SKClipOperation.Intersect, true);
        beard.Draw(canvas, tints, OnSkin);
        canvas.Restore();

        canvas.Save();
        using var wider = new SKPath(jaw);
        wider.Transform(SKMatrix.CreateScale(1.035f, 1.085f, 55, 80));
        canvas.ClipPath(wider, SKClipOperation.Intersect, true);
        beard.Draw(canvas, tints, Grown);
        canvas.Restore();
        beard.Draw(canvas, tints);
    }
}
