namespace Pitchwright.Game;

/// <summary>One player's small card; a click opens his large one.</summary>
public sealed class SquadDisplayPanel_Entry : ClickArea
{
    public SquadDisplayPanel_Entry(Player player)
    {
        var avatar = new Avatar { Size = new(72) };
        avatar.SetPlayer(player);
        var marks = new PlayerMarks();
        marks.Show(player);
        (Padding, Corners, Background, Border, Clicked) = (10, Corner.Card, Card.Surface, Theme.Edge, () => Screens.ShowPlayer(player));
        var facts = new Column
        {
            Grow = 1,
            Justify = Align.Fill,
            Children =
            [
                Line(new Label { Text = player.PlayerName, Weight = FontWeight.Bold, Grow = 1 }, marks, new RatingChip { Rating = player.Overall }),
                Line(Small(ScriptLocalization.WageAmount, MoneyLabel.Short(player.Wage), 1), new RoleChip { Position = player.Position, Width = 34 }),
                Line(Small(ScriptLocalization.ExpiryShort, DateText.Short(player.GetLastContractDay()), 0),
                    new ConditionBar { Grow = 1, Percent = player.Fitness, Hint = ScriptLocalization.Fitness }),
            ],
        };
        Children = [new Row { Gap = 10, Children = [avatar, facts] }];
    }

    private static Row Line(params IReadOnlyList<Element> parts) => new() { Gap = 6, Align = Align.Centre, Children = parts };

    private static Label Small(string format, string value, float grow) =>
        new() { Text = Utils.StringFormat(format, value), FontSize = Letter.Small, Colour = Theme.Quiet, Grow = grow };
}
