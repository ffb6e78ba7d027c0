namespace Pitchwright.Simulation;

/// <summary>One match of any competition. Stored scores include the goals of a penalty shoot-out.</summary>
public sealed partial class Fixture : IRecord, IListData
{
    public string _compID = "";
    public int _gameID;
    public DateTime _matchDate;
    public byte _round = 1;

    /// <summary>The match that this one belongs to: the first leg, or the draw that it repeats; -1 if it stands alone.</summary>
    public int _replay = -1;

    public bool _played { get; internal set; }
    public byte _homeScore { get; internal set; }
    public byte _awayScore { get; internal set; }
    public byte _homePenalties { get; internal set; }
    public byte _awayPenalties { get; internal set; }
    public FixtureType _fixtureType;

    private MatchStats? _homeStats;
    private MatchStats? _awayStats;

    public string _dateString => StoredDate.Write(_matchDate);

    public int _homeTeamID { get; private set; } = -1;

    public int _awayTeamID { get; private set; } = -1;

    public Club? _homeTeam { get; private set; }

    public Club? _awayTeam { get; private set; }

    /// <summary>The home club's goals without those of a shoot-out.</summary>
    public int HomeMatchScore => _homeScore - _homePenalties;

    /// <summary>The away club's goals without those of a shoot-out.</summary>
    public int AwayMatchScore => _awayScore - _awayPenalties;

    /// <summary>A score that nobody passes over.</summary>
    public bool IsThrashing => Math.Abs(HomeMatchScore - AwayMatchScore) >= 5;

    /// <summary>The store that keeps this match findable by its clubs.</summary>
    internal FixtureManager? Store { get; set; }

    /// <summary>A second leg may go to penalties without being drawn; then they alone count.</summary>
    private int HomeLead => WentToPenalties() ? _homePenalties - _awayPenalties : _homeScore - _awayScore;

    /// <summary>Says who plays whom: the one way to set, fill or change a pairing.</summary>
    public Fixture SetPairing(Club? home, Club? away)
    {
        Store?.ForgetClubs(this);
        (_homeTeam, _homeTeamID) = (home, home?.ClubID ?? -1);
        (_awayTeam, _awayTeamID) = (away, away?.ClubID ?? -1);
        Store?.RememberClubs(this);
        return this;
    }

    /// <summary>Makes this match the second leg of another, with the grounds exchanged.</summary>
    public void SetSecondLegOf(Fixture firstLeg)
    {
        _replay = firstLeg._gameID;
        SetPairing(firstLeg._awayTeam, firstLeg._homeTeam);
    }

    /// <summary>Links the clubs after the match was read from a record.</summary>
    public void Initialise()
    {
        _homeTeam = DataManager.Instance.GetClub(_homeTeamID);
        _awayTeam = DataManager.Instance.GetClub(_awayTeamID);
    }

    public bool Involves(Club? club) => club is not null && (_homeTeam == club || _awayTeam == club);

    public Club? GetOpponent(Club club) => _homeTeam == club ? _awayTeam : _homeTeam;

    /// <summary>The winner, be it on penalties; none if the match was drawn or isn't played yet.</summary>
    public Club? GetWinner() => !_played || HomeLead == 0 ? null : HomeLead > 0 ? _homeTeam : _awayTeam;

    public Club? GetLoser() => !_played || HomeLead == 0 ? null : HomeLead < 0 ? _homeTeam : _awayTeam;

    /// <summary>What a played match counts for a club: 3 for a win, 1 for a draw.</summary>
    internal int GetPoints(Club club) => GetWinner() is not { } winner ? 1 : winner == club ? 3 : 0;

    public bool WentToPenalties() => _homePenalties != 0 || _awayPenalties != 0;

    public void SetMatchStats(MatchStats home, MatchStats away) => (_homeStats, _awayStats) = (home, away);

    public MatchStats? GetTeamStats(bool home) => home ? _homeStats : _awayStats;

    public void Serialize(RecordWriter writer)
    {
        writer.WriteText(_compID);
        writer.WriteInt32(_gameID);
        writer.WriteText(_dateString);
        writer.WriteByte(_round);
        writer.WriteInt32(_replay);
        writer.WriteBool(_played);
        writer.WriteByte(_homeScore);
        writer.WriteByte(_awayScore);
        writer.WriteByte(_homePenalties);
        writer.WriteByte(_awayPenalties);
        writer.WriteInt32(_homeTeamID);
        writer.WriteInt32(_awayTeamID);
        writer.WriteByte((int)_fixtureType);
    }

    public void Deserialize(RecordReader reader, int saveVersion)
    {
        _compID = reader.ReadText();
        _gameID = reader.ReadInt32();
        var date = reader.ReadText();
        if (!StoredDate.TryParse(date, out _matchDate))
            throw reader.Damage($"match {_gameID} has no date but \"{date}\"");

        _round = reader.ReadByte();
        _replay = reader.ReadInt32();
        _played = reader.ReadBool();
        _homeScore = reader.ReadByte();
        _awayScore = reader.ReadByte();
        _homePenalties = reader.ReadByte();
        _awayPenalties = reader.ReadByte();
        _homeTeamID = reader.ReadInt32();
        _awayTeamID = reader.ReadInt32();
        _fixtureType = reader.ReadEnum(FixtureType.Friendly, FixtureType.U23);
    }
}
