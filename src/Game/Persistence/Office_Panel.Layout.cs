/*
 * Lays out the office: a card with club, date, player, coins and reputation above the save button,
 * and below it a grid of further ways. Build only places the four fields; OnShow fills them each
 * time the panel is shown, so a change made meanwhile appears at the next showing. Save and exit
 * goes through SaveAndLeave, which stays in the game when the save fails.
 */
namespace Pitchwright.Game;

public sealed partial class Office_Panel
{
    /// <summary>
    /// Close to the shape SaveLooks gives a badge, whose width is 0.91 of its height: 80 × 0.91 =
    /// 72.8.
    /// </summary>
    private readonly ClubBadge _badge = new() { Size = new(73, 80) };
    /// <summary>
    /// Shows a set text in place of the name when the player has no club.
    /// </summary>
    private readonly Label _club = new() { FontSize = Letter.Headline, Weight = FontWeight.Bold, Fit = true };
    private readonly Label _date = new() { FontSize = Letter.Lead, Colour = Theme.Quiet };
    /// <summary>
    /// Holds the number alone, as its caption is a separate label. OnShow casts the value to int,
    /// so a fraction would be dropped: 41.9 would read 41.
    /// </summary>
    private readonly Label _reputation = new() { Weight = FontWeight.Bold };

    /// <summary>
    /// Six buttons in three columns make two rows; a seventh would begin a third.
    /// </summary>
    protected override Element Build() => new Column
    {
        Place = Place.Centre,
        Width = 620,
        Gap = Space.Card,
        Children =
        [
            new Card
            {
                // The avatar, the user's name and the coins are given no values by this panel, so
                // a change to what they show belongs in their own types.
                Padding = Space.Page,
                Gap = Space.Page,
                Children =
                [
                    new Row { Gap = Space.Page, Align = Align.Centre, Children = [_badge, new Column { Grow = 1, Gap = Space.Tight, Children = [_club, _date] }] },
                    new Row
                    {
                        Gap = Space.Card,
                        Align = Align.Centre,
                        Children =
                        [
                            new UserAvatar(),
                            new UserName { Grow = 1, Weight = FontWeight.Medium },
                            new Image { Sprite = Icons.Coin, Size = new(18), Tint = Theme.Coins },
                            new CurrencyDisplay { Weight = FontWeight.Bold },
                            new TermLabel(ScriptTerms.Reputation) { Colour = Theme.Quiet },
                            _reputation,
                        ],
                    },
                    new PushButton { Term = ScriptTerms.Save_Game, Icon = Icons.Save, Kind = ButtonKind.Filled, Height = 52, FontSize = Letter.Lead, Clicked = () => PanelManager.Instance.DoNotifiedSave() },
                ],
            },
            new Grid
            {
                Columns = 3,
                Gap = Space.Row,
                Children =
                [
                    new PushButton { Term = ScriptTerms.Options, Icon = Icons.Menu, Clicked = PanelManager.Open<OptionsPanel> },
                    new PushButton { Term = ScriptTerms.Settings, Icon = Icons.Settings, Clicked = PanelManager.Open<SettingsPanel> },
                    new PushButton { Term = ScriptTerms.Help_Support, Icon = Icons.Help, Clicked = PanelManager.Open<HelpPanel> },
                    new PushButton { Term = ScriptTerms.Orientation, Kind = ButtonKind.Quiet, Clicked = Orientation.ChangeOrientation },
                    new PushButton { Term = ScriptTerms.ChooseAnotherSave, Kind = ButtonKind.Quiet, Clicked = () => LoadingScene.Load(SceneID.Startup) },
                    new PushButton { Term = ScriptTerms.Save_And_Exit_Game, Kind = ButtonKind.Quiet, Clicked = SaveAndLeave },
                ],
            },
        ],
    };
}
