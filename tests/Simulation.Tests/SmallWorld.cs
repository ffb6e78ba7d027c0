/*
 * Builds a small in-memory game for the tests: a session with a seeded Rng, two clubs with staff
 * and players, the user and the GameController. The constructor makes the new session
 * GameSession.Current before anything else, so a later SmallWorld takes that place from an earlier
 * one. Clubs, players and staff are first entered in the DataManager and only then bound by
 * Initialise. Tests then change the public clubs and players and read the outcome from them, from
 * Mails or from Services.
 */
namespace Pitchwright.Simulation.Tests;

/// <summary>A few clubs with whole squads, one of them the user's own, and services that remember what they were told.</summary>
internal sealed class SmallWorld
{
    public const int MyClubID = 1;
    public const int OtherClubID = 2;

    /// <summary>
    /// One eleven in a fixed order, repeated by AddClub through the remainder of the index. With 17
    /// players, numbers 11 to 16 are again GK, CB, CB, FB, FB and CM, so even that squad has two
    /// goalkeepers.
    /// </summary>
    private static readonly PlayingPosition[] s_squad =
    [
        PlayingPosition.GK, PlayingPosition.CB, PlayingPosition.CB, PlayingPosition.FB, PlayingPosition.FB, PlayingPosition.CM,
        PlayingPosition.CM, PlayingPosition.WM, PlayingPosition.WM, PlayingPosition.CF, PlayingPosition.CF,
    ];

    /// <summary>
    /// Counts on through all clubs of this world, so an id is given once: with 22 players each, the
    /// first club has 0 to 21 and the second 22 to 43.
    /// </summary>
    private short _nextPlayer;
    private short _nextStaff;

    /// <param name="squadSize">How many players each of the two clubs has, two whole elevens at the least to 22.</param>
    public SmallWorld(int squadSize = 22, ulong seed = 1, OutsideServices? outside = null)
    {
        GameSession.Current = Session = new GameSession(rng: new Rng(seed)) { Outside = outside ?? new() };
        Session.ListenWith(Services);
        Session.DataManager.CurrentUser = User = new QXVUser { _club = MyClubID, currentAgent = -1 };
        Mine = AddClub(MyClubID, squadSize);
        Other = AddClub(OtherClubID, squadSize);
        // Runs only after both clubs have their people in the DataManager. A club added later by a
        // test is not covered and needs its own Initialise.
        foreach (var club in Session.DataManager.Clubs)
            club.Initialise(false);
        GameController.Create(Session);
    }

    public GameSession Session { get; }

    public Recorder Services { get; } = new() { Keep = true };

    public QXVUser User { get; }

    public Club Mine { get; }

    public Club Other { get; }

    /// <summary>A club with a manager who likes a 4-4-2 and players rated 60 for it; call Initialise to bind them.</summary>
    public Club AddClub(int id, int squadSize)
    {
        var club = new Club
        {
            ClubID = id,
            ClubName = "Club " + id,
            Country = Country.England,
            Tier = 2,
            LastTier = 2,
            Fanbase = 500_000,
            StadiumLevel = 12,
            FacilitiesLevel = 2,
            TrainingLevel = 2,
            YouthLevel = 2,
            BoardStyle = 3,
            PlayingStyle = PlayStyle.Direct,
        };
        club._financeController.FinancialHealth = 3;
        club._financeController.WageBudget = 5_200_000;
        Session.DataManager.AddClub(club);
        AddStaff(club, StaffType.Manager, 60);
        AddStaff(club, StaffType.CommercialManager, 80);
        for (var i = 0; i < squadSize; i++)
            AddPlayer(id, s_squad[i % s_squad.Length], 60);
        return club;
    }

    /// <summary>A player in the world's files; whoever joins a bound club goes through <see cref="AddTo"/>.</summary>
    public Player AddPlayer(int clubID, PlayingPosition position, float rating, int age = 25)
    {
        // Initialisers run from top to bottom, so the name sees the number already raised: the
        // player with id 0 is called "P. 1".
        var player = new Player
        {
            _pID = _nextPlayer++,
            PlayerName = "P. " + _nextPlayer,
            ClubID = clubID,
            Position = position,
            Overall = rating,
            Potential = rating,
            Goalkeeping = position == PlayingPosition.GK ? rating : 10,
            Defending = rating,
            Midfielding = rating,
            Attacking = rating,
            Finishing = rating,
            Fitness = 100,
            Morale = 60,
            PreferredPlaystyle = PlayStyle.Direct,
            Wage = 1000,
            DateOfBirth = $"1/1/{DateManager.startYear - age}",
            ContractStart = "7/1/2018",
            ContractEnd = "06/30/2022",
        };
        Session.DataManager.AddPlayer(player);
        return player;
    }

    public Player AddTo(Club club, PlayingPosition position, float rating, int age = 25)
    {
        // Enters the player as a free agent and lets Hire move him, so that the squad of an
        // already bound club takes him in; AddPlayer with the club's id would only set his ClubID.
        var player = AddPlayer(ClubIds.FreeAgents, position, rating, age);
        club._squadController.Hire(player, 1000, 0, 3, 0);
        return player;
    }

    public Staff AddStaff(Club club, StaffType role, int rating)
    {
        var member = new Staff
        {
            StaffID = _nextStaff++,
            Name = "S. " + _nextStaff,
            ClubID = club.ClubID,
            Position = role,
            Rating = rating,
            PreferredFormation = FormationID._442,
            prefferedPlayStyle = PlayStyle.Direct,
            Morale = 60,
            Wage = 500,
            DateOfBirth = "1/1/1975",
            ContractStart = "7/1/2018",
            ContractEnd = 2022,
        };
        Session.DataManager.AddStaff(member);
        return member;
    }

    public static void Injure(Player player, float fitness = 20)
    {
        // The fitness is set after the injury, so the caller's number stands whatever InjurePlayer
        // has done to it.
        player.InjurePlayer(0);
        player.Fitness = fitness;
    }

    /// <summary>
    /// Sorted by mail id, so tests can compare the kinds as a sequence.
    /// </summary>
    public IEnumerable<Mail.MailType> Mails => Session.MailManager.AllMail.OrderBy(mail => mail._mailID).Select(mail => mail._mailType);
}
