/*
 * Lists the club's injured players and hands a clicked one to Rehabilitation.Ask. The return
 * column shows a text but sorts by the number of days until the player is fit, so the order
 * follows time and not spelling.
 */
namespace Pitchwright.Game;

/// <summary>The injured; a click offers the clinic.</summary>
internal sealed class StaffDataCardInjuredPlayers : PlayerListCard
{
    public StaffDataCardInjuredPlayers() : base(ScriptTerms.Injured_Players, ScriptTerms.StaffNobodyInjured,
        TableColumn.Of<Player, NameCell>(ScriptTerms.ColumnInjury, 160, (cell, player) =>
            cell.Show(player.PlayerName, InjuryData.GetInjuryName(player._injuryIndex)), grow: 2),
        PlayerColumns.Position,
        PlayerColumns.Rating,
        TableColumn.Text<Player>(ScriptTerms.Expected_Return, 110, player => player.GetEstimatedDaysLeftUntilRecoveryString(),
            order: player => player.GetDaysUntilFit())) =>
        Players.Clicked = Rehabilitation.Ask;

    protected override IEnumerable<Player> Choose(Club club) => club._squadController.GetInjuredPlayers();
}
