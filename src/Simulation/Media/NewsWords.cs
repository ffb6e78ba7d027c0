namespace Pitchwright.Simulation;

/// <summary>The names and figures that the newspaper's sentences are given; none where the world no longer has them.</summary>
internal static class NewsWords
{
    private const int WeeksInAYear = 52;
    private const int SeasonsOfAGroundsName = 3;

    public static Func<NewsStory, object?> Upper(Func<NewsStory, string?> word) => story => word(story) is { } text ? Localization.Capitals(text) : null;

    public static object Param1(NewsStory story) => story.Param1;

    public static object Param2(NewsStory story) => story.Param2;

    public static string YourName(NewsStory _) => User.GetFormalName();

    public static string YourLastName(NewsStory _) => User._lastName;

    public static string? OurClub(NewsStory _) => MyClub?.ClubName;

    public static string? OurLeague(NewsStory _) => MyClub?._currentLeague?.Name();

    public static string? OurManager(NewsStory _) => ManagerOf(MyClub);

    public static string? OurCommercialManager(NewsStory _) =>
        MyClub?.GetStaffMember(StaffType.CommercialManager) is { IsCaretaker: false } holder ? holder.Name : ScriptLocalization.TheOffice;

    public static string? PlayerName(NewsStory story) => story.GetPlayerFromIntParam()?.PlayerName;

    public static string? PlayersClub(NewsStory story) => story.GetPlayerFromIntParam()?._currentClub?.ClubName;

    public static string? PlayerContractValue(NewsStory story) => ContractValue(story.GetPlayerFromIntParam(), story.Param2);

    public static string Fee(NewsStory story) => Utils.GetFormattedCurrency(story.Param2);

    public static string? StaffName(NewsStory story) => story.GetStaffFromIntParam()?.Name;

    public static string? StaffsClub(NewsStory story) => story.GetStaffFromIntParam()?._currentClub?.ClubName;

    public static string? StaffContractValue(NewsStory story) => ContractValue(story.GetStaffFromIntParam(), story.Param2);

    public static string? NamedClub(NewsStory story) => story.GetClubFromIntParam()?.ClubName;

    public static string? NamedClubsManager(NewsStory story) => ManagerOf(story.GetClubFromIntParam());

    public static string CompetitionName(NewsStory story) => story.GetCompetitionFromStringParam();

    public static string? SecondClub(NewsStory story) => DataManager.Instance.GetClub(story.Param2)?.ClubName;

    public static string? RumouredManager(NewsStory story) =>
        DataManager.Instance.GetClub(story.Param2) is { } club ? StaffTransferMarket.Instance.FindRumouredManagerForRole(club)?.Name : null;

    public static string? SecondPlayer(NewsStory story) => story.SecondPlayer?.PlayerName;

    public static string? HomeClub(NewsStory story) => MatchOf(story)?._homeTeam?.ClubName;

    public static string? AwayClub(NewsStory story) => MatchOf(story)?._awayTeam?.ClubName;

    public static object? HomeGoals(NewsStory story) => MatchOf(story)?.HomeMatchScore;

    public static object? AwayGoals(NewsStory story) => MatchOf(story)?.AwayMatchScore;

    public static string? Winners(NewsStory story) => WinnerOf(story)?.ClubName;

    public static string? Losers(NewsStory story) => LoserOf(story)?.ClubName;

    public static string? WinnersManager(NewsStory story) => ManagerOf(WinnerOf(story));

    public static string? LosersManager(NewsStory story) => ManagerOf(LoserOf(story));

    public static string? DealKind(NewsStory story) => DealOf(story) is { } deal ? SponsorshipManager.Instance.GetSponsorShipTypeString(deal) : null;

    public static string? SponsorName(NewsStory story) =>
        DealOf(story) is { } deal ? SponsorshipManager.Instance.GetSponsorName(MyClub!._financeController.GetSponsor(deal)) : null;

    public static object? DealYears(NewsStory story) => DealOf(story) is { } deal ? YearsOf(deal) : null;

    /// <summary>The story of the ground's name carries its price, of which a third comes at once and one at each of three season starts.</summary>
    public static string? DealWorth(NewsStory story) => DealOf(story) switch
    {
        null => null,
        SponsorshipType.NamingRights => Utils.GetFormattedCurrency(Utils.ClampMoney(story.Param2 / 3 * 4L)),
        { } deal => Utils.GetFormattedCurrency(Utils.ClampMoney((long)MyClub!._financeController.GetSponsorshipRevenue(deal, annual: true) * YearsOf(deal))),
    };

    private static string? ManagerOf(Club? club) => club?.GetStaffMember(StaffType.Manager)?.Name;

    private static string? ContractValue(Person? person, int years) => person is null ? null
        : Utils.GetFormattedCurrency(Utils.ClampMoney((long)Utils.RoundToSignificantFigure((long)person.wage * years * WeeksInAYear)));

    private static Fixture? MatchOf(NewsStory story) => FixtureManager.Instance.GetFixture(story.Param1);

    private static Club? WinnerOf(NewsStory story) => MatchOf(story) is { } match ? match.GetWinner() ?? match._awayTeam : null;

    private static Club? LoserOf(NewsStory story) => MatchOf(story) is { } match ? match.GetLoser() ?? match._homeTeam : null;

    private static SponsorshipType? DealOf(NewsStory story) =>
        MyClub is not null && story.Param1 is >= 0 and < (int)SponsorshipType.max && HasSponsor((SponsorshipType)story.Param1)
            ? (SponsorshipType)story.Param1
            : null;

    private static bool HasSponsor(SponsorshipType deal) => Sponsor.Find(MyClub!._financeController.GetSponsor(deal)) is not null;

    private static int YearsOf(SponsorshipType deal) =>
        deal == SponsorshipType.NamingRights ? SeasonsOfAGroundsName : MyClub!._financeController.GetSponsorExpiry(deal).Year - Today.Year;
}
