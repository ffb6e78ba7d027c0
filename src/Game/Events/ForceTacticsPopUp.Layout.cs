/*
 * Builds the card on which the user puts together tactics for a member of his staff. The three
 * dropdowns hold the proposal themselves: OnAccept casts their indexes to enum values, and OnShow
 * looks up the member's present tactics in the same options. A new formation redraws the pitch
 * through ShowFormation.
 */
namespace Pitchwright.Game;

public sealed partial class ForceTacticsPopUp
{
    private readonly PersonLine _listener = new() { Padding = 0 };
    private readonly Pitch _pitch = new() { Grow = 1, Margin = 18, Slant = 0.25f };
    /// <summary>
    /// Option n is the text of FormationID n, so the index can be cast back. Count marks the end
    /// and is not offered.
    /// </summary>
    private readonly Dropdown formation = new()
    {
        Options = [.. Enumerable.Range(0, (int)FormationID.Count).Select(id => Utils.GetFormationString((FormationID)id))],
    };
    /// <summary>
    /// Has to follow the order of Mentality, which is cast from the index and also used as one.
    /// </summary>
    private readonly Dropdown inPosMentality = new() { Options = [ScriptLocalization.Cautious, ScriptLocalization.Balanced, ScriptLocalization.Attacking] };
    /// <summary>
    /// Has to follow the order of DefensiveTactic in the same way.
    /// </summary>
    private readonly Dropdown outPosMentality = new()
    {
        Options = [ScriptLocalization.Low_Pressing, ScriptLocalization.PressingBalanced, ScriptLocalization.High_Pressing],
    };

    protected override float CardWidth => 680;

    protected override IReadOnlyList<Element> BuildCard()
    {
        // The formation alone has a handler, as it alone changes the pitch; the other two are read
        // on accepting.
        formation.Changed = _ => ShowFormation();
        var choices = new Column
        {
            Width = 230,
            Justify = Align.Fill,
            Children =
            [
                Choice(ScriptTerms.Formation, formation),
                Choice(ScriptTerms.In_Possession, inPosMentality),
                Choice(ScriptTerms.Out_of_Possession, outPosMentality),
            ],
        };
        return
        [
            Heading(ScriptTerms.Suggest_Tactics),
            _listener,
            new Row { Height = 260, Gap = Space.Page, Children = [_pitch, choices] },
            Buttons(
                new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, MinWidth = 110, Clicked = Dismiss },
                new PushButton { Term = ScriptTerms.TacticsTellHim, Kind = ButtonKind.Filled, Deliberate = true, MinWidth = 160, Clicked = OnAccept }),
        ];
    }

    private static Column Choice(string term, Dropdown options) => new() { Gap = 6, Children = [new Caption(term), options] };

    /// <summary>
    /// Corners of 10 on a size of 20 make a disc. ShowFormation needs a new one for each of the
    /// eleven positions.
    /// </summary>
    private static Element Marker() => new() { Size = new(20), Corners = 10, Background = Theme.Text, Border = ClubTheme.Accent, BorderWidth = 2 };
}
