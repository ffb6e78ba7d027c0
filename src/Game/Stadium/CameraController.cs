namespace Pitchwright.Game;

/// <summary>The camera of the stadium scene. It looks at one area, and frames whatever version of it is shown.</summary>
public sealed class CameraController : OrbitCamera
{
    private readonly GroundsModel _model;

    /// <summary>It starts a little further out and round, and glides in on the stadium.</summary>
    public CameraController(GroundsModel model)
    {
        _model = model;
        var (stadium, first) = (model[FocusTarget.Stadium], model[FocusTarget.Stadium].CameraSettings);
        var approach = first with { defaultXAngle = first.defaultXAngle + 22, defaultYAngle = 12, defaultDistance = first.defaultDistance * 1.25f };
        GlideTo(stadium.CameraFocus, approach);
        Arrive();
        SetFocus(FocusTarget.Stadium);
    }

    public FocusTarget CurrentFocusTarget { get; private set; }

    public void SetFocus(FocusTarget area)
    {
        CurrentFocusTarget = area;
        Obstacles = _model.Obstacles;
        GlideTo(_model[area].CameraFocus, _model[area].CameraSettings);
    }

    /// <summary>The model has changed: if the area in focus takes other room than before, it is framed anew.</summary>
    public void UpdateFocusTarget()
    {
        Obstacles = _model.Obstacles;
        if (_model[CurrentFocusTarget].CameraSettings != Settings)
            SetFocus(CurrentFocusTarget);
    }
}
