/*
 * Turns a save slot into the texts, badge and colours that stand for it, so that the start screen
 * and the summary row show a save alike. The methods keep no state and work from the slot they are
 * given. Each has an answer for a slot without a manifest or a game date, so callers need not
 * check first.
 */
namespace Pitchwright.Game;

/// <summary>How a save is named and pictured, wherever it lies.</summary>
public static class SaveLooks
{
    /// <summary>A first name and a surname at their longest.</summary>
    private const int LongestShown = 2 * TypedName.LongestLetters + 1;

    /// <summary>What the cards of the first screen are filled with.</summary>
    public static Fill Solid { get; } = Fill.Down(Colour.Rgb(0x19253B), Colour.Rgb(0x111A2B));

    /// <summary>
    /// A missing manifest and an empty club name end in the same text.
    /// </summary>
    public static string NameOf(SaveSlot slot) =>
        slot.Manifest is { Club.Length: > 0 } manifest ? TypedName.Cut(manifest.Club, LongestShown) : ScriptLocalization.WithoutClub;

    public static string ManagerOf(SaveSlot slot) => TypedName.Cut(slot.Manifest?.Manager ?? "", LongestShown);

    public static string DateOf(SaveSlot slot) => slot.GameDate is { } date ? DateText.Day(date) : "";

    public static string SavedAt(SaveSlot slot)
    {
        var time = DateText.Time(slot.SavedAt);
        // Counts calendar days, not hours: a save from 23:50 looked at ten minutes past midnight
        // is one day old and reads as yesterday. A date in the future gives a negative number and
        // falls to the last case, which shows the date without the time.
        return (DateTime.Today - slot.SavedAt.Date).Days switch
        {
            0 => Utils.StringFormat(ScriptLocalization.SavedToday, time),
            1 => Utils.StringFormat(ScriptLocalization.SavedYesterday, time),
            _ => Utils.StringFormat(ScriptLocalization.SavedOn, DateText.Short(slot.SavedAt)),
        };
    }

    /// <summary>
    /// The width follows from the height: 140 gives 127.4. Badge number 0 is a real badge; a
    /// negative number or a missing manifest gives the empty one.
    /// </summary>
    public static Image Badge(SaveSlot slot, float height) => new()
    {
        Size = new(height * 0.91f, height),
        Sprite = slot.Manifest is { Badge: >= 0 } career
            ? AvatarManager.Instance.Badge(career.Badge, Utils.HexToColor(career.Color1), Utils.HexToColor(career.Color2))
            : AvatarManager.Instance.NoBadge(),
    };

    /// <summary>The club's colour, fading into the page.</summary>
    public static Fill Glow(SaveSlot slot)
    {
        // An empty first colour is caught here, before it would be read as a hex number, and the
        // accent colour stands in.
        var colour = slot.Manifest is { Color1.Length: > 0 } career
            ? ClubTheme.Of(Utils.HexToColor(career.Color1), Utils.HexToColor(career.Color2))
            : Theme.Accent;
        // The last number is the page's share: the fill begins with 75% of the colour and ends
        // with 5%, so a trace of it is left at the far side.
        return Fill.Across(Colour.Lerp(colour, Theme.Page, 0.25f), Colour.Lerp(colour, Theme.Page, 0.95f));
    }

    /// <summary>Badge, club, the game's date and when it was saved, in little room.</summary>
    public static Row Summary(SaveSlot slot) => new()
    {
        Padding = 10,
        Gap = 12,
        Align = Align.Centre,
        Corners = 10,
        Background = Glow(slot),
        Children =
        [
            Badge(slot, 64),
            new Column
            {
                Grow = 1,
                Gap = 2,
                Children =
                [
                    new Label { Text = NameOf(slot), FontSize = Letter.Title, Weight = FontWeight.Black, Fit = true },
                    new Label { Text = DateOf(slot), Weight = FontWeight.Medium },
                    new Label { Text = SavedAt(slot), FontSize = Letter.Small, Colour = Theme.Text.WithAlpha(0.75f) },
                ],
            },
        ],
    };
}
