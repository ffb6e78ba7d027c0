/*
 * Steers the men once the move is decided. The constructor ranks the men round the hero at that
 * frame and picks a spot for the party; For then gives a man's aim for one frame. Along the way it
 * writes gestures and jumps into the actor for the frames ahead, and later calls read them back,
 * so frames must be asked for in order, with the path already laid up to each.
 */
using static Pitchwright.Game.HighlightsDB;

namespace Pitchwright.HighlightMaker;

/// <summary>What everybody does once it is decided: the scorer wheels away with friends in chase, and who missed holds his head.</summary>
internal sealed class Aftermath : ITactics
{
    private readonly Take _take;
    private readonly Actor[] _friends;
    /// <summary>
    /// Nearest first. Places 0 to 2 are read without a check, so the take needs three outfield
    /// rivals.
    /// </summary>
    private readonly Actor[] _nearestRivals;
    private readonly Vector2 _party;

    public Aftermath(Take take)
    {
        _take = take;
        var hero = take.Hero.Path[take.Decided];
        var nearest = take.Men.Where(man => !man.IsKeeper && man != take.Hero).OrderBy(man => Vector2.Distance(man.Path[take.Decided], hero)).ToArray();
        (_friends, _nearestRivals) = ([.. nearest.Where(man => man.Attacks).Take(4)], [.. nearest.Where(man => !man.Attacks).Take(4)]);
        // The side he is on or heading for within a second; the 0.01 keeps a man standing dead
        // centre from getting 0.
        var side = Math.Sign(hero.X + take.Hero.SpeedAt(take.Decided).X + 0.01f);

        // The camera stays on the ball, and an upright screen shows only twelve yards beside it.
        var aside = Math.Max(6.5f, side * take.Ball[take.End].X + take.Dice.Range(8, 10f));
        _party = new(side * aside, Math.Min(hero.Y + take.Dice.Range(7, 12f), 55));
        if (take.Outcome == Outcome.Goal)
            Leap(take.Hero, Math.Max(take.Decided + 14, take.Last.Frame + 42), 34, 0.5f);
    }

    /// <summary>
    /// The "or" belongs to the pattern, so both endings also need open play and a ball short of the
    /// goal line.
    /// </summary>
    private bool IsLoose => _take.Ending is Ending.Parried or Ending.Woodwork && !_take.Move.IsPenalty && _take.Ball[_take.End].Z < Field.GoalLine;

    public Aim For(Actor man, int frame)
    {
        var friend = Array.IndexOf(_friends, man);
        if (_take.Outcome == Outcome.Goal && man.Attacks)
            return Celebrate(man, friend, frame);
        if (IsLoose && (friend == 0 || man == _nearestRivals[0] || man == _nearestRivals[1]))
            return new(_take.BallAt(frame + 20), Aim.Run);
        // Two men in three drop back, nine yards and a fifth wider: from (10, 40) the aim is (12,
        // 31).
        if (_take.Ending == Ending.Caught && man != _take.Hero && man.Track % 3 > 0)
            return new(man.Path[frame] - new Vector2(-man.Path[frame].X / 5, 9), Aim.Jog - 1.5f);

        // Set once, as the gesture then fills the rest of the take. The track staggers the start,
        // so heads don't drop in unison.
        if (Feeling(man, friend) is { } step && man.SpeedAt(frame).Length() < 1.6f && man.Gestures[frame] is null
            && frame > _take.Decided + 6 + man.Track % 5 * 3)
            man.Show(frame, Take.MostFrames, FrameGroup.Jog, step);
        var pause = _take.Outcome == Outcome.Goal ? 70 : 30;
        var trudgesBack = Feeling(man, friend) is null && frame > _take.Decided + pause + man.Track % 5 * 14;
        return trudgesBack ? new(man.Path[frame] - new Vector2(man.Track % 3 - 1, 6), Aim.Walk) : Aim.Halt;
    }

    private static void Leap(Actor man, int from, int frames, float height)
    {
        man.Jump(from, from + frames, height);
        man.Show(from, from + frames, FrameGroup.Jog, FrameGroup.ArmsRaised);
    }

    /// <summary>
    /// The step he shows, or null for none; friend is his rank among the nearest, -1 for others.
    /// </summary>
    private int? Feeling(Actor man, int friend) => _take.Outcome switch
    {
        Outcome.Goal when man == _nearestRivals[0] || man == _nearestRivals[2] => FrameGroup.HandsOnHead,
        Outcome.Miss or Outcome.Save when man == _take.Hero || friend == 1 && _take.Ending != Ending.Caught => FrameGroup.HandsOnHead,
        Outcome.PenAwarded when man == _take.Fouler => FrameGroup.HandsOnHead,
        Outcome.PenAwarded when friend is >= 0 and < 3 => FrameGroup.ArmsRaised,
        _ => null,
    };

    private Aim Celebrate(Actor man, int friend, int frame)
    {
        var (place, hero) = (man.Path[frame], _take.Hero.Path[frame]);
        var isHero = man == _take.Hero;
        var hasParty = Vector2.Distance(hero, _party) < 2.5f;
        // Attackers further off count as arrived for 90 frames and so jump where they stand, then
        // jog over.
        var hasArrived = friend < 0 && !isHero ? frame < _take.Decided + 90 : hasParty && Vector2.Distance(place, hero) < 3;
        if (hasArrived && man.SpeedAt(frame).Length() < 2.6f && man.Gestures[frame] is null && frame > _take.Decided + 12)
        {
            var frames = 26 + man.Track % 4 * 3;
            Leap(man, frame, frames, isHero ? 0.5f : 0.3f);
            // Overwrites Leap's gesture with one that has a facing. That facing makes him halt
            // below, whereas the hero's first leap has none and lets him run on. Six frames on the
            // ground follow before he may jump again.
            man.Show(frame, frame + frames + 6, FrameGroup.Jog, FrameGroup.ArmsRaised, isHero ? new(-_party.X / 20, -1) : hero - place);
        }
        if (man.Gestures[frame] is { Facing: not null, Step: FrameGroup.ArmsRaised })
            return Aim.Halt;
        if (isHero)
            return new(_party, Aim.Sprint - 0.6f);
        if (friend < 0)
            return hasArrived ? Aim.Halt : new(_party, Aim.Jog);
        // Friends cut the hero off at 60% of his way, stop 1.2 short of that point, and run slower
        // the lower their rank.
        var meeting = Vector2.Lerp(hero, _party, 0.6f);
        return new(meeting + (place - meeting).Unit() * 1.2f, Aim.Sprint - 0.5f - 0.4f * friend);
    }
}
