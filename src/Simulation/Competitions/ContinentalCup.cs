using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>
/// What both continental cups share: groups of four, ties over two legs and a final. Nothing is kept beside the matches:
/// round, tables and counts are always read from them.
/// </summary>
public abstract class ContinentalCup : Competition
{
    private const int ClubsInGroup = 4;
    private const int MatchDays = 6;
    private const int MostDraws = 100;

    /// <summary>Who meets whom in a group, two matches a day, by the places of the draw.</summary>
    private static readonly (int Home, int Away)[] s_groupMatches =
        [(0, 1), (2, 3), (0, 2), (1, 3), (0, 3), (1, 2), (1, 0), (3, 2), (2, 0), (3, 1), (3, 0), (2, 1)];

    protected ContinentalCup(string id) => _compID = id;

    public override string _displayName => CompetitionManager.Instance.GetCompetitionName(_compID);

    /// <summary>The round in progress, from 1; after the final it stays the last.</summary>
    public int _currentRound
    {
        get
        {
            var fixtures = FixtureManager.Instance.OfCompetition(_compID);
            return (fixtures.FirstOrDefault(f => !f._played) ?? (fixtures.Count > 0 ? fixtures[^1] : null))?._round ?? 0;
        }
    }

    /// <summary>Matches, or in rounds with two legs ties, that the current round still has to decide.</summary>
    public int _matchesRemaining => GetMatchesRemaining(_currentRound);

    public int RoundCount => RoundTerms.Length;

    /// <summary>What letters call the rounds, from the first to the final.</summary>
    protected abstract string[] RoundTerms { get; }

    protected abstract int GroupRound { get; }

    protected abstract int GroupCount { get; }

    /// <summary>The four rows of a group in the order of its table; none before the draw.</summary>
    public CupEntry[] GetGroup(int group)
    {
        var fixtures = GetGroupFixtures(group);
        if (fixtures.Count == 0 || fixtures.Exists(f => f._homeTeam is null || f._awayTeam is null))
            return [];

        CupEntry[] drawn = [new(fixtures[0]._homeTeam!), new(fixtures[0]._awayTeam!), new(fixtures[1]._homeTeam!), new(fixtures[1]._awayTeam!)];
        foreach (var fixture in fixtures.Where(f => f._played))
        {
            Array.Find(drawn, e => e._club == fixture._homeTeam)?._info.AddResult(fixture._homeScore, fixture._awayScore);
            Array.Find(drawn, e => e._club == fixture._awayTeam)?._info.AddResult(fixture._awayScore, fixture._homeScore);
        }

        return [.. drawn.OrderByDescending(e => e._info.points).ThenByDescending(e => e._info.goalDiff).ThenByDescending(e => e._info.goalsFor)];
    }

    public string GetRoundName(int round) => Localization.Text(RoundTerms[round - 1]);

    public override void ReportMatchResult(Fixture fixture)
    {
        int round = fixture._round;
        if (round == RoundCount)
        {
            FinalDecided(fixture);
            return;
        }

        if (round == GroupRound)
            PayGroupMatch(fixture);
        else if (fixture._replay < 0)
            return;

        if (GetMatchesRemaining(round) == 0)
            RoundDecided(round);
    }

    public override bool GoToExtraTime(Fixture fixture)
    {
        if (fixture._round == RoundCount)
            return fixture._homeScore == fixture._awayScore;
        return fixture._replay >= 0 && TwoLegTie.EndedBy(fixture).IsLevelOnAwayGoals;
    }

    /// <summary>Draws the round after the last complete one, if that hasn't happened.</summary>
    internal void MakeOutstandingDraw()
    {
        var round = _currentRound - 1;
        if (round >= 1 && GetFixtures(round + 1)[0]._homeTeam is null)
            RoundDecided(round);
    }

    protected virtual void PayGroupMatch(Fixture fixture)
    {
    }

    /// <summary>All matches of the round are played: the next one can be drawn.</summary>
    protected abstract void RoundDecided(int round);

    protected abstract void FinalDecided(Fixture final);

    protected List<Fixture> GetFixtures(int round) => FixtureManager.Instance.OfRound(_compID, round);

    protected List<TwoLegTie> GetTies(int round) => GetFixtures(round).FindAll(f => f._replay >= 0).ConvertAll(TwoLegTie.EndedBy);

    /// <summary>Writes ties over two legs into a round: the first club of each pair is at home first.</summary>
    protected void DrawTies(int round, IReadOnlyList<(Club Host, Club Guest)> ties)
    {
        var fixtures = GetFixtures(round);
        if (fixtures.Count != 2 * ties.Count)
            throw new InvalidDataException($"Incorrect number of Fixtures found for {_displayName} round {round}");

        for (var i = 0; i < ties.Count; i++)
        {
            fixtures[i].SetPairing(ties[i].Host, ties[i].Guest);
            fixtures[i + ties.Count].SetSecondLegOf(fixtures[i]);
        }

        TellOfFirstMatch(fixtures);
    }

    /// <summary>Draws those who go through into the next round, whoever they are.</summary>
    protected List<Club> DrawWinnersOf(int round)
    {
        var winners = GetTies(round).ConvertAll(t => t.GetWinnerOnAwayGoals()!);
        var drawn = winners.ToList();
        Dice.Shuffle(drawn);
        if (round + 1 == RoundCount)
            TellOfDraw(GetFixtures(RoundCount)[0].SetPairing(drawn[0], drawn[1]));
        else
            DrawTies(round + 1, [.. drawn.Chunk(2).Select(pair => (pair[0], pair[1]))]);
        return winners;
    }

