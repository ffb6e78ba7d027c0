namespace Pitchwright.Simulation;

/// <summary>One piece of building work of a club.</summary>
public sealed class ConstructionJob
{
    public const int RecordBytes = 11;

    public int _clubID;
    public ConstructionType _jobType;
    public short _jobLength;
    public short _daysPassed;
    public bool _expedited;
    public int _newLevel;

    public ConstructionJob()
    {
    }

    public ConstructionJob(int clubID, ConstructionType type, short duration, int newLevel, bool expedited)
    {
        _clubID = clubID;
        _jobType = type;
        _jobLength = duration;
        _newLevel = newLevel;
        _expedited = expedited;
    }

    /// <summary>How much of the work is done, from 0 to 1.</summary>
    public float Progress => _jobLength > 0 ? Math.Min(1, (float)_daysPassed / _jobLength) : 1;

    /// <summary>The days until it is finished; the last counts, however little is left for it.</summary>
    public int DaysToGo => (_jobLength - _daysPassed + DailyProgress - 1) / DailyProgress;

    private int DailyProgress => !_expedited ? 1 : _jobType == ConstructionType.stadium ? 4 : 3;

    public void Expedite() => _expedited = true;

    /// <summary>One day's work; true when that was the last.</summary>
    public bool Advance()
    {
        _daysPassed += (short)DailyProgress;
        return _daysPassed >= _jobLength;
    }

    public int GetRemainingJobDuration() => (_jobLength - _daysPassed) / DailyProgress;

    internal void Layout(RecordFields fields)
    {
        fields.Take(ref _clubID);
        fields.TakeByte(ref _jobType, ConstructionType.stadium, ConstructionType.medical);
        fields.Take(ref _jobLength);
        fields.Take(ref _daysPassed);
        fields.Take(ref _expedited);
        fields.TakeByte(ref _newLevel);
    }
}
