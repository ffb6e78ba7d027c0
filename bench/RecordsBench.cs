using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long it takes to read a whole world of people and clubs from memory. The goal is 300 ms.</summary>
internal static class RecordsBench
{
    private const int Goal = 300;

    public static int Run(string[] args)
    {
        GameSession.Current = new GameSession(rng: new Rng(1));
        var players = RecordFile.Write(Enumerable.Range(0, 20_000).Select(NewPlayer));
        var staff = RecordFile.Write(Enumerable.Range(0, 8_000).Select(NewStaff));
        var clubs = RecordFile.Write(Enumerable.Range(0, 830)
            .Select(i => new Club { ClubID = i, ClubName = $"Club {i}", Color1 = "FF6A00", Color2 = "0072FF" }));

        var times = new List<double>();
        for (var run = 0; run < 5; run++)
        {
            var clock = Stopwatch.StartNew();
            RecordFile.Read<Staff>(staff, "staff", DataManager.SAVE_VERSION);
            RecordFile.Read<Club>(clubs, "clubs", DataManager.SAVE_VERSION);
            RecordFile.Read<Player>(players, "players", DataManager.SAVE_VERSION);
            times.Add(clock.Elapsed.TotalMilliseconds);
        }

        Console.WriteLine(
            $"{players.Length + staff.Length + clubs.Length:N0} bytes: first {times[0]:F0} ms, then {times.Skip(1).Average():F0} ms (goal {Goal})");
        return times[0] <= Goal ? 0 : 1;
    }

    private static Player NewPlayer(int i)
    {
        var player = new Player
        {
            _pID = (short)i,
            PlayerName = $"A.Player{i}",
            Nationality = "English",
            ClubID = i % 830,
            PreferredPlaystyle = PlayStyle.Direct,
        };
        player.DateOfBirth = StoredDate.Write(new DateTime(1985, 1, 1).AddDays(i % 6000));
        player.SetContract(new DateTime(2018, 1, 1).AddDays(i % 365), new DateTime(2020 + i % 4, 6, 30));
        return player;
    }

    private static Staff NewStaff(int i) => new()
    {
        StaffID = (short)i,
        Name = $"B.Staff{i}",
        Nationality = "Scottish",
        DateOfBirth = StoredDate.Write(new DateTime(1955, 1, 1).AddDays(i)),
        ContractStart = "6/7/2018",
    };
}
