/*
 * Gives access to the white icons of the art pack, one property for each name the interface uses.
 * A property only hands its pack name to Of, which adds the folder and asks ArtFiles for the
 * drawing. Nothing is stored here: the first icon read opens the pack if no other drawing has done
 * so, and later reads look the name up again in the opened pack. A property therefore works only
 * while a drawing of exactly that name is in the pack, and a wrong name shows up when the icon is
 * read, not when the program is built.
 */
namespace Pitchwright.Game;

/// <summary>The game's icons, white, for an image that tints them.</summary>
public static class Icons
{
    /// <summary>
    /// Evaluated at each read, so two reads give two sprite objects with equal keys. Code that
    /// compares icons by reference must keep the sprite it got.
    /// </summary>
    public static Sprite Academy => Of("academy");

    public static Sprite Advance => Of("advance");

    /// <summary>
    /// Names of several words are joined by hyphens in the pack, so this one is looked up as
    /// icons/advice-release. Renaming a property is harmless to the lookup; changing its string is
    /// not.
    /// </summary>
    public static Sprite AdviceRelease => Of("advice-release");
    public static Sprite AdviceSell => Of("advice-sell");
    public static Sprite AdviceStar => Of("advice-star");
    public static Sprite AdviceUpgrade => Of("advice-upgrade");
    public static Sprite AdviceWatch => Of("advice-watch");
    public static Sprite Back => Of("back");

    public static Sprite Ball => Of("ball");

    public static Sprite Board => Of("board");

    public static Sprite Boot => Of("boot");

    public static Sprite Calendar => Of("calendar");

    public static Sprite Captain => Of("captain");

    public static Sprite Card => Of("card");

    public static Sprite Chart => Of("chart");

    public static Sprite Check => Of("check");

    public static Sprite Clock => Of("clock");

    public static Sprite Close => Of("close");

    public static Sprite Coin => Of("coin");

    public static Sprite Construction => Of("construction");

    public static Sprite Contract => Of("contract");

    public static Sprite Delete => Of("delete");

    public static Sprite Die => Of("die");

    public static Sprite Down => Of("down");

    public static Sprite Edit => Of("edit");

    public static Sprite Exit => Of("exit");

    public static Sprite Fans => Of("fans");

    public static Sprite Fast => Of("fast");

    public static Sprite Filter => Of("filter");

    public static Sprite Finance => Of("finance");

    public static Sprite Fitness => Of("fitness");

    public static Sprite Flag => Of("flag");

    public static Sprite Forward => Of("forward");

    public static Sprite Fullscreen => Of("fullscreen");

    public static Sprite Handshake => Of("handshake");

    public static Sprite HangUp => Of("hang-up");

    public static Sprite Heart => Of("heart");

    public static Sprite Help => Of("help");

    public static Sprite History => Of("history");

    public static Sprite Home => Of("home");

    public static Sprite Inbox => Of("inbox");

    public static Sprite Info => Of("info");

    public static Sprite Injury => Of("injury");

    public static Sprite Kit => Of("kit");

    public static Sprite League => Of("league");

    public static Sprite Load => Of("load");

    public static Sprite Lock => Of("lock");

    public static Sprite MailOpen => Of("mail-open");

    public static Sprite Medal => Of("medal");

    public static Sprite Menu => Of("menu");

    public static Sprite Minus => Of("minus");

    public static Sprite Money => Of("money");

    public static Sprite Morale => Of("morale");

    public static Sprite More => Of("more");

    public static Sprite Phone => Of("phone");

    public static Sprite Pitch => Of("pitch");

    public static Sprite Play => Of("play");

    public static Sprite Player => Of("player");

    public static Sprite Plus => Of("plus");

    public static Sprite Press => Of("press");

    public static Sprite Save => Of("save");

    public static Sprite Scout => Of("scout");

    public static Sprite Search => Of("search");

    public static Sprite SecondCard => Of("second-card");

    public static Sprite Settings => Of("settings");

    public static Sprite Share => Of("share");

    public static Sprite Social => Of("social");

    public static Sprite Sponsor => Of("sponsor");

    public static Sprite Squad => Of("squad");

    public static Sprite Stadium => Of("stadium");

    public static Sprite Staff => Of("staff");

    public static Sprite Star => Of("star");

    public static Sprite StarFull => Of("star-full");

    public static Sprite Strength => Of("strength");

    public static Sprite Substitution => Of("substitution");

    public static Sprite Tactics => Of("tactics");

    public static Sprite Ticket => Of("ticket");

    public static Sprite Training => Of("training");

    public static Sprite Transfers => Of("transfers");

    public static Sprite Trophy => Of("trophy");

    public static Sprite Unlock => Of("unlock");

    public static Sprite Up => Of("up");

    public static Sprite Warning => Of("warning");

    public static Sprite Whistle => Of("whistle");

    /// <summary>
    /// Also serves callers that have the icon's name only as text. The name comes without the
    /// folder: "ball" becomes "icons/ball". No colours are passed, so ArtFiles draws with white as
    /// both first and second colour, which leaves the tint to the image. An unknown name throws
    /// InvalidOperationException instead of giving null; where an icon may be missing,
    /// ArtFiles.Find with the full name returns null.
    /// </summary>
    public static Sprite Of(string name) => ArtFiles.Get("icons/" + name);
}
