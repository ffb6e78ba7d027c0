/*
 * Drives the morale rules of MoraleManager through a fresh SmallWorld and reads the outcome
 * wherever it lands: on the Morale of staff and players, the confidence figures of User, the
 * ticker, the mails, a pending call or headline. xUnit builds a new instance of the class for each
 * case, so the constructor runs before every one of them. Tests set moods, dates and fixtures
 * directly, call the manager, then compare with exact numbers or with the direction of the change.
 * Much of the state sits behind static instances, so the order within a test matters: the date is
 * set before fixtures or records are dated from Today, and the ticker is cleared after a set-up
 * that might have written to it.
 */
using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation.Tests;

public class MoraleTests
{
    private readonly SmallWorld _world = new();

    /// <summary>
    /// The assignments come after the reset, so these four figures start at 50 whatever the reset
    /// leaves there. Expectations such as 50 + club below rest on it.
    /// </summary>
    public MoraleTests()
    {
        User.ResetConfidenceForNewJob();
        User.FansConfidenceInYou = User.FansConfidenceInManager = User.BoardConfidenceInYou = User.BoardConfidenceInManager = 50;
    }

    private static MoraleManager Morale => MoraleManager.Instance;

    /// <summary>
    /// Looked up at each use, so after a test employs somebody else in the post this returns the
    /// present holder. A vacant post would surface as a null reference in the test.
    /// </summary>
    private Staff Manager => _world.Mine.GetStaffMember(StaffType.Manager)!;

    private Staff Coach => _world.Mine.GetStaffMember(StaffType.Coach)!;

    private IReadOnlyList<Player> Squad => _world.Mine._squadController.GetPlayers();

    /// <summary>
    /// A lazy query: it reads the ticker when an assertion enumerates it, not when the property is
    /// fetched.
    /// </summary>
    private static IEnumerable<TickerTapePanelType> Said => TickerTapeList.Instance.tickerMessages.Select(entry => entry.panelType);

    [Fact]
    public void Of_a_miserable_squad_the_three_unhappiest_who_are_not_listed_ask_to_leave()
    {
        // Moods run from 20 for index 0 down to 13 for index 7. The last is the unhappiest but is
        // transfer-listed, so the three expected are 6, 5 and 4 with 14, 15 and 16, the unhappiest
        // first.
        var players = Squad.Where(player => player._squadStatus != SquadStatus.Prospects).Take(8).ToList();
        foreach (var (index, player) in players.Index())
            player.Morale = 20 - index;
        players[7].TransferListPlayer(1000);
        // Cleared after the set-up, so that the assertion sees nothing but what the season check
        // says.
        TickerTapeList.Instance.ClearAllMessages();

        Morale.SeasonPlayerMoraleChecks();

        Assert.Equal([players[6], players[5], players[4]], TickerTapeList.Instance.tickerMessages.Select(entry => entry.GetMsgPlayer()));
    }

    /// <summary>
    /// The opponents score one, so 2 goals is a win, 1 a draw and 0 a defeat. The last row repeats
    /// the defeat without a coming match, and the booing stays away.
    /// </summary>
    [Theory]
    [InlineData(2, true, false)]
    [InlineData(1, true, true)]
    [InlineData(0, true, true)]
    [InlineData(0, false, false)]
    public void The_fans_turn_on_the_manager_only_between_two_matches_of_which_the_last_was_not_won(byte goals, bool playsAgain, bool boo)
    {
        // Without a next match for the user's club the fixture still exists, but pairs the other
        // club with itself. The check therefore has to look at who plays and not merely at whether
        // something is scheduled.
        FixtureManager.Instance.AddFixture(new Fixture { _compID = "E_1", _matchDate = Today.AddDays(7) }
            .SetPairing(_world.Other, playsAgain ? _world.Mine : _world.Other));
        FixtureManager.Instance.AddFixture(new Fixture { _compID = "E_1", _matchDate = Today, _played = true, _homeScore = goals, _awayScore = 1 }
            .SetPairing(_world.Mine, _world.Other));
        (User.FansConfidenceInManager, User.PendingNewsPaperHeadline) = (25, 0);

        Morale.UpdateFansConfidenceInManager(-20);

        Assert.Equal(boo, User.PendingNewsPaperHeadline == (int)Newspaper.NewsPaperHeadline.FansBooManager);
    }

