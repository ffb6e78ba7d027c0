namespace Pitchwright.Simulation.Tests;

/// <summary>What must hold of the whole world however many seasons have passed; each answer is a fault.</summary>
internal static class WorldChecks
{
    public static IEnumerable<string> OnFirstOfJuly()
    {
        var world = DataManager.Instance;
        foreach (var league in CompetitionManager.Instance.Leagues.Where(league => league.GetLeagueTable().Count != league._teamCount))
            yield return $"{league._compID} has {league.GetLeagueTable().Count} clubs";
        if (world.Players.DistinctBy(player => player._pID).Count() != world.Players.Count
            || world.Staff.DistinctBy(member => member.StaffID).Count() != world.Staff.Count)
            yield return "an id is used twice";

        var seen = new HashSet<Person>();
        foreach (var club in world.Clubs.Where(club => club.ClubID != ClubIds.FreeAgents))
        {
            var squad = club._squadController.GetPlayers();

            // Fewer than eleven are no fault on this day: contracts have just ended, and the first selection fills the squad with youths.
            if (squad.Count == 0)
                yield return $"{club.ClubName} has no players";
            foreach (var person in squad.Concat<Person>(club._staffController.GetAllStaff().OfType<Staff>().Where(member => member.StaffID >= 0)))
            {
                if (!seen.Add(person) || person.ClubID != club.ClubID)
                    yield return $"somebody at {club.ClubName} belongs elsewhere too";
                if (person.GetContractExpiry() < Today)
                    yield return $"a {person.GetType().Name} at {club.ClubName} works on an ended contract";
            }
        }
        foreach (var player in world.Players.Where(player => player.ClubID is > 0 and not ClubIds.FreeAgents && !seen.Contains(player)))
            yield return $"{player.PlayerName} is in no squad of club {player.ClubID}";
    }
}
