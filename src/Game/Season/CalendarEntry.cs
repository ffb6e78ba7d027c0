/*
 * Shows one day as a card that the calendar reuses: SetDate refills it with another date, and
 * Light tints it towards the accent colour. A match day shows the opponent's badge and name, any
 * other day a large number in their place.
 */
namespace Pitchwright.Game;

/// <summary>One day of the calendar: its date, whether players may change clubs, and whom the user's club meets.</summary>
public sealed class CalendarEntry : Column
{
    private static readonly Colour Plain = Colour.Rgb(0x19253B);

    private readonly Label _dateText = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, TextAlign = Align.Centre };
    private readonly ClubBadge _badge = new() { Size = new(80, 88) };
    private readonly Label _opponentText = new() { Weight = FontWeight.Medium, TextAlign = Align.Centre, Fit = true, SmallestFontSize = 11 };
    private readonly Label _number = new() { FontSize = 72, Weight = FontWeight.Black, Colour = Theme.Text.WithAlpha(0.16f), TextAlign = Align.Centre };
    private readonly Row _transferActive = new()
    {
        Gap = Space.Tight,
        Align = Align.Centre,
        Justify = Align.Centre,
        Children =
        [
            new Image { Sprite = Icons.Transfers, Size = new(14), Tint = Theme.Middling },
            new TermLabel(ScriptTerms.CalendarWindowOpen) { FontSize = Letter.Small, Colour = Theme.Middling },
        ],
    };

    public CalendarEntry()
    {
        (Padding, Corners, Border) = (Space.Card, Corner.Card, Theme.Edge);
        Children =
        [
            _dateText,
            new Column { Grow = 1, Gap = Space.Tight, Align = Align.Centre, Justify = Align.Centre, Children = [_number, _badge, _opponentText] },
            _transferActive,
        ];
    }

    /// <summary>
    /// The day last given to SetDate; until then it is the default DateTime.
    /// </summary>
    public DateTime _date { get; private set; }

    public void SetDate(DateTime date)
    {
        _date = date;
        _dateText.Text = DateText.Brief(date);
        _number.Text = $"{date.Day}";
        // Opacity rather than Active, so the line keeps its room and the middle of the card
        // doesn't shift between days.
        _transferActive.Opacity = GameController.IsInTransferWindow(date) ? 1 : 0;

        // Stays null without a club or without a fixture that day. The fixture's time is cut off
        // but that of the argument isn't, so date must be a midnight: given 15:00, it would match
        // nothing. Find takes the first fixture that fits.
        var opponent = MyClub is { } club
            ? FixtureManager.Instance.GetAllFixturesForClub(club).Find(fixture => fixture._matchDate.Date == date)?.GetOpponent(club)
            : null;
        _badge.Active = _opponentText.Active = opponent is not null;
        _number.Active = opponent is null;
        _badge.SetBadge(opponent);
        _opponentText.Text = opponent?.ClubName ?? "";
    }

    /// <summary>From 0 for any other day to 1 for today.</summary>
    public void Light(float share) => Background = Colour.Lerp(Plain, ClubTheme.Accent, 0.8f * share);
}
