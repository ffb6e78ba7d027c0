namespace Pitchwright.Simulation;

/// <summary>Every competition of the world, and the way from a match to the competition that it belongs to.</summary>
public sealed partial class CompetitionManager
{
    public static CompetitionManager Instance => GameSession.Current.CompetitionManager;

    public IReadOnlyList<League> Leagues => throw new NotImplementedException();

    public IReadOnlyList<CupData> Cups => throw new NotImplementedException();

    public ChampionsLeague ChampsLeague => throw new NotImplementedException();

    public EuropaLeague EuroLeague => throw new NotImplementedException();

    public void HardReset() => throw new NotImplementedException();

    public void InitialiseLeagues() => throw new NotImplementedException();

    public void InitialiseCups() => throw new NotImplementedException();

    public void InitialiseLoadedGame(bool newGame) => throw new NotImplementedException();

    public void UpdateClubRanks() => throw new NotImplementedException();

    public void ResetCups() => throw new NotImplementedException();

    public void HandlePromotionRelegation() => throw new NotImplementedException();

    public void StoreCupWinners() => throw new NotImplementedException();

    public void ReportMatchResult(Fixture fixture) => throw new NotImplementedException();

    public void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank) => throw new NotImplementedException();

    public bool GoToExtraTime(Fixture fixture) => throw new NotImplementedException();

    public int GetRevenueType(Fixture fixture) => throw new NotImplementedException();

    public int GetPrematchAward(Fixture fixture) => 0;

    public bool CheckForClubCupDrawMessages(Fixture fixture) => throw new NotImplementedException();

    public bool CheckForClubCupDrawMessages(IEnumerable<Fixture> fixtures) => throw new NotImplementedException();

    public int GetLeagueCountForCountry(Country country) => throw new NotImplementedException();

    public int GetCupCountForCountry(Country country) => throw new NotImplementedException();

    public League? GetLeague(Country country, int tier) => throw new NotImplementedException();

    public string GetLeagueID(Country country, int tier) => throw new NotImplementedException();

    public League? GetLeagueByID(string id) => throw new NotImplementedException();

    public string GetCupID(Country country, int cupTier) => throw new NotImplementedException();

    public bool IsWinnersCup(string id) => throw new NotImplementedException();

    public Competition GetCompetition(string id) => throw new NotImplementedException();

    public FixtureType GetCompetitionType(string id) => throw new NotImplementedException();

    public int GetCompetitionIndex(string id) => throw new NotImplementedException();

    public CupEntry[] GetChampionsLeagueGroup(int group) => ChampsLeague.GetGroup(group);

    public CupEntry[] GetEuropaLeagueGroup(int group) => EuroLeague.GetGroup(group);

    public Club? GetCompetitionWinner(string id) => throw new NotImplementedException();

    public int GetRoundCount(string id) => throw new NotImplementedException();

    public int GetMatchCount(string id, int round) => throw new NotImplementedException();

    public bool IsInBottomTier(Club? club) => club?._currentLeague is null or { _bottomLeague: true };

    public int GetGuaranteedCLQualifiers(Country country) => 0;

    public int GetGuaranteedEuropaQualifiers(Country country) => 0;

    public string GetCountryName(Country country) => throw new NotImplementedException();

    public string GetCompetitionName(string id) => throw new NotImplementedException();

    public string GetShortCompetitionName(string id) => throw new NotImplementedException();

    public string GetRoundName(string id, int round) => throw new NotImplementedException();

    public string? GetUserSetCompetitionName(string id) => throw new NotImplementedException();

    public void SetCompetitionName(string id, string newName) => throw new NotImplementedException();

    public byte[] SerialiseCompetitionName(string id, int slot) => throw new NotImplementedException();

    public byte[] SerialiseCompetitionNames() => throw new NotImplementedException();

    public int DeserializeCompetitionName(byte[] data, int offset) => throw new NotImplementedException();

    /// <summary>Takes over a whole list of names, or, when it is damaged, none of it.</summary>
    public void ImportCompetitionNames(byte[] data) => throw new NotImplementedException();
}
