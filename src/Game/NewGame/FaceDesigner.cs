/*
 * Keeps the edited face as a seed and draws everything from it. The public Load methods unpack a
 * stored face and open the first tab; from then on each click on a preview, a colour or the die
 * goes through Wear. Wear stores the seed, dresses the portrait, marks tabs and colours, and lets
 * ShowChoices redraw the previews. Whoever uses the designer reads Face and stores it himself.
 */
namespace Pitchwright.Game;

/// <summary>A large portrait that follows every click, with tabs of parts, two rows of colours and a die. It changes nobody's record.</summary>
public sealed partial class FaceDesigner : Element
{
    private const int AnyAge = -1;

    private FaceOptions _tab = FaceOptions.Tabs[0];
    /// <summary>
    /// Set for a footballer only: it hides the tabs meant for staff and puts his kit on the
    /// portrait and the previews.
    /// </summary>
    private Player? _player;
    private int _age;

    public AvatarSeed Face { get; private set; }

    /// <summary>The choices of the open tab.</summary>
    public IEnumerable<ChoiceTile> Choices => _previews.Select(preview => preview.Tile).Where(tile => tile.Active);

    public void Load(Player player) => Load(player._avatarID, player.PlayerName, Localization.Text(player.Nationality), AvatarSeed.Young, player);

    public void Load(Staff staff) => Load(staff._avatarID, staff.Name, Localization.Text(staff.Nationality), AvatarSeed.Older, null);

    /// <summary>
    /// A stored 0 means that the user has no face yet, so one is thrown, and packed because the
    /// private Load takes a number.
    /// </summary>
    public void Load(QXVUser user) =>
        Load(user._avatar != 0 ? user._avatar : Throw(AvatarSeed.Male, AnyAge).Pack(), $"{user._firstName} {user._lastName}", user._nationality, AnyAge, null);

    public void RandomizeAvatar_Pressed() => Wear(Throw(Face.Gender, _age));

    /// <summary>Fair hair on dark skin can be chosen, but the die doesn't propose it.</summary>
    private static AvatarSeed Throw(int gender, int age)
    {
        var face = AvatarSeed.Random(gender, age);
        // From skin colour 4 on, hair colours 2 to 4 become 6 to 8: skin 5 with hair 3 gets hair
        // 7, still among the nine swatches.
        return face is { SkinColor: >= 4, HairColor: >= 2 and <= 4 } ? face with { HairColor = face.HairColor + 4 } : face;
    }

    private void Load(int seed, string name, string nationality, int age, Player? player)
    {
        (_player, _age, Face) = (player, age, AvatarSeed.Unpack(seed));
        _portrait.Introduce(nationality, name);
        SetActiveTab(FaceOptions.Tabs[0]);
    }

    private void SetActiveTab(FaceOptions tab)
    {
        (_tab, _scroll.Offset) = (tab, Vector2.Zero);
        // The face stays the same; wearing it again redraws the marks and previews for the new
        // tab.
        Wear(Face);
    }

    private void Wear(AvatarSeed face)
    {
        Face = face;
        Dress(_portrait.Face, face);
        // Counts depend on the face, so this runs after every change: a switch of gender can leave
        // the beard tab without choices and disable it.
        foreach (var (tab, tile) in FaceOptions.Tabs.Zip(_tabs))
        {
            (tile.Active, tile.Enabled) = (_player is null || !tab.StaffOnly, tab.Count(face) > 0);
            tile.SetQuietly(tab == _tab);
        }
        Mark(_skinColours, face.SkinColor);
        Mark(_hairColours, face.HairColor);
        ShowChoices();
    }

    /// <summary>A preview is made once, and serves every tab.</summary>
    private void ShowChoices()
    {
        var (count, worn) = (_tab.Count(Face), _tab.Worn(Face));
        // New tiles take the next free index as their number, which keeps number and index equal.
        while (_previews.Count < count)
            AddPreview(_previews.Count);
        _grid.Columns = count > 8 ? 8 : 4;
        _grid.CellHeight = count > 8 ? 80 : 166;
        foreach (var (number, (tile, avatar)) in _previews.Index())
        {
            // Surplus tiles are hidden and kept: after a tab with 16 choices, the two of the
            // gender tab leave 14 inactive.
            tile.Active = number < count;
            tile.SetQuietly(number == worn);
            if (tile.Active)
                Dress(avatar, _tab.With(Face, number));
        }
    }

    private void Dress(Avatar avatar, AvatarSeed face)
    {
        avatar.SetFromSeed(face.Pack());
        if (_player is not null)
            avatar.SetPlayerClothes(1, _player.GetKitColor(1), _player.GetKitColor(2));
    }

    private static void Mark(List<ChoiceTile> colours, int worn)
    {
        // A stored colour beyond the row is folded into it: 11 marks swatch 2 of nine.
        foreach (var (number, tile) in colours.Index())
            tile.SetQuietly(number == worn % colours.Count);
    }
}
