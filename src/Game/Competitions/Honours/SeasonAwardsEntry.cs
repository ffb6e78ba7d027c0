/*
 * Builds a finished card for one award, from top to bottom: trophy, name with badge, winner, then
 * a small column for each honour. Everything is set in the constructor, so another award needs a
 * new card.
 */
namespace Pitchwright.Game;

/// <summary>One card of the ceremony: the trophy, who won it, and a league's best.</summary>
public sealed class SeasonAwardsEntry : Column
{
    public SeasonAwardsEntry(Award award)
    {
        (Grow, MaxWidth, Padding, Gap, Corners) = (1, 340, Space.Card, 5, Corner.Card);
        (Background, Border) = (Fill.Down(Theme.Page.WithAlpha(0.9f), Theme.Ink.WithAlpha(0.94f)), Theme.Coins.WithAlpha(0.35f));
        // An award without a competition id gets an empty array, which the spread below turns into
        // no badge at all, leaving the name centred alone.
        Element[] badge = award.CompetitionID is { } id ? [CompetitionBadge.Of(id)] : [];
        Children =
        [
            new TrophyPicture(award.CompetitionID) { Grow = 1 },
            new Row { Gap = 6, Firm = true, Align = Align.Centre, Justify = Align.Centre, Children = [.. badge, Words(award.Name, Letter.Body, Theme.Text)] },
            Words(award.Winner, Letter.Title, Theme.Coins),
            .. award.Honours.Select(honour => new Column
            {
                Firm = true,
                Children = [new Caption(honour.Term) { FontSize = 10, TextAlign = Align.Centre }, Words(honour.Holder, 13, Theme.Text)],
            }),
        ];
    }

    /// <summary>
    /// An empty text becomes a dash, so a missing winner still holds its line. Sizes from
    /// Letter.Title up are bold; an honour's holder, at 13, shrinks no further than 10 to fit.
    /// </summary>
    private static Label Words(string text, float size, Colour colour) => new()
    {
        Text = text.Length > 0 ? text : "-",
        FontSize = size,
        Colour = colour,
        Weight = size >= Letter.Title ? FontWeight.Bold : FontWeight.Medium,
        TextAlign = Align.Centre,
        Fit = true,
        SmallestFontSize = 10,
    };
}
