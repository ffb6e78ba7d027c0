namespace Pitchwright.Simulation.Tests;

/// <summary>Plays matches with dice instead of players, and lives through whole seasons so.</summary>
internal sealed class DiceSeason(GameSession session)
{
    private readonly Rng _dice = new(7);

    public void PlayUntil(DateTime end)
    {
        for (var date = session.DateManager.gameDate; date < end; date = date.AddDays(1))
        {
            session.DateManager.SetDate(date);
            foreach (var fixture in session.FixtureManager.GetFixturesForDate(date))
                Play(fixture);
        }

        session.DateManager.SetDate(end);
    }

    /// <summary>Plays to the end of the season and prepares the next one.</summary>
    public void PlaySeason()
    {
        PlayUntil(session.DateManager.gameDate.AddYears(1));
        PrepareSeason();
    }

    public void PrepareSeason()
    {
        session.CompetitionManager.UpdateClubRanks();
        session.FixtureManager.GenerateFixtures(firstSeason: false);
        session.CompetitionManager.ChampsLeague.Initialise();
    }

    public void Play(Fixture fixture)
    {
        fixture._homeScore = Goals(3.2f);
        fixture._awayScore = Goals(2.6f);
        var competitions = session.CompetitionManager;
        if (competitions.GoToExtraTime(fixture))
        {
            fixture._homeScore += Goals(0.9f);
            fixture._awayScore += Goals(0.8f);
            if (competitions.GoToExtraTime(fixture))
                ShootOut(fixture);
        }

        fixture._played = true;
        competitions.ReportMatchResult(fixture);
    }

    private void ShootOut(Fixture fixture)
    {
        (fixture._homePenalties, fixture._awayPenalties) = _dice.Range(0, 2) == 0 ? ((byte)4, (byte)3) : ((byte)2, (byte)4);
        fixture._homeScore += fixture._homePenalties;
        fixture._awayScore += fixture._awayPenalties;
    }

    private byte Goals(float most) => (byte)(_dice.Value * _dice.Value * (most + 1));
}
