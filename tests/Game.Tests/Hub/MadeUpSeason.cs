namespace Pitchwright.Game.Tests;

/// <summary>Moves the world to a date by dice alone, far quicker than its days would pass, and leaves nothing waiting for the user.</summary>
internal static class MadeUpSeason
{
    public static void PlayUntil(DateTime date)
    {
        var club = MyClub;
        GameController.Instance!.BindClub(null);
        for (var day = Today; day < date; day = day.AddDays(1))
        {
            DateManager.Instance.SetDate(day);
            FixtureManager.Instance.GetFixturesForDate(day).FindAll(fixture => fixture is { _homeTeam: not null, _awayTeam: not null }).ForEach(Play);
            CompetitionManager.Instance.UpdateClubRanks();
        }

        DateManager.Instance.SetDate(date);
        User.PendingNewsPaperHeadline = new QXVUser().PendingNewsPaperHeadline;
        GameController.Instance.BindClub(club);
    }

    /// <summary>Only a league match is drawn, and a second leg is won by more than any first.</summary>
    private static void Play(Fixture fixture)
    {
        var goals = Dice.Range(0, 3);
        var lead = CompetitionId.IsLeague(fixture._compID) ? Dice.Range(0, 3) : fixture._replay >= 0 ? 3 : 1;
        (fixture._homeScore, fixture._awayScore) = Dice.Value < 0.6f ? ((byte)(goals + lead), (byte)goals) : ((byte)goals, (byte)(goals + lead));
        fixture._played = true;
        if (Dice.Pick(fixture._homeTeam!._squadController.GetPlayers().DefaultIfEmpty().ToList())?._seasonStats is { } stats)
            (stats._matchesPlayed, stats._goals, stats._starPlayer) =
                ((byte)(stats._matchesPlayed + 4), (ushort)(stats._goals + goals + lead), (byte)(stats._starPlayer + 1));
        CompetitionManager.Instance.ReportMatchResult(fixture);
    }
}
