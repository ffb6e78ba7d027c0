/*
 * Shows one competition as a row and keeps only its id; name, league and editor are looked up
 * through that id when needed. The label stays blank until the list that holds the row calls
 * ShowName.
 */
namespace Pitchwright.Game;

/// <summary>A competition in the name editor: its name with a pencil, and for a league the way to its clubs.</summary>
public sealed class CompetitionEntry : Row
{
    private readonly Label competitionName = new() { Grow = 1, FontSize = Letter.Lead, Weight = FontWeight.Medium };

    public CompetitionEntry(string id, bool isLeague)
    {
        (competitionID, Gap, Align) = (id, Space.Card, Align.Centre);
        // The button to the clubs is active for leagues only; cups share the rest of the row.
        Children =
        [
            CompetitionBadge.Of(id, 32),
            competitionName,
            new PushButton { Term = ScriptTerms.EditTeamsBtn, Icon = Icons.League, Height = 38, Firm = true, Active = isLeague, Clicked = OnGoToLeague },
            new IconButton { Icon = Icons.Edit, Hint = ScriptLocalization.EditName, Clicked = OnEditName },
        ];
    }

    public string competitionID { get; }

    public void ShowName() => competitionName.Text = CompetitionManager.Instance.GetCompetitionName(competitionID);

    public void OnEditName() => PanelManager.Instance.ShowTextEntryPopUp(competitionID);

    public void OnGoToLeague()
    {
        // Opens the league editor with the first entry of the table. Where the id gives no league,
        // or the table is missing or empty, the click does nothing.
        if (CompetitionManager.Instance.GetLeagueByID(competitionID)?.GetLeagueTable() is [var first, ..])
            PanelManager.Instance.ShowLeagueEditor(first);
    }
}
