namespace Pitchwright.Game;

/// <summary>A face with a name, what there is to say about it, and room for something at the right. A click may open it.</summary>
public sealed class PersonLine : ClickArea
{
    private readonly Avatar _avatar = new() { Size = new(42) };
    private readonly Label _name = new() { Weight = FontWeight.Medium };
    private readonly Label _explanation = new() { FontSize = 13, Colour = Theme.Quiet };
    private readonly Row _aside = new() { Gap = Space.Row, Align = Align.Centre };

    public PersonLine()
    {
        Padding = (Space.Row, 6);
        Children = [new Row { Gap = 12, Align = Align.Centre, Children = [_avatar, new Column { Grow = 1, Children = [_name, _explanation] }, _aside] }];
    }

    /// <summary>What stands at the right: a chip, a date, a badge.</summary>
    public IReadOnlyList<Element> Aside { get => _aside.Children; set => _aside.Children = value; }

    /// <param name="kit">What he wears, unless it is his club's usual kit.</param>
    public void Show(Player player, string? explanation = null, KitLook? kit = null)
    {
        if (kit is { } worn)
            _avatar.Show(player, worn);
        else
            _avatar.SetPlayer(player);
        Write(player.PlayerName, explanation ?? player.GetRoleString() ?? "");
    }

    public void Show(Staff staff, string? explanation = null)
    {
        _avatar.SetStaff(staff);
        Write(staff.Name, explanation ?? Utils.GetRoleString(staff.Position) ?? "");
    }

    /// <summary>Somebody without a record: a board, an agent. Below 0 there is no face.</summary>
    public void Show(int seed, string name, string explanation)
    {
        if (seed < 0)
            _avatar.SetNullAvatar();
        else
            _avatar.SetFromSeed(seed);
        Write(name, explanation);
    }

    private void Write(string name, string explanation)
    {
        (_name.Text, _explanation.Text) = (name, explanation);
        _explanation.Active = explanation.Length > 0;
    }
}
