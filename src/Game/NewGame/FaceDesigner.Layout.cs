/*
 * Builds the tree of the face editor: the portrait and the die in one column, and the tabs, the
 * scrolling grid and the two rows of colours in a card. The tiles made here only hand a changed
 * face to Wear or a tab to SetActiveTab, which decide what is marked, enabled or shown. Previews
 * aren't built with the rest, but added when a tab needs more of them than there are.
 */
namespace Pitchwright.Game;

public sealed partial class FaceDesigner
{
    private const int Colours = 9;

    private readonly FloodlitBust _portrait = new() { Grow = 1 };
    private readonly Grid _grid = new() { Gap = 6 };
    private readonly ScrollView _scroll = new() { Grow = 1 };
    /// <summary>
    /// The pair at index 5 stands for choice 5 of whichever tab is open.
    /// </summary>
    private readonly List<(ChoiceTile Tile, Avatar Avatar)> _previews = [];
    private List<ChoiceTile> _tabs = [];
    private List<ChoiceTile> _skinColours = [];
    private List<ChoiceTile> _hairColours = [];

    protected override Element Build()
    {
        _scroll.Content = _grid;
        _tabs = [.. FaceOptions.Tabs.Select(tab => ChoiceTile.Tab(tab.Term, () => SetActiveTab(tab)))];
        // Face is read at the click and not here, so the colour goes onto the face worn at that
        // moment.
        _skinColours = Swatches(AvatarManager.GetSkinColor, colour => Face with { SkinColor = colour });
        _hairColours = Swatches(AvatarManager.GetHairColor, colour => Face with { HairColor = colour });
        var die = new PushButton { Term = ScriptTerms.Randomize, Icon = Icons.Die, Height = 48, FontSize = Letter.Lead, Clicked = RandomizeAvatar_Pressed };
        var mirror = new Column { Width = 380, Gap = Space.Card, Children = [_portrait, die] };
        var choices = new Card
        {
            Grow = 1,
            Gap = Space.Row + 2,
            Children =
            [
                new Row { Gap = 6, Firm = true, Children = _tabs },
                _scroll,
                ColourRow(ScriptTerms.Select_Skin_Colour, _skinColours),
                ColourRow(ScriptTerms.Select_Hair_Colour, _hairColours),
            ],
        };
        if (!Stage!.IsPortrait)
            return new Row { Gap = Space.Card, Children = [mirror, choices] };

        (mirror.Width, mirror.Height) = (null, 480);
        return new Column { Gap = Space.Card, Children = [mirror, choices] };
    }

    private static Row ColourRow(string term, List<ChoiceTile> swatches) =>
        new() { Gap = 6, Firm = true, Children = [new TermLabel(term) { Width = 90, Colour = Theme.Quiet }, .. swatches] };

    private List<ChoiceTile> Swatches(Func<int, Colour> colourOf, Func<int, AvatarSeed> with) =>
        [.. Enumerable.Range(0, Colours).Select(colour => new ChoiceTile
    {
        Grow = 1,
        Height = 36,
        Padding = 4,
        Clicked = () => Wear(with(colour)),
        Children = [new Element { Corners = Corner.Small, Background = colourOf(colour), CatchesPointer = false }],
    })];

    private void AddPreview(int number)
    {
        var avatar = new Avatar { Width = null, Height = null, Background = null };
        // Tab and face are looked up at the click as well: tile 3, first made for the faces, picks
        // hair style 3 once the hair tab is open.
        var tile = new ChoiceTile { Padding = 2, Clicked = () => Wear(_tab.With(Face, number)), Children = [avatar] };
        _previews.Add((tile, avatar));
        _grid.Add(tile);
    }
}
