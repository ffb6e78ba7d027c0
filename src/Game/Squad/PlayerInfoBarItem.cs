namespace Pitchwright.Game;

/// <summary>A player on one line: shirt, name, position, contract, age and rating. A click opens the panel with his details.</summary>
public sealed class PlayerInfoBarItem : ClickArea
{
    private const int Kits = 5;

    private readonly KitColorer _kit = new() { Size = new(36) };
    private readonly NameCell _name = new() { Grow = 1 };
    private readonly NameCell _contract = new() { Grow = 1 };
    private readonly Label _textAge = new() { Colour = Theme.Quiet };
    private readonly Chip _textRating = new();

    public PlayerInfoBarItem()
    {
        (Padding, Clicked) = ((Space.Row, 4), OnPlayerDetailsButtonClick);
        Children = [new Row { Gap = Space.Card, Align = Align.Centre, Children = [_kit, _name, _contract, _textAge, _textRating] }];
    }

    public BasePanel? PlayerDetailsBasePanel { get; set; }

    public void SetData(string name, string positionLabel, string positionDescription, string wage, string contractExpiry, string rating, int age)
    {
        _name.Show(name, $"{positionLabel} · {positionDescription}");
        _contract.Show(wage, Utils.StringFormat(ScriptLocalization.Contract_Exp, contractExpiry));
        _textAge.Text = Utils.StringFormat(ScriptLocalization.Aged, age);
        _textRating.Show(rating, StatsChangeManager._stayColor);
    }

    public void SetKitData(int kit, string primaryColour, string secondaryColour)
    {
        if (kit is < 1 or > Kits)
            return;

        _kit.Style = kit;
        _kit.SetColors(Utils.HexToColor(primaryColour), Utils.HexToColor(secondaryColour));
    }

    public void OnPlayerDetailsButtonClick() => PlayerDetailsBasePanel?.BringIn();
}
