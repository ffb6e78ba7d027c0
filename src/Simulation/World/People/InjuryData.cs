namespace Pitchwright.Simulation;

/// <summary>The 48 kinds of injury: their names, how often they happen and how fast they heal.</summary>
public static class InjuryData
{
    private const int LegFracture = 1;
    private const int CruciateLigamentTear = 3;

    /// <summary>The first kind of each of the four bands, from grave to mild.</summary>
    private static readonly int[] s_bandStarts = [0, 4, 12, 24, 48];

    /// <summary>Term of the name, and the fitness that a day of recovery counts for.</summary>
    private static readonly (string Term, float HealRate)[] s_kinds =
    [
        (ScriptTerms.DislocatedAnkle, 0.55f),
        (ScriptTerms.LegFracture, 0.277f),
        (ScriptTerms.RupturedAchilles, 0.55f),
        (ScriptTerms.AnteriorCruciateLigamentTear, 0.277f),
        (ScriptTerms.Hernia, 1.667f),
        (ScriptTerms.BrokenJaw, 3.334f),
        (ScriptTerms.FracturedAnkle, 1.334f),
        (ScriptTerms.Grade3Thigh_Strain, 2.223f),
        (ScriptTerms.Grade3Hamstring_Strain, 3.334f),
        (ScriptTerms.Grade3Ankle_Sprain, 1.429f),
        (ScriptTerms.FracturedMetatarsal, 3.334f),
        (ScriptTerms.Grade3CalfStrain, 2.223f),
        (ScriptTerms.BrokenNose, 6.667f),
        (ScriptTerms.BrokenToe, 5),
        (ScriptTerms.LowerBackStrain, 5),
        (ScriptTerms.DislocatedShoulder, 5),
        (ScriptTerms.AchillesTendonitis, 6.667f),
        (ScriptTerms.MedicalLigamentStrain, 6.667f),
        (ScriptTerms.Grade2ThighStrain, 6.667f),
        (ScriptTerms.Grade2HamstringStrain, 5),
        (ScriptTerms.MinorGroinTear, 4),
        (ScriptTerms.GroinStrain, 6.667f),
        (ScriptTerms.Grade2AnkleSprain, 5),
        (ScriptTerms.Grade2CalfStrain, 5),
        (ScriptTerms.MildConcussion, 14.286f),
        (ScriptTerms.GashedKnee, 14.286f),
        (ScriptTerms.GashedHead, 14.286f),
        (ScriptTerms.SprainedWrist, 10),
        (ScriptTerms.MinorHeadInjury, 10),
        (ScriptTerms.StiffBack, 14.286f),
        (ScriptTerms.NeckStrain, 10),
        (ScriptTerms.Swollen_Heel, 10),
        (ScriptTerms.DeadLeg, 10),
        (ScriptTerms.BruisedShin, 14.286f),
        (ScriptTerms.BruisedKnee, 14.286f),
        (ScriptTerms.Grade1Thigh_Strain, 10),
        (ScriptTerms.Grade1Hamstring_Strain, 10),
        (ScriptTerms.BruisedToe, 14.286f),
        (ScriptTerms.BruisedAnkle, 14.286f),
        (ScriptTerms.StiffGroin, 14.286f),
        (ScriptTerms.Grade1Ankle_Sprain, 14.286f),
        (ScriptTerms.Grade1Calf_Strain, 14.286f),
        (ScriptTerms.TightThigh, 25),
        (ScriptTerms.TightCalf, 25),
        (ScriptTerms.TightHamstring, 25),
        (ScriptTerms.SoreHip, 25),
        (ScriptTerms.TightGroin, 25),
        (ScriptTerms.BruisedRib, 25),
    ];

    public static int GetRandomInjury(bool mildOnly)
    {
        var dice = Dice;
        var band = mildOnly ? 3 : dice.Range(0, 20) switch { 0 => 0, <= 2 => 1, <= 9 => 2, _ => 3 };
        return dice.Range(s_bandStarts[band], s_bandStarts[band + 1]);
    }

    public static string GetInjuryName(int kind) => Exists(kind) ? Localization.Text(s_kinds[kind].Term) : "";

    public static float GetInjuryHealRate(int kind) => Exists(kind) ? s_kinds[kind].HealRate : 0;

    internal static bool EndsCareers(int kind) => kind is LegFracture or CruciateLigamentTear;

    private static bool Exists(int kind) => (uint)kind < (uint)s_kinds.Length;
}
