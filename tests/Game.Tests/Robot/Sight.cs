using System.Text.RegularExpressions;

namespace Pitchwright.Game.Tests;

/// <summary>What a user sees on the stage just now: what he can press, and what is wrong with it.</summary>
internal sealed partial class Sight
{
    public const string NoRoom = "A text has no room: ";

    private readonly Stage _stage;
    private readonly List<Element> _seen = [];

    public Sight(Stage stage)
    {
        _stage = stage;
        stage.EnsureLayout();
        Collect(stage.Root);
        Panels = [.. _seen.OfType<BasePanel>().Where(panel => panel.GetParentGroup()?.ActivePanel == panel)];
        Controls = [.. _seen.OfType<Control>().Where(control => control is { IsInteractable: true, IsClickable: true } && IsUncovered(control))];
    }

    /// <summary>The open panels, topmost last.</summary>
    public IReadOnlyList<BasePanel> Panels { get; }

    public IReadOnlyList<Control> Controls { get; }

    public BasePanel? Front => Panels.Count > 0 ? Panels[^1] : null;

    public bool IsPopUpInFront => Front?.GetParentGroup() is { IsPopUp: true };

    public IEnumerable<ScrollView> Lists => _seen.OfType<ScrollView>().Where(list => list.IsInteractable && list.Range.Y > 0);

    public static Vector2 MiddleOf(Element element) => element.ToStage(element.Size / 2);

    public static string CaptionOf(Element control) =>
        control.FindAll<Label>(evenInactive: false).FirstOrDefault(label => label.Text.Length > 0)?.Text ?? control.Hint ?? control.Name;

    /// <summary>The same for the same button whatever it shows, and for all rows of a list.</summary>
    public static string KindOf(Control control) =>
        $"{control.FindAbove<BasePanel>()?.Name}/{control.Name}/{control.FindAll<TermLabel>(evenInactive: false).FirstOrDefault()?.Term}/"
        + $"{(control as IconButton)?.Hint}";

    public IEnumerable<string> Faults()
    {
        foreach (var label in _seen.OfType<Label>().Where(label => label.Text.Length > 0))
        {
            if (Unfinished().IsMatch(label.Text))
                yield return $"A text is unfinished: \"{label.Text}\"";
            else if (TextRoom.FaultWithin(label) is { } fault)
                yield return $"{NoRoom}{new CutText(label.Text, fault, label)} of {label.FindAbove<BasePanel>()?.Name}";
        }
        foreach (var control in _seen.OfType<Control>()
            .Where(control => control is { IsInteractable: true, IsClickable: true } && control.FindAbove<ScrollView>() is null))
        {
            var (corner, other) = (control.ToStage(Vector2.Zero), control.ToStage(control.Size));
            if (corner.X < -2 || corner.Y < -2 || other.X > _stage.Size.X + 2 || other.Y > _stage.Size.Y + 2)
                yield return $"A control lies outside the screen: \"{CaptionOf(control)}\" in {control.FindAbove<BasePanel>()?.Name}";
        }
    }

    [GeneratedRegex(@"\{\d+(:\w+)?\}|\bNaN\b|Infinity|∞|</?(color|b|i|size)\b|\bVariable\d|^[A-Z]+_\w+$")]
    private static partial Regex Unfinished();

    private void Collect(Element element)
    {
        if (!element.IsLive || element.Opacity <= 0)
            return;
        _seen.Add(element);
        foreach (var child in element.Children)
            Collect(child);
    }

    private bool IsUncovered(Control control)
    {
        var top = _stage.Input.ElementsAt(MiddleOf(control)).FirstOrDefault(element => element.CatchesPointer);
        while (top is not null and not Control { IsClickable: true })
            top = top.Parent;
        return top == control;
    }
}
