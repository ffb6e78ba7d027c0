namespace Pitchwright.Simulation;

/// <summary>By how many points each thing moves a morale or a confidence, before it is damped.</summary>
public static class MoraleTuning
{
    public const float inTeamMoraleChange = 3;
    public const float onBenchMoraleChange = -1;
    public const float notInSquadMoraleChange = -3;
    public const float winMoraleChange = 4;
    public const float loseMoraleChange = -4;
    public const float drawMoraleChange = 1;
    public const float cleanSheetMoraleChange = 0.5f;
    public const float yellowCardMoraleChange = -0.5f;
    public const float redCardMoraleChange = -3;
    public const float lossMultiplierWhenNotInSquad = 0.5f;

    public const float managersMoraleEffectMultiplier = 5;
    public const float managersRatingEffectPerPoint = 0.5f;
    public const float assManagersRatingEffectPerPoint = 0.5f;
    public const float coachesRatingEffectPerPoint = 0.5f;
    public const float matchManagersPlayingStyle = 1;
    public const float doesntMatchManagersPlayingStyle = -1;
    public const float matchCoachesPlayingStyle = 0.5f;
    public const float doesntMatchCoachesPlayingStyle = -0.5f;
    public const float matchAssManagersPlayingStyle = 0.5f;
    public const float doesntMatchAssManagersPlayingStyle = -0.5f;
    public const float injuredMoraleChange = -2;
    public const float trainingGroundFacilitiesAdequateChange = 1;
    public const float trainingGroundFacilitiesInSdequateChange = -1;
    public const float youthFacilitiesAdequateChange = 1;
    public const float youthFacilitiesInAdequateChange = -1;
    public const float commercialFacilitiesAdequateChange = 1;
    public const float commercialFacilitiesInAdequateChange = -1;
    public const float financialHealthAboveEffect = 1;
    public const float financialHealthBelowEffect = -1;
    public const float inLineWExpectationsEffect = 1;
    public const float notInLineWExpectationsEffect = -1;
    public const float staffRatingMultiplier = 0.2f;
    public const float underWageBudgetEffect = 1;
    public const float overWageBudgetEffect = -1;
    public const float higherThanSquadRatingExp = 0.25f;
    public const float lowerThanSquadRatingExp = -0.25f;

    public const float maxPlayerMoraleRelativeToManager = 15;
    public const float fansAndBoardMoraleBoostAfterSeasonFinish = 30;

    /// <summary>From the loyal board to the erratic one. A loyal board never sacks the user.</summary>
    private static readonly Patience[] emailLevels =
    [
        new(20, 17, 0),
        new(23, 19, 18),
        new(26, 22, 19),
        new(35, 29, 21),
        new(47, 40, 23),
    ];

    /// <summary>A style outside the five takes the nearest.</summary>
    public static Patience PatienceOf(Club club) => emailLevels[Math.Clamp(club.BoardStyle, 1, emailLevels.Length) - 1];

    /// <summary>The confidences below which a board warns its manager, warns him again, and sacks the user.</summary>
    public readonly record struct Patience(float FirstWarning, float SecondWarning, float SacksYou);
}
