/*
 * Shows one club through ClubOverview, with a row of buttons that depends on how the panel was
 * opened. Edit names a club and brings the panel in with the editor's buttons; otherwise
 * RefreshPanel takes the user's own club and the game's buttons. Without either club, only the
 * title and a notice are left.
 */
namespace Pitchwright.Game;

/// <summary>A club on one page: the user's own, or in the name editor any club, with the buttons that change it.</summary>
public sealed class ClubOverviewPanel : LivePanel
{
    private readonly TitleBar _title = new() { Title = ScriptTerms.Club_Overview };
    private readonly ClubOverview _overview = new() { Grow = 1 };
    private readonly Row _buttons = new() { Gap = Space.Row, Firm = true };
    private readonly TermLabel _noClub = new(ScriptTerms.StoreNeedsClub) { Grow = 1, Colour = Theme.Quiet, TextAlign = Align.Centre };
    /// <summary>
    /// Null means the user's own club. Edit sets it, and it holds until OnReturnHome clears it.
    /// </summary>
    private Club? _clubEditor;

    public void Edit(Club club)
    {
        (_clubEditor, _title.Back) = (club, GoToLastPanel);
        // Comes last, so that a refresh on the way in already finds the club to edit.
        BringIn();
    }

    public override void RefreshPanel()
    {
        var club = _clubEditor ?? MyClub;
        // The overview and buttons are shown exactly when the notice is not, and this is settled
        // before the early return.
        _overview.Active = _buttons.Active = club is not null;
        _noClub.Active = club is null;
        if (club is null)
            return;

        _overview.Show(club);
        _buttons.Children = [.. _clubEditor is null ? GetGameButtons(club) : GetEditorButtons(club)];
    }

    protected internal override void OnReturnHome() => _clubEditor = null;

    protected override Element Build() => new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, _overview, _buttons, _noClub] };

    /// <summary>
    /// Runs anew at each refresh, so the league and fanbase buttons come and go with the season and
    /// the club's state. One to three buttons result.
    /// </summary>
    private static IEnumerable<PushButton> GetGameButtons(Club club)
    {
        yield return Offer(ScriptTerms.View_Squad, Icons.Squad, () => PanelManager.Instance.ShowSquad(club));
        if (ClubOverview.IsTableInSeason)
            yield return Offer(ScriptTerms.VIEW_LEAGUE, Icons.League, () => PanelManager.Instance.ShowLeagueOf(club));
        if (club.CanIncreaseFanbase())
            yield return Offer(ScriptTerms.Increase_Fanbase, Icons.Fans, () => PanelManager.Instance.OfferPurchase(StoreManager.PurchaseID.FanbaseIncrease));
    }

    private static IEnumerable<PushButton> GetEditorButtons(Club club) =>
    [
        Offer(ScriptTerms.Edit_Team_Name, Icons.Edit, () => PanelManager.Instance.ShowTextEntryPopUp(club, mainName: true)),
        Offer(ScriptTerms.Edit_Ground, Icons.Stadium, () => PanelManager.Instance.ShowTextEntryPopUp(club, mainName: false)),
        Offer(ScriptTerms.Edit_Kit, Icons.Kit, () => PanelManager.Instance.ShowKitEditor(club)),
        Offer(ScriptTerms.Edit_Staff, Icons.Staff, () => PanelManager.Instance.ShowStaffEditorPanel(club)),
    ];

    private static PushButton Offer(string term, Sprite icon, Action act) => new()
    {
        Term = term,
        Icon = icon,
        Grow = 1,
        Padding = (Space.Row, 0),
        Clicked = act,
    };
}
