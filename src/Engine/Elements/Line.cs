/*
 * Places children along one axis, downwards when _down is set and sideways otherwise; small
 * helpers swap width and height so that the same code serves both. Measure and Arrange both start
 * from Lengths, which picks the active children that are not free and settles how long each is. It
 * takes preferred lengths first, then lets Shrink take back an excess or Share hand out the rest,
 * and a row finally evens out its texts. Measure turns the lengths into a wish, Arrange into
 * positions.
 */
namespace Pitchwright.Engine;

/// <summary>Children one after another; what grows shares the room that is left, and what is too long gives way.</summary>
public abstract class Line : Element
{
    private readonly bool _down;
    private float _gap;
    private Align _align = Align.Fill;
    private Align _justify;

    private protected Line(bool down) => _down = down;

    public float Gap { get => _gap; set => SetLayout(ref _gap, value); }

    /// <summary>Where the children stand across the line.</summary>
    public Align Align { get => _align; set => SetLayout(ref _align, value); }

    /// <summary>Where they stand along it when none of them grows. <see cref="Align.Fill"/> spreads them with even gaps.</summary>
    public Align Justify { get => _justify; set => SetLayout(ref _justify, value); }

    /// <summary>
    /// Only a column answers, with its widest claim: children needing 40 and 70 and a padding of 10
    /// give 80. Zero means no claim, as a row gives, and Slack then leaves that child alone.
    /// </summary>
    internal override float NarrowestWidth
    {
        get
        {
            var widest = 0f;
            for (var i = 0; _down && i < Children.Count; i++)
                widest = Math.Max(widest, Children[i] is { Active: true, Free: false, Width: null } ? Children[i].NarrowestWidth : 0);
            return widest > 0 ? widest + Padding.Width : 0;
        }
    }

    protected override Vector2 Measure(float width, float height)
    {
        var (along, across) = _down ? (height, width) : (width, height);
        var lengths = Lengths(along, across, out var children);
        var wide = 0f;
        var asked = Gap * Math.Max(0, children.Count - 1);
        for (var i = 0; i < children.Count; i++)
        {
            // Measured again at the settled length, because the size across may depend on it, as
            // with text that wraps.
            wide = Math.Max(wide, Across(Preferred(children[i], lengths[i], across)));
            // A growing child asks for what it prefers, not for its share; otherwise the line
            // would claim all the room offered.
            asked += children[i].Grow > 0 ? Along(Preferred(children[i], along, across)) : lengths[i];
        }
        asked = Math.Min(asked, along);
        return _down ? new(wide, asked) : new(asked, wide);
    }

    protected override void Arrange(float width, float height)
    {
        var (along, across) = _down ? (InnerSize.Y, InnerSize.X) : (InnerSize.X, InnerSize.Y);
        var lengths = Lengths(along, across, out var children);
        var spare = along - lengths.Sum() - Gap * (children.Count - 1);
        var gap = Gap;
        var at = _down ? Padding.Top : Padding.Left;
        // With 100 to fill, two children of 20 and a gap of 10, 50 are spare: the gap becomes 60
        // and the second child ends at 100. A lone child has no gap to widen and goes to the
        // middle.
        if (spare > 0 && Justify == Align.Fill && children.Count > 1)
            gap += spare / (children.Count - 1);
        else if (spare > 0 && Justify != Align.Start)
            at += Justify == Align.End ? spare : spare / 2;

        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            var align = child.AlignSelf ?? Align;
            var own = _down ? child.Width : child.Height;
            var wide = own ?? (align == Align.Fill ? across : Math.Min(across, Across(Preferred(child, lengths[i], across))));
            wide = Math.Min(wide, _down ? child.MaxWidth : child.MaxHeight);
            // Fill takes the last case: the offset is 0 for a child that fills the line, while one
            // stopped by its maximum is centred, as 120 in 200 starts at 40.
            var side = (_down ? Padding.Left : Padding.Top) + align switch
            {
                Align.Start => 0,
                Align.End => across - wide,
                _ => (across - wide) / 2,
            };
            if (_down)
                Put(child, side, at, wide, lengths[i]);
            else
                Put(child, at, side, lengths[i], wide);
            at += lengths[i] + gap;
        }

