namespace Pitchwright.Simulation;

/// <summary>The way of a season through its competitions: results, questions about matches, and the change to the next one.</summary>
public sealed partial class CompetitionManager
{
    /// <summary>Sorts all tables and tells every club its place.</summary>
    public void UpdateClubRanks()
    {
        foreach (var league in _leagues)
            league.SetClubRanks();
    }

    /// <summary>Hands a final score to the competition that it belongs to; some fans of the loser follow the winner.</summary>
    public void ReportMatchResult(Fixture fixture)
    {
        if (fixture._fixtureType == FixtureType.Friendly)
            return;

        MoveFans(fixture);
        FindOwner(fixture)?.ReportMatchResult(fixture);
    }

    public void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank) =>
        FindOwner(fixture)?.CheckForCompetitionMessages(result, fixture, ourRank, opponent, opponentRank);

    public bool GoToExtraTime(Fixture fixture) => GetCompetition(fixture._compID).GoToExtraTime(fixture);

    /// <summary>Who takes the gate: 0 the home club, 1 both at the home ground, 2 both at a neutral one.</summary>
    public int GetRevenueType(Fixture fixture) => GetCompetition(fixture._compID).GetRevenueType(fixture);

    public int GetPrematchAward(Fixture fixture) => 0;

    public int GetGuaranteedCLQualifiers(Country country) => 0;

    public int GetGuaranteedEuropaQualifiers(Country country) => 0;

    public int GetRoundCount(string id)
    {
        switch (id)
        {
            case CompetitionId.ChampionsLeague:
                return ChampsLeague.RoundCount;
            case CompetitionId.EuropaLeague:
                return EuroLeague.RoundCount;
            case CompetitionId.Friendly:
                return 3;
            case CompetitionId.U23:
            case var _ when IsWinnersCup(id):
                return 1;
            case var _ when FindCup(id) is { } cup:
                return cup.GetRoundCount();
            default:
                Log.Error("Trying to get round count for none cup");
                return 0;
        }
    }

    /// <summary>Whether a match is played because the first ended level, and counts alone.</summary>
    public bool IsReplay(Fixture fixture) => FindCup(fixture._compID)?.IsReplay(fixture) ?? false;

    /// <summary>The ties of a round of a domestic cup; 0 for all else.</summary>
    public int GetMatchCount(string id, int round) => FindCup(id)?.GetRound(round)?._matchCount ?? 0;

    /// <summary>The winner of a cup's last round, once it is played.</summary>
    public Club? GetCompetitionWinner(string id) =>
        CompetitionId.IsLeague(id) ? null : FixtureManager.Instance.OfRound(id, GetRoundCount(id)).FirstOrDefault()?.GetWinner();

    /// <summary>Makes every draw that should have been made by now but failed. What fails again waits for the next time.</summary>
    public void MakeOutstandingDraws()
    {
        List<Action> draws =
        [
            .. _leagues.Select(l => (Action)l.MakeOutstandingDraw),
            .. _cups.Select(c => (Action)c.MakeOutstandingDraw),
            ChampsLeague.MakeOutstandingDraw,
            EuroLeague.MakeOutstandingDraw,
        ];
        foreach (var draw in draws)
        {
            try
            {
                draw();
            }
            catch (Exception exception)
            {
                Log.Error(exception);
            }
        }
    }

    /// <summary>
    /// Ends a season: honours, promotion and relegation, cup winners, empty tables. All moves are worked out and checked before
    /// the first is made. Without a finished season there is nothing to do.
    /// </summary>
    public void HandlePromotionRelegation()
    {
        if (!HasFinishedSeason())
            return;

        var moves = new SeasonMoves();
        foreach (var league in _leagues)
            league.PlanMoves(moves);
        moves.Check(_leagues);

        if (HasUser)
            HonourChampion(User);
        foreach (var club in _leagues.SelectMany(l => l.GetLeagueTable()))
            club.SetLastSeasonRank();
        moves.Make();
        StoreCupWinners();

        foreach (var club in DataManager.Instance.Clubs)
            club._currentLeague = null;
        foreach (var league in _leagues)
            league.PopulateLeague();
    }

    /// <summary>Keeps the winner of every domestic cup for the seasons to come.</summary>
    public void StoreCupWinners()
    {
        foreach (var cup in _cups)
        {
            if (HasUser && cup.GetCupWinner() is { } winner)
                User.SetDomCupWinner(cup._compID, winner.ClubID);
        }
    }

    /// <summary>
    /// Until its league has a result a club holds the place in which it finished, and sponsors go by that. Of a save only the rank of the
    /// last Monday or Thursday tells it: last season's is overwritten for whoever went up or down.
    /// </summary>
    private void RestoreLastRanks()
    {
        if (DateManager.GetSeasonStartYear(Today) == DateManager.startYear)
            return;

        var ranked = _leagues.Where(league => league.HasResult).SelectMany(league => league.GetLeagueTable());
        foreach (var club in DataManager.Instance.Clubs.Except(ranked))
            club.SetCurrentRank(club._oldRank);
    }

    /// <summary>Once the matches of the next season are there, or the old ones gone, the season has been changed already.</summary>
    private static bool HasFinishedSeason()
    {
        var fixtures = FixtureManager.Instance.AllFixtures;
        var seasonsEnd = new DateTime(Today.Year, DateManager.startMonth, DateManager.startDay);
        return fixtures.Count > 0 && fixtures[^1]._matchDate <= seasonsEnd;
    }

    private static void HonourChampion(QXVUser user)
    {
        user.RelegatedLastSeason = false;
        if (MyClub is not { _leagueRank: 1, _currentLeague: not null } club)
            return;

        user.CountTitle(club);
        if (club.Tier == 1)
            club.AdjustFanbase(100_000);
    }

    /// <summary>A much bigger winner takes some fans from the loser.</summary>
    private static void MoveFans(Fixture fixture)
    {
        if (fixture.GetWinner() is not { } winner || fixture.GetLoser() is not { } loser || winner.Fanbase <= loser.Fanbase + loser.Fanbase / 10)
            return;

        var fans = Math.Min(loser.Fanbase / 300, winner.Fanbase / 150);
        winner.AdjustFanbase(fans);
        loser.AdjustFanbase(-fans);
    }

    /// <summary>The competition that wants to know about the match; super cups and friendlies don't.</summary>
    private Competition? FindOwner(Fixture fixture) => fixture._fixtureType switch
    {
        FixtureType.DomCup => FindCup(fixture._compID),
        FixtureType.League or FixtureType.Playoffs => FindLeague(fixture._compID),
        FixtureType.Euro => EuroLeague,
        FixtureType.Champs => ChampsLeague,
        _ => null,
    };
}
