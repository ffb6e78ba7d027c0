namespace Pitchwright.Simulation;

/// <summary>The one date of the football world, and the season that follows from it.</summary>
public sealed class DateManager
{
    public const int startYear = 2019;
    public const int startMonth = 6;
    public const int startDay = 7;

    private readonly GameSession _session;

    public DateManager(GameSession session)
    {
        _session = session;
        gameDate = GetGameStartDate();
        fixtureWeekOne = GetFixtureWeekOne(startYear);
    }

    public static DateManager Instance => GameSession.Current.DateManager;

    /// <summary>Tells everybody who shows or counts days, before the day's work begins.</summary>
    public Signal DateChanged { get; } = new();

    public DateTime gameDate { get; private set; }

    /// <summary>Day of the season: 7 June is 1.</summary>
    public int dayIndex { get; private set; } = 1;

    /// <summary>The first Tuesday from 1 July of the season's first year.</summary>
    public DateTime fixtureWeekOne { get; private set; }

    public static DateTime GetGameStartDate() => new(startYear, startMonth, startDay);

    /// <summary>The year in which the season of that day began.</summary>
    public static int GetSeasonStartYear(DateTime date) => date < new DateTime(date.Year, startMonth, startDay) ? date.Year - 1 : date.Year;

    public static DateTime GetFixtureWeekOne(int seasonStartYear)
    {
        var day = new DateTime(seasonStartYear, 7, 1);
        return day.AddDays(((int)DayOfWeek.Tuesday - (int)day.DayOfWeek + 7) % 7);
    }

    /// <summary>Takes the date of a saved career; a text that is no date changes nothing and answers false.</summary>
    public bool SetDate(string date)
    {
        if (!StoredDate.TryParse(date, out var parsed))
        {
            Log.Error("Not a valid date");
            return false;
        }

        SetDate(parsed.Date);
        return true;
    }

    public void SetDate(DateTime newDate)
    {
        var year = GetSeasonStartYear(newDate);
        gameDate = newDate;
        dayIndex = (newDate - new DateTime(year, startMonth, startDay - 1)).Days;
        fixtureWeekOne = GetFixtureWeekOne(year);
        DateChanged.Raise();
    }

    /// <summary>7 June has come, but the new season is prepared only when that day passes. The first season is there from the start.</summary>
    public bool IsSeasonAboutToTurn => gameDate is { Month: startMonth, Day: startDay, Year: > startYear };

    public int GetWeek() => dayIndex / 7;

    public DateTime GetEndOfSeasonDate()
    {
        var end = new DateTime(gameDate.Year, startMonth, startDay);
        return gameDate <= end ? end : end.AddYears(1);
    }

    public int GetWeeksUntilEndOfSeason() => (GetEndOfSeasonDate() - gameDate).Days / 7;

    /// <summary>Fridays, apart from the days on which a season turns.</summary>
    public bool IsWeeklyProcessDay() =>
        gameDate.DayOfWeek == DayOfWeek.Friday
        && !(gameDate is { Month: 6, Day: 7 })
        && !(gameDate is { Month: 6, Day: 8 } && (gameDate.Year + 1) % 4 == 0);

    /// <summary>Moves the world one day on.</summary>
    public void AdvanceDate()
    {
        gameDate = gameDate.AddDays(1);
        dayIndex++;
        if (gameDate is { Month: startMonth, Day: startDay })
        {
            dayIndex = 1;
            fixtureWeekOne = GetFixtureWeekOne(gameDate.Year);
        }

        DateChanged.Raise();
        _session.MailManager.AdvanceDate(1);
        _session.TickerTapeList.AdvanceDay();
        _session.JobManager.UpdateJobs();
        _session.TransferMarket.DailyUpdate();
        _session.StaffTransferMarket.DailyUpdate();
        _session.ConstructionController.UpdateConstruction();
        _session.DataManager.CurrentUser?.UpdateRetraining();
        if (_session.GameController?.myClub is not { } club)
            return;

        club._squadController.CheckForAndWarnAboutEndingContracts();
        club._staffController.CheckForAndWarnAboutEndingContracts();
        club._financeController.CheckSponsorshipRenewals();
        club._financeController.UpdateStadiumAdvertoserEmails();
        club.CheckDailyMessage();
    }
}