    [Fact]
    public void When_a_whole_squad_despairs_within_a_month_all_refuse_to_renew_and_one_of_their_own_says_so()
    {
        // Eight players share the parts: 0 is on loan and 1 is retiring, so neither may be the
        // speaker; 2 is the first who can; 6 despairs on day 27 and 7 on day 28.
        var players = Squad.Where(player => player._squadStatus != SquadStatus.Prospects).Take(8).ToList();
        players[0].LoanOut();
        players[1].SetRetiring(true);

        players[..6].ForEach(player => player.AdjustMorale(-100));
        // A round trip through the saved form in the middle of the quiet period. If the marks lost
        // what they hold about the first complaint, player 6 would add a second message and
        // Assert.Single would fail.
        SeasonMarks.Instance.Load(SeasonMarks.Instance.Save());
        DateManager.Instance.SetDate(Today.AddDays(27));
        players[6].AdjustMorale(-100);
        Assert.Equal(players[2], Assert.Single(TickerTapeList.Instance.tickerMessages).GetMsgPlayer());
        // Refusing to renew is separate from speaking: the one on loan, the retiring one and the
        // one who despaired during the quiet period refuse as well.
        Assert.All(players[..7], player => Assert.True(player.GetWontRenewContract()));

        // One day more makes 28 since the first complaint, and the next player to despair is heard
        // again.
        DateManager.Instance.SetDate(Today.AddDays(1));
        players[7].AdjustMorale(-100);
        Assert.Equal(Enumerable.Repeat(TickerTapePanelType.PlayerVeryUnhappy, 2), Said);
    }

    /// <summary>
    /// With a result on the board, 1 August and 31 May count and 1 June does not. With none played,
    /// 1 August has no effect either, so both the date and the played count must allow it.
    /// </summary>
    [Theory]
    [InlineData(7, 31, 0, 0)]
    [InlineData(8, 1, 0, 0)]
    [InlineData(8, 1, 1, 2)]
    [InlineData(5, 31, 1, 2)]
    [InlineData(6, 1, 1, 0)]
    public void A_place_in_the_table_weighs_from_the_first_result_until_the_end_of_May(int month, int day, byte played, float effect)
    {
        DateManager.Instance.SetDate(new DateTime(2020, month, day));
        (_world.Mine._leagueInfo.played, _world.Mine.ExpectedRank) = (played, 10);
        // The difference between two runs cancels whatever else the fortnight does to the board.
        // Finishing level with the expected rank of 10 is worth 2 points more than being one place
        // below it.
        Assert.Equal(effect, Drift(rank: 10) - Drift(rank: 11), 3);

        // Puts the board back to 50 before the update, so that the second run does not start from
        // the result of the first.
        float Drift(int rank)
        {
            (_world.Mine._leagueRank, User.BoardConfidenceInManager) = (rank, 50);
            Morale.UpdateMoraleBiWeekly();
            return User.BoardConfidenceInManager;
        }
    }

    [Theory]
    [InlineData(true, 56)]
    [InlineData(false, 26)]
    public void Only_at_a_founded_club_does_nobody_mind_weak_staff_who_beat_the_caretakers(bool founded, float trust)
    {
        // The caretaker passed in is the man being replaced, rated 40, and the newcomer has 45. At
        // a founded club beating him is enough and the fans stay at 56; elsewhere they fall by 30
        // to 26.
        User.CustomClub = founded ? SmallWorld.MyClubID : QXVUser.NoCustomClub;
        var caretaker = _world.Mine._staffController.CreateCaretaker(StaffType.Manager);
        (caretaker.Rating, Manager.Rating, User.FansConfidenceInYou) = (40, 45, 56);

        Morale.UpdateMoraleAfterHiringManager(caretaker);

        Assert.Equal(trust, User.FansConfidenceInYou);
        Morale.UpdateMoraleAfterHiringStaff(new Staff { Position = StaffType.Coach, Rating = 45 }, caretaker);
        // The same rule for a coach, told by whether the fans' figure moved at all: it must stand
        // still at the founded club and must move at the other.
        Assert.Equal(founded, User.FansConfidenceInYou == trust);
    }

