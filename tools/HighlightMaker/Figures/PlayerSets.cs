using static Pitchwright.HighlightMaker.Blob;

namespace Pitchwright.HighlightMaker;

/// <summary>Paints the 240 frames of a player in layers: the kits in their marker hues, and skin and hair in shades of white.</summary>
internal static class PlayerSets
{
    /// <summary>A shadow's upper edge is pushed down by 20 pixels, so even a man who lies needs a frame well higher than that.</summary>
    private const int LowestKitTop = -76;

    /// <summary>Where a shirt has its second colour, by the spot on the trunk and whether that is on a sleeve; in the order of <see cref="EKit"/>.</summary>
    private static readonly Func<Vector3, bool, bool>[] Patterns =
    [
        (_, _) => false,
        (spot, sleeve) => !sleeve && Band(MathF.Atan2(spot.X, Math.Abs(spot.Z) * 1.2f) + 0.27f, 0.54f),
        (spot, _) => Band(spot.Y + 0.02f, 0.155f),
        (_, sleeve) => sleeve,
        (spot, sleeve) => !sleeve && spot.Y is > 0.38f and < 0.58f,
        (spot, sleeve) => !sleeve && Math.Abs(spot.X) < 0.1f,
        (spot, _) => spot.X > 0 != spot.Y > 0.43f,
        (spot, sleeve) => !sleeve && Math.Abs(spot.Y - 0.44f - 1.15f * spot.X) < 0.14f,
    ];

    /// <summary>The first five are markers, in the order of <see cref="EKitColours"/>; the others are greys that every kit keeps.</summary>
    private enum Dye { Primary, Secondary, Shorts, ShortsStripe, Socks, Black, Charcoal, Grey, White, Count }

    public static void Write(Package package)
    {
        var frames = new Picture[iPlayerFrameCount][];
        Parallel.For(0, frames.Length, frame => frames[frame] = Layers(new Portrait(Poses.Of(frame))));
        (string Path, int Rows)[] sets = [("ZRT/KITS/HAIR", 60), ("ZRT/KITS/HAIRLONG", 60), ("ZRT/KITS/SKIN", 240), .. sKitNames.Select(name => (name, 300))];
        Parallel.For(0, sets.Length, set => SpriteSheet.Write(package, sets[set].Path, [.. frames.Select(layers => layers[set])], sets[set].Rows));
    }

    private static Picture[] Layers(Portrait man) =>
    [
        man.Paint(Stuff.ShortHair, rays => Tintable(rays, Stuff.ShortHair, Stuff.LongHair)).Trimmed(),
        man.Paint(Stuff.LongHair, rays => Tintable(rays, Stuff.ShortHair, Stuff.LongHair)).Trimmed(),
        man.Paint(rays => Tintable(rays, Stuff.Skin, Stuff.Head)).Trimmed(),
        .. Patterns.Select(pattern => Outlined(man.Paint(rays => Kit(rays, pattern, man.IsKeeper))).Trimmed(LowestKitTop)),
    ];

    private static SKColor Tintable(ReadOnlySpan<Portrait.Hit> rays, Stuff first, Stuff last)
    {
        var (count, light) = (0, 0f);
        foreach (ref readonly var hit in rays)
        {
            if (!hit.Met || hit.Stuff < first || hit.Stuff > last)
                continue;
            count++;
            light += hit.Stuff == Stuff.Head && IsEye(hit.Spot) ? 0.2f : 0.56f + 0.5f * hit.Light;
        }
        return count == 0 ? default : Picture.Grey(light / count, (float)count / rays.Length);
    }

    private static bool IsEye(Vector3 spot) => spot.Z > 0 && new Vector2(Math.Abs(spot.X) - 0.38f, spot.Y - 0.1f).Length() < 0.14f;

    /// <summary>A texel takes the one dye that most of its rays meet: a blend of two markers would be neither.</summary>
    private static SKColor Kit(ReadOnlySpan<Portrait.Hit> rays, Func<Vector3, bool, bool> pattern, bool isKeeper)
    {
        Span<int> votes = stackalloc int[(int)Dye.Count];
        var (count, light, most) = (0, 0f, Dye.Charcoal);
        foreach (ref readonly var hit in rays)
        {
            if (!hit.Met)
                continue;
            count++;
            light += hit.Light;
            if (hit.Stuff is Stuff.Skin or Stuff.Head)
                continue;
            var dye = isKeeper ? KeepersDye(hit.Stuff) : DyeOf(hit, pattern);
            if (++votes[(int)dye] > votes[(int)most])
                most = dye;
        }
        return count == 0 ? default : Shaded(most, light / count).WithAlpha(Picture.Byte((float)count / rays.Length));
    }

    private static Dye DyeOf(in Portrait.Hit hit, Func<Vector3, bool, bool> pattern) => hit.Stuff switch
    {
        Stuff.Trunk or Stuff.Sleeve => pattern(hit.Spot, hit.Stuff == Stuff.Sleeve) ? Dye.Secondary : Dye.Primary,
        Stuff.Trim or Stuff.SockTop => Dye.Secondary,
        Stuff.Shorts => Math.Abs(hit.Spot.X) > 0.25f && Math.Abs(hit.Spot.Z) < 0.04f ? Dye.ShortsStripe : Dye.Shorts,
        Stuff.Sock => Dye.Socks,
        _ => Dye.Black,
    };

    private static Dye KeepersDye(Stuff stuff) => stuff switch
    {
        Stuff.Trunk or Stuff.Sleeve or Stuff.Sock => Dye.Grey,
        Stuff.Trim or Stuff.SockTop or Stuff.Glove => Dye.White,
        Stuff.Shorts => Dye.Charcoal,
        _ => Dye.Black,
    };

    private static SKColor Shaded(Dye dye, float light) => dye switch
    {
        Dye.Black => Picture.Grey(0.05f + 0.16f * light),
        Dye.Charcoal => Picture.Grey(0.12f + 0.22f * light),
        Dye.Grey => Picture.Grey(0.3f + 0.42f * light),
        Dye.White => Picture.Grey(0.7f + 0.34f * light),
        _ => SKColor.FromHsl(MarkerHues[(int)dye] * 360f / 255, 100, (80 + 62 * light) * 100 / 255),
    };

    /// <summary>A faint dark edge keeps even a green kit apart from the grass.</summary>
    private static Picture Outlined(Picture body) => Redrawn(body, (x, y) =>
    {
        var around = Math.Max(Math.Max(body[x - 1, y].Alpha, body[x + 1, y].Alpha), Math.Max(body[x, y - 1].Alpha, body[x, y + 1].Alpha));
        var edge = (byte)(around * 0.55f);
        return body[x, y].Alpha >= edge ? body[x, y] : new(0, 0, 0, edge);
    });

    private static Picture Redrawn(Picture old, Func<int, int, SKColor> texel)
    {
        var picture = new Picture(old.Width, old.Height, old.Left, old.Top);
        for (var y = 1; y < old.Height - 1; y++)
        {
            for (var x = 1; x < old.Width - 1; x++)
                picture[x, y] = texel(x, y);
        }
        return picture;
    }

    private static bool Band(float at, float width) => ((int)MathF.Floor(at / width) & 1) == 1;
}
