/*
 * Lets the user browse leagues and cups by country, or pick a league to edit. RefreshPanel fills
 * the country picker and chooses a start; CountryChanged then fills the competition picker and
 * CompetitionChanged shows the matching view. _isPlaced separates that first placing from later
 * refreshes, which leave the user's choice alone. The views are told apart by the position in the
 * competition picker, so the order of its ids matters.
 */
namespace Pitchwright.Game;

/// <summary>Every competition of the world: a league's table, a continental cup's groups, or a cup's last rounds.</summary>
public sealed partial class CompetitionDisplay_Panel : LivePanel
{
    private const int GroupRoundOfFirstCup = 3;
    private const int GroupRoundOfSecondCup = 1;
    private const int GroupsOfFirstCup = 8;
    private const int GroupsOfSecondCup = 12;

    /// <summary>
    /// A wish for one opening only: RefreshPanel uses it and sets it back to null.
    /// </summary>
    private Club? _startWithLeagueForClub;
    /// <summary>
    /// While false, the next RefreshPanel chooses country and competition anew; Open and
    /// OnReturnHome reset it.
    /// </summary>
    private bool _isPlaced;
    private bool _initialised;

    private bool RunAsEditor => Role == PanelRole.Editor;

    private static CompetitionManager Competitions => CompetitionManager.Instance;

    /// <summary>
    /// The club must be stored before the update is asked for, since RefreshPanel reads it.
    /// </summary>
    public void Open(Club club)
    {
        (_startWithLeagueForClub, _isPlaced, _title.Back) = (club, false, GoToLastPanel);
        NeedsUpdate();
        BringIn();
    }

    public override void RefreshPanel()
    {
        _share.Active = !RunAsEditor && Outside.Sharing.IsAvailable;
        // Already placed, so only the table's figures are renewed and the pickers stay as they
        // are.
        if (_isPlaced)
        {
            _leagueDisplay.UpdateTableDisplay();
            return;
        }

        var club = _startWithLeagueForClub ?? MyClub;
        // Read before the choices are replaced, since Picked indexes the current ones. Without any
        // club, a panel that was opened before keeps its last pick; otherwise the club's country
        // or the user's preferred one is taken.
        var start = club is null && _initialised ? _countryDropdown.Picked : new(club?.Country ?? User._prefCountry);
        _countryDropdown.Choices = GetChoices();
        _countryDropdown.Pick(start);
        // Needed because Pick is silent and doesn't raise Changed.
        CountryChanged(club);
        (_startWithLeagueForClub, _isPlaced, _initialised) = (null, true, true);
    }

    protected internal override void OnReturnHome() => (_isPlaced, _title.Back) = (false, null);

    /// <summary>
    /// False sorts before true and the sort is stable, so the user's country comes first and the
    /// rest keep their order. The continental cups are added from the first cup's round 3 on, and
    /// not in the editor.
    /// </summary>
    private List<CountryDropDown.Choice> GetChoices() =>
    [
        .. CountryDropDown.Countries.OrderBy(choice => choice.Country != MyClub?.Country),
        .. !RunAsEditor && Competitions.ChampsLeague._currentRound >= GroupRoundOfFirstCup ? CountryDropDown.ContinentalCups : [],
    ];

    private void CountryChanged(Club? club)
    {
        var (country, cup, _) = _countryDropdown.Picked;
        _competitionDropdown.IDs = cup is not null ? [ScriptLocalization.StageGroups, ScriptLocalization.StageFinals]
            : RunAsEditor ? Competitions.GetLeagueIDs(country)
            : Competitions.GetCompetitionIDs(country);
        // Quiet, so that CompetitionChanged runs just once, below. A cup opens at its finals when
        // the groups are over. For a country it is the club's league; no club, or a league from
        // elsewhere, gives -1, which Max turns into the first entry.
        if (cup is not null)
            _competitionDropdown.SetQuietly(HaveGroupsEnded(cup) ? 1 : 0);
        else
            _competitionDropdown.SetQuietly(Math.Max(0, Competitions.GetLeagueIDs(country).IndexOf(club?._currentLeague?._compID ?? "")));
        CompetitionChanged();
    }

    /// <summary>
    /// The round must be past the last group round: round 3 of the first cup still counts as
    /// groups, round 4 doesn't.
    /// </summary>
    private static bool HaveGroupsEnded(string cup) => cup == CompetitionId.ChampionsLeague
        ? Competitions.ChampsLeague._currentRound > GroupRoundOfFirstCup
        : Competitions.EuroLeague._currentRound > GroupRoundOfSecondCup;

    private void CompetitionChanged()
    {
        var (country, cup, _) = _countryDropdown.Picked;
        var (index, picked) = (_competitionDropdown.Value, _competitionDropdown.Picked);
        // Relies on the leagues standing first in the picker. With four leagues, indexes 0 to 3
        // are tiers 1 to 4, and index 4 goes to the knockout view.
        _leagueDisplayHolder.Active = cup is null && index < Competitions.GetLeagueCountForCountry(country);
        _groupsHolder.Active = cup is not null && index == 0;
        _koDisplay.Active = !_leagueDisplayHolder.Active && !_groupsHolder.Active;
        _title.Subtitle = Competitions.GetCompetitionName(cup ?? picked);
        if (_leagueDisplayHolder.Active)
            ShowLeague(country, index + 1);
        else if (_groupsHolder.Active)
            ShowGroups(cup == CompetitionId.ChampionsLeague ? (Competitions.ChampsLeague, GroupsOfFirstCup) : (Competitions.EuroLeague, GroupsOfSecondCup));
        else
            _koDisplay.SetCompetition(cup ?? picked);
    }

    private void ShowLeague(Country country, int tier)
    {
        _leagueDisplay.SetCountry(country);
        _leagueDisplay.SetTier(tier);
        _nearestDay.Show(Competitions.GetLeague(country, tier));
    }

    /// <summary>
    /// Builds new tables on each call and scrolls back to the top, so that a change of cup doesn't
    /// start halfway down.
    /// </summary>
    private void ShowGroups((ContinentalCup Cup, int Count) stage)
    {
        _groups.Children = [.. Enumerable.Range(0, stage.Count).Select(group => new CupGroup_Entry(group, stage.Cup.GetGroup(group), OpenSquad))];
        _groupsScroll.Offset = Vector2.Zero;
    }

    private void OpenSquad(Club club)
    {
        if (RunAsEditor)
            PanelManager.Instance.ShowSquadEditor(club);
        else
            PanelManager.Instance.ShowSquad(club);
    }
}
