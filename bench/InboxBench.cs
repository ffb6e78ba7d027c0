using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long a full inbox, another mail, the squad report and a tab of the finances take from the click to their picture.</summary>
public static class InboxBench
{
    private const int Times = 9;
    private const int Mails = 200;

    public static int Run(string[] arguments)
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-bench-").FullName;
        using var window = new GameWindow("Inbox", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        GameBench.WarmUpIn(window, stage);
        RewardsBench.OpenHub(stage, GameStart.Open(stage, folder));
        DateManager.Instance.SetDate(GameController.GetSummerTransferWindowStartDate());
        var mails = FillInbox();
        SellEverything(MyClub!._financeController);

        Measure($"an inbox of {Mails}", _ => Screens.Show(ScreenID.Options), _ => Screens.Show(ScreenID.Inbox));
        Measure("another mail", i => Screens.ShowMail(mails[^1]), i => Screens.ShowMail(mails[^(i + 2)]));
        Measure("the squad report", _ => Screens.Show(ScreenID.Options), _ => Screens.Show(ScreenID.SquadReport));
        foreach (var tab in (ScreenID[])[ScreenID.Accounts, ScreenID.Budgets, ScreenID.MatchDayIncome, ScreenID.Sponsors, ScreenID.Advertising])
            Measure($"the tab {tab}", _ => Screens.Show(ScreenID.Finances), _ => Screens.Show(tab));
        Directory.Delete(folder, recursive: true);
        return 0;

        void Measure(string name, Action<int> prepare, Action<int> open)
        {
            var (work, whole) = (new double[Times], new double[Times]);
            for (var i = 0; i < Times; i++)
            {
                prepare(i);
                stage.Run(60);
                window.Frame(stage, 1 / 60f);
                window.Finish();
                var start = Stopwatch.GetTimestamp();
                open(i);
                stage.EnsureLayout();
                work[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                window.Frame(stage, 1 / 60f);
                window.Finish();
                whole[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                stage.Run(60);
            }

            Console.WriteLine($"{name}: {whole.Skip(1).Min():0.0} ms at best, {work.Skip(1).Min():0.0} of them before drawing (the first time {whole[0]:0.0})");
        }
    }

    private static List<Mail> FillInbox()
    {
        var (players, clubs) = (MyClub!._squadController.GetPlayers(), DataManager.Instance.Clubs.Where(club => club != MyClub && !club.IsDummy()).ToList());
        return
        [
            .. Enumerable.Range(0, Mails).Select(i => MailManager.Instance.AddMail(Mail.MailType.TransferOfferReceived1,
                Mail.GetManagerAtClubAddressLine(clubs[i]), expiry: 14, player: players[i % players.Count], club: clubs[i], value1: 2_000_000)),
        ];
    }

    private static void SellEverything(FinanceController books)
    {
        for (var type = SponsorshipType.Kit; type < SponsorshipType.max; type++)
            books.UpdateSponsorship(type, (int)type, Today.Year + 2, 100);
        for (var board = 0; board < 10; board++)
            books.UpdateStadiumAdvertiser(10 + board, 100);
    }
}