    [Fact]
    public void A_new_manager_begins_in_good_spirits_however_little_the_others_think_of_him()
    {
        (Manager.Rating, Manager.Morale, Coach.Morale, Squad[0].Morale) = (40, 58, 50, 50);
        // Null means that nobody is replaced. The manager starts at 58, below the accepted range,
        // so he passes only if the hiring lifts him, while his low rating of 40 drags the others
        // below 50.
        Morale.UpdateMoraleAfterHiringManager(null);
        Assert.InRange(Manager.Morale, 70, 80);
        Assert.True(Coach.Morale < 50 && Squad[0].Morale < 50);
    }

    /// <summary>
    /// A low mood of 35 leads to a request for a camp after a defeat with seven days to the next
    /// match, but not after a win, with three days, or with no next match (-1). A high mood of 80
    /// is mentioned after a win, and three days are no obstacle to that.
    /// </summary>
    [Theory]
    [InlineData(35, 0, 7, TickerTapePanelType.ManagerRequestMoraleCamp)]
    [InlineData(35, 2, 7, null)]
    [InlineData(35, 0, 3, null)]
    [InlineData(35, 0, -1, null)]
    [InlineData(80, 2, 3, TickerTapePanelType.SquadMoraleHigh)]
    [InlineData(80, 1, 3, null)]
    [InlineData(80, 0, 3, null)]
    public void The_mood_of_the_squad_is_talked_of_when_it_fits_the_last_result_and_a_trip_when_there_is_time(
        float mood, byte goals, int daysToNext, TickerTapePanelType? word)
    {
        DateManager.Instance.SetDate(new DateTime(2019, 10, 1));
        FixtureManager.Instance.AddFixture(new Fixture { _compID = "E_1", _matchDate = Today, _played = true, _homeScore = goals, _awayScore = 1 }
            .SetPairing(_world.Mine, _world.Other));
        if (daysToNext > 0)
            FixtureManager.Instance.AddFixture(new Fixture { _compID = "E_1", _matchDate = Today.AddDays(daysToNext) }.SetPairing(_world.Mine, _world.Other));
        // High enough to keep the message about a low manager, which a morale of 30 brings, out of
        // the expected list.
        Manager.Morale = 70;
        foreach (var player in Squad)
            player.Morale = mood;
        TickerTapeList.Instance.ClearAllMessages();

        // Losing a player serves here as the event that makes the mood be looked at; who leaves
        // does not matter to the assertion.
        Morale.UpdateMoraleAfterLosingPlayer(Squad[0]);

        Assert.Equal(word is { } expected ? [expected] : [], Said);
    }

    [Fact]
    public void The_manager_and_his_squad_are_not_sent_away_at_the_same_time()
    {
        DateManager.Instance.SetDate(new DateTime(2019, 10, 1));
        FixtureManager.Instance.AddFixture(new Fixture { _compID = "E_1", _matchDate = Today.AddDays(7) }.SetPairing(_world.Mine, _world.Other));
        // The type argument is needed because players and staff share just the base Person.
        // Everybody at 30 makes both the squad's camp and the manager's low mood worth a message
        // at once.
        foreach (var person in Squad.Append<Person>(Manager))
            person.Morale = 30;
        TickerTapeList.Instance.ClearAllMessages();

        Morale.UpdateMoraleAfterLosingPlayer(Squad[0]);
        Assert.Equal([TickerTapePanelType.ManagerRequestMoraleCamp], Said);

        TickerTapeList.Instance.ClearAllMessages();
        Morale.UpdateMoraleAfterLosingPlayer(Squad[0]);
        // Zeroing the mark of the last squad message lifts that message's own waiting time. The
        // request for a camp must still not return, since by now the manager's low mood has been
        // raised.
        User.LastSquadMoraleMessage = 0;
        Morale.UpdateMoraleAfterLosingPlayer(Squad[0]);
        Assert.Equal([TickerTapePanelType.ManagerMoraleLow], Said);
    }

