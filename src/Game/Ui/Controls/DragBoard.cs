namespace Pitchwright.Game;

/// <summary>
/// Lets the <see cref="DragItem"/>s anywhere below it be dropped on each other. By keyboard, Enter lifts and drops, the arrows choose
/// and Escape puts back.
/// </summary>
public sealed class DragBoard : Element
{
    private Element? _air;
    private Image? _carried;
    private Vector2 _grip;
    private DragItem? _target;

    /// <summary>Whether the first may be dropped on the second.</summary>
    public Func<DragItem, DragItem, bool> Accepts { get; set; } = (_, _) => true;

    /// <summary>The first was dropped on the second.</summary>
    public Action<DragItem, DragItem>? Dropped { get; set; }

    public DragItem? Lifted { get; private set; }

    private IEnumerable<DragItem> Items => FindAll<DragItem>(evenInactive: false);

    internal void Lift(DragItem item, Vector2 at)
    {
        PutBack();
        _grip = at - item.ToStage(Vector2.Zero);
        _carried = new Image { Sprite = item.Snapshot(), Place = Place.TopLeft, Size = item.Size, Scale = new(1.1f), Opacity = 0.92f };
        Stage!.Overlay.Add(_air = new Element { Children = [_carried] });
        Stage.Input.KeyReleased += HearKey;
        (Lifted, item.Opacity) = (item, 0.35f);
        Carry(at);
    }

    internal void Carry(Vector2 at)
    {
        if (_carried is null)
            return;
        _carried.AnchoredPosition = (at - _grip) * new Vector2(1, -1);
        Aim(Stage!.Input.ElementsAt(at).OfType<DragItem>().FirstOrDefault(item => item.FindAbove<DragBoard>() == this));
    }

    internal void Drop()
    {
        var (lifted, target) = (Lifted, _target);
        PutBack();
        if (lifted is not null && target is not null)
            Dropped?.Invoke(lifted, target);
    }

    /// <summary>Gives the focus to the nearest item in a direction; what is lifted follows it.</summary>
    internal void Move(DragItem from, Vector2 direction)
    {
        var next = Items
            .Where(item => item.IsInteractable && Vector2.Dot(item.Middle - from.Middle, direction) > 8)
            .MinBy(item => 3 * Vector2.Distance(item.Middle, from.Middle) - 2 * Vector2.Dot(item.Middle - from.Middle, direction));
        if (next is null)
            return;
        Stage!.Input.FocusByKey(next);
        Follow(next);
    }

    internal void Follow(DragItem focused)
    {
        if (_carried is null || Stage!.Input.IsDragging)
            return;
        _carried.AnchoredPosition = (focused.Middle - _grip + new Vector2(18, -18)) * new Vector2(1, -1);
        Aim(focused);
    }

    protected override void OnDisabled() => PutBack();

    private void Aim(DragItem? item)
    {
        _target?.IsAimedAt = false;
        _target = item is not null && item != Lifted && item.IsInteractable && Accepts(Lifted!, item) ? item : null;
        _target?.IsAimedAt = true;
    }

    private void PutBack()
    {
        if (Lifted is null)
            return;
        Aim(null);
        _air!.Destroy();
        (Stage ?? Stage.Current).Input.KeyReleased -= HearKey;
        (Lifted.Opacity, Lifted, _air, _carried) = (1, null, null, null);
    }

    private void HearKey(Key key)
    {
        if (key == Key.Escape)
            PutBack();
    }
}
