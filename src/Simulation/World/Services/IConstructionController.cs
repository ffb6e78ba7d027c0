namespace Pitchwright.Simulation;

/// <summary>The building work of all clubs.</summary>
public interface IConstructionController
{
    bool JobExists(int clubID, ConstructionType type);

    bool AnyJobExists(int clubID);

    void ExpediteConstruction(int clubID, ConstructionType type);

    /// <summary>One day's work on every site.</summary>
    void UpdateConstruction();
}

public sealed partial class SilentServices : IConstructionController
{
    bool IConstructionController.JobExists(int clubID, ConstructionType type) => Heard("JobExists", clubID, type);

    bool IConstructionController.AnyJobExists(int clubID) => Heard("AnyJobExists", clubID);

    void IConstructionController.ExpediteConstruction(int clubID, ConstructionType type) => Heard("ExpediteConstruction", clubID, type);

    void IConstructionController.UpdateConstruction() => Heard("UpdateConstruction");
}

public static class ConstructionController
{
    public static IConstructionController Instance => GameSession.Current.ConstructionController;
}
