/*
 * Runs a domestic knockout cup from its first draw to its final. DrawFirstRound pairs the clubs of
 * round one, and from then on ReportMatchResult drives the cup: it pays a decided tie or arranges
 * a replay, and once the round has no match left, RoundComplete draws the next one or ends the
 * cup. Progress isn't stored here but read from the fixtures each time. A negative _replay marks
 * the first match of a tie; second legs and replays have zero or more. MakeOutstandingDraw repeats
 * a draw that has failed.
 */
namespace Pitchwright.Simulation;

/// <summary>A domestic cup: what each result leads to, and the draw of every round.</summary>
public sealed partial class CupData : Competition
{
    internal static readonly TimeSpan TimeToReplay = TimeSpan.FromDays(3);

    public CupData(CupSettings settings)
    {
        _compID = settings.Id;
        _displayName = settings.Name;
        _displayNameShort = settings.ShortName;
        _country = settings.Country;
        _tier = settings.Tier;
        // Rounds count from 1 but the list from 0, so _rounds[round._roundIndex] is the round
        // after the given one. RoundComplete and MakeOutstandingDraw rely on that.
        _rounds = [.. settings.Rounds.Select((round, i) => new Round(i + 1, round))];
    }

    /// <summary>How a tie is played.</summary>
    public enum RoundType
    {
        OneLeg = 0,
        TwoLeg = 1,

        /// <summary>A drawn match is repeated three days later at the other ground.</summary>
        ReplayOnDraw = 2,
    }

    /// <summary>Which clubs of a tier enter first, by last season's places.</summary>
    public enum RankPref
    {
        Top = 0,
        Bottom = 1,
        Random = 2,
    }

    /// <summary>All rounds; the last one is the final.</summary>
    public IReadOnlyList<Round> _rounds { get; }

    public int GetRoundCount() => _rounds.Count;

    /// <summary>
    /// Takes the number of a round, from 1; zero or a number past the final gives null.
    /// </summary>
    public Round? GetRound(int roundIndex) => roundIndex >= 1 && roundIndex <= _rounds.Count ? _rounds[roundIndex - 1] : null;

    public string GetRoundName(int roundIndex)
    {
        if (GetRound(roundIndex) is { } round)
            return Localization.Text(round._roundName);

        // A wrong number only costs the name here, while ReportMatchResult throws for it because
        // the cup couldn't go on.
        Log.Error($"Round of tournament wanted but does not exist: {_displayName}{roundIndex}");
        return "";
    }

    /// <summary>Ties of the round that are still to be decided.</summary>
    public int GetMatchesRemaining(Round round)
    {
        var fixtures = GetFixtures(round);
        // Draw puts all first legs before the second legs, so with four ties the first four of
        // eight matches are skipped. In other rounds each match counts, and a replay that was
        // added keeps its round open.
        var ends = round._roundType == RoundType.TwoLeg ? fixtures.Skip(round._matchCount) : fixtures;
        return ends.Count(f => !f._played);
    }

    public override void ReportMatchResult(Fixture fixture)
    {
        var round = GetRound(fixture._round) ?? throw MissingRound(fixture._round);
        if (round._roundType == RoundType.TwoLeg)
        {
            if (fixture._replay < 0)
                return;
            var tie = TwoLegTie.EndedBy(fixture);
            GiveResultAward(fixture, tie.GetWinner(), tie.GetLoser());
        }
        else if (round._roundType == RoundType.ReplayOnDraw && fixture._replay < 0 && fixture.GetWinner() is null)
        {
            // Nobody is paid yet and the round stays open. A replay can't lead here again, as its
            // _replay isn't negative; if level, it goes to extra time.
            ArrangeReplay(fixture);
            return;
        }
        else
        {
            GiveResultAward(fixture, fixture.GetWinner(), fixture.GetLoser());
        }

        if (GetMatchesRemaining(round) == 0)
            RoundComplete(round);
    }

