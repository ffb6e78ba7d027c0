namespace Pitchwright.Game;

/// <summary>A word or number on a small coloured plate.</summary>
public class Chip : Label
{
    public Chip()
    {
        (Width, Height, Corners) = (40, 20, 6);
        (FontSize, Weight, Colour) = (11, FontWeight.Bold, Theme.Ink);
        (TextAlign, CatchesPointer) = (Align.Centre, false);
    }

    public void Show(string text, Colour plate) => (Text, Background) = (text, plate);
}
