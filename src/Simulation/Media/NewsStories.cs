using static Pitchwright.Simulation.NewsWords;
using static Pitchwright.Simulation.ScriptTerms;
using Face = Pitchwright.Simulation.NewsStories.Pictured;
using Kind = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;

namespace Pitchwright.Simulation;

/// <summary>Who is pictured and what is printed for each kind of headline. A kind with several rows has as many variants.</summary>
internal static class NewsStories
{
    public static readonly Row ClubFounded = new(Kind.YouAppointed, Face.User, new(NewsHeadlineClubFounded),
        new(NewsSubTextYouAppointedCreatedClub, YourName, OurClub), new(NewsQuoteClubFounded, YourName, OurClub));

    public static readonly Wording PlayOffLost = new(NewsSubTextPlayOffLoss, OurClub, NamedClub);
    public static readonly Wording NobodyInLine = new(NewsSubTextManagerleaves, SecondClub, StaffName);

    private static readonly Wording s_cupWon = new(NewsHeadlineTeamWinsCups, Upper(NamedClub), Upper(CompetitionName));
    private static readonly Wording s_leagueWon = new(NewsHeadlineTeamwinsLeague, Upper(NamedClub));
    private static readonly Wording s_score = new(NewsHeadlineScore, HomeClub, HomeGoals, AwayClub, AwayGoals);

