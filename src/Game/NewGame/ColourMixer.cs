/*
 * Mixes one colour out of three sliders and shows it in a swatch. The colour is held by the
 * sliders alone. A move by the user repaints the swatch and then calls the action given to the
 * constructor, while a colour set from code moves the sliders quietly.
 */
namespace Pitchwright.Game;

/// <summary>A colour as a swatch and three sliders: red, green and blue.</summary>
public sealed class ColourMixer : Card
{
    private readonly Element _swatch = new() { Width = 72, Corners = Corner.Control, Border = Colour.White.WithAlpha(0.22f) };

    public ColourMixer(string term, Action changed)
    {
        (Title, Grow) = (term, 1);
        // The order of the fills is that of the channels: slider 0 is read and set as red, 1 as
        // green, 2 as blue.
        Sliders = [.. new[] { Theme.Bad, Theme.Good, Theme.Information }.Select(fill => new Slider { Fill = fill, Changed = _ => Mixed() })];
        Children = [new Row { Gap = Space.Card, Children = [_swatch, new Column { Grow = 1, Children = Sliders }] }];

        void Mixed()
        {
            _swatch.Background = Colour;
            changed();
        }
    }

    public IReadOnlyList<Slider> Sliders { get; }

    /// <summary>Setting it tells nobody.</summary>
    public Colour Colour
    {
        get => new(Sliders[0].Value, Sliders[1].Value, Sliders[2].Value);
        set
        {
            Sliders[0].SetQuietly(value.R);
            Sliders[1].SetQuietly(value.G);
            Sliders[2].SetQuietly(value.B);
            _swatch.Background = value;
        }
    }
}
