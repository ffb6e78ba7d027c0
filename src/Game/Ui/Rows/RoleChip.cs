namespace Pitchwright.Game;

/// <summary>Where a player plays, in the colour of his part of the team.</summary>
public sealed class RoleChip : Chip
{
    public PlayingPosition Position
    {
        set => Show(value == PlayingPosition.None ? "-" : Player.GetExactRoleString(value) ?? "", Shades.OfRole(Player.GetRole(value)));
    }
}
