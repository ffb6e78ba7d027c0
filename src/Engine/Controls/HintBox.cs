namespace Pitchwright.Engine;

/// <summary>Says more about what the pointer rests on: see <see cref="Element.Hint"/>.</summary>
public sealed class HintBox : Element
{
    private const float SecondsOfRest = 0.5f;

    private readonly Label _text = new() { FontSize = 13, Wrap = true };
    private double _moved;
    private Routine? _wait;
    private Element? _subject;

    private HintBox()
    {
        (Place, MaxWidth, Padding, Corners) = (Place.TopLeft, 320, (10, 6), Corner.Small);
        (Background, Border, CatchesPointer, Active) = (Theme.Control, Colour.White.WithAlpha(0.16f), false, false);
        Children = [_text];
    }

    /// <summary>Lets a stage explain itself from now on.</summary>
    public static void Watch(Stage stage)
    {
        var box = new HintBox();
        stage.Overlay.Add(box);
        stage.Input.PointerMoved += box.Forget;
    }

    /// <summary>What is shown ends with a press, or when its subject goes.</summary>
    protected override void OnFrame()
    {
        if (Stage!.Input.PointerHeld || Stage.Input.Wheel != Vector2.Zero || _subject is not { IsLive: true })
            Active = false;
    }

    private void Forget()
    {
        Active = false;
        _moved = Stage!.Clock.RealTime;
        if (_wait is null or { IsDone: true })
            _wait = Stage.Scheduler.Start(Wait());
    }

    private IEnumerator Wait()
    {
        while (Stage!.Clock.RealTime < _moved + SecondsOfRest)
            yield return null;
        _subject = Stage.Input.PointerHeld ? null : Stage.Input.Explained(Stage.Input.PointerPosition);
        if (_subject is null)
            yield break;
        _text.Text = _subject.Hint!;
        Parent!.Add(this);
        Active = true;
        var (pointer, room) = (Stage.Input.PointerPosition, Stage.Size - Size);
        var below = pointer.Y + 24 < room.Y ? pointer.Y + 24 : pointer.Y - Size.Y - 8;
        AnchoredPosition = new(Math.Clamp(pointer.X + 4, 4, Math.Max(4, room.X - 4)), -below);
    }
}
