using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>His season in numbers, the marks of his last three matches, and his bans.</summary>
public sealed partial class Player
{
    /// <summary>What moves a player's mark during a match.</summary>
    public enum MatchRatingEvent
    {
        SuccessfulPass = 0,
        FailedPass = 1,
        Assist = 2,
        Goal = 3,
        Conceded = 4,
        OnTargetShot = 5,
        MissedShot = 6,
        Tackle = 7,
        Save = 8,
        RedCard = 9,
    }

    private const short FirstMatchRating = 650;

    /// <summary>A row for each event; a column each for goalkeeper, defender, midfielder and forward.</summary>
    private static readonly short[,] s_matchRatingChanges =
    {
        { 10, 10, 10, 10 },
        { -70, -25, -25, -15 },
        { 40, 50, 40, 40 },
        { 225, 135, 135, 100 },
        { -160, 0, 0, 0 },
        { 0, 20, 15, 10 },
        { 0, -10, -10, -20 },
        { 0, 10, 5, 10 },
        { 25, 0, 0, 0 },
        { -300, -300, -300, -300 },
    };

    /// <summary>Match marks in hundredths, the newest first.</summary>
    public short[] _matchRating { get; } = [FirstMatchRating, FirstMatchRating, FirstMatchRating];

    public PlayerSeasonStats _seasonStats { get; } = new();

    public PlayerMatchStats _lastMatchStats { get; set; } = new();

    /// <summary>Matches that he still has to miss.</summary>
    public int _banDuration { get; private set; }

    public int GetBanDuration() => _banDuration;

    public bool IsSuspended() => _banDuration > 0;

    public void NewMatchRating()
    {
        _matchRating[2] = _matchRating[1];
        _matchRating[1] = _matchRating[0];
        _matchRating[0] = FirstMatchRating;
    }

    public void AdjustMatchRating(MatchRatingEvent matchEvent)
    {
        int rating = _matchRating[0];
        if (rating > 900)
            rating += 5;
        if (_lastActiveRole < PlayerRole.None && (uint)matchEvent <= (uint)MatchRatingEvent.RedCard)
            rating += s_matchRatingChanges[(int)matchEvent, (int)_lastActiveRole];
        _matchRating[0] = (short)Math.Clamp(rating, 300, 950);
    }

    public void ForceSetMatchRating(int amount) => _matchRating[0] = (short)amount;

    public void ClearLastMatchStats()
    {
        var stats = _lastMatchStats;
        stats._shots = stats._assists = stats._successfulPasses = stats._failedPasses = stats._fouls = 0;
        stats._goals = stats._yellowCards = stats._redCards = 0;
        stats._tookPenalty = false;
        stats._startTime = stats._endTime = stats._firstGoal = -1;
    }

    /// <summary>Adds the latest match to the season.</summary>
    public void UpdateSeasonStats()
    {
        var match = _lastMatchStats;
        if (match._startTime >= 0)
            _seasonStats._matchesPlayed++;
        _seasonStats._shots += match._shots;
        _seasonStats._assists += match._assists;
        _seasonStats._successfulPasses += match._successfulPasses;
        _seasonStats._failedPasses += match._failedPasses;
        _seasonStats._goals += match._goals;
        _seasonStats._yellowCards += match._yellowCards;
        _seasonStats._redCards += match._redCards;
        _seasonStats._fouls += match._fouls;
        if (match._startTime > 0)
            _seasonStats._subbedOn++;
    }

    public void UpdateAvailabilityStat()
    {
        if (!IsSuspended() && !IsInjured())
            _seasonStats._matchesAvailableForSelection++;
    }

    public void IncrementStarPlayerStat() => _seasonStats._starPlayer++;

    public void ResetSeasonStats() => _seasonStats.Reset();

    /// <summary>The summer costs everybody his fitness, but for the injured it says how far they have healed.</summary>
    public void NewSeason()
    {
        ResetSeasonStats();
        if (!IsInjured())
            Fitness = 40;
    }

    /// <summary>Bans him for some matches, of which the running one may be the first.</summary>
    public void SuspendPlayer(int matchCount, bool includesCurrent, int yellowCards)
    {
        if (PlaysForUser && (matchCount > 1 || (matchCount == 1 && !includesCurrent)))
        {
            MailManager.Instance.AddMail(
                includesCurrent ? Mail.MailType.PlayerSuspended : Mail.MailType.PlayerSuspendedManyYellows,
                ScriptLocalization.The_Board, expiry: 3, action: MailAction.Attention, player: this,
                value1: includesCurrent ? matchCount - 1 : matchCount, value2: includesCurrent ? 0 : yellowCards,
                value3: 0, value4: 0, value5: 0);
        }
        _banDuration = Math.Min(_banDuration + matchCount, sbyte.MaxValue);
    }

    public void DecrementSuspension()
    {
        if (_banDuration <= 0)
        {
            Log.Warning("Decrementing suspension of unsuspended player");
            _banDuration = 0;
            return;
        }
        _banDuration--;
    }

    public int GetAverageMatchRating() => (_matchRating[0] + _matchRating[1] + _matchRating[2]) / 3;
}
