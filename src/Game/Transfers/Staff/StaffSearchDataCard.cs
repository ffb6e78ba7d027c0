/*
 * Shows a staff member whom the user might hire and starts the dealings with him. SetStaff stores
 * the person, and UpdateDisplayData fills the page from him and the user's club: on showing, on a
 * new person while active, and on PanelManager's Changed. The approach button runs OnMakeApproach,
 * where StaffApproach.For decides between compensation, contract talks and a refusal. When an
 * approach has been paid for, GoOnIfPaidFor leads back to OnMakeApproach.
 */
namespace Pitchwright.Game;

/// <summary>Somebody whom the user might hire, laid out like an application.</summary>
public sealed partial class StaffSearchDataCard : BasePanel
{
    private Staff _staff = null!;

    /// <summary>
    /// Splits people into two kinds: holders of a coaching badge get the tactics card and a
    /// coaching qualification, others the comparison and a physio qualification.
    /// </summary>
    private bool IsFootballMind => StaffActions.HoldsCoachingBadge(_staff.Position);

    public void SetStaff(Staff staff)
    {
        _staff = staff;
        // An inactive panel can wait, because OnShow updates it.
        if (IsActive())
            UpdateDisplayData();
    }

    protected override void OnShow() => UpdateDisplayData();

    protected override void OnEnabled()
    {
        Listen(User.ApproachPaidFor, GoOnIfPaidFor);
        Listen(PanelManager.Instance.Changed, UpdateDisplayData);
    }

    private void UpdateDisplayData()
    {
        // SetStaff may not have been called yet, and the steps below need both a person and a
        // club.
        if (MyClub is not { } club || _staff is null)
            return;

        (_title.TitleText, _title.Subtitle) = (_staff.Name, _staff._currentClub?.ClubName ?? "");
        _portrait.Show(_staff);
        ShowContract();
        ShowTactics();
        ShowComparison(club);
        ShowFit(club);
        _agent.Show(Utils.GetAgentAvatar(_staff), Utils.GetAgentName(_staff), ScriptLocalization.HisAgent);
        // A person without a club, or one for whom a bid was accepted, can be offered a contract
        // directly; others need an approach first.
        var needsRelease = _staff._currentClub is not null && !StaffTransferMarket.Instance.HasHadBidAccepted(_staff);
        _approach.Term = needsRelease ? ScriptTerms.Make_Approach : ScriptTerms.Offer_Contract;
        // The club's own staff get no button, nor does anyone whose ClubID is 0 or less.
        _approach.Active = _staff._currentClub != club && _staff.ClubID > 0;
    }

    private void ShowContract()
    {
        _contract.Aside = _staff.GetContractStatusString();
        _wage.Text = Utils.GetFormattedCurrency(_staff.Wage);
        _until.Text = _staff.GetContractExpiryYearString();
        _morale.Show(_staff.Morale, _staff.MoraleChange);
        _level.Text = IsFootballMind ? Staff.GetCoachingQualification(_staff.Rating) : Staff.GetPhysioQualification(_staff.Rating);
        _levelBadge.Sprite = StaffArt.EmblemOf(_staff.Position);
    }

    private void ShowTactics()
    {
        (_tactics.Active, _comparison.Active) = (IsFootballMind, !IsFootballMind);
        _manner.Value = IfKnown(Utils.GetPersonalityString(_staff.Personality));
        _style.Value = IfKnown(Utils.GetPlayingStyleString(_staff.PreferredPlaystyle));
        _formation.Value = IfKnown(Utils.GetFormationString(_staff.PreferredFormation));
        _withBall.Value = IfKnown(Utils.GetMentalityString((int)_staff.Mentality));
        _withoutBall.Value = IfKnown(Utils.GetTacticString((int)_staff.Tactic));
        // Marker i takes position i of the formation. This runs even when the tactics card is
        // inactive.
        for (var i = 0; i < _markers.Length; i++)
            _pitch.Put(_markers[i], Pitch.SpotOf(FormationManager.GetPositionOrigin(_staff.PreferredFormation, i)));
    }

