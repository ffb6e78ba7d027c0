/*
 * Tests the avatar parts and the small widgets that show the current user. Seeds go into an Avatar
 * and come back out, whole or with single parts changed, and the user's face, name and coin
 * displays are compared with the user record after it changes. The last test needs no user: it
 * splits a line that is too long between two labels. The first two tests set up a session or
 * sample world before they make their widgets.
 */
namespace Pitchwright.Game.Tests;

public class AvatarTests
{
    [Fact]
    public void A_face_keeps_its_seed_and_changes_part_by_part()
    {
        GameSession.Current = new GameSession(rng: new Rng(3));
        var avatar = new Avatar();
        var seed = AvatarSeed.GetRandomSeed(1, 1);
        avatar.SetFromSeed(seed);
        Assert.Equal(seed, avatar.GetSeed());
        avatar.SetHair(5);
        avatar.SetSkinColor(7);
        Assert.Equal(AvatarSeed.Unpack(seed) with { HairStyle = 5, SkinColor = 7 }, avatar.Parts);
        avatar.SetFromSeed(-1);
        // Only the low 29 bits of a seed are kept, so -1 comes back as 0x1FFFFFFF.
        Assert.Equal(-1 & 0x1FFFFFFF, avatar.GetSeed());
        Assert.Equal(avatar.GenerateRandomSeed() & 0x1FFFFFFF, avatar.GetSeed());
    }

    [Fact]
    public void The_players_own_face_name_and_coins_are_always_the_latest()
    {
        SampleWorld.Open();
        var user = DataManager.Instance.CurrentUser!;
        var (face, name, coins) = (new UserAvatar(), new UserName(), new CurrencyDisplay());
        var column = new Column { Children = [face, name, coins] };
        new Stage().Scenes.Open(new Scene { Children = [column] });
        Assert.Equal((user._avatar, "Ada Quill"), (face.GetSeed(), name.Text));

        user.SetAvatarID(77);
        user.SetName("Ida", "Quill");
        Assert.True(user.SpendCoins(400));
        Assert.Equal((77, "Ida Quill", "30,000"), (face.GetSeed(), name.Text, coins.Text));

        // An inactive column leaves its face at 77 while the user moves on to 78; switching it
        // back on brings the widgets up to date.
        column.Active = false;
        user.SetAvatarID(78);
        user.SpendCoins(30_000);
        Assert.Equal(77, face.GetSeed());
        column.Active = true;
        Assert.Equal((78, "0"), (face.GetSeed(), coins.Text));
    }

    [Fact]
    public void Words_that_do_not_fit_move_on()
    {
        var stage = new Stage();
        var rest = new Label();
        var line = new TextOverflow { Text = "Harrowgate Vale United", overflowBox = rest, Width = 110, Height = 20, Place = Place.TopLeft };
        stage.Scenes.Open(new Scene { Children = [line, rest] });
        stage.Run(2);
        Assert.Equal(("Harrowgate", " Vale United"), (line.Text, rest.Text));
        // The rest label must be emptied when the new text fits, or the old words would stay in
        // it.
        line.Text = "Vale";
        stage.Run(2);
        Assert.Equal("", rest.Text);
    }
}
