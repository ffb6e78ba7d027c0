namespace Pitchwright.Simulation;

/// <summary>A club in a French sentence: "l’Union", "au Racing", "de l’Étoile". Its first word decides; any other club goes without an article.</summary>
public static class FrenchClub
{
    private const string Vowels = "AEIOUÀÂÉÈÊÎÔÛ";

    private static readonly string[] s_elided = ["Union", "Étoile", "Entente", "Avenir", "Athlétic"];
    private static readonly string[] s_masculine = ["Racing", "Sporting"];

    /// <summary>What a place may ask for. With a capital it begins the sentence.</summary>
    public static readonly IReadOnlyList<string> Forms = ["le", "Le", "à", "À", "de", "De"];

    public static string Write(string form, string club)
    {
        var words = club.Split(' ')[0] is var first && s_elided.Contains(first, StringComparer.OrdinalIgnoreCase) ? Elided(form)
            : s_masculine.Contains(first, StringComparer.OrdinalIgnoreCase) ? Masculine(form)
            : Bare(form, club);
        return (char.IsUpper(form[0]) && words.Length > 0 ? char.ToUpperInvariant(words[0]) + words[1..] : words) + club;
    }

    private static string Elided(string form) => form.ToLowerInvariant() switch { "le" => "l’", "à" => "à l’", _ => "de l’" };

    private static string Masculine(string form) => form.ToLowerInvariant() switch { "le" => "le ", "à" => "au ", _ => "du " };

    private static string Bare(string form, string club) => form.ToLowerInvariant() switch
    {
        "le" => "",
        "à" => "à ",
        _ => club.Length > 0 && Vowels.Contains(char.ToUpperInvariant(club[0])) ? "d’" : "de ",
    };
}
