using Pitchwright.Engine;
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Lays the parts of a face over each other, from the hair behind the neck to the glasses.</summary>
internal sealed class FaceComposer(VectorPack pack)
{
    private const int Behind = 1;
    private const int OnSkin = 2;
    private const int Grown = 3;
    private const int Outline = 4;

    public void Draw(SKCanvas canvas, FaceLook look, bool speaking = false)
    {
        var tints = FacePalette.Mix(FacePalette.Skin(look.Skin), FacePalette.Hair(look.HairColour), look.Face + look.Clothes);
        var woman = look.Gender != 0;
        var letter = woman ? 'f' : 'm';
        var head = pack.Find($"head-{(woman ? 1 : 0)}");
        var face = pack.Find(woman ? $"face-f-{look.Face % 8 + look.Age * 8:00}" : $"face-m-{look.Face + look.Age * 16:00}");
        var hair = pack.Find(woman ? $"hair-f-{look.Hair % 32:00}" : $"hair-m-{look.Hair:00}");
        var beard = woman ? null : pack.Find($"beard-{look.FacialHair}");

        hair?.Draw(canvas, tints, Behind);
        head?.Draw(canvas, tints, Behind);
        pack.Find($"clothes-{letter}-{look.Clothes}")?.Draw(canvas, tints);
        head?.Draw(canvas, tints);
        face?.Draw(canvas, tints);
        if (speaking)
        {
            pack.Find($"mouth-{letter}")?.Draw(canvas, tints);
        }

        if (beard != null && face?.Shape(Outline) is { } outline)
        {
            Beard(canvas, beard, outline, tints);
        }

        pack.Find($"accessory-{look.Accessory}")?.Draw(canvas, tints);
        hair?.Draw(canvas, tints);
    }

    /// <summary>Beards are drawn too large and cut to the jaw they grow on.</summary>
    private static void Beard(SKCanvas canvas, VectorPart beard, SKPath outline, SKColor[] tints)
    {
        canvas.Save();
        canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        beard.Draw(canvas, tints, OnSkin);
        canvas.Restore();

        canvas.Save();
        using var wider = new SKPath(outline);
        wider.Transform(SKMatrix.CreateScale(1.035f, 1.085f, 55, 80));
        canvas.ClipPath(wider, SKClipOperation.Intersect, true);
        beard.Draw(canvas, tints, Grown);
        canvas.Restore();
        beard.Draw(canvas, tints);
    }
}
