/*
 * Prints a short piece of the league table in the newspaper's style, with the user's club in a
 * tinted row. Everything is built in the constructor from the standings of that moment, so newer
 * results need a new PrintedTable. Head makes the line of titles and Entry one line for each club,
 * both from the labels of Title and Figure.
 */
namespace Pitchwright.Game;

/// <summary>The few places of the league around the user's club, as the paper prints them.</summary>
public sealed class PrintedTable : Column
{
    private const int Places = 6;

    public PrintedTable(float rowHeight)
    {
        Firm = true;
        // Without a club, or with one that is in no league, the table makes itself inactive and
        // gets no rows.
        if (MyClub is not { _currentLeague: { } league } ours)
        {
            Active = false;
            return;
        }
        var table = league.GetLeagueTable();
        // The window starts three places above the user's club and is pushed back inside the
        // table. In a league of 20, index 9 gives places 7 to 12, index 1 gives 1 to 6 and index
        // 19 gives 15 to 20. The inner Max keeps the upper bound from going below zero in a league
        // of fewer than six, where Clamp would throw.
        var first = Math.Clamp(table.IndexOf(ours) - Places / 2, 0, Math.Max(0, table.Count - Places));
        Children = [Head(league), .. table.Skip(first).Take(Places).Select((club, i) => Entry(club, first + i + 1, rowHeight))];
    }

    /// <summary>
    /// This row sets no gap, while Entry sets one of 4, so the figures here are 4 wider than those
    /// below: 22 for 18 and 30 for 26. Change the widths together or the columns drift apart.
    /// </summary>
    private static Row Head(League league) => new()
    {
        Height = 28,
        Padding = (6, 0),
        Background = Newsprint.Ink,
        Children =
        [
            Title(Localization.Capitals(league.Name()), Letter.Small, FontWeight.Bold, Newsprint.Paper),
            Figure(ScriptLocalization.Pl, 22, Newsprint.Paper, FontWeight.Bold, Letter.Small),
            Figure(Localization.Capitals(ScriptLocalization.Pts), 30, Newsprint.Paper, FontWeight.Bold, Letter.Small),
        ],
    };

    /// <summary>
    /// The row takes one less than the height and the rule below it takes that one, so an entry
    /// fills the height it was given.
    /// </summary>
    private static Column Entry(Club club, int place, float height)
    {
        var badge = new ClubBadge { Size = new(22), AlignSelf = Align.Centre };
        badge.SetBadge(club);
        var row = new Row
        {
            Height = height - 1,
            Padding = new(0, 0, 6, 0),
            Gap = 4,
            Background = club == MyClub ? ClubTheme.Accent.WithAlpha(0.2f) : null,
            Children =
            [
                Figure(club.HasLeaguePlace ? $"{place}" : "-", 18, Newsprint.Grey, FontWeight.Regular, Letter.Small),
                badge,
                Title(club.ClubName, 13, club == MyClub ? FontWeight.Bold : FontWeight.Regular, Newsprint.Ink),
                Figure($"{club._leagueInfo.played}", 18, Newsprint.Grey, FontWeight.Regular, Letter.Body),
                Figure($"{club._leagueInfo.points}", 26, Newsprint.Ink, FontWeight.Bold, Letter.Body),
            ],
        };
        return new Column { Children = [row, new Element { Height = 1, Background = Newsprint.Rule.WithAlpha(0.6f) }] };
    }

    private static Label Title(string text, float size, FontWeight weight, Colour colour)
    {
        var label = Newsprint.Type(text, size, weight, colour);
        (label.Grow, label.LineHeight) = (1, 1);
        return label;
    }

    private static Label Figure(string text, float width, Colour colour, FontWeight weight, float size) =>
        new() { Text = text, Width = width, Colour = colour, Weight = weight, FontSize = size, TextAlign = Align.End, Fit = true };
}
