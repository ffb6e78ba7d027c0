using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>What the manager wants before the next match: a good hotel for a big one, a rest for his best before a small one.</summary>
internal sealed class NextFixtureMessages(Club club) : MessageRules(club)
{
    private const int ClearlyWorse = 7;
    private const int FarWorse = 20;

    public void Check()
    {
        User.restPlayersForNextMatch = false;
        if (FixtureManager.Instance.GetNextFixtureForClub(Club) is not { } next)
            return;

        if (DeservesLuxuryStay(next))
            Say(ManagerOr(StaffType.AssistantManager), ManagerRequestsLuxuryStay, ScriptLocalization.BtnNo, delay: Math.Max(1, DaysUntil(next) - 1));
        if (IsDirector && next.GetOpponent(Club) is { } opponent && IsMuchWeaker(opponent))
            TalkAboutRotation(DaysUntil(next) - 1);
    }

    private bool DeservesLuxuryStay(Fixture next)
    {
        var isAway = next._homeTeam != Club;
        return next._fixtureType switch
        {
            FixtureType.Euro or FixtureType.Champs => RoundsAfter(next) == 0 || (isAway && RoundsAfter(next) <= 3),
            FixtureType.DomCup => RoundsAfter(next) == 0 || (isAway && RoundsAfter(next) <= 2),
            FixtureType.Playoffs => isAway || next._round == 2,
            _ => false,
        };
    }

    private static int RoundsAfter(Fixture fixture) => CompetitionManager.Instance.GetRoundCount(fixture._compID) - fixture._round;

    /// <summary>A club from far below may still have players as good as ours.</summary>
    private bool IsMuchWeaker(Club opponent) =>
        Club.GetClubRating() - opponent.GetClubRating() > (Club.Tier + 1 < opponent.Tier ? ClearlyWorse : FarWorse);

    private void TalkAboutRotation(int delay)
    {
        if (Manager.Personality is 4 or 5)
            Say(Manager, ManagerSelectionChoice, delay: delay);
        else
            Say(Manager, ManagerSelectionQ, ScriptLocalization.ManagerSelectionStrongestTeam, ScriptLocalization.ManagerSelectionRestPlayers, delay);
    }
}
