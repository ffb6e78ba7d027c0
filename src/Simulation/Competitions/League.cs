namespace Pitchwright.Simulation;

/// <summary>One division of a country: its clubs, its table and the places that lead up and down.</summary>
public sealed partial class League : Competition
{
    private static readonly StringComparer s_names = StringComparer.InvariantCulture;

    private List<Club> _teams = [];

    public League(LeagueSettings settings)
    {
        _compID = settings.Id;
        _displayName = settings.Name;
        _displayNameShort = settings.ShortName;
        _country = settings.Country;
        _tier = settings.Tier;
        _teamCount = settings.Clubs;
        _automaticRelegation = settings.Down;
        _automaticPromotion = settings.Up;
        _playoffID = settings.PlayoffId;
        _playoffs = settings.Playoffs;
        _bottomLeague = settings.Bottom;
        _splitLeague = settings.Split;
        PopulateLeague();
    }

    /// <summary>How a league's last open places are decided.</summary>
    public enum PlayoffType
    {
        /// <summary>Not at all.</summary>
        None = 0,

        /// <summary>Four clubs of the league play for one place above.</summary>
        Standard = 1,

        /// <summary>One club plays against one of the league above.</summary>
        OneUpOneDown = 2,

        /// <summary>One club defends its place against one from below.</summary>
        OneDownOneUp = 3,

        /// <summary>One of each.</summary>
        OneUpAndOneDown = 4,
    }

    public int _teamCount { get; }

    public int _automaticPromotion { get; }

    public int _automaticRelegation { get; }

    /// <summary>The id of its playoff matches, or the empty text.</summary>
    public string _playoffID { get; }

    public PlayoffType _playoffs { get; }

    /// <summary>The lowest league of its country.</summary>
    public bool _bottomLeague { get; }

    /// <summary>One of two parallel leagues below the same one.</summary>
    public bool _splitLeague { get; }

    /// <summary>How often every club meets every other.</summary>
    public int Meetings => _country == Country.Scotland ? 4 : 2;

    /// <summary>League matches of the season that are still to be played.</summary>
    public int matchesRemaining
    {
        get
        {
            var fixtures = FixtureManager.Instance.OfCompetition(_compID);
            return fixtures.Count == 0 ? _teamCount * (_teamCount - 1) * Meetings / 2 : fixtures.Count(f => !f._played);
        }
    }

    /// <summary>Before the first result the table's order means nothing.</summary>
    public bool HasResult => _teams.Exists(club => club._leagueInfo.played > 0);

    public bool AllPlayed()
    {
        var fixtures = FixtureManager.Instance.OfCompetition(_compID);
        return fixtures.Count > 0 && !FixtureManager.AnyUnplayed(fixtures);
    }

    public int GetTeamCount() => _teams.Count;

    /// <summary>A copy of the table, first place first.</summary>
    public List<Club> GetLeagueTable() => [.. _teams];

    public int GetAverageSquadRating() => _teams.Sum(c => c.GetClubRating()) / _teams.Count;

    /// <summary>Empties the table and takes in the clubs that now belong to the league.</summary>
    public void PopulateLeague()
    {
        foreach (var club in _teams)
            club.ClearLeagueInfo();

        _teams = [.. DataManager.Instance.Clubs.Where(c => c.Country == _country && c.Tier == _tier)];
        if (_teams.Count != _teamCount)
        {
            var problem = $"Incorrect Number of teams detected in league {_country} tier {_tier}";
            Log.Error(problem);
            throw new InvalidDataException(problem);
        }

        foreach (var club in _teams)
            club._currentLeague = this;
    }

    public override void ReportMatchResult(Fixture fixture)
    {
        if (fixture._compID != _compID)
        {
            FillPlayoffFinal(fixture);
            return;
        }

        AddResult(fixture);
        SetClubRanks();
        CheckForLeagueTableHeadlines(fixture);
        if (AllPlayed())
            FillPlayoffs();
    }

    public override int GetRevenueType(Fixture fixture) => fixture is { _fixtureType: FixtureType.Playoffs, _round: 2 } ? 2 : 0;

    /// <summary>Sorts the table and tells every club its place.</summary>
    public void SetClubRanks()
    {
        Sort();
        for (var i = 0; i < _teams.Count; i++)
            _teams[i]._leagueRank = i + 1;
    }

    /// <summary>Points, goal difference, goals, name. One result moves two clubs, so each club only looks for its place among its neighbours.</summary>
    public void Sort()
    {
        for (var i = 1; i < _teams.Count; i++)
        {
            var club = _teams[i];
            var place = i;
            for (; place > 0 && StandsAbove(club, _teams[place - 1]); place--)
                _teams[place] = _teams[place - 1];
            _teams[place] = club;
        }
    }

    /// <summary>Writes a league result into the rows of its two clubs.</summary>
    internal static void AddResult(Fixture fixture)
    {
        fixture._homeTeam?.AddLeagueResult(fixture._homeScore, fixture._awayScore);
        fixture._awayTeam?.AddLeagueResult(fixture._awayScore, fixture._homeScore);
    }

    private static bool StandsAbove(Club a, Club b)
    {
        var (x, y) = (a._leagueInfo, b._leagueInfo);
        if (x.points != y.points)
            return x.points > y.points;
        if (x.goalDiff != y.goalDiff)
            return x.goalDiff > y.goalDiff;
        if (x.goalsFor != y.goalsFor)
            return x.goalsFor > y.goalsFor;
        return s_names.Compare(a.ClubName, b.ClubName) < 0;
    }
}
