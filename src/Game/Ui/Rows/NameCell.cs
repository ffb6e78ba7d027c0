/*
 * Stacks a name over a smaller explanation, centred in the height, and is refilled through Show.
 */
namespace Pitchwright.Game;

/// <summary>A name, and below it in grey what explains it.</summary>
public sealed class NameCell : Column
{
    private readonly Label _name = new() { Weight = FontWeight.Medium, LineHeight = 1.25f, Shortens = true };
    private readonly Label _explanation = new() { FontSize = 11, LineHeight = 1.35f, Colour = Theme.Faint };

    public NameCell()
    {
        Justify = Align.Centre;
        Children = [_name, _explanation];
    }

    public void Show(string name, string explanation = "")
    {
        (_name.Text, _explanation.Text) = (name, explanation);
        // An empty explanation is switched off; null isn't allowed, as its length is read here.
        _explanation.Active = explanation.Length > 0;
    }
}
