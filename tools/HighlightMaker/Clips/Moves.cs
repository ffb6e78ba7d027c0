/*
 * Holds the moves from which ClipLibrary builds its takes, one list for each kind of chance. A
 * move is its beats in the order of play, and the last one is the touch that Finishing aims. The
 * build-up tells the keeper where to stand and the finish sets the speed of the shot, so both have
 * to fit the beats. Everything is laid out on the right, with positive places across; ClipFile
 * mirrors some clips to the left. The helpers at the end build single beats, or moves with the
 * settings that their kind shares.
 */
using static Pitchwright.Game.HighlightsDB;
using static Pitchwright.HighlightMaker.Beat;
using static Pitchwright.HighlightMaker.Tracks;
using Finish = Pitchwright.Game.HighlightsDB.Action;

namespace Pitchwright.HighlightMaker;

/// <summary>The playbook. Places are yards across and along; the box begins at 40 and the goal stands at 58. Short clips show only a move's end.</summary>
internal static class Moves
{
    /// <summary>
    /// All finish with Shot, at 21 to 28 yards a second. Through and LongBall bring the keeper 3.6
    /// yards out once the ball is within 20 yards of the goal: the "through ball" shot from (5,
    /// 46.5) is about 12.5 away. The 12 moves are taken in turn by clip number, so adding, removing
    /// or reordering one changes which endings the others meet.
    /// </summary>
    public static readonly Move[] Short =
    [
        new("one-two", BuildUp.Open, Finish.Shot,
            Carry(RightMid, 10, 22), Pass(RightMid, 8, 33), Pass(LeftStriker, 0, 40).Running(1.5f, -2), Shoot(RightMid, 7, 44.5f)),
        new("through ball", BuildUp.Through, Finish.Shot,
            Pass(RightMid, 9, 19), Carry(LeftMid, -2, 22), Pass(LeftMid, -2, 28), Carry(RightStriker, 6, 42.5f).Running(-0.5f, 8),
            Shoot(RightStriker, 5, 46.5f)),
        new("slipped in", BuildUp.Through, Finish.Shot,
            Carry(RightWing, 22, 24), Pass(RightWing, 19, 31), Carry(RightMid, 7, 32), Pass(RightMid, 4, 35).At(13),
            Shoot(RightStriker, 10, 48).Running(2, 7.5f)),
        new("dribble", BuildUp.Open, Finish.Shot,
            Pass(LeftMid, -3, 22), Carry(RightStriker, 6, 30), Carry(RightStriker, 8, 37), Carry(RightStriker, 4, 41), Shoot(RightStriker, 4, 45.5f)),
        new("cutting in", BuildUp.Open, Finish.Shot,
            Pass(RightMid, 8, 27), Carry(RightWing, 21, 37), Carry(RightWing, 18, 43), Shoot(RightWing, 11, 45.5f)),
        new("cut-back", BuildUp.Open, Finish.Shot,
            Pass(RightMid, 8, 32), Carry(RightWing, 18, 44).Running(0, 7), Pass(RightWing, 15, 54), Shoot(RightStriker, 2, 47).Running(0.5f, 4.5f)),
        new("square pass", BuildUp.Through, Finish.Shot,
            Carry(RightMid, 3, 21), Pass(RightMid, 4, 28), Carry(RightStriker, 11, 42).Running(1, 7.5f), Pass(RightStriker, 10, 48),
            Shoot(LeftStriker, -2, 49.5f)),
        new("triangles", BuildUp.Open, Finish.Shot,
            Pass(RightBack, 22, 24), Pass(RightMid, 11, 30), Pass(RightWing, 19, 39), Carry(RightStriker, 8, 42).Running(-3, 2), Shoot(RightStriker, 4, 45)),
        new("long ball", BuildUp.LongBall, Finish.Shot,
            Carry(LeftMid, -8, 6), Lob(LeftMid, -7, 11), Carry(RightStriker, 7, 41).High(0.5f).Running(0, 7.5f), Shoot(RightStriker, 6, 46)),
        new("dinked over", BuildUp.LongBall, Finish.Shot,
            Pass(RightWing, 20, 27), Carry(RightMid, 8, 25), Lob(RightMid, 5, 29).At(14), Shoot(LeftStriker, -4, 47).High(0.6f).Running(2, 6.5f)),
        new("won high", BuildUp.Tackle, Finish.Shot,
            Carry(TheirMid, 3, 39).Running(2, -4), Carry(TheirMid, 6, 35).At(4.5f), Pass(RightMid, 8, 32).Within(0.5f, 0.5f).Running(-6, 3).Sliding().At(11),
            Carry(LeftStriker, -1, 39), Shoot(LeftStriker, 0, 46)) { Quality = Quality.Scrappy },
        new("intercepted", BuildUp.Tackle, Finish.Shot,
            Carry(TheirBack, 22, 43).Running(0, -3).At(4), Pass(TheirBack, 21, 39).At(12), Carry(RightStriker, 9, 37).Running(-1, 7),
            Shoot(RightStriker, 6, 47))
            { Quality = Quality.Scrappy },
    ];

