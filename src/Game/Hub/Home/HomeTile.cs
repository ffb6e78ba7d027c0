namespace Pitchwright.Game;

/// <summary>A card of the home screen that opens its subject.</summary>
public abstract class HomeTile : ClickArea
{
    protected HomeTile()
    {
        Corners = Corner.Card;
        Children = [Card];
    }

    protected Card Card { get; } = new();
}
