using SkiaSharp;

namespace Pitchwright.Game.Tests;

[Collection("Graphics")]
public class StadiumSceneTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Seats_are_previewed_bought_hurried_saved_and_built(bool portrait)
    {
        using var window = new GameWindow("Test", hidden: true);
        using var play = new StadiumGame(portrait, window);
        var (game, today) = (play.Game, play[FocusTarget.Stadium]);
        play.Click(play.Stepper.More, times: 3);
        play.Click(play.Stepper.Less);
        Assert.Equal(new(FocusTarget.Stadium, 3, 4), play[FocusTarget.Stadium]);
        Assert.True(game.Shows("Capacity during the work") && game.Shows("12,400"));
        game.Picture("stadium-seats");

        play.Press("More seats");
        game.Picture("stadium-buy");
        var funds = MyClub!._financeController.GetRemainingTransferBudget(true) - MyClub.GetSeatingUpgradeCost(4);
        play.Press(Utils.GetFormattedCurrency(MyClub.GetSeatingUpgradeCost(4)), times: 2);
        Assert.Equal(funds, MyClub._financeController.GetRemainingTransferBudget(true));
        Assert.Equal(today with { SeatingUnderWork = 4 }, play[FocusTarget.Stadium]);
        Assert.True(game.Shows("0%") && (portrait || game.Shows("Capacity: 12,400")));
        Assert.True(game.Shows("new seats have to be finished") && !play.Button("Build a new stadium").Enabled);
        game.Picture("stadium-work");

        var coins = User.GetCoinBalance();
        play.Press("Speed it up");
        play.Press("5,500 coins", times: 2);
        Assert.Equal(coins - 5_500, User.GetCoinBalance());
        for (var day = 0; day < 30; day++)
            ConstructionController.Instance.UpdateConstruction();

        var save = GameSession.Current.Saves.SaveGame();
        game.PlayUntil(() => !game.Careers.IsSaving);
        var load = game.Careers.LoadGame(game.Careers.Latest!);
        game.PlayUntil(() => load.IsDone);
        Assert.Null(save.Problem);
        play.Enter();
        Assert.Equal(today with { SeatingUnderWork = 4 }, play[FocusTarget.Stadium]);
        Assert.True(game.Shows("47%") && !play.Button("flat out").Enabled);
        play.Press("Overview");
        Assert.False(game.Shows("Capacity then"));
        game.Picture("stadium-overview");

        for (var day = 0; day < 33; day++)
            DateManager.Instance.AdvanceDate();
        play.Enter();
        Assert.Equal(new(FocusTarget.Stadium, 3, 4), play[FocusTarget.Stadium]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_GL_previews_and_buying_work_and_only_the_turning_is_missing(bool portrait)
    {
        using var play = new StadiumGame(portrait);
        play.Stage.Input.Tap(Key.Left);
        Assert.False(play.Grounds.Camera.IsMoving);
        play.Press("Facilities");
        Assert.True(play.Game.Shows("Needs a stadium of level 4") && !play.Button("Improve").Enabled);
        play.Game.Picture("stadium-refused");

        play.Press("Academy");
        play.Press("Show me");
        Assert.Equal(4, play[FocusTarget.YouthGround].Level);
        play.Game.Picture("stadium-academy");
        play.Press("Gym");
        Assert.Equal(3, play[FocusTarget.YouthGround].Level);
        MyClub!._financeController.TransferBudget = 0;
        play.Press("Improve");
        Assert.True(play.Game.Shows("hasn't the money"));
        play.Game.Picture("stadium-poor");
        play.Press("See the board");
        Assert.True(PanelManager.Instance.Get<NotEnoughFundsPopUp>()!.IsActive());
        play.Press("Cancel");
        play.Press("Improve");
        play.Press("30,000 coins");
        Assert.Equal(new AreaLook(FocusTarget.FitnessCenter, 4) { UnderWork = true }, play[FocusTarget.FitnessCenter]);
        play.Game.Picture("stadium-fitness");
        play.Press("Speed it up");
        play.Press("6,000 coins");
        Assert.True(PanelManager.Instance.Get<PurchaseCoinsPopUp>()!.IsActive());
        for (var popUps = 2; popUps > 0; popUps--)
        {
            play.Stage.Input.Tap(Key.Escape);
            play.Stage.Run(30);
        }

        play.Stage.Input.Tap(Key.PageDown);
        play.Stage.Input.Tap(Key.PageDown);
        Assert.Equal(FocusTarget.Stadium, play.Grounds.Camera.CurrentFocusTarget);
        play.Stage.Run(30);
        play.Stage.Input.Tap(Key.Escape);
        play.Game.WaitFor<HubScene>();
    }

    [Fact]
    public void Work_takes_the_weeks_that_were_quoted_and_a_visitor_spends_the_same_everywhere()
    {
        using var play = new StadiumGame(prepare: club => club.FacilitiesLevel = 1);
        var spend = Utils.GetFormattedPriceCurrency(MyClub!.GetMatchdayRevenuePerHead());
        play.Press("Overview");
        Assert.Contains(spend, TextsOf<StadiumFacilities_Panel>());

        play.Enter();
        play.Press("Facilities");
        Assert.Superset(new HashSet<string> { spend, "18" }, TextsOf<FacilitiesWindow>());
        play.Press("Improve");
        play.Press(Utils.GetFormattedCurrency(MyClub.GetFacilitiesUpgradeCost()));
        Assert.Superset(new HashSet<string> { "18", "0%" }, TextsOf<ConstructionDisplay>());

        HashSet<string> TextsOf<T>() where T : Element =>
            [.. play.Stage.Root.FindAll<T>().SelectMany(card => card.FindAll<Label>()).Where(label => label.IsLive).Select(label => label.Text)];
    }

    [Fact]
    public void New_stadiums_are_looked_at_up_to_the_limit_and_leave_the_chosen_seats()
    {
        using var play = new StadiumGame();
        play.Click(play.Stepper.More);
        play.Press("new stadium");
        play.Click(play.Stepper.More, times: 4);
        Assert.Equal((6, false), (play[FocusTarget.Stadium].Level, play.Stepper.More.Enabled));
        Assert.True(play.Game.Shows("16%") && play.Game.Shows("75,000"));
        play.Game.Picture("stadium-new");
        play.Click(play.Stepper.Less, times: 4);
        Assert.False(play.Button("Stadium, level 3").Enabled);
        play.Stage.Input.Tap(Key.Escape);
        play.Stage.Run(30);
        Assert.Equal(new(FocusTarget.Stadium, 3, 3), play[FocusTarget.Stadium]);

        play.Press("new stadium");
        play.Press("Stadium, level 4");
        play.Press("82,000,000");
        Assert.Equal(new AreaLook(FocusTarget.Stadium, 3, 2) { UnderWork = true }, play[FocusTarget.Stadium]);
        Assert.False(play.Button("new stadium").Enabled);
    }

    [Fact]
    public void A_drag_across_is_half_a_turn_a_notch_a_tenth_and_rest_draws_nothing()
    {
        using var window = new GameWindow("Test", hidden: true);
        using var play = new StadiumGame(window: window, prepare: club => club.StadiumLevel = 35);
        var (stage, camera) = (play.Stage, play.Grounds.Camera);
        var (yaw, distance) = (camera.Yaw, camera.Distance);
        play.Game.Picture("stadium-top");
        stage.Input.PressPointer(new(100, 300));
        stage.Input.MovePointer(new(120, 300));
        stage.Input.MovePointer(new(760, 300));
        stage.Input.ReleasePointer(new(760, 300));
        stage.Input.TurnWheel(new(0, 1));
        stage.Input.Tap(Key.Plus);
        stage.Run(90);
        Assert.InRange(yaw - camera.Yaw, 89.9f, 93);
        Assert.Equal(0.81f, camera.Distance / distance, 0.001f);

        window.Frame(stage, 1 / 60f);
        Assert.Equal(window.HasGraphics, play.Grounds.View.CanTurn);
        stage.Run(10);
        Assert.False(stage.NeedsDrawing);
    }

    [Fact]
    public void A_pinch_zooms_even_if_the_first_finger_stays_where_it_is()
    {
        using var window = new GameWindow("Test", hidden: true);
        using var play = new StadiumGame(window: window);
        var (stage, distance) = (play.Stage, play.Grounds.Camera.Distance);
        stage.Input.MoveFinger(1, new(200, 300));
        stage.Input.PressPointer(new(200, 300));
        stage.Input.MoveFinger(2, new(400, 300));
        stage.Run(3);
        stage.Input.MoveFinger(2, new(450, 300));
        stage.Run(3);
        stage.Input.ReleasePointer(new(200, 300));
        stage.Run(90);
        Assert.Equal(0.8f, play.Grounds.Camera.Distance / distance, 0.001f);
    }

    [Fact]
    public void A_drawn_ground_has_no_black_specks()
    {
        var model = new GroundsModel(GroundsSheet.Sample, area => new(area, 1));
        var renderer = new FlatRenderer();
        foreach (var look in AreaLook.All)
        {
            model.Show(look);
            using var picture = renderer.Draw(model.Meshes, model.ViewOf(look.Area), 480, 300);
            using var pixels = SKBitmap.FromImage(picture);
            Assert.DoesNotContain(pixels.Pixels, pixel => pixel.Red + pixel.Green + pixel.Blue < 24);
        }
    }

    [Fact]
    public void A_buffer_that_the_card_refuses_leaves_the_flat_picture()
    {
        using var window = new GameWindow("Test", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        stage.Resize(70_000, 4);
        var model = new GroundsModel(GroundsSheet.Sample, area => new(area, 1));
        var view = new ModelView(new CameraController(model)) { Model = model[FocusTarget.Stadium].Meshes };
        stage.Scenes.Open(new Scene { Children = [view] });
        using var surface = SKSurface.Create(new SKImageInfo(4, 4));
        stage.Draw(surface.Canvas);
        Assert.False(view.CanTurn);
        Assert.NotEqual(Theme.Ink.ToSkia(), surface.PeekPixels().GetPixelColor(1, 1));
    }

    [Fact]
    public void Every_version_has_a_look_of_its_own_and_stays_on_its_plot()
    {
        var areas = AreaLook.All.Select(look => new StadiumArea(look, GroundsSheet.Sample)).ToList();
        Assert.Equal((27, 57), (areas.Count(area => area.Look.Area == FocusTarget.Stadium), areas.Count));
        Assert.All(areas.Zip(areas.Skip(1)), pair => Assert.NotEqual(pair.First.Meshes[0].Triangles, pair.Second.Meshes[0].Triangles));
        Assert.All(areas.Skip(27), area => Assert.True(area.Bounds.Size.X < Plots.Size.X + 4 && area.Bounds.Size.Z < Plots.Size.Y + 4, area.Look.ToString()));
        Assert.Equal(new AreaLook(FocusTarget.Stadium, 7), new(FocusTarget.Stadium, 9, 4));
        Assert.Equal(new AreaLook(FocusTarget.Facilities, 1), new(FocusTarget.Facilities, 0));
    }

    [Fact]
    public void The_flat_picture_shows_what_the_graphics_card_shows()
    {
        using var window = new GameWindow("Test", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        var folder = Directory.CreateTempSubdirectory("pitchwright-grounds-");
        AreaLook[] looks = [new(FocusTarget.Stadium, 6) { UnderWork = true }, new(FocusTarget.Facilities, 6)];
        var sheets = new[] { stage.Graphics, null }.Select(graphics =>
        {
            var path = Path.Combine(folder.FullName, "sheet.png");
            GroundsSheet.Save(path, graphics, looks, columns: 2, width: 240);
            using var sheet = SKBitmap.Decode(path);
            return sheet.Bytes;
        }).ToList();
        folder.Delete(recursive: true);
        Assert.InRange(sheets[0].Zip(sheets[1], (one, other) => Math.Abs(one - other)).Average(), 0, 5);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_asks_for_funds_here_is_told_where_the_answer_is(bool portrait)
    {
        using var play = new StadiumGame(portrait);
        (MyClub!._financeController.FinancialHealth, MyClub.ExpectedRank) = (3, 12);
        Screens.Show(ScreenID.NotEnoughFunds);
        play.Game.Stage.Run(60);
        play.Press("Ask the board for money");
        play.Game.Picture("stadium-asked");
        Assert.True(play.Game.Shows(ScriptLocalization.ReceivedRequest));
    }
}
