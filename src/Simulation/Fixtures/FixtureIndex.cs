/*
 * Keeps the same Fixture objects in one list of all matches and in lists by day, competition and
 * club, each sorted by date, then id. Everything enters through Add, which reads the keys only at
 * that moment. So a match's date, id and competition must stay unchanged afterwards, and a change
 * of clubs belongs between RemoveClubs and AddClubs.
 */
using System.Runtime.InteropServices;

namespace Pitchwright.Simulation;

/// <summary>Matches in the order of date and id, and the same order by day, competition and club.</summary>
internal sealed class FixtureIndex
{
    /// <summary>
    /// Shared answer for every key without matches, so callers must not add to it.
    /// </summary>
    private static readonly List<Fixture> s_none = [];

    private readonly Dictionary<int, Fixture> _byId = [];
    private readonly Dictionary<DateTime, List<Fixture>> _byDay = [];
    private readonly Dictionary<string, List<Fixture>> _byCompetition = new(StringComparer.Ordinal);
    private readonly Dictionary<int, List<Fixture>> _byClub = [];

    public List<Fixture> All { get; } = [];

    public int HighestId { get; private set; } = -1;

    public Fixture? ById(int id) => _byId.GetValueOrDefault(id);

    public List<Fixture> OnDay(DateTime date) => _byDay.GetValueOrDefault(date.Date, s_none);

    public List<Fixture> OfCompetition(string id) => _byCompetition.GetValueOrDefault(id, s_none);

    public List<Fixture> OfClub(int clubID) => _byClub.GetValueOrDefault(clubID, s_none);

    public void AddRange(IEnumerable<Fixture> fixtures)
    {
        // Sorted input lets Add append instead of searching and shifting, if the batch follows
        // what is already held.
        foreach (var fixture in fixtures.OrderBy(f => f._matchDate).ThenBy(f => f._gameID))
            Add(fixture);
    }

    public void Add(Fixture fixture)
    {
        Insert(All, fixture);
        // With a duplicate id the first match stays the one found by id, though the lists take
        // both.
        _byId.TryAdd(fixture._gameID, fixture);
        HighestId = Math.Max(HighestId, fixture._gameID);
        InsertUnder(_byDay, fixture._matchDate.Date, fixture);
        if (fixture._compID.Length > 0)
            InsertUnder(_byCompetition, fixture._compID, fixture);
        AddClubs(fixture);
    }

    public void AddClubs(Fixture fixture)
    {
        if (fixture._homeTeamID >= 0)
            InsertUnder(_byClub, fixture._homeTeamID, fixture);
        if (fixture._awayTeamID >= 0 && fixture._awayTeamID != fixture._homeTeamID)
            InsertUnder(_byClub, fixture._awayTeamID, fixture);
    }

    /// <summary>
    /// Call it while the match still has its old club ids, as they lead to the lists.
    /// </summary>
    public void RemoveClubs(Fixture fixture)
    {
        OfClub(fixture._homeTeamID).Remove(fixture);
        OfClub(fixture._awayTeamID).Remove(fixture);
    }

    /// <summary>
    /// The reference points into the dictionary, so ??= stores a new list without a second lookup.
    /// </summary>
    private static void InsertUnder<T>(Dictionary<T, List<Fixture>> lists, T key, Fixture fixture) where T : notnull =>
        Insert(CollectionsMarshal.GetValueRefOrAddDefault(lists, key, out _) ??= [], fixture);

    private static void Insert(List<Fixture> ordered, Fixture fixture)
    {
        var place = ordered.Count;
        if (place > 0 && Compare(ordered[^1], fixture) > 0)
        {
            place = ordered.BinarySearch(fixture, s_order);
            // A miss gives the complement of the next larger entry's index: id 4 among 1, 3, 5 on
            // one date gives ~2, so place 2.
            place = place < 0 ? ~place : place + 1;
        }

        ordered.Insert(place, fixture);
    }

    private static readonly Comparer<Fixture> s_order = Comparer<Fixture>.Create(Compare);

    private static int Compare(Fixture a, Fixture b)
    {
        var byDate = a._matchDate.CompareTo(b._matchDate);
        return byDate != 0 ? byDate : a._gameID.CompareTo(b._gameID);
    }
}
