using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>The ways to a club beside the vacancies: the agent's search, any club of a league, and those to dream of.</summary>
public static class JobSearch
{
    /// <summary>So long the user must have been at a club before he may leave it, or his agent looks round.</summary>
    public const int DaysToSettleIn = 90;

    /// <summary>The countries with leagues, the user's own first.</summary>
    public static List<Country> Countries => [.. CountriesWithLeagues.OrderBy(country => country != User._prefCountry)];

    public static IEnumerable<Country> CountriesWithLeagues =>
        Enum.GetValues<Country>().Where(country => country != Country.Max && CompetitionManager.Instance.GetLeagueCountForCountry(country) > 0);

    /// <summary>With a club, the agent looks for nothing more while one of his offers waits.</summary>
    public static bool CanAskAgent => User.currentAgent != -1
        && (MyClub is null || !new[] { Mail.MailType.AgentJobOffer, Mail.MailType.AgentJobFind }.Any(MailManager.Instance.DoesMailExist));

    public static List<Club> ClubsOfLeague(Country country, int tier) =>
        [.. (CompetitionManager.Instance.GetLeague(country, tier)?.GetLeagueTable() ?? []).Where(club => club.KeepsLeague)
            .OrderBy(club => club.ClubName)];

    /// <summary>Some clubs of the user's country that ask more than he has. They are only for the eye, and the same all day.</summary>
    public static List<Club> OutOfReach(int count)
    {
        var clubs = DataManager.Instance.Clubs
            .Where(club => club.Country == User._prefCountry && club.KeepsLeague && !HasManangedClubInTheLastYear(club) && !User.CanApplyForJob(club))
            .Except(JobManager.Instance.Vacancies).ToList();
        new Rng((ulong)Today.Ticks).Shuffle(clubs);
        return [.. clubs.Take(count).OrderBy(club => club.GetClubRating())];
    }

    /// <summary>What the agent finds: the best clubs that would have the user, or the humblest.</summary>
    public static List<Club> AgentsFinds(bool higherRated, bool preferredCountry)
    {
        var clubs = KnownToAgent();
        if (!higherRated)
            clubs.Reverse();
        if (preferredCountry)
        {
            var atHome = clubs.FindAll(club => club.Country == User._prefCountry);
            clubs = atHome.Count > 0 ? atHome : [.. clubs.Take(JobManager.JobCount)];
        }
        return [.. clubs.Take(higherRated ? 30 : 31)];
    }

    public static bool HasManangedClubInTheLastYear(Club club) => club == MyClub
        || User._playerClubRecords.LastOrDefault()?._clubID == club.ClubID
        || User._playerClubRecords.Exists(job => job._clubID == club.ClubID && StoredDate.TryParse(job._endDate, out var end) && (Today - end).TotalDays < 365);

    /// <summary>The agent asks what to look for, or says that it is too early to move. True if he looks.</summary>
    public static bool AskAgent()
    {
        if (!CanAskAgent)
            return false;

        var looks = MyClub is null || User.GetTimeInCurrentJob() >= DaysToSettleIn;
        var answer = looks ? TickerTapePanelType.AgentJobSearchIntro : TickerTapePanelType.AgentNoJobs;
        TickerTapeList.Instance.NewMessage(Speaker.OfAgent(User.currentAgent), answer, null, ScriptLocalization.ButtonOkay, AtOnce);
        return looks;
    }

    /// <summary>An agent has a word for somebody who is out of work: his own, or one who would like to be.</summary>
    public static void ShowNoClubMessage(bool firedFromJob)
    {
        if (User._playerClubRecords is not [.., var last])
            return;

        var hasAgent = User.currentAgent != -1;
        var advice = (firedFromJob ? DataManager.Instance.GetClub(last._clubID) : null) switch
        {
            null => hasAgent ? TickerTapePanelType.AgentAdviceResignWithAgent : TickerTapePanelType.AgentAdviceResignWithoutAgent,
            var club when club.GetClubRating() > User.GetRating() + 15 =>
                hasAgent ? TickerTapePanelType.AgentAdviceClubToGoodWithAgent : TickerTapePanelType.AgentAdviceClubToGoodNoAgent,
            _ => hasAgent ? TickerTapePanelType.AgentAdviceSackingWithAgent : TickerTapePanelType.AgentAdviceSackingWithoutAgent,
        };
        var agent = Speaker.OfAgent(hasAgent ? User.currentAgent : Utils.GetRandomAgent());
        TickerTapeList.Instance.NewMessage(agent, advice, ScriptLocalization.BtnNo, ScriptLocalization.BtnYes, delay: 0);
    }

    /// <summary>The clubs that would have the user and advertise no vacancy, best first; none that he has just left.</summary>
    internal static List<Club> KnownToAgent()
    {
        var advertised = JobManager.Instance.Vacancies;
        var limit = User.MaxRatedJobYouCanApplyFor();
        return [.. DataManager.Instance.Clubs
            .Where(club => club.KeepsLeague && !HasManangedClubInTheLastYear(club) && User.CanApplyForJob(club) && club.GetClubRating() - limit < 6
                && !advertised.Contains(club))
            .OrderByDescending(club => club.GetClubRating())];
    }
}