    /// <summary>
    /// Shots from 33 to 37 along, more than 20 yards from the goal, which is why they need ShotLong
    /// with its 25 to 31 yards a second and stronger curl. Moves that begin with one of their
    /// players show the ball being lost first; ClipFile doesn't count his touch as the last one by
    /// an attacker.
    /// </summary>
    public static readonly Move[] Long =
    [
        new("drive", BuildUp.Open, Finish.ShotLong, Pass(RightBack, 20, 16), Carry(RightMid, 7, 21), Shoot(RightMid, 4, 33).Within(4, 2.5f)),
        new("lay-off", BuildUp.Open, Finish.ShotLong,
            Carry(RightWing, 21, 22), Pass(RightWing, 18, 30), Pass(RightStriker, 7, 39).Running(1.5f, -2).At(10), Shoot(LeftMid, 0, 33)),
        new("inside and hit", BuildUp.Open, Finish.ShotLong,
            Pass(RightMid, 8, 21), Carry(RightWing, 23, 30), Carry(RightWing, 18, 34), Shoot(RightWing, 11, 36)),
        new("rolled across", BuildUp.Open, Finish.ShotLong,
            Pass(RightBack, 25, 22), Carry(RightWing, 21, 35), Pass(RightWing, 18, 39), Carry(RightMid, 5, 32).Running(-1, 4).At(4.5f),
            Shoot(RightMid, 3, 35.5f)),
        new("switch", BuildUp.Open, Finish.ShotLong,
            Carry(LeftMid, -12, 19), Pass(LeftMid, -9, 27), Carry(RightMid, 7, 29), Shoot(RightMid, 8, 34)),
        new("between the lines", BuildUp.Through, Finish.ShotLong,
            Carry(LeftMid, -3, 10), Pass(LeftMid, -2, 17), Carry(RightStriker, 5, 31), Shoot(RightStriker, 3, 37)),
        new("knock-down", BuildUp.LongBall, Finish.ShotLong,
            Lob(RightBack, 20, 9), Pass(RightStriker, 6, 38).High(0.7f).Running(0, -1.5f).At(8), Shoot(LeftMid, 0, 34)),
        new("robbed", BuildUp.Tackle, Finish.ShotLong,
            Carry(TheirMid, 2, 33).Running(2, -4), Carry(TheirMid, 5, 29).At(4.5f), Pass(RightMid, 7, 26).Within(0.5f, 0.5f).Running(-6, 3).Sliding().At(11),
            Carry(LeftMid, -3, 29), Shoot(LeftMid, -2, 34)) { Quality = Quality.Scrappy },
    ];

    /// <summary>
    /// The build-up Cross keeps the keeper close to his line, 1.4 yards from the middle of the
    /// goal. Four of them end with a header, which is slower than a shot and has no curl; the other
    /// two end with a Shot, struck with the foot at full speed.
    /// </summary>
    public static readonly Move[] Crosses =
    [
        Crossed("overlap", Finish.Header,
            Carry(RightWing, 24, 30).At(4.5f), Pass(RightWing, 22, 37).At(10), Cross(RightBack, 29, 48).Running(0, 7.5f), Head(RightStriker, 1, 51)),
        Crossed("to the byline", Finish.Header,
            Pass(RightMid, 12, 30), Carry(RightWing, 26, 41).Running(1, 6), Cross(RightWing, 25, 53), Head(LeftStriker, -2.5f, 51.5f)),
        Crossed("early ball", Finish.Header,
            Pass(RightMid, 12, 24), Carry(RightBack, 26, 30), Cross(RightBack, 26, 37), Head(RightStriker, 0, 50)),
        Crossed("near post", Finish.Header,
            Pass(RightBack, 27, 29), Carry(RightWing, 27, 42), Cross(RightWing, 24, 50), Head(RightStriker, 4.5f, 52).Running(3, 5)),
        Crossed("drilled low", Finish.Shot,
            Pass(RightMid, 11, 30), Carry(RightWing, 23, 43).Running(0, 7), Pass(RightWing, 21, 52).At(20), Shoot(LeftStriker, 1, 51)),
        Crossed("volley", Finish.Shot,
            Pass(RightMid, 13, 31), Carry(RightWing, 26, 42), Cross(RightWing, 25, 51), Shoot(LeftWing, -6, 48).High(0.7f).Running(3, 4)),
    ];

