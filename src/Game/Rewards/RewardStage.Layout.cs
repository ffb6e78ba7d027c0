/*
 * Builds the reward stage: floodlights, podium, prize, words, the claim button and the balance in
 * the corner. Build runs the layout once and leaves the contents open; OnShow sets the podium,
 * badge and balance, and a subclass gives the prize and the words through Present.
 */
namespace Pitchwright.Game;

public abstract partial class RewardStage
{
    private readonly Floodlights _floodlights = new();
    /// <summary>
    /// Podium, badge and prize are placed by hand within the stage of 680 by 720, so they have to
    /// be moved together. The prize's foot, 278 above the bottom, is 442 below the top, which is 36
    /// below the podium's upper edge at 406.
    /// </summary>
    private readonly Image _podium = new() { Place = Place.TopCentre, Size = new(304, 96), AnchoredPosition = new(0, -406) };
    private readonly ClubBadge _clubBadge = new() { Place = Place.TopCentre, Size = new(42, 46), AnchoredPosition = new(0, -451) };
    /// <summary>
    /// Has no size until Present works out the width from the picture's proportions.
    /// </summary>
    private readonly Image _prize = new() { Place = Place.BottomCentre, AnchoredPosition = new(0, 278) };
    private readonly Label _headline = new() { Height = 72, FontSize = 64, Weight = FontWeight.Black, Colour = Colour.Rgb(0xFFDF7E) };
    private readonly Label _line = new() { Height = 38, FontSize = Letter.Headline, Weight = FontWeight.Medium };

    protected CoinPrice Balance { get; } = new();

    /// <summary>
    /// Has no term yet; the subclass sets it, as RewardsPopUp does in OnShow.
    /// </summary>
    protected PushButton Claim { get; } = new() { Kind = ButtonKind.Filled, FontSize = Letter.Title, Width = 280, Height = 56, AlignSelf = Align.Centre };

    protected override Element Build()
    {
        // OnClaimReward is abstract, so the press, like the back key, runs the subclass's claim.
        Claim.Clicked = OnClaimReward;
        foreach (var words in (Label[])[_headline, _line])
            (words.TextAlign, words.Fit, words.SmallestFontSize, words.LineHeight) = (Align.Centre, true, Letter.Lead, 1.1f);
        return new Element
        {
            Children =
            [
                _floodlights,
                new Celebration(),
                new Element
                {
                    Place = Place.Centre,
                    Size = new(680, 720),
                    Children =
                    [
                        _podium,
                        _clubBadge,
                        _prize,
                        new Column { Place = Place.Bottom, Padding = new(0, 0, 0, 26), Children = [_headline, _line, new Element { Height = 16 }, Claim] },
                    ],
                },
                new Pill { Place = Place.TopRight, AnchoredPosition = new(-Space.Page, -12), Background = Theme.Page, Children = [Balance] },
            ],
        };
    }

    protected override TransitionManager MakeTransitions() => new()
    {
        BringIn = [Transition.Fade(0, 1, 0.18f)],
        Dismiss = [Transition.Fade(1, 0, 0.1f)],
        m_unscaledTime = true,
    };
}
