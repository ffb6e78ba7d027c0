namespace Pitchwright.Simulation;

/// <summary>The one headline that waits for the user, kept in his profile.</summary>
public static class Newspaper
{
    private const int ManagersWorthAnInterview = 25;
    private const int WeightOfAnOutcome = 2;

    /// <summary>Every kind of headline; the number is what a save holds.</summary>
    public enum NewsPaperHeadline
    {
        None = 0,
        YouAppointed = 1,
        NewSigningFans1 = 2,
        NewSigningFans3 = 3,
        TicketPricesChange = 4,
        Managersacked1 = 5,
        Managersacked3 = 6,
        ExceptionalResult = 7,
        ManagerSackingRumour = 8,
        FansUnrest = 9,
        ManagerAdmitsWeInDogFight = 10,
        ManagerAdmitsRelegationFears = 11,
        PoorResult1 = 12,
        FansBooManager = 13,
        NewManagerAppointment1 = 14,
        NewManagerAppointment3 = 15,
        TeamWinsCups = 16,
        TeamLosesInSemiFinalOfAnyCup = 17,
        TeamwinsLeague = 18,
        TeamPromoted = 19,
        TeamLosesCupGameToLowRankedTeam = 20,
        PlayerSold = 21,
        Managerleaves = 22,
        ManagerBemonasInjuries = 23,
        Squadnotgoodenough = 24,
        ManagerofMonth = 25,
        YouthPlayerPromoted = 26,
        GoodCupResult = 27,
        CupFinalLoss = 28,
        ContractTwoYearDeal = 29,
        ContractNoDealFinalYear = 30,
        ContractExpired = 31,
        ContactDismissed = 32,
        LeaveClubToJoinClub = 33,
        AvoidRelegation = 34,
        NewAcademyFacilitiesOpen = 35,
        NewTrainingGroundOpen = 36,
        FansUnhappyWithTicketAvailability = 37,
        BoringFootball = 38,
        PoorStyleNotPassing = 39,
        PoorStyleNotLongBallDirect = 40,
        TopTierManagerSacked = 41,
        ManagerResigns = 42,
        BigSigning = 43,
        MajorRenewalStaff = 44,
        MajorRenewalPlayer = 45,
        ContractNewDealYou = 46,
        WinlessRun = 47,
        UnbeatenRun = 48,
        WinStreak = 49,
        MajorSponorshipDeal = 50,
        YouJobReject = 51,
        YouAppointedNeg = 52,
        FansWantYouSacked = 53,
        NewBoard = 54,
        InterimManager = 55,
        NewsHeadlineScoreWin = 56,
        NewsHeadlineScoreLose = 57,
        TeamRelegated = 58,
    }

    /// <summary>Whether a headline waits, due or not. News of other clubs never takes the place of the user's own.</summary>
    public static bool IsAnyWaiting => HasUser && User.PendingNewsPaperHeadline != (int)NewsPaperHeadline.None;

    /// <summary>Whether the page that waits tells what the season has come to: a title, a cup won or missed, or where the user's club plays next.</summary>
    public static bool IsOutcomeWaiting => HasUser && WeightOfWaiting == WeightOfAnOutcome;

    private static int WeightOfWaiting => WeightOf((NewsPaperHeadline)User.PendingNewsPaperHeadline, User.PendingNewsIntPaperParam1);

    /// <summary>
    /// Puts a headline in the queue of one. Whatever waited before is forgotten, unless it weighs more; but news of the user himself always finds room.
    /// Some kinds aren't printed again so soon.
    /// </summary>
    public static void SetPendingNewspaper(NewsPaperHeadline pendingHeadline, int intparam1 = -1, string? stringParam = null, int intparam2 = -1, int delay = 1)
    {
        if (!HasUser || SeasonMarks.Instance.WasPrintedWithin(DaysBeforeAnother(pendingHeadline, intparam1), pendingHeadline))
            return;
        if (WeightOf(pendingHeadline, intparam1) < WeightOfWaiting && !NewsStories.IsAboutUser(pendingHeadline))
            return;

        User.PendingNewsPaperHeadline = (int)pendingHeadline;
        User.PendingNewsIntPaperParam1 = intparam1;
        User.PendingNewsStringPaperParam1 = stringParam ?? "";
        User.PendingNewsIntPaperParam2 = intparam2;
        User.PendingNewsDayIdx = delay;
        SeasonMarks.Instance.FrontPage = new();
    }

