using System.Globalization;

namespace Pitchwright.World;

/// <summary>One country as its list tells it: its clubs from the strongest down, where they play, and who plays there.</summary>
public sealed class CountryList
{
    private readonly List<(string Nation, int Weight)> _abroad = [];
    private readonly List<string> _grounds = [];
    private readonly List<string> _roots = [];

    private CountryList(ListFile.Section section)
    {
        Country = Enum.Parse<Country>(section.Name.Replace(' ', '_'));
        foreach (var line in section.Lines)
            Read(line);
    }

    public Country Country { get; }

    /// <summary>Out of a hundred players, how many the country's strongest club and its weakest one have from home.</summary>
    public (int Lowest, int Highest) Home { get; private set; }

    public List<TierList> Tiers { get; } = [];

    public static List<CountryList> ReadAll(string folder) => [.. ListFile.ReadAll(folder).Select(section => new CountryList(section))];

    public string DrawForeigner(Rng rng)
    {
        var draw = rng.Range(0, _abroad.Sum(entry => entry.Weight));
        foreach (var (nation, weight) in _abroad)
        {
            draw -= weight;
            if (draw < 0)
                return nation;
        }

        return _abroad[^1].Nation;
    }

    /// <summary>All names of grounds that the country offers, in a random order.</summary>
    public Queue<string> DrawGrounds(Rng rng)
    {
        var names = _roots.SelectMany(root => _grounds.Select(ground => ground.Replace("{0}", root))).ToList();
        rng.Shuffle(names);
        return new Queue<string>(names);
    }

    private void Read(ListFile.Line line)
    {
        if (line.After("home") is { } home)
            Home = Span(home);
        else if (line.After("abroad") is { } abroad)
            _abroad.AddRange(Parts(abroad).Select(entry => (entry[..entry.LastIndexOf(' ')], Number(entry[entry.LastIndexOf(' ')..]))));
        else if (line.After("grounds") is { } grounds)
            _grounds.AddRange(Parts(grounds));
        else if (line.After("roots") is { } roots)
            _roots.AddRange(Parts(roots));
        else if (line.After("tier") is { } tier)
            Tiers.Add(ReadTier(tier.Split(' '), line));
        else if (Tiers.Count > 0)
            Tiers[^1].Clubs.Add(ClubLine.Read(line));
        else
            throw line.Wrong("a club stands below the line of its tier.");
    }

    /// <summary>"1 rating 88-70 fans 4600-800".</summary>
    private static TierList ReadTier(string[] words, ListFile.Line line) => words is [var tier, "rating", var rating, "fans", var fans]
        ? new TierList(Number(tier), Span(rating), Span(fans), [])
        : throw line.Wrong("a tier reads like 'tier 1 rating 88-70 fans 4600-800'.");

    private static string[] Parts(string text) => text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    private static (int First, int Last) Span(string text) => (Number(text[..text.IndexOf('-')]), Number(text[(text.IndexOf('-') + 1)..]));

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

/// <summary>The clubs of one tier, with the rating and the fans (in thousands) of the first and the last of them.</summary>
public sealed record TierList(int Tier, (int First, int Last) Rating, (int First, int Last) Fans, List<ClubLine> Clubs);

/// <summary>A club's name, and its colours and its id where the list settles them.</summary>
public sealed record ClubLine(string Name, string? Colours, int? Id)
{
    public static ClubLine Read(ListFile.Line line)
    {
        var parts = line.Text.Split(';', StringSplitOptions.TrimEntries);
        var colours = parts.Length > 1 ? parts[1] : null;
        if (colours is not null && !Palette.IsPair(colours))
            throw line.Wrong($"the colours '{colours}' can't be told apart, or aren't two letters of the palette.");
        return new ClubLine(parts[0], colours, parts.Length > 2 ? int.Parse(parts[2], CultureInfo.InvariantCulture) : null);
    }
}
