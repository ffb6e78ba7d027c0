/*
 * Shows a club's place on a coloured chip, with an arrow if the club has moved. Show sets all that
 * depends on the entry, so a cell can go from one club to another. ZoneLegend takes its colours
 * from ColourOf as well, which keeps the table and its legend in step.
 */
namespace Pitchwright.Game;

/// <summary>A place in a table, on the colour of what it leads to, and which way the club has moved.</summary>
public sealed class RankCell : Row
{
    private readonly Chip _rank = new() { Width = 26, Height = 22, FontSize = Letter.Small };
    private readonly Image _changeIcon = new() { Size = new(14) };

    public RankCell()
    {
        (Gap, Align) = (5, Align.Centre);
        Children = [_rank, _changeIcon];
    }

    public static Colour ColourOf(TableZone zone) => zone switch
    {
        TableZone.Promotion => Theme.Good,
        TableZone.Playoff or TableZone.Through => Theme.Information,
        TableZone.RelegationPlayoff => Theme.Poor,
        TableZone.Relegation => Theme.Bad,
        _ => Colour.Clear,
    };

    public void Show(LeagueEntry entry)
    {
        // A rank of 0 or less is written as a dash.
        _rank.Show(entry.Rank > 0 ? $"{entry.Rank}" : "-", ColourOf(entry.Zone));
        _rank.Colour = entry.Zone == TableZone.None ? Theme.Quiet : Theme.Ink;
        // With a Movement of 0 the arrow is hidden, so the Down icon it is given next does not
        // show.
        _changeIcon.Active = entry.Movement != 0;
        (_changeIcon.Sprite, _changeIcon.Tint) = entry.Movement > 0 ? (Icons.Up, Theme.Good) : (Icons.Down, Theme.Bad);
    }
}
