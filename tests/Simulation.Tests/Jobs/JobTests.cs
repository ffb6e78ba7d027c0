/*
 * Exercises the job market, job offers, agents, board targets and job interviews on a freshly
 * started quick career. Each test calls QuickCareer.Begin first, because the user, the controller
 * and the managers are reached through statics that the tests change freely. Most tests then force
 * a situation by setting a club, a rating or the date, call one of the checks, and read the
 * outcome from vacancies, mail, ticker messages or the user's own fields.
 */
using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation.Tests;

public class JobTests
{
    /// <summary>
    /// Id of a club that refuses a new user by the ordinary route: Take returns false for it in the
    /// contract test and true once AnyClub is passed. Other tests start the user there through
    /// QuickCareer.Begin.
    /// </summary>
    private const int Favourite = 43;

    /// <summary>
    /// xUnit builds a new instance for each test, so the recorder starts empty. It hears nothing
    /// until it is handed to QuickCareer.Begin as the listener.
    /// </summary>
    private readonly Recorder _heard = new() { Keep = true };

    /// <summary>
    /// Read afresh on each use, so it follows the controller of the career begun last. Before a
    /// career exists there is nothing behind the null-forgiving operator.
    /// </summary>
    private static GameController Career => GameController.Instance!;

    /// <summary>
    /// The query is lazy, so each use reads the mailbox as it stands at that moment. A mail counts
    /// when the name of its type contains "Job", as AgentJobOffer and JobEmail2 do, so renaming a
    /// type changes what the tests count.
    /// </summary>
    private static IEnumerable<Mail> Offers => MailManager.Instance.AllMail.Where(mail => $"{mail._mailType}".Contains("Job"));

    [Fact]
    public void The_market_ages_its_vacancies_and_always_holds_twelve_league_clubs()
    {
        QuickCareer.Begin();
        var market = JobManager.Instance;
        // Twelve slots lie seven days apart, from 56 down to 56 - 11 * 7 = -21, so the market
        // starts with some vacancies already run out.
        Assert.Equal([56, 49, 42, 35, 28, 21, 14, 7, 0, -7, -14, -21], market.GetJobs().Select(job => job!._expiry));
        market.UpdateJobs();
        // One update takes a day off each running vacancy: 56 becomes 55 and 7 becomes 6. The last
        // four slots, which stood at 0, -7, -14 and -21, are filled anew with 56, 49, 42 and 35.
        Assert.Equal([55, 48, 41, 34, 27, 20, 13, 6, 56, 49, 42, 35], market.GetJobs().Select(job => job!._expiry));
        Assert.Equal(market.Vacancies[11], market.LatestFirst[0]);

        foreach (var country in JobSearch.CountriesWithLeagues)
        {
            User._prefCountry = country;
            // Steps of five days give 73 dates for each country, with one update on each. Distinct
            // makes a club that advertises twice count once, which would bring the total below
            // twelve.
            for (var day = 0; day < 365; day += 5)
            {
                DateManager.Instance.SetDate(DateManager.GetGameStartDate().AddDays(day));
                market.UpdateJobs();
                Assert.Equal(12, market.Vacancies.Distinct().Count(club => club._currentLeague is not null));
            }
        }
    }

    [Fact]
    public void When_few_clubs_would_have_the_user_all_of_them_advertise()
    {
        QuickCareer.Begin();
        var clubs = DataManager.Instance.Clubs;
        // The filter runs lazily, so ToList settles which clubs lose their league before the loop
        // starts to change them. Five clubs that would have the user keep theirs.
        foreach (var club in clubs.Where(User.CanApplyForJob).Skip(5).ToList())
            club._currentLeague = null;
        // Vacancies drawn before the leagues were removed could still name those clubs, so the
        // market has to be drawn again.
        JobManager.Instance.ClearJobs();

        Assert.Equal(12, JobManager.Instance.Vacancies.Distinct().Count());
        // The market still holds twelve clubs, so the other seven are clubs that would turn the
        // user down.
        Assert.Equal(5, JobManager.Instance.Vacancies.Count(User.CanApplyForJob));
    }

