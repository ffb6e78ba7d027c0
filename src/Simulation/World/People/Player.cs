namespace Pitchwright.Simulation;

/// <summary>One footballer of the world: who he is, how good he is, how he feels and whom he belongs to.</summary>
public sealed partial class Player : Person, IRecord, IListData
{
    private const string MissingBirthDate = "1993-03-30";

    public short _pID { get; internal set; }

    public string PlayerName { get; set; } = "";

    public int LastClubID { get; internal set; }

    public string ContractEnd { get; internal set; } = "";

    public PlayingPosition Position { get; set; }

    public PlayStyle PreferredPlaystyle { get; set; }

    public float Aggression { get; set; }

    public float Potential { get; set; }

    public float Fitness { get; set; }

    public float Goalkeeping { get; set; }

    public float Defending { get; set; }

    public float Midfielding { get; set; }

    public float Attacking { get; set; }

    public float Finishing { get; set; }

    /// <summary>How far he has come from his start, 0, to his potential, 1.</summary>
    public float _cumulativeGrowth { get; set; }

    public float Overall { get; set; }

    public SquadStatus _squadStatus { get; set; }

    /// <summary>The price while he is listed, his own club's wage while he is on loan, else what his club would ask for him.</summary>
    public int ListedValue { get; internal set; }

    /// <summary>0 none, 1 listed, 2 blocked, 3 on loan, 4 on loan and blocked.</summary>
    public int TransferState { get; internal set; }

    /// <summary>Fitness for matches from playing them, 0 to 100.</summary>
    public int matchSharpness { get; internal set; } = 85;

    public bool _potentialScouted { get; private set; }

    public bool _retiring { get; private set; }

    public Club? GetClub() => _currentClub;

    public bool IsRetiring() => _retiring;

    public bool CanSeePotential() => _potentialScouted;

    public int GetMatchSharpness() => matchSharpness;

    public void SetRetiring(bool retiring) => _retiring = retiring;

    public void SetSquadStatus(SquadStatus status) => _squadStatus = status;

    public void PotentialScouted() => _potentialScouted = true;

    public void SetAsUserYouth() => ClubID = ClubIds.AcademyYouth;

    /// <summary>Moves the record of a retired player one year towards its next use.</summary>
    public void IncrementClubID()
    {
        if (ClubID is < 0 and >= ClubIds.JustRetired)
            ClubID++;
    }

    public PlayerRole GetRole() => GetRole(Position);

    public static PlayerRole GetRole(PlayingPosition position) => position switch
    {
        PlayingPosition.GK => PlayerRole.GoalKeeper,
        PlayingPosition.CB or PlayingPosition.FB => PlayerRole.Defender,
        PlayingPosition.CDM or PlayingPosition.CM or PlayingPosition.WM or PlayingPosition.CAM => PlayerRole.Midfielder,
        _ => PlayerRole.Forward,
    };

    public string? GetRoleString() => GetRoleString(Position);

    public static string? GetRoleString(PlayingPosition position) => PositionText(position, s_roleTerms);

    public static string? GetExactRoleString(PlayingPosition position) => PositionText(position, s_exactRoleTerms);

    public bool IsWidePlayer() => IsWide(Position);

    /// <summary>The kit he is drawn in: 1 is plain, and all there is without a club.</summary>
    public int GetKitStyle() => _currentClub is null ? 1 : _currentClub.KitStyle + 1;

    public Colour GetKitColor(int index)
    {
        if (_currentClub is null)
            return index == 1 ? Colour.Grey : Colour.White;
        return Utils.HexToColor(index == 1 ? _currentClub.Color1 : _currentClub.Color2);
    }

    public void Serialize(RecordWriter writer)
    {
        writer.WriteInt16(_pID);
        writer.WriteText(PlayerName);
        writer.WriteText(DateOfBirth);
        writer.WriteText(Nationality);
        writer.WriteInt32(ClubID);
        writer.WriteInt32(Wage);
        writer.WriteText(ContractStart);
        writer.WriteText(ContractEnd);
        writer.WriteByte((int)Position);
        writer.WriteByte((int)PreferredPlaystyle);
        writer.WriteSingle(Morale);
        writer.WriteSingle(MoraleChange);
        writer.WriteBool(_potentialScouted);
        writer.WriteSingle(Aggression);
        writer.WriteSingle(Potential);
        writer.WriteSingle(Fitness);
        writer.WriteByte(matchSharpness);
        writer.WriteSingle(Goalkeeping);
        writer.WriteSingle(Defending);
        writer.WriteSingle(Midfielding);
        writer.WriteSingle(Attacking);
        writer.WriteSingle(Finishing);
        writer.WriteSingle(_cumulativeGrowth);
        writer.WriteInt32(_avatarID);
        writer.WriteInt32(ListedValue);
        writer.WriteByte(TransferState);
        writer.WriteSingle(Overall);
        writer.WriteInt32(LastClubID);
        writer.WriteByte((int)_squadStatus);
        writer.WriteByte(_banDuration);
        writer.WriteBool(_retiring);
        writer.WriteBool(_wontRenew);
        writer.WriteInt32(_lastFitnessUpdate);
        writer.WriteByte(_injuryIndex);
        _seasonStats.Serialize(writer);
        foreach (var rating in _matchRating)
            writer.WriteInt16(rating);
    }

