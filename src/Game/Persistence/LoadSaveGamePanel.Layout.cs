/*
 * Builds the start screen in two parts. Build gives the frame, which is the backdrop, the logo and
 * an empty column at the bottom; Refresh fills that column with whatever Contents returns.
 * Contents reads _latest, _earlier and _notice, which Show sets before it brings the panel in.
 * Choices leave through callbacks such as LoadChosen, which are looked up at the click and so may
 * be set after the elements exist.
 */
using static Pitchwright.Game.SaveLooks;

namespace Pitchwright.Game;

public sealed partial class LoadSaveGamePanel
{
    private readonly Floodlights _night = new();
    /// <summary>
    /// Empty until Refresh assigns its children. It is a field because Refresh and the slate also
    /// switch its Interactable.
    /// </summary>
    private readonly Column _page = new() { Place = Place.Bottom, Padding = (32, 28), Gap = Space.Card };

    protected override Element Build() => new Element
    {
        Children =
        [
            _night,
            new Element { Place = Place.Bottom, Height = 260, Background = Fill.Down(Theme.Ink.WithAlpha(0), Theme.Ink.WithAlpha(0.85f)) },
            new Row
            {
                Place = Place.Top,
                Padding = (32, Stage!.IsPortrait ? 150 : 70),
                Gap = 24,
                Align = Align.Centre,
                Justify = Align.Centre,
                Children =
                [
                    new Image { Sprite = Logo.Mark, Size = new(88) },
                    new Image { Sprite = AvatarManager.Instance.GetWordmark(), Size = new(520, 64) },
                ],
            },
            _page,
        ],
    };

    /// <summary>Where nothing was ever saved, only the shared folder is worth another look, and its slate offers that.</summary>
    private bool OffersLookAgain => _notice is not null || _latest is null && CloudServiceManager.Instance.Folder is null;

    /// <summary>
    /// Makes the blocks from new elements at each call; what has to outlast a refresh belongs in a
    /// field, as _night and _page do.
    /// </summary>
    private IReadOnlyList<Element> Contents()
    {
        // Without a save, a manifest or a first colour the pattern fails, and the backdrop keeps
        // the colours it had, because nothing resets them.
        if (_latest?.Manifest is { Color1.Length: > 0 } career)
            _night.SetColours((Utils.HexToColor(career.Color1), Utils.HexToColor(career.Color2)));
        // A notice stands above the newest save. Either may be absent, and with neither the column
        // starts out empty.
        var middle = new Column
        {
            Gap = Space.Card,
            Children = [.. _notice is null ? [] : new[] { Notice(_notice) }, .. _latest is null ? [] : new[] { Latest(_latest) }],
        };
        var earlier = new Column { Gap = Space.Card, Children = _earlier.Count > 0 ? [EarlierSaves()] : [] };
        var others = OtherWays();
        // With no newest save the slate takes the middle; otherwise it joins the earlier saves.
        // Without a shared folder there is no slate, and where there is no save either,
        // OffersLookAgain puts a button among the other ways instead.
        if (CloudServiceManager.Instance.Folder is not null)
            PlaceSlate(_latest is null ? middle : earlier);
        // Upright, the blocks are stacked and get no fixed width.
        if (Stage!.IsPortrait)
            return [middle, earlier, others];
        (earlier.Width, middle.Width, others.Width) = (310, 568, 310);
        // Side by side the blocks take 310 + 568 + 310 = 1188, plus two gaps. The left column is
        // kept even when it is empty: being as wide as the right one, it holds the middle block in
        // the centre.
        return [new Row { Gap = Space.Card, Align = Align.End, Justify = Align.Centre, Children = [earlier, middle, others] }];
    }

    /// <summary>It stands above the earlier saves; on a computer without any save it is what the user came for.</summary>
    private void PlaceSlate(Column column)
    {
        // With no newest save the index is the number of children, so the slate follows a notice
        // if there is one; otherwise index 0 puts it on top. The slate can switch the whole page
        // off through EnableButtons, and Refresh switches it on again.
        var slate = new CloudSlate(_store, _latest) { LoadChosen = copy => CopyChosen?.Invoke(copy), EnableButtons = usable => _page.Interactable = usable };
        column.Insert(_latest is null ? column.Children.Count : 0, slate);
    }

    /// <summary>
    /// No gap is needed between the rows, since each brings its own vertical padding.
    /// </summary>
    private Card EarlierSaves() => new() { Title = ScriptTerms.EarlierSaves, Background = Solid, Gap = 0, Children = [.. _earlier.Select(Earlier)] };

