namespace Pitchwright.Game;

/// <summary>The player whom a mail is about.</summary>
public sealed class PlayerDataCard : MailCard
{
    public PlayerDataCard(Player player)
    {
        var avatar = new Avatar { Size = new(76), Firm = true };
        avatar.SetPlayer(player);
        var club = player._currentClub?.ClubName is not { } name ? player.ClubID == ClubIds.AcademyYouth ? ScriptLocalization.Academy : ScriptLocalization.FreeAgent
            : player.IsOnLoan() ? Utils.StringFormat(ScriptLocalization.OnLoanTo, name) : name;
        Show(
            Head(avatar, player.Overall,
                new Row { Gap = Space.Row, Align = Align.Centre, Children = [NameLabel(player.PlayerName), new RoleChip { Position = player.Position, Firm = true }] },
                Note(AgeAndOrigin(player, player.GetRoleString())),
                ClubLine(player._currentClub, club)),
            Fact(ScriptTerms.Value, Utils.GetFormattedCurrency(player.GetGenericPlayerValuation())),
            Fact(ScriptTerms.Weekly_Wage, Utils.GetFormattedCurrency(player.Wage)),
            ContractFact(player, player.GetContractStatusString()),
            Fact(ScriptTerms.Fitness, new Column { Height = 22, Justify = Align.Centre, Children = [new ConditionBar { Percent = player.Fitness }] }));
    }
}
