namespace Pitchwright.Game;

/// <summary>What stands above the three screens of the leagues: their tabs, and the pickers of the one that is shown.</summary>
public sealed class LeaguesBar(int tab, params IReadOnlyList<Element> pickers) : Element
{
    private static readonly ScreenID[] s_screens = [ScreenID.Leagues, ScreenID.Fixtures, ScreenID.Leaders];

    private readonly Tabs _tabs = new() { Terms = [ScriptTerms.Competitions, ScriptTerms.LeaguesFixtures, ScriptTerms.LeaguesLeaders], Selected = tab };

    protected override Element Build()
    {
        (Firm, _tabs.Changed) = (true, Switch);
        var choices = new Row { Gap = Space.Row, Children = pickers };
        if (Stage!.IsPortrait)
            return new Column { Gap = Space.Row, Children = [_tabs, choices] };

        (_tabs.Width, choices.Grow) = (380, 1);
        return new Row { Gap = 2 * Space.Page, Children = [_tabs, choices] };
    }

    /// <summary>A tab is no step on the way back.</summary>
    private void Switch(int chosen)
    {
        _tabs.Selected = tab;
        if (PanelManager.Instance.Get(s_screens[chosen]) is { } panel)
            panel.GetParentGroup()!.ShowPanel(panel, storePrevious: false);
    }
}
