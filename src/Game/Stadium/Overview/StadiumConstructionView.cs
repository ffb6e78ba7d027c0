namespace Pitchwright.Game;

/// <summary>The overview's box for the work on the stadium: a new one if that is being built, else more seats.</summary>
public sealed class StadiumConstructionView(Stadium_Panel stadium) : ConstructionDisplay(stadium)
{
    private readonly Stadium_Panel _owner = stadium;

    public void UpdateStatus() => UpdateStatus(_owner.JobOf(ConstructionType.stadium) ?? _owner.JobOf(ConstructionType.seating));
}
