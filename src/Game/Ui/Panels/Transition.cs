/*
 * Describes one movement and works out how an element looks at a given moment of it. It keeps no
 * clock: TransitionManager adds up the time, calls UpdateTransition frame by frame and drops the
 * transition once that returns true. Nothing in it changes after creation, so it can be played
 * again.
 */
namespace Pitchwright.Game;

/// <summary>One movement of a panel that comes or goes: of its position, its size or its opacity.</summary>
public sealed class Transition
{
    public enum TransitionType { Translate = 0, Scale = 1, Fade = 2 }

    public TransitionType m_type { get; init; }

    public Tweener.Type m_easing { get; init; }

    public Vector2 m_startVec2 { get; init; }

    public Vector2 m_endVec2 { get; init; }

    public float m_startValue { get; init; }

    public float m_endValue { get; init; }

    public float m_time { get; init; }

    public float m_delay { get; init; }

    public static Transition Fade(float from, float to, float time, float delay = 0) => new()
    {
        m_type = TransitionType.Fade,
        m_easing = Tweener.Type.Quadratic_EaseOut,
        m_startValue = from,
        m_endValue = to,
        m_time = time,
        m_delay = delay,
    };

    public static Transition Move(Vector2 from, Vector2 to, float time) => Of(TransitionType.Translate, from, to, time);

    public static Transition Grow(float from, float to, float time) => Of(TransitionType.Scale, new(from), new(to), time);

    /// <summary>Shows the element as it is so many seconds after the start; true when the movement has ended.</summary>
    public bool UpdateTransition(Element element, float time)
    {
        // During the delay the element isn't touched and keeps the look it had.
        var t = time - m_delay;
        if (t < 0)
            return false;

        // A Translate ends exactly at m_time, the others only after it. ForceEndTransitions passes
        // a second more than time and delay, which ends both kinds.
        var ended = m_type == TransitionType.Translate ? t >= m_time : t > m_time;
        // Half-way through, Quadratic_EaseOut gives 1 - 0.5 * 0.5 = 0.75, so a fade from 0 to 1
        // shows 0.75.
        var share = ended ? 1 : Tweener.Tween(m_easing, t, 0, 1, m_time, 0, 0);
        var place = ended ? m_endVec2 : m_startVec2 + (m_endVec2 - m_startVec2) * share;
        switch (m_type)
        {
            case TransitionType.Translate:
                element.LocalPosition = place;
                break;
            case TransitionType.Scale:
                element.Scale = place;
                break;
            case TransitionType.Fade:
                element.Opacity = ended ? m_endValue : m_startValue + share * (m_endValue - m_startValue);
                break;
            // An unknown type counts as ended, or it would keep the play going for ever.
            default:
                return true;
        }
        return ended;
    }

    private static Transition Of(TransitionType type, Vector2 from, Vector2 to, float time) =>
        new() { m_type = type, m_easing = Tweener.Type.Cubic_EaseOut, m_startVec2 = from, m_endVec2 = to, m_time = time };
}
