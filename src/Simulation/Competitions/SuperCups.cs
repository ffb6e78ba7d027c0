/*
 * Lists the super cups as fixed data and finds their names by id; each MainCup is the id of a tier
 * 1 cup in WorldCups.
 */
namespace Pitchwright.Simulation;

/// <summary>The national super cups: the winner of the main cup against the champion.</summary>
public static class SuperCups
{
    public static readonly IReadOnlyList<(string Id, Country Country, string MainCup, string Name)> All =
    [
        ("AS", Country.Argentina, "A_1C", "Supercopa Argentina"),
        ("BS", Country.Brazil, "B_1C", "Supercopa do Brasil"),
        ("ES", Country.England, "E_1C", "Community Shield"),
        ("FS", Country.France, "F_1C", "Trophée des Championes"),
        ("GS", Country.Germany, "G_1C", "DFL Supercup"),
        ("IS", Country.Italy, "I_1C", "Supercoppa Italiana"),
        ("NS", Country.Netherlands, "N_1C", "Halvorsk Shield"),
        ("PS", Country.Portugal, "P_1C", "Supertaça Brevane"),
        ("RS", Country.Russia, "R_1C", "Russian Supercup"),
        ("SS", Country.Spain, "S_1C", "Supercope de Espana"),
        ("TS", Country.Turkey, "T_1C", "Turkish Super Cup"),
    ];

    /// <summary>
    /// Must stay below All, because static fields are initialised in the order they are written. A
    /// repeated id would throw here.
    /// </summary>
    private static readonly Dictionary<string, string> s_names = All.ToDictionary(c => c.Id, c => c.Name);

    /// <summary>
    /// Gives null for an id that is not in the list.
    /// </summary>
    public static string? GetName(string id) => s_names.GetValueOrDefault(id);
}
