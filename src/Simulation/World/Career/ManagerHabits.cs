namespace Pitchwright.Simulation;

/// <summary>What the user has become as a manager: the tactics of his last team sheet, and his mood. It outlasts a load, a new name and a new club.</summary>
public sealed record ManagerHabits(FormationID Formation, Mentality Mentality, DefensiveTactic Pressing, float Morale)
{
    public static ManagerHabits Of(Staff manager) => new(manager.PreferredFormation, manager.Mentality, manager.Tactic, manager.Morale);

    public void GiveTo(Staff manager)
    {
        if (Formation is < 0 or >= FormationID.Count || !Enum.IsDefined(Mentality) || !Enum.IsDefined(Pressing) || !float.IsFinite(Morale))
            throw new InvalidDataException("The user's tactics as a manager are none that can be played.");

        (manager.PreferredFormation, manager.Mentality, manager.Tactic, manager.Morale) = (Formation, Mentality, Pressing, Morale);
    }
}
