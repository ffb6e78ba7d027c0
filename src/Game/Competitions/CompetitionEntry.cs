/*
 * Shows one competition as a row with buttons for editing. SetEntryInfo must be called before the
 * buttons are of use, since both handlers work from the id that it stores. It can be called again
 * to reuse the row for another competition.
 */
namespace Pitchwright.Game;

/// <summary>A competition in the name editor: it can be renamed, and a league leads to its clubs.</summary>
public sealed class CompetitionEntry : Row
{
    private readonly CompetitionBadge _compBadge = new() { Size = new(32) };
    private readonly Label _competitionName = new() { Grow = 1, Weight = FontWeight.Medium };
    private readonly PushButton _goToTeamsBtn = new() { Term = ScriptTerms.EditTeamsBtn, Icon = Icons.League, Height = 36, Firm = true };
    private string _competitionID = "";

    public CompetitionEntry()
    {
        (Height, Gap, Align, Padding, _goToTeamsBtn.Clicked) = (50, Space.Row, Align.Centre, (10, 0), OnGoToLeague);
        Children = [_compBadge, _competitionName, _goToTeamsBtn, new PushButton { Term = ScriptTerms.EditName, Icon = Icons.Edit, Height = 36, Firm = true, Clicked = OnEditName }];
    }

    /// <summary>
    /// The button to the clubs is hidden for anything but a league, because OnGoToLeague looks the
    /// id up among the leagues.
    /// </summary>
    public void SetEntryInfo(string competitionID, bool isLeague)
    {
        (_competitionID, _goToTeamsBtn.Active) = (competitionID, isLeague);
        _competitionName.Text = CompetitionManager.Instance.GetCompetitionName(competitionID);
        _compBadge.SetCompetition(competitionID);
    }

    public void OnEditName() => PanelManager.Instance.ShowTextEntryPopUp(_competitionID);

    /// <summary>
    /// Opens the league editor with the first entry of the table; an unknown league or an empty
    /// table does nothing.
    /// </summary>
    public void OnGoToLeague()
    {
        if (CompetitionManager.Instance.GetLeagueByID(_competitionID)?.GetLeagueTable() is [var first, ..])
            PanelManager.Instance.ShowLeagueEditor(first);
    }
}
