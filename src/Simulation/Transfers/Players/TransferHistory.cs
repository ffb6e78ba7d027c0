using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>One move of one player, with as much of him as a list needs when he has retired.</summary>
public sealed class TransferHistory : IListData
{
    private const int Nobody = -1;

    public int playerID { get; set; }

    /// <summary>None once he has retired.</summary>
    [JsonIgnore]
    public Player? player { get; private set; }

    public DateTime timeStamp { get; set; }

    public int fromClubID { get; set; }

    [JsonIgnore]
    public Club? from { get; private set; }

    public int toClubID { get; set; }

    [JsonIgnore]
    public Club? to { get; private set; }

    /// <summary><see cref="LoanFee"/> for a loan; where both clubs are the same, the wage of his new contract.</summary>
    public int fee { get; set; }

    /// <summary>Whether he came from the club's own academy.</summary>
    public bool isPromotion { get; set; }

    public int playerAvatar { get; set; }

    public string? playerName { get; set; }

    public string? playerRole { get; set; }

    internal int DaysAgo => (Today - timeStamp).Days;

    public void AddTransfer(Player player, DateTime date, Club? from, Club? to, int fee)
    {
        (this.player, playerID) = (player, player._pID);
        (this.from, fromClubID) = (from, from?.ClubID ?? Nobody);
        (this.to, toClubID) = (to, to?.ClubID ?? Nobody);
        (timeStamp, this.fee) = (date, fee);
        (playerAvatar, playerName, playerRole) = (player._avatarID, player.PlayerName, player.GetRoleString());
        if (ClubIds.IsSpare(player.ClubID))
            ForgetPlayer();
    }

    /// <summary>His id will be somebody else's.</summary>
    internal void ForgetPlayer() => (player, playerID) = (null, Nobody);

    /// <summary>Finds the player and the clubs in a world that has just been loaded.</summary>
    internal void Bind(DataManager world)
    {
        player = world.GetPlayer(playerID) is { } found && !ClubIds.IsSpare(found.ClubID) ? found : null;
        from = world.GetClub(fromClubID);
        to = world.GetClub(toClubID);
    }
}
