namespace Pitchwright.Game;

/// <summary>The card of the fitness centre.</summary>
public sealed class FitnessWindow(Stadium_Panel parentPanel)
    : BuildingWindow(parentPanel, ConstructionType.fitness, ScriptTerms.FitnessFacilities, Icons.Strength);
