namespace Pitchwright.Simulation;

/// <summary>Those who stand in where a role must not be empty.</summary>
public sealed partial class StaffController
{
    private const short CaretakerID = -1;

    /// <summary>Somebody who minds a role for now. He stands in no file and goes when a real member comes.</summary>
    public Staff CreateCaretaker(StaffType position)
    {
        var rng = Dice;
        var caretaker = NewCaretaker(position, Utils.GetNationality(_parentClub.Country));
        caretaker.prefferedPlayStyle = _parentClub.PlayingStyle;
        caretaker.PreferredFormation = (FormationID)rng.Range(0, (int)FormationID.Count);
        caretaker.Mentality = (Mentality)rng.Range(0, 3);
        caretaker.Tactic = (DefensiveTactic)rng.Range(0, 3);
        caretaker.Personality = rng.Range(1, 6);
        caretaker.Rating = 60 - 5 * _parentClub.GetTier(true) + rng.Range(-2, 3);
        return WithWage(caretaker);
    }

    /// <summary>A caretaker who works as the assistant manager does, only not as well.</summary>
    public Staff CreateCaretakerFromAssistantManager(StaffType position)
    {
        if (_allStaff[(int)StaffType.AssistantManager] is not { StaffID: not CaretakerID } assistant)
            return CreateCaretaker(position);

        var caretaker = NewCaretaker(position, assistant.Nationality);
        caretaker.prefferedPlayStyle = assistant.PreferredPlaystyle;
        caretaker.PreferredFormation = assistant.PreferredFormation;
        caretaker.Mentality = assistant.Mentality;
        caretaker.Tactic = assistant.Tactic;
        caretaker.Personality = assistant.Personality;
        caretaker.Rating = (int)(0.8f * assistant.Rating);
        return WithWage(caretaker);
    }

    /// <summary>Whether somebody steps in as soon as that role falls empty.</summary>
    public static bool ShouldHireCaretaker(StaffType staffType) =>
        staffType is not (StaffType.SportsScientist or StaffType.OverseasScout or StaffType.U23Manager);

    private static Staff NewCaretaker(StaffType position, string nationality) => new()
    {
        Name = ScriptLocalization.Caretaker,
        StaffID = CaretakerID,
        Position = position,
        Nationality = nationality,
        DateOfBirth = StoredDate.Write(Today.AddDays(-365 * Dice.Range(30, 61))),
        Morale = Dice.Range(50f, 75f),
        _avatarID = FirstWorld.DrawFace(nationality, age: 3),
    };

    private Staff WithWage(Staff caretaker)
    {
        caretaker.Wage = (int)(1.5f * caretaker.GetMinimumWage());
        caretaker.SetClub(_parentClub);
        return caretaker;
    }
}