    [Fact]
    public void A_job_begins_with_a_contract_and_ends_with_a_word_from_an_agent()
    {
        QuickCareer.Begin(listener: _heard);
        var club = JobManager.Instance.Vacancies.First(User.CanApplyForJob);
        Assert.False(new JobOffer(DataManager.Instance.GetClub(Favourite)!).Take());
        Assert.True(new JobOffer(club).Take());

        Assert.Equal((club, 2021, club.GetMonthlyWageCalc()), (MyClub, User.contractExpiry, User.monthlyWage));
        // Confidence starts at 75 and moves by the gap between the two ratings: a user rated 50 at
        // a club rated 60 begins at 65.
        Assert.Equal(75 + User.GetRating() - club.GetClubRating(), User.BoardConfidenceInYou);
        Assert.DoesNotContain(club, JobManager.Instance.Vacancies);
        // Single allows one scene load for both attempts together, so the refused offer must not
        // have loaded one as well.
        Assert.Equal(SceneID.Hub, _heard.CallsOf("LoadScene").Single().Arguments[0]);

        // Today moves with SetDate, so 89 days and then 1 more make 90. Resign leaves the user in
        // his job on day 89 and goes through on day 90.
        DateManager.Instance.SetDate(Today.AddDays(89));
        Career.Resign();
        Assert.Equal(club, MyClub);
        DateManager.Instance.SetDate(Today.AddDays(1));
        // A call is left pending on purpose: without it, the check that resigning sets
        // PendingPhoneCall to 0 would prove nothing.
        PhoneCallPopUp.SetPendingPhoneCall(PhoneCallPopUp.PhoneCallType.SackedByBoard);
        Career.Resign();

        Assert.Equal((null, QXVUser.NoClub, 0), (MyClub, User._club, User.PendingPhoneCall));
        Assert.Equal(TickerTapePanelType.AgentAdviceResignWithoutAgent, TickerTapeList.Instance.tickerMessages.Single().panelType);
        Assert.Equal(club.ClubID, User.GetJobHistory().Single()._clubID);
        Assert.Empty(User.targets.GetChecklist());
    }

    [Fact]
    public void Any_club_pays_only_for_success_and_is_bought_for_one_job()
    {
        QuickCareer.Begin();
        User.AnyClubModePurchased = true;
        Assert.True(new JobOffer(DataManager.Instance.GetClub(Favourite)!, AnyClub: true).Take());
        // The job uses up the purchase, so the flag is false again. The contract ends in 2020, a
        // year before that of the ordinary job, and with wage and win bonus at 0 the target bonus
        // checked next is what remains as pay.
        Assert.Equal((2020, 0, 0, false, 45), (User.contractExpiry, User.monthlyWage, User.winBonus, User.AnyClubModePurchased, User.FansConfidenceInYou));
        Assert.True(User.hitTargetBonus > 0);
    }

    [Fact]
    public void The_manager_stands_aside_for_the_user_and_has_his_place_back_when_he_goes()
    {
        QuickCareer.Begin(Favourite);
        // Both are fetched before the toggle, since afterwards the post returns the user, and
        // MyClub is null once he has left.
        var (club, manager) = (MyClub!, MyClub!.GetStaffMember(StaffType.Manager)!);
        Career.ToggleManagerRole();
        Assert.Same(User.GetYourselfAsManager(), club.GetStaffMember(StaffType.Manager));
        // The displaced manager still belongs to the club while the user holds his post, which is
        // what lets him return to it.
        Assert.Same(club, manager.GetClub());

        Career.SetClub(null);
        Assert.Same(manager, club.GetStaffMember(StaffType.Manager));
        Assert.False(User.PlayingInManagerRole);
    }

