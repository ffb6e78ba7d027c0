/*
 * Lists the players of both clubs after a match, with the star of each picked out. On a wide
 * screen both line-ups stand side by side, and Continue leaves at once. Upright there are two
 * pages: Continue first turns to the opponent, then leaves for the results.
 */
namespace Pitchwright.Game;

/// <summary>How everybody played: both clubs side by side; upright the user's first, then the opponent.</summary>
public sealed class EndGameStats_Panel(Fixture fixture) : BasePanel
{
    private readonly MatchHeader _header = new(fixture);
    private readonly Row _columns = new() { Gap = 12 };
    private int _page;

    public void Continue()
    {
        if (Stage!.IsPortrait && _page == 1)
            Turn(2, fixture.GetOpponent(MyClub!)!);
        else
            EndMatchPanel.Continue();
    }

    protected override Element Build() => new MatchPage(
        _header,
        _columns,
        voices: null,
        new PushButton { Term = ScriptTerms.Back, Kind = ButtonKind.Quiet, Clicked = GoToLastPanel },
        new PushButton { Term = ScriptTerms.Continue, Kind = ButtonKind.Filled, Clicked = Continue });

    protected override void OnShow()
    {
        _header.ShowResult();
        // Each showing starts again at page one, even if the second was open when the panel was
        // left.
        Turn(1, Stage!.IsPortrait ? [MyClub!] : [fixture._homeTeam!, fixture._awayTeam!]);
    }

    private static Card LineUpOf(Club club)
    {
        // The star is looked up per club, so each list can have its own highlighted row.
        club._squadController.GetLastMatchStarPlayer(out var star);
        var rows = new Column { Children = [.. MatchFacts.WhoPlayed(club).Select(player => new HTPlayerDisplay(player, player == star))] };
        return new() { Grow = 1, Padding = 12, Gap = Space.Tight, TitleText = club.ClubName, Children = [new ScrollView { Grow = 1, Content = rows }] };
    }

    /// <summary>
    /// Replaces the columns outright, and so builds the rows anew from the players' current
    /// figures.
    /// </summary>
    private void Turn(int page, params Club[] clubs) => (_page, _columns.Children) = (page, [.. clubs.Select(LineUpOf)]);
}
