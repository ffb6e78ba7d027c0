namespace Pitchwright.Game;

/// <summary>The ways to a club's league, to its page in the name editor, and to the awards.</summary>
public sealed partial class PanelManager
{
    public void ShowLeagueOf(Club club) => Found(Get(ScreenID.Leagues) as CompetitionDisplay_Panel, "League table does not exist")?.Open(club);

    public void ShowLeagueEditor(Club club) => Found(Get<CompetitionDisplay_Panel>(PanelRole.Editor), "League editor does not exist")?.Open(club);

    public void ShowClubOverviewPanel(Club editClub) => Found(Get<ClubOverviewPanel>(PanelRole.Editor), "Club Overview panel does not exist")?.Edit(editClub);

    void IPanelManager.ShowAwards() => Found(Get<SeasonAwardsPanel>(), "Awards panel does not exist")?.StartAwards();
}
