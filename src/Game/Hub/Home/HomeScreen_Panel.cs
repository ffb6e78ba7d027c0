namespace Pitchwright.Game;

/// <summary>Home: the next match, how the club stands, and the button that moves the game on.</summary>
public sealed partial class HomeScreen_Panel : LivePanel
{
    private const int MatchesOfForm = 9;

    /// <summary>The back key at home, with or without a club. A career that is only viewed can also be left unsaved, as by closing the window.</summary>
    public static bool AskToQuit()
    {
        if (GameSession.Current.Saves.IsOnlyViewed)
        {
            Stage.Current.Device.Quit();
            return true;
        }

        PanelManager.Instance.Ask(new(ScriptLocalization.HomeQuitTitle, ScriptLocalization.HomeQuitExplained, Closing.SaveAndLeave)
        {
            YesTerm = ScriptTerms.Save_And_Exit_Game,
            NoTerm = ScriptTerms.Cancel,
        });
        return true;
    }

    public override void RefreshPanel()
    {
        if (MyClub is not { } club)
            return;

        _title.TitleText = club.ClubName;
        _title.Subtitle = Standing(club);
        ShowNextMatch(club);
        _advance.SetAdvancementIcon();
        _inbox.RefreshPanel();
        _financePanel.RefreshPanel();
        _leagePanel.RefreshPanel();
        _fixturePanel.RefreshPanel();
        _fansPanel.RefreshPanel();
        _boardPanel.RefreshPanel();
        _squadStaffPanel.RefreshPanel();
    }

    protected internal override bool OnBackKey() => AskToQuit();

    protected override void OnShow()
    {
        PanelManager.Instance.ReturnHome();
        base.OnShow();
        Listen(DateManager.Instance.DateChanged, NeedsUpdate);
        Listen(GameController.Instance?.AdvanceFinished, NeedsUpdate);
        Listen(MailManager.Instance.MailBoxUpdated, NeedsUpdate);
        Listen(MyClub?._financeController.FinancesUpdated, NeedsUpdate);
        if (!TransferMarket.Instance.NeedToAdvanceNow())
            PanelManager.Instance.LetNextSpeak();
    }

    private static string Standing(Club club) => club._currentLeague switch
    {
        null => ScriptLocalization.LeagueNone,
        { HasResult: false } league => league.Name(),
        var league => Utils.StringFormat(ScriptLocalization.CurrentlyPosInLeague, club._leagueRank, league.Name()),
    };

    private void ShowNextMatch(Club club)
    {
        var fixture = FixtureManager.Instance.GetNextFixtureForClub(club);
        (_nextMatch.Active, _noMatch.Active) = (fixture is not null, fixture is null);
        if (fixture is null)
        {
            _restingBadge.SetBadge(club);
            _lastForm.Show(club, MatchesOfForm);
            return;
        }

        _nextMatch.Show(fixture, MatchFacts.Join(MatchFacts.Competition(fixture), MatchFacts.RoundSoFar(fixture)));
        _matchHistory.Show(club, club._currentLeague is null ? 0 : MatchesOfForm);
        _formCaption.Active = _matchHistory.Count > 0;
        PutFormBelowOurBadge(atHome: fixture._homeTeam == club);
    }
}
