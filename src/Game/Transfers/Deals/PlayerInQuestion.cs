/*
 * Shows a player on one line with his position and rating at its side, for pop-ups to place in
 * their cards and fill through Show.
 */
namespace Pitchwright.Game;

/// <summary>The player whom a pop-up is about.</summary>
internal sealed class PlayerInQuestion : Card
{
    private readonly PersonLine _line = new();
    private readonly RoleChip _position = new();
    private readonly RatingChip _rating = new();

    public PlayerInQuestion()
    {
        Padding = 6;
        _line.Aside = [_position, _rating];
        Children = [_line];
    }

    public void Show(Player player)
    {
        var age = Utils.StringFormat(ScriptLocalization.Aged, player.GetAge());
        // A player without a club is shown by his nationality instead, which is a term and has to
        // be translated first.
        _line.Show(player, $"{player._currentClub?.ClubName ?? Localization.Text(player.Nationality)} · {age}");
        (_position.Position, _rating.Rating) = (player.Position, player.Overall);
    }
}
