/*
 * Writes the keeper's path and gestures into the take. Finishing calls Watch first, which moves
 * him with the ball up to the last touch and leaves him standing there; when the shot has been
 * rolled into take.Ball, it calls Answer. That finds the frame in which the ball passes him and
 * goes on to Reach if the ending needs his touch, or to BeBeaten if not; both move him by
 * StepAcross or Dive. Reach also changes the ball's further way and the take's Decided. A text
 * from Answer means that the take can't be used.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>The defending keeper: he narrows the angle, and after a moment goes for the shot.</summary>
internal sealed class Goalkeeping(Take take)
{
    /// <summary>On the line he would be drawn behind the net.</summary>
    private const float Deepest = Field.GoalLine - 0.7f;

    private const float MostMeanDive = 5.6f;
    private const float HighBall = 1.4f;
    private const int InTheAir = 20;
    private const int LastFrame = Take.MostFrames - 1;

    /// <summary>Where his hands are in a high dive and in a flat one: yards beside his hips, and above the ground.</summary>
    private static readonly Vector2 HighHands = new(1.05f, 1.6f);
    private static readonly Vector2 FlatHands = new(1.35f, 0.6f);

    private static readonly Vector2 Outfield = -Vector2.UnitY;

    private readonly Actor _man = take.Keeper;

    /// <summary>
    /// Read from the path at each use. It stays the same while a step or dive is written, because
    /// those begin at Reaction, which is later than the last touch.
    /// </summary>
    private Vector2 Stance => _man.Path[take.Last.Frame];

    private int Reaction => take.Last.Frame + (take.Move.IsPenalty ? 1 : 9);

    /// <summary>Follows the play up to a frame, and stays there.</summary>
    public void Watch(int until)
    {
        _man.LedUntil = LastFrame;
        var upFrom = take.Touches[0].Beat.Does == Beat.Stroke.Parry ? LieAfterParry() : 0;
        if (upFrom == 0)
            _man.Path[0] = PlaceFor(take.BallAt(0));
        var speed = Vector2.Zero;
        for (var frame = upFrom + 1; frame <= until; frame++)
        {
            // He follows the ball four frames late and not beyond the last touch. A gap of 1 yard
            // asks for 3 yards a second, and from 1.5 yards on he runs at his most, 4.5; the next
            // line limits how quickly he gets there.
            var wanted = ((PlaceFor(take.BallAt(Math.Min(frame - 4, take.Last.Frame))) - _man.Path[frame - 1]) * 3).AtMost(4.5f);
            speed += (wanted - speed).AtMost(14 * Take.Tick);
            _man.Path[frame] = _man.Path[frame - 1] + speed * Take.Tick;
        }
        Stay(until);
    }

    /// <returns>Why he can't give the answer that the ending needs, if he can't.</returns>
    public string? Answer()
    {
        // The first frame in which the ball is about level with him. If it never gets there the
        // result is -1, which the next test turns down as well. That test also leaves at least 8
        // frames after Reaction, so the divisions by contact - Reaction below can't meet zero, and
        // it refuses a keeper who is still busy with an earlier gesture.
        var passing = Array.FindIndex(take.Ball, take.Last.Frame, ball => ball.Z >= Stance.Y - 0.45f);
        if (passing < Reaction + 8 || _man.Gestures[Reaction] is not null)
            return "keeper has no time";
        var isReached = take.Outcome == HighlightsDB.Outcome.Save || take.Ending == Ending.InOffKeeper;
        return isReached ? Reach(passing) : BeBeaten(passing);
    }

    private Vector2 PlaceFor(Vector2 ball)
    {
        if (take.Move.IsPenalty)
            return new(0, Deepest);
        if (take.Move.Finish == HighlightsDB.Action.FreeKick)
            return new(-0.5f, Deepest - 0.2f);
        var distance = Vector2.Distance(ball, Field.Goal);
        // A ball at (16, 50) is 8 yards from a goal line at 58, and 16 > 12.8 makes it wide.
        var isWide = Math.Abs(ball.X) > 1.6f * (Field.GoalLine - ball.Y);
        // The pattern with "or" is tested as a whole, so the 20 yards apply to both build-ups.
        // Staying home goes before coming out.
        var comesOut = take.Move.BuildUp is HighlightsDB.BuildUp.Through or HighlightsDB.BuildUp.LongBall && distance < 20;
        var staysHome = isWide || take.Move.IsSetPiece || take.Move.BuildUp == HighlightsDB.BuildUp.Cross;
        var place = Field.Goal + (ball - Field.Goal).Unit() * (staysHome ? 1.4f : comesOut ? 3.6f : 2.3f);
        return place with { Y = Math.Min(place.Y, Deepest) };
    }

    /// <returns>The frame in which he is on his feet again.</returns>
    private int LieAfterParry()
    {
        // The clip begins with the ball at his hands, so his hips lie 1.35 yards inside it and
        // slide 0.4 further. His jump starts at frame -14, which shows him in mid-dive at frame 0.
        var side = Math.Sign(take.Ball[0].X);
        for (var frame = 0; frame <= 40; frame++)
            _man.Path[frame] = take.BallAt(0) + new Vector2(side * (0.4f * Flat.Ease(frame / 22f) - FlatHands.X), 0.3f);
        _man.Jump(-14, 14, 0.2f);
        ShowDive(0, 14, side, 2);
        ShowDive(14, 32, side, 3);
        ShowDive(32, 40, side, 0);
        return 40;
    }

    private string? Reach(int contact)
    {
        var ball = take.Ball[contact];
        var aside = ball.X - Stance.X;
        // For a catch he has time to get his body behind the ball: each second adds 1.2 yards to
        // what counts as in front of him.
        var isInFront = Math.Abs(aside) < 0.9f + (take.Ending == Ending.Caught ? 1.2f * (contact - Reaction) * Take.Tick : 0);
        var hands = ball.Y > HighBall ? HighHands : FlatHands;
        // His hands cover part of the way: a low ball 3 yards aside needs 3 - 1.35 = 1.65 yards of
        // travel. At least 0.2 always remains, because Dive takes its side from the sign of the
        // travel.
        var travel = isInFront ? aside : aside - MathF.CopySign(Math.Min(hands.X, Math.Abs(aside) - 0.2f), aside);
        var needsDive = take.Ending is Ending.Parried or Ending.PushedWide or Ending.InOffKeeper;
        if (Math.Abs(travel) > MostMeanDive * (contact - Reaction) * Take.Tick || ball.Y > 2.75f || isInFront && needsDive)
            return "out of the keeper's reach";

        // The path must be written first, since Hold puts the ball where he is. After a ball that
        // goes in off him he stays down much longer.
        var upAgain = isInFront ? StepAcross(contact, travel, ball.Y) : Dive(contact, travel, ball.Y, take.Ending == Ending.InOffKeeper ? 120 : 30);
        if (take.Ending == Ending.Caught)
            Hold(contact, upAgain, isInFront ? 0 : Math.Sign(aside));
        else
            take.Roll(new(ball, Deflected((ball - take.Ball[contact - 1]) / Take.Tick, Math.Sign(aside))), contact);
        // Hold clears events from the next frame on, so this one remains.
        take.Events[contact] |= HighlightEvents.SFX_BALL;
        take.Decided = contact + (take.Ending == Ending.InOffKeeper ? 16 : 4);
        return null;
    }

    /// <summary>
    /// Positive Z leads on towards the goal line and negative Z back into play. The last arm is
    /// Parried, as a caught ball is held and doesn't come here.
    /// </summary>
    private Vector3 Deflected(Vector3 speed, int side) => take.Ending switch
    {
        Ending.InOffKeeper => speed * 0.45f + new Vector3(side * take.Dice.Range(0, 1.5f), take.Dice.Range(0.5f, 2.5f), 0),
        Ending.TippedOver => new(speed.X * 0.3f, take.Dice.Range(3.5f, 6), take.Dice.Range(4, 8)),
        Ending.PushedWide => new(side * take.Dice.Range(7, 12), take.Dice.Range(1.5f, 4), take.Dice.Range(3, 6f)),
        _ => new(side * take.Dice.Range(7, 12), take.Dice.Range(1.5f, 4), take.Dice.Range(-7, -1f)),
    };

    private string? BeBeaten(int passing)
    {
        var ball = take.Ball[passing];
        var aside = ball.X - Stance.X;
        var (side, distance) = (Math.Sign(aside), Math.Abs(aside));
        // The time runs to 5 frames after the ball has passed, which is also when the dive below
        // is at its goal.
        var furthest = Math.Min(2.2f, MostMeanDive * (passing + 5 - Reaction) * Take.Tick);
        var staysDown = take.Outcome == HighlightsDB.Outcome.Goal ? 130 : 34;
        // Half of the penalties well to one side send him the wrong way, with 0.8 of his furthest
        // travel.
        if (take.Move.IsPenalty && distance > 1.5f && take.Dice.Value < 0.5f)
            Dive(passing, -side * furthest * 0.8f, take.Dice.Range(0.6f, 1.3f), staysDown);
        else if (ball.Y > 3.5f || distance > 5.8f && take.Outcome == HighlightsDB.Outcome.Miss)
            StepAcross(passing + 10, side * Math.Min(distance, furthest) / 2, 0);
        else if (distance > 2.1f)
            Dive(passing + 5, side * Math.Min(furthest, distance - 1.85f), Math.Min(ball.Y, 2.3f), staysDown);
        else if (ball.Y > 2.85f)
            StepAcross(passing + 6, aside / 2, 2.6f);
        else
            return "straight at the keeper";
        return null;
    }

    /// <returns>The frame from which he stands again.</returns>
    private int StepAcross(int contact, float travel, float height)
    {
        for (var frame = Reaction; frame <= contact; frame++)
            _man.Path[frame] = Stance + new Vector2(travel * Flat.Ease((float)(frame - Reaction) / (contact - Reaction)), 0);
        Stay(contact);
        if (height < 1.75f)
            return contact;
        // Up to 2.2 yards he needs hardly a hop; for 2.6 he jumps 0.4.
        _man.Jump(contact - 16, contact + 18, Math.Max(0.12f, height - 2.2f));
        _man.Show(contact - 16, contact + 18, FrameGroup.KeeperReach, facing: Outfield);
        return contact + 18;
    }

    /// <returns>The frame from which he stands again.</returns>
    private int Dive(int contact, float travel, float height, int staysDown)
    {
        var (side, isHigh) = (Math.Sign(travel), height > HighBall);
        // For a high ball he lands 26 frames after contact, for a low one 16. He pushes off up to
        // 24 frames before it, but not before he has reacted.
        var (pushOff, landing) = (Math.Max(Reaction, contact - 24), contact + InTheAir + (isHigh ? 6 : -4));
        // The power of 1.4 starts him slowly and leaves him moving at contact; the loop after this
        // one carries that speed on, fading slowly in the air and quickly on the ground.
        for (var frame = Reaction; frame <= contact; frame++)
            _man.Path[frame] = Stance + new Vector2(travel * MathF.Pow((float)(frame - Reaction) / (contact - Reaction), 1.4f), 0);
        var speed = _man.SpeedAt(contact);
        for (var frame = contact + 1; frame <= landing + 14; frame++, speed *= frame < landing ? 0.965f : 0.8f)
            _man.Path[frame] = _man.Path[frame - 1] + speed * Take.Tick;
        Stay(landing + 14);

        var (takeOff, stretched, rising) = (pushOff + Math.Min(7, (contact - pushOff) / 2), isHigh ? contact + 9 : contact - 6, landing + staysDown);
        _man.Jump(takeOff, landing, Math.Clamp(height - (isHigh ? HighHands : FlatHands).Y, 0.12f, 1));
        ShowDive(pushOff, takeOff, side, 0);
        ShowDive(takeOff, stretched, side, 1);
        ShowDive(stretched, landing, side, 2);
        ShowDive(landing, rising, side, 3);
        ShowDive(rising, rising + 9, side, 0);
        return rising + 9;
    }

    /// <summary>The ball stays in his hands: down with him if he dives, and then at his chest.</summary>
    private void Hold(int contact, int upAgain, int side)
    {
        // Kept as an offset from his place, so the ball goes with him wherever his path leads.
        var caught = take.Ball[contact] - _man.Path[contact].At(0);
        var grounded = side == 0 ? caught : new(side * 1.15f, 0.3f, -0.4f);
        for (var frame = contact + 1; frame <= LastFrame; frame++)
        {
            var inHands = Vector3.Lerp(caught, grounded, Flat.Ease((frame - contact) / (float)InTheAir));
            // He gathers it in the 12 frames before he stands again, but not before he has caught
            // it.
            var gathered = Flat.Ease((frame - Math.Max(contact, upAgain - 12)) / 12f);
            take.Ball[frame] = _man.Path[frame].At(0) + Vector3.Lerp(inHands, new(0, 1.3f, -0.3f), gathered);
            // Whatever the old flight would have hit or sounded no longer happens.
            take.Events[frame] = HighlightEvents.None;
        }
        _man.Show(upAgain + (caught.Y < 0.9f && side == 0 ? 8 : 0), Take.MostFrames, FrameGroup.KeeperHold, facing: Outfield);
    }

    private void ShowDive(int from, int to, int side, int step) => _man.Show(from, to, FrameGroup.Dive, step, new(side, -1));

    private void Stay(int from) => _man.Path.AsSpan(from).Fill(_man.Path[from]);
}