    public void Deserialize(RecordReader reader, int saveVersion)
    {
        _pID = reader.ReadInt16();
        PlayerName = reader.ReadText();
        DateOfBirth = reader.ReadText();
        Nationality = reader.ReadText();
        ClubID = reader.ReadInt32();
        Wage = reader.ReadInt32();
        ContractStart = reader.ReadText();
        ContractEnd = reader.ReadText();
        Position = reader.ReadEnum(PlayingPosition.GK, PlayingPosition.None);
        PreferredPlaystyle = reader.ReadEnum((PlayStyle)0, PlayStyle.Counter);
        Morale = reader.ReadSingle();
        MoraleChange = reader.ReadSingle();
        _potentialScouted = reader.ReadBool();
        Aggression = reader.ReadSingle();
        Potential = reader.ReadSingle();
        Fitness = reader.ReadSingle();
        matchSharpness = reader.ReadSByte();
        Goalkeeping = reader.ReadSingle();
        Defending = reader.ReadSingle();
        Midfielding = reader.ReadSingle();
        Attacking = reader.ReadSingle();
        Finishing = reader.ReadSingle();
        _cumulativeGrowth = reader.ReadSingle();
        _avatarID = reader.ReadInt32();
        ListedValue = reader.ReadInt32();
        TransferState = reader.ReadSByte();
        Overall = reader.ReadSingle();
        LastClubID = reader.ReadInt32();
        _squadStatus = reader.ReadEnum(SquadStatus.None, SquadStatus.Surplus);
        _banDuration = reader.ReadSByte();
        _retiring = reader.ReadBool();
        _wontRenew = reader.ReadBool();
        _lastFitnessUpdate = reader.ReadInt32();
        _injuryIndex = reader.ReadSByte();
        _seasonStats.Deserialize(reader);
        for (var i = 0; i < _matchRating.Length; i++)
            _matchRating[i] = reader.ReadInt16();

        if (PreferredPlaystyle == 0)
            PreferredPlaystyle = RandomPlayStyle();
    }

    private static readonly string[] s_roleTerms =
    [
        ScriptTerms.POSGK, ScriptTerms.POSDEF, ScriptTerms.POSDEF, ScriptTerms.POSMID, ScriptTerms.POSMID,
        ScriptTerms.POSMID, ScriptTerms.POSMID, ScriptTerms.POSFOR, ScriptTerms.POSFOR,
    ];

    private static readonly string[] s_exactRoleTerms =
    [
        ScriptTerms.GoalkeeperShort, ScriptTerms.CenterBackShort, ScriptTerms.FullBackShort,
        ScriptTerms.CenterDefensiveMidfieldShort, ScriptTerms.CenterMidfieldShort, ScriptTerms.WideMidfieldShort,
        ScriptTerms.CenterAttackingMidfieldShort, ScriptTerms.WideForwardShort, ScriptTerms.CenterForwardShort,
    ];

    private bool PlaysForUser => _currentClub is { IsUsersClub: true };

    private static bool IsWide(PlayingPosition position) =>
        position is PlayingPosition.FB or PlayingPosition.WM or PlayingPosition.WF;

    private static PlayStyle RandomPlayStyle() => (PlayStyle)Dice.Range((int)PlayStyle.Possession, (int)PlayStyle.max);

    private static string? PositionText(PlayingPosition position, string[] terms)
    {
        if ((uint)position < (uint)terms.Length)
            return Localization.Text(terms[(int)position]);
        Log.Error("Player has no valid role");
        return null;
    }

    private protected override string ReplaceBirthDate(string unreadable)
    {
        Log.Error($"Player {PlayerName} has invalid birth date of: {unreadable}");
        return MissingBirthDate;
    }
}
