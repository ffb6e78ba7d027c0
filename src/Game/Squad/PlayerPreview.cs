namespace Pitchwright.Game;

/// <summary>A player before the match: his face, in the kit that his side wears today, and his name.</summary>
public sealed class PlayerPreview : Column
{
    private const int KeepersClothes = 2;

    private readonly Avatar _avatar = new() { Size = new(52) };
    private readonly Label _playerName = new()
    {
        FontSize = Letter.Small,
        Weight = FontWeight.Medium,
        TextAlign = Align.Centre,
        Fit = true,
        SmallestFontSize = 10,
        Padding = (6, 1),
        Corners = 5,
        Background = Theme.Ink.WithAlpha(0.75f),
        MaxWidth = 112,
    };

    public PlayerPreview()
    {
        (Gap, Align) = (3, Align.Centre);
        Children = [_avatar, _playerName];
    }

    public float FaceSize
    {
        init => _avatar.Size = new(value);
    }

    public void SetPlayer(Player player, MatchKit homeKit, MatchKit awayKit)
    {
        _playerName.Text = player.PlayerName;
        _avatar.SetFromSeed(player._avatarID);
        var kit = player._currentClub == GameController.Instance?._todaysFixture?._homeTeam ? homeKit : awayKit;
        if (player.Position == PlayingPosition.GK)
            _avatar.SetPlayerClothes(KeepersClothes, Colour.Grey, Colour.White);
        else
            _avatar.SetPlayerClothes(kit.kitStyle + 1, kit.color1, kit.color2);
    }
}
