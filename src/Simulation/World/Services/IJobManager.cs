namespace Pitchwright.Simulation;

/// <summary>The vacancies that the player can apply for.</summary>
public interface IJobManager
{
    void ClearJobs();

    void GenerateVacancies();

    void UpdateJobs();
}

public sealed partial class SilentServices : IJobManager
{
    void IJobManager.ClearJobs() => Heard("ClearJobs");

    void IJobManager.GenerateVacancies() => Heard("GenerateVacancies");

    void IJobManager.UpdateJobs() => Heard("UpdateJobs");
}

public static class JobManager
{
    public static IJobManager Instance => GameSession.Current.JobManager;
}
