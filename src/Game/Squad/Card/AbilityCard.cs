/*
 * Shows a player's skills as rows of a name, a bar and a number. The constructor makes the rows
 * once, and SetPlayer refills the same bars and numbers for whichever player comes next. Rows,
 * meters and values are matched by their position in Skill.All.
 */
namespace Pitchwright.Game;

/// <summary>A player's five skills as bars, his favourite style and his temper.</summary>
public sealed class AbilityCard : Card
{
    private readonly (Bar Bar, Label Number)[] _meters =
    [
        .. Skill.All.Select(_ => (
            new Bar { Grow = 1, Height = 10, Corners = 5 },
            new Label { Width = 32, FontSize = 18, Weight = FontWeight.Bold, TextAlign = Align.End })),
    ];

    public AbilityCard()
    {
        (Title, Gap) = (ScriptTerms.SKILLS, 0);
        Children =
        [
            .. Skill.All.Zip(_meters, (skill, meter) => new Row
            {
                Grow = 1,
                Gap = Space.Row,
                Align = Align.Centre,
                Children = [new TermLabel(skill.Term) { Width = 96 }, meter.Bar, meter.Number],
            }),
        ];
    }

    public void SetPlayer(Player player)
    {
        Aside = $"{Utils.GetPlayingStyleString(player.PreferredPlaystyle)} · {GetMentality(player.Aggression)}";
        foreach (var ((bar, number), value) in _meters.Zip(Skill.All.Select(skill => skill.Of(player))))
        {
            // A skill of 72.6 sets the bar to 0.726 and reads 72, because the cast cuts off the
            // fraction.
            var shade = Shades.OfRating(value);
            (bar.Value, bar.Fill) = (value / 100, Fill.Across(Colour.Lerp(shade, Theme.Page, 0.45f), shade));
            (number.Text, number.Colour) = ($"{(int)value}", shade);
        }
    }

    /// <summary>
    /// The bounds are strict and tried from the top: 76 is Aggressive, 75 is Determind, 60 is Calm
    /// and 55 is LaidBack.
    /// </summary>
    private static string GetMentality(float aggression) => aggression switch
    {
        > 75 => ScriptLocalization.Aggressive,
        > 60 => ScriptLocalization.Determind,
        > 55 => ScriptLocalization.Calm,
        _ => ScriptLocalization.LaidBack,
    };
}