    /// <summary>
    /// Moving outwards shrinks a change: at 70 a rise of 10 counts 6.43, at 80 a rise of 7 counts
    /// 2. Coming back from the far end stretches it: at 90 a fall of 5 counts 12.14. Around 50 a
    /// change counts in full, and the low end mirrors the high one.
    /// </summary>
    [Theory]
    [InlineData(30, -10, 23.57)]
    [InlineData(20, -7, 18)]
    [InlineData(80, 7, 82)]
    [InlineData(70, 10, 76.43)]
    [InlineData(50, 10, 60)]
    [InlineData(20, 10, 30)]
    [InlineData(10, 5, 22.14)]
    [InlineData(90, -5, 77.86)]
    public void The_ends_of_the_scale_are_stiffer(float morale, float change, double after) =>
        Assert.Equal(after, morale + MoraleManager.GetAdjustedMoraleChange(morale, change), 2);

    /// <summary>
    /// With the manager at 50 a rise stops at 65, which is 15 above him. Someone already at 66 is
    /// not pulled down to that ceiling, yet a fall moves him in full to 56. For the injured the
    /// floor here is 40, and one already at 38 neither falls further nor is lifted to it.
    /// </summary>
    [Theory]
    [InlineData(60, false, 10, 65)]
    [InlineData(66, false, 10, 66)]
    [InlineData(66, false, -10, 56)]
    [InlineData(45, true, -10, 40)]
    [InlineData(38, true, -10, 38)]
    [InlineData(45, false, -10, 35)]
    public void A_player_rises_only_so_far_above_his_manager_and_an_injured_one_falls_only_so_far(float morale, bool injured, float change, float after)
    {
        var player = Squad[0];
        if (injured)
            SmallWorld.Injure(player);
        (Manager.Morale, player.Morale) = (50, morale);
        Morale.AdjustPlayersMorale(player, change);
        Assert.Equal(after, player.Morale);
    }

    /// <summary>
    /// A win, a defeat, a draw and a win on penalties, which has to move everybody exactly as the
    /// plain 1-0 does. In the shoot-out row the score and the penalties both read 4-3.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 4, 7.5, 3.5, 1)]
    [InlineData(0, 1, 0, -4, -1, -5, -5)]
    [InlineData(1, 1, 0, 1, 4, 0, -2)]
    [InlineData(4, 3, 3, 4, 7.5, 3.5, 1)]
    public void A_result_moves_everybody_by_his_part_in_it(byte scored, byte conceded, byte ofThemInShootOut, float club, float starter, float bench,
        float leftOut)
    {
        var squad = _world.Mine._squadController;
        // The test relies on these getters handing out the squad's own lists: adding to them is
        // what makes one man a starter and the next a substitute. Squad[2] is in neither and so
        // counts as left out.
        squad.GetLastStartingEleven().Add(Squad[0]);
        squad.GetLastStartingSubs().Add(Squad[1]);
        Squad[2].SetSquadStatus(SquadStatus.Reserves);
        var match = new Fixture { _played = true, _homeScore = scored, _awayScore = conceded, _awayPenalties = ofThemInShootOut };
        match._homePenalties = ofThemInShootOut > 0 ? scored : (byte)0;

        Morale.UpdateMoralePostMatch(match.SetPairing(_world.Mine, _world.Other));

        // Nobody's morale is set here: people in a new SmallWorld stand at 60, while the
        // confidences start at the constructor's 50. After a win the manager has 64, the starter
        // 67.5 and the board's trust in the user 51.6, as it takes 0.4 of the club's change.
        Assert.Equal([60 + club, 60 + starter, 60 + bench, 60 + leftOut], [Manager.Morale, Squad[0].Morale, Squad[1].Morale, Squad[2].Morale]);
        Assert.Equal([50 + club, 50 + club, 50 + club * 0.4f], [User.FansConfidenceInYou, User.BoardConfidenceInManager, User.BoardConfidenceInYou]);
    }

