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

        for (var i = 0; i < WarmUp; i++)
            engine.Rehearse(MakeSquad(home, session.Rng), MakeSquad(away, session.Rng));

        var sides = new[] { new Totals(), new Totals() };
        var (homeWins, draws) = (0, 0);
        var ticks = 0L;
        for (var i = 0; i < count; i++)
        {
            var squads = new[] { MakeSquad(home, session.Rng), MakeSquad(away, session.Rng) };
            var start = Stopwatch.GetTimestamp();
            engine.Rehearse(squads[0], squads[1]);
            ticks += Stopwatch.GetTimestamp() - start;
            sides[0].Add(squads[0]);
            sides[1].Add(squads[1]);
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

    /// <summary>Eleven and a bench of seven for 4-4-2, each as good in his place as the rating says.</summary>
    private static MatchSquad MakeSquad(int rating, Rng rng)
    {
        var squad = new MatchSquad
        {
            _manager = MakeStaff(StaffType.Manager, rating),
            _assManager = MakeStaff(StaffType.AssistantManager, rating),
            _coach = MakeStaff(StaffType.Coach, rating),
            _formation = FormationID._442,
            _playStyle = PlayStyle.Possession,
            _defenseTactic = DefensiveTactic.Balanced,
            _mentality = Mentality.Balanced,
            gamePlan = GamePlan.Normal,
            _initialised = true,
            _injuries = 4,
        };
        for (var i = 0; i < MatchSquad.Size; i++)
            squad._activePlayers[i] = MakePlayer(squad, FormationManager.GetRoleForPos(squad._formation, i), rating, rng);
        foreach (var slot in new[] { 0, 1, 3, 5, 7, 9, 10 })
            squad._reserves.Add(MakePlayer(squad, FormationManager.GetRoleForPos(squad._formation, slot), rating, rng));
        squad.UpdateActivePlayers();
        foreach (var player in squad._activePlayers)
            player!._lastMatchStats._startTime = 0;
        return squad;
    }

    private static Staff MakeStaff(StaffType role, int rating) => new()
    {
        ClubID = ClubIds.FreeAgents,
        Position = role,
        Rating = rating,
        PreferredFormation = FormationID._442,
        PreferredPlaystyle = PlayStyle.Possession,
    };

    private static Player MakePlayer(MatchSquad squad, PlayingPosition position, int rating, Rng rng)
    {
        var player = new Player
        {
            Position = position,
            Overall = rating,
            Aggression = rng.Range(20, 100),
            PreferredPlaystyle = (PlayStyle)rng.Range(1, 5),
            Morale = rng.Range(70, 81),
            Fitness = 100,
            DateOfBirth = $"1/1/{rng.Range(1986, 2001)}",
            _squadRef = squad,
        };
        ShapeByRole(player, rating, rng);
        var scale = (rating - 2) / (player.GetRatingForPosition(position) - 2);
        player.Goalkeeping *= scale;
        player.Defending *= scale;
        player.Midfielding *= scale;
        player.Attacking *= scale;
        player.Finishing *= scale;
        player.UpdateMatchModifiers();
        return player;
    }

    private static void ShapeByRole(Player player, float rating, Rng rng)
    {
        var best = rng.Range(rating - 2, rating + 6);
        player.Goalkeeping = rng.Range(15f, 35f);
        switch (player.GetRole())
        {
            case PlayerRole.GoalKeeper:
                player.Goalkeeping = rng.Range(rating - 6, rating + 5);
                player.Defending = rng.Range(15f, 35f);
                player.Midfielding = rng.Range(15f, 35f);
                player.Attacking = rng.Range(15f, 35f);
                player.Finishing = rng.Range(15f, 35f);
                break;
            case PlayerRole.Defender:
                player.Defending = best;
                player.Midfielding = rng.Range(0.4f * best, best - 1);
                player.Attacking = rng.Range(0.4f * best, best - 5);
                player.Finishing = rng.Range(0.4f * best, best - 5);
                break;
            case PlayerRole.Midfielder:
                player.Midfielding = best;
                player.Defending = rng.Range(0.3f * best, best - 1);
                player.Attacking = rng.Range(0.3f * best, best - 1);
                player.Finishing = rng.Range(player.Attacking - 5, MathF.Min(player.Attacking + 5, best - 1));
                break;
            default:
                player.Attacking = best;
                player.Finishing = rng.Range(rating - 2, rating + 6);
                var forward = (player.Attacking + player.Finishing) / 2;
                player.Defending = rng.Range(0.4f * forward, forward - 5);
                player.Midfielding = rng.Range(0.4f * forward, forward - 1);
                break;
        }
    }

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
            _injuries += squad._injuries - 4;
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
