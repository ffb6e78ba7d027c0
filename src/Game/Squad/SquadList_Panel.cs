using static Pitchwright.Simulation.SquadSummary;

namespace Pitchwright.Game;

/// <summary>A squad as a list, with its figures: the user's own on the rail, any club's behind a table, or one whose names are edited.</summary>
public sealed partial class SquadList_Panel : LivePanel
{
    private Club? _showClub;
    private SquadList? _squadList;

    private bool RunAsEditor => Role == PanelRole.Editor;

    public void Open(Club club)
    {
        (_showClub, _squadList) = (club, null);
        ShowRows([]);
        NeedsUpdate();
        BringIn();
    }

    public override void RefreshPanel()
    {
        var club = _showClub ?? MyClub;
        _figures.Active = _side.Active = club is not null && !RunAsEditor;
        if (club is null)
        {
            ShowRows([]);
            return;
        }

        var u23Manager = RunAsEditor ? null : club.GetStaffMember(StaffType.U23Manager);
        var view = u23Manager is null ? SquadList.All : _squadList ?? SquadList.FirstTeam;
        var summary = new SquadSummary(club, view);
        (_squadButtonBar.Active, _squadButtonBar.Selected) = (u23Manager is not null, (int)view);
        _managersReportBtn.Active = club == MyClub;
        _badge.SetBadge(club);
        if (ID is null)
            _title.TitleText = club.ClubName;
        _title.Subtitle = Utils.StringFormat(ScriptLocalization.MaxSquad, club._squadController.GetTargetSquadSize());
        ShowRows(summary.Rows);
        ShowFigures(club, summary, ofFirstTeam: view != SquadList.U23);
        _summary.Children = view == SquadList.U23 ? [U23Card(u23Manager!), Positions(summary)] : [Strength(summary), Positions(summary), Money(summary)];
    }

    protected internal override void OnReturnHome()
    {
        (_showClub, _squadList) = (null, null);
        ShowRows([]);
        NeedsUpdate();
    }

    private void ShowRows(IReadOnlyList<Player> players)
    {
        foreach (var list in _playerLists)
            list.Items = players;
    }

    private void ShowPage(int page)
    {
        foreach (var (index, list) in _playerLists.Index())
            list.Active = index == page;
    }

    private void ChooseView(int view)
    {
        _squadList = (SquadList)view;
        RefreshPanel();
    }

    private void ShowCards() => GetParentGroup()!.ShowPanel(PanelManager.Instance.Get<SquadDisplay_Panel>()!, storePrevious: false);
}
