namespace Pitchwright.Game;

/// <summary>The stadium scene's own screen: it moves between the areas, and takes what their cards ask for to the pop-up.</summary>
public sealed partial class Stadium_Panel : BasePanel
{
    private readonly SeatingWindow _seating;
    private readonly GroundsOverview_Panel _overview;

    /// <summary>In the order of the tabs: the six areas, then the overview.</summary>
    private readonly StadiumWindow[] _tabbed;

    public Stadium_Panel(Club club)
    {
        Club = club;
        Grounds = new(club, Covered);
        _tabbed =
        [
            _seating = new SeatingWindow(this) { m_startActive = true },
            new FacilitiesWindow(this), new AcademyWindow(this), new TrainingWindow(this), new FitnessWindow(this), new MedicalWindow(this),
            _overview = new GroundsOverview_Panel(this),
        ];
        Windows = [.. _tabbed, new StadiumUpgrade_Popup(this)];
    }

    public Club Club { get; }

    public StadiumController Grounds { get; }

    /// <summary>What lies over the model, one at a time.</summary>
    public IReadOnlyList<StadiumWindow> Windows { get; }

    private static FacilitiesUpgradePopUp UpgradePopUp => PanelManager.Instance.Get<FacilitiesUpgradePopUp>()!;

    public ConstructionJob? JobOf(ConstructionType type) =>
        ConstructionController.Instance.GetActiveJobsForClub(Club.ClubID).FindLast(job => job._jobType == type);

    public void NextTarget() => SetActiveDisplay(Beside(1));

    public void PreviousTarget() => SetActiveDisplay(Beside(-1));

    /// <summary>Ends the preview, glides to an area and shows its card.</summary>
    public void SetActiveDisplay(FocusTarget area)
    {
        Grounds.ResetDisplays();
        Grounds.Camera.SetFocus(area);
        ShowTab((int)area);
    }

    public void PreviewNextRank()
    {
        if (Grounds.IsPreviewActive)
            Grounds.ResetDisplays();
        else
            Grounds.PreviewNextRank();
    }

    public void HomePressed() => LoadingScene.Load(SceneID.Hub);

    public void OnUpgrade(ConstructionOrder order)
    {
        if (!order.IsAllowed)
            return;
        UpgradePopUp.SetUpgradeDetails(order);
        UpgradePopUp.BringIn();
    }

    public void OnExpedite(ConstructionJob job)
    {
        if (job._expedited)
            return;
        UpgradePopUp.SetExpediteDetails(job);
        UpgradePopUp.BringIn();
    }

    /// <summary>A job has been started or expedited.</summary>
    public void UpdateConstructionDisplays()
    {
        Grounds.ResetDisplays();
        UpdateDisplayData();
        Windows.FirstOrDefault(window => window.GetParentGroup()?.ActivePanel == window)?.UpdateStatus();
    }

    /// <summary>The card of the new stadium has gone: the seats are back as they were chosen.</summary>
    public void StadiumPanelDismissed() => _seating.ComeBack();

    /// <summary>True if the key moved the camera.</summary>
    public bool Steer(Key key)
    {
        if (key == Key.PageDown)
            NextTarget();
        else if (key == Key.PageUp)
            PreviousTarget();
        else
            return Grounds.View.Steer(key);
        return true;
    }

    protected override void OnShow()
    {
        var jobs = ConstructionController.Instance.GetActiveJobsForClub(Club.ClubID);
        if (jobs.DistinctBy(job => job._jobType).Count() < jobs.Count)
            Log.Error(ScriptLocalization.MultipleBuildingJobsOfSameTypeActive);
        ShowModel(true);
        _badge.SetBadge(Club);
        _title.TitleText = Club.GetGroundName();
        UpdateDisplayData();

        // The board may give money in a pop-up.
        Listen(PanelManager.Instance.Changed, UpdateDisplayData);
    }

    protected internal override bool OnBackKey()
    {
        HomePressed();
        return true;
    }

    private FocusTarget Beside(int step) => Areas.All[((int)Grounds.Camera.CurrentFocusTarget + step + Areas.All.Length) % Areas.All.Length];

    private void Choose(int tab)
    {
        if (_tabbed[tab] == _overview)
            ShowTab(tab);
        else
            SetActiveDisplay((FocusTarget)tab);
    }

    private void ShowTab(int tab)
    {
        _tabs.Selected = tab;
        ShowModel(_tabbed[tab] != _overview);
        _tabbed[tab].BringIn();
    }

    /// <summary>The page is not painted while the model covers it.</summary>
    private void ShowModel(bool shown) => (Grounds.View.Active, UIManager.Instance.Find<Backdrop>()!.Active) = (shown, !shown);

    private void UpdateDisplayData()
    {
        if (!Stage!.IsPortrait)
            _title.Subtitle = Utils.StringFormat(ScriptLocalization.CapacityWithAmount, Club.GetCapacity(true));
        _funds.Text = StadiumTexts.Funds(Club);
    }
}
