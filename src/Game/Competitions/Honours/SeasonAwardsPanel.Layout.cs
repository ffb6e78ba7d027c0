/*
 * Sets the stage for the awards: a heading, the cards in the middle and a podium with presenter,
 * speech and buttons. Build makes the speech first, because the podium and the Audience around the
 * whole page both need it. ShowCards replaces the middle for each page, while the rest stays. When
 * the speech ends, SpeechFinished brings the buttons back.
 */
namespace Pitchwright.Game;

public sealed partial class SeasonAwardsPanel
{
    private readonly Label _headline = new() { Grow = 1, FontSize = Letter.Headline, Weight = FontWeight.Black, Colour = Theme.Coins };
    private readonly Label _count = new() { Colour = Theme.Quiet, FontSize = Letter.Lead };
    private readonly Column _competitions = new() { Grow = 1, Gap = Space.Card, Justify = Align.Centre, Padding = (Space.Page, 0) };
    private readonly Avatar _presenterAvatar = new() { Shoulders = true, Size = new(160, 170), AlignSelf = Align.End };
    private readonly Column _buttons = new() { Gap = Space.Row, Justify = Align.Centre };
    /// <summary>
    /// Made in Build, as its font size depends on the stage's orientation; ShowPage needs it.
    /// </summary>
    private SpokenText _speechText = null!;

    protected override Element Build()
    {
        _speechText = new SpokenText
        {
            Speaker = _presenterAvatar,
            Finished = SpeechFinished,
            Grow = 1,
            FontSize = Stage!.IsPortrait ? Letter.Lead : Letter.Title,
        };
        // Next goes on by one page and closes after the last; Skip closes the whole ceremony at
        // once.
        _buttons.Children =
        [
            new PushButton { Term = ScriptTerms.Next, Icon = Icons.Forward, Kind = ButtonKind.Filled, Height = 50, FontSize = Letter.Lead, Clicked = OnNext },
            new PushButton { Term = ScriptTerms.Skip, Kind = ButtonKind.Quiet, Clicked = Dismiss },
        ];
        // The buttons sit inside an element with a fixed width of 170, which keeps its room while
        // they are hidden, so the speech doesn't change width when they appear.
        var podium = new Row
        {
            Height = 170,
            Firm = true,
            Gap = Space.Page,
            Padding = (Space.Page, 0),
            Background = Fill.Down(Theme.Ink.WithAlpha(0), Theme.Ink),
            Children = [_presenterAvatar, _speechText, new Element { Width = 170, Children = [_buttons] }],
        };
        var heading = new Row { Firm = true, Padding = (Space.Page, Space.Card), Children = [_headline, _count] };
        return new Audience(_speechText) { Children = [new Floodlights { Dim = 0.6f }, new Column { Children = [heading, _competitions, podium] }] };
    }

    protected override TransitionManager MakeTransitions() => new()
    {
        BringIn = [Transition.Fade(0, 1, 0.18f)],
        Dismiss = [Transition.Fade(1, 0, 0.1f)],
        m_unscaledTime = true,
    };

    /// <summary>
    /// Portrait puts two cards in a row, so five awards make rows of 2, 2 and 1; otherwise they
    /// share a single row. Max guards against an empty list, because Chunk throws on a size of 0.
    /// </summary>
    private void ShowCards(List<Award> awards) => _competitions.Children =
    [
        .. awards.Chunk(Stage!.IsPortrait ? 2 : Math.Max(1, awards.Count)).Select(some => new Row
        {
            Grow = 1,
            MaxHeight = 480,
            Gap = Space.Card,
            Justify = Align.Centre,
            Children = [.. some.Select(award => new SeasonAwardsEntry(award))],
        }),
    ];

    /// <summary>A click anywhere finishes the presenter's sentence.</summary>
    private sealed class Audience(SpokenText speech) : Element
    {
        /// <summary>
        /// Lets the surrounding element itself take clicks, beyond those on its children.
        /// </summary>
        protected override bool AnswersPointer => true;

        protected override bool OnPress(PointerEvent pointer) => true;

        protected override void OnClick(PointerEvent pointer) => speech.Finish();
    }
}