    /// <summary>For each host in turn the first guest from another country and not from its own place, as long as there is one.</summary>
    protected static List<(Club Host, Club Guest)> DrawOpponents(IReadOnlyList<Club> hosts, IReadOnlyList<Club> guests)
    {
        var open = Enumerable.Range(0, guests.Count).ToList();
        var ties = new List<(Club, Club)>();
        for (var i = 0; i < hosts.Count; i++)
        {
            var wanted = open.FindIndex(g => g != i && guests[g].Country != hosts[i].Country);
            var place = Math.Max(wanted, 0);
            ties.Add((hosts[i], guests[open[place]]));
            open.RemoveAt(place);
        }

        return ties;
    }

    /// <summary>Draws one club of each pot into every group, apart from others of its country where it can be, and writes their matches.</summary>
    protected void DrawGroups(IReadOnlyList<List<Club>> pots)
    {
        var fixtures = GetFixtures(GroupRound);
        if (pots.Any(p => p.Count != GroupCount) || fixtures.Count != GroupCount * s_groupMatches.Length)
            throw new InvalidDataException(
                $"{_displayName} can't be drawn from pots of {string.Join(", ", pots.Select(p => p.Count))} clubs into {fixtures.Count} matches");

        var groups = DrawGroupsOnce(pots);
        for (var i = 0; i < MostDraws && groups.Exists(HasNeighbours); i++)
            groups = DrawGroupsOnce(pots);
        if (groups.Exists(HasNeighbours))
            Log.Warning($"Two teams from same country in same {_compID} group");

        for (var group = 0; group < GroupCount; group++)
        {
            var matches = GetGroupFixtures(group);
            for (var i = 0; i < matches.Count; i++)
                matches[i].SetPairing(groups[group][s_groupMatches[i].Home], groups[group][s_groupMatches[i].Away]);
        }

        TellOfFirstMatch(fixtures);
    }

    /// <summary>The chairman on the place in which the user's club has finished its group.</summary>
    protected static void TellOfGroup(List<CupEntry[]> groups, PanelType third)
    {
        if (MyClub is not { } club)
            return;

        var message = groups.Select(g => Array.FindIndex(g, e => e._club == club)).Max() switch
        {
            0 or 1 => PanelType.ChampLeagueKnockOutQual,
            2 => third,
            3 => PanelType.ChampLeagueKnockoutFail,
            _ => (PanelType?)null,
        };
        if (message is { } type)
            TickerTapeList.Instance.NewMessage(club, type, null, ScriptLocalization.ButtonOkay, delay: 0);
    }

    /// <summary>Last season's champions of those countries, in random order.</summary>
    protected static List<Club> GetChampions(Country[] countries, ICollection<Club> except)
    {
        var champions = DataManager.Instance.Clubs.Where(c => c._lastSeasonRank == 1 && countries.Contains(c.Country) && !except.Contains(c)).ToList();
        Dice.Shuffle(champions);
        return champions;
    }

    /// <summary>The clubs of a country's top league by last season's places.</summary>
    protected static IEnumerable<Club> GetLastSeasonsOrder(Country country) =>
        CompetitionManager.Instance.GetLeague(country, 1)?.GetLeagueTable().OrderBy(c => c._lastSeasonRank) ?? Enumerable.Empty<Club>();

    private void TellOfFirstMatch(List<Fixture> drawn)
    {
        if (drawn.Find(f => f.Involves(MyClub)) is { } first)
            TellOfDraw(first);
    }

    /// <summary>Takes for each place the pot's first club from a country that the group doesn't have yet. The last groups can run out of those.</summary>
    private List<List<Club>> DrawGroupsOnce(IReadOnlyList<List<Club>> pots)
    {
        var open = pots.Select(pot => pot.ToList()).ToList();
        open.ForEach(Dice.Shuffle);
        return [.. Enumerable.Range(0, GroupCount).Select(_ => DrawGroup(open))];
    }

    private static List<Club> DrawGroup(List<List<Club>> pots)
    {
        var clubs = new List<Club>(ClubsInGroup);
        foreach (var pot in pots)
        {
            var place = pot.FindIndex(c => clubs.TrueForAll(other => other.Country != c.Country));
            clubs.Add(pot[place < 0 ? ^1 : place]);
            pot.Remove(clubs[^1]);
        }

        return clubs;
    }

    private static bool HasNeighbours(List<Club> group) => group.DistinctBy(c => c.Country).Count() < group.Count;

    /// <summary>The twelve matches of a group in their order.</summary>
    private List<Fixture> GetGroupFixtures(int group)
    {
        var fixtures = GetFixtures(GroupRound);
        var perDay = fixtures.Count / MatchDays;
        return fixtures.Count == 0 ? [] : [.. Enumerable.Range(0, MatchDays).SelectMany(day => fixtures.GetRange(day * perDay + 2 * group, 2))];
    }

    private int GetMatchesRemaining(int round)
    {
        var fixtures = GetFixtures(round);
        var hasTies = round != GroupRound && round != RoundCount;
        return fixtures.Skip(hasTies ? fixtures.Count / 2 : 0).Count(f => !f._played);
    }
}
