namespace Pitchwright.Game;

/// <summary>What the two sides of a match wear. The visitors change where the colours clash.</summary>
public readonly record struct MatchKits(MatchKit Home, MatchKit Away)
{
    private const int Styles = 8;
    private static readonly KitLook KeepersKit = new(2);

    public static MatchKits Today => Of(Fixture._homeTeam!, Fixture._awayTeam!);

    private static Fixture Fixture => GameController.Instance!._todaysFixture!;

    public static MatchKits Of(Club home, Club away) => Of(KitOf(home), KitOf(away));

    public static MatchKits Of(MatchKit home, MatchKit away)
    {
        if (!ColorClash(home.color1, away.color1))
            return new(home, away);
        var style = away.kitStyle == home.kitStyle ? (away.kitStyle + 2) % Styles : away.kitStyle;
        return new(home, new((sbyte)style, Inverted(away.color1), Inverted(away.color2)));
    }

    public static bool ColorClash(Colour home, Colour away) => Math.Abs(home.R - away.R) + Math.Abs(home.G - away.G) + Math.Abs(home.B - away.B) < 0.5f;

    /// <summary>What a club wears in today's match.</summary>
    public static MatchKit TodayOf(Club? club) => club == Fixture._homeTeam ? Today.Home : Today.Away;

    public static MatchKit KitOf(Club club) => new((sbyte)club.KitStyle, Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2));

    /// <summary>What a player wears in today's match.</summary>
    public static KitLook LookOf(Player player, SelectionState state = SelectionState.StartingEleven) =>
        LookOf(player, TodayOf(player._currentClub), state);

    /// <summary>Substitutes wear a kit's colours without its pattern, and who is left out wears white.</summary>
    public static KitLook LookOf(Player player, MatchKit kit, SelectionState state = SelectionState.StartingEleven) =>
        player.Position == PlayingPosition.GK ? KeepersKit : state switch
        {
            SelectionState.StartingEleven => new(kit.kitStyle + 1, kit.color1, kit.color2),
            SelectionState.Substitute => new(1, kit.color1, kit.color2),
            _ => new(0),
        };

    /// <summary>The colour that stands for one of today's sides, fit for white text.</summary>
    public static Colour ShadeOf(bool home)
    {
        var kit = home ? Today.Home : Today.Away;
        return ClubTheme.Of(kit.color1, kit.color2);
    }

    /// <summary>The same for a bar on the dark page. Where the two would look alike, the visitors' is pale.</summary>
    public static Colour BarOf(bool home) =>
        !home && ColorClash(ShadeOf(true), ShadeOf(false)) ? Theme.Quiet : Colour.Lerp(ShadeOf(home), Colour.White, 0.18f);

    private static Colour Inverted(Colour colour) => new(1 - colour.R, 1 - colour.G, 1 - colour.B, colour.A);
}
