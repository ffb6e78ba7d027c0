namespace Pitchwright.Simulation;

/// <summary>Every match of the running season, in the order of date and id, quickly found by id, day, competition and club.</summary>
public sealed partial class FixtureManager
{
    private FixtureIndex _index = new();

    public static FixtureManager Instance => GameSession.Current.FixtureManager;

    /// <summary>All matches by date, then by id.</summary>
    public IReadOnlyList<Fixture> AllFixtures => _index.All;

    public FixtureGenerator Generator { get; } = new();

    /// <summary>The id that the next match gets.</summary>
    public int FixtureCount => _index.HighestId + 1;

    public void HardReset() => _index = new FixtureIndex();

    /// <summary>Replaces the finished season by a new one: clubs go up and down, then everything gets its date.</summary>
    public void GenerateFixtures(bool firstSeason)
    {
        if (!firstSeason)
            CompetitionManager.Instance.HandlePromotionRelegation();

        HardReset();
        AddFixtures(Generator.GenerateFixtures());
        if (!firstSeason)
            SendFixtureEmails();
    }

    /// <summary>Numbers the matches in the order of the list and takes them in.</summary>
    public void AddFixtures(IReadOnlyList<Fixture> fixtures)
    {
        var id = FixtureCount;
        foreach (var fixture in fixtures)
        {
            fixture._gameID = id++;
            fixture.Store = this;
        }

        _index.AddRange(fixtures);
    }

    public void AddFixture(Fixture fixture) => AddFixtures([fixture]);

    public byte[] Serialize() => RecordFile.Write(AllFixtures);

    /// <summary>Writes all matches beside the old file, then puts them in its place.</summary>
    public void SaveFixtureListBinary(string filePath) => WholeFile.Write(filePath, Serialize());

    public void LoadFixtures(string path) => LoadFixtures(File.ReadAllBytes(path));

    /// <summary>Takes the matches of a running career in the place of the present ones, once all of them are read.</summary>
    public void LoadFixtures(byte[] fixtureData)
    {
        if (fixtureData.Length == 0)
            throw new DamagedRecordException(SavedWorld.Fixtures, 0, "a running career has matches");

        TakeOver(RecordFile.Read<Fixture>(fixtureData, SavedWorld.Fixtures, DataManager.SAVE_VERSION));
    }

    /// <summary>Takes over matches whose days before today must all have been played.</summary>
    public void SetFixtures(IReadOnlyList<Fixture> fixtures)
    {
        var today = Today;
        if (fixtures.FirstOrDefault(f => !f._played && f._matchDate < today) is { } missed)
            throw new InvalidDataException($"Loaded fixture is unplayed when match data is passed {missed._compID} Round {missed._round}");

        TakeOver(fixtures);
    }

    /// <summary>Tells the user what his club's new season brings first.</summary>
    public void SendFixtureEmails()
    {
        if (MyClub is not { _currentLeague: { } league } club)
            return;

        var friendlies = OfClub(club).FindAll(f => f._fixtureType == FixtureType.Friendly);
        if (friendlies.Count >= 3)
            Send(Mail.MailType.Friendlies, friendlies[0]._gameID, friendlies[1]._gameID, friendlies[2]._gameID);
        if (GetNextFixtureForClubInCompetition(club, league._compID) is { } first)
            Send(Mail.MailType.Fixtures, first._gameID, 0, 0);

        static void Send(Mail.MailType type, int value1, int value2, int value3) =>
            MailManager.Instance.AddMail(type, ScriptLocalization.The_Board, expiry: 4, action: MailAction.Attention,
                value1: value1, value2: value2, value3: value3, value4: 0, value5: 0);
    }

    internal void ForgetClubs(Fixture fixture) => _index.RemoveClubs(fixture);

    internal void RememberClubs(Fixture fixture) => _index.AddClubs(fixture);

    private void TakeOver(IReadOnlyList<Fixture> fixtures)
    {
        foreach (var fixture in fixtures)
        {
            fixture.Initialise();
            fixture.Store = this;
        }

        var index = new FixtureIndex();
        index.AddRange(fixtures);
        _index = index;
    }
}
