/*
 * Builds the card of the name search, where both the submitted field and the search button lead to
 * OnSubmitPlayerSearch.
 */
namespace Pitchwright.Game;

public sealed partial class PlayerSearchPanel
{
    /// <summary>
    /// Set while BuildCard runs; FirstFocus, OnShow and the search rely on it, so the card must be
    /// built before they are used.
    /// </summary>
    private InputField _inputField = null!;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.PlayerSearch),
        new Column
        {
            Gap = Space.Row,
            Children =
            [
                _inputField = new InputField { Height = 46, FontSize = Letter.Lead, MaxLength = 24, Submitted = _ => OnSubmitPlayerSearch() },
                new TermLabel(ScriptTerms.TypePartOfName) { Colour = Theme.Quiet, Wrap = true },
            ],
        },
        Buttons(
            new PushButton { Term = ScriptTerms.Back, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.SEARCH, Icon = Icons.Search, Kind = ButtonKind.Filled, Clicked = OnSubmitPlayerSearch }),
    ];
}
