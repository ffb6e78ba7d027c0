namespace Pitchwright.World;

/// <summary>Turns the lists of clubs into clubs with grounds, fans, buildings and money to match their place.</summary>
public sealed class ClubMaker(List<CountryList> countries, Rng rng)
{
    /// <summary>Falls fast behind the few giants, then evenly.</summary>
    private const float RatingCurve = 0.85f;

    private static readonly int[] s_kitStyles = [1, 1, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 4, 4, 4, 5, 6, 7, 7];

    /// <summary>How many clubs out of a hundred have that financial health, and the balance that goes with it in parts of the club's threshold.</summary>
    private static readonly (int Share, float From, float To)[] s_wealth =
        [(4, 3.1f, 3.8f), (17, 1.6f, 2.9f), (58, -1.2f, 1.4f), (16, -2.8f, -1.6f), (5, -3.6f, -3.1f)];

    /// <summary>The same for the clubs that would take a beginner: few of them are in the red.</summary>
    private static readonly (int Share, float From, float To)[] s_beginnersWealth =
        [(4, 3.1f, 3.8f), (17, 1.6f, 2.9f), (65, 0.1f, 1.4f), (7, -1.2f, -0.1f), (5, -2.8f, -1.6f), (2, -3.6f, -3.1f)];

    private readonly HashSet<int> _ids =
    [
        .. countries.SelectMany(list => list.Tiers).SelectMany(tier => tier.Clubs).Select(line => line.Id).OfType<int>(),
        ClubIds.FreeAgents,
    ];
    private int _lastId;

    public List<ClubPlan> MakeAll() => [.. countries.SelectMany(MakeCountry)];

    /// <summary>Boards expect of a club the place that its squad has in its league.</summary>
    public static void SetExpectations(IEnumerable<Club> clubs)
    {
        foreach (var league in clubs.GroupBy(club => (club.Country, club.Tier)))
        {
            var rank = 0;
            foreach (var club in league.OrderByDescending(club => club.GetClubRating()).ThenByDescending(club => club.Fanbase))
                club.ExpectedRank = ++rank;
        }
    }

    private IEnumerable<ClubPlan> MakeCountry(CountryList list)
    {
        var grounds = list.DrawGrounds(rng);
        float best = list.Tiers[0].Rating.First, weakest = list.Tiers.Min(tier => tier.Rating.Last);
        foreach (var tier in list.Tiers)
        {
            var lastSeason = DrawLastSeason(tier.Clubs.Count);
            for (var i = 0; i < tier.Clubs.Count; i++)
            {
                var place = tier.Clubs.Count == 1 ? 0 : i / (tier.Clubs.Count - 1f);
                var rating = tier.Rating.First - (tier.Rating.First - tier.Rating.Last) * MathF.Pow(place, RatingCurve);
                var club = MakeClub(tier.Clubs[i], rating, FansAt(tier, place), tier.Tier);
                club.Country = list.Country;
                club.Ground = grounds.Dequeue();
                club._lastSeasonRank = club._oldRank = lastSeason[i];
                var wealth = (rating - weakest) / (best - weakest);
                yield return new ClubPlan(club, list, rating, (int)(list.Home.Highest - (list.Home.Highest - list.Home.Lowest) * wealth));
            }
        }
    }

    private Club MakeClub(ClubLine line, float rating, int fans, int tier)
    {
        var (first, second) = Palette.Find(line.Colours ?? Palette.Draw(rng));
        var club = new Club
        {
            ClubID = line.Id ?? DrawId(),
            ClubName = line.Name,
            Tier = tier,
            LastTier = tier,
            Fanbase = fans,
            BoardStyle = rng.Range(1, 6),
            PlayingStyle = (PlayStyle)rng.Range(1, 5),
            StadiumLevel = StadiumFor(fans),
            FacilitiesLevel = Level(rating),
            TrainingLevel = Level(rating),
            YouthLevel = Level(rating),
            FitnessLevel = Level(rating),
            MedicalLevel = Level(rating),
            KitStyle = rng.Pick(s_kitStyles),
            Color1 = first,
            Color2 = second,
        };

        // The two are raised in turn, the training ground first.
        club.YouthLevel = Math.Clamp(club.YouthLevel, club.TrainingLevel - 1, club.TrainingLevel);
        SetMoney(club, MathF.Round(rating) <= Balance.BeginnersClub ? s_beginnersWealth : s_wealth);
        return club;
    }

    private int DrawId()
    {
        while (!_ids.Add(++_lastId))
        {
        }

        return _lastId;
    }

    /// <summary>Each club fills a constant part of the next larger club's stands, give or take a few.</summary>
    private int FansAt(TierList tier, float place)
    {
        var thousands = tier.Fans.First * MathF.Pow((float)tier.Fans.Last / tier.Fans.First, MathF.Pow(place, 0.9f)) * rng.Range(0.95f, 1.05f);
        return Math.Clamp((int)thousands, 50, Club.maxFanbase / 1000) * 1000;
    }

    /// <summary>The smallest stadium that holds nearly everybody who wants to come.</summary>
    private int StadiumFor(int fans)
    {
        var visitors = fans * 0.0225f * rng.Range(0.75f, 1.1f);
        return Enumerable.Range(1, 30).First(level => level == 30 || Club.GetCapacity(level) >= visitors);
    }

    private int Level(float rating) => Math.Clamp((int)MathF.Round((rating - 50) / 6.5f + rng.Range(-0.6f, 0.7f)), 1, 6);

    private void SetMoney(Club club, (int Share, float From, float To)[] wealth)
    {
        var finances = club._financeController;
        finances.Initialise(club);
        var draw = rng.Range(0, wealth.Sum(row => row.Share));
        var row = wealth.First(row => (draw -= row.Share) < 0);
        finances.Balance = (int)(finances.GetThreshold() * rng.Range(row.From, row.To)) / 1000 * 1000;
        finances.FinancialHealth = finances.GetCurrentFinancialHealth();
    }

    /// <summary>Last season's places: much like the order of strength, with a surprise here and there.</summary>
    private int[] DrawLastSeason(int clubs)
    {
        var ranks = new int[clubs];
        var order = Enumerable.Range(0, clubs).OrderBy(i => i + clubs * rng.Range(-0.13f, 0.13f)).ToList();
        for (var rank = 0; rank < clubs; rank++)
            ranks[order[rank]] = rank + 1;
        return ranks;
    }
}