    /// <summary>
    /// Corner puts the kick itself in front, so these lists start with the touch that meets it. In
    /// "flicked on" the header isn't the last touch, so its stroke is changed from Shoot, which
    /// Head sets, to Lob.
    /// </summary>
    public static readonly Move[] Corners =
    [
        Corner("near post", Finish.Header, Head(RightStriker, 4.5f, 52.5f).Running(3.5f, 4)),
        Corner("middle", Finish.Header, Head(RightCentreBack, 0, 50).Running(1, 5)),
        Corner("far post", Finish.Header, Head(LeftCentreBack, -4, 52).Running(-0.5f, 5)),
        Corner("flicked on", Finish.Shot, Head(RightStriker, 7, 53).Running(4, 2) with { Does = Stroke.Lob, Pace = 11 },
            Shoot(LeftStriker, -3, 52).High(0.6f).Running(0, 4)),
        Corner("volley", Finish.Shot, Shoot(LeftMid, 0, 45).High(0.6f).Running(1, 4.5f)),
    ];

    /// <summary>
    /// The finish tells direct kicks from worked ones. With Finish.FreeKick the shot goes over the
    /// wall in 85 of 100 cases and the keeper waits at -0.5 across; with Header or ShotLong he
    /// stands as for any other set piece, and the shot is aimed without regard to a wall.
    /// </summary>
    public static readonly Move[] FreeKicks =
    [
        FreeKick("over the wall", Finish.FreeKick, Shoot(RightMid, 4, 34).Within(4, 2)),
        FreeKick("crossed", Finish.Header, Cross(RightWing, 24, 36).Within(4, 4), Head(RightCentreBack, 0, 50).Within(3, 1.2f).Running(0.5f, 5.5f)),
        FreeKick("from the corner of the box", Finish.FreeKick, Shoot(RightMid, 13, 36.5f).Within(3, 1.5f)),
        FreeKick("from afar", Finish.FreeKick, Shoot(RightMid, 6, 30).Within(6, 1.5f)),
        FreeKick("to the far post", Finish.Header, Cross(RightWing, 27, 44).Within(2, 3), Head(LeftStriker, -3, 52).Running(0.5f, 5)),
        FreeKick("touched aside", Finish.ShotLong, Pass(RightMid, 7, 32).Running(-1.5f, 1).At(6), Shoot(LeftMid, 2.5f, 33).Within(0.5f, 0.5f).Running(0, 6)),
    ];

    /// <summary>
    /// With a single move, clips differ by ending and dice. The ball is struck from the same spot
    /// each time, so it is the shot and the keeper that must differ to pass the test for
    /// near-copies.
    /// </summary>
    public static readonly Move[] Penalties =
    [
        new("penalty", BuildUp.Penalty, Finish.Penalty, Shoot(RightStriker, 0, Field.PenaltySpot).Within(0, 0)) { Shift = default },
    ];

    /// <summary>
    /// The parry has to come first: the keeper looks at the first touch to know that he begins on
    /// the ground. He is on his feet again at frame 40, and a shot that comes while he is still
    /// getting up is refused as giving him no time, so the runs here can't be made much shorter.
    /// </summary>
    public static readonly Move[] Rebounds =
    [
        Rebound("followed in", Parry(1.8f), Shoot(RightStriker, 5, 50).Within(2, 1.2f).Running(-1, 6.5f)),
        Rebound("back across", Parry(2.2f), Shoot(LeftStriker, -2, 49).Within(2.5f, 1.5f).Running(1, 6.5f)),
        Rebound("second go", Parry(1.5f), Carry(RightMid, 5, 45).Running(-2, 4).At(4.5f), Shoot(RightMid, 2.5f, 47.5f).Within(0.7f, 0.7f)),
    ];

