namespace Pitchwright.Simulation;

/// <summary>The four targets that the board sets the user beside the league, each with its goal.</summary>
public sealed partial class TargetsController
{
    public const int maxSlots = 4;

    public SubTargetType[] subTargets = [SubTargetType.None, SubTargetType.None, SubTargetType.None, SubTargetType.None];
    public int[] subTargetValues = new int[maxSlots];

    public enum SubTargetType
    {
        None = -1,
        DomesticCup = 0,
        ChampionsLeague = 1,
        EuropaLeague = 2,
        MakeProfit = 3,
        StaffRating = 4,
        SquadRating = 5,
        PromoteYouth = 6,
        TrainingGround = 7,
        YouthGround = 8,
        Fitness = 9,
        Medical = 10,
        StadiumCapacity = 11,
        SponsorshipRevenue = 12,
        Under23Side = 13,
        Revenue = 14,
        Max = 15,
    }

    public void ClearTargets()
    {
        Array.Fill(subTargets, SubTargetType.None);
        Array.Clear(subTargetValues);
    }

    internal void Layout(RecordFields fields)
    {
        foreach (ref var target in subTargets.AsSpan())
            fields.TakeInt(ref target, SubTargetType.None, SubTargetType.Max);
        fields.Take(subTargetValues);
    }
}
