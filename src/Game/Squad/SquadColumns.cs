namespace Pitchwright.Game;

/// <summary>What the list of a squad says about its players.</summary>
public static class SquadColumns
{
    public static readonly IReadOnlyList<TableColumn<Player>> List =
    [
        PlayerColumns.Face,
        PlayerColumns.Name,
        PlayerColumns.Position,
        PlayerColumns.Age,
        PlayerColumns.Rating,
        PlayerColumns.Fitness,
        PlayerColumns.Morale,
        Pair(ScriptTerms.ColumnMatches, 42, 7, stats => $"{stats._matchesPlayed}({stats._subbedOn})", stats => stats._matchesPlayed)
            .Explained(ScriptTerms.CardPlayed),
        PlayerColumns.Goals,
        Pair(ScriptTerms.ColumnCards, 42, 9, stats => $"{stats._yellowCards}/{stats._redCards}", stats => stats._yellowCards + 3 * stats._redCards)
            .Explained(ScriptTerms.HeadCards),
        PlayerColumns.Form,
        TableColumn.Money<Player>(ScriptTerms.Wage, 60, player => player.Wage, spare: 3),
        PlayerColumns.Until,
    ];

    public static readonly IReadOnlyList<TableColumn<Player>> Editor =
    [
        PlayerColumns.Face,
        PlayerColumns.Name,
        PlayerColumns.Position,
        PlayerColumns.Age,
        PlayerColumns.Rating,
        Edit(ScriptTerms.EditName, Icons.Edit, player => PanelManager.Instance.ShowTextEntryPopUp(player)),
        Edit(ScriptTerms.EditFace, Icons.Player, player => PanelManager.Instance.ShowAvatarEditorPopUp(player)),
    ];

    private static TableColumn<Player> Pair(string head, float width, int spare, Func<PlayerSeasonStats, string> text, Func<PlayerSeasonStats, int> order) =>
        TableColumn.Of<Player, Label>(head, width,
            (cell, player) => (cell.Text, cell.TextAlign, cell.Colour) = (text(player._seasonStats), Align.End, Theme.Quiet),
            player => order(player._seasonStats), Align.End, spare: spare);

    private static TableColumn<Player> Edit(string term, Sprite icon, Action<Player> edit) =>
        TableColumn.Of<Player, PushButton>("", 104, (cell, player) => (cell.Term, cell.Icon, cell.Height, cell.Clicked) = (term, icon, 32, () => edit(player)));
}
