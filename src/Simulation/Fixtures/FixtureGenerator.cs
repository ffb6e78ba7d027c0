namespace Pitchwright.Simulation;

/// <summary>Places all matches of a season on dates.</summary>
public sealed partial class FixtureGenerator
{
    public static FixtureGenerator Instance => GameSession.Current.FixtureManager.Generator;

    /// <summary>1 July of the season's first year.</summary>
    public static DateTime dayOne => new(DateManager.GetSeasonStartYear(DateManager.Instance.gameDate), 7, 1);

    /// <summary>The Tuesday on which the season's first week begins.</summary>
    public static DateTime weekOne => DateManager.GetFixtureWeekOne(dayOne.Year);

    /// <summary>The day of that week of the season.</summary>
    public static DateTime GetGameDateFromTargetDate(TargetDate target) =>
        weekOne.AddDays(7 * (target.targetWeek - 1) + ((int)target.targetDay - (int)DayOfWeek.Tuesday + 7) % 7);

    public List<Fixture> GenerateFixtures(bool firstSeason) => throw new NotImplementedException();

    public static IReadOnlyList<TargetDate> GetTargetDates(string competitionID) => throw new NotImplementedException();

    /// <summary>A day of a competition: the week of the season, the weekday, how many matches and which round.</summary>
    public readonly record struct TargetDate(int targetWeek, DayOfWeek targetDay, int matchCount, byte round = 0);
}
