/*
 * Shows one player's card during a live match, fed in two steps. SetPlayer writes what stays the
 * same while he plays (face, shirt name, position, overall rating), and UpdateDisplay, meant to be
 * called again and again, reads his cards, injury, mark and fitness afresh. Both work on the same
 * held player, so a change of player is complete once UpdateDisplay has followed SetPlayer.
 */
namespace Pitchwright.Game;

/// <summary>A player on the pitch while he plays: face, name, position, rating, his mark so far, fitness, and what ails him.</summary>
public sealed class MatchPlayerDisplay : Element
{
    private readonly Avatar _avatar = new() { Shoulders = true, Place = Place.BottomCentre, AnchoredPosition = new(0, 16), Size = new(36, 38) };
    private readonly Chip _nameText = new()
    {
        Place = Place.Bottom,
        AnchoredPosition = new(0, 3),
        Width = null,
        Height = 15,
        Corners = 4,
        Colour = Theme.Text,
        Fit = true,
        SmallestFontSize = 8,
    };
    private readonly RoleChip _positionText = new()
    {
        Place = Place.BottomLeft,
        AnchoredPosition = new(0, 19),
        Width = null,
        MinWidth = 21,
        Height = 12,
        Padding = (1, 0),
        Corners = 3,
        FontSize = 8,
    };
    private readonly Chip _ratingText = new()
    {
        Place = Place.BottomLeft,
        AnchoredPosition = new(0, 32),
        Size = new(21, 13),
        Corners = 3,
        FontSize = 10,
        Colour = Theme.Text,
    };
    private readonly RatingChip _matchRating = new()
    {
        Place = Place.BottomRight,
        AnchoredPosition = new(0, 19),
        Size = new(23, 16),
        Corners = 4,
        FontSize = 11,
    };
    private readonly ConditionBar _fitnessSlider = new() { Place = Place.Bottom, Height = 3, Corners = 0, Background = Theme.Control };
    private readonly Image _bookingIcon = MatchLooks.Sign(Icons.Card, Theme.Middling, 14);
    private readonly Image _injuryIcon = MatchLooks.Sign(Icons.Injury, Theme.Bad, 14);
    private Player? _player;

    public MatchPlayerDisplay()
    {
        Size = new(70, 54);
        (_nameText.Weight, _nameText.Background, _ratingText.Background) = (FontWeight.Medium, Theme.Ink, Theme.Ink);
        var signs = new Row { Place = Place.TopRight, AnchoredPosition = new(0, -3), Children = [_bookingIcon, _injuryIcon] };
        Children = [_avatar, _nameText, _positionText, _ratingText, _matchRating, _fitnessSlider, signs];
    }

    public void SetPlayer(Player? player)
    {
        // Setting the same player again costs nothing, but it also leaves his face and texts as
        // they were first written.
        if (player == _player)
            return;
        _player = player;
        // With no player the old face and texts stay in place; the next UpdateDisplay hides the
        // whole element.
        if (player is null)
            return;
        _avatar.Show(player, MatchKits.LookOf(player));
        (_nameText.Text, _ratingText.Text, _positionText.Position) = (player.ShirtName(), $"{player.GetRoundedOverallRating()}", player.Position);
    }

    public void UpdateDisplay()
    {
        // Both an empty place and a player with a red card fail this pattern, so either one hides
        // the card.
        Active = _player is { _lastMatchStats._redCards: 0 };
        if (_player is not { } player)
            return;
        // An injured man's sign flips with each call: on, off, on. It blinks at the pace of the
        // updates, and goes out for good once he is no longer injured.
        _injuryIcon.Active = player.IsInjured() && !_injuryIcon.Active;
        // Exactly one yellow shows the sign; a count of two does not.
        _bookingIcon.Active = player._lastMatchStats._yellowCards == 1;
        (_matchRating.MatchRating, _fitnessSlider.Percent) = (player.Mark(), MathF.Floor(player.Fitness));
    }
}