    /// <summary>
    /// The second leg is lost 0-1 at home in both rows. Two away goals before make it 2-1 over the
    /// tie and worth +4 like a win; none make it 0-1 and -4.
    /// </summary>
    [Theory]
    [InlineData(2, 4)]
    [InlineData(0, -4)]
    public void After_a_second_leg_the_tie_counts(byte scoredBefore, float change)
    {
        var first = new Fixture { _played = true, _awayScore = scoredBefore }.SetPairing(_world.Other, _world.Mine);
        FixtureManager.Instance.AddFixture(first);
        var second = new Fixture { _played = true, _awayScore = 1 };
        // No pairing is set on this fixture; its clubs have to come from the first leg.
        second.SetSecondLegOf(first);
        Morale.UpdateMoralePostMatch(second);
        Assert.Equal(50 + change, User.FansConfidenceInYou);
    }

    /// <summary>Each carries the red card of the last match that he played in.</summary>
    [Fact]
    public void A_card_hurts_only_on_its_own_day()
    {
        var match = new Fixture { _played = true, _homeScore = 1 }.SetPairing(_world.Mine, _world.Other);
        var (sentOff, banned, leftOut, booked) = (Squad[0], Squad[1], Squad[2], Squad[3]);
        _world.Mine._squadController.GetLastStartingEleven().AddRange([sentOff, booked]);
        // The banned man's red card stays in the statistics of his last match although he is not
        // in today's eleven. He must end level with the reserve who has no card.
        sentOff._lastMatchStats._redCards = banned._lastMatchStats._redCards = booked._lastMatchStats._yellowCards = 1;
        banned.SetSquadStatus(SquadStatus.Reserves);
        leftOut.SetSquadStatus(SquadStatus.Reserves);

        Morale.UpdateMoralePostMatch(match);

        Assert.Equal(leftOut.Morale, banned.Morale);
        // A starter in a win reaches 67.5, as in the table of results above. The red card costs 3
        // of that and the yellow 0.5.
        Assert.Equal((64.5f, 67), (sentOff.Morale, booked.Morale));
    }

    [Fact]
    public void The_board_warns_its_manager_twice_but_not_twice_in_a_week()
    {
        User.BoardConfidenceInManager = 28;
        Morale.UpdateBoardConfidenceInManager(-1);
        Assert.Empty(_world.Mails);

        Morale.UpdateBoardConfidenceInManager(-2);
        // A far bigger drop on the same day, and still there is one mail: the wait between
        // warnings holds however fast confidence falls.
        Morale.UpdateBoardConfidenceInManager(-11);
        Assert.Equal([Mail.MailType.BoardConfInManager1], _world.Mails);

        // Seven days later a drop of 1 is enough for the second warning. The ticker was never
        // cleared, so the manager's plea for support has been made once over the whole test.
        DateManager.Instance.SetDate(Today.AddDays(7));
        Morale.UpdateBoardConfidenceInManager(-1);
        Assert.Equal(2, User.ConfidenceInManagerQuestioned);
        Assert.Contains(Mail.MailType.BoardConfInManager2, _world.Mails);
        Assert.Equal([TickerTapePanelType.ManagerRequestsSupport], Said);
    }

