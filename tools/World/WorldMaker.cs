/*
 * Runs the makers in order over one session, whose Rng they share, so moving a step changes what
 * the later ones draw. The lists are read on construction, before Make is called. Make checks them
 * against the leagues, fills the world and finally sets squad statuses and expectations.
 */
namespace Pitchwright.World;

/// <summary>Makes the whole world in a session: clubs, their squads and staff, whoever is out of work, and the spare records.</summary>
public sealed class WorldMaker(string lists, GameSession session)
{
    public const ulong Seed = 2019;

    private readonly List<CountryList> _countries = CountryList.ReadAll(Path.Combine(lists, "clubs"));
    private readonly People _people = new(Nation.ReadAll(Path.Combine(lists, "people")), session.Rng);

    public void Make()
    {
        CheckLeagues();
        var world = session.DataManager;
        var clubs = new ClubMaker(_countries, session.Rng).MakeAll();
        // All clubs must be in the world before the first squad is made, because a player's former
        // club is drawn from them.
        foreach (var plan in clubs)
            world.AddClub(plan.Club);

        var squads = new SquadMaker(_people, world, session.Rng);
        var staff = new StaffMaker(_people, world, session.Rng);
        foreach (var plan in clubs)
        {
            squads.MakeSquad(plan);
            staff.MakeStaff(plan);
        }

        squads.MakeFreeAgents(clubs);
        squads.MakeSpareRecords(clubs);
        // This tops up staff lists by count, so it comes after the clubs have theirs.
        staff.MakeUnemployed(clubs);
        session.DataManager.InitialiseClubs(newGame: false);
        foreach (var club in world.Clubs)
            club._squadController.UpdateSquadStatuses();
        ClubMaker.SetExpectations(world.Clubs);
    }

    private void CheckLeagues()
    {
        foreach (var league in WorldLeagues.All)
        {
            // A country or tier absent from the lists sums to 0 and so fails as well, unless its
            // league has no places.
            var clubs = _countries.Where(list => list.Country == league.Country).SelectMany(list => list.Tiers)
                .Where(tier => tier.Tier == league.Tier).Sum(tier => tier.Clubs.Count);
            if (clubs != league.Clubs)
                throw new InvalidDataException($"{league.Country}'s tier {league.Tier} has {clubs} clubs, and its league {league.Clubs} places.");
        }
    }
}
