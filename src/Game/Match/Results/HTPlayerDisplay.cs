/*
 * Builds a row for one player's match: face, role, name, signs for what he did, rating, fitness
 * and mark. The values are read once in the constructor, so a later change to the player needs a
 * new row.
 */
namespace Pitchwright.Game;

/// <summary>What one player did in the match, in a row.</summary>
public sealed class HTPlayerDisplay : Row
{
    private const int MostGoalIcons = 5;

    public HTPlayerDisplay(Player player, bool starPlayer)
    {
        var face = new Avatar { Size = new(Stage.Current.IsPortrait ? 40 : 25) };
        face.Show(player, MatchKits.LookOf(player));
        (Height, Gap, Align, Padding, Corners) = (face.Height + (Stage.Current.IsPortrait ? 12 : 4), Space.Row, Align.Centre, (6, 0), Corner.Small);
        Background = starPlayer ? Theme.Coins.WithAlpha(0.14f) : null;
        Children =
        [
            face,
            new RoleChip { Position = player.Position },
            new Label { Text = player.PlayerName, Grow = 1, Weight = FontWeight.Medium },
            .. Signs(player, starPlayer).Select(sign => new Image { Sprite = sign.Icon, Tint = sign.Tint, Size = new(16) }),
            new Label { Text = $"{player.GetRoundedOverallRating()}", Width = 30, Colour = Theme.Quiet, TextAlign = Align.Centre },
            new ConditionBar { Percent = player.Fitness, Width = 64 },
            new RatingChip { MatchRating = player.Mark(), Height = 22 },
        ];
    }

    /// <summary>
    /// Lists each possible sign with its condition and keeps those that apply, so the order of the
    /// array is the order on screen.
    /// </summary>
    private static IEnumerable<(Sprite Icon, Colour Tint)> Signs(Player player, bool starPlayer)
    {
        // Goals give one ball each up to MostGoalIcons: 2 goals pass for indices 0 and 1, while 7
        // goals still show 5 balls. Assists give a single boot, however many there are.
        var his = player._lastMatchStats;
        (bool Applies, Sprite Icon, Colour Tint)[] signs =
        [
            (starPlayer, Icons.StarFull, Theme.Coins),
            .. Enumerable.Range(0, MostGoalIcons).Select(goal => (goal < his._goals, Icons.Ball, Theme.Text)),
            (his._assists > 0, Icons.Boot, Theme.Information),
            (his._yellowCards == 1, Icons.Card, Theme.Middling),
            (his._redCards == 1, Icons.Card, Theme.Bad),
            (player.IsInjured(), Icons.Injury, Theme.Bad),
            (his._startTime > 0 || his._endTime >= 0, Icons.Substitution, his._endTime >= 0 ? Theme.Bad : Theme.Good),
        ];
        // The substitution sign needs a start after 0 or an end of 0 or more, so a starter with a
        // negative end time gets none. One who came on and went off again has one sign, in the
        // colour for going off.
        return signs.Where(sign => sign.Applies).Select(sign => (sign.Icon, sign.Tint));
    }
}
