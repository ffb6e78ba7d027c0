namespace Pitchwright.Simulation;

/// <summary>A club that would come for the one extra friendly before the season, and its price in coins.</summary>
public sealed record FriendlyOffer(Club Club, int Price)
{
    /// <summary>By fans; the bounds themselves belong to no band.</summary>
    private static readonly (int Above, int Below, int Price)[] s_bands =
        [(3_500_000, int.MaxValue, 5000), (2_500_000, 3_500_000, 3000), (1_000_000, 2_500_000, 0)];

    public static DateTime Date => FixtureGenerator.GetGameDateFromTargetDate(new(0, DayOfWeek.Saturday, 1));

    /// <summary>A top-division club gets the biggest names for nothing. Below it, each band fills a third of the slots and what those before it left.</summary>
    public static List<FriendlyOffer> Draw(Club host, int slots)
    {
        var others = DataManager.Instance.Clubs.Where(club => club != host).ToList();
        if (host.GetTier() == 1)
            return [.. others.OrderByDescending(club => club.Fanbase).Take(slots).Select(club => new FriendlyOffer(club, 0))];

        List<FriendlyOffer> offers = [];
        foreach (var (index, band) in s_bands.Index())
        {
            var clubs = others.FindAll(club => club.Fanbase > band.Above && club.Fanbase < band.Below);
            Dice.Shuffle(clubs);
            offers.AddRange(clubs.Take((index + 1) * (slots / s_bands.Length) - offers.Count).Select(club => new FriendlyOffer(club, band.Price)));
        }

        return offers;
    }

    /// <summary>False if the coins don't suffice, which the user is told.</summary>
    public bool Book(Club host)
    {
        if (Price != 0 && !User.SpendCoins(Price))
        {
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
            return false;
        }

        FixtureManager.Instance.AddFixture(new Fixture { _compID = CompetitionId.Friendly, _matchDate = Date, _round = 0 }.SetPairing(host, Club));
        return true;
    }
}
