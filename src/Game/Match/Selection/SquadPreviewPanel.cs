namespace Pitchwright.Game;

/// <summary>One side's team sheet as the broadcast shows it. There are two, home and away, and both can begin the match.</summary>
public sealed partial class SquadPreviewPanel : BasePanel
{
    public const string Home = "Home";
    public const string Away = "Away";

    private const int FormLength = 6;

    public void SetTeam(Club club)
    {
        var squad = club._squadController.GetMatchDaySquad();
        var manager = club.GetStaffMember(StaffType.Manager);
        _ground.SetClub(club);
        _sheet.Background = Fill.Down(Colour.Lerp(ClubTheme.Of(club), Theme.Ink, 0.35f), Theme.Ink.WithAlpha(0.92f));
        _badge.SetBadge(club);
        _manager.SetStaff(manager);
        (_teamNameText.Text, _managerNameText.Text, _leaguePositionText.Text) = (club.ClubName, manager?.Name ?? "", club.GetCurrentPositionString());
        _leaguePositionText.Active = club.HasLeaguePlace;
        _matchHistory.Show(club, FormLength);
        foreach (var (figure, player) in _figures.Zip(squad._activePlayers))
            figure.SetPlayer(player!, MatchKits.Today.Home, MatchKits.Today.Away);
        _pitchDisplay.Show(squad.GetFormation(true));
        _subContainer.Children = [.. squad._reserves.Select(Substitute)];
    }

    public void OnBeginMatch()
    {
        if (PanelManager.Instance.Get<MatchDayPrePressConference_Panel>() is { } press && press.ShowPressConference())
            press.BringIn();
        else
            PanelManager.Open<ActiveMatch_Panel>();
    }

    private static SubPreview Substitute(Player player)
    {
        var row = new SubPreview();
        row.SetPlayer(player);
        return row;
    }

    private static void ShowVisitors() => PanelManager.Instance.Get<SquadPreviewPanel>(Away)!.BringIn();
}
