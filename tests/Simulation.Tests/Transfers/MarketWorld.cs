namespace Pitchwright.Simulation.Tests;

/// <summary>The small world with two more clubs and money to spend, in July.</summary>
internal sealed class MarketWorld
{
    public MarketWorld()
    {
        (Third, Fourth) = (Small.AddClub(3, 22), Small.AddClub(4, 22));
        Third.Initialise(false);
        Fourth.Initialise(false);
        DateManager.Instance.SetDate(new DateTime(2019, 7, 2));
        foreach (var club in DataManager.Instance.Clubs)
        {
            club._financeController.TransferBudget = 10_000_000;
            foreach (var player in club._squadController.GetPlayers())
            {
                player.SetSquadStatus(SquadStatus.Reserves);
                player.UpdateValue();
            }
        }
    }

    public SmallWorld Small { get; } = new();

    public Club Mine => Small.Mine;

    public Club Other => Small.Other;

    public Club Third { get; }

    public Club Fourth { get; }

    public static TransferMarket Market => TransferMarket.Instance;

    public static StaffTransferMarket StaffMarket => StaffTransferMarket.Instance;

    public static IEnumerable<Mail> MailsOf(Mail.MailType type) => MailManager.Instance.AllMail.Where(mail => mail._mailType == type);

    public static void PassDays(int days)
    {
        for (var day = 0; day < days; day++)
        {
            DateManager.Instance.SetDate(Today.AddDays(1));
            Market.DailyUpdate();
            StaffMarket.DailyUpdate();
        }
    }

    /// <summary>Works the first matching day of a cycle, without any club's planning.</summary>
    public static void Match()
    {
        while (Market.SearchDay != TransferMarket.PlanningDay)
            Market.OutOfTransferWindowUpdate();
        Market.TransferWindowUpdate();
    }

    /// <summary>Nobody in the small world plays behind the forwards, so a search for one finds only whom a test has made.</summary>
    public static PlayerSearchRequest Search(Club club, PlayingPosition position = PlayingPosition.CAM, int maxPrice = 10_000_000, int min = 55,
        int target = 75)
    {
        var request = new PlayerSearchRequest(club, position, PlayingPosition.WF, TransferPrio.Reserve, min, target, maxPrice);
        club._squadController.SetActiveSearch(request);
        Market.AddSearchRequest(request);
        return request;
    }

    public static PlayerSearchRequest Offer(Player player, Club club, int wage, int maxPrice = 10_000_000)
    {
        var request = Search(club, maxPrice: maxPrice);
        Market.MakeOffer(player, new PlayerTransferOffer(club, wage, request));
        return request;
    }

    public Player FreeAgent(float rating = 60) => Small.AddPlayer(ClubIds.FreeAgents, PlayingPosition.CAM, rating);

    /// <summary>Somebody who has been at the club for two years.</summary>
    public Player PlayerOf(Club club, float rating = 60, int age = 25, int until = 2022)
    {
        var player = Small.AddTo(club, PlayingPosition.CAM, rating, age);
        player.EndContractIn(until);
        player.ClearTransferState();
        player.SetSquadStatus(SquadStatus.Reserves);
        player.UpdateValue();
        Market.ClearTransferHistory();
        TickerTapeList.Instance.ClearAllMessages();
        return player;
    }
}
