/*
 * Edits a single name, whose owner is chosen by one of the Set methods before the pop-up is shown.
 * OnShow reads the present name through Stored and fills the fields; Written turns the typed text
 * back into a name, or into null if it is refused. OnEndEdit then lets Store write the name to its
 * owner, raises the event that belongs to it and closes. Stored and Store have to agree on which
 * owner the fields point to.
 */
namespace Pitchwright.Game;

/// <summary>Edits one name: of a club or its ground, a player, a staff member, a competition, or the user himself.</summary>
public sealed partial class TextEntryPopUp : PopUp
{
    /// <summary>
    /// At most one of these four is set, and with none set the user's own name is edited. Each Set
    /// method writes all of them, so that nothing left from an earlier edit can send the name to
    /// the wrong owner.
    /// </summary>
    private Club? editClub;
    private Player? editPlayer;
    private Staff? editStaff;
    private string? competitionID;
    /// <summary>
    /// For a club, true means its name and false its ground; for the user, true means the surname
    /// and false the first name. Other owners don't depend on it.
    /// </summary>
    private bool editMainName;

    public event Action? OnTeamNameChanged;

    public event Action? OnGroundNameChanged;

    public event Action? OnPlayerNameChanged;

    public event Action? OnStaffNameChanged;

    public event Action? OnCompetitionNameChanged;

    public event Action? OnYourNameChanged;

    /// <summary>
    /// For a person inputField lies in the hidden part of the card, so the focus goes to the
    /// surname.
    /// </summary>
    protected override Element FirstFocus => IsPerson ? inputFieldSurname : inputField;

    private bool IsPerson => editPlayer is not null || editStaff is not null;

    /// <summary>The club's name, or its ground's.</summary>
    public void SetClub(Club club, bool mainName) => (editClub, editPlayer, editStaff, competitionID, editMainName) = (club, null, null, null, mainName);

    public void SetPlayer(Player player) => (editClub, editPlayer, editStaff, competitionID, editMainName) = (null, player, null, null, true);

    public void SetPlayer(Staff staff) => (editClub, editPlayer, editStaff, competitionID, editMainName) = (null, null, staff, null, true);

    public void SetCompetition(string compID) => (editClub, editPlayer, editStaff, competitionID, editMainName) = (null, null, null, compID, true);

    /// <summary>The user's own surname, or his first name.</summary>
    public void SetUserName(bool surname) => (editClub, editPlayer, editStaff, competitionID, editMainName) = (null, null, null, null, surname);

    /// <summary>Stores what was written and closes; a name that cannot be kept leaves the pop-up open.</summary>
    public void OnEndEdit()
    {
        if (Written() is not { } name)
            return;
        // Has to come before Store, after which the stored name would equal the typed one and the
        // change would go unnoticed.
        if (name != Stored())
            GameSession.Current.Saves.TakeUp();
        // Store hands back the handlers, or null if nobody listens. They run with the new name
        // already written, even when it equals the old one.
        Store(name)?.Invoke();
        Dismiss();
    }

    protected override void OnShow()
    {
        var name = Stored();
        singleNameObj.Active = !IsPerson;
        multiNameObj.Active = IsPerson;
        promptText.Term = Prompt();
        // Splits at the first dot: "J.Smith" gives "J" and "Smith". Without a dot the index is -1,
        // so the initial stays empty and the surname starts at 0, taking the whole name.
        var dot = name.IndexOf('.');
        inputField.Text = name;
        inputFieldInitial.Text = dot < 0 ? "" : name[..dot];
        inputFieldSurname.Text = name[(dot + 1)..];
        ShowWhetherAccepted();
    }

    /// <summary>
    /// The order of the arms matters: the ground is reached only after the arm for the club's main
    /// name has failed.
    /// </summary>
    private string Prompt() => this switch
    {
        { editClub: not null, editMainName: true } => ScriptTerms.Edit_Team_Name,
        { editClub: not null } => ScriptTerms.Edit_Ground,
        { IsPerson: true } or { competitionID: not null } => ScriptTerms.EditName,
        _ => editMainName ? ScriptTerms.EditSurname : ScriptTerms.EditFirstName,
    };

    private string Stored()
    {
        if (editClub is not null)
            return editMainName ? editClub.ClubName : editClub.Ground;
        if (IsPerson)
            return editPlayer?.PlayerName ?? editStaff!.Name;
        if (competitionID is not null)
            return CompetitionManager.Instance.GetCompetitionName(competitionID);
        var user = User;
        return editMainName ? user._lastName : user._firstName;
    }

    /// <summary>The name as it will be kept; none if it can't be.</summary>
    private string? Written()
    {
        if (!IsPerson)
            return TypedName.TryClean(inputField.Text, out var name) ? name : null;
        // Each part has to pass on its own before the joined name is checked, so an accepted
        // surname can't make up for a refused initial.
        return TypedName.TryClean(inputFieldInitial.Text, out var initial) && TypedName.TryClean(inputFieldSurname.Text, out var surname)
            && TypedName.TryClean($"{initial}.{surname}", out var whole) ? whole : null;
    }

    private Action? Store(string name)
    {
        if (editClub is not null && editMainName)
        {
            editClub.ClubName = name;
            return OnTeamNameChanged;
        }
        if (editClub is not null)
        {
            editClub.Ground = name;
            return OnGroundNameChanged;
        }
        if (editPlayer is not null)
        {
            editPlayer.PlayerName = name;
            return OnPlayerNameChanged;
        }
        if (editStaff is not null)
        {
            editStaff.Name = name;
            return OnStaffNameChanged;
        }
        if (competitionID is not null)
        {
            CompetitionManager.Instance.SetCompetitionName(competitionID, name);
            return OnCompetitionNameChanged;
        }

        var user = User;
        // SetName takes both names, so the one that isn't edited is passed back as it was.
        user.SetName(editMainName ? user._firstName : name, editMainName ? name : user._lastName);
        return OnYourNameChanged;
    }
}
