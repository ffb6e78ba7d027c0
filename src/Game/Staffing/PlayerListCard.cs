namespace Pitchwright.Game;

/// <summary>A card with the players whom a member of staff looks after.</summary>
internal abstract class PlayerListCard : Card, IStaffWork
{
    protected PlayerListCard(string title, string emptyTerm, params IReadOnlyList<TableColumn<Player>> columns)
    {
        (Title, Grow) = (title, 1);
        Players = new Table<Player>([PlayerColumns.Face, PlayerColumns.Name, PlayerColumns.Position, .. columns])
        {
            Grow = 1,
            EmptyTerm = emptyTerm,
        };
        Children = [Players];
    }

    protected Table<Player> Players { get; }

    public void Show(Club club, Staff member)
    {
        var players = Choose(club).ToList();
        if (players.SequenceEqual(Players.Items))
            Players.Refresh();
        else
            Players.Items = players;
    }

    protected abstract IEnumerable<Player> Choose(Club club);
}
