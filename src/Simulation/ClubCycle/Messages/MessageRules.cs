namespace Pitchwright.Simulation;

/// <summary>What all rules about the user's club share: its people, the week, and the way to let somebody speak.</summary>
internal abstract class MessageRules(Club club)
{
    protected Club Club { get; } = club;

    protected int Week { get; } = DateManager.Instance.GetWeek();

    protected SquadController Squad => Club._squadController;

    protected FinanceController Finances => Club._financeController;

    protected Staff Manager => Holder(StaffType.Manager);

    protected Staff Assistant => Holder(StaffType.AssistantManager);

    protected Staff Coach => Holder(StaffType.Coach);

    protected Staff Physio => Holder(StaffType.Physiotherapist);

    protected Staff CommercialManager => Holder(StaffType.CommercialManager);

    protected Staff Scientist => Holder(StaffType.SportsScientist);

    /// <summary>Whether the club has a manager of its own, and not the user in that role.</summary>
    protected static bool IsDirector => !User.PlayingInManagerRole;

    protected static string Okay => ScriptLocalization.ButtonOkay;

    protected bool HasFixturesLeft => FixtureManager.Instance.AnyRemainingSeasonFixturesForClub(Club.ClubID);

    protected bool IsSeasonOver => !HasFixturesLeft && !FixtureManager.Instance.MatchPlayedInLastXDaysForClub(7, Club.ClubID);

    /// <summary>Whether those who would like to come fill less than seven seats in ten.</summary>
    protected bool HasEmptySeats => (int)(Club.Fanbase * Club.FanDesire) / (float)Club.GetCapacity(false) < 0.7f;

    protected static void Say(Speaker speaker, TickerTapeEntry.TickerTapePanelType type, string? back = null, string? advance = null,
        int delay = 0, int param1 = -1, int param2 = -1) =>
        TickerTapeList.Instance.NewMessage(speaker, type, back, advance ?? Okay, delay, param1, param2);

    /// <summary>Says something with a button that leads to its subject, beside the one that puts it off. An "Okay" there would read as a yes.</summary>
    protected static void Point(Speaker speaker, TickerTapeEntry.TickerTapePanelType type, string caption, int delay = 0, int param1 = -1, int param2 = -1) =>
        Say(speaker, type, ScriptLocalization.NotNow, caption, delay, param1, param2);

    protected static T? AnyOf<T>(IReadOnlyList<T> candidates) where T : class => candidates.Count == 0 ? null : Dice.Pick(candidates);

    protected static int DaysUntil(Fixture fixture) => (fixture._matchDate - Today).Days;

    /// <summary>Whether today lies in these months, which may run over the new year.</summary>
    protected static bool InMonths(int first, int last) =>
        first <= last ? Today.Month >= first && Today.Month <= last : Today.Month >= first || Today.Month <= last;

    /// <summary>Nobody runs down whom the club has only just chosen.</summary>
    internal static bool IsSettled(Staff member) => member.InChargeSince.AddMonths(6) <= Today;

    /// <summary>One of the eight roles that are never empty.</summary>
    protected Staff Holder(StaffType role) => Club.GetStaffMember(role)!;

    /// <summary>The manager; or, where the user is the manager, the one who speaks to him instead.</summary>
    protected Staff ManagerOr(StaffType standIn) => IsDirector ? Manager : Holder(standIn);

    /// <summary>Whether a rule that last fired in the week of its stamp may fire again. A stamp of 0 says: not yet this season.</summary>
    protected bool IsDue(int stamp, int weeks) => stamp == 0 || Week >= stamp + weeks;

    /// <summary>Stamps a rule with this week, if it is due.</summary>
    protected bool TakeTurn(ref int stamp, int weeks)
    {
        if (!IsDue(stamp, weeks))
            return false;

        stamp = Week;
        return true;
    }

    /// <summary>The same for what has no stamp of its own.</summary>
    protected static bool TakeTurn(TickerTapeEntry.TickerTapePanelType type, int weeks) => SeasonMarks.Instance.TakeTurn(type, 7 * weeks);

    protected List<Fixture> LastFixtures(int count) => FixtureManager.Instance.GetLastXFixturesForClub(Club.ClubID, count);

    protected int GoalsFor(Fixture fixture) => fixture._homeTeam == Club ? fixture.HomeMatchScore : fixture.AwayMatchScore;

    protected int GoalsAgainst(Fixture fixture) => fixture._homeTeam == Club ? fixture.AwayMatchScore : fixture.HomeMatchScore;
}
