/*
 * Shows who holds each role of a club, what the staff cost and whose contracts are ending, and
 * leads on to each person. Refresh starts from GetSetupForClub, fills the cards and then the
 * blocks around them, and sets their click handlers anew. Clicks pass through Open or OpenUser,
 * where the panel's role chooses between a person's page and the avatar editor. The user can be
 * the manager himself, so his entry is told apart by IsUser throughout.
 */
namespace Pitchwright.Game;

/// <summary>The ten roles of a club at a glance. As <see cref="PanelRole.Editor"/> it leads to their faces and names instead of their pages.</summary>
public sealed partial class Staff_Panel : StaffScreen
{
    /// <summary>
    /// Lies outside the role numbers, which start at 0, so it can't be taken for a card's role.
    /// </summary>
    private const int YourOwnEntry = -1;

    /// <summary>
    /// While this is null the panel shows the user's own club.
    /// </summary>
    private Club? _editedClub;

    private bool IsEditor => Role == PanelRole.Editor;

    public void SetUpStaffEditor(Club club) => _editedClub = club;

    public Club? GetSetupForClub() => _editedClub ?? MyClub;

    /// <param name="staffMember">A role's number, or -1 for the user's own entry.</param>
    public void OnClickStaffMember(int staffMember)
    {
        // The user's own entry is settled first, whatever the lookup gave. A vacant role or a
        // caretaker opens nothing.
        var member = GetSetupForClub()?.GetStaffMember((StaffType)staffMember);
        if (staffMember == YourOwnEntry || member is { IsUser: true })
            OpenUser();
        else if (member is { IsCaretaker: false })
            Open(member);
    }

    public void OnEditStaffName(int staffMember)
    {
        // Where the user holds the role his surname is edited, since his name is kept apart from
        // the staff's. Vacant roles and caretakers can't be renamed.
        var member = GetSetupForClub()?.GetStaffMember((StaffType)staffMember);
        if (member is { IsUser: true })
            OnEditUserName(surname: true);
        else if (member is { IsCaretaker: false })
            PanelManager.Instance.ShowTextEntryPopUp(member);
    }

    public void OnEditUserName(bool surname) => PanelManager.Instance.ShowTextEntryPopUp(surname);

    protected override void Refresh()
    {
        // The subtitle is emptied as well, so that no count or club name from an earlier refresh
        // remains when there is no club.
        var club = GetSetupForClub();
        (_content.Active, _noClub.Active, _title.Subtitle) = (club is not null, club is null, "");
        if (club is null)
            return;

        foreach (var card in _cards)
        {
            var member = club.GetStaffMember(card._staffType);
            // The user's entry is swapped for his manager figure for display alone. The handler
            // below passes the role's number and looks the holder up again when clicked.
            card.Show(club, member is { IsUser: true } ? User.GetYourselfAsManager() : member);
            card.Clicked = member is { IsCaretaker: false } ? () => OnClickStaffMember((int)card._staffType) : null;
        }

        // Counts the roles that aren't vacant: with ten cards and two vacancies the subtitle gets
        // 8 and 10.
        var filled = _cards.Count(card => !club._staffController.IsVacant(card._staffType));
        _title.Subtitle = IsEditor ? club.ClubName : Utils.StringFormat(ScriptLocalization.StaffRolesFilled, filled, _cards.Length);
        ShowTotals(club);
        ShowEndingContracts(club);
        ShowBesideManager(club);
    }

    private void ShowTotals(Club club)
    {
        // Has to run before the rating is read, so that the number and its shade are up to date.
        club.UpdateStaffRating();
        (_staffRating.Text, _staffRating.Colour) = ($"{club.GetStaffRating()}", Shades.OfRating(club.GetStaffRating()));
        _badge.SetBadge(club);
        _wages.Text = Utils.StringFormat(ScriptLocalization.WageHeader, Utils.GetFormattedCurrency(club._staffController.GetTotalStaffWage()));
    }

    private void ShowEndingContracts(Club club)
    {
        var ending = club._staffController.GetEndingContracts();
        _nothingEnds.Active = ending.Count == 0;
        // All lines are hidden first, because the loop below touches no more lines than there are
        // contracts. If five ended before and three do now, the last two stay hidden.
        foreach (var line in _endingLines)
            line.Active = false;
        foreach (var (line, (member, end)) in _endingLines.Zip(ending))
        {
            line.Show(member, DateText.Month(end));
            (line.Active, line.Clicked) = (true, member.IsUser ? OpenUser : () => Open(member));
        }
    }

    /// <summary>Below the manager stands the user; where he is the manager himself, the man whom he has set aside.</summary>
    private void ShowBesideManager(Club club)
    {
        // Needs an entry for the manager's role, even if a caretaker holds it. The result is null
        // in the editor, when the user isn't the manager, or when he has set nobody aside.
        var setAside = club.GetStaffMember(StaffType.Manager)!.IsUser && !IsEditor ? club._staffController.GetEmployee(StaffType.Manager) : null;
        _you.Active = club == MyClub && setAside is null;
        _yourRating.Rating = User.GetRating();
        _yourContract.Text = User.HasOpenEndedContract()
            ? ScriptLocalization.ContractOpenEnded
            : Utils.StringFormat(ScriptLocalization.StaffUntil, DateText.Year(User.contractExpiry));
        // A caretaker who was set aside gets no tile, and the user's card stays hidden too, so the
        // space is then empty.
        _setAside.Active = setAside is { IsCaretaker: false };
        if (setAside is not { IsCaretaker: false })
            return;
        _setAside.Show(club, setAside);
        // Opens the man directly, because a lookup by the manager's role would find the user.
        _setAside.Clicked = () => Open(setAside);
    }

    private void Open(Staff member)
    {
        if (IsEditor)
            PanelManager.Instance.ShowAvatarEditorPopUp(member);
        else
            Screens.ShowStaffMember(member);
    }

    private void OpenUser()
    {
        if (IsEditor)
            PanelManager.Instance.ShowAvatarEditorPopUp();
        else
            Screens.Show(ScreenID.Profile);
    }
}
