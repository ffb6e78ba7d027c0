namespace Pitchwright.Simulation;

/// <summary>The clubs that write to the user of their own accord, and those that his agent brings.</summary>
public sealed partial class GameController
{
    private static bool HasMadeHisMark => User.GetTimeInCurrentJob() >= 180;

    /// <summary>Who watches a club near the top of its league: the league above, or in the first tier its rivals. None for any other.</summary>
    public List<Club>? GetPotentialEmployers() => _myClub is { _leagueRank: <= 5 } club
        ? CompetitionManager.Instance.GetLeague(club.Country, Math.Max(1, club.GetTier(true) - 1))?.GetLeagueTable()
        : null;

    public void CheckForJobOfferAfterErraticSackings() =>
        OfferInWinter(Mail.MailType.JobEmail2, delay: 1, club => club.GetStaffMember(StaffType.Manager) is { IsCaretaker: true });

    public void CheckForJobOfferFromTeamBelowExpectations() =>
        OfferInWinter(Mail.MailType.JobEmail1, delay: 0, club => club._leagueRank >= 16 && club._leagueRank > club.ExpectedRank);

    /// <summary>Up to three clubs, and none while others wait; the longer the agent's list, the nearer to its top he picks.</summary>
    public void CheckForAgentJobOffers()
    {
        var job = User._currentClubRecords;
        var isNewInJob = job._clubID != -1 && StoredDate.TryParse(job._startDate, out var start) && (Today - start).Days < JobSearch.DaysToSettleIn;
        if (User.currentAgent == -1 || isNewInJob || MailManager.Instance.DoesMailExist(Mail.MailType.AgentJobOffer))
            return;

        var clubs = JobSearch.KnownToAgent();
        for (var offers = 0; offers < 3 && clubs.Count > 0; offers++)
        {
            var club = clubs[Dice.Range(0, clubs.Count switch { > 100 => clubs.Count / 10, > 50 => clubs.Count / 5, var all => all })];
            MailManager.Instance.AddMail(Mail.MailType.AgentJobOffer, Utils.GetAgentName(User.currentAgent), expiry: 4, delay: 1, action: MailAction.Due,
                club: club);
            clubs.Remove(club);
        }
    }

    public void CheckForEndOfSeasonJobOffers(bool targetsReached, bool financesAcceptable)
    {
        if (!HasMadeHisMark || _myClub is not { } mine || !targetsReached)
            return;

        var limit = User.MaxRatedJobYouCanApplyFor();
        var atHome = DataManager.Instance.Clubs.Where(club => club.Country == User._prefCountry && !JobSearch.HasManangedClubInTheLastYear(club)
            && club.GetTier(true) <= mine.GetTier(true) + 1).ToList();
        var best = atHome.Where(club => !club.IsDummy() && User.CanApplyForJob(club)).MaxBy(club => club.GetClubRating());
        Offer(Mail.MailType.JobEmail3, best, value1: 1);
        var good = PickOne(atHome.Where(club => !club.IsDummy() && IsRated(club, limit + 5) && club != best));
        Offer(Mail.MailType.JobEmail3, good);
        if (!financesAcceptable)
            return;

        var struggling = PickOne(atHome.Where(club =>
            club is { _currentLeague: not null, _financeController.FinancialHealth: 4 or 5 } && IsRated(club, limit + 10) && club != best && club != good));
        Offer(Mail.MailType.JobEmail4, struggling);
        if (FindClubToFund(mine) is { } funded && funded != struggling)
        {
            funded.SetUpNewJobWithFunding();
            Offer(Mail.MailType.JobEmail5, funded);
        }

        static bool IsRated(Club club, float rating) => Math.Abs(club.GetClubRating() - rating) < 1;
    }

    private static Club? FindClubToFund(Club mine) => mine._currentLeague is { _bottomLeague: false }
        ? PickOne(DataManager.Instance.Clubs.Where(club => club.Country == mine.Country && club._currentLeague is not null
            && !JobSearch.HasManangedClubInTheLastYear(club) && club.GetTier(true) == mine.GetTier(true) + 1))
        : null;

    private static Club? PickOne(IEnumerable<Club> clubs) => clubs.ToList() is [_, ..] some ? Dice.Pick(some) : null;

    private static void Offer(Mail.MailType type, Club? club, int delay = 0, int value1 = 0)
    {
        if (club is not null)
            MailManager.Instance.AddMail(type, club.ClubName, expiry: 4, delay: delay, action: MailAction.Due, club: club, value1: value1);
    }

    private void OfferInWinter(Mail.MailType type, int delay, Func<Club, bool> needsSomebody)
    {
        if (HasMadeHisMark && GetPotentialEmployers() is { } clubs)
            Offer(type, PickOne(clubs.Where(club => !JobSearch.HasManangedClubInTheLastYear(club) && needsSomebody(club))), delay);
    }
}
