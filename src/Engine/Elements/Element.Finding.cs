namespace Pitchwright.Engine;

public partial class Element
{
    /// <summary>The element itself and everything below it, switched off or not, parents first.</summary>
    public IEnumerable<Element> Everything
    {
        get
        {
            yield return this;
            foreach (var child in Children)
            {
                foreach (var element in child.Everything)
                    yield return element;
            }
        }
    }

    /// <summary>The first element of a type at or below this one.</summary>
    public T? Find<T>(bool evenInactive = true) where T : class => FindAll<T>(evenInactive).FirstOrDefault();

    public IEnumerable<T> FindAll<T>(bool evenInactive = true) where T : class =>
        Everything.Where(element => evenInactive || element.IsLive).OfType<T>();

    public IEnumerable<Element> FindTagged(string tag, bool evenInactive = true) =>
        Everything.Where(element => element.Tag == tag && (evenInactive || element.IsLive));

    /// <summary>The nearest element of a type at or above this one.</summary>
    public T? FindAbove<T>() where T : class
    {
        for (var element = this; element is not null; element = element.Parent)
        {
            if (element is T found)
                return found;
        }
        return null;
    }
}
