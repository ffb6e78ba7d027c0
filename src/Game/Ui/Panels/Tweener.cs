/*
 * Computes the eased values that Transition shows. Tween picks a curve from a table by the number
 * of its enum member; the nested classes hold the formulas, and Powers makes those that are a
 * plain power of the time. The curves keep no state between calls. They don't clamp the time and
 * they divide by the duration, so a caller has to keep t between 0 and d, and d above 0.
 */
namespace Pitchwright.Game;

/// <summary>
/// The curves along which things move. Each gives the value after <c>t</c> of <c>d</c> seconds for a start <c>b</c> and a change <c>c</c>;
/// <c>s</c> is the overshoot or amplitude, <c>p</c> the period.
/// </summary>
public static class Tweener
{
    /// <summary>
    /// The number of a member is its index in Curves, so both must keep the same order.
    /// Cubic_EaseOut is 11, the second of the entries 10 to 12 that Powers(3) fills.
    /// </summary>
    public enum Type
    {
        None, Back_EaseIn, Back_EaseOut, Back_EaseInOut, Bounce_EaseIn, Bounce_EaseOut, Bounce_EaseInOut, Circ_EaseIn, Circ_EaseOut, Circ_EaseInOut,
        Cubic_EaseIn, Cubic_EaseOut, Cubic_EaseInOut, Elastic_EaseIn, Elastic_EaseOut, Elastic_EaseInOut, Exponential_EaseIn, Exponential_EaseOut,
        Exponential_EaseInOut, Quadratic_EaseIn, Quadratic_EaseOut, Quadratic_EaseInOut, Quartic_EaseIn, Quartic_EaseOut, Quartic_EaseInOut,
        Quintic_EaseIn, Quintic_EaseOut, Quintic_EaseInOut, Sinusoidal_EaseIn, Sinusoidal_EaseOut, Sinusoidal_EaseInOut, Strong_EaseIn, Strong_EaseOut,
        Strong_EaseInOut,
    }

    /// <summary>
    /// All curves share this shape so that they fit in one table. Those without overshoot or period
    /// ignore s and p, and the elastic ones take s as their amplitude.
    /// </summary>
    private delegate float Curve(float t, float b, float c, float d, float s, float p);

    /// <summary>
    /// Each Powers call adds three entries: in, out, and both. Powers(5) stands here twice because
    /// Quintic and Strong have the same curves.
    /// </summary>
    private static readonly Curve[] Curves =
    [
        Linear.EaseNone,
        Back.EaseIn, Back.EaseOut, Back.EaseInOut,
        Bounce.EaseIn, Bounce.EaseOut, Bounce.EaseInOut,
        Circ.EaseIn, Circ.EaseOut, Circ.EaseInOut,
        .. Powers(3),
        Elastic.EaseIn, Elastic.EaseOut, Elastic.EaseInOut,
        Expo.EaseIn, Expo.EaseOut, Expo.EaseInOut,
        .. Powers(2),
        .. Powers(4),
        .. Powers(5),
        Sine.EaseIn, Sine.EaseOut, Sine.EaseInOut,
        .. Powers(5),
    ];

    /// <summary>
    /// As uint a negative number becomes a huge one, so one comparison checks both ends. An unknown
    /// type gives 0, not the start value.
    /// </summary>
    public static float Tween(Type tweenType, float time, float startValue, float changeValue, float duration, float overshoot, float period) =>
        (uint)tweenType < (uint)Curves.Length ? Curves[(int)tweenType](time, startValue, changeValue, duration, overshoot, period) : 0;

    public static class Linear
    {
        public static float EaseNone(float t, float b, float c, float d, float s = 0, float p = 0) => c * t / d + b;
    }

    public static class Sine
    {
        public static float EaseIn(float t, float b, float c, float d, float s = 0, float p = 0) => -c * MathF.Cos(t / d * (MathF.PI / 2)) + c + b;

        public static float EaseOut(float t, float b, float c, float d, float s = 0, float p = 0) => c * MathF.Sin(t / d * (MathF.PI / 2)) + b;

