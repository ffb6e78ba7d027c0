/*
 * Shows one employee at a time and offers what can be done with him. A caller hands over the
 * member through SetStaff; Refresh then checks that he is still employed, fills the person's
 * cards, sets the buttons and passes him to the blocks of his work. Those blocks are rebuilt only
 * for another member or role and otherwise just filled again. The buttons for single roles come
 * from one table, s_roleActions, which both the layout and ShowActions walk in the same order.
 */
namespace Pitchwright.Game;

/// <summary>The page of one of the user's staff: the person and what can be done about him on one side, his work on the other.</summary>
public sealed partial class MyStaffDataCard : StaffScreen
{
    /// <summary>
    /// Whom the present blocks were made for; null until the first refresh, which therefore builds
    /// them.
    /// </summary>
    private (Staff Member, StaffType Role)? _builtFor;
    private IStaffWork[] _blocks = [];

    public Staff? staffMember { get; private set; }

    /// <summary>
    /// Must come before any button is used, since their handlers take staffMember to be set.
    /// </summary>
    public void SetStaff(Staff newStaffMember)
    {
        staffMember = newStaffMember;
        MarkStale();
    }

    public StaffType GetStaffType() => staffMember?.Position ?? StaffType.Manager;

    protected override void OnShow()
    {
        // Somebody who has left is not drawn here; Refresh is what would lead away from his page.
        if (IsStillHere)
            Refresh();
        MarkStale();
    }

    /// <summary>The page of somebody who has left gives way to the overview.</summary>
    protected override void Refresh()
    {
        // Everything below relies on this check: it proves that both the club and the member are
        // there, which the null-forgiving marks then take for granted. Without a club the way
        // leads home, otherwise to the staff overview.
        if (!IsStillHere)
        {
            FindAbove<HubScene>()!.GoTo(MyClub is null ? ScreenID.Home : ScreenID.Staff);
            return;
        }

        var (club, member) = (MyClub!, staffMember!);
        ShowPerson(club, member);
        ShowActions(club, member);
        // The role is compared as well as the person, so a member who changes from assistant to
        // manager gets the blocks of his new work though he is the same object.
        if (_builtFor != (member, member.Position))
        {
            _builtFor = (member, member.Position);
            _work.Children = WorkOf(member.Position);
            // Kept so that later refreshes need not search the tree. It has to follow the new
            // children, or the old blocks would be filled instead.
            _blocks = [.. _work.FindAll<IStaffWork>()];
        }

        // Runs at each refresh, also when nothing was rebuilt, because the work may have changed
        // while the member has not.
        foreach (var block in _blocks)
            block.Show(club, member);
    }

    /// <summary>
    /// False without a member, without a club, or when the club no longer employs him.
    /// </summary>
    private bool IsStillHere => staffMember is { } member && MyClub is { } club && club._staffController.Employs(member);

    private void ShowPerson(Club club, Staff member)
    {
        (_title.TitleText, _title.Subtitle) = (member.Name, StaffDataCard.RoleOf(member));
        _portrait.Show(club, member);
        _age.Value = $"{member.GetAge()}";
        _nationality.Value = Localization.Text(member.Nationality);
        _contract.Aside = member.IsCaretaker ? "" : member.GetContractStatusString();
        _wage.Text = Utils.StringFormat(ScriptLocalization.WageHeader, Utils.GetFormattedCurrency(member.Wage));
        // Morale counts out of 100: at 62.5 the figure shows 62, as the cast drops the fraction,
        // and the meter gets 0.625.
        _morale.Show((int)member.Morale, member.Morale / 100, Shades.OfMorale(member.Morale));
        _until.Value = member.IsCaretaker ? ScriptLocalization.NotApplicable : DateText.Month(member.GetLastContractDay());
        // Left blank for a caretaker, and also when the stored start date cannot be parsed.
        _joined.Text = member.IsCaretaker || !StoredDate.TryParse(member.GetContractStartDateString(), out var joined)
            ? ""
            : Utils.StringFormat(ScriptLocalization.JoinedTheClubOn, DateText.Day(joined));
        (_emblem.Sprite, _qualification.Text) = (StaffArt.EmblemOf(member.Position), StaffActions.GetQualification(member));
        _agent.Show(Utils.GetAgentAvatar(member), Utils.GetAgentName(member), ScriptLocalization.Agent);
    }

