/*
 * Gives the finance pages their common frame: title, tabs, the page itself and a notice for a user
 * without a club. Build runs first and asks the derived class for its content through BuildPage.
 * OnShow then marks the right tab, subscribes to the events that can change the figures and calls
 * Refresh. Refresh passes the club and its books to the derived Show, so a page only has to lay
 * out its elements and fill them.
 */
namespace Pitchwright.Game;

/// <summary>One of the six pages of the club's money. It shows the books as they are whenever they, the inbox or the coins have changed.</summary>
public abstract class FinanceTab : BasePanel
{
    /// <summary>
    /// A tab is known by its position here: the order gives the captions, OnShow looks up the index
    /// to select, and ChangeTab turns an index back into a screen. A finance page missing from the
    /// list would get -1 as its selected tab.
    /// </summary>
    private static readonly (ScreenID Screen, string Term)[] s_tabs =
    [
        (ScreenID.Finances, ScriptTerms.Game_Overview),
        (ScreenID.Accounts, ScriptTerms.MoneyAccounts),
        (ScreenID.Budgets, ScriptTerms.Budgets),
        (ScreenID.MatchDayIncome, ScriptTerms.Matchday_Revenues),
        (ScreenID.Sponsors, ScriptTerms.Sponsorships),
        (ScreenID.Advertising, ScriptTerms.Stadium_Advertising),
    ];

    private readonly TitleBar _titleBar = new() { Title = ScriptTerms.Finances };
    private readonly TermLabel _noClub = new(ScriptTerms.MoneyNoClub) { Grow = 1, Colour = Theme.Quiet, FontSize = Letter.Lead, TextAlign = Align.Centre };
    private Tabs _tabs = null!;
    private Element _page = null!;

    protected FinanceTab(ScreenID id) => (ID, Section) = (id, ScreenID.Finances);

    /// <summary>
    /// Needs a Stage, so it can be read while the page is being built or later, but not from a
    /// constructor that runs before the panel has one.
    /// </summary>
    protected bool IsUpright => Stage!.IsPortrait;

    protected static string Money(long amount) => NumberText.Money(amount);

    protected static string Signed(int amount) => NumberText.Signed(amount, Money);

    protected static Label Large(float size) => new()
    {
        FontSize = size,
        Weight = FontWeight.Bold,
        LineHeight = 1.15f,
        Fit = true,
        SmallestFontSize = Letter.Body,
    };

    /// <summary>Beside each other; upright, one below the other.</summary>
    protected Line Flow(params IReadOnlyList<Element> parts) =>
        IsUpright ? new Column { Gap = Space.Card, Children = parts } : new Row { Gap = Space.Card, Children = parts };

    /// <summary>
    /// Sealed so that each page keeps the frame; _tabs and _page are set here and must exist before
    /// OnShow uses them.
    /// </summary>
    protected sealed override Element Build()
    {
        _tabs = new Tabs { Terms = [.. s_tabs.Select(tab => tab.Term)], Changed = ChangeTab, Firm = true };
        _page = BuildPage();
        _page.Grow = 1;
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_titleBar, _tabs, _page, _noClub] };
    }

    protected abstract Element BuildPage();

    /// <summary>
    /// Called only with a club present, possibly many times while the page is open, so it must set
    /// every changing value anew.
    /// </summary>
    protected abstract void Show(Club club, FinanceController books);

    protected override void OnShow()
    {
        _tabs.Selected = Array.FindIndex(s_tabs, tab => tab.Screen == ID);
        Listen(MyClub?._financeController.FinancesUpdated, Refresh);
        Listen(MailManager.Instance.MailBoxUpdated, Refresh);
        Listen(User.BalanceChanged, () => Invoke(Refresh, 0));
        Refresh();
    }

    /// <summary>The tabs stand still while their pages change.</summary>
    protected override TransitionManager MakeTransitions() =>
        new() { BringIn = [Transition.Fade(1, 1, 0.01f)], Dismiss = [Transition.Fade(0, 0, 0.01f)], m_unscaledTime = true };

    /// <summary>
    /// Either the page or the notice is active, never both. Without a club Show is skipped and the
    /// page keeps its old values, hidden.
    /// </summary>
    private void Refresh()
    {
        (_page.Active, _noClub.Active, _titleBar.Subtitle) = (MyClub is not null, MyClub is null, MyClub?.ClubName ?? "");
        if (MyClub is { } club)
            Show(club, club._financeController);
    }

    /// <summary>The way back leads out of the finances, not from tab to tab.</summary>
    private void ChangeTab(int number) => GetParentGroup()!.ShowPanel(PanelManager.Instance.Get(s_tabs[number].Screen)!, storePrevious: false);
}