        public static float EaseInOut(float t, float b, float c, float d, float s = 0, float p = 0) => -c / 2 * (MathF.Cos(MathF.PI * t / d) - 1) + b;
    }

    public static class Circ
    {
        /// <summary>
        /// Operands are evaluated from left to right, so the second t is already divided by d. At
        /// 0.6 of the time the root is 0.8, which gives 0.2 of the change. Beyond d the root would
        /// be NaN.
        /// </summary>
        public static float EaseIn(float t, float b, float c, float d, float s = 0, float p = 0) => -c * (MathF.Sqrt(1 - (t /= d) * t) - 1) + b;

        public static float EaseOut(float t, float b, float c, float d, float s = 0, float p = 0) => c * MathF.Sqrt(1 - (t = t / d - 1) * t) + b;

        /// <summary>
        /// Here t runs from 0 to 2: below 1 it is the first half, and above that t - 2 runs from -1
        /// to 0.
        /// </summary>
        public static float EaseInOut(float t, float b, float c, float d, float s = 0, float p = 0) => (t /= d / 2) < 1
            ? -c / 2 * (MathF.Sqrt(1 - t * t) - 1) + b
            : c / 2 * (MathF.Sqrt(1 - (t -= 2) * t) + 1) + b;
    }

    /// <summary>The overshoot counts as it is given: 0 gives a plain cubic curve.</summary>
    public static class Back
    {
        /// <summary>
        /// With s = 2, half the time gives 0.25 * (3 * 0.5 - 2) = -0.125, so the value first dips
        /// an eighth of the change below the start.
        /// </summary>
        public static float EaseIn(float t, float b, float c, float d, float s = 0, float p = 0) => c * (t /= d) * t * ((s + 1) * t - s) + b;

        public static float EaseOut(float t, float b, float c, float d, float s = 0, float p = 0) => c * ((t = t / d - 1) * t * ((s + 1) * t + s) + 1) + b;

        public static float EaseInOut(float t, float b, float c, float d, float s = 0, float p = 0)
        {
            s *= 1.525f;
            return (t /= d / 2) < 1
                ? c / 2 * (t * t * ((s + 1) * t - s)) + b
                : c / 2 * ((t -= 2) * t * ((s + 1) * t + s) + 2) + b;
        }
    }

    public static class Bounce
    {
        /// <summary>
        /// Plays EaseOut backwards: at t = 0 it takes the full c away from c and leaves b.
        /// </summary>
        public static float EaseIn(float t, float b, float c, float d, float s = 0, float p = 0) => c - EaseOut(d - t, 0, c, d) + b;

        /// <summary>
        /// Four parabolas. The first reaches c; the later ones dip to 0.75, 0.9375 and 0.984375 of
        /// it. The case is chosen before an arm shifts t to the middle of its own parabola.
        /// </summary>
        public static float EaseOut(float t, float b, float c, float d, float s = 0, float p = 0) => (t /= d) switch
        {
            < 1 / 2.75f => c * (7.5625f * t * t) + b,
            < 2 / 2.75f => c * (7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f) + b,
            < 2.5f / 2.75f => c * (7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f) + b,
            _ => c * (7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f) + b,
        };

        /// <summary>
        /// Each half runs a whole bounce at double speed and half height; the second starts from c
        /// / 2.
        /// </summary>
        public static float EaseInOut(float t, float b, float c, float d, float s = 0, float p = 0) => t < d / 2
            ? EaseIn(t * 2, 0, c, d) * 0.5f + b
            : EaseOut(t * 2 - d, 0, c, d) * 0.5f + c * 0.5f + b;
    }

    /// <summary>The exponential curves; the first ends a thousandth short of its end.</summary>
    public static class Expo
    {
        /// <summary>
        /// At the start the power is 2^-10, about 0.001, and not 0. So t = 0 is answered apart, and
        /// elsewhere a thousandth of c is taken off.
        /// </summary>
        public static float EaseIn(float t, float b, float c, float d, float s = 0, float p = 0) =>
            t == 0 ? b : c * MathF.Pow(2, 10 * (t / d - 1)) + b - c * 0.001f;

