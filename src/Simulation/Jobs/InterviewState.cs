namespace Pitchwright.Simulation;

/// <summary>The pages of an interview, and those of the introduction to the game.</summary>
public enum InterviewState
{
    checkTier,
    intro,
    clubInfo,
    currentManager,
    squadDetails,
    funds,
    summary,
    GameIntro1,
    GameIntro2,
    GameIntro3,
    GameIntro4,
    GameIntro5,
    GameIntro6,
    GameIntro7,
    GameIntro8,
}
