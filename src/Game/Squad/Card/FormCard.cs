/*
 * Shows a player's recent marks as chips with their average, and below them his fitness, sharpness
 * and morale. SetPlayer fills it all: the chips are made anew, while the other elements are kept
 * and given new values.
 */
namespace Pitchwright.Game;

/// <summary>A player's latest marks, and the state he is in.</summary>
public sealed class FormCard : Card
{
    private readonly Row _recentForm = new() { Grow = 1, Gap = 6 };
    private readonly Label _averageForm = new() { FontSize = Letter.Headline, LineHeight = 1.1f, Weight = FontWeight.Bold };
    private readonly MeterRow _fitness = new(ScriptTerms.Fitness);
    private readonly MeterRow _sharpness = new(ScriptTerms.Sharpness);
    private readonly MoraleLabel _morale = new();

    public FormCard()
    {
        (Title, Gap) = (ScriptTerms.Form, 4);
        Children =
        [
            new Row { Grow = 1, MinHeight = 44, Align = Align.Centre, Children = [_recentForm, _averageForm] },
            _fitness,
            _sharpness,
            new Row { Gap = Space.Row, Height = 24, Children = [new TermLabel(ScriptTerms.ColumnMorale) { Width = 90, Colour = Theme.Quiet }, _morale] },
        ];
    }

    public void SetPlayer(Player player)
    {
        // Marks are kept in hundredths: 725 becomes 7.25. Dividing by a float keeps the fraction,
        // and the colour is taken from the average before it is turned into text.
        var average = player.GetAverageMatchRating() / 100f;
        Aside = ScriptLocalization.CardAverage;
        // The chips keep the list's order and their hint says newest first, so _matchRating has to
        // be in that order.
        _recentForm.Children =
            [.. player._matchRating
                .Select(mark => new RatingChip { Size = new(44, 30), MatchRating = mark / 100f, Hint = ScriptLocalization.CardNewestFirst })];
        (_averageForm.Text, _averageForm.Colour) = (NumberText.Fixed(average, 1), Shades.OfMatchRating(average));
        (_fitness.Percent, _sharpness.Percent) = (player.Fitness, player.GetMatchSharpness());
        _morale.Show(player.Morale, player.MoraleChange);
    }
}
