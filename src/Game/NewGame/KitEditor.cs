namespace Pitchwright.Game;

/// <summary>Changes a club's colours and shirt. It wears the colours while they are mixed, and keeps them only if they are confirmed.</summary>
public sealed class KitEditor : PopUp
{
    private KitDesigner _designer = null!;
    private Club editClub = null!;
    private (string First, string Second) _kept;

    protected override float CardWidth => 1060;

    public void SetEditClub(Club club) => editClub = club;

    public void Apply()
    {
        editClub.KitStyle = _designer.Style;
        _kept = (editClub.Color1, editClub.Color2);
        GameSession.Current.Saves.KeepEdits();
        PanelManager.Instance.ShowAnew();
        Dismiss();
    }

    public override void Dismiss(bool calledByManager)
    {
        PutColoursBack();
        base.Dismiss(calledByManager);
    }

    protected override void OnShow()
    {
        _kept = (editClub.Color1, editClub.Color2);
        _designer.Load(editClub.ClubName, Utils.HexToColor(editClub.Color1), Utils.HexToColor(editClub.Color2), editClub.KitStyle, editClub.Badge);
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        _designer = new KitDesigner { Height = Stage!.IsPortrait ? 740 : 440, Changed = WearColours },
        Buttons(
            new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, MinWidth = 130, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.Confirmed, Kind = ButtonKind.Filled, MinWidth = 180, Clicked = Apply }),
    ];

    private void WearColours() => (editClub.Color1, editClub.Color2) = (Utils.ColorToHex(_designer.First), Utils.ColorToHex(_designer.Second));

    private void PutColoursBack() => (editClub.Color1, editClub.Color2) = _kept;
}
