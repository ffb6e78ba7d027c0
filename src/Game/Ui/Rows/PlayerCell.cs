namespace Pitchwright.Game;

/// <summary>A player's name and nationality, and what is the matter with him.</summary>
public sealed class PlayerCell : Row
{
    private readonly NameCell _name = new() { Grow = 1 };
    private readonly PlayerMarks _marks = new();

    public PlayerCell() => Children = [_name, _marks];

    public void Show(Player player)
    {
        _name.Show(player.PlayerName, Localization.Text(player.Nationality));
        _marks.Show(player);
    }
}