    [Fact]
    public void New_badges_count_at_once_for_a_user_who_manages_the_team_and_bring_one_offer()
    {
        QuickCareer.Begin(43);
        Career.ToggleManagerRole();
        User.AddCoins(200_000, storeBackup: false);
        // Both badges are taken after the toggle, so the rating read from the manager's post is
        // the user's own, and it must be 85 without a day passing. The two badges together may
        // bring one message.
        CoachingBadges.Take(CoachingBadges.Highest - 1);
        CoachingBadges.Take(CoachingBadges.Highest);
        Assert.Equal(85, MyClub!.GetStaffMember(StaffType.Manager)!.Rating);
        Assert.Single(TickerTapeList.Instance.tickerMessages, entry => entry.panelType == TickerTapeEntry.TickerTapePanelType.UpgradeCoachingBadge1);
    }

    [Fact]
    public void An_agent_brings_three_clubs_that_advertise_nothing_and_avoids_old_employers()
    {
        QuickCareer.Begin();
        User.reputation = 80;
        User.SetAgent(0);
        // Taken from the top of the agent's list, so this club would be found again later if
        // having worked there did not rule it out.
        var old = JobSearch.AgentsFinds(higherRated: true, preferredCountry: false)[0];
        Career.SetClub(old);
        Assert.Empty(Offers);

        // Leaving the club is itself what makes the agent write: no check is called here, and the
        // mailbox was empty a moment ago.
        Career.SetClub(null);
        Assert.Equal(3, Offers.Select(mail => mail.GetClub()).Distinct().Count(club => User.CanApplyForJob(club!)));
        var best = JobSearch.AgentsFinds(higherRated: true, preferredCountry: false);
        var humblest = JobSearch.AgentsFinds(higherRated: false, preferredCountry: false);
        Assert.Equal((30, 31), (best.Count, humblest.Count));
        // The first list leads with its strongest club, while the second climbs from its weakest,
        // so its last entry is the one to compare. Even that one must stay below best[0].
        Assert.True(best[0].GetClubRating() > humblest[^1].GetClubRating() && humblest[^1].GetClubRating() >= humblest[0].GetClubRating());
        Assert.Empty(best.Intersect([old, .. JobManager.Instance.Vacancies]));

        User._prefCountry = Country.Germany;
        Assert.All(new[] { true, false }, isHigher =>
            Assert.Equal([Country.Germany], JobSearch.AgentsFinds(isHigher, preferredCountry: true).Select(club => club.Country).Distinct()));

        User._prefCountry = Country.Wales;
        Assert.Equal(12, JobSearch.AgentsFinds(higherRated: true, preferredCountry: true).Count);
    }

    [Fact]
    public void His_last_club_and_any_that_he_left_within_a_year_neither_advertise_nor_write_to_him()
    {
        QuickCareer.Begin();
        User.SetAgent(0);
        var clubs = DataManager.Instance.Clubs.Where(User.CanApplyForJob).Take(JobManager.JobCount).ToList();
        // With every other club out of the leagues, the candidates number exactly JobCount, so
        // neither the market nor the agent has spare clubs to hide behind.
        foreach (var other in DataManager.Instance.Clubs.Except(clubs))
            other._currentLeague = null;
        var (first, last) = (clubs[0], clubs[1]);
        Career.SetClub(first);
        Career.SetClub(last);
        Career.SetClub(null);
        // The days add up. After 364 both former clubs are still barred; one more makes 365 and
        // brings back the first, while the last employer stays out however long ago he left.
        Assert.Equal(clubs.Skip(2), HiringAfter(days: 364));
        Assert.Equal(clubs.Skip(2).Prepend(first), HiringAfter(days: 1));

        IEnumerable<Club> HiringAfter(int days)
        {
            DateManager.Instance.SetDate(Today.AddDays(days));
            JobManager.Instance.ClearJobs();
            Career.CheckForAgentJobOffers();
            // The agent's finds leave out clubs that advertise, so only the three sources together
            // show who is hiring. Intersect keeps the order of clubs, which lets the result be
            // compared as a sequence.
            return clubs.Intersect([.. JobManager.Instance.Vacancies, .. Offers.Select(mail => mail.GetClub()!), .. JobSearch.AgentsFinds(true, false)]);
        }
    }

