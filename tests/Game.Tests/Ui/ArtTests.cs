namespace Pitchwright.Game.Tests;

/// <summary>Badges, kits, flags, trophies and icons are all there and take their colours.</summary>
public class ArtTests
{
    private static readonly AvatarManager Art = AvatarManager.Instance;
    private static readonly Colour Red = new(1, 0, 0);

    [Fact]
    public void Clubs_share_the_badges_in_turn()
    {
        var count = ArtFiles.Pack.Names.Count(name => name.StartsWith("badges/back-", StringComparison.Ordinal));
        Assert.Equal(count, ArtFiles.Pack.Names.Count(name => name.StartsWith("badges/front-", StringComparison.Ordinal)));
        Assert.InRange(count, 201, 400);
        Assert.Equal("badges/back-000", Background(159));
        Assert.Equal("badges/back-001", Background(count - 1));
        Assert.Equal("badges/back-010", Background(9));

        string Background(int club)
        {
            Art.GetClubBadge(club, out var background, out _);
            return ArtFiles.Pack.Names.Single(name => name.StartsWith("badges/back-", StringComparison.Ordinal) && ArtFiles.Get(name).Equals(background));
        }
    }

    [Fact]
    public void Badge_takes_both_colours_and_keeps_them_apart()
    {
        using var badge = ArtSheets.Pixels(Art.Badge(4, Red, Colour.White), 100);
        Assert.Contains(SkiaSharp.SKColors.Red, badge.Pixels);
        using var alike = ArtSheets.Pixels(Art.Badge(4, Red, Red), 100);
        Assert.True(alike.Pixels.Distinct().Count(p => p.Alpha == 255) > 20);
        Assert.Equal(Art.Badge(4, Red, Colour.White), Art.Badge(4, Red, Colour.White));
        Assert.NotEqual(Art.Badge(4, Red, Colour.White), Art.Badge(4, Colour.White, Red));
    }

    [Fact]
    public void Every_country_has_its_flag_and_every_competition_its_trophy()
    {
        var flag = new Image();
        for (var country = Country.Argentina; country < Country.Max; country++)
        {
            Art.SetCountryBadge((int)country, flag);
            Assert.True(flag.Active);
        }

        Art.SetCountryBadge((int)Country.Max, flag);
        Assert.False(flag.Active);

        var trophies = ArtFiles.Pack.Names.Where(name => name.StartsWith("trophies/", StringComparison.Ordinal)).ToList();
        Assert.Equal(38 + 17 + 3, trophies.Count);
        Assert.All(trophies, name => Assert.NotNull(ArtFiles.Find($"TrophyShadows/{name["trophies/".Length..]}Shadow")));
        Assert.Equal(Art.GetTrophy(Country.Max, true, 3), Art.GetTrophy(Country.Max, false, 3));
        Assert.NotNull(Art.GetTrophy(Country.England, true, 7));
        Assert.Null(Art.GetTrophy(Country.England, true, 8));
        Assert.Null(Art.GetTrophy(Country.England, true, 0));
        Assert.Null(Art.GetTrophy(Country.Wales, true, 1));
        Assert.All(Enumerable.Range(0, 7), i => Assert.NotNull(Art.GetCompetitionBadge(i)));
        Assert.Null(Art.GetCompetitionBadge(7));
    }

    [Fact]
    public void Every_drawing_paints_something()
    {
        var icons = typeof(Icons).GetProperties().Select(icon => (Sprite)icon.GetValue(null)!).ToList();
        Assert.Equal(icons.Count, ArtFiles.Pack.Names.Count(name => name.StartsWith("icons/", StringComparison.Ordinal)));
        Assert.All([Art.GetLogo(), Art.GetWordmark()], Assert.NotNull);
        Assert.DoesNotContain(ArtFiles.Pack.Names, name => name.Contains('/') && ArtSheets.Covered(ArtFiles.Get(name)) == 0);
    }

    [Fact]
    public void Sheets_of_everything_else()
    {
        var dice = new Random(3);
        var colours = new[] { 0xC8323C, 0x1F5FAE, 0xF2C53D, 0xFFFFFF, 0x1E1E22, 0x1E8A56, 0x7B2E8E, 0xE98B1F, 0x3BA7D0, 0x7A1F2E, 0x0C2340, 0x8FC7EA };
        Colour Any() => Colour.Rgb(colours[dice.Next(colours.Length)]);
        ArtSheets.Save("badges", [.. Enumerable.Range(0, 200).Select(i => Art.Badge(i, Any(), Any()))], 20, 64);
        ArtSheets.Save("kits", [.. Enumerable.Range(0, 16).Select(i => Art.Kit(i % 8, Any(), Any()))], 8, 120);
        ArtSheets.Save("icons", [.. typeof(Icons).GetProperties().Select(icon => (Sprite)icon.GetValue(null)!)], 16, 48);
        ArtSheets.Save("flags", [.. Enumerable.Range(0, 30).Select(i => Art.GetCountryBadge(i)!)], 10, 90);
        ArtSheets.Save("trophies",
            [.. ArtFiles.Pack.Names.Where(name => name.StartsWith("trophies/", StringComparison.Ordinal)).Select(name => ArtFiles.Get(name))], 15, 90);
        ArtSheets.Save("competitions",
            [.. Enumerable.Range(0, 7).Select(i => Art.GetCompetitionBadge(i)!), Art.GetCompetitionGround(), Art.GetLogo(), Art.GetWordmark()], 10, 120);
    }
}
