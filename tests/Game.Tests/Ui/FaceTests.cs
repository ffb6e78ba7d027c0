/*
 * Checks the face art from the single sprite up to the finished picture. The library test compares
 * counts and looks up sprites by index, the gallery test goes through an Image, and the remaining
 * tests compose faces from an AvatarSeed or a raw number and read their pixels. They share one
 * AvatarManager and only look things up in it. The last test asserts nothing and saves sheets to
 * look at.
 */
namespace Pitchwright.Game.Tests;

/// <summary>Faces have all their parts, whatever their seed, and each looks like itself.</summary>
public class FaceTests
{
    private static readonly AvatarManager Art = AvatarManager.Instance;

    [Theory]
    [InlineData(0, 32, 64)]
    [InlineData(1, 16, 32)]
    public void Library_holds_every_part(int gender, int faces, int hair)
    {
        Assert.Equal((faces, hair, 8), (Art.GetFaceCount(gender), Art.GetHairCount(gender), Art.GetClothesCount(gender)));
        Assert.Equal((6, 8), (Art.GetFacialHairCount(), Art.GetAccessoryCount()));
        // Hair is asked for up to index 63 for both genders, though gender 1 has only 32 styles,
        // so an index past the count must still give a sprite. Accessories stop at 6 because 7,
        // the last of the 8 counted, has no sprite.
        var parts = Enumerable.Range(0, 64).Select(i => Art.GetHair(i, gender))
            .Concat(Enumerable.Range(0, 32).Select(i => Art.GetFace(i % 16, gender, i / 16)))
            .Concat(Enumerable.Range(0, 8).Select(i => Art.GetClothes(i, gender)))
            .Concat(Enumerable.Range(0, 7).Select(Art.GetAccessory))
            .Concat(Enumerable.Range(0, 3).Select(Art.GetPlayerClothes))
            .Concat(Enumerable.Range(0, 8).Select(Art.GetClothesPattern))
            .Append(Art.GetHead(gender));
        Assert.All(parts, Assert.NotNull);
        Assert.Null(Art.GetAccessory(7));
        Assert.Null(Art.GetFacialHair(5, 0));
        Assert.Null(Art.GetFacialHair(0, 1));
        Assert.Null(Art.GetHair(-1, gender));
    }

    [Fact]
    public void Gallery_counts_female_faces_in_its_own_way()
    {
        var image = new Image();
        // For gender 1 the gallery's index is translated: 8 gives face 0 with a last argument of
        // 1, and 9 gives face 1 with 0.
        Art.SetFace(image, 8, 1, 0);
        Assert.Equal(Art.GetFace(0, 1, 1), image.Sprite);
        Art.SetFace(image, 9, 1, 0);
        Assert.Equal(Art.GetFace(1, 1, 0), image.Sprite);
        Art.SetAccessory(image, 7);
        Assert.False(image.Shown);
    }

    [Fact]
    public void Any_seed_draws_a_face()
    {
        var dice = new Random(5);
        // The fixed dice give the same 200 seeds on each run; -1 and 0 add the seeds with all bits
        // set and with none.
        var seeds = Enumerable.Range(0, 200).Select(_ => dice.Next(int.MinValue, int.MaxValue)).Append(-1).Append(0);
        // The range turns away pictures that are nearly empty as well as those that are filled to
        // the edges.
        Assert.All(seeds, seed => Assert.InRange(ArtSheets.Covered(Art.Face(seed)), 0.35, 0.95));
    }

    [Fact]
    public void Skin_hair_and_kit_take_their_colours()
    {
        var face = new AvatarSeed(0, 0, 0, 1, 0, 7, 2, 7, 0);
        using var plain = ArtSheets.Pixels(Art.Face(face));
        using var darker = ArtSheets.Pixels(Art.Face(face with { SkinColor = 8, HairColor = 8 }));
        // The comparison is exact, so (24, 46) has to stay a spot of plain skin colour; a change
        // to the art that covers or shades it breaks this test.
        Assert.Equal(AvatarManager.GetSkinColor(1).ToSkia(), plain.GetPixel(24, 46));
        Assert.Equal(AvatarManager.GetSkinColor(8).ToSkia(), darker.GetPixel(24, 46));
        Assert.NotEqual(plain.GetPixel(32, 12), darker.GetPixel(32, 12));

        using var kit = ArtSheets.Pixels(Art.Face(face, new KitLook(1, new Colour(1, 0, 0), Colour.White)));
        Assert.Equal(SkiaSharp.SKColors.Red, kit.GetPixel(12, 62));
    }

    [Fact]
    public void Sheet_of_faces()
    {
        var dice = new Random(1);
        var faces = Enumerable.Range(0, 60).Select(i =>
        {
            // Two faces of gender 0 are followed by one of gender 1, and age changes after each
            // three: faces 0 to 2 have age 0, faces 3 to 5 age 1.
            var (gender, age) = (i % 3 == 2 ? 1 : 0, i / 3 % 2);
            var beard = dice.Next(3) == 0 ? dice.Next(5) : 7;
            // Age narrows the choice: at 0 hair stays below 60, hair colour runs from 2 to 8 and
            // the accessory is 7; at 1 they run to 63, from 0 to 8 and from 0 to 7.
            return new AvatarSeed(gender, age, dice.Next(16), dice.Next(9), dice.Next(60 + 4 * age), beard,
                dice.Next(2 - 2 * age, 9), age * dice.Next(8) + 7 - 7 * age, dice.Next(8));
        });
        ArtSheets.Save("faces", [.. faces.Select(face => Art.Face(face))], 12, 120, tiles: true);
        ArtSheets.Save("hair-men", [.. Enumerable.Range(0, 64).Select(i => Art.Face(new AvatarSeed(0, 0, i % 16, 2, i, 7, 5, 7, 1)))], 16, 90, tiles: true);
        ArtSheets.Save("hair-women", [.. Enumerable.Range(0, 32).Select(i => Art.Face(new AvatarSeed(1, 0, i % 8, 2, i, 7, 4, 7, 1)))], 16, 90, tiles: true);
    }
}