    /// <summary>
    /// Each ends with Fall and has a beat before it, whose direction the loose ball keeps.
    /// Finish.Shot sets no speed here, as no shot is made, but it still goes into the index as the
    /// action.
    /// </summary>
    public static readonly Move[] Fouls =
    [
        new("tripped", BuildUp.Open, Finish.Shot, Pass(RightMid, 8, 26), Carry(RightStriker, 4, 36), Carry(RightStriker, 6, 41), Fall(RightStriker, 5, 46)),
        new("in from the wing", BuildUp.Open, Finish.Shot, Carry(RightWing, 25, 35), Carry(RightWing, 21, 44), Fall(RightWing, 14, 49)),
        new("brought down from behind", BuildUp.Through, Finish.Shot,
            Pass(LeftMid, -3, 27), Carry(RightStriker, 7, 41).Running(0, 7), Fall(RightStriker, 6, 46.5f)),
    ];

    /// <summary>
    /// A beat says who touches the ball, what he does with it and where; calls chained to it, as in
    /// Carry(RightMid, 5, 32).Running(-1, 4), refine it.
    /// </summary>
    private static Beat Carry(int track, float x, float z) => new(track, Stroke.Carry, x, z);

    private static Beat Pass(int track, float x, float z) => new(track, Stroke.Pass, x, z);

    private static Beat Lob(int track, float x, float z) => new(track, Stroke.Lob, x, z);

    private static Beat Cross(int track, float x, float z) => new(track, Stroke.Cross, x, z);

    /// <summary>
    /// Gives only the place of the shot. Where it goes is drawn later from the ending, so one move
    /// can serve goals, saves and misses.
    /// </summary>
    private static Beat Shoot(int track, float x, float z) => new(track, Stroke.Shoot, x, z);

    /// <summary>
    /// A shot with another height, run-up and contact. A list may chain Running again where the
    /// header needs a different run, as at the near post.
    /// </summary>
    private static Beat Head(int track, float x, float z) => Shoot(track, x, z).High(2.45f).Running(0.5f, 5) with { With = Contact.Head };

    /// <summary>
    /// Belongs with Ending.Foul, and the table in ClipLibrary has to keep the two together:
    /// Finishing goes by the ending and doesn't look at the stroke.
    /// </summary>
    private static Beat Fall(int track, float x, float z) => new(track, Stroke.Fall, x, z);

    /// <summary>
    /// The height of 0.6 is that of the keeper's hands in a flat dive. He lies on the side given by
    /// the sign of the ball's place across, so x should stay clear of zero.
    /// </summary>
    private static Beat Parry(float x) => new Beat(TheirKeeper, Stroke.Parry, x, 56.2f).High(0.6f).Within(0.8f, 0.4f);

    /// <summary>
    /// Half the usual shift across, since the wide beats already stand up to 29 yards out.
    /// </summary>
    private static Move Crossed(string name, Finish finish, params Beat[] beats) => new(name, BuildUp.Cross, finish, beats) { Shift = new(1.5f, 0.8f) };

    /// <summary>
    /// The kick is always taken from the same place by the corner. The default shift is zero and
    /// replaces the (3, 1.2) that a move has otherwise, which would carry the ball away from there.
    /// </summary>
    private static Move Corner(string name, Finish finish, params Beat[] beats) =>
        new("corner, " + name, BuildUp.Corner, finish, [Cross(RightWing, 36.4f, 57.4f).Within(0, 0).At(21), .. beats]) { Shift = default };

    /// <summary>
    /// Without a shift of the whole move, the place of the kick varies by the Within of its own
    /// beat.
    /// </summary>
    private static Move FreeKick(string name, Finish finish, params Beat[] beats) =>
        new("free kick " + name, BuildUp.FreeKick, finish, beats) { Shift = default };

    /// <summary>
    /// Quality.Rebound also wins over OffGK in the index when the second shot goes in off the
    /// keeper. The shift is zero, so the parry stays in front of the goal.
    /// </summary>
    private static Move Rebound(string name, params Beat[] beats) => new(name, BuildUp.Open, Finish.Shot, beats) { Quality = Quality.Rebound, Shift = default };
}
