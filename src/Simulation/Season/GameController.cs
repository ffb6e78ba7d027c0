namespace Pitchwright.Simulation;

/// <summary>The running career: the user's club and the advance of its days.</summary>
public sealed partial class GameController
{
    private readonly GameSession _session;

    private GameController(GameSession session)
    {
        _session = session;
        _currentUser = session.DataManager.CurrentUser;
        _myClub = _currentUser is null ? null : session.DataManager.GetClub(_currentUser._club);
    }

    /// <summary>The running career, or none while no world is loaded.</summary>
    public static GameController? Instance => GameSession.Current.GameController;

    public QXVUser? _currentUser { get; }

    /// <summary>The user's club, or none while he is out of work.</summary>
    public Club? _myClub { get; private set; }

    public Club? myClub => _myClub;

    /// <summary>Makes the career of the session's profile, if there is none yet.</summary>
    public static void Create(GameSession session)
    {
        if (session.GameController is not null)
            return;

        session.GameController = new GameController(session);
        session.GameController.RaiseReputationToClub();
    }

    public static Club? GetMyClub() => Instance?._myClub;

    /// <summary>The one place in which the profile and the running career learn of another club, or of none.</summary>
    internal void BindClub(Club? club)
    {
        _myClub = club;
        if (_currentUser is not null)
            _currentUser._club = club?.ClubID ?? QXVUser.NoClub;
    }

    /// <summary>Once in an installation, nobody is much less known than his club.</summary>
    private void RaiseReputationToClub()
    {
        if (_session.Preferences.Get(Stored.RepFixed) != 0)
            return;

        if (_myClub is not null && _currentUser is not null)
            _currentUser.RaiseReputationTo(_myClub.GetClubRating() - 8);
        _session.Preferences.Set(Stored.RepFixed, 1);
    }
}
