namespace Pitchwright.Simulation;

/// <summary>The searches on which the user has sent his scout, one for a position at most.</summary>
public sealed partial class TransferMarket
{
    public const int RatingPerSearch = 30;

    private const int ExtraTries = 2;

    private OrderedDictionary<PlayingPosition, PlayerSearchRequest> _scoutSearches = [];

    public Signal OnScoutSearchCreated { get; } = new();

    /// <summary>A search has ended, or been made quicker.</summary>
    public Signal ScoutSearchChanged { get; } = new();

    /// <summary>From the goalkeepers forward.</summary>
    public List<PlayerSearchRequest> GetScoutSearches() => [.. _scoutSearches.Values.OrderBy(search => search._position)];

    public int GetMaxScoutSearches() => (Scout?.Rating ?? 0) / RatingPerSearch;

    public int GetActiveScoutSearchCount() => _scoutSearches.Count;

    public int GetRemainingScoutSearches() => GetMaxScoutSearches() - GetActiveScoutSearchCount();

    public bool DoesScoutSearchAlreadyExist(PlayingPosition position) => _scoutSearches.ContainsKey(position);

    /// <summary>How many of the market's working days a search takes: the fewer, the better the scout is beside his club.</summary>
    public int GetSearchDuration() => Math.Max(1, -ScoutsLead / 2 + 5);

    /// <summary>Sends the scout, also one who has no time: he then asks what to do. False if he is looking for that position already.</summary>
    public bool StartScoutSearch(PlayingPosition position, ScoutAges ages, bool forLoan)
    {
        var hasTime = GetRemainingScoutSearches() >= 1;
        if (MyClub is not { } club || !AddScoutSearch(MakeScoutSearch(club, position, ages, forLoan)))
            return false;

        var (type, back) = hasTime
            ? (TickerTapeEntry.TickerTapePanelType.ScoutSearchStart, ScriptLocalization.NormalSearch)
            : (TickerTapeEntry.TickerTapePanelType.ScoutSearchTooBusy, ScriptLocalization.CancelSearch);
        TickerTapeList.Instance.NewMessage(Scout, type, back, ScriptLocalization.QuickSearch, delay: 0,
            param1: (int)position, param2: StoreManager.GetBasePrice(StoreManager.PurchaseID.SpeedUpScout));
        return true;
    }

    public bool AddScoutSearch(PlayerSearchRequest request)
    {
        if (!_scoutSearches.TryAdd(request._position, request))
        {
            Screens.ShowWarning(ScriptLocalization.SearchAlreadyActive, ScriptLocalization.AlreadySearchingForPlayersChangeCriteria, Scout?._avatarID ?? -1);
            return false;
        }

        OnScoutSearchCreated.Raise();
        return true;
    }

    public void CancelScoutSearch(PlayingPosition position)
    {
        if (_scoutSearches.Remove(position))
            ScoutSearchChanged.Raise();
    }

    public void ClearScoutSearches() => _scoutSearches.Clear();

    /// <summary>Whether a quick search would gain a day, or keep a search that the scout has no time for.</summary>
    public bool CanOptimizeScoutSearch(PlayingPosition position) => _scoutSearches.TryGetValue(position, out var search)
        && (Math.Max(search._searchDuration, 1) < GetSearchDuration() || (search._searchDuration == 0 && GetRemainingScoutSearches() < 0));

    /// <summary>The quick search, which the store calls once it is paid for.</summary>
    public void OptimizeScoutSearch(PlayingPosition position)
    {
        if (!_scoutSearches.TryGetValue(position, out var search))
            return;

        Log.Info("Search optimized");
        search._searchDuration += GetSearchDuration() - 1;
        ScoutSearchChanged.Raise();
    }

    public void UpdateScoutSearches()
    {
        if (MyClub is not { } club)
        {
            ClearScoutSearches();
            return;
        }

        foreach (var search in GetScoutSearches())
        {
            if (++search._searchDuration > GetSearchDuration())
                Report(search, FindForScout(search, club));
        }
    }

    private static Staff? Scout => MyClub?.GetStaffMember(StaffType.Scout);

    private static int ScoutsLead => (Scout?.Rating - MyClub?.GetClubRating()) ?? 0;

    private static PlayerSearchRequest MakeScoutSearch(Club club, PlayingPosition position, ScoutAges ages, bool forLoan)
    {
        var finances = club._financeController;
        var target = GetRatingToAimAt(club, Scout!);
        return forLoan
            ? new PlayerSearchRequest(club, position, (PlayingPosition)ages, TransferPrio.Reserve, GetFloorBelow(target, 5), target + 4,
                Math.Min(finances.GetRemainingWageBudget(perWeek: true), (int)(2.5f * finances.GetAveragePlayerWageBill())))
            : new PlayerSearchRequest(club, position, (PlayingPosition)ages, TransferPrio.FirstString, GetFloorBelow(target, 7), target + 2,
                Utils.ClampMoney(2L * finances.GetRemainingTransferBudget(excludeWitheld: true)));
    }

    private List<Player> FindForScout(PlayerSearchRequest search, Club club)
    {
        var requestee = search._requestee!;
        var fitting = (search.IsLoanSearch ? _transferList : AllPlayers).Where(player => player.Position == search._position
            && (search.ScoutAges == ScoutAges.Young ? player.Potential : player.Overall) > search._minRating && player.Overall < search._targetRating
            && player._currentClub is not null && IsWithinReach(player, club) && IsOfAge(player.GetAge(), search));
        return search.IsLoanSearch
            ? [.. fitting.Where(player => CanBeTakenBy(player, requestee) && !HasOfferBeenMadeForPlayer(player)
                && player.Wage < 5L * search._maxPrice && player.IsPlayerLoanableByClub(club, includeUnlistedProspects: true))]
            : [.. fitting.Where(player => IsWorthBuying(player, requestee, search._maxPrice))];
    }

    private static bool IsOfAge(int age, PlayerSearchRequest search) => search.ScoutAges switch
    {
        ScoutAges.Established => age >= 21 && (age <= 28 || search.IsLoanSearch),
        ScoutAges.Older => age >= 29,
        ScoutAges.Young => age <= 20,
        _ => true,
    };

    private void Report(PlayerSearchRequest search, List<Player> found)
    {
        if (found.Count == 0 && search._searchDuration <= GetSearchDuration() + ExtraTries)
            return;

        CancelScoutSearch(search._position);
        foreach (var player in Utils.GetRandomElements(found, Math.Max(ScoutsLead + 5, 3)))
            AddShortlistedPlayer(player, StaffType.Scout);

        var (type, back, advance) = found.Count == 0
            ? (TickerTapeEntry.TickerTapePanelType.ScoutSearchNoResults, null, ScriptLocalization.ButtonOkay)
            : (TickerTapeEntry.TickerTapePanelType.ScoutSearchResults, ScriptLocalization.ButtonOkay, ScriptLocalization.PlayerShortlists);
        TickerTapeList.Instance.NewMessage(Scout, type, back, advance, delay: 0, param1: (int)search._position);
    }
}
