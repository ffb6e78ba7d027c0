using Achievement = Pitchwright.Simulation.AchievementManager.Achievement;
using MailType = Pitchwright.Simulation.Mail.MailType;

namespace Pitchwright.Simulation;

/// <summary>The building work that the user has ordered, at his club or a former one. The jobs are kept in his profile; paying is the caller's part.</summary>
public sealed partial class ConstructionController
{
    private const int MailDays = 7;

    /// <summary>In the order of <see cref="ConstructionType"/>.</summary>
    private static readonly (MailType Confirmed, MailType Completed, Achievement? Achievement)[] s_news =
    [
        (MailType.UpgradeStadiumConfirmed, MailType.UpgradeStadiumCompleted, null),
        (MailType.UpgradeSeatingConfirmed, MailType.UpgradeSeatingCompleted, Achievement.UpgradeSeating),
        (MailType.UpgradeFacilitiesConfirmed, MailType.UpgradeFacilitiesCompleted, Achievement.UpgradeFacilities),
        (MailType.UpgradeTrainingGConfirmed, MailType.UpgradeTrainingGCompleted, Achievement.UpgradeTraining),
        (MailType.UpgradeAcademyConfirmed, MailType.UpgradeAcademyCompleted, Achievement.UpgradeYouth),
        (MailType.UpgradeFitnessConfirmed, MailType.UpgradeFitnessCompleted, Achievement.UpgradeFacilities),
        (MailType.UpgradeMedicalConfirmed, MailType.UpgradeMedicalCompleted, Achievement.UpgradeFacilities),
    ];

    public static ConstructionController Instance => GameSession.Current.ConstructionController;

    private static List<ConstructionJob> ActiveJobs => HasUser ? User.constructionJobs : [];

    /// <summary>The days that a job takes at its ordinary pace; the last two arguments count for seats alone.</summary>
    public static int GetDefaultJobDuration(ConstructionType type, int newLevel, int stadiumLevel = 1, int increaseAmount = 1) => type switch
    {
        ConstructionType.stadium => 56 * newLevel + 168,
        ConstructionType.seating => increaseAmount * (35 * stadiumLevel - 28) + 35,
        ConstructionType.facilities or ConstructionType.trainingGround or ConstructionType.academy => 60 * newLevel,
        ConstructionType.fitness or ConstructionType.medical => 40 * newLevel,
        _ => 0,
    };

    /// <summary>Whoever takes money or coins for it asks <see cref="CanBuild"/> first.</summary>
    /// <param name="cost">The price that the board's mail quotes.</param>
    /// <param name="upgradeNumber">How many seating tiers are added.</param>
    public ConstructionJob BeginNewConstructionJob(Club club, ConstructionType type, int newLevel, int cost, bool expedited = false, int upgradeNumber = 1)
    {
        var days = GetDefaultJobDuration(type, newLevel, club.GetStadiumTier(), upgradeNumber);
        var job = new ConstructionJob(club.ClubID, type, (short)days, newLevel, expedited);
        User.RegisterConstructionJob(job);
        if (club == MyClub && IsWork(type))
            Confirm(club, job, cost);
        return job;
    }

    /// <summary>One day's work on every site.</summary>
    public void UpdateConstruction()
    {
        var jobs = ActiveJobs;
        for (var i = jobs.Count - 1; i >= 0; i--)
        {
            var job = jobs[i];
            if (!job.Advance())
                continue;
            jobs.RemoveAt(i);
            if (MyClub is not null && IsWork(job._jobType) && DataManager.Instance.GetClub(job._clubID) is { } club)
                Complete(club, job);
        }
    }

    public void ExpediteConstruction(int clubID, ConstructionType type)
    {
        if (GetJob(clubID, type) is { } job)
            job.Expedite();
        else
            Log.Error("Trying to expedite none existant job");
    }

    public List<ConstructionJob> GetActiveJobsForClub(int clubID) => ActiveJobs.FindAll(job => job._clubID == clubID);

    public ConstructionJob? GetJob(int clubID, ConstructionType type) => ActiveJobs.Find(job => job._clubID == clubID && job._jobType == type);

    public bool JobExists(int clubID, ConstructionType type) => GetJob(clubID, type) is not null;

    public bool AnyJobExists(int clubID) => ActiveJobs.Exists(job => job._clubID == clubID);

    internal static void WriteFromBoard(MailType type, int value1 = 0, int value2 = 0, int value3 = 0) => MailManager.Instance.AddMail(
        type, ScriptLocalization.The_Board, expiry: MailDays, action: MailAction.Attention, value1: value1, value2: value2, value3: value3);

    private static bool IsWork(ConstructionType type) => type is >= ConstructionType.stadium and < ConstructionType.max;

    private static void Confirm(Club club, ConstructionJob job, int cost)
    {
        var (mail, _, achievement) = s_news[(int)job._jobType];
        User.upgradesThisSeason[(int)job._jobType] = true;
        if (job._jobType == ConstructionType.seating)
            WriteFromBoard(mail, Club.GetCapacity(club.GetStadiumTier(), job._newLevel), cost, club.GetCapacity(true));
        else
            WriteFromBoard(mail, job._jobType == ConstructionType.stadium ? 0 : cost);
        if (achievement is { } earned)
            AchievementManager.Instance.UnlockAchievement(earned);
    }

    private static void Complete(Club club, ConstructionJob job)
    {
        var type = job._jobType;
        club.SetLevel(type, job._newLevel);
        if (club != MyClub)
            return;

        WriteFromBoard(s_news[(int)type].Completed, type is ConstructionType.stadium or ConstructionType.seating ? club.GetCapacity(false) : 0);
        if (type == ConstructionType.trainingGround)
            OpenTrainingGround(club);
        if (type == ConstructionType.academy)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.NewAcademyFacilitiesOpen, -1, null, -1, 1);
    }

    private static void OpenTrainingGround(Club club)
    {
        if (club._squadController.GetFirstStringPlayers().FindAll(player => !player.IsInjured()) is { Count: > 0 } players)
        {
            TickerTapeList.Instance.NewMessage(
                Dice.Pick(players), TickerTapeEntry.TickerTapePanelType.PlayerLikeTrainingGround, null, ScriptLocalization.ButtonOkay, delay: 7);
        }
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.NewTrainingGroundOpen, -1, null, -1, 1);
    }
}
