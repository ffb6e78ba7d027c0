namespace Pitchwright.Game;

/// <summary>One of the user's players, to be compared with somebody whom a mail recommends.</summary>
public sealed class SquadComparerEntry : MailCard
{
    public SquadComparerEntry(Player player)
    {
        var avatar = new Avatar { Size = new(46), Firm = true };
        avatar.SetPlayer(player);
        Padding = Space.Row;
        Clicked = () => Screens.ShowPlayer(player);
        var chips = new Column { Gap = 2, Children = [new RatingChip { Rating = player.Overall, Width = 40 }, new RoleChip { Position = player.Position }] };
        Children =
        [
            new Column
            {
                Gap = Space.Tight,
                Children =
                [
                    new Row { Gap = Space.Row, Justify = Align.Centre, Children = [avatar, chips] },
                    new Label { Text = player.PlayerName, FontSize = 13, TextAlign = Align.Centre },
                ],
            },
        ];
    }
}
