using static Pitchwright.Simulation.PlayingPosition;

namespace Pitchwright.World;

/// <summary>Makes footballers: a club's squad of about its rating, the free agents, and the spare records.</summary>
public sealed class SquadMaker(People people, DataManager world, Rng rng)
{
    private const int SpareRecords = 3500;
    private const int MostPotential = 92;
    private const int MostKeepers = 5;
    private const int Youngest = 17;
    private const int OldestProspect = 20;

    /// <summary>How common each age is, from the youngest on. Even from 18 to 31, so that no summer sees a whole generation retire.</summary>
    private static readonly float[] s_ageShares = [0.5f, .. Enumerable.Repeat(1f, 14), 0.7f, 0.45f, 0.3f, 0.15f, 0.12f, 0.12f];

    private static readonly PlayingPosition[] s_squad =
    [
        GK, CB, CB, FB, FB, CDM, CM, WM, CAM, WF, CF,
        GK, CB, CB, FB, FB, CDM, CM, WM, CF, WF, CF,
    ];

    private static readonly PlayingPosition[] s_extras = [GK, GK, CB, FB, CM, CM, WM, CAM, WF, CF];

    /// <summary>How many free agents there are for each two rating points, by role.</summary>
    private static readonly (PlayerRole Role, int Count, PlayingPosition[] Positions)[] s_freeAgents =
    [
        (PlayerRole.GoalKeeper, 3, [GK]),
        (PlayerRole.Defender, 8, [CB, CB, FB]),
        (PlayerRole.Midfielder, 10, [CDM, CM, CM, WM, CAM]),
        (PlayerRole.Forward, 6, [CF, CF, WF]),
    ];

    private const int LowestFreeAgent = 46;
    private const int HighestFreeAgent = 76;
    private const int FewFrom = 70;

    private readonly FootballerMaker _maker = new(people, rng);

    public void MakeSquad(ClubPlan plan)
    {
        var places = s_squad.Concat(Enumerable.Range(0, rng.Range(1, 5)).Select(_ => rng.Pick(s_extras))).ToList();
        if (places.Count(position => position == GK) > MostKeepers)
            places[^1] = CM;
        var star = rng.Range(0, 100) < 55 ? rng.Range(1, 11) : -1;
        var ages = DealAges(places.Count);

        var squad = new List<Draft>();
        for (var i = 0; i < places.Count; i++)
        {
            var above = i == star ? rng.Range(4f, 7f) : i < 11 ? Bell(1.2f, 2f) : Bell(-3f, 2.2f);
            squad.Add(new Draft(places[i], ages[i], above, IsProspect: ages[i] <= OldestProspect));
        }

        var nationalities = squad.ConvertAll(draft => plan.DrawNationality(rng, draft.IsProspect ? 15 : 0));
        var players = _maker.MakeAll(squad, plan.Rating, MostPotential, SquadController.PlayersThatRateAClub);
        for (var i = 0; i < players.Count; i++)
        {
            var player = players[i];
            _maker.GiveIdentity(player, nationalities[i]);
            player.ClubID = plan.Club.ClubID;
            player.PreferredPlaystyle = rng.Range(0, 100) < 35 ? plan.Club.PlayingStyle : (PlayStyle)rng.Range(1, 5);
            player.LastClubID = DrawFormerClub(player, plan);
            SignContract(player);
            Add(player);
        }
    }

    public void MakeFreeAgents(List<ClubPlan> clubs)
    {
        for (var rating = LowestFreeAgent; rating < HighestFreeAgent; rating += 2)
        {
            foreach (var (_, count, positions) in s_freeAgents)
            {
                for (var i = 0; i < (rating < FewFrom ? count : 1 + count / 3); i++)
                {
                    var player = _maker.Make(new Draft(rng.Pick(positions), rng.Range(20, 35), 0, false), rating + rng.Range(0f, 2f));
                    var lastClub = DrawClubOfAbout(rating, clubs);
                    _maker.GiveIdentity(player, lastClub.DrawNationality(rng));
                    player.ClubID = ClubIds.FreeAgents;
                    player.LastClubID = lastClub.Club.ClubID;
                    player.Morale = rng.Range(40, 61);
                    Add(player);
                }
            }
        }
    }

    /// <summary>Names for the boys of later years; everything else about them is still open.</summary>
    public void MakeSpareRecords(List<ClubPlan> clubs)
    {
        for (var i = 0; i < SpareRecords; i++)
        {
            var player = new Player
            {
                DateOfBirth = StoredDate.Write(DateManager.Instance.gameDate.AddYears(-20)),
                PreferredPlaystyle = (PlayStyle)rng.Range(1, 5),
            };
            (player.PlayerName, player.Nationality) = people.DrawIdentity(rng.Pick(clubs).DrawNationality(rng));
            Add(player);
        }
    }

    private ClubPlan DrawClubOfAbout(int rating, List<ClubPlan> clubs)
    {
        var plan = rng.Pick(clubs);
        for (var i = 0; i < 20 && Math.Abs(plan.Rating - rating) > 4; i++)
            plan = rng.Pick(clubs);
        return plan;
    }

    /// <summary>Half of the grown men have played for another club of the country; 0 is none.</summary>
    private int DrawFormerClub(Player player, ClubPlan plan)
    {
        if (player.GetAge() < 21 || rng.Range(0, 2) == 0)
            return 0;
        var neighbour = world.Clubs[rng.Range(0, world.Clubs.Count)];
        for (var i = 0; i < 40 && (neighbour.Country != plan.Club.Country || Math.Abs(neighbour.Tier - plan.Club.Tier) > 1); i++)
            neighbour = world.Clubs[rng.Range(0, world.Clubs.Count)];
        return neighbour.Country == plan.Club.Country && neighbour != plan.Club ? neighbour.ClubID : 0;
    }

    private void SignContract(Player player)
    {
        var years = rng.Range(0, Math.Clamp(player.GetAge() - 16, 1, 6));
        var start = rng.Range(0, 4) == 0 ? new DateTime(2019 - years, 1, rng.Range(2, 31)) : new DateTime(2018 - years, rng.Range(7, 9), rng.Range(1, 31));
        player.ContractStart = StoredDate.Write(start);
        player.ContractEnd = $"06/30/{rng.Range(2020, player.GetAge() >= 32 ? 2022 : 2025)}";
    }

    private void Add(Player player)
    {
        player._pID = checked((short)world.Players.Count);
        world.AddPlayer(player);
    }

    /// <summary>An age for each place of a squad, from boys to veterans. The first eleven are grown men.</summary>
    private List<int> DealAges(int places)
    {
        var ages = Enumerable.Range(0, places).Select(place => AgeAt((place + rng.Value) / places)).ToList();
        rng.Shuffle(ages);
        var eleven = ages.Where(age => age > OldestProspect).Take(11).ToList();
        eleven.ForEach(age => ages.Remove(age));
        rng.Shuffle(ages);
        return [.. eleven, .. ages];
    }

    /// <summary>The age of a player whom that part of all players is younger than.</summary>
    private static int AgeAt(float part)
    {
        var left = part * s_ageShares.Sum();
        return Youngest + s_ageShares.SkipLast(1).TakeWhile(share => (left -= share) >= 0).Count();
    }

    private float Bell(float middle, float width) => middle + width * (rng.Value + rng.Value + rng.Value + rng.Value - 2) * 1.73f;
}

/// <summary>What is settled about a footballer before he is made; <paramref name="Above"/> compares him with his club.</summary>
public sealed record Draft(PlayingPosition Position, int Age, float Above, bool IsProspect);