    private void ShowActions(Club club, Staff member)
    {
        _renew.Enabled = _terminate.Enabled = !member.IsCaretaker;
        // The term tells why training is closed. A caretaker keeps the usual term without a hint;
        // a member who has learnt everything is told so, and anybody else who cannot train is said
        // to be on a course.
        _train.Enabled = StaffActions.CanTrain(member);
        (_train.Term, _train.Hint) = _train.Enabled || member.IsCaretaker ? (ScriptTerms.Train_Staff, null)
            : StaffActions.HasLearntAll(member) ? (ScriptTerms.StaffFullyTrained, ScriptLocalization.StaffLearntAll)
            : (ScriptTerms.Training_NA, ScriptLocalization.StaffOnCourse);
        // A button shows if its action lists the member's role and its condition, where it has
        // one, holds for the club.
        foreach (var (button, action) in _roleButtons.Zip(s_roleActions))
            button.Active = action.Roles.Contains(member.Position) && (action.IsOffered?.Invoke(club) ?? true);
        // The whole row goes when no button is left, so that it takes no room below the work.
        _roleRow.Active = _roleButtons.Any(button => button.Active);
    }

    private void OnClickTraining()
    {
        // The pop-up is told of the member before it comes in.
        var popUp = PanelManager.Instance.Get<StaffTrainingPopUp>()!;
        popUp.SetStaffType(staffMember!);
        popUp.BringIn();
    }

    private void OnClickRenewContract() => StaffActions.AskForRenewal(staffMember!);

    private void OnClickTerminateContract() => Screens.OpenTermination(staffMember!);

    private void OnDemoteStaffMember()
    {
        // The demotion is done first, so whatever is drawn afterwards finds the staff in their new
        // roles.
        MyClub!._staffController.RestoreManagerToAssistantManager();
        GoToLastPanel();
        MarkStale();
    }

    /// <summary>A button below the work of some roles.</summary>
    private sealed record RoleAction(StaffType[] Roles, string Term, string Icon, Action<MyStaffDataCard> Act, Func<Club, bool>? IsOffered = null);

    /// <summary>
    /// One entry makes one button, in this order. An entry without a condition is offered to its
    /// roles at any time; the squad's rehabilitation, for one, also needs at least one injured
    /// player and a club for which IsUsedBy holds. The table is static, so actions reach the member
    /// through the page they are given.
    /// </summary>
    private static readonly RoleAction[] s_roleActions =
    [
        new([StaffType.Manager], ScriptTerms.MeetTheManager, "social", page => StaffActions.Meet(page.staffMember!), UserDirects),
        new([StaffType.Manager], ScriptTerms.Suggest_Tactics, "tactics", page => Screens.ShowForceTactics(page.staffMember!), UserDirects),
        new([StaffType.Manager], ScriptTerms.DemoteBtn, "down", page => page.OnDemoteStaffMember(), club => club._staffController.HasActingManager),
        new([StaffType.AssistantManager], ScriptTerms.StaffBoostMorale, "morale", _ => Offer(StoreManager.PurchaseID.MoraleCamp)),
        new([StaffType.AssistantManager], ScriptTerms.PromoteToManagerBtn, "up", _ => StaffActions.ProposeAssistantAsManager(MyClub!),
            club => club._staffController.CanPromoteAssistant),
        new([StaffType.Coach], ScriptTerms.Training_Schedule, "training", _ => Screens.Show(ScreenID.Training)),
        new([StaffType.Coach], ScriptTerms.Set_Playing_Style, "tactics", page => StaffActions.AskToAdoptStyle(page.staffMember!)),
        new([StaffType.Physiotherapist], ScriptTerms.StaffSquadRehab, "injury", _ => Offer(StoreManager.PurchaseID.SquadRehabilitation),
            club => club._squadController.GetNumInjuredPlayers() > 0 && Rehabilitation.IsUsedBy(club)),
        new([StaffType.Scout, StaffType.OverseasScout], ScriptTerms.Shortlisted_Players, "star", _ => Screens.Show(ScreenID.Shortlist)),
        new([StaffType.CommercialManager], ScriptTerms.Finances, "finance", _ => Screens.Show(ScreenID.Finances)),
        new([StaffType.SportsScientist], ScriptTerms.StaffBoostFitness, "fitness", _ => Offer(StoreManager.PurchaseID.FitnessCamp)),
    ];

    /// <summary>A manager who has been set aside has no team to talk about.</summary>
    private static bool UserDirects(Club club) => !club.GetStaffMember(StaffType.Manager)!.IsUser;

    private static void Offer(StoreManager.PurchaseID purchase) => PanelManager.Instance.OfferPurchase(purchase);
}
