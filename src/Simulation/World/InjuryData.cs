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
        ("DislocatedAnkle", 0.55f),
        ("LegFracture", 0.277f),
        ("RupturedAchilles", 0.55f),
        ("AnteriorCruciateLigamentTear", 0.277f),
        ("Hernia", 1.667f),
        ("BrokenJaw", 3.334f),
        ("FracturedAnkle", 1.334f),
        ("Grade3Thigh Strain", 2.223f),
        ("Grade3Hamstring Strain", 3.334f),
        ("Grade3Ankle Sprain", 1.429f),
        ("FracturedMetatarsal", 3.334f),
        ("Grade3CalfStrain", 2.223f),
        ("BrokenNose", 6.667f),
        ("BrokenToe", 5),
        ("LowerBackStrain", 5),
        ("DislocatedShoulder", 5),
        ("AchillesTendonitis", 6.667f),
        ("MedicalLigamentStrain", 6.667f),
        ("Grade2ThighStrain", 6.667f),
        ("Grade2HamstringStrain", 5),
        ("MinorGroinTear", 4),
        ("GroinStrain", 6.667f),
        ("Grade2AnkleSprain", 5),
        ("Grade2CalfStrain", 5),
        ("MildConcussion", 14.286f),
        ("GashedKnee", 14.286f),
        ("GashedHead", 14.286f),
        ("SprainedWrist", 10),
        ("MinorHeadInjury", 10),
        ("StiffBack", 14.286f),
        ("NeckStrain", 10),
        ("Swollen Heel", 10),
        ("DeadLeg", 10),
        ("BruisedShin", 14.286f),
        ("BruisedKnee", 14.286f),
        ("Grade1Thigh Strain", 10),
        ("Grade1Hamstring Strain", 10),
        ("BruisedToe", 14.286f),
        ("BruisedAnkle", 14.286f),
        ("StiffGroin", 14.286f),
        ("Grade1Ankle Sprain", 14.286f),
        ("Grade1Calf Strain", 14.286f),
        ("TightThigh", 25),
        ("TightCalf", 25),
        ("TightHamstring", 25),
        ("SoreHip", 25),
        ("TightGroin", 25),
        ("BruisedRib", 25),
    ];

    public static int GetRandomInjury(bool mildOnly)
    {
        var dice = GameSession.Current.Rng;
        var band = mildOnly ? 3 : dice.Range(0, 20) switch { 0 => 0, <= 2 => 1, <= 9 => 2, _ => 3 };
        return dice.Range(s_bandStarts[band], s_bandStarts[band + 1]);
    }

    public static string GetInjuryName(int kind) => Exists(kind) ? Localization.Text(s_kinds[kind].Term) : "";

    public static float GetInjuryHealRate(int kind) => Exists(kind) ? s_kinds[kind].HealRate : 0;

    internal static bool EndsCareers(int kind) => kind is LegFracture or CruciateLigamentTear;

    private static bool Exists(int kind) => (uint)kind < (uint)s_kinds.Length;
}
