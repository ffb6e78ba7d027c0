namespace Pitchwright.Simulation;

/// <summary>What a finished match means to everybody outside the pitch.</summary>
public sealed partial class MatchEngine
{
    /// <summary>The final whistle: the one place where a result leaves the pitch.</summary>
    private void MatchEnded()
    {
        _matchActive = _matchPrepped = false;
        if (_activeFixture is not { _played: false } fixture)
            return;
        fixture._played = true;
        _teams[0].ForgetInterference();
        _teams[1].ForgetInterference();
        MatchEnded_Event?.Invoke();
        var attendance = fixture.GetAttendance(true);
        EndOfMatch_Event?.Invoke();

        var home = fixture._homeTeam!;
        var away = fixture._awayTeam!;
        if (!IsFriendly)
        {
            home.UpdateSeasonStats(ResultFor(home), attendance, !_isNeutral);
            away.UpdateSeasonStats(ResultFor(away), attendance, false);
        }

        (_teams[0]._stats._manager, _teams[1]._stats._manager) = (home.GetStaffMember(StaffType.Manager), away.GetStaffMember(StaffType.Manager));
        fixture.SetMatchStats(_teams[0]._stats.Copy(), _teams[1]._stats.Copy());
        if (!IsFriendly)
            ReportResult(fixture);

        home._squadController.PostMatchUpdate(IsFriendly, GetMatchTime());
        away._squadController.PostMatchUpdate(IsFriendly, GetMatchTime());
    }

    private void ReportResult(Fixture fixture)
    {
        var usersClub = _session.GameController?._myClub;
        if (!fixture.Involves(usersClub))
        {
            _session.CompetitionManager.ReportMatchResult(fixture);
            return;
        }

        var result = ResultFor(usersClub!);
        _session.MoraleManager.UpdateMoralePostMatch(fixture);
        if (_session.DataManager.CurrentUser is { } user)
        {
            user.AddResultToRecords(result, fixture._fixtureType == FixtureType.League);
            user.AdjustReputation(result switch { 1 => 0.01f, -1 => -0.02f, _ => 0.001f }, true);
        }

        _session.CompetitionManager.ReportMatchResult(fixture);
        usersClub!.CheckForPostMatchMessages(fixture, result, _playerMeddlingCost);
    }

    /// <summary>1 for a win, 0 for a draw, -1 for a defeat.</summary>
    private int ResultFor(Club club)
    {
        var winner = _activeFixture!.GetWinner();
        return winner == null ? 0 : winner == club ? 1 : -1;
    }
}
