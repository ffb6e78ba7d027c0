using System.Diagnostics;
using System.Globalization;

namespace Pitchwright.Bench;

/// <summary>Plays an unseen league match between two made-up squads again and again and prints what it comes to on average.</summary>
internal static class MatchBench
{
    private const int WarmUp = 300;

    public static int Run(string[] args)
    {
        var options = new Options(args);
        var home = options.Get("home", 70);
        var away = options.Get("away", 70);
        var count = options.Get("count", 5000);
        var session = GameSession.Current = new GameSession(rng: new Rng((ulong)options.Get("seed", 1)));
        var engine = new MatchEngine(session);

        var squads = new[] { new MadeUpSquad(home), new MadeUpSquad(away) };
        for (var i = 0; i < WarmUp; i++)
            engine.Rehearse(squads[0].GetReady(), squads[1].GetReady());

        var sides = new[] { new Totals(), new Totals() };
        var (homeWins, draws) = (0, 0);
        var ticks = 0L;
        for (var i = 0; i < count; i++)
        {
            var (ours, theirs) = (squads[0].GetReady(), squads[1].GetReady());
            var start = Stopwatch.GetTimestamp();
            engine.Rehearse(ours, theirs);
            ticks += Stopwatch.GetTimestamp() - start;
            sides[0].Add(ours);
            sides[1].Add(theirs);
            homeWins += engine._hGoals > engine._aGoals ? 1 : 0;
            draws += engine._hGoals == engine._aGoals ? 1 : 0;
        }

        sides[0].Print("home_", count);
        sides[1].Print("away_", count);
        Print("home_win_percent", 100.0 * homeWins / count);
        Print("draw_percent", 100.0 * draws / count);
        Print("away_win_percent", 100.0 * (count - homeWins - draws) / count);
        Print("ms_a_match", 1000.0 * ticks / Stopwatch.Frequency / count);
        return 0;
    }

    private static void Print(string name, double value) =>
        Console.WriteLine(name + " " + value.ToString("0.###", CultureInfo.InvariantCulture));

    private sealed class Totals
    {
        private readonly MatchStats _sum = new();
        private int _injuries;

        public void Add(MatchSquad squad)
        {
            var match = squad._stats;
            _sum._goals += match._goals;
            _sum._shotsOnTarget += match._shotsOnTarget;
            _sum._shotsOffTarget += match._shotsOffTarget;
            _sum._successfulPasses += match._successfulPasses;
            _sum._failedPasses += match._failedPasses;
            _sum._foulsMade += match._foulsMade;
            _sum._yellowCards += match._yellowCards;
            _sum._redCards += match._redCards;
            _injuries += squad._injuries - MadeUpSquad.InjuriesBefore;
        }

        public void Print(string side, int matches)
        {
            var passes = _sum._successfulPasses + _sum._failedPasses;
            foreach (var (name, value) in new (string, double)[]
            {
                ("goals", _sum._goals), ("shots", _sum._shotsOnTarget + _sum._shotsOffTarget), ("on_target", _sum._shotsOnTarget),
                ("passes", _sum._successfulPasses), ("pass_percent", 100.0 * matches * _sum._successfulPasses / passes), ("fouls", _sum._foulsMade),
                ("yellows", _sum._yellowCards), ("reds", _sum._redCards), ("injuries", _injuries),
            })
                MatchBench.Print(side + name, value / matches);
        }
    }
}
