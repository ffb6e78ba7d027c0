namespace Pitchwright.Game;

/// <summary>The user's eleven against the opponent's, line by line.</summary>
public sealed class SideComparison : Card
{
    private readonly TeamSheet _sheet;
    private readonly RatingChip _activeSquadOverall = Overall();
    private readonly RatingChip _activeOppSquadOverall = Overall();
    private readonly (DuelRow Row, Func<MatchSquad, float> Rating)[] _lines;

    public SideComparison(TeamSheet sheet, bool atHome)
    {
        (_sheet, Gap, Firm, Padding) = (sheet, 3, true, (Space.Card, 12));
        Background = Fill.Across(MatchKits.ShadeOf(atHome).WithAlpha(0.3f), MatchKits.ShadeOf(!atHome).WithAlpha(0.3f));
        _lines =
        [
            (Line(ScriptTerms.Defence), squad => squad.GetDefensiveRating(false, true)),
            (Line(ScriptTerms.Midfield), squad => squad.GetMidRating(false, true)),
            (Line(ScriptTerms.Attack), squad => squad.GetOffenseRating(false, true)),
            (Line(ScriptTerms.Fitness), squad => squad.GetFitnessRating()),
        ];
        var overall = new TermLabel(ScriptTerms.Overall_Rating) { Grow = 1, Colour = Theme.Quiet, TextAlign = Align.Centre };
        Children =
        [
            new Row
            {
                Gap = 10,
                Align = Align.Centre,
                Children = [Badge(sheet.Club), _activeSquadOverall, overall, _activeOppSquadOverall, Badge(sheet.Opponent)],
            },
            new Row { Gap = Space.Row, Children = [NameOf(sheet.Club, Align.Start), NameOf(sheet.Opponent, Align.End)] },
            .. _lines.Select(line => line.Row),
        ];

        DuelRow Line(string term) => new(term, atHome, nameWidth: 64) { NumberWidth = 28 };
    }

    public void Show()
    {
        Show(_activeSquadOverall, _sheet.Squad);
        Show(_activeOppSquadOverall, _sheet.OpponentsSquad);
        foreach (var (row, rating) in _lines)
            row.Show((int)rating(_sheet.Squad), (int)rating(_sheet.OpponentsSquad), whole: 100);
    }

    private static void Show(RatingChip chip, MatchSquad squad)
    {
        if (TeamSheet.Overall(squad) is { } overall)
            chip.Rating = overall;
        else
            chip.Show("-", Theme.Faint);
    }

    private static RatingChip Overall() => new() { Size = new(44, 36), FontSize = 24, Corners = Corner.Control };

    private static Label NameOf(Club club, Align align) => new() { Text = club.ClubName, Grow = 1, Weight = FontWeight.Bold, TextAlign = align, Fit = true };

    private static ClubBadge Badge(Club club)
    {
        var badge = new ClubBadge { Size = new(48) };
        badge.SetBadge(club);
        return badge;
    }
}
