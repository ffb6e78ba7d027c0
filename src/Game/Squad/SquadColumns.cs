namespace Pitchwright.Game;

/// <summary>What the list of a squad says about its players.</summary>
public static class SquadColumns
{
    private static readonly TableColumn<Player>[] s_who = [PlayerColumns.Face, PlayerColumns.Name, PlayerColumns.Position];

    /// <summary>What he costs now, which during a loan is not what his contract says.</summary>
    private static readonly TableColumn<Player> s_wage = TableColumn.Money<Player>(ScriptTerms.Wage, 60, player => player.Wage, spare: 3);

    public static readonly IReadOnlyList<TableColumn<Player>> Overview =
    [
        .. s_who, PlayerColumns.Age, PlayerColumns.Rating, PlayerColumns.Fitness, PlayerColumns.Morale, Appearances(spare: 7), PlayerColumns.Goals,
        PlayerColumns.Form, s_wage, PlayerColumns.Until,
    ];

    /// <summary>No row has room for all there is to say, so the list has pages.</summary>
    public static readonly IReadOnlyList<(string Term, IReadOnlyList<TableColumn<Player>> Columns)> Pages =
    [
        (ScriptTerms.SquadPageOverview, Overview),
        (ScriptTerms.SquadPageSeason,
        [
            .. s_who, PlayerColumns.Morale, Appearances(spare: 0), PlayerColumns.Goals,
            Pair(ScriptTerms.ColumnCards, 42, 0, stats => $"{stats._yellowCards}/{stats._redCards}", stats => stats._yellowCards + 3 * stats._redCards)
                .Explained(ScriptTerms.HeadCards),
            TableColumn.Number<Player>(ScriptTerms.ColumnStars, 34, player => player._seasonStats._starPlayer, dash: true).Explained(ScriptTerms.StarPlayer),
            PlayerColumns.Form,
        ]),
        (ScriptTerms.SquadPageContract,
        [
            .. s_who,
            TableColumn.Text<Player>(ScriptTerms.ColumnStyle, 104, player => Utils.GetPlayingStyleString(player.PreferredPlaystyle), grow: 1),
            TableColumn.Text<Player>(ScriptTerms.Status, 136, player => player.GetContractStatusString(), grow: 1),
            s_wage, PlayerColumns.Until,
        ]),
    ];

    public static readonly IReadOnlyList<TableColumn<Player>> Editor =
    [
        .. s_who,
        PlayerColumns.Age,
        PlayerColumns.Rating,
        Edit(ScriptTerms.EditName, Icons.Edit, player => PanelManager.Instance.ShowTextEntryPopUp(player)),
        Edit(ScriptTerms.EditFace, Icons.Player, player => PanelManager.Instance.ShowAvatarEditorPopUp(player)),
    ];

    private static TableColumn<Player> Appearances(int spare) =>
        Pair(ScriptTerms.ColumnMatches, 48, spare, stats => $"{stats._matchesPlayed}({stats._subbedOn})", stats => stats._matchesPlayed)
            .Explained(ScriptTerms.CardPlayed);

    private static TableColumn<Player> Pair(string head, float width, int spare, Func<PlayerSeasonStats, string> text, Func<PlayerSeasonStats, int> order) =>
        TableColumn.Of<Player, Label>(head, width,
            (cell, player) => (cell.Text, cell.TextAlign, cell.Colour) = (text(player._seasonStats), Align.End, Theme.Quiet),
            player => order(player._seasonStats), Align.End, spare: spare);

    private static TableColumn<Player> Edit(string term, Sprite icon, Action<Player> edit) =>
        TableColumn.Of<Player, PushButton>("", 104, (cell, player) => (cell.Term, cell.Icon, cell.Height, cell.Clicked) = (term, icon, 32, () => edit(player)));
}
