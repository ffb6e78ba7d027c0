/*
 * Compares the two widths at the start and on each call of UpdateConstraints, so a later change of
 * size counts only after another call.
 */
namespace Pitchwright.Game;

/// <summary>Moves into the narrower of two containers and fills its width.</summary>
public sealed class WidthConstraint : Element
{
    public required Element defaultWidth { get; init; }

    public required Element maxWidth { get; init; }

    public void UpdateConstraints()
    {
        Log.Info("Default width = " + defaultWidth.Size.X);
        Log.Info("Max width = " + maxWidth.Size.X);
        // Equal widths choose defaultWidth.
        var narrower = defaultWidth.Size.X > maxWidth.Size.X ? maxWidth : defaultWidth;
        if (Parent != narrower)
            narrower.Add(this);
        (AnchorMin, AnchorMax) = (new(0, AnchorMin.Y), new(1, AnchorMax.Y));
    }

    protected override void OnStarted() => UpdateConstraints();
}
