namespace Pitchwright.Simulation;

/// <summary>A few made-up clubs and people, for looking at screens without a career.</summary>
public static class SampleWorld
{
    private static readonly (string Name, string First, string Second, int Style)[] Clubs =
    [
        ("Saltmarsh Town", "1F7A5A", "F4CF57", 1), ("Harrowgate Vale", "7B2D8B", "FFFFFF", 2), ("Kingsmoor", "C8323C", "FFFFFF", 3),
        ("Dunbrook Rovers", "2456A6", "FFFFFF", 4), ("Eastwick Albion", "E08A1E", "1B1410", 5), ("Merrow City", "3BA6C8", "12222C", 6),
        ("Port Calder", "7A1E33", "F0E0C0", 7), ("Ilkerby", "3F4756", "E8E8E8", 1),
    ];

    private static readonly (string Name, string Nationality, PlayingPosition Position, int Age, int Rating, int Wage)[] Squad =
    [
        ("Ruben Castellan", "Portuguese", PlayingPosition.GK, 29, 74, 14_500), ("Matthias Drexel", "German", PlayingPosition.CB, 27, 73, 15_000),
        ("Owen Tarrant", "English", PlayingPosition.CB, 33, 71, 12_000), ("Sami Benattou", "French", PlayingPosition.FB, 24, 70, 9_800),
        ("Jordan Pell", "English", PlayingPosition.FB, 21, 66, 4_200), ("Anders Vik", "Danish", PlayingPosition.CDM, 30, 72, 13_500),
        ("Luan Farias", "Brazilian", PlayingPosition.CM, 25, 81, 19_000), ("Kofi Mensah", "Dutch", PlayingPosition.CM, 19, 62, 1_800),
        ("Callum Reddy", "Scottish", PlayingPosition.WM, 26, 69, 8_600), ("Dario Salvetti", "Italian", PlayingPosition.WF, 23, 72, 12_400),
        ("Emeka Obuya", "Belgian", PlayingPosition.CF, 28, 76, 122_000), ("Billy Hask", "English", PlayingPosition.CF, 18, 48, 900),
    ];

    private static readonly string[] StaffNames =
        ["Marta Lindqvist", "Greta Holm", "Ivo Marek", "Piers Ottaway", "Nadia Sorel", "Tom Brackley", "Ines Duarte", "Karl Wenzel"];

    /// <summary>Opens a session with these clubs and people on the running thread. The user runs the first club.</summary>
    /// <param name="players">How many players there are; those beyond the squad belong to all clubs.</param>
    public static GameSession Open(int players = 12)
    {
        var session = GameSession.Current = new GameSession(rng: new Rng(16));
        session.DateManager.SetDate(new DateTime(2019, 8, 17));
        AddClubs(session);
        for (var i = 0; i < players; i++)
            session.DataManager.AddPlayer(NewPlayer(session, i));
        for (var i = 0; i < StaffNames.Length; i++)
            session.DataManager.AddStaff(NewStaff(session, i));

        session.DataManager.CurrentUser =
            new QXVUser { _firstName = "Ada", _lastName = "Quill", _club = 1, _coins = 30_400, currentAgent = -1, _avatar = AvatarSeed.GetRandomSeed(1, 0) };
        session.DataManager.InitialiseClubs(newGame: false);
        GameController.Create(session);
        session.CompetitionManager.SetCompetitionName("E_2", "Second Division");
        AddFixtures(session);
        return session;
    }

    private static void AddClubs(GameSession session)
    {
        for (var i = 0; i < Clubs.Length; i++)
        {
            var (name, first, second, style) = Clubs[i];
            session.DataManager.AddClub(new Club
            {
                ClubID = i + 1,
                ClubName = name,
                Country = Country.England,
                Tier = 2,
                Color1 = first,
                Color2 = second,
                KitStyle = style,
                StadiumLevel = 12,
                Fanbase = 90_000,
                _leagueRank = i + 1,
            });
        }
    }

    private static Player NewPlayer(GameSession session, int i)
    {
        var (name, nationality, position, age, rating, wage) = Squad[i % Squad.Length];
        var dice = session.Rng;
        if (i >= Squad.Length)
            (name, age, rating, wage) = ($"{name[0]}. {Squad[dice.Range(0, Squad.Length)].Name.Split(' ')[1]}",
                dice.Range(17, 36), dice.Range(45, 85), dice.Range(10, 400) * 50);
        var player = new Player
        {
            _pID = (short)i,
            PlayerName = name,
            Nationality = nationality,
            Position = position,
            DateOfBirth = $"3/9/{2019 - age}",
            ClubID = i < Squad.Length ? 1 : 1 + i % Clubs.Length,
            ContractStart = "7/1/2018",
            ContractEnd = $"6/30/{2020 + i % 5}",
            Overall = rating,
            wage = wage,
            Fitness = dice.Range(52, 100),
            Morale = dice.Range(15, 100),
            MoraleChange = i % 3 - 1,
            _avatarID = AvatarSeed.GetRandomSeed(AvatarSeed.Male, AvatarSeed.Young),
        };
        (player._seasonStats._matchesPlayed, player._seasonStats._goals) = ((byte)(i % 4), (ushort)(position >= PlayingPosition.CM ? i % 5 : 0));
        for (var match = 0; match < 3; match++)
            player._matchRating[match] = (short)dice.Range(560, 880);
        return player;
    }

    private static Staff NewStaff(GameSession session, int i) => new()
    {
        StaffID = (short)i,
        Name = StaffNames[i],
        Nationality = Squad[i].Nationality,
        Position = (StaffType)i,
        DateOfBirth = $"5/2/{1984 - 3 * i}",
        ClubID = 1,
        ContractStart = "7/1/2018",
        ContractEnd = 2021,
        Rating = 48 + 5 * i,
        wage = 2_500 + 850 * i,
        Morale = 95 - 11 * i,
        MoraleChange = i % 3 - 1,
        _avatarID = AvatarSeed.GetRandomSeed(i % 5 < 2 ? AvatarSeed.Female : AvatarSeed.Male, i % 2),
    };

    private static void AddFixtures(GameSession session)
    {
        var clubs = session.DataManager.Clubs;
        var fixtures = new List<Fixture>();
        for (var round = 0; round < 7; round++)
        {
            for (var i = 0; i < clubs.Count / 2; i++)
            {
                var (home, away) = (clubs[(round + i) % clubs.Count], clubs[(round + clubs.Count - 1 - i) % clubs.Count]);
                var day = new DateTime(2019, 7, 20).AddDays(7 * round);
                var fixture = new Fixture { _gameID = fixtures.Count, _compID = "E_2", _matchDate = day, _played = round < 4 }.SetPairing(home, away);
                fixtures.Add(fixture);
                if (!fixture._played)
                    continue;
                (fixture._homeScore, fixture._awayScore) = ((byte)session.Rng.Range(0, 4), (byte)session.Rng.Range(0, 3));
                home.AddLeagueResult(fixture._homeScore, fixture._awayScore);
                away.AddLeagueResult(fixture._awayScore, fixture._homeScore);
            }
        }
        session.FixtureManager.SetFixtures(fixtures);
        foreach (var (rank, club) in clubs.OrderByDescending(club => club.GetLeagueInfo().points)
            .ThenByDescending(club => club.GetLeagueInfo().goalDiff).Index())
            club.SetCurrentRank(rank + 1);
    }
}
