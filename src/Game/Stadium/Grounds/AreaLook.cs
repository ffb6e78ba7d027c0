namespace Pitchwright.Game;

/// <summary>All that decides what one area looks like. A level out of range draws the nearest one.</summary>
public readonly record struct AreaLook
{
    public AreaLook(FocusTarget area, int level, int seating = 1)
    {
        Area = area;
        Level = Math.Clamp(level, 1, Club.GetMaxLevel(area.Work()));
        Seating = area == FocusTarget.Stadium && StadiumDesign.Of(Level).Grows ? Math.Clamp(seating, 1, Club.GetMaxSeatingTier()) : 1;
    }

    /// <summary>The 27 stadiums, then the six steps of each other area.</summary>
    public static IEnumerable<AreaLook> All => Areas.All
        .SelectMany(area => Enumerable.Range(0, 35).Select(step => new AreaLook(area, step / 5 + 1, step % 5 + 1)))
        .Distinct();

    public FocusTarget Area { get; }

    /// <summary>For the stadium, its tier.</summary>
    public int Level { get; }

    public int Seating { get; }

    /// <summary>The whole area is a building site.</summary>
    public bool UnderWork { get; init; }

    /// <summary>The step of seating that is being built, if it lies above the one that stands.</summary>
    public int SeatingUnderWork { get; init; }

    /// <summary>As it stands today, with the work that goes on there.</summary>
    public static AreaLook Of(Club club, FocusTarget area)
    {
        var jobs = ConstructionController.Instance;
        return new(area, club.GetLevel(area.Work()), club.GetSeatingTier())
        {
            UnderWork = jobs.JobExists(club.ClubID, area.Work()),
            SeatingUnderWork = area == FocusTarget.Stadium ? jobs.GetJob(club.ClubID, ConstructionType.seating)?._newLevel ?? 0 : 0,
        };
    }
}
