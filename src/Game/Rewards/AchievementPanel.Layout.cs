namespace Pitchwright.Game;

public sealed partial class AchievementPanel
{
    private readonly Image _medal = new() { Size = new(66, 88), Firm = true };
    private readonly Label _count = new() { FontSize = Letter.Headline, Weight = FontWeight.Bold };
    private readonly Bar _progress = new() { Height = 8, Fill = Theme.Coins };
    private readonly Figure _best = new(ScriptTerms.AchievementsBestReputation) { Grow = 0, Width = 150, ValueColour = Theme.Coins };
    private ManagedScrollList achievementList = null!;

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar { Title = ScriptTerms.Achievements, Back = GoToLastPanel },
            new Column
            {
                Grow = 1,
                Gap = Space.Card,
                AlignSelf = Align.Centre,
                Width = Math.Min(860, Stage!.Size.X - 2 * Space.Page),
                Children =
                [
                    new Card
                    {
                        Firm = true,
                        Padding = (Space.Page, Space.Card),
                        Children =
                        [
                            new Row
                            {
                                Gap = Space.Page,
                                Align = Align.Centre,
                                Children = [_medal, new Column { Grow = 1, Gap = Space.Row, Children = [_count, _progress] }, _best],
                            },
                        ],
                    },
                    achievementList = new ManagedScrollList(() => new AchievementEntry(Claim)) { Grow = 1, AdditionalItemSpacing = 6 },
                ],
            },
        ],
    };
}
