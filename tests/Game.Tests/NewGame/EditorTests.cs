/*
 * Checks that the face and kit editors change things for good only on Done, and that the result
 * survives saving and a new start. A face stays inside its designer until then, whereas a kit is
 * put on the club at once and taken back on Escape. Tests of saving quit the game and open a
 * second PlayedGame on the same folder, after which MyClub and User are those of the loaded
 * career.
 */
namespace Pitchwright.Game.Tests;

public class EditorTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_face_is_written_only_when_it_is_confirmed(bool portrait)
    {
        using var game = new HubGame(portrait);
        var player = MyClub!._squadController.GetPlayers()[0];
        var before = player._avatarID;
        PanelManager.Instance.ShowAvatarEditorPopUp(player);
        game.Press("Surprise me");
        // A player's face comes without a choice of clothes; the user's own, opened below without
        // an argument, has one.
        Assert.False(game.Shows("Clothes"));
        game.Press("Hair");
        game.Picture("editor-face");
        game.Press("Cancel");
        Assert.Equal(before, player._avatarID);

        PanelManager.Instance.ShowAvatarEditorPopUp();
        var designer = game.Stage.Find<FaceDesigner>()!;
        Assert.Equal(16, designer.Choices.Count());
        game.Press("Man or woman");
        designer.Choices.First().Click();
        game.Press("Clothes");
        game.Picture("editor-clothes");
        game.Press("Face");
        designer.Choices.ElementAt(16).Click();
        // The 32 faces are two ages of 16 each, so tile 16 is the first of the older ones: Age is
        // Older and Face is 0, as the unpacked seed confirms.
        Assert.Equal((32, 16), (designer.Choices.Count(), designer.Choices.ToList().FindIndex(tile => tile.IsOn)));
        game.Press("Done");
        Assert.True(AvatarSeed.Unpack(User._avatar) is { Gender: AvatarSeed.Male, Age: AvatarSeed.Older, Face: 0 });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_kit_is_worn_while_it_is_mixed_and_kept_only_when_it_is_confirmed(bool portrait)
    {
        using var game = new HubGame(portrait, prepare: () => (MyClub!.Color1, MyClub.KitStyle) = ("FF0000", 5));
        game.Open(ScreenID.Board);
        Mix();
        // The editor is still open, yet the club already wears the colour; Escape has to bring
        // back both colour and style.
        Assert.Equal("7F0000", MyClub!.Color1);
        game.Picture("editor-kit");
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        Assert.Equal(("FF0000", 5), (MyClub.Color1, MyClub.KitStyle));

        Mix();
        game.Press("Done");
        Assert.Equal(("7F0000", 3), (MyClub.Color1, MyClub.KitStyle));
        // The hub's filled button must have taken on the accent of the new colours.
        Assert.Equal(ClubTheme.Accent, game.Hub.Main.ActivePanel!.FindAll<PushButton>().Single(button => button.Kind == ButtonKind.Filled).Background!.From);

        // Leaves the editor open, so the caller decides how it ends. The check for style 5 also
        // proves, on the second call, that Escape restored the kit. The first slider is red: half
        // of 255 is 127, or 7F.
        void Mix()
        {
            PanelManager.Instance.ShowKitEditor(MyClub!);
            game.Stage.Run(30);
            var designer = game.Stage.Find<KitDesigner>()!;
            Assert.Equal(5, designer.Style);
            designer.Find<Slider>()!.Value = 0.5f;
            designer.SetKitStyle(3);
        }
    }

    [Fact]
    public void Closing_the_window_saves_no_colours_that_are_still_being_mixed()
    {
        using var game = new HubGame(prepare: () => MyClub!.Color1 = "FF0000");
        PanelManager.Instance.ShowKitEditor(MyClub!);
        game.Stage.Run(30);
        game.Stage.Find<KitDesigner>()!.Find<Slider>()!.Value = 0.5f;
        // Asked while the club wears 7F0000 in the open editor; the save has to hold the confirmed
        // FF0000.
        new Closing(game.Stage, game.Careers).Ask();
        game.PlayUntil(() => game.Stage.Device.IsQuitting);

        var again = new PlayedGame(game.Folder);
        again.PlayUntil(() => again.Shows("Continue"));
        again.Press("Continue");
        again.WaitFor<HubScene>();
        Assert.Equal("FF0000", MyClub!.Color1);
    }

    [Fact]
    public void A_new_face_is_worn_in_the_managers_chair_too_and_face_and_kit_outlast_saving_and_leaving()
    {
        using var game = new HubGame(prepare: () => GameController.Instance!.ToggleManagerRole());
        game.Open(ScreenID.Profile);
        game.Press("Your face");
        game.Press("Surprise me");
        // Read before Done, because the designer goes away with its window.
        var face = game.Stage.Find<FaceDesigner>()!.Face.Pack();
        game.Press("Done");
        Assert.Equal(face, MyClub!.GetStaffMember(StaffType.Manager)!._avatarID);

        PanelManager.Instance.ShowKitEditor(MyClub);
        game.Stage.Run(30);
        game.Stage.Find<KitDesigner>()!.Find<Slider>()!.Value = 0.5f;
        game.Stage.Find<KitDesigner>()!.SetKitStyle(7);
        game.Press("Done");
        game.Press("Save and leave");
        game.PlayUntil(() => game.Stage.Device.IsQuitting);

        var again = new PlayedGame(game.Folder);
        again.PlayUntil(() => again.Shows("Continue"));
        again.Press("Continue");
        again.WaitFor<HubScene>();
        // Only the red part is compared, as the slider left the rest of the club's own colour
        // alone.
        Assert.Equal((face, 7, "7F"), (User._avatar, MyClub!.KitStyle, MyClub.Color1[..2]));
    }
}
