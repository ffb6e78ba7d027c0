namespace Pitchwright.Game;

/// <summary>A row of choices of which one is on.</summary>
public sealed class Tabs : Row
{
    private int _selected;

    public Tabs() => Gap = Space.Row - 2;

    /// <summary>Hears the number of the tab that the user chose.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>The choices, as terms.</summary>
    public IReadOnlyList<string> Terms
    {
        get;
        set
        {
            field = value;
            Children =
            [
                .. value.Select((term, number) =>
                    new PushButton { Term = term, Grow = 1, Height = 40, Padding = (Space.Row, 0), Clicked = () => Choose(number) }),
            ];
            Show();
        }
    } = [];

    /// <summary>The tab that is on. Setting it tells nobody.</summary>
    public int Selected
    {
        get => _selected;
        set
        {
            _selected = value;
            Show();
        }
    }

    private void Choose(int number)
    {
        if (number == _selected)
            return;
        Selected = number;
        Changed?.Invoke(number);
    }

    private void Show()
    {
        for (var i = 0; i < Children.Count; i++)
            ((PushButton)Children[i]).Kind = i == _selected ? ButtonKind.Filled : ButtonKind.Plain;
    }
}
