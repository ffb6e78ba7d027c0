namespace Pitchwright.Game;

public sealed partial class LoadSaveGamePanel
{
    private readonly Column _page = new() { Place = Place.Centre, Width = 620, Gap = Space.Page };

    protected override Element Build() => _page;

    private IEnumerable<Element> Contents()
    {
        yield return new Row
        {
            Gap = Space.Card,
            Align = Align.Centre,
            Justify = Align.Centre,
            Children =
            [
                new Image { Sprite = Logo.Mark, Size = new(44) },
                new Label { Text = "Pitchwright", FontSize = Letter.Headline, Weight = FontWeight.Bold },
            ],
        };
        if (_notice is not null)
            yield return Notice(_notice);
        if (_latest is not null)
            yield return Latest(_latest);
        if (_earlier.Count > 0)
            yield return new Card { Title = ScriptTerms.EarlierSaves, Children = [.. _earlier.Select(Earlier)] };
        yield return new Row
        {
            Gap = Space.Row,
            Children =
            [
                new PushButton { Term = ScriptTerms.NewCareer, Kind = ButtonKind.Quiet, Grow = 1, Clicked = () => NewGameChosen?.Invoke() },
                new PushButton { Term = ScriptTerms.LookAgain, Kind = ButtonKind.Quiet, Grow = 1, Active = _latest is null || _notice is not null, Clicked = () => LookAgainChosen?.Invoke() },
                new PushButton { Term = ScriptTerms.Settings, Kind = ButtonKind.Quiet, Grow = 1, Clicked = PanelManager.Open<SettingsPanel> },
                new PushButton { Term = ScriptTerms.Quit_Game, Kind = ButtonKind.Quiet, Grow = 1, Clicked = () => Stage!.Device.Quit() },
            ],
        };
    }

    private static Row Notice(string text) => new()
    {
        Padding = Space.Card,
        Gap = Space.Card,
        Align = Align.Centre,
        Corners = Corner.Card,
        Background = Theme.Middling.WithAlpha(0.1f),
        Border = Theme.Middling.WithAlpha(0.5f),
        Children =
        [
            new Image { Sprite = Icons.Warning, Size = new(24), Tint = Theme.Middling },
            new Label { Text = text, Wrap = true, Grow = 1 },
        ],
    };

    private Column Latest(SaveSlot slot) => new()
    {
        Padding = Space.Page,
        Gap = Space.Page,
        Corners = Corner.Card,
        Background = Fill.Slanted(Colour.Lerp(ColourOf(slot), Theme.Page, 0.45f), Colour.Lerp(ColourOf(slot), Theme.Page, 0.92f)),
        Border = Theme.Edge,
        Children =
        [
            new Row
            {
                Gap = Space.Page,
                Align = Align.Centre,
                Children =
                [
                    Badge(slot, 88),
                    new Column
                    {
                        Grow = 1,
                        Gap = Space.Tight,
                        Children =
                        [
                            new Label { Text = NameOf(slot), FontSize = Letter.Headline, Weight = FontWeight.Bold, Fit = true },
                            new Label { Text = DateOf(slot), FontSize = Letter.Lead },
                            new Label { Text = Under(slot), Colour = Theme.Text.WithAlpha(0.7f) },
                        ],
                    },
                ],
            },
            new PushButton { Term = ScriptTerms.Continue, Kind = ButtonKind.Filled, Height = 52, FontSize = Letter.Lead, Clicked = OnLoadLocalSave },
        ],
    };

    private ClickArea Earlier(SaveSlot slot) => new()
    {
        Padding = (Space.Row, Space.Row),
        Clicked = () => LoadChosen?.Invoke(slot),
        Children =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Children =
                [
                    Badge(slot, 30),
                    new Column
                    {
                        Grow = 1,
                        Children =
                        [
                            new Label { Text = DateOf(slot), Weight = FontWeight.Medium },
                            new Label { Text = NameOf(slot), Colour = Theme.Quiet, FontSize = Letter.Small },
                        ],
                    },
                    new Label { Text = SavedAt(slot), Colour = Theme.Quiet },
                    new Image { Sprite = Icons.Forward, Size = new(16), Tint = Theme.Faint },
                ],
            },
        ],
    };

    private static string Under(SaveSlot slot) => string.Join(" · ", new[] { slot.Manifest?.Manager, SavedAt(slot) }.Where(text => !string.IsNullOrEmpty(text)));

    private static string NameOf(SaveSlot slot) => slot.Manifest is { Club.Length: > 0 } manifest ? manifest.Club : ScriptLocalization.WithoutClub;

    private static Image Badge(SaveSlot slot, float height) => new()
    {
        Size = new(height * 0.91f, height),
        Sprite = slot.Manifest is { Badge: >= 0 } career
            ? AvatarManager.Instance.Badge(career.Badge, Utils.HexToColor(career.Color1), Utils.HexToColor(career.Color2))
            : AvatarManager.Instance.NoBadge(),
    };

    private static Colour ColourOf(SaveSlot slot) => slot.Manifest is { Color1.Length: > 0 } career
        ? ClubTheme.Of(Utils.HexToColor(career.Color1), Utils.HexToColor(career.Color2))
        : Theme.Accent;
}
