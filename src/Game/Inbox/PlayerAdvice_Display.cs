namespace Pitchwright.Game;

/// <summary>A tile for one player, or for a place that nobody fills: face, name, position, rating, condition, and the manager's advice.</summary>
public sealed class PlayerAdvice_Display : ClickArea
{
    public const float TileWidth = 136;

    private readonly Avatar _avatar = new() { Size = new(40), Firm = true };
    private readonly Label _playerName = new() { FontSize = 13, Weight = FontWeight.Medium, Fit = true, SmallestFontSize = 10 };
    private readonly RoleChip _playerPos = new() { Size = new(32, 16), FontSize = 10, Corners = 5 };
    private readonly Label _playerRating = new() { FontSize = 13, Weight = FontWeight.Bold };
    private readonly ConditionBar _fitness = new() { Height = 3 };
    private readonly ConditionBar _sharpness = new() { Height = 3 };
    private readonly Column _condition = new() { Grow = 1, Gap = 2 };
    private readonly PlayerMarks _marks = new() { Place = Place.BottomLeft, Background = Theme.Ink, Corners = 5 };
    private readonly AdviceMark _adviceIcon = new() { Place = Place.TopLeft, AnchoredPosition = new(-6, 5) };

    public PlayerAdvice_Display()
    {
        (Width, Height, Firm) = (TileWidth, 48, true);
        _condition.Children = [_fitness, _sharpness];
        var facts = new Row { Gap = 5, Align = Align.Centre, Children = [_playerPos, _playerRating, _condition] };
        Children =
        [
            new Row
            {
                Padding = new(4, 4, 6, 4),
                Gap = 6,
                Align = Align.Centre,
                Children = [_avatar, new Column { Grow = 1, Gap = 1, Children = [_playerName, facts] }],
            },
            _marks,
            _adviceIcon,
        ];
    }

    public void SetPlayer(PlayerAdvice place)
    {
        _adviceIcon.Show(place.Advice, place.UpgradePriority);
        _playerRating.Active = _condition.Active = _marks.Active = place.Player is not null;
        if (place.Player is { } player)
            ShowPlayer(player, isOutOfPosition: place.ActivePos != PlayingPosition.None && place.ActivePos != player.Position);
        else
            ShowHole(place.ActivePos);
    }

    private void ShowPlayer(Player player, bool isOutOfPosition)
    {
        _avatar.SetPlayer(player);
        _marks.Show(player);
        (Background, Border, BorderWidth, Hint) = (Theme.Page.WithAlpha(0.92f), Colour.White.WithAlpha(0.14f), 1, null);
        (_playerName.Text, _playerName.Colour) = (player.PlayerName, Theme.Text);
        (_playerRating.Text, _playerRating.Colour) = ($"{(int)player.Overall}", Shades.OfRating(player.Overall));
        (_fitness.Percent, _sharpness.Percent) = (player.Fitness, player.GetMatchSharpness());
        (_playerPos.Position, _playerPos.Colour, _playerPos.Border) = (player.Position, Theme.Ink, null);
        if (isOutOfPosition)
            (_playerPos.Background, _playerPos.Colour, _playerPos.Border, Hint) =
                (null, Theme.Middling, Theme.Middling, ScriptLocalization.AdviceOutOfPosition);
        Clicked = () => Screens.ShowPlayer(player);
    }

    private void ShowHole(PlayingPosition position)
    {
        _avatar.SetNullAvatar();
        (Background, Border, BorderWidth, Hint) = (Colour.Lerp(Theme.Page, Theme.Danger, 0.4f), Theme.Bad, 2, ScriptLocalization.AdviceHoleExplained);
        (_playerName.Text, _playerName.Colour) = ("???", Theme.Bad);
        (_playerPos.Position, _playerPos.Colour, _playerPos.Border) = (position, Theme.Ink, null);
        Clicked = null;
    }
}
