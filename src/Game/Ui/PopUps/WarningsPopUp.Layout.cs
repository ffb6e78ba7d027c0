/*
 * Builds the warning card and fills it for each warning. BuildCard keeps the parts that change,
 * and ShowWarning calls Fill before it brings the card in, so the card has to be built by then.
 * Fill chooses between a face and a sign and shows the buttons that apply; these lead to
 * UpgradeTier and OnWarningBypass, while the okay button is there for any warning.
 */
namespace Pitchwright.Game;

public sealed partial class WarningsPopUp
{
    private Label titleText = null!;
    private Label bodyText = null!;
    private Image warningAvatar = null!;
    private Element _sign = null!;
    private PushButton upgradeTierBtn = null!;
    private PushButton bribeButton = null!;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new Row
        {
            Gap = Space.Page,
            Align = Align.Start,
            Children =
            [
                new Element
                {
                    // The face and the sign share this square, and Fill makes one of them active
                    // and the other not.
                    Size = new(84),
                    Background = Theme.Control,
                    Corners = Corner.Card,
                    Clips = true,
                    Children =
                    [
                        warningAvatar = new Image(),
                        _sign = new Image { Sprite = Icons.Warning, Tint = Theme.Middling, Place = Place.Centre, Size = new(40) },
                    ],
                },
                new Column
                {
                    Grow = 1,
                    Gap = Space.Row,
                    Children =
                    [
                        titleText = new Label { FontSize = Letter.Title, Weight = FontWeight.Bold, Wrap = true },
                        bodyText = new Label { FontSize = Letter.Lead, Colour = Theme.Quiet, Wrap = true, LineHeight = 1.4f },
                    ],
                },
            ],
        },
        Buttons(
            bribeButton = new PushButton { Term = ScriptTerms.SpeakToAgent, Clicked = OnWarningBypass },
            upgradeTierBtn = new PushButton { Term = ScriptTerms.Upgrade_Badge, Clicked = UpgradeTier },
            new PushButton { Term = ScriptTerms.ButtonOkay, Kind = ButtonKind.Filled, MinWidth = 110, Clicked = OnDismiss }),
    ];

    private void Fill(WarningEntry warning)
    {
        titleText.Text = warning.titleText;
        bodyText.Text = warning.messageText;
        // A seed of 0 is a face like any other; only negative ones, such as -1, bring up the sign.
        var hasFace = warning.avatarSeed >= 0;
        warningAvatar.Active = hasFace;
        _sign.Active = !hasFace;
        // Without a face the sprite of an earlier warning may remain, but its image is inactive.
        if (hasFace)
            warningAvatar.Sprite = AvatarManager.Instance.Face(warning.avatarSeed, warning.isPlayer ? ClubKit() : null);
        // Both buttons are set for each warning, hidden ones too; otherwise an offer from the
        // warning before would still stand here.
        upgradeTierBtn.Active = warning.willOfferTierUpgrade;
        // Matches the cases in OnWarningBypass, which needs a player or a staff member to find an
        // agent, and would otherwise merely dismiss.
        bribeButton.Active = warning.player is not null || warning.staff is not null;
    }

    /// <summary>
    /// Gives a player the two colours of the career's club, or no kit while there is no club.
    /// </summary>
    private static KitLook? ClubKit() =>
        Career.Club is { } club ? new KitLook(1, Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2)) : null;
}
