/*
 * Fills the staff roles of each club and then the pool of those without one. Both public methods
 * go through Make, which draws a person, adds him to the world as a free agent and returns him, so
 * that the caller can then set his club, contract or last club. MakeUnemployed tops up the lists
 * by count.
 */
using static Pitchwright.Simulation.StaffType;

namespace Pitchwright.World;

/// <summary>Makes the people beside the pitch: a holder for each role of a club, and those who wait for a job.</summary>
public sealed class StaffMaker(People people, DataManager world, Rng rng)
{
    /// <summary>Clubs with so many fans afford a man abroad and a team of under-23s.</summary>
    private const int RichClub = 1_500_000;

    private const int SpareManagers = 60;
    private const int SpareOthers = 30;
    private const int VacanciesInHundred = 1;

    /// <summary>
    /// Repeats are weights: _442 has three chances in nineteen, _343 one.
    /// </summary>
    private static readonly FormationID[] s_formations =
    [
        FormationID._442, FormationID._442, FormationID._442, FormationID._433, FormationID._433, FormationID._4231, FormationID._4231, FormationID._4231,
        FormationID._352, FormationID._352, FormationID._451, FormationID._4411, FormationID._4141, FormationID._343, FormationID._532, FormationID._541,
        FormationID._442D, FormationID._3412, FormationID._4321,
    ];

    /// <summary>The others are about as good as the manager, who would have those sacked that are far below him.</summary>
    public void MakeStaff(ClubPlan plan)
    {
        var level = plan.Rating;
        // Manager has to come first, since his rating sets the level for the roles after him.
        for (var role = Manager; role < Max; role++)
        {
            // From OverseasScout on, the fans alone decide; the roles before it stay vacant once
            // in a hundred, but the manager's never does.
            if (role >= OverseasScout ? plan.Club.Fanbase < RichClub : role != Manager && rng.Range(0, 100) < VacanciesInHundred)
                continue;
            var member = Make(role, level, plan);
            // A manager of 73 gives 72 as the middle for the others, who then fall between 66 and
            // 78.
            if (role == Manager)
                level = member.Rating - 1;
            member.ClubID = plan.Club.ClubID;
            // Days stop at 30, which each month from June to November has.
            member.ContractStart = StoredDate.Write(new DateTime(rng.Range(2014, 2019), rng.Range(6, 12), rng.Range(1, 31)));
            member.ContractEnd = rng.Range(2020, 2024);
            // The rest keep the style drawn in Make, which may still happen to be the club's.
            member.prefferedPlayStyle = rng.Range(0, 100) < (role == Manager ? 80 : 45) ? plan.Club.PlayingStyle : member.prefferedPlayStyle;
        }
    }

    /// <summary>Enough of every role for the yearly renewal to find its numbers.</summary>
    public void MakeUnemployed(List<ClubPlan> clubs)
    {
        for (var role = Manager; role < Max; role++)
        {
            // With 101 clubs this asks for 161 managers, 131 for each role before OverseasScout
            // and 80 for each later one, as the half is rounded down.
            var wanted = role switch
            {
                Manager => clubs.Count + SpareManagers,
                < OverseasScout => clubs.Count + SpareOthers,
                _ => clubs.Count / 2 + SpareOthers,
            };
            // The count is read again after each addition, so the loop relies on AddStaff making
            // this list longer.
            while (world.GetStaffList(role).Count < wanted)
            {
                var lastClub = rng.Pick(clubs);
                var member = Make(role, lastClub.Rating - 4, lastClub);
                member.ClubID = ClubIds.FreeAgents;
                member.LastClub = lastClub.Club.ClubID;
            }
        }
    }

    private Staff Make(StaffType role, float rating, ClubPlan plan)
    {
        var (name, nationality) = people.DrawIdentity(plan.DrawNationality(rng, loyalty: 15));
        var age = rng.Range(33, 64);
        // The ID is the count before the person is added, so AddStaff must follow before the next
        // Make. A count too big for a short throws instead of wrapping. The birthday lies 2 to 362
        // days back, so he is exactly the drawn age.
        var member = new Staff
        {
            StaffID = checked((short)world.Staff.Count),
            Name = name,
            Nationality = nationality,
            DateOfBirth = StoredDate.Write(DateManager.Instance.gameDate.AddYears(-age).AddDays(-rng.Range(2, 363))),
            Position = role,
            ClubID = ClubIds.FreeAgents,
            Rating = Math.Clamp((int)MathF.Round(rating + rng.Range(-3f, 3f) + rng.Range(-3f, 3f)), 35, 93),
            Personality = rng.Range(1, 6),
            PreferredFormation = rng.Pick(s_formations),
            prefferedPlayStyle = (PlayStyle)rng.Range(1, 5),
            Mentality = (Mentality)rng.Range(0, 3),
            Tactic = (DefensiveTactic)rng.Range(0, 3),
            Morale = rng.Range(50, 76),
            _avatarID = people.DrawFace(nationality, older: age >= 42, atWork: true),
        };
        world.AddStaff(member);
        return member;
    }
}
