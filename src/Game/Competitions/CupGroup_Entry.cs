/*
 * Builds a card with a cup group's letter and its table; the caller's action receives the club of
 * a clicked row.
 */
namespace Pitchwright.Game;

/// <summary>The table of one group of a continental cup.</summary>
public sealed class CupGroup_Entry : Card
{
    /// <summary>
    /// Sets both the table's height, 36 + 4 × 34 = 172, and the number of entries a group needs
    /// before it is shown.
    /// </summary>
    private const int Clubs = 4;
    private const float RowHeight = 34;

    public CupGroup_Entry(int number, CupEntry[] group, Action<Club> pressed)
    {
        // Groups count from 0, so 0 becomes A and 11 becomes L.
        var name = Utils.StringFormat(ScriptLocalization.GroupOfCup, $"{(char)('A' + number)}");
        (Padding, Gap) = (new(6, 10, 6, 6), 0);
        // A group without exactly four entries is given as empty, which brings up the "not drawn
        // yet" term.
        Children =
        [
            new Caption { Text = Localization.Capitals(name), Padding = (10, 0), Colour = Theme.Text },
            new Table<LeagueEntry>(StandingColumns.All)
            {
                RowHeight = RowHeight,
                Height = 36 + Clubs * RowHeight,
                EmptyTerm = ScriptTerms.NotDrawnYet,
                Marked = entry => entry.Club == MyClub,
                Clicked = entry => pressed(entry.Club),
                Items = group.Length == Clubs ? LeagueEntry.Of(group) : [],
            },
        ];
    }
}