    private static string IfKnown(string? text) => string.IsNullOrEmpty(text) ? ScriptLocalization.Unknown : text;

    /// <summary>Who has no say in how the team plays is shown beside the holder of his post.</summary>
    private void ShowComparison(Club club) =>
        _rivals.Children = [.. new[] { _staff, club.GetStaffMember(_staff.Position) }.OfType<Staff>().Distinct().Select(Rival)];

    private void ShowFit(Club club)
    {
        _board.SetFromSeed(AvatarSeed.GetSeedForBoard(club));
        // Positive means better than the club's staff rating: 70 against 64 gives 6, which picks
        // the sentence and goes to the finding as well.
        var lead = _staff.Rating - club.GetStaffRating();
        _besideStaff.Show(lead switch
        {
            > 0 => ScriptLocalization.StaffRatedHigherThanAverage,
            < 0 => ScriptLocalization.StaffRatedLowerThanAverage,
            _ => ScriptLocalization.StaffRatedSameAverage,
        }, lead);

        var agrees = ScoutVerdict.SuitsManager(_staff.PreferredPlaystyle, club);
        var onStyle = agrees
            ? UsersRole.Pick(ScriptLocalization.MatchesManagersPreferredPlayStyle, ScriptLocalization.MatchesYourPlayStyle)
            : UsersRole.Pick(ScriptLocalization.DoesntMatchManagersPreferredPlayingStyle, ScriptLocalization.DoesntMatchYourPlayStyle);
        _besideManager.Show(onStyle, agrees);
        // The line on playing style is written for everybody but shown for these three posts only.
        _besideManager.Active = _staff.Position is StaffType.AssistantManager or StaffType.Coach or StaffType.AcademyManager;
        ShowBudget(_forWages, ScriptLocalization.RemainingWageBudgetAmount, club._financeController.GetRemainingWageBudget(perWeek: true));
        ShowBudget(_forFees, ScriptLocalization.FundsAvailableAmount, club._financeController.GetRemainingTransferBudget(excludeWitheld: true));
    }

    /// <summary>
    /// Math.Min lets only an overspent budget through as a value: 500 left gives 0, while -200
    /// stays -200.
    /// </summary>
    private static void ShowBudget(Finding line, string sentence, int left) =>
        line.Show(Utils.StringFormat(sentence, Utils.GetFormattedCurrency(left)), Math.Min(left, 0));

    private void OnMakeApproach()
    {
        if (MyClub is not { } club)
            return;

        switch (StaffApproach.For(_staff, club))
        {
            case StaffApproach.Compensation:
                PanelManager.Instance.OpenCompensation(_staff);
                break;
            case StaffApproach.Salary:
                Screens.OpenContractTalks(_staff);
                break;
            // The narrower refusal must stand before the general one, which would otherwise catch
            // it. This warning is also given _staff, the person still to be persuaded.
            case StaffApproach.Refusal { OffersPersuasion: true } refusal:
                PanelManager.Instance.ShowWarning(refusal.Speaker, refusal.Message, refusal.Face, isPlayer: false, refusal.OffersUpgrade, _staff);
                break;
            case StaffApproach.Refusal refusal:
                Screens.ShowWarning(refusal.Speaker, refusal.Message, refusal.Face, offerTierUpgrade: refusal.OffersUpgrade);
                break;
        }
    }

    private void GoOnIfPaidFor()
    {
        // The event tells this handler no name, so it checks that the payment concerns the person
        // on show.
        if (User.HasPaidToApproach(_staff))
            Start(ApproachAgain());
    }

    /// <summary>The agent finishes first.</summary>
    private IEnumerator ApproachAgain()
    {
        yield return null;
        // StaffApproach.For is asked afresh, so the payment counts in its answer but does not fix
        // the outcome here.
        OnMakeApproach();
    }
}
