namespace Pitchwright.Game;

/// <summary>The game's mark in the middle of the page, and below it what there is to say while nothing can be played.</summary>
public sealed class Splash : Column
{
    public Splash(params IReadOnlyList<Element> below)
    {
        (Place, Align, Gap) = (Place.Centre, Align.Centre, Space.Page);
        Children = [new Image { Sprite = Logo.Mark }, .. below];
    }
}