    /// <summary>
    /// The first two rows ring; each later row changes one condition of the first and silences the
    /// phone: board style 4, the month of August, 120 days in the job, or a club that the user
    /// founded.
    /// </summary>
    [Theory]
    [InlineData(5, 10, 130, false, true)]
    [InlineData(9, 10, 130, false, true)]
    [InlineData(4, 10, 130, false, false)]
    [InlineData(5, 8, 130, false, false)]
    [InlineData(5, 10, 120, false, false)]
    [InlineData(5, 10, 130, true, false)]
    public void The_chairman_rings_when_his_patience_ends(int boardStyle, int month, int daysInJob, bool ownClub, bool rings)
    {
        DateManager.Instance.SetDate(new DateTime(2019, month, 15));
        // Counted back from Today, so the date has to be set first.
        User._currentClubRecords._startDate = StoredDate.Write(Today.AddDays(-daysInJob));
        User.CustomClub = ownClub ? SmallWorld.MyClubID : QXVUser.NoCustomClub;
        (_world.Mine.BoardStyle, User.BoardConfidenceInYou) = (boardStyle, 23.5f);

        Morale.UpdateBoardConfidenceInYou(-2.1f);

        Assert.Equal(rings, User.PendingPhoneCall == (int)PhoneCallPopUp.PhoneCallType.SackedByBoard);
    }

    /// <summary>
    /// The user's figures start at 50. Sacking after 200 days with paidOff gives him 25 from the
    /// board and 15 from the fans; after 40 days it is 5 and nothing. When the board does it, the
    /// board's view of him stays put but the fans' still rises. Without paidOff the board takes 5
    /// off.
    /// </summary>
    [Theory]
    [InlineData(40, false, true, 55, 50)]
    [InlineData(200, false, true, 75, 65)]
    [InlineData(200, true, true, 50, 65)]
    [InlineData(200, false, false, 45, 50)]
    public void The_user_is_judged_for_a_manager_who_goes(int day, bool byBoard, bool paidOff, float board, float fans)
    {
        DateManager.Instance.SetDate(Today.AddDays(day));
        (User.BoardConfidenceInManager, User.FansConfidenceInManager) = (10, 30);

        Morale.UpdateMoraleAfterSackingManager(byBoard, _world.Mine.GetClubRating() - 5, paidOff);

        // Trust in the manager's post goes to 70 from 10 and from 30 alike, so the successor does
        // not inherit the old figures.
        Assert.Equal([board, fans, 70, 70], [User.BoardConfidenceInYou, User.FansConfidenceInYou, User.BoardConfidenceInManager, User.FansConfidenceInManager]);
        Assert.All(Squad, player => Assert.Equal(65, player.Morale));
    }

    [Fact]
    public void A_happy_manager_lifts_the_fortnight_and_a_hoard_of_coins_sours_it()
    {
        DateManager.Instance.SetDate(new DateTime(2019, 10, 1));
        var plain = Fortnight(managersMorale: 60, coins: 400_000);
        // Here the coins drop to 0 as well, yet the gain is exactly the manager's 5: a hoard of
        // 400,000 costs nothing, and a single coin more costs 2.
        Assert.Equal(plain + 5, Fortnight(managersMorale: 80, coins: 0), 3);
        Assert.Equal(plain - 2, Fortnight(managersMorale: 60, coins: 400_001), 3);

        float Fortnight(float managersMorale, int coins)
        {
            (Manager.Morale, Squad[0].Morale, User._coins) = (managersMorale, 50, coins);
            Morale.UpdateMoraleBiWeekly();
            return Squad[0].Morale;
        }
    }