    /// <summary>Whether the club employs a manager who could have a better one.</summary>
    public static bool HasManagerAboveItsStation(Club club) =>
        !User.PlayingInManagerRole && club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false } manager && manager.Rating > club.GetClubRating() + 3;

    public static void AdvanceDay()
    {
        if (HasUser && User is { PendingNewsPaperHeadline: not (int)NewsPaperHeadline.None, PendingNewsDayIdx: > 0 })
            User.PendingNewsDayIdx--;
    }

    /// <summary>What has been undone before it was printed is no news. Gives the number that went with it; nothing if it didn't wait.</summary>
    public static int? TakeBack(NewsPaperHeadline pendingHeadline)
    {
        if (User.PendingNewsPaperHeadline != (int)pendingHeadline)
            return null;

        User.PendingNewsPaperHeadline = (int)NewsPaperHeadline.None;
        return User.PendingNewsIntPaperParam1;
    }

    /// <summary>Whether a headline is due. One of which nothing can be printed any more is dropped.</summary>
    public static bool IsPendingNewsPaperHeadline()
    {
        if (!HasUser || User is not { PendingNewsPaperHeadline: not (int)NewsPaperHeadline.None, PendingNewsDayIdx: < 1 })
            return false;
        var story = Pending();
        if (story.GetHeadlineText().Length > 0)
            return true;

        if (!Enum.IsDefined(story.Kind))
            Log.Warning($"There is no headline of kind {User.PendingNewsPaperHeadline}.");
        User.PendingNewsPaperHeadline = (int)NewsPaperHeadline.None;
        return false;
    }

    /// <summary>In a scene without a newspaper the headline stays due.</summary>
    public static void ShowHeadline() => Screens.ShowNewspaper();

    /// <summary>The due headline, to be printed. It stays due until it has been read: a page that goes with its scene or the program comes again.</summary>
    public static NewsStory OpenHeadline()
    {
        var story = Pending();
        User.RelegationFearsAdmitted |= story.Kind == NewsPaperHeadline.ManagerAdmitsRelegationFears;
        return story;
    }

    public static PageLayout PickLayout() => Dice.Pick(Enum.GetValues<PageLayout>());

    /// <summary>The user has read a story: it makes room for the next, unless another has taken its place already, and has its consequence.</summary>
    public static void OnDismissHeadline(NewsStory read)
    {
        if (User.PendingNewsDayIdx < 1 && Pending() == read)
            User.PendingNewsPaperHeadline = (int)NewsPaperHeadline.None;
        SeasonMarks.Instance.NotePrinted(read.Kind);
        if (MyClub is not { } club)
            return;
        if (read.Kind == NewsPaperHeadline.FansWantYouSacked)
            User.AdjustBoardConfidenceInYou(-1);
        else if (read.Kind == NewsPaperHeadline.NewManagerAppointment1 && HasManagerAboveItsStation(club))
            SetPendingNewspaper(NewsPaperHeadline.Squadnotgoodenough, delay: 2);
    }

    /// <summary>One of the world's best managers, in work or not.</summary>
    public static Staff? PickInterviewee()
    {
        var best = DataManager.Instance.Staff.Where(staff => staff.Position == StaffType.Manager)
            .OrderByDescending(manager => manager.Rating).Take(ManagersWorthAnInterview).ToList();
        return best.Count == 0 ? null : best[Math.Min(Dice.Range(0, ManagersWorthAnInterview), best.Count - 1)];
    }

    private static int WeightOf(NewsPaperHeadline kind, int clubID) => kind switch
    {
        NewsPaperHeadline.TeamPromoted or NewsPaperHeadline.TeamRelegated or NewsPaperHeadline.AvoidRelegation or NewsPaperHeadline.CupFinalLoss =>
            WeightOfAnOutcome,
        NewsPaperHeadline.TeamwinsLeague or NewsPaperHeadline.TeamWinsCups => clubID == MyClub?.ClubID ? WeightOfAnOutcome : 1,
        _ => 0,
    };

    private static int DaysBeforeAnother(NewsPaperHeadline kind, int matchID) => kind switch
    {
        NewsPaperHeadline.NewSigningFans3 => 300,
        NewsPaperHeadline.NewsHeadlineScoreWin or NewsPaperHeadline.PlayerSold => 14,
        NewsPaperHeadline.NewsHeadlineScoreLose => FixtureManager.Instance.GetFixture(matchID) is { IsThrashing: true } ? 0 : 21,
        NewsPaperHeadline.UnbeatenRun or NewsPaperHeadline.WinStreak or NewsPaperHeadline.WinlessRun => 56,
        NewsPaperHeadline.ExceptionalResult or NewsPaperHeadline.FansUnrest => 56,
        NewsPaperHeadline.FansWantYouSacked or NewsPaperHeadline.ManagerBemonasInjuries or NewsPaperHeadline.ManagerofMonth => 98,
        NewsPaperHeadline.Squadnotgoodenough => 300,
        NewsPaperHeadline.YouthPlayerPromoted => 300,
        _ => 0,
    };

    private static NewsStory Pending() => new(
        (NewsPaperHeadline)User.PendingNewsPaperHeadline, User.PendingNewsIntPaperParam1, User.PendingNewsStringPaperParam1, User.PendingNewsIntPaperParam2);
}
