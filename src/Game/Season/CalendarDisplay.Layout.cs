/*
 * Lays out the band of days and places its entries. Build makes one entry more than fits,
 * PlaceEntries moves and scales them all for a given share of a day's slide, and ShowDay gives
 * them their dates.
 */
namespace Pitchwright.Game;

public sealed partial class CalendarDisplay
{
    private const float TodaysScale = 1.25f;

    private readonly Label _monthText = new() { FontSize = Letter.Headline, Weight = FontWeight.Bold, TextAlign = Align.Centre };
    private readonly TermLabel _howToStop = new() { Colour = Theme.Quiet, TextAlign = Align.Centre };
    private List<CalendarEntry> _entries = [];

    /// <summary>From one day's middle to the next.</summary>
    private float Step => Stage!.IsPortrait ? 212 : 218;

    private int DaysInSight => Stage!.IsPortrait ? 3 : 5;

    protected override Element Build()
    {
        // The extra entry waits beyond the right edge and comes into sight during a slide.
        _entries = [.. Enumerable.Range(0, DaysInSight + 1).Select(_ => new CalendarEntry { Place = Place.CentreLeft, Size = new(Step - Space.Card, 208) })];
        return new Column
        {
            Gap = Space.Card,
            Align = Align.Centre,
            Justify = Align.Centre,
            Background = Theme.Ink.WithAlpha(0.85f),
            Children =
            [
                new ProcessingPanel(),
                _monthText,
                new Element { Size = new(Step * (DaysInSight + TodaysScale - 1), 272), Clips = true, Children = _entries },
                new Hints { Height = 52 },
                _howToStop,
            ],
        };
    }

    /// <summary>Yesterday stands first and today, larger, beside it; a share of 1 has moved all of them on by one day.</summary>
    private void PlaceEntries(float share)
    {
        var left = -share * Step;
        for (var i = 0; i < _entries.Count; i++)
        {
            // Today's extra size passes from entry 1 to entry 2, and the two parts add up to 1, so
            // the band's width stays the same. At share 1 entry 2 stands exactly where entry 1
            // stood at 0, which lets ShowDay move the dates on without a visible jump.
            var todayness = i == 1 ? 1 - share : i == 2 ? share : 0;
            var scale = 1 + (TodaysScale - 1) * todayness;
            var entry = _entries[i];
            entry.AnchoredPosition = new(left + Space.Card / 2 * scale, 0);
            entry.Scale = new(scale);
            entry.Light(todayness);
            left += Step * scale;
        }
    }
}