    /// <summary>
    /// OffersLookAgain is asked while the list is made, so a change in the notice or the folder
    /// shows only after the next Refresh.
    /// </summary>
    private Column OtherWays() => new()
    {
        Gap = Space.Row,
        Children =
        [
            Way(Icons.Plus, ScriptTerms.NewCareer, () => NewGameChosen?.Invoke()),
            .. OffersLookAgain ? [Way(Icons.Search, ScriptTerms.LookAgain, () => LookAgainChosen?.Invoke())] : Array.Empty<Element>(),
            Way(Icons.Settings, ScriptTerms.Settings, PanelManager.Open<SettingsPanel>),
            Way(Icons.Exit, ScriptTerms.Quit_Game, () => Stage!.Device.Quit()),
        ],
    };

    /// <summary>
    /// The icon and the label lie inside the click area, so the whole bar answers to a click and
    /// not just its text.
    /// </summary>
    private static ClickArea Way(Sprite icon, string term, Action go) => new()
    {
        Height = 46,
        Padding = (16, 0),
        Background = Solid,
        Border = Theme.Edge,
        Clicked = go,
        Children =
        [
            new Row
            {
                Gap = 12,
                Align = Align.Centre,
                Children =
                [
                    new Image { Sprite = icon, Size = new(20), Tint = Theme.Quiet },
                    new TermLabel(term) { FontSize = Letter.Lead, Weight = FontWeight.Medium },
                ],
            },
        ],
    };

    /// <summary>
    /// The background is 88% page and 12% warning colour. The label grows and wraps, so a long
    /// notice runs on to further lines beside the icon.
    /// </summary>
    private static Row Notice(string text) => new()
    {
        Padding = Space.Card,
        Gap = Space.Card,
        Align = Align.Centre,
        Corners = Corner.Card,
        Background = Colour.Lerp(Theme.Page, Theme.Middling, 0.12f),
        Border = Theme.Middling.WithAlpha(0.5f),
        Children =
        [
            new Image { Sprite = Icons.Warning, Size = new(24), Tint = Theme.Middling },
            new Label { Text = text, Wrap = true, Grow = 1 },
        ],
    };

    /// <summary>
    /// The button goes through OnLoadLocalSave, which loads _latest and not the slot given here.
    /// The two agree because Contents passes nothing but _latest; a card for another save would
    /// need its own click.
    /// </summary>
    private Row Latest(SaveSlot slot) => new()
    {
        Padding = 18,
        Gap = Space.Page,
        Align = Align.Centre,
        Corners = Corner.Card,
        Background = Glow(slot),
        Border = Colour.White.WithAlpha(0.26f),
        Children =
        [
            Badge(slot, 140),
            new Column
            {
                Grow = 1,
                Gap = 2,
                Children =
                [
                    new Label { Text = NameOf(slot), FontSize = 32, Weight = FontWeight.Black, Fit = true },
                    new Label { Text = DateOf(slot), FontSize = Letter.Lead, Weight = FontWeight.Medium },
                    new Label { Text = Under(slot), Colour = Theme.Text.WithAlpha(0.75f), Padding = new(0, 0, 0, Space.Row) },
                    new PushButton
                    {
                        Term = ScriptTerms.Continue,
                        Icon = Icons.Advance,
                        Kind = ButtonKind.Filled,
                        Height = 50,
                        FontSize = Letter.Title,
                        Clicked = OnLoadLocalSave,
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// Here the click carries its own slot, so each row loads the save it shows.
    /// </summary>
    private ClickArea Earlier(SaveSlot slot) => new()
    {
        Padding = (0, Space.Row),
        Clicked = () => LoadChosen?.Invoke(slot),
        Children =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Children =
                [
                    Badge(slot, 38),
                    new Column
                    {
                        Grow = 1,
                        Children =
                        [
                            new Label { Text = DateOf(slot), Weight = FontWeight.Medium },
                            new Label { Text = Beside(slot), Colour = Theme.Quiet, FontSize = Letter.Small },
                        ],
                    },
                    new Image { Sprite = Icons.Forward, Size = new(16), Tint = Theme.Faint },
                ],
            },
        ],
    };

    /// <summary>
    /// Upright there is room for the time of saving; in the 310 wide column the name stands alone.
    /// The choice is made when the row is built, so a turned screen needs a Refresh to show it.
    /// </summary>
    private string Beside(SaveSlot slot) => Stage!.IsPortrait ? $"{NameOf(slot)} · {SavedAt(slot)}" : NameOf(slot);

    /// <summary>
    /// Empty parts are dropped before joining, so a save without a manager shows just the time of
    /// saving and no leading dot.
    /// </summary>
    private static string Under(SaveSlot slot) =>
        string.Join(" · ", new[] { SaveLooks.ManagerOf(slot), SavedAt(slot) }.Where(text => !string.IsNullOrEmpty(text)));
}
