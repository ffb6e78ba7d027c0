using static Pitchwright.Simulation.MatchEngine;

namespace Pitchwright.Game;

/// <summary>Who has the ball and how far he has come, what comes of it, and in which thirds the match has been played.</summary>
public sealed partial class MatchDisplayPanel_Pitch : MatchDisplayPanel, IMatchListener
{
    private const float FadeSeconds = 0.1f;
    private const int Foremost = 2;

    private readonly int[] _thirdCounts = new int[3];
    private int _teamInPos = -1;

    /// <summary>The side whose chevrons are to be seen; after a kick-off nobody's, until the ball changes sides.</summary>
    private int _rowShown = -1;
    private bool _skipUpdate;
    private bool _skippingMatch;
    private bool _shootout;

    public override void PanelBringIn()
    {
        base.PanelBringIn();
        _arrows[0].SetTeam(NameOf(homeTeam));
        _arrows[1].SetTeam(NameOf(awayTeam));
        MatchUpdated();
    }

    public (int Left, int Middle, int Right) GetThirdsPosessions() => (Share(0), Share(1), Share(2));

    public void MatchUpdated()
    {
        if (_skippingMatch || _shootout)
            return;
        var (team, row) = (engine._teamOnBall, engine._ballLoc.y);
        var third = row <= 9 ? 0 : row <= 17 ? 1 : 2;
        _thirdCounts[team == 0 ? third : 2 - third]++;
        // The middle takes what rounding leaves over, so that the three make a hundred.
        int[] shares = [Share(0), 100 - Share(0) - Share(2), Share(2)];
        for (var i = 0; i < _thirds.Length; i++)
            _thirds[i].Text = NumberText.Percent(shares[i]);
        if (!_skipUpdate)
            UpdateChevrons(team, row);
        _skipUpdate = false;
    }

    public void KickOff()
    {
        if (_skippingMatch)
            return;
        (_skipUpdate, _kickoffDisplay.Active, _rowShown) = (true, true, -1);
        _rows[0].Opacity = _rows[1].Opacity = 0;
        HideArrows();
        Later(0.8f, () =>
        {
            _kickoffDisplay.Active = false;
            MatchUpdated();
        });
    }

    public void CornerGiven(int team)
    {
        _skipUpdate = true;
        Announce(team, DisplayArrow.DisplayEvent.Corner);
    }

    public void FoulEvent(bool isPenalty, int card, Player fouler, Player victim)
    {
        if (card > 0 && !_skippingMatch && IsLive)
            _cardDisplay.ShowCardDisplay(fouler, card);
        if (isPenalty)
            Announce(SideOf(victim), DisplayArrow.DisplayEvent.PenaltyGiven);
    }

    public void ShotMade(Player striker, bool onTarget, ShotType shotType)
    {
        _skipUpdate = true;
        ShowShot(striker, shotType);
        var outcome = onTarget ? DisplayArrow.DisplayEvent.Save : DisplayArrow.DisplayEvent.Miss;
        DelayedChange(SideOf(striker), outcome, shotType == ShotType.Corner ? 1.5f : _shootout ? 1 : 0.5f, "");
    }

    public void GoalScored(Player scorer, ShotType shotType)
    {
        ShowShot(scorer, shotType);
        DelayedChange(SideOf(scorer), DisplayArrow.DisplayEvent.Goal, shotType == ShotType.Corner || _shootout ? 1 : 0.5f, scorer.PlayerName);
    }

    public void SubMade(Player playerOn, Player playerOff)
    {
        _skipUpdate = true;
        if (!_skippingMatch)
            _subDisplay.ShowSubDisplay(playerOn, playerOff);
    }

    public void PenaltyShootout()
    {
        (_shootout, _kickoffDisplay.Active) = (true, false);
        ClearPitch();
    }

    public void SkipMatch()
    {
        _skippingMatch = true;
        ClearPitch();
    }

    /// <summary>The row of the side that lost the ball goes first, then the other comes.</summary>
    protected override void OnFrame()
    {
        if (_rowShown < 0)
            return;
        var (step, coming, going) = (Stage!.Clock.Delta / FadeSeconds, _rows[_rowShown], _rows[1 - _rowShown]);
        if (going.Opacity > 0)
            going.Opacity = Math.Max(0, going.Opacity - step);
        else
            coming.Opacity = Math.Min(1, coming.Opacity + step);
    }

    private int Share(int third) => _thirdCounts[third] * 100 / Math.Max(1, _thirdCounts.Sum());

    private int SideOf(Player player) => IsHome(player) ? 0 : 1;

    private void UpdateChevrons(int team, int row)
    {
        var chevrons = _rows[team];
        if (team != _teamInPos)
        {
            (_teamInPos, _rowShown, chevrons.Lit) = (team, team, 0);
            _arrows[1 - team].Hide();
            engine.AddDelay(2 * FadeSeconds);
        }

        var reached = row switch { < 9 => 0, < 15 => 1, < 22 => 2, _ => 3 };
        if (reached == 0)
            _arrows[team].Hide();
        if (reached <= chevrons.Lit)
            return;
        chevrons.Lit = reached;
        if (reached <= Foremost)
            _arrows[team].SetEvent(chevrons.MiddleOf(reached - 1), reached == 1 ? DisplayArrow.DisplayEvent.Possession : DisplayArrow.DisplayEvent.Attacking);
    }

    private void ShowShot(Player striker, ShotType shotType)
    {
        if (shotType == ShotType.Corner)
            DelayedChange(SideOf(striker), DisplayArrow.DisplayEvent.Shot, 0.75f, striker.PlayerName);
        else
            Announce(SideOf(striker), shotType == ShotType.Penalty ? DisplayArrow.DisplayEvent.PenaltyTaken : DisplayArrow.DisplayEvent.Shot,
                striker.PlayerName);
    }

    private void DelayedChange(int team, DisplayArrow.DisplayEvent what, float delay, string who) => Later(delay, () => Announce(team, what, who));

    private void Announce(int team, DisplayArrow.DisplayEvent what, string who = "")
    {
        if (_skippingMatch)
            return;
        _arrows[1 - team].Hide();
        _arrows[team].SetEvent(_rows[team].MiddleOf(Foremost), what, who);
    }

    /// <summary>The scene waits, since this view may be hidden. What was due before a shoot-out began is dropped.</summary>
    private void Later(float seconds, Action action)
    {
        var shootout = _shootout;
        FindAbove<Scene>()!.Invoke(shootout ? action : UnlessOvertaken, seconds);

        void UnlessOvertaken()
        {
            if (!_shootout)
                action();
        }
    }

    private void ClearPitch()
    {
        HideArrows();
        foreach (var row in _rows)
            (row.Lit, row.HasBase) = (0, false);
    }

    private void HideArrows() => Array.ForEach(_arrows, arrow => arrow.Hide());
}
