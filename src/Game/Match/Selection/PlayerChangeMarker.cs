namespace Pitchwright.Game;

/// <summary>A place in the side during a match: it also tells how the player is doing, and whether he is to come on or go off.</summary>
public sealed class PlayerChangeMarker : LineUpMarker
{
    private readonly RatingChip _matchRating = new() { Place = Place.TopLeft, AnchoredPosition = new(0, -16), Size = new(29, 21), FontSize = 13 };
    private readonly Image _bookingIcon = MatchLooks.Sign(Icons.Card, Theme.Middling, 20);
    private readonly Image _injuryIcon = MatchLooks.Sign(Icons.Injury, Theme.Bad, 20);
    private readonly Image _movementImage = new() { Place = Place.BottomRight, AnchoredPosition = new(-2, 28), Size = new(22), Corners = 11, Tint = Theme.Ink };

    public PlayerChangeMarker(int place)
        : base(place)
    {
        Attach(_matchRating);
        Attach(new Row { Place = Place.BottomLeft, AnchoredPosition = new(0, 28), Children = [_bookingIcon, _injuryIcon] });
        Attach(_movementImage);
    }

    protected override bool Invites => false;

    public void ShowMatch(MatchChanges changes)
    {
        Active = Player is not null;
        if (Player is not { } player)
            return;
        (_matchRating.MatchRating, _matchRating.Active) = (player.Mark(), player._lastMatchStats._startTime >= 0);
        (_bookingIcon.Active, _injuryIcon.Active) = (player._lastMatchStats._yellowCards == 1, player.IsInjured());
        _movementImage.Active = changes.IsComingOn(player) || changes.IsGoingOff(player);
        (_movementImage.Sprite, _movementImage.Background) = changes.IsComingOn(player) ? (Icons.Up, Theme.Good) : (Icons.Down, Theme.Bad);
    }
}
