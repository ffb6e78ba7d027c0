/*
 * Shows a fixed number of table lines for one league. The constructor makes the lines once;
 * RefreshPanel settles which league is meant, reads its table and hands each line a rank and a
 * club. A line without a club hides itself, so a short or missing table needs no other handling.
 */
namespace Pitchwright.Game;

/// <summary>The top of a league's table; the last line is the user's club if that stands further down.</summary>
public sealed class LeagueSnapshotPanel : HomeTile
{
    private readonly Line[] _rows;

    public LeagueSnapshotPanel(int rows = 6)
    {
        _rows = [.. Enumerable.Range(0, rows).Select(_ => new Line())];
        Card.Gap = 0;
        Card.Children = _rows;
    }

    /// <summary>Without a country or a tier it is the user's own league.</summary>
    public void RefreshPanel(Country country = Country.Max, int tier = 0)
    {
        // Either default replaces both values: a country given without a tier also falls back to
        // the home country. Without a club the tier is 1.
        if (country == Country.Max || tier < 1)
            (country, tier) = (CompetitionManager.HomeCountry, MyClub?.GetTier() ?? 1);

        var count = CompetitionManager.Instance.GetLeagueCountForCountry(country);
        // A tier beyond the country's leagues becomes 1: tier 5 of 3 shows the top league.
        var league = count < 1 ? null : CompetitionManager.Instance.GetLeague(country, tier > count ? 1 : tier);
        var table = league?.GetLeagueTable() ?? [];
        Card.TitleText = league?.Name() ?? ScriptLocalization.LeagueNone;
        // Stays -1 if there is no club or it plays elsewhere, and Math.Max below then ignores it.
        var ours = MyClub is { } club ? table.IndexOf(club) : -1;
        for (var i = 0; i < _rows.Length; i++)
        {
            // With six rows, a club at index 11 takes the last row as rank 12. At index 2 it
            // already has its own row, and the last one keeps index 5.
            var place = i == _rows.Length - 1 ? Math.Max(i, ours) : i;
            _rows[i].Show(place + 1, table.ElementAtOrDefault(place));
        }
    }

    private sealed class Line : Row
    {
        private readonly Label _rank = new() { Width = 18, Colour = Theme.Quiet, TextAlign = Align.End };
        private readonly ClubCell _club = new() { Grow = 1 };
        private readonly Label _played = new() { Width = 40, Colour = Theme.Quiet, TextAlign = Align.End };
        private readonly Label _points = new() { Width = 48, Weight = FontWeight.Bold, TextAlign = Align.End };

        public Line()
        {
            (Grow, Gap, Align, Padding, Corners) = (1, Space.Row, Align.Centre, (6, 0), Corner.Small);
            Children = [_rank, _club, _played, _points];
        }

        public void Show(int rank, Club? club)
        {
            // A hidden line keeps its old texts; they are written again before it is next seen.
            Active = club is not null;
            if (club is null)
                return;

            _club.Show(club, club == MyClub);
            Background = club == MyClub ? ClubTheme.Lit : null;
            (_rank.Text, _played.Text, _points.Text) =
                (club.HasLeaguePlace ? $"{rank}" : "-", Utils.StringFormat(ScriptLocalization.PlayedInShort, club._leagueInfo.played),
                    Utils.StringFormat(ScriptLocalization.PointsInShort, club._leagueInfo.points));
        }
    }
}
