/*
 * Collects the end-of-season moves before any club changes its tier. Promote and Relegate both go
 * through Add, which refuses a second move for the same club. Check has to be called before Make,
 * which does not call it itself; a plan that doesn't add up then throws while the clubs are still
 * in their old tiers.
 */
namespace Pitchwright.Simulation;

/// <summary>All moves between the leagues at the end of a season: planned, checked as a whole, then made.</summary>
internal sealed class SeasonMoves
{
    private readonly List<(Club Club, int NewTier, bool Up, bool TwoTiers)> _moves = [];
    private readonly Dictionary<Club, int> _newTiers = [];

    public bool Includes(Club club) => _newTiers.ContainsKey(club);

    public void Promote(Club club, int newTier) => Add(club, newTier, up: true, twoTiers: false);

    public void Relegate(Club club, bool twoTiers) => Add(club, club.GetTierAfterRelegation(twoTiers), up: false, twoTiers);

    /// <summary>Throws unless every league ends up with its exact number of clubs.</summary>
    public void Check(IReadOnlyList<League> leagues)
    {
        // Clubs without a move count in their present tier: 20 clubs with 3 leaving and 2 arriving
        // give 19, and the check throws.
        var sizes = DataManager.Instance.Clubs.CountBy(c => (c.Country, Tier: _newTiers.GetValueOrDefault(c, c.Tier))).ToDictionary();
        foreach (var league in leagues)
        {
            var size = sizes.GetValueOrDefault((league._country, league._tier));
            if (size != league._teamCount)
                throw new InvalidDataException($"The next season would begin with {size} clubs instead of {league._teamCount} in {league._compID}");
        }
    }

    public void Make()
    {
        foreach (var (club, newTier, up, twoTiers) in _moves)
        {
            if (up)
                club.Promote(newTier);
            else
                club.Relegate(twoTiers);
        }
    }

    private void Add(Club club, int newTier, bool up, bool twoTiers)
    {
        // TryAdd comes first, so a refused club leaves the list of moves unchanged.
        if (!_newTiers.TryAdd(club, newTier))
            throw new InvalidDataException($"{club.ClubName} would move twice");
        _moves.Add((club, newTier, up, twoTiers));
    }
}
