using static Pitchwright.Simulation.MatchDayPrePressConference.PreConferenceType;

namespace Pitchwright.Simulation;

public static partial class MatchDayPrePressConference
{
    private const int multiplierForBetterRand = 100;
    private const int LeastChances = 10;
    private const int WeeksBetweenQuestions = 10;
    private const int PlacesOfGrace = 3;

    /// <summary>What the press may bring up by itself, and where it is noted that it did.</summary>
    private static readonly (PreConferenceType Kind, Stamp Asked, Func<Club, bool> Holds)[] s_triggers =
    [
        (LowPlayerMorale1, () => ref User.PreMatchLowPlayerMorale1Asked, club => MeanMorale(club) < 50 && !HasJustWon(club)),
        (LowPlayerMorale2, () => ref User.PreMatchLowPlayerMorale2Asked, club => MeanMorale(club) < 35 && !HasJustWon(club)),
        (BoardConfInManager2, () => ref User.PreMatchBoardConfInManager2Asked, club => HasManager(club) && User.BoardConfidenceInManager < 40),
        (BoardConfInManager1, () => ref User.PreMatchBoardConfInManager1Asked, club => HasManager(club) && User.BoardConfidenceInManager < 25),
        (FansConfInYou, () => ref User.PreMatchFansConfInYouAsked, _ => User.FansConfidenceInYou < 30),
        (BoardConf, () => ref User.PreMatchBoardConfAsked, _ => User.BoardConfidenceInYou < 28),
        (FansConfInManager1, () => ref User.PreMatchFansConfInManager1Asked, club => HasManager(club) && User.FansConfidenceInManager < 40),
        (FansConfInManager2, () => ref User.PreMatchFansConfInManager2Asked, club => HasManager(club) && User.FansConfidenceInManager < 25),
        (ManagerMorale, () => ref User.PreMatchManagerMoraleQuestioned, _ => false),
    ];

    private delegate ref int Stamp();

    private static bool IsDirector => !User.PlayingInManagerRole;

    /// <summary>Whether there is somebody to ask about: neither the user himself nor a caretaker.</summary>
    private static bool HasManager(Club club) => IsDirector && EventWords.HasOwn(club, StaffType.Manager);

    /// <summary>The question before this match, if there is one. It counts as asked from now on.</summary>
    public static PressQuestion? ChooseQuestion(Fixture fixture, Club club)
    {
        if ((ForBigGame(fixture) ?? TakeQueued(club) ?? ForMonth(club, fixture) ?? ForTrouble(club)) is not { } kind)
            return null;
        foreach (var trigger in s_triggers.Where(trigger => trigger.Kind == kind))
            trigger.Asked() = DateManager.Instance.GetWeek();
        return new PressQuestion(kind, club);
    }

    /// <summary>Which of the club's matches of this month today's is, counted from 0.</summary>
    public static bool GetFixtureNumberForMonth(Club club, out int fixtureNumber, out int fixtureCount)
    {
        var fixtures = FixtureManager.Instance.GetFixturesForClubForMonth(club, Today.Month).OrderBy(fixture => fixture._matchDate).ToList();
        (fixtureNumber, fixtureCount) = (fixtures.FindIndex(fixture => fixture._matchDate == Today), fixtures.Count);
        return fixtureNumber >= 0;
    }

    internal static Player? SoldPlayer() =>
        DataManager.Instance.GetPlayer(User.PendingPreMatchParam) is { } player && !ClubIds.IsSpare(player.ClubID) ? player : null;

    internal static bool Toss() => Dice.Range(1, 100) > 50;

    private static PreConferenceType? ForBigGame(Fixture fixture) => !IsBigGame(fixture) ? null
        : SeasonMarks.Instance.TakeLongestUnheard([nameof(BigGame), nameof(BigGame1)]) == nameof(BigGame) ? BigGame : BigGame1;

