namespace Pitchwright.Game;

/// <summary>The card of the training ground.</summary>
public sealed class TrainingWindow(Stadium_Panel parentPanel)
    : BuildingWindow(parentPanel, ConstructionType.trainingGround, ScriptTerms.Training_Ground, Icons.Training);
