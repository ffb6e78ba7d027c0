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
        Session = TestWorld.Create(seed);
        Session.ListenWith(Services);
        Session.DateManager.SetDate(new DateTime(2019, 9, 14));
        Session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        Home = Session.FindClub(country, 1, 0);
        Away = Session.FindClub(country, 1, 1);
        AddPeople(Home, homeRating);
        AddPeople(Away, awayRating);
    }

    public GameSession Session { get; }

    public Recorder Services { get; } = new() { Keep = true };

    public Club Home { get; }

    public Club Away { get; }

    public QXVUser User => Session.DataManager.CurrentUser!;

    /// <summary>Puts the user in charge of a club.</summary>
    public void TakeOver(Club club)
    {
        User._club = club.ClubID;
        Session.GameController!.BindClub(club);
    }

    public Fixture Meet() => Meet(Home._currentLeague!._compID, FixtureType.League);

    public Fixture Meet(string competition, FixtureType type) =>
        new Fixture { _compID = competition, _fixtureType = type, _matchDate = Session.DateManager.gameDate }.SetPairing(Home, Away);

    /// <summary>A tie that somebody has to win on the day.</summary>
    public Fixture MeetForACup() => Meet("ES", FixtureType.WinnersCup);

    private void AddPeople(Club club, int rating)
    {
        foreach (var role in new[] { StaffType.Manager, StaffType.AssistantManager, StaffType.Coach })
            AddStaff(club, role, rating);
        for (var i = 0; i < s_squad.Length; i++)
            AddPlayer(club, s_squad[i], i < MatchSquad.Size ? rating : rating - 5);
        club._staffController.Initialise(club);
        club._squadController.Initialise(club);
        club._squadController.AutoSelectSquad();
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
