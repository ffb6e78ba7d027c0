namespace Pitchwright.Game;

/// <summary>Everything that screens are made of, on one page.</summary>
public sealed class Gallery : Scene
{
    protected override Element Build()
    {
        var world = DataManager.Instance;
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Background = Fill.Slanted(Theme.Page, Theme.Ink),
            Children =
            [
                new Card
                {
                    Height = 560,
                    Padding = 6,
                    Children = [new Table<Player>(PlayerColumns.Squad) { Grow = 1, Items = [.. world.Players], Selected = world.Players[6], Clicked = _ => { } }],
                },
                new Row
                {
                    Height = 300,
                    Gap = Space.Card,
                    Children =
                    [
                        new Card { Grow = 2, Padding = 6, Children = [new Table<Club>(ClubColumns.League) { Grow = 1, RowHeight = 32, Items = [.. world.Clubs.OrderBy(club => club.GetCurrentRank())], Marked = club => club == GameController.GetMyClub() }] },
                        new Card { Grow = 2, Padding = 6, Children = [new Table<Staff>(StaffColumns.Team) { Grow = 1, Items = [.. world.Staff] }] },
                    ],
                },
                new Row
                {
                    Grow = 1,
                    Gap = Space.Card,
                    Children =
                    [
                        new Card { Grow = 2, Padding = 6, Children = [new Table<Fixture>(FixtureColumns.All) { Grow = 1, RowHeight = 36, Items = [.. FixtureManager.Instance.AllFixtures.Skip(10)] }] },
                        new Card { Grow = 1, Children = [Faces()] },
                    ],
                },
            ],
        };
    }

    private static Grid Faces() => new()
    {
        Columns = 6,
        Gap = 10,
        Children = [.. Enumerable.Range(0, 18).Select(i => Face(i))],
    };

    private static Avatar Face(int i)
    {
        var face = new Avatar { Width = 64, Height = 64 };
        face.Randomize(i % 3 == 2 ? 1 : 0, i / 3 % 2);
        return face;
    }
}
