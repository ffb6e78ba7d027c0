/*
 * Shows one tie as two rows of badge, name and scores. Everything is read from the KnockoutTie
 * once, in the constructor, so new results need a new entry. The tie stays readable, since
 * KnockoutDisplay asks it where its winner goes.
 */
namespace Pitchwright.Game;

/// <summary>One tie of a cup: both clubs, each with its goals.</summary>
public sealed class KnockoutEntry : Column
{
    public KnockoutEntry(KnockoutTie tie)
    {
        Tie = tie;
        (MinHeight, Padding, Corners, Border) = (54, (Space.Row, 3), Corner.Control, Theme.Edge);
        // A tie of the user's own club is lit; without a club, none is.
        Background = MyClub is { } club && tie.First.Involves(club) ? ClubTheme.Lit : Theme.Control.WithAlpha(0.7f);
        Children = [Side(tie.First._homeTeam, tie.GetScores(ofHost: true)), Side(tie.First._awayTeam, tie.GetScores(ofHost: false))];
    }

    public KnockoutTie Tie { get; }

    /// <summary>
    /// An undrawn side comes as null and still gets a full row, with question marks in a faint
    /// colour. Each score has a label of its own, so a tie without scores shows just the names.
    /// </summary>
    private static Row Side(Club? club, IEnumerable<string> scores)
    {
        var badge = new ClubBadge { Size = new(20) };
        badge.SetBadge(club);
        return new Row
        {
            Grow = 1,
            MinHeight = 24,
            Gap = 6,
            Align = Align.Centre,
            Children =
            [
                badge,
                new Label
                {
                    Text = club?.ClubName ?? "???",
                    Grow = 1,
                    FontSize = 13,
                    Fit = true,
                    SmallestFontSize = 11,
                    Colour = club is null ? Theme.Faint : Theme.Text,
                },
                .. scores.Select(score => new Label { Text = score, MinWidth = 14, Firm = true, Weight = FontWeight.Bold, TextAlign = Align.End }),
            ],
        };
    }
}
