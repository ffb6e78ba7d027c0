/*
 * Fills the profile's cards with the user's present state. OnShow registers for the changes that
 * matter and then refreshes once, so the page is right before the first of them arrives. Most
 * changes redraw all four parts, while new mail only touches the agent's card. Nothing is cached
 * between refreshes: each part reads the user, the club and the agent afresh.
 */
namespace Pitchwright.Game;

/// <summary>The user himself: his rating and what it is made of, his contract, his agent, his honours and every job he has had.</summary>
public sealed partial class MyProfilePanel : BasePanel
{
    protected override void OnShow()
    {
        foreach (var change in new[] { User.LooksChanged, User.BadgeChanged, User.ReputationChanged, User.AgentChanged, GameController.Instance!.JobChanged })
            Listen(change, Refresh);
        // Only the agent's card is redrawn for mail, which spares the career list from being
        // rebuilt.
        Listen(MailManager.Instance.MailBoxUpdated, UpdateAgentDetails);
        Refresh();
    }

    private void Refresh()
    {
        UpdateYourProfile();
        ShowContract();
        ShowHonours();
        UpdateAgentDetails();
    }

    private void UpdateYourProfile()
    {
        var user = User;
        // The meter shows the reputation without the agent, and the boost is what he adds. With 60
        // alone and 62.3 with him, the meter stands at 60 and the card's aside names 2.3; without
        // a gain the aside is empty.
        var (reputation, boost) = (user.GetReputation(false), user.GetReputation(true) - user.GetReputation(false));
        _you.Face.SetFromSeed(user._avatar);
        _you.Introduce(user.PlayingInManagerRole ? ScriptLocalization.Manager : ScriptLocalization.Director_of_Sport, user.GetFormalName());
        _nationalityText.Text = user._nationality;
        _ratingText.Rating = user.GetRating();
        _reputation.Percent = reputation;
        _tactical.Percent = user.managerialRating;
        _ratingCard.Aside = boost > 0 ? Utils.StringFormat(ScriptLocalization.ProfileAgentBoost, Math.Round(boost, 1)) : "";
        _coachingLevelText.Value = user.GetCoachingLevelString();
        _philosophy.Value = Utils.GetPlayingStyleString(user.PreferredPlaystyle);
    }

    /// <summary>
    /// Works with and without a club: a null club gives the out-of-work wording, four zeros for
    /// pay, and the jobs button in place of the resign button and the role.
    /// </summary>
    private void ShowContract()
    {
        var (user, club) = (User, MyClub);
        _badge.SetBadge(club);
        _clubText.Text = club?.ClubName ?? ScriptLocalization.OutOfWork;
        _contractExpText.Text = club is null ? ScriptLocalization.ProfileNoContract
            : user.HasOpenEndedContract() ? ScriptLocalization.ContractOpenEnded : Until(user.contractExpiry);
        // PayFigures takes its sums only when it is made, so new figures need a new one.
        _pay.Children = [club is null
            ? new PayFigures(0, 0, 0, 0)
            : new PayFigures(user.GetMonthlyWage(), user.GetWinBonus(), user.GetDrawBonus(), user.GetHitTargetBonus())];
        (_resign.Active, _role.Active, _seeJobs.Active) = (club is not null, club is not null, club is null);
        _roleButton.Term = UsersRole.Pick(ScriptTerms.RoleToManager, ScriptTerms.RoleToDirector);
        // Null both without a club and when the club has no manager; the rating in the text is
        // then 0.
        var manager = club?._staffController.GetEmployee(StaffType.Manager);
        _roleText.Text = Utils.StringFormat(manager is { IsCaretaker: true } ? ScriptLocalization.RoleCaretakerExplained
            : UsersRole.Pick(ScriptLocalization.RoleDirectorExplained, ScriptLocalization.RoleManagerExplained), (int)user.GetRating(), manager?.Rating ?? 0);
    }

    private void ShowHonours()
    {
        var user = User;
        (_leagueTitles.Value, _cupWins.Value) = ($"{user._leagueTitles}", $"{user._cupWins}");
        (_promotions.Value, _relegations.Value) = ($"{user._promotions}", $"{user._relegations}");
        _matchStatsText.Text = Utils.GetRecordAsString(user._allTimeRecords);
        (_sales.Value, _purchases.Value) = (MoneyLabel.Short(user.playerSales), MoneyLabel.Short(user.playerPurchases));
        // Fees received less fees paid, so buying for more than was sold gives a negative sum. The
        // cast makes the subtraction run in 64 bits.
        _transferNet.Value = MoneyLabel.Short((long)user.playerSales - user.playerPurchases);
        // Emptied first, since each refresh adds the whole history again and would otherwise
        // repeat every job.
        _careerHistory.ClearList();
        foreach (var job in user.GetJobHistory())
            _careerHistory.AddItem(new CareerHistoryListItem(job));
    }

    private void UpdateAgentDetails()
    {
        // An agent is a number, and -1 stands for having none. The button for finding jobs is then
        // hidden, and the other one offers to hire.
        var agent = User.currentAgent;
        if (agent == -1)
            _agent.Show(-1, ScriptLocalization.ProfileNoAgent, ScriptLocalization.ProfileNoAgentExplained);
        else
            _agent.Show(Utils.GetAgentAvatar(agent), Utils.GetAgentName(agent), Until(User.GetAgentContractExpire()));
        (_findJobsButton.Active, _findJobsButton.Enabled) = (agent != -1, JobSearch.CanAskAgent);
        _findJobsButton.Hint = JobSearch.CanAskAgent ? null : ScriptLocalization.ProfileAgentBusy;
        _agents.Term = agent == -1 ? ScriptTerms.Hire_Agent : ScriptTerms.ViewAgents;
    }

    private void OnFindJobs()
    {
        // With a club, a request that was accepted greys the button at once, without waiting for
        // the next update.
        if (JobSearch.AskAgent() && MyClub is not null)
            _findJobsButton.Enabled = false;
    }

    /// <summary>
    /// Contracts are worded as ending on 30 June of the year given. The year is clamped because
    /// DateTime throws outside 1 to 9999; a year of 0 becomes 1.
    /// </summary>
    private static string Until(int year) =>
        Utils.StringFormat(ScriptLocalization.ContractWillExpire, DateText.Day(new DateTime(Math.Clamp(year, 1, 9999), 6, 30)));
}
