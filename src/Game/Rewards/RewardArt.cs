namespace Pitchwright.Game;

/// <summary>The drawings of coins, honours and purchases. Whatever in them is cloth has the colours of the user's club.</summary>
public static class RewardArt
{
    public static Sprite Coin => ArtFiles.Get("rewards/coin");

    public static Sprite Coins => ArtFiles.Get("rewards/coins");

    public static Sprite Medal => InClubColours("rewards/medal");

    public static Sprite Podium => InClubColours("rewards/podium");

    public static Sprite Flag => InClubColours("rewards/flag");

    public static Sprite Crowd => InClubColours("rewards/crowd");

    public static (Colour First, Colour Second) Colours =>
        Career.Club is { } club ? (Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2)) : (Theme.Accent, Theme.Middling);

    /// <summary>None for a level that has no badge.</summary>
    public static Sprite? Badge(int level) => ArtFiles.Find($"rewards/badge-{level}");

    /// <summary>None for what is bought without a picture.</summary>
    public static Sprite? Purchase(StoreManager.PurchaseID id) => ArtFiles.Find($"purchases/{id}", Colours.First, Colours.Second);

    private static Sprite InClubColours(string name) => ArtFiles.Get(name, Colours.First, Colours.Second);
}
