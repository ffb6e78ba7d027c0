namespace Pitchwright.Game;

public sealed partial class AvatarManager
{
    private readonly int _badges = Count("badges/back-");

    /// <summary>A whole badge in a club's two colours; two that are hardly told apart are moved apart.</summary>
    public Sprite Badge(int number, Colour first, Colour second)
    {
        var layer = BadgeLayer(number);
        return new ComposedSprite(("badge", layer, first, second), 100, 110, canvas =>
        {
            var tints = Palette.Of(first, Palette.Apart(first, second));
            ArtFiles.Pack.Find($"badges/back-{layer:000}")?.Draw(canvas, tints);
            ArtFiles.Pack.Find($"badges/front-{layer:000}")?.Draw(canvas, tints);
        });
    }

    /// <summary>The badge of no club.</summary>
    public Sprite NoBadge() => Badge(ClubIds.FreeAgents, Colour.Rgb(0x33445F), Theme.Faint);

    /// <summary>The two layers of a badge, white, for images that tint them.</summary>
    public void GetClubBadge(int clubID, out Sprite background, out Sprite foreground)
    {
        var layer = BadgeLayer(clubID);
        background = ArtFiles.Get($"badges/back-{layer:000}");
        foreground = ArtFiles.Get($"badges/front-{layer:000}");
    }

    /// <summary>A shirt in one of the patterns from 0 to 7.</summary>
    public Sprite Kit(int style, Colour first, Colour second) => ArtFiles.Find($"kits/{style}", first, second) ?? ArtFiles.Get("kits/0", first, second);

    public Sprite? GetCompetitionBadge(int index) => ArtFiles.Find($"competitions/{index}");

    /// <summary>The shape behind the badges of leagues and main cups, for an image that tints it.</summary>
    public Sprite GetCompetitionGround() => ArtFiles.Get("competitions/ground");

    public Sprite? GetCountryBadge(int index) => ArtFiles.Find($"flags/{(Country)index}");

    public void SetCountryBadge(int index, Image image)
    {
        var flag = GetCountryBadge(index);
        image.Active = flag != null;
        if (flag != null)
            image.Sprite = flag;
    }

    /// <summary>The trophy of a country's league or cup; Country.Max stands for the two continental cups and the player of the year.</summary>
    public Sprite? GetTrophy(Country country, bool league, int tier) => ArtFiles.Find("trophies/" + TrophyName(country, league, tier));

    public void SetTrophy(Country country, bool league, int tier, Image trophy, Image? shadow = null)
    {
        trophy.Sprite = GetTrophy(country, league, tier);
        if (shadow is null || trophy.Sprite is null)
            return;

        var path = $"TrophyShadows/{TrophyName(country, league, tier)}Shadow";
        shadow.Sprite = ArtFiles.Find(path);
        if (shadow.Sprite is null)
            Log.Info("Cannot find shadow file " + path);
    }

    public Sprite GetLogo() => Logo.Mark;

    /// <summary>The game's name in its own letters.</summary>
    public Sprite GetWordmark() => ArtFiles.Get("brand/wordmark");

    private static string TrophyName(Country country, bool league, int tier) =>
        country == Country.Max ? $"World{tier}" : $"{country}{(league ? "League" : "Cup")}{tier}";

    private int BadgeLayer(int number) => number == ClubIds.FreeAgents ? 0 : Math.Max(0, number % (_badges - 1) + 1);
}
