namespace Pitchwright.Game;

/// <summary>One place of a line-up with whoever has it: his face in kit, name, position, rating and fitness.</summary>
public abstract class LineUpMarker : DragItem
{
    private static readonly Fill Dome = Fill.Down(Colour.Rgb(0x34486E), Colour.Rgb(0x1A2740));

    private readonly Element _dome = new() { Place = Place.BottomCentre, AnchoredPosition = new(0, 6), Size = new(68), Corners = 34, CatchesPointer = false };
    private readonly Avatar _avatar = new() { Shoulders = true, Place = Place.BottomCentre, AnchoredPosition = new(0, 20), Size = new(64, 68) };
    private readonly Label _playerNameText = new()
    {
        Grow = 1,
        Padding = (3, 0),
        FontSize = 13,
        Weight = FontWeight.Medium,
        TextAlign = Align.Centre,
        Fit = true,
        SmallestFontSize = 8,
    };
    private readonly RoleChip _posName = new() { Width = 29, FontSize = 10, Height = 22 };
    private readonly RatingChip _playerRatingText = new() { Place = Place.TopRight, AnchoredPosition = new(0, -16), Size = new(27, 21) };
    private readonly ConditionBar _fitnessSlider = new() { Place = Place.Bottom, Height = 4, Background = Theme.Control };
    private readonly Row _plate;
    private readonly Element _visuals;
    private readonly Image _vacancy = new()
    {
        Place = Place.Centre,
        Size = new(52),
        Padding = 14,
        Corners = 26,
        Border = Colour.White.WithAlpha(0.35f),
        Shown = false,
    };

    protected LineUpMarker(int place)
    {
        (Number, Size, Corners) = (place, new(Stage.Current.IsPortrait || place >= LineUp.Places ? 92 : 104, 88), Corner.Control);
        _plate = new Row
        {
            Place = Place.Bottom,
            AnchoredPosition = new(0, 4),
            Height = 22,
            Corners = 6,
            CatchesPointer = false,
            Children = [_posName, _playerNameText],
        };
        _vacancy.Add(new Image { Sprite = Icons.Plus, Tint = Colour.White.WithAlpha(0.6f) });
        _visuals = new Element { Children = [_dome, _avatar, _plate, _fitnessSlider, _playerRatingText] };
        Children = [_vacancy, _visuals];
        IsChosen = false;
    }

    /// <summary>Its place in the line-up.</summary>
    public int Number { get; }

    public Player? Player { get; private set; }

    /// <summary>His figures are the ones that are shown.</summary>
    public bool IsChosen
    {
        set
        {
            _dome.Background = value ? Fill.Down(Colour.Rgb(0xE4ECF8), Theme.Quiet) : Dome;
            (_plate.Background, _playerNameText.Colour) = value ? (Theme.Text, Theme.Ink) : (Theme.Ink, Theme.Text);
        }
    }

    private SelectionState State => LineUp.StateOf(Number);

    /// <summary>Whether an empty place shows that it can be filled.</summary>
    protected virtual bool Invites => true;

    public void SetPlayer(Player? player)
    {
        (Player, Movable, Hint) = (player, player is not null, player?.PlayerName);
        (_visuals.Active, _vacancy.Active) = (player is not null, player is null && Invites);
        if (player is null)
            return;
        _avatar.Show(player, MatchKits.LookOf(player, State));
        (_playerNameText.Text, _posName.Position) = (player.ShirtName(), player.Position);
        (_playerRatingText.Rating, _fitnessSlider.Percent) = (player.GetRoundedOverallRating(), player.Fitness);
    }

    protected void Attach(Element mark) => _visuals.Add(mark);
}
