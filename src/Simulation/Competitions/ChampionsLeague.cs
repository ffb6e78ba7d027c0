using static Pitchwright.Simulation.Country;
using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>The top continental cup: two qualifying rounds, eight groups, three knockout rounds and a final.</summary>
public sealed class ChampionsLeague() : ContinentalCup(CompetitionId.ChampionsLeague)
{
    private const int PotSize = 8;

    /// <summary>Countries without leagues whose champions play from the first qualifying round on.</summary>
    private static readonly Country[] s_earlyChampions = [Wales, ROI, Greece, Austria, Serbia, Romania, Denmark];

    private static readonly Country[] s_champions = [Poland, Croatia, Czech_Republic, Sweden, Switzerland, .. s_earlyChampions];

    private static readonly (Country Country, int Rank)[] s_firstQualifiers = [(Scotland, 1), (Portugal, 2), (Netherlands, 2)];
    private static readonly (Country Country, int Rank)[] s_secondQualifiers = [(France, 3), (Netherlands, 1), (Turkey, 2)];

    private static readonly (Country Country, int Places)[] s_groupPlaces =
        [(England, 4), (France, 2), (Germany, 4), (Italy, 4), (Spain, 4), (Russia, 2), (Turkey, 1), (Portugal, 1), (Belgium, 1), (Ukraine, 1)];

    /// <summary>What each winner of a knockout round gets, by round.</summary>
    private static readonly Dictionary<int, int> s_tiePrizes = new() { [4] = 3_000_000, [5] = 4_000_000, [6] = 5_000_000 };

    public override string _displayNameShort => "CL";

    protected override string[] RoundTerms { get; } =
    [
        ScriptTerms.Qualifying_Round_1, ScriptTerms.Qualifying_Round_2, ScriptTerms.StageGroups,
        ScriptTerms.LastSixteen, ScriptTerms.Quarter_Final, ScriptTerms.Semi_Final, ScriptTerms.Final,
    ];

    protected override int GroupRound => 3;

    protected override int GroupCount => 8;

    private static Club? Holder => DataManager.Instance.GetClub(User.champsWinner);

    private static Club? SecondCupHolder => DataManager.Instance.GetClub(User.uefaWinner);

    /// <summary>Draws the first qualifying round of a new season.</summary>
    public void Initialise() => DrawQualifying(1, [], s_firstQualifiers, s_earlyChampions, alreadyIn: []);

    protected override void RoundDecided(int round)
    {
        switch (round)
        {
            case 1:
                DrawQualifying(2, GetTies(1).ConvertAll(t => t.GetWinnerOnAwayGoals()!), s_secondQualifiers, s_champions, GetClubs(1));
                break;
            case 2:
                DrawGroupStage();
                break;
            case 3:
                EndGroupStage();
                break;
            default:
                Pay(DrawWinnersOf(round), s_tiePrizes[round]);
                break;
        }
    }

    protected override void PayGroupMatch(Fixture fixture)
    {
        if (fixture.GetWinner() is { } winner)
            Pay([winner], 1_000_000);
        else
            Pay([fixture._homeTeam!, fixture._awayTeam!], 500_000);
    }

    protected override void FinalDecided(Fixture final)
    {
        if (final.GetWinner() is not { } winner || final.GetLoser() is not { } loser)
            throw new InvalidDataException($"Cup has no winner: {_compID}");

        User.champsWinner = winner.ClubID;
        Pay([winner], 10_500_000);
        Pay([loser], 6_500_000);
        CupHonours.ReportContinentalFinal(final, Reward.RewardType.WinChampionsLeague, AchievementManager.Achievement.WinChampionsLeague);
    }

    /// <summary>Fills a qualifying round with places of big countries and champions of small ones, and draws it.</summary>
    private void DrawQualifying(int round, List<Club> clubs, (Country Country, int Rank)[] places, Country[] championsOf, List<Club> alreadyIn)
    {
        clubs.AddRange(places.Select(p => GetQualifier(p.Country, p.Rank)).OfType<Club>());
        var needed = GetFixtures(round).Count - clubs.Count;
        var champions = GetChampions(championsOf, [.. alreadyIn, .. GetHolders()]);
        if (needed > champions.Count)
            throw new InvalidDataException($"Not enough valid clubs for Champions League Qualifying Round {round}");

        clubs.AddRange(champions.Take(needed));
        Dice.Shuffle(clubs);
        var half = clubs.Count / 2;
        DrawTies(round, [.. clubs.Take(half).Zip(clubs.Skip(half))]);
    }