    /// <summary>
    /// After 180 days he has been in his job long enough to be written to, as the half-year test
    /// shows, so the 0 comes from the year's bar on former clubs. At 365 days the same club writes
    /// once.
    /// </summary>
    [Theory]
    [InlineData(180, 0)]
    [InlineData(365, 1)]
    public void A_club_without_a_manager_writes_to_nobody_who_left_it_within_a_year(int days, int letters)
    {
        QuickCareer.Begin();
        var left = CompetitionManager.Instance.GetLeague(Country.England, 1)!.GetLeagueTable()[2];
        // Prepend makes him join left first and then two clubs of league 2. That way left is not
        // his latest former employer, and only the rule about the past year can keep it silent.
        foreach (var club in CompetitionManager.Instance.GetLeague(Country.England, 2)!.GetLeagueTable().Take(2).Prepend(left))
            Career.SetClub(club);
        MyClub!._leagueRank = 5;
        left._staffController.Fire(left.GetStaffMember(StaffType.Manager), severance: false, retiring: false, firedByBoard: true);
        DateManager.Instance.SetDate(Today.AddDays(days));

        Career.CheckForJobOfferAfterErraticSackings();

        Assert.Equal(letters, MailManager.Instance.AllMail.Count(mail => mail._mailType == Mail.MailType.JobEmail2));
    }

    [Fact]
    public void Clubs_write_to_somebody_who_has_done_well_for_half_a_year()
    {
        QuickCareer.Begin();
        Career.SetClub(CompetitionManager.Instance.GetLeague(Country.England, 2)!.GetLeagueTable()[0]);
        (User.reputation, User.managerialRating, MyClub!._leagueRank) = (70, 65, 5);
        // Index 17 is eighteenth place, so a club expected to finish first is far behind, which
        // gives the check for teams below expectations a candidate.
        CompetitionManager.Instance.GetLeague(Country.England, 1)!.GetLeagueTable()[17].ExpectedRank = 1;
        var leaderless = CompetitionManager.Instance.GetLeague(Country.England, 1)!.GetLeagueTable()[2];
        leaderless._staffController.Fire(leaderless.GetStaffMember(StaffType.Manager), severance: false, retiring: false, firedByBoard: true);
        // The same three checks run on day 179 and again on day 180, so the date alone makes the
        // difference between no letters and the ones below.
        Assert.Empty(OffersAfter(days: 179));

        var offers = OffersAfter(days: 1);
        Assert.Same(leaderless, offers.Single(mail => mail._mailType == Mail.MailType.JobEmail2).GetClub());
        Assert.Equal(1, offers.Single(mail => mail._mailType == Mail.MailType.JobEmail1).GetClub()!.Tier);
        Assert.True(User.CanApplyForJob(offers.Single(mail => mail is { _mailType: Mail.MailType.JobEmail3, _value1: 1 }).GetClub()!));
        Assert.Equal(3, offers.Single(mail => mail._mailType == Mail.MailType.JobEmail5).GetClub()!.Tier);

        // Days are added to the current date, so calls build on one another. The result is copied
        // into a list because Offers would otherwise be read again at each assertion.
        static List<Mail> OffersAfter(int days)
        {
            DateManager.Instance.SetDate(Today.AddDays(days));
            Career.CheckForJobOfferAfterErraticSackings();
            Career.CheckForJobOfferFromTeamBelowExpectations();
            Career.CheckForEndOfSeasonJobOffers(targetsReached: true, financesAcceptable: true);
            return [.. Offers];
        }
    }

