namespace Pitchwright.Game;

/// <summary>A page with little on it: one column in the middle, which scrolls where the room ends.</summary>
public sealed class MiddleColumn : ScrollView
{
    private readonly Column _column;

    public MiddleColumn(params IReadOnlyList<Element> contents)
    {
        Grow = 1;
        _column = new Column { Place = Place.Top, MaxWidth = 720, Gap = Space.Card, Children = contents };
        Content = new Element { Children = [_column] };
    }

    public float Gap { init => _column.Gap = value; }
}
