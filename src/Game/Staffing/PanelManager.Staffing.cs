/*
 * Opens the panels about staff and single players after checking that the person can still be
 * dealt with. The talks and the termination answer with a word that he has left when their check
 * fails. Panels are looked up by type with a message for the case that one does not exist, and
 * each is given its person or club as it is opened.
 */
namespace Pitchwright.Game;

/// <summary>The ways to the contract table, to a member's page and to what coins buy for one player.</summary>
public sealed partial class PanelManager
{
    public void OpenContractTalks(Person person)
    {
        if (ContractTalk.CanTalkAbout(person))
            Found(Get<StaffRenewContractPopUp_Panel>(), "The contract table does not exist")?.Begin(person);
        else
            Client.Of(person).SayHeHasLeft();
    }

    public void OpenRenewalTalks(Person person)
    {
        // Narrower than OpenContractTalks: the person must be the user's own before the general
        // check is even made.
        if (ContractTalk.IsOwn(person))
            OpenContractTalks(person);
        else
            Client.Of(person).SayHeHasLeft();
    }

    public void OpenTermination(Person person)
    {
        if (ContractTermination.IsStillHere(person))
            Open<StaffTerminateContractPopUp>("Termination popup does not exist", popUp => popUp.SetPerson(person));
        else
            Client.Of(person).SayHeHasLeft();
    }

    public void OpenRetraining(Player player) => Open<PlayerRetraining_Popup>("Retraining popup does not exist", popUp => popUp.GetPotentialPositions(player));

    public void OpenRehabilitation(Player player) => Found(Get<PhysioPopUp>(), "Physio popup does not exist")?.ShowInjuredPlayer(player);

    public void ShowStaffMember(Staff member)
    {
        // The user himself gets his profile, an employee of his club the full page, and anybody
        // else the plain card. Without a club, all others get the card.
        if (member.IsUser)
            Show(ScreenID.Profile);
        else if (MyClub is { } club && club._staffController.Employs(member))
            Open<MyStaffDataCard>("Staff page does not exist", page => page.SetStaff(member));
        else
            ShowStaffCard(member);
    }

    public void ShowStaffEditorPanel(Club club)
    {
        if (Found(Get<Staff_Panel>(PanelRole.Editor), "Staff editor panel does not exist") is not { } editor)
            return;
        // The editor gets its club before it comes in.
        editor.SetUpStaffEditor(club);
        editor.BringIn();
    }

    /// <summary>A word from the board that stays until it has been read.</summary>
    public void ShowBoardsNotice(string message) => Notify(notice =>
    {
        notice.BringIn();
        notice.SetMessageText(ScriptLocalization.The_Board, message);
    });
}