    [Fact]
    public void No_club_far_below_his_own_invites_him()
    {
        QuickCareer.Begin();
        Career.SetClub(CompetitionManager.Instance.GetLeague(Country.England, 1)!.GetLeagueTable()[0]);
        (User.reputation, User.managerialRating) = (20, 20);
        DateManager.Instance.SetDate(Today.AddDays(180));

        // The date stays the same throughout; the repeats only give a club from a lower tier
        // twenty chances to slip in.
        for (var year = 0; year < 20; year++)
            Career.CheckForEndOfSeasonJobOffers(targetsReached: true, financesAcceptable: true);

        // Assert.All passes on an empty sequence, so without this line the next check could
        // succeed with no letters at all.
        Assert.NotEmpty(Offers);
        Assert.All(Offers, letter => Assert.InRange(letter.GetClub()!.Tier, 1, 2));
    }

    /// <summary>
    /// The target value is 500 in each case. Revenue is measured against it, so 900 meets it
    /// despite costs of 1000 and 400 does not. Profit only has to be positive: 400 - 300 leaves 100
    /// and counts, 900 - 1000 leaves -100 and does not.
    /// </summary>
    [Theory]
    [InlineData(TargetsController.SubTargetType.MakeProfit, 900, 1000, false)]
    [InlineData(TargetsController.SubTargetType.MakeProfit, 400, 300, true)]
    [InlineData(TargetsController.SubTargetType.Revenue, 900, 1000, true)]
    [InlineData(TargetsController.SubTargetType.Revenue, 400, 300, false)]
    public void A_profit_is_what_the_costs_leave_and_revenue_what_comes_in(TargetsController.SubTargetType target, int income, int costs, bool isMet)
    {
        QuickCareer.Begin(Favourite);
        // Clearing first puts the new target into slot 0, the slot that HasHitTarget is asked
        // about.
        User.targets.ClearTargets();
        User.targets.SetNewTarget(target, 500);
        (MyClub!._financeController._netGateIncome, MyClub._financeController._netWageCosts) = (income, costs);

        Assert.Equal(isMet, User.targets.HasHitTarget(0));
    }

    /// <summary>
    /// FirstRound is met from stage 3 and ThirdRound from stage 5, so stages run two ahead of the
    /// named rounds. Each target is tried one stage short and exactly on it.
    /// </summary>
    [Theory]
    [InlineData(TargetsController.CupTarget.FirstRound, 2, false)]
    [InlineData(TargetsController.CupTarget.FirstRound, 3, true)]
    [InlineData(TargetsController.CupTarget.ThirdRound, 4, false)]
    [InlineData(TargetsController.CupTarget.ThirdRound, 5, true)]
    public void Qualifying_rounds_are_not_counted_as_rounds(TargetsController.CupTarget target, int stage, bool isMet)
    {
        QuickCareer.Begin(Favourite);
        User.targets.ClearTargets();
        User.targets.SetNewTarget(TargetsController.SubTargetType.DomesticCup, (int)target);
        // Being paired in a tie of that stage is enough to reach it; no result is entered.
        FixtureManager.Instance.OfRound("E_1C", stage)[0].SetPairing(MyClub, JobManager.Instance.Vacancies[0]);

        Assert.Equal(isMet, User.targets.HasHitTarget(0));
    }

