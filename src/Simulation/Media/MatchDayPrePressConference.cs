namespace Pitchwright.Simulation;

/// <summary>Whether the press has a question before the user's match, and which.</summary>
public static partial class MatchDayPrePressConference
{
    /// <summary>Every question; the number is what a save holds.</summary>
    public enum PreConferenceType
    {
        None = 0,
        ThoughtsOnManager = 1,
        General1 = 2,
        General2 = 3,
        General3 = 4,
        General4 = 5,
        General5 = 6,
        General6 = 7,
        ManagerLowerThanSquad = 8,
        ManagerHigherThanSquad = 9,
        FinancialIssues = 10,
        LowPlayerMorale1 = 11,
        LowPlayerMorale2 = 12,
        Points1 = 13,
        Points2 = 14,
        Points3 = 15,
        BoardConfInManager1 = 16,
        BoardConfInManager2 = 17,
        FansConfInYou = 18,
        BoardConf = 19,
        BehindExpectations = 20,
        ManagerMorale = 21,
        FansConfInManager1 = 22,
        FansConfInManager2 = 23,
        ManagerNoConfidence1 = 24,
        ManagerNoConfidence2 = 25,
        BigGame = 26,
        BigGame1 = 27,
        SoldFirstStringPlayer = 28,
        NoMajorAdditions = 29,
        ManagerChange = 30,
    }

    public static void SetPendingPreMatchQuestion(PreConferenceType question, int param = -1)
    {
        if (!HasUser)
            return;

        User.PendingPreMatchQuestion = (int)question;
        User.PendingPreMatchParam = param;
    }
}
