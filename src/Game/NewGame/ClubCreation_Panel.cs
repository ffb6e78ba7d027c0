/*
 * Gathers a new club in one ClubCreationData while the user moves between two pages. SetCountry,
 * ShowKitPage and KeepKit write to it, and Apply on the second page hands it to
 * OrientationSelectPanel. ShowStart refreshes the preview and decides whether Continue can be
 * pressed. Showing the panel again sets the stored country anew but leaves the page as it was.
 */
namespace Pitchwright.Game;

/// <summary>A club of the user's own on two pages: names and country, then shirt and badge. No club of the world changes here.</summary>
public sealed partial class ClubCreation_Panel : BasePanel
{
    private readonly ClubCreationData club = new();

    private NameField[] Fields => [_clubName, _stadiumName];

    private bool IsOnFirstPage => _names.Active;

    public void SetCountry(Country country)
    {
        club.country = country;
        foreach (var (other, toggle) in ClubCreationData.Countries.Zip(_countrySelect))
            toggle.SetQuietly(other == country);
        ShowStart();
    }

    public void Apply()
    {
        if (IsOnFirstPage)
            ShowKitPage();
        else
            PanelManager.Instance.Get<OrientationSelectPanel>()?.Show(club);
    }

    public void Back()
    {
        if (IsOnFirstPage)
            GoToLastPanel();
        else
            ShowPage(first: true);
    }

    /// <summary>
    /// The cursor goes to the club's name once the panel has come in, but not on the kit page,
    /// where that field is hidden.
    /// </summary>
    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (IsOnFirstPage)
            Stage!.Input.Focus = _clubName.Input;
    }

    protected internal override bool OnBackKey()
    {
        Back();
        return true;
    }

    protected override void OnCreated()
    {
        // Each change of a name runs ShowStart, so the title and the Continue button follow the
        // typing.
        foreach (var field in Fields)
            (field.Changed, field.Submitted) = (ShowStart, () => NameField.GoOnOrAsk(Fields, _next.Click));
    }

    protected override void OnShow() => SetCountry(club.country);

    private void ShowStart()
    {
        // The league is that of the club whose place is taken. Without such a club, or if it is in
        // no league, this is null: the text says that no place was found and Continue stays
        // disabled.
        var league = club.Predecessor?._currentLeague;
        _flag.Sprite = AvatarManager.Instance.GetCountryBadge((int)club.country);
        _title.Text = _clubName.Value ?? ScriptLocalization.Your_Club;
        _league.Text = league is null ? ScriptLocalization.FoundNoPlace : Utils.StringFormat(ScriptLocalization.FoundStartsIn, league.Name());
        _next.Enabled = league is not null && Fields.All(field => field.Value is not null);
    }

    /// <summary>
    /// The names are taken as present because Continue is enabled only while both fields have a
    /// value. The designer is loaded from the stored club, so a kit chosen before going back is
    /// there again.
    /// </summary>
    private void ShowKitPage()
    {
        (club.clubName, club.groundName) = (_clubName.Value!, _stadiumName.Value!);
        _kit.Load(club.clubName, club.kitColor1, club.kitColor2, club.kitStyle, club.selectedBadge);
        ShowPage(first: false);
    }

    private void ShowPage(bool first) => (_names.Active, _kit.Active) = (first, !first);

    private void KeepKit()
    {
        (club.kitColor1, club.kitColor2, club.kitStyle, club.selectedBadge) = (_kit.First, _kit.Second, _kit.Style, _kit.Badge);
        _badge.SetBadge(club.selectedBadge, club.kitColor1, club.kitColor2);
    }
}