    [Fact]
    public void A_fortnight_is_worse_wherever_something_is_amiss()
    {
        DateManager.Instance.SetDate(new DateTime(2019, 10, 1));
        var (club, player) = (_world.Mine, Squad[0]);
        // Coach is read anew inside the cases below, so they act on whoever holds the post after
        // this.
        _world.Employ(club, StaffType.Coach, 60);
        _world.Employ(club, StaffType.AssistantManager, 60);
        (string Amiss, Action Happens, Func<float> Mood)[] cases =
        [
            ("he is injured", () => SmallWorld.Injure(player), () => player.Morale),
            ("his manager likes other football", () => Manager.prefferedPlayStyle = PlayStyle.Possession, () => player.Morale),
            ("his coach likes other football", () => Coach.prefferedPlayStyle = PlayStyle.Possession, () => player.Morale),
            ("a poor training ground", () => club.TrainingLevel = 1, () => player.Morale),
            ("little for visitors", () => club.FacilitiesLevel = 1, () => User.FansConfidenceInYou),
            ("poor staff", () => Coach.Rating = 20, () => User.BoardConfidenceInYou),
            ("no money", () => club._financeController.FinancialHealth = 4, () => Manager.Morale),
            ("wages over the budget", () => club._financeController.WageBudget = 0, () => User.BoardConfidenceInFinances),
        ];
        (club.TrainingLevel, club.FacilitiesLevel) = (10, 10);
        // Nothing is undone between cases, so the troubles pile up. That is harmless to the
        // comparison because both fortnights around a trouble share all the earlier ones.
        foreach (var (amiss, happens, mood) in cases)
        {
            var before = Fortnight(mood);
            happens();
            Assert.True(Fortnight(mood) < before, amiss);
        }

        // The mood comes as a function because it has to be read after the update; a value passed
        // in would be the one from before.
        float Fortnight(Func<float> mood)
        {
            ResetMoods();
            Morale.UpdateMoraleBiWeekly();
            return mood();
        }
    }

    [Fact]
    public void Whatever_happens_pleases_or_hurts_those_whom_it_should()
    {
        // The player is taken before the two newcomers join, and ResetMoods resets whoever is
        // Squad[0]. The cases about him hold as long as the additions leave him first. Star and
        // boy share the rating of 80, so age alone explains why the boy leaves the fans unmoved.
        var (player, coach, star, boy) = (Squad[0], Coach, _world.AddPlayer(0, PlayingPosition.CF, 80), _world.AddPlayer(0, PlayingPosition.CF, 80, age: 18));
        var expert = _world.AddFreeStaff(StaffType.Scout, 80);
        (string What, Action Happens, Func<float> Mood, int Direction)[] cases =
        [
            ("a star comes", () => Morale.UpdateMoraleAfterHiringPlayer(star), () => User.FansConfidenceInYou, 1),
            ("a boy comes", () => Morale.UpdateMoraleAfterHiringPlayer(boy), () => User.FansConfidenceInYou, 0),
            ("a star goes", () => Morale.UpdateMoraleAfterLosingPlayer(star), () => User.FansConfidenceInYou, -1),
            ("an expert comes", () => Morale.UpdateMoraleAfterHiringStaff(expert, null), () => User.BoardConfidenceInYou, 1),
            ("an expert goes", () => Morale.UpdateMoraleAfterLosingStaff(expert, false), () => User.BoardConfidenceInYou, -1),
            ("a bonus for the team", () => Morale.UpdateMoraleAfterBonusRequest(0.1f), () => player.Morale, 1),
            ("a bonus for the staff", () => Morale.UpdateMoraleAfterBonusRequest(0.1f), () => Manager.Morale, 1),
            ("a member of staff may not go", () => Morale.UpdateStaffMoraleAfterRefusedTransferOrContract(coach), () => coach.Morale, -1),
            ("his new contract", () => Morale.UpdateStaffMoraleAfterGettingNewContract(coach), () => coach.Morale, 1),
            ("the manager's new contract", () => Morale.UpdateStaffMoraleAfterGettingNewContract(Manager), () => User.FansConfidenceInManager, 1),
            ("the manager's course", () => Morale.UpdateStaffMoraleAfterTrainingComplete(Manager), () => User.BoardConfidenceInManager, 1),
            ("a player may not go", () => Morale.UpdatePlayerMoraleAfterRefusedTransferOrContract(player), () => player.Morale, -1),
            ("a player's new contract", () => Morale.UpdatePlayerMoraleAfterGettingNewContract(player), () => player.Morale, 1),
            ("the user's style", () => Morale.AdjustMoraleAfterForcingPlayStyle(coach), () => coach.Morale, -1),
            ("the user's tactics", () => Morale.AdjustMoraleAfterForcingTactics(Manager), () => Manager.Morale, -1),
            ("an investor", () => Morale.IncreaseMoraleAfterInvestment(FinanceController.InvestmentType.Local), () => User.BoardConfidenceInYou, 1),
            ("the user's badge", Morale.IncreaseMoraleAfterBadgeUpgrade, () => User.BoardConfidenceInYou, 1),
            ("the manager's fine stands", () => Morale.OnAcceptPlayerFine(player, -10), () => Manager.Morale, 1),
            ("the board likes order", () => Morale.OnAcceptPlayerFine(player, -10), () => User.BoardConfidenceInYou, 1),
            ("his fine is refused", () => Morale.OnRejectPlayerFine(player, -10), () => Manager.Morale, -1),
            ("the board likes no pardon", () => Morale.OnRejectPlayerFine(player, -10), () => User.BoardConfidenceInYou, -1),
            ("a quarrel", () => Morale.OnPlayerManagerBustUp(player, -10), () => Manager.Morale, -1),
            ("a camp for the staff", Morale.SendStaffAndPlayersOnMoraleCamp, () => Manager.Morale, 1),
            ("a camp for the team", Morale.SendStaffAndPlayersOnMoraleCamp, () => player.Morale, 1),
            ("some days away", Morale.SendManagerAway, () => Manager.Morale, 1),
        ];
        foreach (var (what, happens, mood, direction) in cases)
        {
            // Back to 50 each time, since the sign is measured from there and an earlier case
            // would otherwise tip it.
            ResetMoods();
            happens();
            // The name of the case is on both sides, so it never decides the result but appears in
            // the message of a failure.
            Assert.Equal((what, direction), (what, Math.Sign(mood() - 50)));
        }
    }

