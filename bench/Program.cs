namespace Pitchwright.Bench;

/// <summary>What measures the game or plays it without a user, one word each: <c>dotnet run -c Release --project bench -- WORD</c>.</summary>
public static class Program
{
    private static readonly Dictionary<string, Func<string[], int>> Measurements = new()
    {
        ["days"] = DaysBench.Run,
        ["frame"] = FrameBench.Run,
        ["grounds"] = GroundsBench.Run,
        ["career"] = CareerBench.Run,
        ["newgame"] = NewGameBench.Run,
        ["highlights"] = HighlightsBench.Run,
        ["icon"] = IconFile.Run,
        ["inbox"] = InboxBench.Run,
        ["lineups"] = LineUps.Measure,
        ["list"] = ListBench.Run,
        ["press"] = PressBench.Run,
        ["play"] = PlayRun.Run,
        ["records"] = RecordsBench.Run,
        ["mail"] = MailRun.Run,
        ["match"] = MatchBench.Run,
        ["matchday"] = MatchDayBench.Run,
        ["memory"] = MemoryBench.Run,
        ["cloud"] = CloudBench.Run,
        ["coins"] = CoinsRun.Run,
        ["rewards"] = RewardsBench.Run,
        ["save"] = SaveBench.Run,
        ["calendar"] = CalendarBench.Run,
        ["contracts"] = ContractsBench.Run,
        ["season"] = SeasonRun.Run,
        ["stadium"] = StadiumBench.Run,
        ["staff"] = StaffMarketBench.Run,
        ["transfers"] = TransfersBench.Run,
        ["tour"] = Tour.Run,
        ["table"] = TableBench.Run,
        ["hub"] = HubBench.Run,
        ["talks"] = TalksBench.Run,
        ["voices"] = VoicesRun.Run,
        ["world"] = WorldFigures.Run,
        ["why"] = WhyRun.Run,
    };

    public static int Main(string[] args)
    {
        if (args.Length > 0 && Measurements.TryGetValue(args[0], out var measure))
            return measure(args[1..]);

        Console.Error.WriteLine("Say what to measure: " + string.Join(", ", Measurements.Keys.Order()));
        return 2;
    }
}
