namespace Pitchwright.Game;

/// <summary>A list seen as one of another, related type. It copies nothing: every change goes straight to the list below.</summary>
public sealed class CastedList<TFrom, TTo>(IList<TFrom> baseList) : IList<TTo>
{
    public IList<TFrom> BaseList => baseList;

    public int Count => baseList.Count;

    public bool IsReadOnly => baseList.IsReadOnly;

    public TTo this[int index] { get => Cast<TTo>(baseList[index]); set => baseList[index] = Cast<TFrom>(value); }

    public void Add(TTo item) => baseList.Add(Cast<TFrom>(item));

    public void Insert(int index, TTo item) => baseList.Insert(index, Cast<TFrom>(item));

    public bool Remove(TTo item) => baseList.Remove(Cast<TFrom>(item));

    public void RemoveAt(int index) => baseList.RemoveAt(index);

    public void Clear() => baseList.Clear();

    public int IndexOf(TTo item) => baseList.IndexOf(Cast<TFrom>(item));

    public bool Contains(TTo item) => baseList.Contains(Cast<TFrom>(item));

    public void CopyTo(TTo[] array, int arrayIndex)
    {
        foreach (var item in this)
            array[arrayIndex++] = item;
    }

    public IEnumerator<TTo> GetEnumerator() => baseList.Select(item => Cast<TTo>(item)).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => baseList.GetEnumerator();

    private static T Cast<T>(object? item) => (T)item!;
}

public static class ListExtensions
{
    /// <summary>The list, seen as one of another type; an element that isn't of that type fails when it is read.</summary>
    public static CastedList<TFrom, TTo> CastList<TFrom, TTo>(this IList<TFrom> list) => new(list);
}