    [Theory]
    [InlineData(5, 60)]
    [InlineData(38, 60)]
    [InlineData(48, 72)]
    public void Some_days_away_make_a_contented_man_of_the_unhappiest_manager(float before, float after)
    {
        Manager.Morale = before;
        // Asked before he leaves: the text foretells the mood from the present one and must match
        // the text for the mood that he really comes back with. From 5 and from 38 he returns at
        // 60, from 48 at 72.
        var promised = Morale.GetManagerMoraleStringAfterSendManagerAway();
        Morale.SendManagerAway();
        Assert.Equal((after, Utils.GetMoraleString(after)), (Manager.Morale, promised));
    }

    [Fact]
    public void The_assistant_speaks_of_a_low_manager_once_in_nine_weeks()
    {
        DateManager.Instance.SetDate(new DateTime(2019, 10, 1));
        Manager.Morale = 30;
        Morale.UpdateMoraleAfterLosingPlayer(Squad[0]);
        // Repeated on the same day without clearing the ticker, so a second message would show in
        // the list.
        Morale.UpdateMoraleAfterLosingPlayer(Squad[0]);
        Assert.Equal([TickerTapePanelType.ManagerMoraleLow], Said);
    }

    /// <summary>
    /// The board's view is drawn towards the middle from both sides, 90 to 60 after finishing last
    /// and 20 to 50 after a title. The fans go from 50 to 75 in both rows, and the count of
    /// warnings starts again at 0.
    /// </summary>
    [Theory]
    [InlineData(20, 90, 60)]
    [InlineData(1, 20, 50)]
    public void A_new_season_forgives_much(int rank, float before, float after)
    {
        (_world.Mine._leagueRank, User.BoardConfidenceInYou, User.ConfidenceInManagerQuestioned) = (rank, before, 2);
        Morale.UpdateMoraleAfterSeasonFinish();
        Assert.Equal([after, 75, 0], [User.BoardConfidenceInYou, User.FansConfidenceInYou, User.ConfidenceInManagerQuestioned]);
    }

    /// <summary>
    /// Adds the board's view of the finances, which the constructor leaves alone. Of the squad it
    /// touches the first player alone, so a table case must not read the mood of another one
    /// without setting it.
    /// </summary>
    private void ResetMoods()
    {
        Manager.Morale = Coach.Morale = Squad[0].Morale = User.BoardConfidenceInFinances = 50;
        User.FansConfidenceInYou = User.FansConfidenceInManager = User.BoardConfidenceInYou = User.BoardConfidenceInManager = 50;
    }
}
