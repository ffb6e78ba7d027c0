/*
 * Explains the zones that occur in a table, each with a square in its colour and a term.
 * LeagueTable_Display passes the zone of each row on every refresh, and the legend is built anew
 * from them.
 */
namespace Pitchwright.Game;

/// <summary>Explains the colours of a table.</summary>
public sealed class ZoneLegend : Row
{
    public ZoneLegend() => (Gap, Align, Firm, Padding, Height) = (Space.Page, Align.Centre, true, (10, 0), 28);

    /// <summary>
    /// Rows of Promotion, Promotion, None and Relegation give two explanations, Promotion and
    /// Relegation.
    /// </summary>
    public void Show(IEnumerable<TableZone> zones) => Children = [.. zones.Distinct().Where(zone => zone != TableZone.None).Select(Explain)];

    private static Row Explain(TableZone zone) => new()
    {
        Gap = 6,
        Align = Align.Centre,
        Children =
        [
            new Element { Size = new(10), Corners = 3, Background = RankCell.ColourOf(zone) },
            new TermLabel(TermOf(zone)) { FontSize = Letter.Small, Colour = Theme.Quiet },
        ],
    };

    /// <summary>
    /// Show drops None, so the last case serves Through. A new zone needs a case of its own, or it
    /// would be explained as Through.
    /// </summary>
    private static string TermOf(TableZone zone) => zone switch
    {
        TableZone.Promotion => ScriptTerms.EarnPromotion,
        TableZone.Playoff => ScriptTerms.Playoffs,
        TableZone.RelegationPlayoff => ScriptTerms.ZoneRelegationPlayoff,
        TableZone.Relegation => ScriptTerms.ZoneRelegation,
        _ => ScriptTerms.ZoneThrough,
    };
}
