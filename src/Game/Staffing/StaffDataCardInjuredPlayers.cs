namespace Pitchwright.Game;

/// <summary>The injured; a click offers the clinic.</summary>
internal sealed class StaffDataCardInjuredPlayers : PlayerListCard
{
    public StaffDataCardInjuredPlayers() : base(ScriptTerms.Injured_Players, ScriptTerms.StaffNobodyInjured,
        PlayerColumns.Rating,
        TableColumn.Text<Player>(ScriptTerms.ColumnInjury, 100, player => InjuryData.GetInjuryName(player._injuryIndex), grow: 2),
        TableColumn.Text<Player>(ScriptTerms.Expected_Return, 100, player => player.GetEstimatedDaysLeftUntilRecoveryString(),
            order: player => player.GetEstimatedDaysLeftUntilRecovery())) =>
        Players.Clicked = Rehabilitation.Ask;

    protected override IEnumerable<Player> Choose(Club club) => club._squadController.GetInjuredPlayers();
}
