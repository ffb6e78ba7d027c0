using static Pitchwright.Simulation.Country;
using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>The second continental cup: twelve groups, four knockout rounds and a final.</summary>
public sealed class EuropaLeague() : ContinentalCup(CompetitionId.EuropaLeague)
{
    private const int ClubCount = 48;
    private const int LeaguePlaces = 2;

    private static readonly Country[] s_leagues = [England, France, Germany, Italy, Spain, Russia, Turkey, Portugal, Netherlands];

    /// <summary>Countries whose cup winner has a place. A first season has no cup winners yet: the career's own list names a club by league.</summary>
    private static readonly (Country Country, string Cup, string FirstSeason)[] s_cupWinners =
        [(England, "E_1C", "E_1"), (France, "F_1C", "F_1"), (Germany, "G_1C", "G_1"), (Italy, "I_1C", "I_1"), (Spain, "S_1C", "S_1")];

    private static readonly Country[] s_withoutLeagues =
        [Ukraine, Belgium, ROI, Wales, Greece, Austria, Poland, Serbia, Croatia, Czech_Republic, Sweden, Romania, Switzerland, Denmark];

    public override string _displayNameShort => "UCup";

    protected override string[] RoundTerms { get; } =
    [
        ScriptTerms.StageGroups, ScriptTerms.Round_2, ScriptTerms.LastSixteen, ScriptTerms.Quarter_Final, ScriptTerms.Semi_Final, ScriptTerms.Final,
    ];

    protected override int GroupRound => 1;

    protected override int GroupCount => 12;

    public override int GetRevenueType(Fixture fixture) => fixture._round == RoundCount ? 2 : 0;

    /// <summary>
    /// Fills the cup and draws its groups. <paramref name="entrants"/> were eliminated in the top cup's qualifying;
    /// <paramref name="participants"/> have played in the top cup this season.
    /// </summary>
    public void Initialise(IReadOnlyList<Club> entrants, IReadOnlyList<Club> participants)
    {
        var clubs = entrants.ToList();
        var taken = participants.ToHashSet();
        var places = s_leagues.ToDictionary(c => c, _ => LeaguePlaces);
        foreach (var (country, cup, firstSeason) in s_cupWinners)
        {
            if (GetCupWinner(cup, firstSeason) is { } winner && taken.Add(winner))
                clubs.Add(winner);
            else
                places[country]++;
        }

        foreach (var country in s_leagues)
        {
            var best = GetLastSeasonsOrder(country).Where(c => !taken.Contains(c)).Take(places[country]).ToList();
            clubs.AddRange(best);
            taken.UnionWith(best);
        }

        var others = DataManager.Instance.Clubs.Where(c => s_withoutLeagues.Contains(c.Country) && !taken.Contains(c)).ToList();
        if (clubs.Count + others.Count < ClubCount)
            throw new InvalidDataException($"Not enough clubs to fill Europa League, Only {clubs.Count} entrants and {others.Count} dummies");

        Dice.Shuffle(others);
        clubs.AddRange(others.Take(ClubCount - clubs.Count));
        DrawGroups(FillPots(clubs));
    }

    /// <summary>Winners and runners-up of the groups meet the clubs that the top cup's groups left in third place.</summary>
    protected override void RoundDecided(int round)
    {
        if (round != GroupRound)
        {
            DrawWinnersOf(round);
            return;
        }

        var groups = Enumerable.Range(0, GroupCount).Select(GetGroup).ToList();
        var thirds = Enumerable.Range(0, 8).Select(g => CompetitionManager.Instance.ChampsLeague.GetGroup(g)[2]._club).ToList();
        List<Club> seeded = [.. groups.Select(g => g[0]._club), .. thirds.Take(4)];
        List<Club> unseeded = [.. groups.Select(g => g[1]._club), .. thirds.Skip(4)];
        DrawTies(round + 1, DrawOpponents(seeded, unseeded));
        TellOfGroup(groups, third: PanelType.ChampLeagueKnockoutFail);
    }

    protected override void FinalDecided(Fixture final)
    {
        if (final.GetWinner() is not { } winner || final.GetLoser() is not { } loser)
            throw new InvalidDataException($"Cup has no winner: {_compID}");

        User.uefaWinner = winner.ClubID;
        winner._financeController.GrantAwardMoney(6_500_000);
        loser._financeController.GrantAwardMoney(3_500_000);
        CupHonours.ReportContinentalFinal(final, Reward.RewardType.WinMajorCup, AchievementManager.Achievement.WinEurpaLeague);
    }

    private static Club? GetCupWinner(string cup, string firstSeason) =>
        DataManager.Instance.GetClub(User.GetDomCupWinner(cup)) ?? DataManager.Instance.GetClub(User.GetDomCupWinner(firstSeason));

    /// <summary>The best clubs go into the first pots, as far as a pot has none of their country.</summary>
    private List<Club>[] FillPots(List<Club> clubs)
    {
        List<Club>[] pots = [[], [], [], []];
        foreach (var club in clubs.OrderByDescending(c => c.GetClubRating()))
        {
            var open = Array.FindAll(pots, p => p.Count < GroupCount);
            var pot = Array.Find(open, p => p.TrueForAll(c => c.Country != club.Country)) ?? open.FirstOrDefault();
            pot?.Add(club);
        }

        return pots;
    }
}