        /// <summary>
        /// Without the exact test the curve would stop at 1 - 2^-10, about 0.999 of the change.
        /// </summary>
        public static float EaseOut(float t, float b, float c, float d, float s = 0, float p = 0) =>
            t == d ? b + c : c * (-MathF.Pow(2, -10 * t / d) + 1) + b;

        public static float EaseInOut(float t, float b, float c, float d, float s = 0, float p = 0)
        {
            if (t == 0)
                return b;
            if (t == d)
                return b + c;
            // The halves meet at t = 1, where both give c / 2.
            return (t /= d / 2) < 1
                ? c / 2 * MathF.Pow(2, 10 * (t - 1)) + b
                : c / 2 * (-MathF.Pow(2, -10 * (t - 1)) + 2) + b;
        }
    }

    /// <summary>Without an amplitude it is the change, without a period 0.3 of the duration, or 0.45 both ways.</summary>
    public static class Elastic
    {
        public static float EaseIn(float t, float b, float c, float d, float a = 0, float p = 0)
        {
            if (t == 0)
                return b;
            // The test also turns t into a share of the duration, which the lines below rely on.
            if ((t /= d) == 1)
                return b + c;
            // Phase may replace a and p, so it has to run before they are used.
            var phase = Phase(c, ref a, ref p, 0.3f * d);
            t -= 1;
            return -(a * MathF.Pow(2, 10 * t) * MathF.Sin((t * d - phase) * (2 * MathF.PI) / p)) + b;
        }

        public static float EaseOut(float t, float b, float c, float d, float a = 0, float p = 0)
        {
            if (t == 0)
                return b;
            if ((t /= d) == 1)
                return b + c;
            var phase = Phase(c, ref a, ref p, 0.3f * d);
            return a * MathF.Pow(2, -10 * t) * MathF.Sin((t * d - phase) * (2 * MathF.PI) / p) + c + b;
        }

        public static float EaseInOut(float t, float b, float c, float d, float a = 0, float p = 0)
        {
            if (t == 0)
                return b;
            if ((t /= d / 2) == 2)
                return b + c;
            var phase = Phase(c, ref a, ref p, 0.45f * d);
            // Now t runs from -1 to 1, and its sign tells the halves apart.
            t -= 1;
            var wave = MathF.Sin((t * d - phase) * (2 * MathF.PI) / p);
            return t < 0
                ? -0.5f * (a * MathF.Pow(2, 10 * t) * wave) + b
                : a * MathF.Pow(2, -10 * t) * wave * 0.5f + c + b;
        }

        /// <summary>
        /// Finds the shift at which the sine equals c / a, so that the wave joins the resting
        /// value. With c = 1 and a = 2 the arcsine is a sixth of pi and the shift p / 12. An
        /// amplitude below the size of c has no such arcsine; it becomes c, with a quarter period.
        /// </summary>
        private static float Phase(float c, ref float a, ref float p, float usualPeriod)
        {
            if (p == 0)
                p = usualPeriod;
            if (a != 0 && a >= Math.Abs(c))
                return p / (2 * MathF.PI) * MathF.Asin(c / a);
            a = c;
            return p / 4;
        }
    }

    /// <summary>Into, out of, and into and out of a power of the time.</summary>
    private static Curve[] Powers(int power) =>
    [
        (t, b, c, d, _, _) => c * Power(t / d, power) + b,
        (t, b, c, d, _, _) => c * (1 - Power(1 - t / d, power)) + b,
        (t, b, c, d, _, _) => (t /= d / 2) < 1 ? c / 2 * Power(t, power) + b : c / 2 * (2 - Power(2 - t, power)) + b,
    ];

    /// <summary>
    /// The result starts with one factor, so power has to be at least 1: 0.5 with power 3 gives
    /// 0.125.
    /// </summary>
    private static float Power(float value, int power)
    {
        var result = value;
        for (var i = 1; i < power; i++)
            result *= value;
        return result;
    }
}
