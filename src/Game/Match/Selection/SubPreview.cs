namespace Pitchwright.Game;

/// <summary>A substitute on a team sheet.</summary>
public sealed class SubPreview : Row
{
    private readonly RoleChip _position = new();
    private readonly Label _playerName = new() { Grow = 1, FontSize = Letter.Lead };

    public SubPreview() => (Height, Gap, Align, Children) = (28, 10, Align.Centre, [_position, _playerName]);

    public void SetPlayer(Player player) => (_position.Position, _playerName.Text) = (player.Position, player.PlayerName);
}
