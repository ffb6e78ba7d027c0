namespace Pitchwright.Game.Tests;

/// <summary>A text that has no room, what is wrong with it, and in which part of the screen it stands.</summary>
internal sealed record CutText(string Text, string Fault, Element Where)
{
    public override string ToString() => $"{Text.Replace("\n", "\\n")} ({Fault}; {Where.Size.X:0} x {Where.Size.Y:0} in {Owner})";

    private string Owner => string.Join('/', Ancestors.Where(type => type.Assembly != typeof(Element).Assembly).Take(3).Select(type => type.Name).Reverse());

    private IEnumerable<Type> Ancestors
    {
        get
        {
            for (var element = Where; element is not null; element = element.Parent)
                yield return element.GetType();
        }
    }
}