    private static readonly ILookup<Kind, Row> s_rows = new Row[]
    {
        new(Kind.YouAppointed, Face.User, new(NewsHeadlineYouAppointed), new(NewsSubTextYouAppointednew, YourName, OurClub, Param1),
            new(NewsQuoteYouAppointed, YourName, OurClub)),
        new(Kind.NewSigningFans1, Face.Player, new(NewsHeadlineNewSigningFans1), new(NewsSubTextNewSigningFans1, PlayersClub, PlayerName),
            new(NewsQuoteNewSigningFans1, PlayersClub, PlayerName)),
        new(Kind.NewSigningFans3, Face.Player, new(NewsHeadlineNewSigningFans3), new(NewsSubTextNewSigningFans3, OurClub, PlayerName),
            new(NewsQuoteNewSigningFans3, OurClub, PlayerName)),
        new(Kind.TicketPricesChange, Face.Board, new(NewsHeadlineTicketPricesChange), new(NewsSubTextTicketPricesChange),
            new(NewsQuoteTicketPricesChange, OurClub)),
        new(Kind.Managersacked1, Face.Staff, new(NewsHeadlineManagersacked1), new(NewsSubTextManagersacked1, StaffName),
            new(NewsQuoteManagersacked1, OurClub)),
        new(Kind.Managersacked3, Face.Staff, new(NewsHeadlineManagersacked3, Upper(OurClub)), new(NewsSubTextManagersacked3, StaffName),
            new(NewsQuoteManagersacked3, OurClub)),
        new(Kind.ExceptionalResult, Face.Manager, new(NewsHeadlineExceptionalResult, Upper(OurClub)),
            new(NewsSubTextExceptionalResult, OurClub, NamedClub), new(NewsQuoteExceptionalResult, OurManager)),
        new(Kind.ManagerSackingRumour, Face.Manager, new(NewsHeadlineManagerSackingRumour, Upper(OurManager)),
            new(NewsSubTextManagerSackingRumour, OurManager, OurClub), new(NewsQuoteManagerSackingRumour, OurClub)),
        new(Kind.FansUnrest, Face.Manager, new(NewsHeadlineFansUnrest), new(NewsSubTextFansUnrest, OurClub), new(NewsQuoteFansUnrest, OurManager)),
        new(Kind.ManagerAdmitsWeInDogFight, Face.Manager, new(NewsHeadlineManagerAdmitsWeInDogFight),
            new(NewsSubTextManagerAdmitsWeInDogFight, OurManager), new(NewsQuoteManagerAdmitsWeInDogFight, OurManager)),
        new(Kind.ManagerAdmitsRelegationFears, Face.Manager, new(NewsHeadlineManagerAdmitsRelegationFears, Upper(OurManager)),
            new(NewsSubTextManagerAdmitsRelegationFears, OurClub, OurManager), new(NewsQuoteManagerAdmitsRelegationFears, OurManager)),
        new(Kind.PoorResult1, Face.Manager, new(NewsHeadlinePoorResult1), new(NewsSubTextPoorResult1, OurManager, NamedClub),
            new(NewsQuotePoorResult1, OurManager)),
        new(Kind.FansBooManager, Face.Manager, new(NewsHeadlineFansBooManager), new(NewsSubTextFansBooManager), new(NewsQuoteFansBooManager, OurClub)),
        new(Kind.NewManagerAppointment1, Face.Manager, new(NewsHeadlineNewManagerAppointment1),
            new(NewsSubTextNewManagerAppointment1, OurManager, OurClub), new(NewsQuoteNewManagerAppointment1, OurClub, OurManager)),
        new(Kind.NewManagerAppointment3, Face.Manager, new(NewsHeadlineNewManagerAppointment3),
            new(NewsSubTextNewManagerAppointment3, OurClub, OurManager), new(NewsQuoteNewManagerAppointment3, OurClub, OurManager)),
        new(Kind.TeamWinsCups, Face.NamedClubsManager, s_cupWon, new(NewsSubTextTeamWinsCups, NamedClub, CompetitionName),
            new(NewsQuoteTeamWinsCups, NamedClubsManager)),
        new(Kind.TeamWinsCups, Face.NamedClubsManager, s_cupWon, new(NewsSubTextTeamWinsCups2, NamedClub, CompetitionName),
            new(NewsQuoteTeamWinsCups2, NamedClubsManager)),
        new(Kind.TeamWinsCups, Face.NamedClubsManager, s_cupWon, new(NewsSubTextTeamWinsCups3, NamedClub, CompetitionName),
            new(NewsQuoteTeamWinsCups3, NamedClubsManager)),
        new(Kind.TeamWinsCups, Face.NamedClubsManager, s_cupWon, new(NewsSubTextTeamWinsCups4, NamedClub, CompetitionName),
            new(NewsQuoteTeamWinsCups4, NamedClubsManager)),
        new(Kind.TeamLosesInSemiFinalOfAnyCup, Face.Manager, new(NewsHeadlineTeamLosesInSemiFinalOfAnyCup, Upper(OurClub)),
            new(NewsSubTextTeamLosesInSemiFinalOfAnyCup, OurClub, CompetitionName), new(NewsQuoteTeamLosesInSemiFinalOfAnyCup, OurManager)),
        new(Kind.TeamwinsLeague, Face.NamedClubsManager, s_leagueWon, new(NewsSubTextTeamwinsLeague, NamedClub, CompetitionName),
            new(NewsQuoteTeamwinsLeague, NamedClubsManager)),
        new(Kind.TeamwinsLeague, Face.NamedClubsManager, s_leagueWon, new(NewsSubTextTeamwinsLeague2, NamedClub, CompetitionName),
            new(NewsQuoteTeamwinsLeague2, NamedClubsManager)),
        new(Kind.TeamwinsLeague, Face.NamedClubsManager, s_leagueWon, new(NewsSubTextTeamwinsLeague3, NamedClub, CompetitionName),
            new(NewsQuoteTeamwinsLeague3, NamedClubsManager)),
        new(Kind.TeamwinsLeague, Face.NamedClubsManager, s_leagueWon, new(NewsSubTextTeamwinsLeague4, NamedClub, CompetitionName),
            new(NewsQuoteTeamwinsLeague4, NamedClubsManager)),
        new(Kind.TeamwinsLeague, Face.NamedClubsManager, s_leagueWon, new(NewsSubTextTeamwinsLeague5, NamedClub, CompetitionName),
            new(NewsQuoteTeamwinsLeague5, NamedClubsManager)),
        new(Kind.TeamPromoted, Face.Manager, new(NewsHeadlineTeamPromoted, Upper(OurClub)), new(NewsSubTextTeamPromoted, OurClub, OurLeague),
            new(NewsQuoteTeamPromoted, OurManager)),
        new(Kind.TeamRelegated, Face.Manager, new(NewsHeadlineTeamRelegated, Upper(OurClub)), new(NewsSubTextTeamRelegated, OurClub, OurLeague),
            new(NewsQuoteTeamRelegated, OurClub)),
        new(Kind.TeamLosesCupGameToLowRankedTeam, Face.Manager, new(NewsHeadlineTeamLosesCupGameToLowRankedTeam, Upper(OurClub), Upper(CompetitionName)),
            new(NewsSubTextTeamLosesCupGameToLowRankedTeam, OurClub, CompetitionName), new(NewsQuoteTeamLosesCupGameToLowRankedTeam, OurManager)),
        new(Kind.PlayerSold, Face.Player, new(NewsHeadlinePlayerSold), new(NewsSubTextPlayerSold, OurClub, PlayerName, PlayersClub),
            new(NewsQuotePlayerSold, PlayerName)),
        new(Kind.Managerleaves, Face.Staff, new(NewsHeadlineManagerleaves), new(NewsSubTextManagerleaves, OurClub, StaffName),
            new(NewsQuoteManagerleaves, OurClub)),
        new(Kind.ManagerBemonasInjuries, Face.Manager, new(NewsHeadlineManagerBemonasInjuries),
            new(NewsSubTextManagerBemonasInjuries, OurManager, OurClub), new(NewsQuoteManagerBemonasInjuries, OurManager)),
        new(Kind.Squadnotgoodenough, Face.Manager, new(NewsHeadlineSquadnotgoodenough), new(NewsSubTextSquadnotgoodenough, OurManager, OurClub),
            new(NewsQuoteSquadnotgoodenough, OurManager)),
        new(Kind.ManagerofMonth, Face.Manager, new(NewsHeadlineManagerofMonth, Upper(OurManager)), new(NewsSubTextManagerofMonth, OurClub, OurManager),
            new(NewsQuoteManagerofMonth, OurManager)),
        new(Kind.YouthPlayerPromoted, Face.Player, new(NewsHeadlineYouthPlayerPromoted), new(NewsSubTextYouthPlayerPromoted, PlayerName, PlayersClub),
            new(NewsQuoteYouthPlayerPromoted, PlayerName, OurManager)),
        new(Kind.GoodCupResult, Face.Manager, new(NewsHeadlineGoodCupResult, Upper(OurClub)), new(NewsQuoteGoodCupResult, OurClub, NamedClub),
            new(NewsQuoteExceptionalResult, OurManager, NamedClub)),
        new(Kind.CupFinalLoss, Face.Manager, new(NewsHeadlineCupFinalLoss, Upper(OurClub)),
            new(NewsSubTextCupFinalLoss, OurClub, NamedClub, CompetitionName), new(NewsQuoteTeamLosesInSemiFinalOfAnyCup, OurManager)),
        new(Kind.ContractTwoYearDeal, Face.User, new(NewsHeadlineContractTwoYearDeal, Upper(YourLastName), Upper(OurClub)),
            new(NewsSubTextContractTwoYearDeal, YourName, OurClub), new(NewsQuoteContractTwoYearDeal, YourName, OurClub)),
        new(Kind.ContractNoDealFinalYear, Face.User, new(NewsHeadlineContractNoDealFinalYear, Upper(YourLastName)),
            new(NewsSubTextContractNoDealFinalYear, YourName, OurClub), new(NewsQuoteContractNoDealFinalYear, OurClub)),
        new(Kind.ContractExpired, Face.User, new(NewsHeadlineContractExpired, Upper(NamedClub), Upper(YourLastName)),
            new(NewsSubTextContractExpired, NamedClub, YourName), new(NewsQuoteContractExpired, YourName, NamedClub)),
        new(Kind.ContactDismissed, Face.User, new(NewsHeadlineContactDismissed, Upper(NamedClub), Upper(YourLastName)),
            new(NewsSubTextContactDismissed, NamedClub, YourName), new(NewsQuoteContractExpired, YourName, NamedClub)),
        new(Kind.LeaveClubToJoinClub, Face.User, new(NewsHeadlineLeaveClubToJoinClub, Upper(YourLastName), Upper(NamedClub), Upper(OurClub)),
            new(NewsSubTextLeaveClubToJoinClub, NamedClub, OurClub), new(NewsQuoteLeaveClubToJoinClub, NamedClub)),
        new(Kind.AvoidRelegation, Face.Manager, new(NewsHeadlineAvoidRelegation, Upper(OurClub)), new(NewsSubTextAvoidRelegation, OurClub, OurLeague),
            new(NewsQuoteAvoidRelegation, OurManager)),
        new(Kind.NewAcademyFacilitiesOpen, Face.Board, new(NewsHeadlineNewAcademyFacilitiesOpen), new(NewsSubTextNewAcademyFacilitiesOpen, OurClub),
            new(NewsQuoteNewAcademyFacilitiesOpen, OurClub)),
        new(Kind.NewTrainingGroundOpen, Face.Board, new(NewsHeadlineNewTrainingGroundOpen), new(NewsSubTextNewTrainingGroundOpen, OurClub),
            new(NewsQuoteNewTrainingGroundOpen, OurClub)),
        new(Kind.FansUnhappyWithTicketAvailability, Face.Board, new(NewsHeadlineFansUnhappyWithTicketAvailability),
            new(NewsSubTextFansUnhappyWithTicketAvailability, OurClub), new(NewsQuoteFansUnhappyWithTicketAvailability, OurClub)),
        new(Kind.BoringFootball, Face.Manager, new(NewsHeadlineBoringFootball), new(NewsSubTextBoringFootball, OurClub),
            new(NewsQuoteBoringFootball, OurClub)),
        new(Kind.PoorStyleNotPassing, Face.Manager, new(NewsHeadlinePoorStyle), new(NewsSubTextPoorStyleNotpassing),
            new(NewsQuotePoorStyleNotpassing, OurClub)),
        new(Kind.PoorStyleNotLongBallDirect, Face.Manager, new(NewsHeadlinePoorStyle), new(NewsSubTextPoorStyleNotDirectLong, OurClub),
            new(NewsQuotePoorStyleNotDirectLong, OurClub)),
        new(Kind.TopTierManagerSacked, Face.Staff, new(NewsHeadlineOtherManagerSacked, Upper(SecondClub), Upper(StaffName)),
            new(NewsSubTextOtherManagerSacked, SecondClub, RumouredManager, StaffName), new(NewsQuoteManagersacked3, SecondClub)),
        new(Kind.ManagerResigns, Face.Staff, new(NewsHeadlineManagerResigns, StaffName, OurClub),
            new(NewsSubTextManagerResigns, OurClub, StaffName), new(NewsQuoteManagerResigns, StaffName, OurClub)),
        new(Kind.BigSigning, Face.Player, new(NewsHeadlineNewSigningBig, PlayerName, PlayersClub, Fee),
            new(NewsSubTextNewSigningFans1, PlayersClub, PlayerName), new(NewsQuoteNewSigningFans1, PlayersClub, PlayerName)),
        new(Kind.BigSigning, Face.Player, new(NewsHeadlineNewSigningBig2, PlayerName, PlayersClub, Fee),
            new(NewsSubTextNewSigningBig2, PlayersClub, PlayerName), new(NewsQuoteNewSigningBig2, PlayersClub, PlayerName)),
        new(Kind.BigSigning, Face.Player, new(NewsHeadlineNewSigningBig3, PlayerName, PlayersClub, Fee),
            new(NewsSubTextNewSigningBig3, PlayersClub, PlayerName), new(NewsQuoteNewSigningBig3, PlayersClub, PlayerName)),
        new(Kind.MajorRenewalStaff, Face.Staff, new(NewsHeadlineMajorRenewal, StaffName),
            new(NewsSubMajorRenewal, StaffName, Param2, StaffContractValue, StaffsClub), new(NewsQuoteMajorRenewal, StaffsClub, StaffName)),
        new(Kind.MajorRenewalPlayer, Face.Player, new(NewsHeadlineMajorRenewal, PlayerName),
            new(NewsSubMajorRenewal, PlayerName, Param2, PlayerContractValue, PlayersClub), new(NewsQuoteMajorRenewal, PlayersClub, PlayerName)),
        new(Kind.ContractNewDealYou, Face.User, new(NewsHeadlineNewDealYou, YourName, OurClub), new(NewsSubNewDealYou, OurClub, Param1, YourName),
            new(NewsQuoteNewDealYou, YourName, OurClub)),
        new(Kind.WinlessRun, Face.Manager, new(NewsHeadlineWinlessRun, OurClub), new(NewsSubWinlessRun, OurClub, Param1),
            new(NewsQuoteWinlessRun, OurManager)),
        new(Kind.UnbeatenRun, Face.Manager, new(NewsHeadlineunbeatenrun, OurClub), new(NewsSubunbeatonrun, OurClub, Param1),
            new(NewsQuoteunbeatenrun, OurManager)),
        new(Kind.WinStreak, Face.Manager, new(NewsHeadlineWinstreak, OurClub), new(NewsSubWinstreak, OurClub), new(NewsQuoteWinstreak, OurManager)),
        new(Kind.MajorSponorshipDeal, Face.CommercialManager, new(NewsHeadlineMajorSponorshipDeal),
            new(NewsSubMajorSponorshipDeal, OurClub, DealKind, SponsorName, DealYears, DealWorth),
            new(NewsQuoteMajorSponorshipDeal, SponsorName, OurCommercialManager)),
        new(Kind.YouJobReject, Face.User, new(NewsHeadlineYouJobReject, YourName, OurClub), new(NewsSubYouJobReject, YourName, OurClub, NamedClub),
            new(NewsQuoteYouJobReject, YourName)),
        new(Kind.YouAppointedNeg, Face.User, new(NewsHeadlineYouAppointedNeg, YourName), new(NewsSubTextYouAppointednew, YourName, OurClub, Param1),
            new(NewsQuoteYouAppointedNeg, OurClub)),
        new(Kind.FansWantYouSacked, Face.User, new(NewsHeadlineFansWantYouSacked), new(NewsSubFansWantYouSacked, OurClub, YourName),
            new(NewsQuoteFansWantYouSacked, YourName, OurClub)),
        new(Kind.NewBoard, Face.Board, new(NewsHeadlineNewBoard, OurClub), new(NewsSubNewBoard, OurClub), new(NewsQuoteNewBoard, OurClub)),
        new(Kind.InterimManager, Face.Manager, new(NewsQuoteInterimManager, StaffName, OurClub),
            new(NewsSubTextInterimManager, OurClub, StaffName, StaffsClub), new(NewsQuoteNewManagerAppointment1, OurClub, OurManager)),
        new(Kind.NewsHeadlineScoreWin, Face.SecondPlayer, s_score, new(NewsSubTextWin1, SecondPlayer, Winners),
            new(NewsQuoteWin1, SecondPlayer, WinnersManager)),
        new(Kind.NewsHeadlineScoreWin, Face.SecondPlayer, s_score, new(NewsSubTextWin2, SecondPlayer, Winners, Losers),
            new(NewsQuoteWin2, SecondPlayer, WinnersManager)),
        new(Kind.NewsHeadlineScoreWin, Face.SecondPlayer, s_score, new(NewsSubTextWin3, Winners, SecondPlayer),
            new(NewsQuoteWin3, WinnersManager, SecondPlayer)),
        new(Kind.NewsHeadlineScoreWin, Face.SecondPlayer, s_score, new(NewsSubTextWin4, SecondPlayer, Winners),
            new(NewsQuoteWin4, WinnersManager)),
        new(Kind.NewsHeadlineScoreWin, Face.SecondPlayer, s_score, new(NewsSubTextWin5, Winners, SecondPlayer),
            new(NewsQuoteWin5, SecondPlayer, WinnersManager)),
        new(Kind.NewsHeadlineScoreWin, Face.SecondPlayer, s_score, new(NewsSubTextWin6, SecondPlayer, Winners, Losers),
            new(NewsQuoteWin6, WinnersManager)),
        new(Kind.NewsHeadlineScoreLose, Face.Manager, s_score, new(NewsSubTextLose1, Losers, Winners, SecondPlayer),
            new(NewsQuoteLose1, LosersManager, SecondPlayer)),
        new(Kind.NewsHeadlineScoreLose, Face.SecondPlayer, s_score, new(NewsSubTextLose2, SecondPlayer, Winners),
            new(NewsQuoteLose2, SecondPlayer, Losers, LosersManager)),
        new(Kind.NewsHeadlineScoreLose, Face.Manager, s_score, new(NewsSubTextLose3, Losers, Winners, SecondPlayer),
            new(NewsQuoteLose3, LosersManager, SecondPlayer)),
    }.ToLookup(row => row.Kind);

