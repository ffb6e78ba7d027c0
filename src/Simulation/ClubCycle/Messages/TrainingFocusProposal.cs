using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using Focus = Pitchwright.Simulation.StaffDataCardTrainingFocus.TrainingFocus;

namespace Pitchwright.Simulation;

/// <summary>
/// What the squad works on in the week before a match. A manager decides, and speaks of it now and then; the user in that role is asked as often.
/// </summary>
internal sealed class TrainingFocusProposal(Club club) : MessageRules(club)
{
    private static readonly TickerTapeEntry.TickerTapePanelType[] s_announcements =
        [ManagerWantsFocusDefending, ManagerWantsFocusPossession, ManagerWantsFocusAttacking, ManagerWantsFocusFinishing];

    /// <summary>On the day before a match it is too late for anything new.</summary>
    public void Check(Fixture? next)
    {
        if (next is null || DaysUntil(next) is <= 1 or > 7)
            return;

        if (!IsDirector)
            AskUser();
        else if (next.GetOpponent(Club) is { } opponent)
            Announce((int)FocusAgainst(opponent, isAtHome: next._homeTeam == Club));
    }

    /// <summary>They go on with what he chose last, and he can change it on the training page at any time.</summary>
    private void AskUser()
    {
        if (TakeTurn(ManagerFocusTraining, weeks: 4))
            Say(Coach, ManagerFocusTraining);
    }

    private void Announce(int focus)
    {
        if (focus == User.TrainingFocus)
            return;

        User.TrainingFocus = focus;
        if (TakeTurn(s_announcements[0], weeks: 4))
            Say(Manager, s_announcements[focus]);
    }

    private Focus FocusAgainst(Club opponent, bool isAtHome)
    {
        var theirLead = opponent.GetClubRating() - Club.GetClubRating();
        if (theirLead > (isAtHome ? 3 : 2))
            return Focus.Defending;
        var keepsTheBall = Manager.PreferredPlaystyle == PlayStyle.Possession;
        if (keepsTheBall && opponent.PlayingStyle == PlayStyle.Possession)
            return Focus.Possession;
        if (theirLead < -2 || HasStoppedScoring())
            return Focus.Finishing;
        return isAtHome ? Focus.Attacking : keepsTheBall ? Focus.Possession : Focus.Finishing;
    }

    private bool HasStoppedScoring() => Club._seasonStats.played >= 4 && (LastFixtures(4) is not { Count: 4 } last || last.Sum(GoalsFor) < 4);
}
