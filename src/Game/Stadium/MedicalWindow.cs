namespace Pitchwright.Game;

/// <summary>The card of the medical centre.</summary>
public sealed class MedicalWindow(Stadium_Panel parentPanel)
    : BuildingWindow(parentPanel, ConstructionType.medical, ScriptTerms.MedicalFacilities, Icons.Injury);
