using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long an automatic line-up takes, over squads of 25 with everybody's skills drawn anew.</summary>
internal static class LineUps
{
    private const int Clubs = 100;
    private const int Rounds = 200;
    private const int SquadSize = 25;

    public static int Measure(string[] args)
    {
        var session = GameSession.Current = new GameSession(rng: new Rng(1));
        for (var id = 1; id <= Clubs; id++)
            session.DataManager.AddClub(CreateClub(session, id));
        session.DataManager.InitialiseClubs(false);

        for (var round = 0; round < Rounds; round++)
            SelectAll(session);
        var watch = Stopwatch.StartNew();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var round = 0; round < Rounds; round++)
            SelectAll(session);

        const int count = Clubs * Rounds;
        Console.WriteLine($"{watch.Elapsed.TotalMicroseconds / count:F1} µs and {(GC.GetAllocatedBytesForCurrentThread() - before) / count} bytes a line-up");
        return 0;
    }

    private static void SelectAll(GameSession session)
    {
        foreach (var club in session.DataManager.Clubs)
            club._squadController.AutoSelectSquad();
    }

    private static Club CreateClub(GameSession session, int id)
    {
        for (var i = 0; i < SquadSize; i++)
        {
            session.DataManager.AddPlayer(new Player
            {
                _pID = (short)(id * SquadSize + i),
                ClubID = id,
                Position = i < 3 ? PlayingPosition.GK : (PlayingPosition)(1 + i % 8),
                Overall = 60,
                Goalkeeping = i < 3 ? 60 : 10,
                Defending = Skill(),
                Midfielding = Skill(),
                Attacking = Skill(),
                Finishing = Skill(),
                Fitness = 90,
                Morale = 60,
                DateOfBirth = "3/4/1995",
                ContractStart = "7/1/2018",
                ContractEnd = "06/30/2022",
            });
        }

        return new Club { ClubID = id, Tier = 1, StadiumLevel = 1 };

        float Skill() => session.Rng.Range(45f, 75f);
    }
}
