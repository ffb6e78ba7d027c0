namespace Pitchwright.Game;

/// <summary>The first screen of a match day: the side that the manager has picked, for the user to confirm or change.</summary>
public sealed partial class TeamSelection_Panel(Fixture fixture) : BasePanel
{
    public TeamSheet Sheet { get; } = new(fixture, MyClub!);

    protected internal override Button DefaultButton => _confirm;

    private IEnumerable<PlayerSelectMarker> Markers => _allMarkers.Concat(_oppStartingEleven);

    public void MakeChanges()
    {
        (teamSelectPopUp.Active, _makeChanges.Active, changesBtnGroup.Active) = (false, false, true);
        ShowSide(0);
    }

    public void Autopick()
    {
        Sheet.Autopick();
        Refresh();
    }

    public void ToggleRestPlayers()
    {
        Sheet.ToggleRestPlayers();
        Refresh();
    }

    public void Confirm()
    {
        if (Sheet.Missing is { } missing)
        {
            (_missing.Text, _missing.Active) = (missing, true);
            return;
        }

        var panels = PanelManager.Instance;
        if (fixture._fixtureType == FixtureType.Friendly)
        {
            PanelManager.Open<ActiveMatch_Panel>();
            return;
        }

        panels.Get<SquadPreviewPanel>(SquadPreviewPanel.Home)!.SetTeam(fixture._homeTeam!);
        panels.Get<SquadPreviewPanel>(SquadPreviewPanel.Away)!.SetTeam(fixture._awayTeam!);
        PanelManager.Open<TodaysFixturesPanel>();
    }

    protected override void OnShow()
    {
        var opponent = Sheet.OpponentsSquad;
        _oppPitchDisplay.Show(opponent._manager?.PreferredFormation ?? opponent.GetFormation(false));
        foreach (var marker in _oppStartingEleven)
        {
            marker.SetPlayer(opponent._activePlayers[marker.Number]);
            marker.Movable = false;
        }

        if (_playerInfoPanel.Player is null && Sheet.Squad._activePlayers.OfType<Player>().MaxBy(player => player.Overall) is { } best)
            _playerInfoPanel.SetPlayer(best);
        _tactics.Show();
        Refresh();
    }

    private static int PlaceOf(DragItem item) => item is LineUpMarker marker ? marker.Number : TeamSheet.LeftOut;

    private bool Accepts(DragItem dragged, DragItem target) => !_oppStartingEleven.Contains(target) && Sheet.CanMove(PlaceOf(dragged), PlaceOf(target));

    private void PlayerDropped(DragItem dragged, DragItem target)
    {
        Sheet.Move(PlaceOf(dragged), PlaceOf(target));
        Refresh();
    }

    private void PlayerPressed(LineUpMarker marker)
    {
        if (marker.Player is { } player)
            _playerInfoPanel.SetPlayer(player);
        ShowChosen();
    }

    private void TacticsChanged()
    {
        Sheet.ApplyChanges();
        Refresh();
    }

    private void ShowSide(int side) => (_sides.Selected, _pitchDisplay.Active, _oppPitchDisplay.Active) = (side, side == 0, side == 1);

    private void Refresh()
    {
        while (_allMarkers.Count < LineUp.Places + Sheet.Unpicked.Count)
        {
            _allMarkers.Add(NewMarker(_allMarkers.Count));
            _backupContainer.Add(_allMarkers[^1]);
        }

        foreach (var marker in _allMarkers)
        {
            marker.SetPlayer(Sheet.At(marker.Number));
            marker.Active = marker.Number < LineUp.Places || marker.Player is not null;
        }

        _pitchDisplay.Show(Sheet.Squad.GetFormation(true));
        _comparison.Show();
        (_managerSpeech.Words.Text, _scoutSpeech.Words.Text) = (Sheet.ManagersSpeech, Sheet.ScoutsSpeech.Replace("   ", " "));
        _restPlayersBtn.Term = Sheet.restPlayers ? ScriptTerms.FullStrength : ScriptTerms.RetingPlayers;
        (_missing.Active, _nobodyLeftOut.Active) = (false, Sheet.Unpicked.Count == 0);
        ShowChosen();
    }

    private void ShowChosen()
    {
        foreach (var marker in Markers)
            marker.IsChosen = marker.Player == _playerInfoPanel.Player;
    }

    private PlayerSelectMarker NewMarker(int place)
    {
        var marker = new PlayerSelectMarker(place);
        marker.Clicked = () => PlayerPressed(marker);
        return marker;
    }
}
