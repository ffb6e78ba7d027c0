namespace Pitchwright.Simulation;

/// <summary>What has brought the user to an interview.</summary>
public enum InterviewType
{
    Standard = 0,
    EmailJob1 = 1,
    EmailJob2 = 2,
    EmailJob3BestInLeague = 3,
    EmailJob3PlusFive = 4,
    EmailJob4 = 5,
    EmailJob5 = 6,
    GameIntroduction = 7,
    AnyClub = 8,
}
