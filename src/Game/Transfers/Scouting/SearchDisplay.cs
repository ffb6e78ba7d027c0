/*
 * Turns one scouting slot into a clickable box with three states. ShowSearch, ShowFree and
 * ShowUnavailable each go through Show, which sets the texts, the click action and the visible
 * parts together, and then add what is particular to their state. _search is non-null just while a
 * search is displayed, and both buttons and Refresh depend on it. The owner picks the state, but
 * Refresh can turn a finished search into a free slot by itself.
 */
namespace Pitchwright.Game;

/// <summary>One of the scout's slots: a running search, room for one, or more than he can manage.</summary>
public sealed class SearchDisplay : ClickArea
{
    private readonly int _slot;
    /// <summary>
    /// Shares its place with _role; Show activates one of the two.
    /// </summary>
    private readonly Image _icon = new() { Size = new(30), Place = Place.Centre };
    private readonly RoleChip _role = new() { Size = new(48, 28), Place = Place.Centre, FontSize = Letter.Body };
    private readonly TermLabel _title = new() { FontSize = 18, Weight = FontWeight.Bold };
    private readonly Label _explanation = new() { Colour = Theme.Quiet };
    private readonly Bar _progress = new() { Fill = Theme.Information };
    private readonly PushButton _speedUp = new() { Term = ScriptTerms.Expedite, Icon = Icons.Fast, Firm = true };
    private readonly IconButton _cancel = new() { Icon = Icons.Close, Firm = true };
    private PlayerSearchRequest? _search;

    public SearchDisplay(int slot)
    {
        _slot = slot;
        (Padding, Corners, MinHeight, Border) = ((Space.Page, Space.Row), Corner.Card, 76, Theme.Edge);
        // Both handlers read _search when pressed, not when built, so they follow whichever search
        // is shown. The ! relies on Show, which deactivates the buttons when there is none.
        _cancel.Clicked = () => TransferMarket.Instance.CancelScoutSearch(_search!._position);
        _speedUp.Clicked = () => PanelManager.Instance.OfferScoutSpeedUp(_search!._position);
        Children =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Children =
                [
                    new Element { Size = new(52), Firm = true, Children = [_icon, _role] },
                    new Column { Grow = 1, Gap = Space.Tight, Children = [_title, _explanation, _progress] },
                    _speedUp,
                    _cancel,
                ],
            },
        ];
    }

    public void ShowSearch(PlayerSearchRequest search)
    {
        // The enum's value is the index into ScoutAgeBands, so the two must keep the same order.
        // Young alone gets another wording.
        var ages = search.ScoutAges == ScoutAges.Young ? ScriptTerms.UnderTwentyOne : FilterOptions.ScoutAgeBands[(int)search.ScoutAges].Item1;
        var kind = search.IsLoanSearch ? ScriptLocalization.Loan : ScriptLocalization.Transfer;
        var days = Utils.StringFormat(ScriptLocalization.ScoutDaysSoFar, search._searchDuration);
        Show(search, FilterOptions.ScoutPositions[(int)search._position].Term, $"{Localization.Text(ages)} · {kind} · {days}",
            () => Screens.Show(ScreenID.Shortlist));
        _role.Position = search._position;
        // The added 1 keeps the bar short of full when the duration is reached, and as a float it
        // rules out integer division: 6 days of 11 give 6 / 12 = 0.5.
        _progress.Value = search._searchDuration / (TransferMarket.Instance.GetSearchDuration() + 1f);
        // This has to follow Show, which switches the button on for any search.
        _speedUp.Active = TransferMarket.Instance.CanOptimizeScoutSearch(search._position);
        _cancel.Hint = ScriptLocalization.Cancel;
    }

    public void ShowFree()
    {
        // Show comes first because it resets Background to Card.Surface, which would undo the
        // colour set below.
        Show(null, ScriptTerms.Tap_to_start_new_search, ScriptLocalization.Let_me_know_what_sort_of_players_you_are_looking_f, Screens.OpenScoutSearch);
        (_icon.Sprite, _icon.Tint, Background) = (Icons.Plus, Theme.Text, ClubTheme.Lit);
    }

    public void ShowUnavailable()
    {
        // Slots count from 0, so slot 2 asks for 3 * RatingPerSearch.
        var needed = Utils.StringFormat(ScriptLocalization.RatingOfRequired, (_slot + 1) * TransferMarket.RatingPerSearch);
        Show(null, ScriptTerms.Better_scout_rating_needed_for_this_search, needed, null);
        (_icon.Sprite, _icon.Tint, Background) = (Icons.Lock, Theme.Faint, null);
    }

    /// <summary>Reads its search again; one that has ended leaves the slot free.</summary>
    public void Refresh()
    {
        if (_search is null)
            return;
        if (TransferMarket.Instance.DoesScoutSearchAlreadyExist(_search._position))
            ShowSearch(_search);
        else
            ShowFree();
    }

    private void Show(PlayerSearchRequest? search, string title, string explanation, Action? pressed)
    {
        (_search, _title.Term, _explanation.Text, Clicked, Background) = (search, title, explanation, pressed, Card.Surface);
        _title.Colour = pressed is null ? Theme.Faint : Theme.Text;
        _role.Active = _progress.Active = _speedUp.Active = _cancel.Active = search is not null;
        _icon.Active = search is null;
    }
}
