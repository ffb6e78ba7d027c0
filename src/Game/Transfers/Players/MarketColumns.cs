/*
 * Defines the columns for the table of players on the market and for the history of moves. Each
 * column says how to fill its cell and, where it can be sorted, which value to sort by. A move may
 * have lost its player or either club, so the history columns fall back on what the
 * TransferHistory itself recorded or leave the cell empty.
 */
namespace Pitchwright.Game;

/// <summary>The columns of the market's tables.</summary>
internal static class MarketColumns
{
    private static readonly TableColumn<Player> s_style = TableColumn.Text<Player>(
        ScriptTerms.ColumnStyle, 94, player => Utils.GetPlayingStyleString(player.PreferredPlaystyle), spare: 7);

    private static readonly TableColumn<Player> s_marks = TableColumn.Of<Player, MarketMarks>("", 68, (cell, player) => cell.Show(player));

    /// <summary>
    /// Must stay below s_style and s_marks: static fields are set in the order they are written,
    /// and earlier on both would still be null.
    /// </summary>
    public static readonly IReadOnlyList<TableColumn<Player>> Market = [.. PlayerColumns.Market, s_style, s_marks];

    public static readonly IReadOnlyList<TableColumn<TransferHistory>> History =
    [
        TableColumn.Of<TransferHistory, Avatar>("", 34, ShowFace),
        TableColumn.Of<TransferHistory, NameCell>(ScriptTerms.ColumnName, 130, ShowName, move => move.playerName, grow: 2, largestFirst: false),
        TableColumn.Of<TransferHistory, Label>(ScriptTerms.Age, 32,
            (cell, move) => (cell.Text, cell.TextAlign) = ($"{move.player?.GetAge()}", Align.End), move => move.player?.GetAge(), Align.End, spare: 3),
        TableColumn.Of<TransferHistory, RatingChip>(ScriptTerms.Rating, 46,
            (cell, move) => cell.Rating = move.player?.Overall ?? -1, move => move.player?.Overall, spare: 1),
        TableColumn.Of<TransferHistory, ClubCell>(ScriptTerms.From, 130,
            (cell, move) => cell.ShowEmployer(move.from), move => move.from?.ClubName, grow: 2, largestFirst: false),
        TableColumn.Of<TransferHistory, ClubCell>(ScriptTerms.To, 130,
            (cell, move) => cell.ShowEmployer(move.to), move => move.to?.ClubName, grow: 2, largestFirst: false),
        TableColumn.Text<TransferHistory>(ScriptTerms.ColumnDate, 80, move => DateText.Short(move.timeStamp), spare: 2, order: move => move.timeStamp),
        TableColumn.Of<TransferHistory, Label>(ScriptTerms.ColumnFee, 90, ShowFee, move => move.fee, Align.End),
    ];

    private static void ShowFace(Avatar face, TransferHistory move)
    {
        // Without the player, the avatar number stored with the move keeps the face.
        face.SetFromSeed(move.player?._avatarID ?? move.playerAvatar);
        // The face wears the colours of the club he went to. With no such club it gets a plain
        // grey and white kit.
        if (move.to is { } buyer)
            face.SetPlayerClothes(buyer.KitStyle + 1, Utils.HexToColor(buyer.Color1), Utils.HexToColor(buyer.Color2));
        else
            face.SetPlayerClothes(1, Colour.Grey, Colour.White);
    }

    private static void ShowName(NameCell cell, TransferHistory move)
    {
        if (move.player is { } player)
            cell.Show(player.PlayerName, $"{player.GetRoleString()} · {Localization.Text(player.Nationality)}");
        else
            cell.Show(move.playerName ?? "", move.playerRole ?? "");
    }

    private static void ShowFee(Label cell, TransferHistory move)
    {
        (cell.TextAlign, cell.Weight) = (Align.End, FontWeight.Medium);
        // A fee below 0 marks a loan, so no sum is shown; a fee of 0 is still written as money.
        cell.Text = move.fee < 0 ? ScriptLocalization.Loan : Utils.GetFormattedCurrency(move.fee);
        // Loans and free moves stay quiet. Of the paid moves, those out of the user's club are
        // shown as good news: a sale for 3 million is green, a purchase for 3 million has the
        // normal colour.
        cell.Colour = move.fee <= 0 ? Theme.Quiet : move.from == MyClub ? Theme.Good : Theme.Text;
    }
}
