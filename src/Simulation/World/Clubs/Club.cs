namespace Pitchwright.Simulation;

/// <summary>One football club of the world, with the three controllers that run its money, its staff and its squad.</summary>
public sealed partial class Club : IListData
{
    public const int maxFanbase = 5_000_000;
    public const int maxStadiumLevel = 35;

    private const int MinFanbase = 50_000;

    public int ClubID;
    public string ClubName = "";
    public Country Country;
    public int Tier;
    public int LastTier;
    public string Ground = "";
    public int BoardStyle;
    public PlayStyle PlayingStyle;
    public int StadiumLevel;
    public int FacilitiesLevel;
    public int TrainingLevel;
    public int YouthLevel;
    public int FitnessLevel;
    public int MedicalLevel;
    public int KitStyle;
    public string Color1 = "";
    public string Color2 = "";
    public int Fanbase;
    public int ExpectedRank;
    public int _oldRank;
    public int _lastSeasonRank;
    public readonly SeasonStats _seasonStats = new();
    public readonly FinanceController _financeController = new();
    public readonly StaffController _staffController = new();
    public readonly SquadController _squadController = new();
    public readonly LeagueInfo _leagueInfo = new();
    public League? _currentLeague;
    public int _leagueRank = 1;
    public int daysTakenToChangePlayStyleMultiplier = 120;

    private bool _initialised;

    /// <summary>Hears of every league result of any club in the running session.</summary>
    public static Signal LeagueInfoUpdated => DataManager.Instance.LeagueInfoUpdated;

    public Country GetCountry() => Country;

    public int GetTier(bool applyLowerLimit = false) => applyLowerLimit ? Math.Min(Tier, 6) : Tier;

    public int GetFinancialTier() => Math.Min(Tier, 5);

    /// <summary>Whether the club stands below the last league of its country.</summary>
    public bool IsDummy() => !HasLeagueOfTier(Tier, Country);

    /// <summary>Whether the user works here: much happens for his club alone.</summary>
    internal bool IsUsersClub => MyClub == this;

    public bool IsCustomClub() => HasUser && User.CustomClub == ClubID;

    /// <summary>Which of all badges the club wears; for the club that he founded the user has chosen one.</summary>
    public int Badge => IsCustomClub() || HasUser && User.ClubLeftBehind == ClubID ? User._clubBadge : ClubID;

    /// <summary>The holder of a role: the first eight roles always have one, a caretaker if need be.</summary>
    public Staff? GetStaffMember(StaffType role) => _staffController.GetStaffMember(role);

    public void SetSponsorsForNewManager() => _financeController.SetSponsorsForNewManager();

    /// <summary>Links the club with its people and its money, once the whole world is loaded.</summary>
    public void Initialise(bool newGame)
    {
        if (_initialised)
        {
            Log.Warning("Squad already initialised");
            return;
        }

        _staffController.Initialise(this);
        _financeController.Initialise(this);
        _squadController.Initialise(this);
        if (newGame)
            PrepareFirstSeason();

        _initialised = true;
        LimitStadiumLevel();
    }

    /// <summary>Runs for every club after all of them are initialised.</summary>
    public void PostInitialisation() => _squadController.ReregisterLoans();

    public void ResetSeasonStats() => _seasonStats.Reset();

    /// <summary>Counts a match: <paramref name="result"/> is 1 for a win, 0 for a draw, -1 for a loss.</summary>
    public void UpdateSeasonStats(int result, int attendance, bool hosting) => _seasonStats.Add(result, attendance, hosting);

    public int GetGamesPlayed() => _seasonStats.played;

    public LeagueInfo GetLeagueInfo() => _leagueInfo;

    public void ClearLeagueInfo() => _leagueInfo.Clear();

    public void AddLeagueResult(int goalsFor, int goalsAgainst)
    {
        _leagueInfo.AddResult(goalsFor, goalsAgainst);
        LeagueInfoUpdated.Raise();
        CheckHalfwayComplaint();
    }

    public void SetCurrentLeague(League? league) => _currentLeague = league;

    public void SetCurrentRank(int rank) => _leagueRank = rank;

    public int GetCurrentRank() => _leagueRank;

    public void SetLastSeasonRank() => _lastSeasonRank = _leagueRank;

    public void AdjustFanbase(int amount) => Fanbase = (int)Math.Clamp((long)Fanbase + amount, MinFanbase, maxFanbase);

    /// <summary>Multiplies the fanbase: 1.05 adds 5 percent.</summary>
    public void AdjustFanbaseByPercentage(float factor)
    {
        var fans = Fanbase * factor;
        if (!float.IsNaN(fans))
            Fanbase = (int)Math.Clamp(fans, MinFanbase, maxFanbase);
    }

    public bool CanIncreaseFanbase() => Fanbase < 4_500_000;

    private static bool HasLeagueOfTier(int tier, Country country) =>
        CompetitionManager.Instance.GetLeagueCountForCountry(country) >= tier;

    private void PrepareFirstSeason()
    {
        _financeController.CalculateBudgets();
        LastTier = Tier;
        foreach (var player in _squadController.GetPlayers())
            player.Wage = player.GetWageEstimateForClub(this);
        _staffController.InitialiseWages();
        _squadController.DetermineRetirees();
    }

    /// <summary>Half a season in, the manager of a director's club says if the board asks for too much.</summary>
    private void CheckHalfwayComplaint()
    {
        if (!IsUsersClub || User.PlayingInManagerRole)
            return;
        if (_currentLeague is null || _leagueInfo.played != _currentLeague.GetTeamCount() / 2)
            return;
        if (GetStaffMember(StaffType.Manager) is not { } manager)
            return;

        if (GetClubRating() < manager.Rating - 2 && _leagueRank > GetExpectedFinishLowerBound() + 3)
        {
            TickerTapeList.Instance.NewMessage(manager, TickerTapeEntry.TickerTapePanelType.ManagerTargetsToHard,
                ScriptLocalization.ButtonOkay, ScriptLocalization.ViewExpectations, delay: 1);
        }
    }

    /// <summary>What the club's matches of this season came to.</summary>
    public sealed class SeasonStats
    {
        public int played;
        public int won;
        public int drawn;
        public int lost;
        public int highestAttendance;
        public int lowestAttendance;

        internal void Reset() => played = won = drawn = lost = highestAttendance = lowestAttendance = 0;

        internal void Add(int result, int attendance, bool hosting)
        {
            played++;
            if (hosting)
            {
                highestAttendance = Math.Max(highestAttendance, attendance);
                lowestAttendance = lowestAttendance == 0 ? attendance : Math.Min(lowestAttendance, attendance);
            }

            switch (result)
            {
                case 1: won++; break;
                case 0: drawn++; break;
                case -1: lost++; break;
            }
        }
    }
}