    private static bool IsBigGame(Fixture fixture) =>
        fixture._fixtureType == FixtureType.Playoffs
        || CompetitionManager.Instance.GetMatchCount(fixture._compID, fixture._round) == 1
        || (fixture._compID is CompetitionId.ChampionsLeague or CompetitionId.EuropaLeague
            && fixture._round == CompetitionManager.Instance.GetRoundCount(fixture._compID));

    private static PreConferenceType? TakeQueued(Club club)
    {
        var kind = (PreConferenceType)User.PendingPreMatchQuestion;
        User.PendingPreMatchQuestion = (int)None;
        if (Enum.IsDefined(kind))
            return kind == None || IsPointless(kind, club) || (kind == SoldFirstStringPlayer && SoldPlayer() is null) ? null : kind;
        Log.Warning($"There is no press question of kind {(int)kind}.");
        return null;
    }

    /// <summary>A question about the manager may have been waiting since before he left or cheered up, or before the user took the team.</summary>
    private static bool IsPointless(PreConferenceType kind, Club club) => kind switch
    {
        ManagerMorale => !HasManager(club) || club.GetStaffMember(StaffType.Manager)!.Morale >= MoraleManager.LowMorale,
        ManagerNoConfidence1 or ManagerNoConfidence2 or ManagerChange => !HasManager(club),
        Points2 => !IsDirector,
        _ => false,
    };

    private static PreConferenceType? ForMonth(Club club, Fixture fixture)
    {
        GetFixtureNumberForMonth(club, out var number, out _);
        return (Today.Month, number) switch
        {
            (1, 1) when club._financeController.GetRemainingTransferBudget(excludeWitheld: true) < 1000 => FinancialIssues,
            (2, 1) => General4,
            (2, 3) when IsFarBehind(club) && IsDirector => BehindExpectations,
            (3, 1) when fixture._fixtureType == FixtureType.League => General1,
            (9, 1) => TransferMarket.Instance.CountSignings() < 3 ? NoMajorAdditions : General5,
            (11, 1) when HasManager(club) && IsFarBehind(club) && !HasJustWon(club) && IsHeldBackByManager(club) => ManagerLowerThanSquad,
            (11, 1) when club._leagueRank <= club.ExpectedRank && Newspaper.HasManagerAboveItsStation(club) => ManagerHigherThanSquad,
            (12, 1) when HasManager(club) => ThoughtsOnManager,
            (12, _) when IsLastBeforeBusyChristmas(club) => General6,
            _ => null,
        };
    }

    /// <summary>In most countries the players have some days off then.</summary>
    private static bool IsLastBeforeBusyChristmas(Club club)
    {
        var ahead = FixtureManager.Instance.GetFixturesForClubFromDate(club, Today.AddDays(1), played: false);
        var eve = new DateTime(Today.Year, 12, 24);
        return Today < eve && !ahead.Exists(match => match._matchDate < eve) && ahead.Count(match => match._matchDate < eve.AddDays(10)) >= 2;
    }

    /// <summary>Each trouble has one chance in ten.</summary>
    private static PreConferenceType? ForTrouble(Club club)
    {
        var week = DateManager.Instance.GetWeek();
        var open = Array.FindAll(s_triggers, trigger => (trigger.Asked() == 0 || week >= trigger.Asked() + WeeksBetweenQuestions) && trigger.Holds(club));
        var index = Dice.Range(0, Math.Max(open.Length, LeastChances) * multiplierForBetterRand) / multiplierForBetterRand;
        return index < open.Length ? open[index].Kind : null;
    }

    private static bool IsFarBehind(Club club) => club._leagueRank > club.ExpectedRank + PlacesOfGrace;

    private static bool IsHeldBackByManager(Club club) =>
        club.GetStaffMember(StaffType.Manager) is { } manager && MessageRules.IsSettled(manager) && manager.Rating < club.GetClubRating();

    private static bool HasJustWon(Club club) =>
        FixtureManager.Instance.GetLastXFixturesForClub(club.ClubID, 1) is [{ } last] && last.GetWinner() == club;

    private static float? MeanMorale(Club club) => club._squadController.GetPlayers().Average(player => (float?)player.Morale);
}
