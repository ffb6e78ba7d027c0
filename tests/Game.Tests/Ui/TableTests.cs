namespace Pitchwright.Game.Tests;

public class TableTests
{
    private readonly Stage _stage = new();

    [Fact]
    public void A_player_sorts_scrolls_and_opens_a_row_of_a_thousand()
    {
        SampleWorld.Open(1000);
        var scene = _stage.Scenes.Open(new MarketScene());
        scene.Market.BringIn();
        _stage.Run(30);
        var table = scene.Market.Table;
        Assert.Equal(1000, table.Shown.Count());

        _stage.Input.Click(table.FindAll<TermLabel>().Single(head => head.Term == ScriptTerms.Rating));
        Assert.Equal(table.Items.Max(player => player.Overall), table.Shown.First().Overall);
        _stage.Input.Click(table.FindAll<TermLabel>().Single(head => head.Term == ScriptTerms.Rating));
        Assert.Equal(table.Items.Min(player => player.Overall), table.Shown.First().Overall);

        _stage.Input.MovePointer(table.ToStage(table.Size / 2));
        _stage.Input.TurnWheel(new(0, -400));
        _stage.Run();
        var row = _stage.Input.ElementsAt(_stage.Input.PointerPosition).OfType<ManagedScrollItem>().Single();
        _stage.Input.Click(row);
        Assert.Contains(row.FindAll<Label>(), label => label.Text == scene.Market.Opened!.PlayerName);
        Assert.InRange(table.Shown.ToList().IndexOf(scene.Market.Opened!), 500, 600);

        _stage.Input.Tap(Key.Escape);
        _stage.Run(30);
        Assert.False(scene.Market.IsActive());
        scene.Market.BringIn();
        Assert.InRange(table.Find<ManagedScrollList>()!.Offset.Y, 20_000, 25_000);
    }

    [Fact]
    public void A_narrow_table_leaves_out_what_can_be_spared()
    {
        SampleWorld.Open();
        var table = new Table<Player>(SquadColumns.Overview) { Place = Place.TopLeft, Width = 1200, Height = 400, Items = DataManager.Instance.Players };
        _stage.Scenes.Open(new Scene { Children = [table] });
        Assert.Equal(12, Heads());
        table.Width = 500;
        Assert.Equal(6, Heads());
        Assert.All(table.FindAll<ManagedScrollItem>(evenInactive: false),
            row => Assert.All(row.Children.Where(cell => cell.Active), cell => Assert.InRange(cell.Size.X, 20, 500)));

        int Heads()
        {
            _stage.Run();
            return table.FindAll<TermLabel>(evenInactive: false).Count();
        }
    }

    [Theory]
    [InlineData(0, "£0")]
    [InlineData(-14_500, "-£14,500")]
    [InlineData(99_999, "£99,999")]
    [InlineData(182_400, "£182K")]
    [InlineData(999_600, "£1M")]
    [InlineData(6_420_000, "£6.42M")]
    [InlineData(48_120_000, "£48.1M")]
    [InlineData(int.MaxValue, "£2.15B")]
    public void Money_is_short(long amount, string text) => Assert.Equal(text, MoneyLabel.Short(amount));

    private sealed class MarketScene : PanelScene
    {
        public MarketPanel Market { get; } = new();

        protected override IEnumerable<PanelGroup> MakeGroups() =>
            [new("MainNav") { m_panels = [new MarketPanel { Name = "Home", m_startActive = true }, Market] }, .. SharedPopUps.Groups()];
    }

    private sealed class MarketPanel : BasePanel
    {
        public Table<Player> Table { get; } = new(PlayerColumns.Market);

        public Player? Opened { get; private set; }

        protected override Element Build()
        {
            Table.Clicked = player => Opened = player;
            return new Card { Children = [Table] };
        }

        protected override void OnShow() => Table.Items = DataManager.Instance.Players;
    }
}
