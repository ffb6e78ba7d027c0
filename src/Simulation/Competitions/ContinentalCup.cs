namespace Pitchwright.Simulation;

/// <summary>What both continental cups share: groups, legs and the way from round to round.</summary>
public abstract class ContinentalCup : Competition
{
    /// <summary>The round in progress, from 1.</summary>
    public int _currentRound => throw new NotImplementedException();

    public int _matchesRemaining => throw new NotImplementedException();

    public CupEntry[] GetGroup(int group) => throw new NotImplementedException();

    public int GetCurrentRound() => _currentRound;

    public string GetRoundName(int round) => "";

    public void Load() => throw new NotImplementedException();
}
