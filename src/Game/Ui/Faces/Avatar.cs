using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Somebody's face on a small tile: the nine parts of his seed, in everyday clothes or in a kit.</summary>
public class Avatar : Element
{
    private Sprite _face = AvatarManager.Instance.Nobody();
    private KitLook? _kit;
    private FaceMood _mood;
    private bool _nobody = true;

    public Avatar()
    {
        (Width, Height, Corners) = (34, 34, Corner.Small);
        (Background, Clips, CatchesPointer) = (Theme.Control, true, false);
    }

    /// <summary>Stands free, down to the chest, with its feet on the element's lower edge; 184 wide for 196 high.</summary>
    public bool Shoulders
    {
        get;
        init
        {
            (field, Background, Clips) = (value, value ? null : Background, !value);
            SetNullAvatar();
        }
    }

    public int _genderID { get; set; }

    public int _ageID { get; set; }

    public int _faceID { get; set; }

    public int _skinColorID { get; set; }

    public int _hairStyleID { get; set; }

    public int _facialHairID { get; set; }

    public int _hairColorID { get; set; }

    public int _accessoryID { get; set; }

    public int _clothesID { get; set; }

    public AvatarSeed Parts
    {
        get => new(_genderID, _ageID, _faceID, _skinColorID, _hairStyleID, _facialHairID, _hairColorID, _accessoryID, _clothesID);
        private set => (_genderID, _ageID, _faceID, _skinColorID, _hairStyleID, _facialHairID, _hairColorID, _accessoryID, _clothesID) = value;
    }

    public int GetSeed() => Parts.Pack();

    public void SetFromSeed(int seed)
    {
        Parts = AvatarSeed.Unpack(seed);
        UpdateAvatar();
    }

    /// <summary>A player in the colours of his club; nobody for none.</summary>
    public void SetPlayer(Player? player)
    {
        if (player is null)
        {
            SetNullAvatar();
            return;
        }
        Parts = AvatarSeed.Unpack(player._avatarID);
        SetPlayerClothes(player.GetKitStyle(), player.GetKitColor(1), player.GetKitColor(2));
    }

    /// <summary>A staff member; nobody for none.</summary>
    public void SetStaff(Staff? staff)
    {
        if (staff is null)
            SetNullAvatar();
        else
            SetFromSeed(staff._avatarID);
    }

    /// <summary>Shows the part numbers as they are now, in the person's own clothes.</summary>
    public void UpdateAvatar() => Show(kit: null);

    public void SetGender(int genderID)
    {
        _genderID = genderID;
        UpdateAvatar();
    }

    public void SetAge(int ageID)
    {
        _ageID = ageID;
        Show(_kit);
    }

    public void SetFace(int faceID)
    {
        _faceID = faceID;
        Show(_kit);
    }

    public void SetSkinColor(int skinColorID)
    {
        _skinColorID = skinColorID;
        Show(_kit);
    }

    public void SetHair(int hairID)
    {
        _hairStyleID = hairID;
        Show(_kit);
    }

    public void SetFacialHair(int facialID)
    {
        _facialHairID = facialID;
        Show(_kit);
    }

    public void SetHairColor(int hairID)
    {
        _hairColorID = hairID;
        Show(_kit);
    }

    public void SetAccessory(int accessoryID)
    {
        _accessoryID = accessoryID;
        Show(_kit);
    }

    public void SetClothes(int clothesID)
    {
        _clothesID = clothesID;
        UpdateAvatar();
    }

    /// <summary>A new face; a gender or age other than 0 and 1 is left to chance.</summary>
    public void Randomize(int gender, int age)
    {
        Parts = AvatarSeed.Random(gender, age);
        UpdateAvatar();
    }

    /// <summary>Any face at all, even one that nobody would be born with.</summary>
    public int GenerateRandomSeed()
    {
        var seed = (int)(Dice.Range(int.MinValue, int.MaxValue) & int.MaxValue);
        SetFromSeed(seed);
        return seed;
    }

    /// <summary>Dresses the person in a kit: 0 is no club's, any other number the club's kit style plus one.</summary>
    public void SetPlayerClothes(int id, Colour color1, Colour color2) => Show(new KitLook(id, color1, color2));

    public void SetPlayerClothes(int id) => Show(new KitLook(id));

    /// <summary>The dark shape of nobody in particular.</summary>
    public void SetNullAvatar()
    {
        _nobody = true;
        SetLook(ref _face, Shoulders ? AvatarManager.Instance.NobodysBust() : AvatarManager.Instance.Nobody());
    }

    /// <summary>Opens the mouth for as long as the person speaks.</summary>
    public void Speak(bool speak)
    {
        _mood = speak ? FaceMood.Speaking : FaceMood.Still;
        if (!_nobody)
            Show(_kit);
    }

    protected override bool DrawsWithin => true;

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var size = new Vector2(_face.Width, _face.Height) * Math.Min(width / _face.Width, height / _face.Height);
        var area = SKRect.Create((width - size.X) / 2, height - size.Y, size.X, size.Y);
        if (canvas.Context is null || _face is not ComposedSprite composed || composed.IsKept(canvas, area))
            _face.Draw(canvas, area, Colour.White);
        else if (!NewFaces.Draw(Stage!.Clock.Frame, () => _face.Draw(canvas, area, Colour.White)))
            Redraw();
    }

    private void Show(KitLook? kit)
    {
        (_nobody, _kit) = (false, kit);
        SetLook(ref _face, Shoulders ? AvatarManager.Instance.Bust(Parts, kit, _mood) : AvatarManager.Instance.Face(Parts, kit, _mood));
    }
}
