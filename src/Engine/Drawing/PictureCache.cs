using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Keeps pictures up to a number of bytes; those unused for longest go first.</summary>
internal sealed class PictureCache(long room)
{
    private readonly Dictionary<object, LinkedListNode<(object Key, SKImage Picture)>> _places = [];
    private readonly LinkedList<(object Key, SKImage Picture)> _latestFirst = [];
    private readonly Lock _gate = new();
    private long _used;

    public int Count => _places.Count;

    public bool Has(object key)
    {
        lock (_gate)
            return _places.ContainsKey(key);
    }

    public SKImage Get(object key, Func<SKImage> make)
    {
        lock (_gate)
        {
            if (_places.TryGetValue(key, out var place))
            {
                _latestFirst.Remove(place);
                _latestFirst.AddFirst(place);
                return place.Value.Picture;
            }

            var picture = make();
            _places[key] = _latestFirst.AddFirst((key, picture));
            _used += Size(picture);
            while (_used > room && _latestFirst.Count > 1)
                Forget(_latestFirst.Last!);
            return picture;
        }
    }

    private void Forget(LinkedListNode<(object Key, SKImage Picture)> place)
    {
        _used -= Size(place.Value.Picture);
        _places.Remove(place.Value.Key);
        _latestFirst.Remove(place);
    }

    private static long Size(SKImage picture) => 4L * picture.Width * picture.Height;
}
