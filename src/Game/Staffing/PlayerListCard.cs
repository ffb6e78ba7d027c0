/*
 * Lists players in a table whose row click opens the player's page. A derived card supplies the
 * heading, the columns and, through Choose, the players; Show asks for them again at each call.
 */
namespace Pitchwright.Game;

/// <summary>A card with the players whom a member of staff looks after.</summary>
internal abstract class PlayerListCard : Card, IStaffWork
{
    protected static readonly TableColumn<Player>[] ProspectColumns =
    [
        PlayerColumns.Name,
        PlayerColumns.Position,
        TableColumn.Text<Player>(ScriptTerms.Playing_Style, 100, player => Utils.GetPlayingStyleString(player.PreferredPlaystyle), grow: 1, spare: 1),
        PlayerColumns.Age,
        PlayerColumns.Rating,
    ];

    protected PlayerListCard(string title, string emptyTerm, params IReadOnlyList<TableColumn<Player>> columns)
    {
        (Title, Grow) = (title, 1);
        // The face column is put in front here, so derived cards must not pass it themselves.
        Players = new Table<Player>([PlayerColumns.Face, .. columns])
        {
            Grow = 1,
            RowHeight = 48,
            EmptyTerm = emptyTerm,
            Clicked = player => Screens.ShowPlayer(player),
        };
        Children = [Players];
    }

    protected Table<Player> Players { get; }

    public void Show(Club club, Staff member)
    {
        // Made into a list once, as it is counted, compared and perhaps handed to the table.
        var players = Choose(club).ToList();
        // The same players in the same order only have their rows refreshed. A change from A, B to
        // B, A replaces the items, and so does an empty list.
        if (players.Count > 0 && players.SequenceEqual(Players.Items))
            Players.Refresh();
        else
            Players.Items = players;
    }

    protected abstract IEnumerable<Player> Choose(Club club);
}
