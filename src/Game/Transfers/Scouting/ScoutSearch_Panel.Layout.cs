/*
 * Lays out the search form: the scout's line, three choices and two buttons. BuildCard creates the
 * fields, OnShow then fills the scout's line, and SearchClicked reads the choices. Nothing is sent
 * to the market before the user submits, so Back can simply dismiss the form.
 */
namespace Pitchwright.Game;

public sealed partial class ScoutSearch_Panel
{
    private PersonLine _scout = null!;
    /// <summary>
    /// The market looks up a running search by this position alone, whatever ages or contract were
    /// chosen.
    /// </summary>
    private Choice<PlayingPosition> _position = null!;
    private Choice<ScoutAges> _ages = null!;
    private Choice<bool> _forLoan = null!;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.Create_Player_Search),
        new Card { Padding = 6, Children = [_scout = new PersonLine()] },
        new Column
        {
            Gap = Space.Card,
            Children =
            [
                _position = new(ScriptTerms.Position, FilterOptions.ScoutPositions),
                _ages = new(ScriptTerms.What_type_of_player_Established_Potential_etc, FilterOptions.ScoutAgeBands),
                _forLoan = new(ScriptTerms.What_type_of_contract_are_you_interested_in, FilterOptions.ForLoan),
            ],
        },
        Buttons(
            new PushButton { Term = ScriptTerms.Back, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.Submit_Player_Search_Details, Icon = Icons.Scout, Kind = ButtonKind.Filled, Clicked = SearchClicked }),
    ];
}
