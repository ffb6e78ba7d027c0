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

    public void Expedite() => _expedited = true;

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