        foreach (var child in Children)
        {
            if (child is { Active: true, Free: true })
                PutFree(child);
        }
    }

    private float[] Lengths(float along, float across, out List<Element> children)
    {
        children = [.. Children.Where(child => child is { Active: true, Free: false })];
        var lengths = new float[children.Count];
        var rest = along - Gap * Math.Max(0, children.Count - 1);
        var grow = 0f;
        for (var i = 0; i < lengths.Length; i++)
        {
            // Without an end there is nothing to share out, so a growing child is measured like
            // the others; grow stays 0 and Share is not called.
            if (children[i].Grow > 0 && !float.IsInfinity(along))
            {
                grow += children[i].Grow;
                continue;
            }
            lengths[i] = Along(Preferred(children[i], along, across));
            rest -= lengths[i];
        }

        if (rest < 0)
            Shrink(children, lengths, -rest);
        else if (grow > 0)
            Share(children, lengths, rest, grow);
        if (!_down)
            MakeRoomForWords(children, lengths);
        return lengths;
    }

    /// <summary>A text that would lose part of a word takes from those beside it that can step down or wrap.</summary>
    private static void MakeRoomForWords(List<Element> children, float[] lengths)
    {
        var (lacking, spare) = (0f, 0f);
        for (var i = 0; i < lengths.Length; i++)
        {
            var slack = Slack(children[i], lengths[i]);
            (lacking, spare) = (lacking + Math.Max(0, -slack), spare + Math.Max(0, slack));
        }
        // All or nothing: if the others cannot cover the whole lack, the lengths stay as they are.
        if (lacking == 0 || spare < lacking)
            return;
        for (var i = 0; i < lengths.Length; i++)
        {
            var slack = Slack(children[i], lengths[i]);
            // With slacks of -10, 30 and 10, the first gains 10 and the others give 7.5 and 2.5,
            // so the sum stays the same.
            lengths[i] -= slack < 0 ? slack : slack * lacking / spare;
        }
    }

    private static float Slack(Element child, float width) =>
        child is { Firm: false, Width: null, NarrowestWidth: > 0 and var narrowest } ? width - Math.Max(narrowest, child.MinWidth) : 0;

    private void Share(List<Element> children, float[] lengths, float rest, float grow)
    {
        // The greatest minimum for its weight is settled first. With 100 to share, equal weights
        // and minimums of 70 and 0, the children get 70 and 30; in the other order the second
        // would take 50 and the two would overflow.
        foreach (var i in Enumerable.Range(0, lengths.Length).Where(i => children[i].Grow > 0)
            .OrderByDescending(i => Least(children[i]) / children[i].Grow))
        {
            // The inner Max lets the minimum win over a smaller maximum, since Math.Clamp throws
            // when its bounds cross.
            lengths[i] = Math.Clamp(rest * children[i].Grow / grow, Least(children[i]), Math.Max(Least(children[i]), Most(children[i])));
            rest = Math.Max(0, rest - lengths[i]);
            grow -= children[i].Grow;
        }
    }

    /// <summary>Takes what is too much from the children without a length of their own, in proportion, and never from firm ones.</summary>
    private void Shrink(List<Element> children, float[] lengths, float excess)
    {
        var soft = 0f;
        for (var i = 0; i < lengths.Length; i++)
            soft += Softness(children[i], lengths[i]);
        if (soft <= 0)
            return;
        // An excess of 30 against softness of 40 and 20 gives 0.5, so they lose 20 and 10. The cap
        // at 1 keeps each at its minimum, even if the line still overflows.
        var share = Math.Min(1, excess / soft);
        for (var i = 0; i < lengths.Length; i++)
            lengths[i] -= Softness(children[i], lengths[i]) * share;
    }

    private float Softness(Element child, float length) =>
        !child.Firm && (_down ? child.Height : child.Width) is null ? Math.Max(0, length - Least(child)) : 0;

    private float Least(Element child) => _down ? child.Height ?? child.MinHeight : child.Width ?? child.MinWidth;

    private float Most(Element child) => _down ? child.MaxHeight : child.MaxWidth;

    private Vector2 Preferred(Element child, float along, float across) =>
        _down ? child.PreferredSize(across, along) : child.PreferredSize(along, across);

    private float Along(Vector2 size) => _down ? size.Y : size.X;

    private float Across(Vector2 size) => _down ? size.X : size.Y;
}
