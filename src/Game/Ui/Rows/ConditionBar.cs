namespace Pitchwright.Game;

/// <summary>A bar for what is full at 100, in the colour that says how good that is.</summary>
public sealed class ConditionBar : Bar
{
    public float Percent
    {
        set
        {
            Value = value / 100;
            Fill = Shades.OfCondition(value);
        }
    }
}
