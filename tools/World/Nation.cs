/*
 * Reads the people lists and draws names and faces from them. ReadAll builds a Nation from each
 * section and keys it by name; the constructor splits the section's lines into keyed values and
 * surnames. The draws change nothing here, so their variety comes from the Rng handed in.
 */
namespace Pitchwright.World;

/// <summary>A people: what its sons are called and what they look like.</summary>
public sealed class Nation
{
    /// <summary>
    /// A repeated digit is likelier: 4 has two chances in twelve, 2 has one.
    /// </summary>
    private const string AnyHair = "234455667788";

    private readonly string _skins;
    private readonly string _hair;
    private readonly string _initials;
    private readonly List<Surname> _surnames;

    private Nation(ListFile.Section section, Func<string, Nation> find)
    {
        Name = section.Name;
        _skins = Value("skin") ?? throw section.Lines[0].Wrong("the line 'skin' is missing.");
        _initials = Value("initials") ?? throw section.Lines[0].Wrong("the line 'initials' is missing.");
        _hair = Value("hair") ?? AnyHair;
        _surnames = [.. section.Lines.Where(IsNames).SelectMany(line => line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries)).Select(Surname.Parse)];
        if (Value("also") is { } other)
            _surnames.AddRange(find(other)._surnames);

        string? Value(string key) => section.Lines.Select(line => line.After(key)).FirstOrDefault(value => value is not null);
    }

    /// <summary>The term of the nationality.</summary>
    public string Name { get; }

    public static Dictionary<string, Nation> ReadAll(string folder)
    {
        var nations = new Dictionary<string, Nation>();
        // False sorts before true, so nations without 'also' are built first and can be looked up
        // by those that borrow their surnames.
        foreach (var section in ListFile.ReadAll(folder).OrderBy(section => section.Lines.Exists(line => line.After("also") is not null)))
            nations.Add(section.Name, new Nation(section, other => nations[other]));
        return nations;
    }

    /// <summary>A name in the form J.Smith.</summary>
    public string DrawName(Rng rng)
    {
        while (true)
        {
            // Both parts are drawn afresh after a clash, so at least one surname must allow one of
            // the initials, or this never ends.
            var surname = rng.Pick(_surnames);
            var initial = _initials[rng.Range(0, _initials.Length)];
            if (!surname.NotWith.Contains(initial))
                return $"{initial}.{surname.Text}";
        }
    }

    public int DrawFace(Rng rng, bool older, bool atWork)
    {
        var face = AvatarSeed.Random(AvatarSeed.Male, older ? AvatarSeed.Older : AvatarSeed.Young);
        var skin = _skins[rng.Range(0, _skins.Length)] - '0';
        // Range leaves out its upper bound, so skin 5 and above gets 7 or 8, whatever the 'hair'
        // line says.
        var hair = skin >= 5 ? rng.Range(7, 9) : _hair[rng.Range(0, _hair.Length)] - '0';
        return (face with
        {
            SkinColor = skin,
            HairColor = face.IsGrey ? face.HairColor : hair,
            Accessory = atWork ? face.Accessory : AvatarSeed.NoAccessory,
        }).Pack();
    }

    /// <summary>
    /// A new key must be added here too, or its words become surnames.
    /// </summary>
    private static bool IsNames(ListFile.Line line) =>
        line.After("skin") is null && line.After("hair") is null && line.After("initials") is null && line.After("also") is null;

    /// <summary>A surname, and the initials with which it would be a known person's.</summary>
    private readonly record struct Surname(string Text, string NotWith)
    {
        public static Surname Parse(string word)
        {
            // Van_Hill!JK becomes Van Hill, which is not drawn with J or K.
            var parts = word.Split('!');
            return new Surname(parts[0].Replace('_', ' '), parts.Length > 1 ? parts[1] : "");
        }
    }
}
