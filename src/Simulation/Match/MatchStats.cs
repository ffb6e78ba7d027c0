using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>What one side did in one match.</summary>
public sealed class MatchStats
{
    public int _goals;
    public int _shotsOnTarget;
    public int _shotsOffTarget;
    public int _successfulPasses;
    public int _failedPasses;
    public int _foulsMade;
    public int _yellowCards;
    public int _redCards;
    public int _corners;
    public int _attemptedChallenges;
    public int _successfulChallenges;
    public float _possession;
    public float _conceeded;
    public int _subsMade;
    public int _matchesPlayed;

    /// <summary>Who led the side in a finished match; the board may have dismissed him since.</summary>
    public Staff? _manager;

    /// <summary>Starts a new match: everything at 0 but the number of matches, which grows.</summary>
    public void Clear()
    {
        _goals = _shotsOnTarget = _shotsOffTarget = _successfulPasses = _failedPasses = 0;
        _foulsMade = _yellowCards = _redCards = _corners = 0;
        _attemptedChallenges = _successfulChallenges = _subsMade = 0;
        _possession = _conceeded = 0;
        _matchesPlayed++;
    }

    /// <summary>These figures, out of reach of the side's next match.</summary>
    public MatchStats Copy() => (MatchStats)MemberwiseClone();

    /// <summary>Whole percent of passes that arrived.</summary>
    public float GetPassAccuracy()
    {
        var passes = _successfulPasses + _failedPasses;
        return passes == 0 ? 0 : MathF.Floor(100f * _successfulPasses / passes);
    }
}
