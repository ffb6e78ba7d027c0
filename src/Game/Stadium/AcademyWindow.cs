namespace Pitchwright.Game;

/// <summary>The card of the youth academy.</summary>
public sealed class AcademyWindow(Stadium_Panel parentPanel) : BuildingWindow(parentPanel, ConstructionType.academy, ScriptTerms.Academy, Icons.Academy);
