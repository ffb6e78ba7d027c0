namespace Pitchwright.Game;

/// <summary>Keeps the model in step with the club. What is seen follows from its levels, its jobs and the one preview alone.</summary>
public sealed class StadiumController
{
    private readonly Club _club;
    private AreaLook? _preview;

    public StadiumController(Club club, Edges covered)
    {
        _club = club;
        Model = new(Livery.Of(club), LookOf);
        Camera = new(Model);
        View = new(Camera) { Model = Model.Meshes, Covered = covered };
    }

    public GroundsModel Model { get; }

    public CameraController Camera { get; }

    public ModelView View { get; }

    public bool IsPreviewActive => _preview is not null;

    /// <summary>Every area as it stands, with the work that goes on there.</summary>
    public void ResetDisplays() => Show(null);

    /// <summary>Shows a stadium that the club could have; the arguments are tiers.</summary>
    public void SetStadiumLevel(int tier, int seating) => Show(new(FocusTarget.Stadium, tier, seating));

    public void SetSeatingLevel(int seating) => Show(seating > _club.GetSeatingTier() ? new(FocusTarget.Stadium, _club.GetStadiumTier(), seating) : null);

    /// <summary>The area in focus shows its next level, if there is one.</summary>
    public void PreviewNextRank()
    {
        var area = Camera.CurrentFocusTarget;
        if (_club.GetLevel(area.Work()) is var level && level < Club.GetMaxLevel(area.Work()))
            Show(new(area, level + 1));
    }

    private AreaLook LookOf(FocusTarget area) => _preview is { } preview && preview.Area == area ? preview : AreaLook.Of(_club, area);

    private void Show(AreaLook? preview)
    {
        _preview = preview;
        var changed = false;
        foreach (var area in Areas.All)
            changed |= Model.Show(LookOf(area));
        if (!changed)
            return;
        View.Model = Model.Meshes;
        Camera.UpdateFocusTarget();
    }
}
