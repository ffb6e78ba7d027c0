/*
 * Stacks two lists that draw on the same squad, each with its own threshold: fitness for one,
 * match sharpness for the other.
 */
namespace Pitchwright.Game;

/// <summary>The tired, and those who are short of matches. A player may be both.</summary>
internal sealed class SportsScientistPanel : Column
{
    public SportsScientistPanel() => (Grow, Gap, Children) = (1, Space.Card, [new Tired(), new Rusty()]);

    private sealed class Tired() : PlayerListCard(ScriptTerms.Players_Low_on_Fitness, ScriptTerms.StaffNobodyTired,
        PlayerColumns.Name, PlayerColumns.Position, PlayerColumns.Rating, PlayerColumns.Fitness)
    {
        /// <summary>
        /// The limit itself is left out: a player at 69 is listed, one at 70 is not.
        /// </summary>
        protected override IEnumerable<Player> Choose(Club club) => club._squadController.GetPlayers().Where(player => player.Fitness < 70);
    }

    private sealed class Rusty() : PlayerListCard(ScriptTerms.Players_Low_on_Match_Sharpness, ScriptTerms.StaffNobodyRusty,
        PlayerColumns.Name, PlayerColumns.Position, PlayerColumns.Rating,
        TableColumn.Of<Player, ConditionBar>(ScriptTerms.Sharpness, 68, (cell, player) => cell.Percent = player.matchSharpness, player =>
            player.matchSharpness, grow: 1))
    {
        /// <summary>
        /// Strict as well: 64 is listed, 65 is not. The sharpness column sorts by this same value.
        /// </summary>
        protected override IEnumerable<Player> Choose(Club club) => club._squadController.GetPlayers().Where(player => player.matchSharpness < 65);
    }
}
