namespace Pitchwright.Simulation;

/// <summary>How a club compares, in the eyes of its board.</summary>
public sealed partial class Club
{
    /// <summary>Its place from 1 if the league were ordered by something else, highest first; 0 without a league.</summary>
    public int GetPlaceInLeagueBy(Func<Club, int> measure) =>
        _currentLeague is null ? 0 : _currentLeague.GetLeagueTable().OrderByDescending(measure).ToList().IndexOf(this) + 1;

    /// <summary>The club's name in the game, up to 100: its manager, staff and squad, and what it offers its visitors.</summary>
    public int GetReputation() => Math.Min(((GetStaffMember(StaffType.Manager)?.Rating ?? 0) + GetStaffRating() + GetClubRating()) / 3 + FacilitiesLevel, 100);

    /// <summary>Whether a facility of that level is too small for the stadium, and could be larger.</summary>
    public bool LagsBehindStadium(int level) => level < GetStadiumTier() && level < GetMaxFacilityTier();
}
