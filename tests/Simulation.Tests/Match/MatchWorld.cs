namespace Pitchwright.Simulation.Tests;

/// <summary>Two clubs with staff and a squad, ready to play each other.</summary>
internal sealed class MatchWorld
{
    private static readonly PlayingPosition[] s_squad =
    [
        PlayingPosition.GK, PlayingPosition.CB, PlayingPosition.CB, PlayingPosition.FB, PlayingPosition.FB, PlayingPosition.CM,
        PlayingPosition.CM, PlayingPosition.WM, PlayingPosition.WM, PlayingPosition.CF, PlayingPosition.CF,
        PlayingPosition.GK, PlayingPosition.CB, PlayingPosition.CB, PlayingPosition.FB, PlayingPosition.CM, PlayingPosition.CM,
        PlayingPosition.WM, PlayingPosition.CF, PlayingPosition.CF, PlayingPosition.CB, PlayingPosition.CM,
    ];

    public MatchWorld(int homeRating = 70, int awayRating = 70, ulong seed = 1, Country country = Country.England)
    {
        GameSession.Current = Session = new GameSession(rng: new Rng(seed));
        Session.ListenWith(Services);
        Session.Preferences.SetInt("RepFixed", 1);
        Session.DateManager.SetDate(new DateTime(2019, 9, 14));
        Home = AddClub(1, "Harbour", country, homeRating);
        Away = AddClub(2, "Quarry", country, awayRating);
        Session.DataManager.InitialiseClubs(newGame: false);
        Session.CompetitionManager.InitialiseLeagues();
        Home._squadController.AutoSelectSquad();
        Away._squadController.AutoSelectSquad();
    }

    public GameSession Session { get; }

    public SilentServices Services { get; } = new() { Keep = true };

    public Club Home { get; }

    public Club Away { get; }

    /// <summary>Puts a user in charge of a club.</summary>
    public QXVUser TakeOver(Club club)
    {
        var user = Session.DataManager.CurrentUser = new QXVUser { _club = club.ClubID, currentAgent = -1, reputation = 70 };
        GameController.Create(Session);
        return user;
    }

    public Fixture Meet(string competition = "E_1", FixtureType type = FixtureType.League) =>
        new Fixture { _compID = competition, _fixtureType = type, _matchDate = Session.DateManager.gameDate }.SetPairing(Home, Away);

    /// <summary>A tie that somebody has to win on the day.</summary>
    public Fixture MeetForACup() => Meet("ES", FixtureType.WinnersCup);

    private Club AddClub(int id, string name, Country country, int rating)
    {
        var club = new Club { ClubID = id, ClubName = name, Country = country, Tier = 1, StadiumLevel = 12, Fanbase = 200_000 };
        Session.DataManager.AddClub(club);
        foreach (var role in new[] { StaffType.Manager, StaffType.AssistantManager, StaffType.Coach })
            AddStaff(club, role, rating);
        for (var i = 0; i < s_squad.Length; i++)
            AddPlayer(club, s_squad[i], i < MatchSquad.Size ? rating : rating - 5);
        return club;
    }

    private void AddStaff(Club club, StaffType role, int rating) => Session.DataManager.AddStaff(new Staff
    {
        StaffID = (short)(Session.DataManager.Staff.Count + 1),
        ClubID = club.ClubID,
        Position = role,
        Rating = rating,
        DateOfBirth = "1/1/1970",
        PreferredFormation = FormationID._442,
        Mentality = Mentality.Balanced,
        Tactic = DefensiveTactic.Balanced,
        prefferedPlayStyle = PlayStyle.Possession,
    });

    private void AddPlayer(Club club, PlayingPosition position, float rating)
    {
        var role = Player.GetRole(position);
        Session.DataManager.AddPlayer(new Player
        {
            _pID = (short)(Session.DataManager.Players.Count + 1),
            PlayerName = $"A.{position}",
            ClubID = club.ClubID,
            Position = position,
            PreferredPlaystyle = PlayStyle.Possession,
            DateOfBirth = "1/1/1994",
            ContractStart = "7/1/2018",
            ContractEnd = "06/30/2023",
            Overall = rating,
            Goalkeeping = role == PlayerRole.GoalKeeper ? rating - 2 : 25,
            Defending = role == PlayerRole.Defender ? rating + 4 : rating - 20,
            Midfielding = role == PlayerRole.Midfielder ? rating + 4 : rating - 15,
            Attacking = role == PlayerRole.Forward ? rating + 4 : rating - 20,
            Finishing = role == PlayerRole.Forward ? rating + 4 : rating - 20,
            Aggression = 60,
            Morale = 75,
            Fitness = 100,
        });
    }
}
