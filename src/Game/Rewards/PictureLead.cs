namespace Pitchwright.Game;

/// <summary>How a small pop-up begins: a picture or a face, and beside it a heading and a few words.</summary>
public sealed class PictureLead : Row
{
    public PictureLead(Element picture, Label heading, Label words)
    {
        (Gap, Align, picture.Firm) = (Space.Page, Align.Centre, true);
        (words.FontSize, words.Colour, words.Wrap, words.LineHeight) = (Letter.Lead, Theme.Quiet, true, 1.4f);
        Children = [picture, new Column { Grow = 1, Gap = Space.Row, Children = [heading, words] }];
    }
}