    /// <summary>
    /// Second legs have a _replay of zero or more as well, so only the type of the round tells a
    /// replay from them.
    /// </summary>
    public bool IsReplay(Fixture fixture) => fixture._replay >= 0 && GetRound(fixture._round)?._roundType == RoundType.ReplayOnDraw;

    /// <summary>
    /// A level score may stand only while another match can settle the tie, so first legs and first
    /// matches of replay rounds end after normal time. A second leg goes by the whole tie, not by
    /// its own score.
    /// </summary>
    public override bool GoToExtraTime(Fixture fixture) => GetRound(fixture._round)?._roundType switch
    {
        RoundType.TwoLeg => fixture._replay >= 0 && TwoLegTie.EndedBy(fixture).IsLevel,
        RoundType.ReplayOnDraw => fixture._replay >= 0 && fixture._homeScore == fixture._awayScore,
        _ => fixture._homeScore == fixture._awayScore,
    };

    /// <summary>
    /// The final shares the gate at a neutral ground. Before it, cups of tiers 1 and 2 share it at
    /// the home ground, and in lower ones the home club keeps it.
    /// </summary>
    public override int GetRevenueType(Fixture fixture) => fixture._round == _rounds.Count ? 2 : _tier < 3 ? 1 : 0;

    /// <summary>Draws the first round into the matches that the new season has for it.</summary>
    internal void DrawFirstRound(List<Fixture> fixtures) => Draw(_rounds[0], [], fixtures);

    /// <summary>Draws the round after the last complete one, if that hasn't happened.</summary>
    internal void MakeOutstandingDraw()
    {
        foreach (var round in _rounds.SkipLast(1))
        {
            // A first match without a home team marks a round as not drawn. GetWinners and Draw
            // make their checks before the first pairing is written, so a draw that fails them
            // leaves this mark in place.
            if (GetFixtures(_rounds[round._roundIndex]) is not [{ _homeTeam: null }, ..])
                continue;
            // A round without fixtures also has no matches remaining, so it must be shown to have
            // some before it counts as complete.
            if (GetFixtures(round).Count > 0 && GetMatchesRemaining(round) == 0)
                RoundComplete(round);
            // Later rounds need the winners of this one, so the search ends at the first round
            // that isn't drawn.
            return;
        }
    }

    /// <summary>Ends the cup after its final, or draws the next round; a draw that failed can be made again.</summary>
    private void RoundComplete(Round round)
    {
        if (round._roundIndex == _rounds.Count)
        {
            CupFinalDecided();
            return;
        }

        var next = _rounds[round._roundIndex];
        var fixtures = GetFixtures(next);
        Draw(next, GetWinners(round), fixtures);
        // Second legs are left out, so that a tie is told of once.
        foreach (var fixture in fixtures.Where(fixture => fixture._replay < 0))
            TellOfDraw(fixture);
    }

    private List<Fixture> GetFixtures(Round round) => FixtureManager.Instance.OfRound(_compID, round._roundIndex);

    private List<Club> GetWinners(Round round)
    {
        var played = GetFixtures(round).FindAll(f => f._played);
        var winners = round._roundType == RoundType.TwoLeg
            ? played.FindAll(f => f._replay >= 0).ConvertAll(f => TwoLegTie.EndedBy(f).GetWinner())
            : played.ConvertAll(f => f.GetWinner());

        // A drawn first match yields null and drops out, while its replay yields the winner: four
        // ties with one replay are five matches but four winners.
        var decided = winners.OfType<Club>().ToList();
        return decided.Count == round._matchCount
            ? decided
            : throw new InvalidDataException($"A match did not have a winner where a winner was required in {_displayName} round {round._roundIndex}");
    }

