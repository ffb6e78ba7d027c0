namespace Pitchwright.Game;

/// <summary>The player whom a mail is about.</summary>
public sealed class PlayerDataCard : MailCard
{
    /// <param name="fee">What he has just moved for. His value goes up with his new contract, and beside that sum it would puzzle.</param>
    public PlayerDataCard(Player player, int? fee = null)
    {
        var avatar = new Avatar { Size = new(76), Firm = true };
        avatar.SetPlayer(player);
        Show(
            Head(avatar, player.Overall,
                new Row
                {
                    Gap = Space.Row,
                    Align = Align.Centre,
                    Children = [NameLabel(player.PlayerName), new RoleChip { Position = player.Position, Firm = true }],
                },
                Note(AgeAndOrigin(player, player.GetRoleString())),
                ClubLine(player._currentClub, WhereHePlays(player), player.GetContractStatusString())),
            Fact(fee is null ? ScriptTerms.Value : ScriptTerms.ColumnFee,
                player._currentClub is null || player.IsOnLoan() ? "-" : Utils.GetFormattedCurrency(fee ?? player.GetGenericPlayerValuation())),
            WageFact(player.Wage),
            ContractFact(player),
            Fact(ScriptTerms.Fitness, new Column { Height = 22, Justify = Align.Centre, Children = [new ConditionBar { Percent = player.Fitness }] }));
    }

    private static string WhereHePlays(Player player) => player._currentClub switch
    {
        null => player.ClubID == ClubIds.AcademyYouth ? ScriptLocalization.Academy : ScriptLocalization.FreeAgent,
        var club when player.IsOnLoan() => Utils.StringFormat(ScriptLocalization.OnLoanTo, club.ClubName),
        var club => club.ClubName,
    };
}
