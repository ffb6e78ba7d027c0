/*
 * Follows achievements from unlocking to claiming, through the book on disk, the rewards list and
 * the outside service. Begin replaces the current session and user, which Instance and User then
 * work on, so it has to come before anything else that touches them. Calling it again with OnDisk
 * plays a restart: the session is new, but the book reads the same file. Loaded builds a fresh
 * list each time, so a test sees what has been recorded and not what an older list remembers.
 */
using static Pitchwright.Simulation.AchievementManager;
using static Pitchwright.Simulation.AchievementManager.Achievement;

namespace Pitchwright.Simulation.Tests;

public sealed class AchievementTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("pitchwright-achievements-").FullName;

    private string BookFile => Path.Combine(_folder, AchievementBook.FileName);

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Every_achievement_has_its_identifier_and_two_texts()
    {
        Begin(new OutsideServices());
        Assert.All(All, achievement =>
        {
            Assert.Equal(achievement, Instance.GetAchievementEnum(Instance.GetAchievementID(achievement)));
            // A text without a space would be a bare key or name rather than a sentence.
            Assert.Contains(' ', Instance.GetAchievementObtainString(achievement));
            Assert.NotEqual(Instance.GetAchievementObtainString(achievement), Instance.GetAchievementWonString(achievement));
        });
        // Unknown input doesn't throw: a strange identifier gives NumAchievements, and a number
        // without an achievement gives that number as text.
        Assert.Equal((NumAchievements, "150"), (Instance.GetAchievementEnum("wine1"), Instance.GetAchievementWonString((Achievement)150)));
        Assert.Equal([ManagerOfTheMonth, EarnNewContract],
            All.Where(achievement => Instance.GetAchievementRewardType(achievement) == AchievementRewardType.None));
    }

    [Fact]
    public void A_first_league_win_pays_once_across_starts_and_careers()
    {
        Begin(OnDisk());
        // Before it is unlocked there is nothing to claim, and trying returns false.
        Assert.Equal((0, false), (Loaded().ToClaimCount, Loaded().Claim(WinLeagueGame)));
        Instance.UnlockAchievement(WinLeagueGame);
        var profile = User;

        // The same profile goes into a new session, so the claim is still open after a restart.
        Begin(OnDisk(), profile);
        Assert.True(Loaded().Claim(WinLeagueGame));
        Assert.False(Loaded().Claim(WinLeagueGame));
        // Claiming the achievement only puts a reward in the list; the 200 coins arrive when that
        // reward is claimed in turn.
        RewardsList.Instance.Claim(RewardsList.Instance.Rewards.Single());
        Assert.Equal(200, User.GetCoinBalance());

        // A new career on the same book knows the achievement as completed, but neither the first
        // check nor a second unlocking makes it claimable again.
        Begin(OnDisk());
        Instance.CheckForCompletedAchievementsOnFirstPlay();
        Instance.UnlockAchievement(WinLeagueGame);
        Assert.Equal((1, false), (Loaded().CompletedCount, Loaded().Claim(WinLeagueGame)));
    }

    [Fact]
    public void Every_second_half_point_pays_and_those_to_claim_stand_first()
    {
        Begin(new OutsideServices());
        User.managerialRating = 45;
        Achievement[] won = [WinEC2, WinEC3, WinAC1, WinE1];
        Array.ForEach([.. won, WinE2, EarnNewContract], Instance.UnlockAchievement);
        var list = Loaded();

        // From 45 the first claim changes nothing to be seen, the second brings 46 and the third
        // leaves it there, so a half point is kept until another completes it. WinE1 then lifts
        // the rating to 48. A refused claim would show as 0.
        Assert.Equal([45, 46, 46, 48], won.Select(achievement => list.Claim(achievement) ? User.managerialRating : 0).ToList());
        // WinE2 is unlocked and unclaimed, so it leads, ahead of those still to be won.
        // EarnNewContract pays nothing and so stands with the claimed ones at the end.
        Assert.Equal([WinE2, MeetTarget], list.Ordered.Take(2));
        Assert.Equal([EarnNewContract, WinE1, WinEC2, WinEC3, WinAC1], list.Ordered.TakeLast(5));
    }

    [Fact]
    public void What_changes_nothing_writes_nothing()
    {
        Begin(OnDisk());
        Instance.UnlockAchievement(GiantKiller);
        Instance.PostToLeaderboard(70);
        // With the file gone, any write would bring it back, so its absence at the end proves that
        // a repeated unlocking and a lower score wrote nothing.
        File.Delete(BookFile);
        Instance.UnlockAchievement(GiantKiller);
        Instance.PostToLeaderboard(60);

        long? best = null;
        Instance.GetBestReputation(score => best = score);
        Assert.Equal((70, false), (best, File.Exists(BookFile)));
    }

    [Fact]
    public void An_unreadable_file_is_set_aside_and_a_refused_write_is_tried_again()
    {
        File.WriteAllText(BookFile, "{ torn");
        Begin(OnDisk());
        Assert.Equal("{ torn", File.ReadAllText(BookFile + ".unreadable"));

        // A folder under the ".new" name makes the write fail. The achievement still counts in the
        // running session.
        Directory.CreateDirectory(BookFile + ".new");
        Instance.UnlockAchievement(GiantKiller);
        Assert.Equal([GiantKiller], Honours.Unlocked);
        Directory.Delete(BookFile + ".new");
        // Unlocking it again changes nothing in memory, but the earlier write is still owed and is
        // now made. The new session after it can read the achievement only from the file.
        Instance.UnlockAchievement(GiantKiller);
        Begin(OnDisk());
        Assert.Equal([GiantKiller], Honours.Unlocked);
    }

    [Fact]
    public void Nothing_is_reported_signed_out_or_at_a_chosen_club_and_a_failure_stops_nothing()
    {
        var fake = new FakeServices();
        Begin(fake.Outside);
        Instance.UnlockAchievement(WinE1);
        Instance.PostToLeaderboard(73);
        (fake.LocalUser, User.playingAnyClubMode) = ("Ada", true);
        Instance.UnlockAchievement(WinE2);
        User.playingAnyClubMode = false;
        Instance.UnlockAchievement(WinE3);
        fake.Fails = true;
        Instance.UnlockAchievement(WinE4);
        // The score gets through although nobody was signed in when it was posted. Of the
        // achievements only WinE3 does: WinE1 came before the sign-in, WinE2 at a chosen club, and
        // on WinE4 the service threw.
        Assert.Equal([("Reputation", 73), ("WinE3", 100)], fake.Reports);
    }

    [Fact]
    public void A_late_answer_counts_only_for_the_profile_that_asked()
    {
        var fake = new FakeServices();
        // One case each of an empty entry, an unknown identifier, an unfinished achievement and a
        // finished one; only the last may count.
        AchievementState?[] states = [null, new("Unknown", true), new("WinE1", false), new("WinE2", true)];
        Begin(fake.Outside);
        Instance.CheckForCompletedAchievementsOnFirstPlay();
        // The user changes between question and answer, so the answer, meant for the former
        // profile, must not mark the new one.
        Begin(fake.Outside);
        fake.AnswerStates!(states);
        Assert.DoesNotContain(true, User.achievementAwardGiven);

        Instance.CheckForCompletedAchievementsOnFirstPlay();
        fake.AnswerStates!(states);
        Assert.Equal([WinE2], All.Where(achievement => User.achievementAwardGiven[(int)achievement]));
    }

    [Fact]
    public void Whoever_declines_three_times_in_a_row_is_not_asked_again()
    {
        var (fake, preferences) = (new FakeServices(), new Preferences());
        // The first refusal is wiped out by the acceptance after it. The next three bring the
        // count to 3, so the last two rounds never reach the service: five requests out of seven.
        foreach (var accepts in (bool[])[false, true, false, false, false, true, true])
        {
            fake.AcceptsSignIn = accepts;
            new Scheduler { Waits = false }.Run(CRAutoInit(fake, preferences));
        }
        Assert.Equal((5, 3), (fake.SignIns, preferences.Get(Stored.ANDROID_LOGIN_REQUEST_NUMBER_PPKEY)));
    }

    /// <summary>
    /// Without a profile the user is a new one, as in a new career.
    /// </summary>
    private static void Begin(OutsideServices outside, QXVUser? profile = null)
    {
        GameSession.Current = new GameSession { Outside = outside };
        DataManager.Instance.CurrentUser = profile ?? new QXVUser();
    }

    private static AchievementList Loaded()
    {
        var list = new AchievementList();
        list.Load();
        return list;
    }

    private OutsideServices OnDisk() => new() { Achievements = new AchievementBook(BookFile) };
}
