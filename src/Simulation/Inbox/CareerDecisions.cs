using static Pitchwright.Simulation.Mail;

namespace Pitchwright.Simulation;

/// <summary>The answers to mails about the user's job and his club's matches.</summary>
internal static class CareerDecisions
{
    public static void GoToInterview(Mail offer) => Screens.StartInterview(offer.GetClub()!, offer._mailType switch
    {
        MailType.JobEmail1 => InterviewType.EmailJob1,
        MailType.JobEmail2 => InterviewType.EmailJob2,
        MailType.JobEmail3 when offer._value1 == 1 => InterviewType.EmailJob3BestInLeague,
        MailType.JobEmail4 => InterviewType.EmailJob4,
        MailType.JobEmail5 => InterviewType.EmailJob5,
        _ => InterviewType.EmailJob3PlusFive,
    }, offer._value2);

    /// <summary>Nobody is called loyal for turning down a lesser club.</summary>
    public static void RejectJob(Mail offer)
    {
        if (MyClub is null || offer.GetClub()?.GetClubRating() >= MyClub.GetClubRating())
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.YouJobReject, offer._clubID, null, -1, 1);
    }

    public static void ViewJobs(Mail search) => Screens.ShowAgentSearch(search._value1 == 1, search._value2 == 1);

    public static void ViewFixtures(Mail _) => Screens.Show(ScreenID.Fixtures);

    public static void LendPlayersToU23(Mail _) => User.FirstTeamPlayersApprovedForNextU23Match = true;

    public static void KeepPlayersFromU23(Mail _) => User.FirstTeamPlayersApprovedForNextU23Match = false;
}
