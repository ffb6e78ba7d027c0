/*
 * Plays four seasons in which a RandomListener answers what comes up: twice the same one, once as
 * manager and once without coins. TimeRules then measures the message rules on a played season.
 * Whatever fails is reported through Log.Error, and the handler in Run counts those entries, so
 * faults found by the game and by the bench end in the same exit code. With the card option only
 * TimeCard runs, which times frames and sets no goal.
 */
using System.Diagnostics;
using Pitchwright.Simulation.Tests;
using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Bench;

/// <summary>Seasons in which everybody is answered at random, and what the message rules cost. With <c>--card 1</c>, a frame of the card.</summary>
internal static class TalksBench
{
    public static int Run(string[] args)
    {
        var options = new Options(args);
        if (options.Get("card", 0) == 1)
            return TimeCard();

        var (seed, club) = ((ulong)options.Get("seed", 1), options.Get("club", 43));
        var faults = 0;
        // Added before the first career, so that errors logged in any of them are counted.
        Log.Written += (level, _) => faults += level == LogLevel.Error ? 1 : 0;
        var first = Play(seed, club, asManager: false, isBroke: false);
        // The same arguments again: the events heard must match the first run one by one and in
        // order.
        var again = Play(seed, club, asManager: false, isBroke: false);
        Play(seed, club, asManager: true, isBroke: false);
        Play(seed + 1, club, asManager: false, isBroke: true);
        TimeRules(seed, club);
        if (!first.Heard.SequenceEqual(again.Heard))
            Log.Error("The same seed has brought other events.");
        Console.WriteLine($"faults {faults}");
        return faults == 0 ? 0 : 1;
    }

    private static RandomListener Play(ulong seed, int club, bool asManager, bool isBroke)
    {
        // The listener has the same seed as the career, so that its answers can be repeated along
        // with the events.
        var listener = new RandomListener(seed) { KeepsJob = true };
        InCareer(seed, club, asManager, career =>
        {
            // Runs at each stop of the career. The coins go first, so that a broke user has none
            // when the answers are given.
            career.AtStop = () =>
            {
                if (isBroke)
                    User.SpendCoins(User.GetCoinBalance());
                listener.HearEverybody();
                UnseenCareer.DropWhatWaits();
            };
            career.PlaySeason();
            // Read before the last stop, so that answers given there do not change it. Without a
            // club the comparison is false.
            var keptJob = MyClub?.ClubID == club;
            // One more stop hears what is still waiting at the end of the season.
            career.AtStop();

            var types = listener.Heard.ConvertAll(heard => heard.Type);
            var bonuses = types.Count(type => type == ManagerRequestsBonus);
            // The three verdicts are forms of one review, so together they may come only once.
            var reviews = types.Count(type => type is BoardProgressConcernsDec or BoardProgressSatisfiedDec or BoardProgressPleasedDec);
            Console.WriteLine($"manager {asManager} broke {isBroke} events {types.Count} kinds {types.Distinct().Count()}"
                + $" place {DataManager.Instance.GetClub(club)!._leagueRank} kept_job {keptJob} bonuses {bonuses} reviews {reviews}");
            if (!keptJob)
                Console.WriteLine("  last heard: " + string.Join(", ", listener.Heard.TakeLast(6).Select(heard => $"{heard.Day:yyyy-MM-dd} {heard.Type}")));
            // Asked only of a career that kept its club, since one that ended early may have
            // missed December.
            if (keptJob && (bonuses, reviews) != (1, 1))
                Log.Error("The bonus and the review of December come once each.");
        });
        return listener;
    }

    /// <summary>Asks the rules again for the days and matches of a season that has been played.</summary>
    private static void TimeRules(ulong seed, int clubID) => InCareer(seed, clubID, asManager: false, career =>
    {
        career.PlayUntil(new DateTime(2020, 3, 1));
        var club = MyClub!;
        var matches = FixtureManager.Instance.GetLastXFixturesForClub(clubID, 30);
        // The second argument turns points into a sign: 3 gives 1, 1 gives 0 and 0 gives -1. The
        // matches are asked before the loop below moves the date.
        var afterMatch = matches.Average(match => Time(() => club.CheckForPostMatchMessages(match, Math.Sign(match.GetPoints(club) - 1), 0)));
        var daily = Enumerable.Range(0, 365).Average(day =>
        {
            // The date is set outside the clock, so that only the rules are timed.
            DateManager.Instance.SetDate(DateManager.GetGameStartDate().AddDays(day));
            return Time(() => CheckDay(club));
        });
        Console.WriteLine($"day_ms {daily:0.000}\nafter_match_ms {afterMatch:0.000}");
    });

    private static void CheckDay(Club club)
    {
        // Mondays carry two more checks. The printed mean spreads their cost over all 365 days.
        club.CheckDailyMessage();
        if (Today.DayOfWeek != DayOfWeek.Monday)
            return;
        club.CheckForBiWeeklyFeedbackMessages(GameController.IsTransferWindowOpen());
        club.CheckTrainingFocus(FixtureManager.Instance.GetNextFixtureForClub(club));
    }

    private static int TimeCard()
    {
        using var window = new GameWindow("Talks", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        // The card speaks for a club, so the career comes before the scene and its messages.
        QuickCareer.Begin(43);
        var card = stage.Scenes.Open(new CardScene()).Panels.GetTickerTapePopUp()!;
        var times = new List<double>();
        for (var sentence = 0; sentence < 5; sentence++)
        {
            // Clearing leaves the new message as the only one for the card to show.
            TickerTapeList.Instance.ClearAllMessages();
            TickerTapeList.Instance.NewMessage(MyClub!, BoardIntroductionadvice, null, null, 0);
            Frames(1);
            card.BringIn();
            // Only these 120 frames are counted, 600 over five sentences. The 20 after the
            // dismissal let the card leave before the next.
            times.AddRange(Frames(120));
            card.DismissThisPanel();
            Frames(20);
        }
        Console.WriteLine($"talking_frame_ms {times.Order().ElementAt(times.Count / 2):0.00}");
        return 0;

        // The list is built at once; a query left unread would draw nothing, and the bare calls of
        // Frames above rely on the drawing.
        List<double> Frames(int count) => [.. Enumerable.Range(0, count).Select(_ => Time(() =>
        {
            window.Frame(stage, 1 / 60f);
            window.Finish();
        }))];
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void InCareer(ulong seed, int club, bool asManager, Action<UnseenCareer> play)
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-talks-");
        var career = new UnseenCareer(folder.FullName, seed, club);
        if (asManager)
        {
            // A board measures its manager against its squad: a beginner at a great club is sacked whatever his results.
            User.UpgradeToLevel(CoachingBadges.Highest);
            // The role is changed after the badges have been raised and before the first day is
            // played.
            GameController.Instance!.ToggleManagerRole();
        }
        play(career);
        // The career may still be writing to the folder, so that has to end before it is deleted.
        career.Careers.FinishSaving();
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Holds the ticker tape pop-up alone, so that a frame measures the card and no other panel.
    /// </summary>
    private sealed class CardScene : PanelScene
    {
        protected override IEnumerable<PanelGroup> MakeGroups() => [SharedPopUps.Alone(new TickerTapePopUp())];
    }
}
