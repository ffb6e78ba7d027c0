namespace Pitchwright.Game;

/// <summary>The user steps in during a match: substitutions, places and tactics, as far as his manager lets him.</summary>
public sealed partial class MatchChangesPanel(ActiveMatch_Panel _matchPanel) : BasePanel
{
    public MatchChanges Changes { get; } = new(_matchPanel.GetEngine(), MyClub!._squadController.GetMatchDaySquad());

    public void Confirm()
    {
        if (Changes.ApplyChanges())
            _matchPanel.BringIn();
    }

    public void Cancel() => _matchPanel.BringIn();

    protected override void OnShow()
    {
        _title.Subtitle = _matchPanel.Standing;
        StartAgain();
        if (Changes.Squad._activePlayers.OfType<Player>().MinBy(player => player.Fitness) is { } weariest)
            Choose(weariest);
    }

    protected internal override bool OnBackKey()
    {
        Cancel();
        return true;
    }

    private static int PlaceOf(DragItem item) => ((LineUpMarker)item).Number;

    private void StartAgain()
    {
        Changes.Reset();
        _tactics.Show();
        _playstyle.Parent!.Active = Changes.CanAlterPlayStyle;
        _playstyle.SetQuietly(Math.Max(0, (int)Changes.PlayStyle - 1));
        Refresh();
    }

    private void SwitchMarkers(DragItem dragged, DragItem target)
    {
        Changes.Move(PlaceOf(dragged), PlaceOf(target));
        Refresh();
    }

    private void Choose(Player player)
    {
        _playerInfoPanel.SetPlayer(player);
        Refresh();
    }

    private void Refresh()
    {
        _pitchDisplay.Show(Changes.Formation);
        foreach (var marker in _allMarkers)
        {
            marker.SetPlayer(Changes.At(marker.Number));
            marker.ShowMatch(Changes);
            marker.IsChosen = marker.Player == _playerInfoPanel.Player;
        }

        _remainingChangesText.Text = Utils.StringFormat(ScriptLocalization.RemainingSubstitutesAmount, Changes.ChangesRemaining);
        _remainingChangesText.Colour = Changes.ChangesRemaining < 0 ? Theme.Bad : Theme.Text;
        _managersThoughts.Active = Changes.Thoughts is not null;
        (_managersThoughts.Term, _managersThoughts.Colour) = (Changes.Thoughts ?? "", Changes.IsAcceptable ? Theme.Text : Theme.Bad);
        _confirm.Enabled = Changes.CanConfirm;
    }
}
