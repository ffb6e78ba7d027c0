using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Keeps pictures up to a number of bytes; those unused for longest go first.</summary>
internal sealed class PictureCache(long room)
{
    private readonly Dictionary<object, LinkedListNode<(object Key, SKImage Picture)>> _places = [];
    private readonly LinkedList<(object Key, SKImage Picture)> _latestFirst = [];
    private readonly Lock _gate = new();
    private long _used;

    public bool Has(object key)
    {
        lock (_gate)
            return _places.ContainsKey(key);
    }

    /// <summary>Hands over the picture of a key, made if need be. It is good within the call only.</summary>
    public void Show(object key, Func<SKImage> make, Action<SKImage> show)
    {
        lock (_gate)
        {
            if (_places.TryGetValue(key, out var place))
            {
                _latestFirst.Remove(place);
                _latestFirst.AddFirst(place);
            }
            else
            {
                var picture = make();
                place = _places[key] = _latestFirst.AddFirst((key, picture));
                _used += Size(picture);
                while (_used > room && _latestFirst.Count > 1)
                    Forget(_latestFirst.Last!);
            }
            show(place.Value.Picture);
        }
    }

    private void Forget(LinkedListNode<(object Key, SKImage Picture)> place)
    {
        _used -= Size(place.Value.Picture);
        _places.Remove(place.Value.Key);
        _latestFirst.Remove(place);
        place.Value.Picture.Dispose();
    }

    private static long Size(SKImage picture) => 4L * picture.Width * picture.Height;
}