    [Fact]
    public void The_checklist_follows_the_club()
    {
        QuickCareer.Begin(Favourite);
        var targets = User.targets;
        targets.SetupSeasonTargets();
        Assert.Equal((TargetsController.SubTargetType.DomesticCup, (int)TargetsController.CupTarget.Win), (targets.subTargets[0], targets.subTargetValues[0]));
        Assert.Equal(0, targets.NumSlotsAvailable());

        targets.ClearTargets();
        targets.SetNewTarget(TargetsController.SubTargetType.DomesticCup, (int)TargetsController.CupTarget.SemiFinals);
        targets.SetNewTarget(TargetsController.SubTargetType.Medical, MyClub!.MedicalLevel + 1);
        targets.SetNewTarget(TargetsController.SubTargetType.PromoteYouth, 1);
        targets.SetNewTarget(TargetsController.SubTargetType.Max, 0);
        // The checklist opens with an entry that is none of the targets set here, hence Skip(1).
        // Four targets were set but three entries follow, so Max adds none.
        Assert.Equal([false, false, false], targets.GetChecklist().Skip(1).Select(target => target.IsMet));

        var cup = CompetitionManager.Instance.GetCupID(MyClub.Country, 1);
        FixtureManager.Instance.OfRound(cup, CompetitionManager.Instance.GetRoundCount(cup) - 1)[0].SetPairing(MyClub, JobManager.Instance.Vacancies[0]);
        MyClub.MedicalLevel++;
        // Two hires against a target of one: going past the number must leave the target met.
        targets.OnHireYouthPlayer();
        targets.OnHireYouthPlayer();
        Assert.Equal([true, true, true], targets.GetChecklist().Skip(1).Select(target => target.IsMet));
    }

    [Fact]
    public void Every_page_of_every_interview_says_something_and_leads_on()
    {
        QuickCareer.Begin();
        var club = DataManager.Instance.GetClub(Favourite)!;
        Assert.Equal((6, Interview.Outcome.JobView), HearOut(Interview.For(club, InterviewType.Standard)));
        Assert.Equal((5, Interview.Outcome.JobView), HearOut(Interview.For(club, InterviewType.EmailJob4)));
        // Without a transfer budget the standard interview loses a page, 5 instead of 6.
        club._financeController.TransferBudget = 0;
        Assert.Equal((5, Interview.Outcome.JobView), HearOut(Interview.For(club, InterviewType.Standard)));
        Assert.Equal((1, Interview.Outcome.CoachingBadges), HearOut(Interview.BadgeWarning(club)));
        Assert.Equal((8, Interview.Outcome.CareerOptions), HearOut(Interview.Introduction()));
        Assert.Equal(Interview.Outcome.JobView, Interview.For(club, InterviewType.AnyClub).Decline());

        // Accepts page after page and counts them until an outcome other than NextPage comes back.
        // An interview that never reached one would keep this loop running.
        static (int Pages, Interview.Outcome End) HearOut(Interview interview)
        {
            for (var pages = 1; ; pages++)
            {
                // The text may not be empty, must end like a sentence, and may not contain an
                // opening brace, which would betray a placeholder such as {0} left unfilled.
                Assert.Matches(@"^[^{]+[.!?]$", interview.GetDisplayText());
                // The pattern reads as (not NextPage) and (var end): end receives the outcome only
                // when the interview is over.
                if (interview.Accept() is not Interview.Outcome.NextPage and var end)
                    return (pages, end);
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_who_turns_down_a_club_as_good_as_his_own_makes_the_front_page(bool isBetter)
    {
        QuickCareer.Begin(Favourite);
        var others = DataManager.Instance.Clubs.Where(club => club != MyClub && club._currentLeague is not null);
        var other = isBetter ? others.MaxBy(club => club.GetClubRating()) : others.MinBy(club => club.GetClubRating());
        // Clears any waiting headline, so that what is read afterwards comes from the rejection.
        // For the weaker club, any value but YouJobReject passes.
        User.PendingNewsPaperHeadline = 0;
        CareerDecisions.RejectJob(MailManager.Instance.AddMail(Mail.MailType.AgentJobOffer, "", expiry: 4, club: other));
        Assert.Equal(isBetter, User.PendingNewsPaperHeadline == (int)Newspaper.NewsPaperHeadline.YouJobReject);
    }

    [Fact]
    public void The_agent_sends_no_more_offers_while_some_wait()
    {
        QuickCareer.Begin(Favourite);
        User.SetAgent(1);
        Career.SetClub(null);
        // Leaving the club has already brought three offers, so this second request must add none.
        Career.CheckForAgentJobOffers();
        Assert.Equal(3, Offers.Count(mail => mail._mailType == Mail.MailType.AgentJobOffer));
    }
}
