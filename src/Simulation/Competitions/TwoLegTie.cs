namespace Pitchwright.Simulation;

/// <summary>A tie over two matches with the grounds exchanged. The host is the club that plays the first one at home.</summary>
public readonly record struct TwoLegTie(Fixture First, Fixture Second)
{
    public Club? Host => First._homeTeam;

    public Club? Guest => First._awayTeam;

    public int HostGoals => First._homeScore + Second._awayScore;

    public int GuestGoals => First._awayScore + Second._homeScore;

    public bool IsLevel => HostGoals == GuestGoals;

    /// <summary>Level, and the goals scored away don't part the clubs either.</summary>
    public bool IsLevelOnAwayGoals => IsLevel && First._awayScore == Second._awayScore;

    /// <summary>The tie that a second leg ends.</summary>
    public static TwoLegTie EndedBy(Fixture secondLeg) =>
        FixtureManager.Instance.GetFixture(secondLeg._replay) is { } first
            ? new TwoLegTie(first, secondLeg)
            : throw new InvalidDataException($"Corresponding first leg doesn't exist in {secondLeg._compID} round {secondLeg._round}");

    /// <summary>What a result means to the club: after a second leg both matches count. 1 is a win, 0 a draw and -1 a defeat.</summary>
    public static int GetMeaning(int result, Fixture match, Club club) =>
        match._replay < 0 ? result : EndedBy(match).GetWinnerOnAwayGoals() == club ? 1 : -1;

    /// <summary>The goals by which the first match has put the club ahead, or behind.</summary>
    public static int GetLeadBefore(Fixture match, Club club) => FixtureManager.Instance.GetFixture(match._replay) is { } first
        ? (first._homeScore - first._awayScore) * (first._homeTeam == club ? 1 : -1)
        : 0;

    public Club? GetWinner() => IsLevel ? null : HostGoals > GuestGoals ? Host : Guest;

    public Club? GetLoser() => IsLevel ? null : HostGoals < GuestGoals ? Host : Guest;

    /// <summary>The winner where away goals decide a level tie.</summary>
    public Club? GetWinnerOnAwayGoals() => GetWinner() ?? (First._awayScore > Second._awayScore ? Guest : Host);
}