    /// <summary>The club at that place of last season, the holders not counted: they are in anyway.</summary>
    private static Club? GetQualifier(Country country, int rank) => GetLastSeasonsOrder(country).Except(GetHolders()).ElementAtOrDefault(rank - 1);

    private static IEnumerable<Club> GetHolders() => new[] { Holder, SecondCupHolder }.OfType<Club>();

    private List<Club> GetClubs(int round) => [.. GetTies(round).SelectMany(t => new[] { t.Host!, t.Guest! })];

    private void DrawGroupStage()
    {
        var ties = GetTies(2);
        var winners = ties.ConvertAll(t => t.GetWinnerOnAwayGoals()!);
        var inSecondRound = GetClubs(2);
        var inFirstRound = GetClubs(1);
        var participants = inSecondRound.Union(inFirstRound).ToList();
        var losers = participants.Except(winners).ToList();

        List<Club>[] pots = [[], [], [], []];
        var places = s_groupPlaces.ToDictionary(p => p.Country, p => p.Places);
        PlaceHolders(pots, participants, places);
        for (var i = 0; i < winners.Count; i++)
            pots[2 + i % 2].Add(winners[i]);
        foreach (var (country, _) in s_groupPlaces)
            PlaceCountry(country, places[country], pots, participants);

        CompetitionManager.Instance.EuroLeague.Initialise(losers, participants);
        DrawGroups(pots);
    }

    /// <summary>
    /// The holder and one more club: the holder of the second cup, unless one of the two comes from a country with a place but
    /// without leagues, or is the same club. Who is missing is replaced by a champion of a small country.
    /// </summary>
    private static void PlaceHolders(List<Club>[] pots, List<Club> participants, Dictionary<Country, int> places)
    {
        var (holder, second) = (Holder, SecondCupHolder);
        Add(holder ?? DrawChampion(), 0);

        if (second is null || IsFromSmallCountry(second) || (holder is not null && IsFromSmallCountry(holder)))
            Add(DrawChampion(), 0);
        else if (second != holder)
            Add(second, second.Country == holder?.Country ? 1 : 0);
        else if (places.TryGetValue(second.Country, out var had))
            places[second.Country] = had + 1;
        else
            Add(DrawChampion(), 0);

        void Add(Club club, int pot)
        {
            participants.Add(club);
            pots[pot].Add(club);
        }

        Club DrawChampion() => GetChampions(s_champions, [.. participants, .. GetHolders()]).FirstOrDefault()
            ?? throw new InvalidDataException("Unable to find dummy for group stage of Champions League");

        static bool IsFromSmallCountry(Club club) => club.Country is Belgium or Ukraine;
    }

    /// <summary>The country's best clubs of last season that aren't in yet, spread over the pots that have room.</summary>
    private static void PlaceCountry(Country country, int places, List<Club>[] pots, List<Club> participants)
    {
        var hasLeague = CompetitionManager.Instance.GetLeague(country, 1) is not null;
        var candidates = hasLeague ? GetLastSeasonsOrder(country) : DataManager.Instance.Clubs.Where(c => c.Country == country);

        // A country without a league sends its first club, also when that holds the second cup and got no place for it.
        var holders = hasLeague ? GetHolders().ToList() : [];
        var pot = 0;
        foreach (var club in candidates.ToList())
        {
            if (places == 0)
                return;

            if (!participants.Contains(club) && !holders.Contains(club))
            {
                while (pots[pot].Count >= PotSize)
                    pot = (pot + 1) % pots.Length;
                pots[pot].Add(club);
                participants.Add(club);
                places--;
            }

            pot = (pot + 1) % pots.Length;
        }
    }

    private void EndGroupStage()
    {
        var groups = Enumerable.Range(0, GroupCount).Select(GetGroup).ToList();
        var ties = DrawOpponents(groups.ConvertAll(g => g[0]._club), groups.ConvertAll(g => g[1]._club));
        DrawTies(GroupRound + 1, ties);
        Pay(ties.SelectMany(t => new[] { t.Host, t.Guest }), 2_000_000);
        TellOfGroup(groups, third: PanelType.ChampLeagueKnockoutFailUEFAQual);
    }

    private static void Pay(IEnumerable<Club> clubs, int amount)
    {
        foreach (var club in clubs)
            club._financeController.GrantAwardMoney(amount);
    }
}
