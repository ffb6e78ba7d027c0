/*
 * Lets the user restyle one club in a pop-up around a KitDesigner. SetEditClub must come before
 * the panel is shown, since OnShow starts a KitFitting for that club and loads its look. Changes
 * reach the fitting as they are made, and Dismiss ends it.
 */
namespace Pitchwright.Game;

/// <summary>Changes a club's colours and shirt.</summary>
public sealed class KitEditor : PopUp
{
    private KitDesigner _designer = null!;
    private Club editClub = null!;
    private KitFitting? _fitting;

    protected override float CardWidth => 1060;

    public void SetEditClub(Club club) => editClub = club;

    public void Apply()
    {
        // Has to come before Dismiss, which ends the fitting.
        _fitting?.Confirm(_designer.Style);
        PanelManager.Instance.ShowAnew();
        Dismiss();
    }

    public override void Dismiss(bool calledByManager)
    {
        _fitting?.End();
        base.Dismiss(calledByManager);
    }

    protected override void OnShow()
    {
        _fitting = new(editClub);
        _designer.Load(editClub.ClubName, Utils.HexToColor(editClub.Color1), Utils.HexToColor(editClub.Color2), editClub.KitStyle, editClub.Badge);
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        _designer = new KitDesigner { Height = Stage!.IsPortrait ? 740 : 440, Changed = WearColours },
        Buttons(
            new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, MinWidth = 130, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.Confirmed, Kind = ButtonKind.Filled, MinWidth = 180, Clicked = Apply }),
    ];

    /// <summary>
    /// Runs after a change of pattern too, but passes on only the colours; the style waits for
    /// Apply.
    /// </summary>
    private void WearColours() => _fitting?.Wear(_designer.First, _designer.Second);
}
