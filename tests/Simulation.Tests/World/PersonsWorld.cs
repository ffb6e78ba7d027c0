/*
 * Builds a small world in memory, without data files, for tests about people. The constructor
 * makes the session current and sets the user before it adds the clubs, then ties the user to the
 * first one and creates the game controller. AddPlayer serves both the squads made here and the
 * extra players that a test asks for.
 */
namespace Pitchwright.Simulation.Tests;

/// <summary>A world of two clubs whose players are all rated 70; the user runs the first. Every term reads as its key.</summary>
internal sealed class PersonsWorld
{
    public const int Rating = 70;

    public PersonsWorld(ulong seed = 1)
    {
        Localization.Instance = new Localization("no texts");
        GameSession.Current = Session = new GameSession(rng: new Rng(seed));
        Session.ListenWith(Services);
        Session.DataManager.CurrentUser = User;
        Mine = AddClub(7);
        Other = AddClub(8);
        User._club = Mine.ClubID;
        GameController.Create(Session);
    }

    public GameSession Session { get; }

    public Recorder Services { get; } = new() { Keep = true };

    public QXVUser User { get; } = new() { trainingIntensity = 1, TrainingFocus = 3 };

    public Club Mine { get; }

    public Club Other { get; }

    /// <summary>
    /// The id is the place in the list. The birth date lies one day beyond the full years, so the
    /// age has been reached; without a club the player stays a free agent.
    /// </summary>
    public Player AddPlayer(Club? club = null, int age = 25, float overall = Rating)
    {
        var player = new Player
        {
            _pID = (short)Session.DataManager.Players.Count,
            PlayerName = "A.Sample",
            Nationality = "English",
            DateOfBirth = StoredDate.Write(Session.DateManager.gameDate.AddYears(-age).AddDays(-1)),
            ClubID = ClubIds.FreeAgents,
            Overall = overall,
            Potential = overall,
            Fitness = 80,
            Morale = 60,
            PreferredPlaystyle = PlayStyle.Direct,
            Position = PlayingPosition.CM,
            _squadStatus = SquadStatus.FirstString,
        };
        Session.DataManager.AddPlayer(player);
        if (club is not null)
            player.SetClub(club);
        return player;
    }

    private Club AddClub(int id)
    {
        var club = new Club { ClubID = id, ClubName = $"Club {id}", Country = Country.England, Tier = 1, Fanbase = 500_000, StadiumLevel = 10 };
        Session.DataManager.AddClub(club);
        // The 18 players get the club's id directly, before Initialise runs, so the squad is
        // already there when the club is set up.
        for (var i = 0; i < 18; i++)
            AddPlayer().ClubID = id;
        club.Initialise(newGame: false);
        return club;
    }
}
