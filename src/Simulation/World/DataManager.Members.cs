namespace Pitchwright.Simulation;

/// <summary>Who belongs to which club.</summary>
public sealed partial class DataManager
{
    private ILookup<int, Player>? _playersByClub;
    private ILookup<int, Staff>? _staffByClub;

    /// <summary>Links all clubs with their people. Each finds its own through an index that holds for as long as this takes.</summary>
    public void InitialiseClubs(bool newGame)
    {
        _playersByClub = _players.ToLookup(player => player.ClubID);
        _staffByClub = _staff.ToLookup(member => member.ClubID);
        try
        {
            foreach (var club in _clubs)
                club.Initialise(newGame);
        }
        finally
        {
            (_playersByClub, _staffByClub) = (null, null);
        }

        foreach (var club in _clubs)
            club.PostInitialisation();
    }

    /// <summary>
    /// Everybody who plays for that club, in the order of the world. Once the clubs are linked this walks through all players:
    /// a club's own are quicker had from its squad.
    /// </summary>
    public IEnumerable<Player> GetPlayersOfClub(int clubID) =>
        (_playersByClub?[clubID] ?? _players).Where(player => player.ClubID == clubID);

    /// <summary>Everybody who works for that club, found in the same way.</summary>
    public IEnumerable<Staff> GetStaffOfClub(int clubID) =>
        (_staffByClub?[clubID] ?? _staff).Where(member => member.ClubID == clubID);
}
