/*
 * Decides which clubs the job browser lists and when the list is read again. The mode and the
 * agent's search together pick one of three sources: a league of the user's choice, the agent's
 * finds, or the vacancies followed by some clubs out of reach. Open sets both and then either
 * redraws the screen or brings it in. ShowMode sets the title and tabs to match and ends, directly
 * or through the country dropdown, in PopulateJobsList.
 */
namespace Pitchwright.Game;

/// <summary>Where the user looks for a club: among the vacancies, in any league he likes, or in what his agent has found.</summary>
public sealed partial class JobsScreen_Panel : BasePanel
{
    private const int ClubsOutOfReach = 12;

    /// <summary>
    /// Null means that no agent's search is on show; otherwise it holds the two wishes the search
    /// was made with.
    /// </summary>
    private (bool HigherRated, bool PreferredCountry)? _agentSearch;
    /// <summary>
    /// Outlives Dismiss, which clears only _agentSearch, so that OnShow can bring the search back
    /// for a user with a club.
    /// </summary>
    private (bool, bool)? _lastAgentSearch;
    private List<Country> countryReference = [];

    public enum GameMode
    {
        Career = 0,
        AnyClub = 1,
    }

    public GameMode gameMode { get; private set; }

    protected internal override Button? DefaultButton => _browser.InterviewButton;

    /// <summary>
    /// The dropdown's position is an index into countryReference, so the list must be filled, and
    /// in the same order as the options, before this is read.
    /// </summary>
    private Country ChosenCountry => countryReference[countryDropdown.Value];

    public void OnCarrerMode() => Open(GameMode.Career, null);

    public void OnAgentMode(bool higherRated, bool prefferedCountry) => Open(GameMode.Career, (higherRated, prefferedCountry));

    /// <summary>Opens every club to somebody without one, and takes the price if he hasn't paid it yet.</summary>
    public void OnChooseAnyClub()
    {
        if (MyClub is not null)
            return;

        // The purchase is only tried if the mode isn't paid for already, because the second
        // condition is skipped when the first one holds.
        if (User.AnyClubModePurchased || StoreManager.MakeCurrencyPurchase(StoreManager.PurchaseID.ChooseAnyClubMode))
            Open(GameMode.AnyClub, null);
        else
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
    }

    public override void Dismiss(bool calledByManager)
    {
        _agentSearch = null;
        base.Dismiss(calledByManager);
    }

    protected override void OnShow()
    {
        Listen(GameController.Instance!.AdvanceFinished, PopulateJobsList);
        Listen(User.BadgeChanged, PopulateJobsList);
        Listen(User.AgentChanged, PopulateJobsList);
        // The any-club mode may still be set from an earlier visit, so it is dropped if the user
        // has since found a club or hasn't paid for it.
        if (MyClub is not null || !User.AnyClubModePurchased)
            gameMode = GameMode.Career;

        // Who has a club came by his agent's search, and finds it again on the way back from an offer.
        if (MyClub is not null)
            _agentSearch = _lastAgentSearch;
        ShowMode();
    }

    /// <summary>
    /// The state is stored before anything is shown, because ShowMode reads it. Opening without a
    /// search also wipes the remembered one, so an old search can't return later.
    /// </summary>
    private void Open(GameMode mode, (bool, bool)? agentSearch)
    {
        (gameMode, _agentSearch, _lastAgentSearch) = (mode, agentSearch, agentSearch);
        if (GetParentGroup()?.ActivePanel == this)
            ShowMode();
        else
            BringIn();
    }

    private void AskForAnyClub()
    {
        // Somebody who has paid goes straight in; the question is only for those who still have to
        // pay, and its yes leads to the same method.
        if (User.AnyClubModePurchased)
        {
            OnChooseAnyClub();
            return;
        }

        var price = StoreManager.GetBasePrice(StoreManager.PurchaseID.ChooseAnyClubMode);
        var text = Prose.Sentences(ScriptLocalization.Chooseanyclubtext, Utils.StringFormat(ScriptLocalization.JobsAnyClubPrice, price));
        PanelManager.Instance.Ask(new Question(ScriptLocalization.Chooseanyclub, text, OnChooseAnyClub)
        {
            YesTerm = ScriptTerms.PROCEED,
            NoTerm = ScriptTerms.NotNow,
        });
    }

    /// <summary>
    /// Brings the title, tabs and pickers into line with the mode, then fills the list. With an
    /// agent's search on show neither tab is lit, since the finds belong to neither.
    /// </summary>
    private void ShowMode()
    {
        var anyClub = gameMode == GameMode.AnyClub;
        _title.Subtitle = _agentSearch is not null ? ScriptLocalization.JobsFoundByAgent
            : MyClub is null && !User.ChoosingFirstJob ? ScriptLocalization.OutOfWork
            : "";
        (_modes.Active, _leagues.Active) = (MyClub is null, anyClub);
        _vacancies.SetQuietly(!anyClub && _agentSearch is null);
        _anyClub.SetQuietly(anyClub);
        // An empty list yields Country.Max here, which differs from a real preferred country and
        // so leads to the first setup. Once the preferred country heads the list, the dropdowns
        // keep their choice and only the clubs are read again.
        if (anyClub && countryReference.FirstOrDefault(Country.Max) != User._prefCountry)
            SetupCountryOptions();
        else
            PopulateJobsList();
    }

    private void SetupCountryOptions()
    {
        countryReference = JobSearch.Countries;
        countryDropdown.Options = [.. countryReference.Select(Utils.GetCountryString)];
        // Country and competition start at the first entry, and CountryChanged is called by hand
        // to fill what depends on it.
        countryDropdown.SetQuietly(0);
        CountryChanged();
    }

    private void CountryChanged()
    {
        var competitions = CompetitionManager.Instance;
        AvatarManager.Instance.SetCountryBadge((int)ChosenCountry, countryImage);
        // Tiers count from 1 but dropdown positions from 0. Three leagues give tiers 1, 2 and 3 at
        // positions 0, 1 and 2, which is why PopulateJobsList adds 1 to the chosen position.
        competitionDropdown.Options = [.. Enumerable.Range(1, competitions.GetLeagueCountForCountry(ChosenCountry))
            .Select(tier => competitions.GetCompetitionName(competitions.GetLeagueID(ChosenCountry, tier)))];
        competitionDropdown.SetQuietly(0);
        PopulateJobsList();
    }

    /// <summary>Nothing is listed while a day is still running: it may be the one on which the leagues change.</summary>
    private void PopulateJobsList()
    {
        // The order of the cases matters: a running day comes before everything, and the any-club
        // mode before a search. The pattern on _agentSearch only matches if it isn't null, so the
        // vacancies are what is left.
        if (GameController.Instance!.IsAdvancing())
            _browser.Show([], emptyTerm: ScriptTerms.JobsDayEnding);
        else if (gameMode == GameMode.AnyClub)
            _browser.Show(JobSearch.ClubsOfLeague(ChosenCountry, competitionDropdown.Value + 1), anyClub: true);
        else if (_agentSearch is var (higherRated, preferredCountry))
            _browser.Show(JobSearch.AgentsFinds(higherRated, preferredCountry));
        else
            _browser.Show([.. JobManager.Instance.Vacancies, .. JobSearch.OutOfReach(ClubsOutOfReach)]);
    }
}
