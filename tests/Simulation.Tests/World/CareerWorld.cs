namespace Pitchwright.Simulation.Tests;

/// <summary>A career without a window: one user, his club, and whoever a test adds. Everything asked of the services is kept.</summary>
internal sealed class CareerWorld
{
    public const int ClubID = 7;

    public CareerWorld(DateTime? today = null)
    {
        GameSession.Current = Session = new GameSession(rng: new Rng(1));
        Session.ListenWith(Services);
        Session.Preferences.SetInt("RepFixed", 1);
        if (today is { } date)
            Session.DateManager.SetDate(date);
    }

    public GameSession Session { get; }

    public Recorder Services { get; } = new() { Keep = true };

    public QXVUser User { get; } = new() { _firstName = "Ada", _lastName = "Quill", currentAgent = -1, _club = ClubID };

    public Club Club { get; } = new() { ClubID = ClubID, ClubName = "Harbour", Country = Country.England, Tier = 1, StadiumLevel = 12, Fanbase = 100_000 };

    /// <summary>Puts the user in charge of his club, whose every player is as good as <paramref name="squadRating"/> says.</summary>
    public CareerWorld Begin(int squadRating = 70)
    {
        for (var i = 0; i < 16; i++)
            AddPlayer(Club, squadRating);
        Session.DataManager.AddClub(Club);
        Session.DataManager.CurrentUser = User;
        Session.DataManager.InitialiseClubs(newGame: false);
        GameController.Create(Session);
        return this;
    }

    /// <summary>Fills every league of the world with clubs and opens them.</summary>
    public CareerWorld WithLeagues()
    {
        var clubID = 1_000;
        foreach (var league in WorldLeagues.All)
        {
            var clubs = Session.DataManager.Clubs.Count(club => club.Country == league.Country && club.Tier == league.Tier);
            for (; clubs < league.Clubs; clubs++)
                Session.DataManager.AddClub(new Club { ClubID = clubID++, ClubName = "Club " + clubID, Country = league.Country, Tier = league.Tier });
        }
        Session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        return this;
    }

    public Player AddPlayer(Club club, int rating)
    {
        var player = new Player
        {
            _pID = (short)(Session.DataManager.Players.Count + 1),
            PlayerName = "A.Player",
            ClubID = club.ClubID,
            Position = PlayingPosition.CM,
            PreferredPlaystyle = PlayStyle.Direct,
            DateOfBirth = "1/1/1995",
            ContractStart = "7/1/2018",
            ContractEnd = "06/30/2023",
            Overall = rating,
        };
        Session.DataManager.AddPlayer(player);
        return player;
    }

    public IEnumerable<TickerTapeEntry.TickerTapePanelType> Conversations =>
        Session.TickerTapeList.tickerMessages.Select(entry => entry.panelType);
}