    private static Wordings FrontPage => SeasonMarks.Instance.FrontPage;

    public enum Pictured { User, Player, SecondPlayer, Staff, Board, Manager, CommercialManager, NamedClubsManager }

    /// <summary>The row whose turn it is.</summary>
    public static Row? Find(Kind kind) => Pick(kind, kind.ToString());

    /// <summary>What is said about a match suits every page about one like it, so it takes turns of its own.</summary>
    public static Wording? FindQuoteOnMatch(Kind kind) => Pick(kind, $"{kind} quote")?.Quote;

    public static bool IsAboutUser(Kind kind) => s_rows[kind].Any(row => row.Face == Face.User);

    private static Row? Pick(Kind kind, string what)
    {
        var rows = s_rows[kind].ToList();
        var ways = rows.ConvertAll(row => $"{what} {rows.IndexOf(row)}");
        return rows.Count == 0 ? null : rows[ways.IndexOf(FrontPage.Pick(what, ways))];
    }

    public sealed record Row(Kind Kind, Face Face, Wording Headline, Wording SubHeading, Wording Quote);

    /// <summary>A term and what it is given. Without any one of these there is no text, even where the sentence doesn't name it.</summary>
    public sealed class Wording(string term, params Func<NewsStory, object?>[] arguments)
    {
        public string Sentence => FrontPage[term];

        public string Write(NewsStory story) => Write(story, Sentence);

        public string Write(NewsStory story, string sentence)
        {
            var values = Array.ConvertAll(arguments, argument => argument(story));
            return values.Contains(null) ? "" : Utils.StringFormat(sentence, values);
        }
    }
}
