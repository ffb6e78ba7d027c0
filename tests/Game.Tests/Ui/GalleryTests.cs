/*
 * Saves the gallery as a wide and a tall PNG, which fails only if drawing throws, and checks that
 * each picture recorded by the warm-up holds drawing operations.
 */
namespace Pitchwright.Game.Tests;

public class GalleryTests
{
    [Theory]
    [InlineData("gallery", 1280, 960)]
    [InlineData("gallery-tall", 720, 1280)]
    public void The_whole_kit_in_one_picture(string name, int width, int height)
    {
        SampleWorld.Open();
        ScenePicture.Save(new Gallery(), Path.Combine(ArtSheets.Folder, name + ".png"), width, height);
    }

    [Fact]
    public void Every_screen_of_the_warm_up_can_be_drawn_on_the_sample_world() =>
        Assert.All(WarmUp.RecordScreens(), picture => Assert.True(picture.ApproximateOperationCount > 0));
}