    private void Draw(Round round, List<Club> clubs, List<Fixture> fixtures)
    {
        // The list grows with each group of entrants and is passed on, so a club that is already
        // in can't be picked twice.
        foreach (var entrants in round._addParticipants)
            clubs.AddRange(GetEntrants(round, entrants, clubs));

        var legs = round._roundType == RoundType.TwoLeg ? 2 : 1;
        // Eight ties need 16 clubs, and 8 matches or, over two legs, 16.
        if (clubs.Count != 2 * round._matchCount || fixtures.Count != legs * round._matchCount)
            throw new InvalidDataException($"Incorrect number of participants for {_displayName} round {round._roundIndex} {clubs.Count} found");

        Dice.Shuffle(clubs);
        for (var i = 0; i < round._matchCount; i++)
        {
            // With four ties, the second one takes clubs 2 and 3 and fills match 1, and match 5 if
            // there is a second leg.
            fixtures[i].SetPairing(clubs[2 * i], clubs[2 * i + 1]);
            if (legs == 2)
                fixtures[i + round._matchCount].SetSecondLegOf(fixtures[i]);
        }
    }

    private List<Club> GetEntrants(Round round, CupEntrants entrants, List<Club> alreadyIn)
    {
        var candidates = DataManager.Instance.Clubs.Where(c => c.Country == _country && c.Tier == entrants.Tier).Except(alreadyIn).ToList();
        if (candidates.Count < entrants.Count)
            throw new InvalidDataException(
                $"Not enough clubs to fill out tournament: {_displayName} round {round._roundIndex} from {_country} tier {entrants.Tier}");

        if (entrants.Preferred == RankPref.Random)
            Dice.Shuffle(candidates);
        var ordered = entrants.Preferred switch
        {
            RankPref.Top => candidates.OrderBy(c => c._lastSeasonRank),
            RankPref.Bottom => candidates.OrderByDescending(c => c._lastSeasonRank),
            _ => candidates.AsEnumerable(),
        };
        // Draw shuffles all clubs afterwards, so the order here decides who gets in, not who meets
        // whom.
        return ordered.Take(entrants.Count).ToList();
    }

    private void ArrangeReplay(Fixture drawn)
    {
        var replay = new Fixture
        {
            _compID = drawn._compID,
            _fixtureType = FixtureType.DomCup,
            _round = drawn._round,
            _matchDate = drawn._matchDate + TimeToReplay,
        };
        replay.SetSecondLegOf(drawn);
        // Moves on day by day until neither club has another match. The replay is added only after
        // this search, or it would be found as a clash with itself.
        while (FixtureManager.Instance.GetFixturesForDate(replay._matchDate).Exists(f => f.Involves(drawn._homeTeam) || f.Involves(drawn._awayTeam)))
            replay._matchDate = replay._matchDate.AddDays(1);
        FixtureManager.Instance.AddFixture(replay);
        TellOfDraw(replay);
    }

    private InvalidDataException MissingRound(int roundIndex) =>
        new($"Round of tournament wanted but does not exist: {_displayName}{roundIndex}");

    /// <summary>One round of a cup.</summary>
    public sealed class Round(int index, CupRoundSettings settings)
    {
        public int _roundIndex => index;

        /// <summary>The term of its name.</summary>
        public string _roundName => settings.Name;

        public RoundType _roundType => settings.Type;

        /// <summary>The leagues that play no league matches on the round's days.</summary>
        public IReadOnlyList<string> _participatingLeagues => settings.Leagues;

        /// <summary>The number of ties.</summary>
        public int _matchCount => settings.Ties;

        /// <summary>
        /// Without joining clubs this is empty rather than null, and Draw then works with the
        /// winners alone.
        /// </summary>
        public IReadOnlyList<CupEntrants> _addParticipants => settings.Joining ?? [];

        /// <summary>The day of the ties, and that of the second legs if there are any.</summary>
        public IReadOnlyList<FixtureGenerator.TargetDate> _targetDates { get; } = GetTargetDates(index, settings);

        private static FixtureGenerator.TargetDate[] GetTargetDates(int index, CupRoundSettings settings)
        {
            var first = new FixtureGenerator.TargetDate(settings.Week, settings.Day, settings.Ties, (byte)index);
            // The second leg copies the first date and changes only week and day, so both carry
            // the same number of ties and the same round.
            return settings.SecondLeg is { } second ? [first, first with { targetWeek = second.Week, targetDay = second.Day }] : [first];
        }
    }
}
