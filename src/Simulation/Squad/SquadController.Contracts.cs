namespace Pitchwright.Simulation;

/// <summary>Contracts that come to an end.</summary>
public sealed partial class SquadController
{
    /// <summary>Some of the older players decide that their last season has come; the player's own say so.</summary>
    public void DetermineRetirees()
    {
        for (var i = _allPlayers.Count - 1; i >= 0; i--)
        {
            var player = _allPlayers[i];
            if (!player.IsOnLoan() && !player._retiring && player.ThinksOfRetiring())
                player.SetRetiring(true);
        }

        if (!_parentClub.IsUsersClub)
            return;

        foreach (var player in _allPlayers.Where(player => player._retiring && player.GetRemainingContractMonths() <= 12))
            MailManager.Instance.AddMail(Mail.MailType.PersonRetiring, Utils.GetAgentName(player, false), expiry: 7, action: MailAction.Attention, player: player);
    }
}
