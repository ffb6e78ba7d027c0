namespace Pitchwright.Game;

/// <summary>The one library of art: faces and their parts here, badges, kits, flags and trophies in its other half.</summary>
public sealed partial class AvatarManager
{
    private static readonly Colour[] SkinColours =
    [
        Colour.FromBytes(252, 211, 179), Colour.FromBytes(253, 206, 150), Colour.FromBytes(234, 187, 132),
        Colour.FromBytes(219, 165, 131), Colour.FromBytes(196, 133, 102), Colour.FromBytes(168, 109, 79),
        Colour.FromBytes(163, 96, 67), Colour.FromBytes(118, 60, 36), Colour.FromBytes(81, 38, 23),
    ];

    private static readonly Colour[] HairColours =
    [
        Colour.FromBytes(247, 247, 247), Colour.FromBytes(166, 168, 168), Colour.FromBytes(223, 193, 70),
        Colour.FromBytes(191, 131, 4), Colour.FromBytes(161, 108, 13), Colour.FromBytes(88, 46, 2),
        Colour.FromBytes(76, 44, 4), Colour.FromBytes(41, 23, 0), Colour.FromBytes(11, 8, 2),
    ];

    private readonly FaceComposer _faces = new(ArtFiles.Pack);

    private AvatarManager()
    {
    }

    public static AvatarManager Instance { get; } = new();

    public static Colour GetSkinColor(int id) => id < 0 ? new(0, 0, 1) : SkinColours[id % SkinColours.Length];

    public static Colour GetHairColor(int id) => id < 0 ? new(0, 0, 1) : HairColours[id % HairColours.Length];

    /// <summary>Reads all parts of faces, so that the first list of people opens as fast as the next. It may run beside the game.</summary>
    public static void UnpackFaces()
    {
        foreach (var name in ArtFiles.Pack.Names.Where(name => name.StartsWith("face-", StringComparison.Ordinal)
            || name.StartsWith("hair-", StringComparison.Ordinal)))
            ArtFiles.Pack.Find(name);
    }

    /// <summary>The same person down to the chest.</summary>
    public Sprite Bust(AvatarSeed parts, KitLook? kit = null, FaceMood mood = FaceMood.Still) =>
        Cut(FaceComposer.Bust, ("bust", parts, kit, mood), canvas => _faces.Draw(canvas, parts, kit, mood));

    public Sprite NobodysBust() => Cut(FaceComposer.Bust, "nobody's bust", canvas => _faces.DrawNobody(canvas, 0));

    /// <summary>A whole face with its shoulders, as a square without a background.</summary>
    public Sprite Face(AvatarSeed parts, KitLook? kit = null, FaceMood mood = FaceMood.Still) =>
        Portrait((parts, kit, mood), canvas => _faces.Draw(canvas, parts, kit, mood));

    public Sprite Face(int seed, KitLook? kit = null, FaceMood mood = FaceMood.Still) => Face(AvatarSeed.Unpack(seed), kit, mood);

    /// <summary>The dark shape that stands where no person is to be shown.</summary>
    public Sprite Nobody(int gender = 0) => Portrait(("nobody", gender), canvas => _faces.DrawNobody(canvas, gender));

    public Sprite? GetHead(int id) => Part($"head-{id}");

    public Sprite? GetFace(int id, int gender, int age) => Part(PartNames.Face(id, gender, age));

    public Sprite? GetHair(int id, int gender) => Part(PartNames.Hair(id, gender));

    public Sprite? GetFacialHair(int id, int gender) => gender == 0 ? Part($"beard-{id}") : null;

    public Sprite? GetAccessory(int id) => Part($"accessory-{id}");

    public Sprite? GetClothes(int id, int gender) => Part(PartNames.Clothes(id, gender));

    public Sprite? GetPlayerClothes(int id) => Part($"kit-m-{id}");

    public Sprite? GetClothesPattern(int id) => Part($"pattern-m-{id}");

    public int GetFaceCount(int gender) => Count(gender == 0 ? "face-m-" : "face-f-");

    public int GetHairCount(int gender) => Count(gender == 0 ? "hair-m-" : "hair-f-");

    public int GetClothesCount(int gender) => Count(gender == 0 ? "clothes-m-" : "clothes-f-");

    /// <summary>One more than there are: the choice of none.</summary>
    public int GetFacialHairCount() => Count("beard-") + 1;

    /// <summary>One more than there are: the choice of none.</summary>
    public int GetAccessoryCount() => Count("accessory-") + 1;

    public void SetHead(Image image, int id)
    {
        image.Sprite = GetHead(id);
        if (image.Sprite is null)
            image.Shown = false;
    }

    /// <summary>The gallery of female faces counts 8 as the first older one, so only numbers above it start again.</summary>
    public void SetFace(Image image, int id, int gender, int age) =>
        Show(image, gender == 0 ? GetFace(id, gender, age) : Part($"face-f-{(id > 8 ? id % 8 : id) + (age == 1 ? 8 : 0):00}"));

    public void SetHair(Image image, int id, int gender) => Show(image, GetHair(id, gender));

    public void SetFacialHair(Image image, int id, int gender) => Show(image, GetFacialHair(id, gender));

    public void SetAccessory(Image image, int id) => Show(image, GetAccessory(id));

    public void SetClothes(Image image, int id, int gender) => Show(image, GetClothes(id, gender));

    private static void Show(Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.Shown = sprite != null;
    }

    private static int Count(string start) => ArtFiles.Pack.Names.Count(name => name.StartsWith(start, StringComparison.Ordinal));

    private static ComposedSprite? Part(string name) =>
        ArtFiles.Pack.Find(name) is { } part ? Portrait(name, canvas => FaceComposer.DrawPart(canvas, part)) : null;

    private static ComposedSprite Portrait(object key, Action<SkiaSharp.SKCanvas> draw) => Cut(FaceComposer.Portrait, key, draw);

    private static ComposedSprite Cut(SkiaSharp.SKRect cut, object key, Action<SkiaSharp.SKCanvas> draw) => new(key, cut.Width, cut.Height, canvas =>
    {
        canvas.Translate(-cut.Left, -cut.Top);
        draw(canvas);
    });
}
