namespace Pitchwright.Game;

/// <summary>The way on from a step of a new career: at the lower right, or upright across the whole page.</summary>
public sealed class StepButton : PushButton
{
    public StepButton() => (Kind, Icon, Height, FontSize) = (ButtonKind.Filled, Icons.Advance, 50, Letter.Lead);

    protected override void OnCreated()
    {
        if (!Stage!.IsPortrait)
            (Width, AlignSelf) = (280, Align.End);
    }
}
