/*
 * Records one win as competition id and year; TrophyShelf filters by the id to list the years.
 */
namespace Pitchwright.Simulation;

/// <summary>A trophy in the user's cabinet.</summary>
public sealed class TrophiesWon
{
    public string competitionID = "";
    public int year;

    public TrophiesWon()
    {
    }

    public TrophiesWon(string competitionID, int year) => (this.competitionID, this.year) = (competitionID, year);
}
