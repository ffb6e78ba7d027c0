namespace Pitchwright.Game;

/// <summary>Somebody under the floodlights, as large as the card allows, with his post and his name at its foot.</summary>
public sealed class FloodlitBust : Element
{
    private readonly Label _post = new() { FontSize = Letter.Small, Weight = FontWeight.Bold, Colour = Theme.Middling };
    private readonly Label _name = new() { FontSize = Letter.Headline, Weight = FontWeight.Black, Fit = true, SmallestFontSize = Letter.Lead };
    private readonly Row _below = new() { Gap = Space.Row, Align = Align.Centre };

    public FloodlitBust()
    {
        (Corners, Clips, Border) = (Corner.Card, true, Theme.Edge);
        Children =
        [
            new Floodlights { View = Floodlights.Mast, Dim = 0.25f },
            new Element { Padding = new(-36, 24, -36, 48), Children = [Face] },
            new Column
            {
                Place = Place.Bottom,
                Height = 76,
                Background = Fill.Down(Theme.Ink.WithAlpha(0), Theme.Ink),
                AnchoredPosition = new(0, 47),
            },
            new Element { Place = Place.Bottom, Height = 48, Background = Theme.Ink },
            new Column { Padding = (Space.Page, Space.Card), Justify = Align.End, Children = [_post, _name, _below] },
        ];
    }

    public Avatar Face { get; } = new() { Shoulders = true, Width = null, Height = null };

    /// <summary>What stands under the name.</summary>
    public IReadOnlyList<Element> Below { init => _below.Children = value; }

    public void Introduce(string post, string name) => (_post.Text, _name.Text) = (Localization.Capitals(post), name);
}
