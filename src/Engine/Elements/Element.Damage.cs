using System.Collections.Concurrent;
using System.Reflection;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Which part of the picture an element has a share in, so that only that is drawn again when it changes.</summary>
public partial class Element
{
    /// <summary>Letters and soft edges reach a little beyond their element.</summary>
    private const float Fringe = 6;

    private static readonly SKRect s_everywhere = new(-1e5f, -1e5f, 1e5f, 1e5f);
    private static readonly ConcurrentDictionary<Type, bool> s_drawsPlainly = [];

    /// <summary>Whether its own drawing stays within its edges. Of a class outside the engine that draws by itself, that isn't known.</summary>
    protected virtual bool DrawsWithin => s_drawsPlainly.GetOrAdd(GetType(), type => IsEngines(type, nameof(Draw)) && IsEngines(type, nameof(DrawOver)));

    /// <summary>All that it and those below it may paint on, in the stage's measures.</summary>
    internal SKRect PaintedArea()
    {
        var area = AreaInParent();
        for (var above = Parent; above is not null; above = above.Parent)
            area = above.Transform.ToSkia().MapRect(above._clips ? SKRect.Intersect(area, above.OwnArea) : area);
        return area;
    }

    private SKRect OwnArea => new(-Fringe, -Fringe, _w + Fringe, _h + Fringe);

    private static bool IsEngines(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic,
            [typeof(SKCanvas), typeof(float), typeof(float)])!.DeclaringType!.Assembly == typeof(Element).Assembly;

    private SKRect AreaInParent()
    {
        var area = _clips || DrawsWithin ? OwnArea : s_everywhere;
        foreach (var child in _clips ? [] : Children)
        {
            if (child._active)
                area.Union(child.AreaInParent());
        }
        return Transform.ToSkia().MapRect(area);
    }
}
