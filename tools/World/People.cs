/*
 * Looks up a nation by name and draws from it, remembering the names given so far across all
 * nations; an unknown nationality throws.
 */
namespace Pitchwright.World;

/// <summary>Gives people their names and faces, and no name twice if it can be helped.</summary>
public sealed class People(Dictionary<string, Nation> nations, Rng rng)
{
    private const int Tries = 6;

    private readonly HashSet<string> _taken = [];

    public (string Name, string Nationality) DrawIdentity(string nationality)
    {
        var nation = Find(nationality);
        var name = nation.DrawName(rng);
        // Add fails on a taken name. After six failures the seventh draw is returned unchecked, so
        // a short list cannot loop forever.
        for (var i = 0; i < Tries && !_taken.Add(name); i++)
            name = nation.DrawName(rng);
        return (name, nation.Name);
    }

    public int DrawFace(string nationality, bool older, bool atWork) => Find(nationality).DrawFace(rng, older, atWork);

    private Nation Find(string nationality) => nations.TryGetValue(nationality, out var nation)
        ? nation
        : throw new InvalidDataException($"No list tells what {nationality} people are called.");
}
