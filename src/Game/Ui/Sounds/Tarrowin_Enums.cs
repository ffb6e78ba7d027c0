namespace Pitchwright.Game;

/// <summary>Holds the numbers of the sounds; code writes <c>SFX.buttonclick</c>.</summary>
public static class Tarrowin_Enums
{
    /// <summary>Every sound of the game. Each is named like its file.</summary>
    public enum SFX
    {
        buttonclick = 0,
        rewardGiven = 1,
        incommingMail = 2,
        panelin = 3,
        panelout = 4,
        panelswish = 5,
        newshit = 6,
        tweet = 7,
        incomingCall = 8,
        hangUp = 9,
        phoneCall = 10,
        CrowdExcited = 11,
        CrowdDisappointed1 = 12,
        CrowdDisappointed2 = 13,
        CrowdDisappointed3 = 14,
        CrowdAngry = 15,
        BallKick = 16,
        NetWhoosh = 17,
        BallPost = 18,
        Crowdclaps = 19,
        Crowdchants = 20,
        CrowdDrums = 21,
        CrowdLa = 22,

        /// <summary>How many there are; as a sound, none.</summary>
        COUNT = 23,
    }
}
