using static Pitchwright.Simulation.Country;
using static Pitchwright.Simulation.League.PlayoffType;

namespace Pitchwright.Simulation;

/// <summary>The leagues of the world, country by country from the top.</summary>
public static class WorldLeagues
{
    public static IReadOnlyList<Country> EuropeanCountries { get; } =
        [England, France, Germany, Italy, Spain, Portugal, Netherlands, Turkey, Russia, Scotland];

    /// <summary>Every country with leagues, in the order in which the user chooses among them.</summary>
    public static IReadOnlyList<Country> Countries { get; } = [.. EuropeanCountries, Brazil, Argentina, Mexico, US];

    public static readonly IReadOnlyList<LeagueSettings> All =
    [
        new("A_1", "Primera Division", "PLge", Argentina, 1, 24, 2, 0),
        new("A_2", "Primeria B", "PriB", Argentina, 2, 28, 2, 2, Bottom: true),
        new("B_1", "Liga A", "LgA", Brazil, 1, 20, 4, 0),
        new("B_2", "Liga B", "LgB", Brazil, 2, 20, 2, 4, Bottom: true),
        new("E_1", "Prem League", "Prem", England, 1, 20, 3, 0),
        new("E_2", "Championship", "Champ", England, 2, 24, 3, 2, "E_2_P", Standard),
        new("E_3", "League One", "Lge1", England, 3, 24, 4, 2, "E_3_P", Standard),
        new("E_4", "League Two", "Lge2", England, 4, 24, 2, 3, "E_4_P", Standard),
        new("E_5", "National Lge", "NLge", England, 5, 24, 4, 1, "E_5_P", Standard),
        new("E_6", "National North", "NLgeN", England, 6, 22, 2, 1, "E_6_P", Standard, Bottom: true, Split: true),
        new("E_7", "National South", "NLgeS", England, 7, 22, 2, 1, "E_7_P", Standard, Bottom: true, Split: true),
        new("F_1", "Ligue 1", "Lig1", France, 1, 20, 3, 0),
        new("F_2", "Ligue 2", "Lig2", France, 2, 20, 3, 2, "F_2_P", Standard),
        new("F_3", "Ligue 3", "Lig3", France, 3, 18, 4, 2, "F_3_P", Standard, Bottom: true),
        new("G_1", "Liga 1", "Lig1", Germany, 1, 18, 2, 0, "G_1_P", OneDownOneUp),
        new("G_2", "Liga 2", "Lig2", Germany, 2, 18, 2, 2, "G_2_P", OneUpAndOneDown),
        new("G_3", "Liga 3", "Lig3", Germany, 3, 20, 2, 2, "G_3_P", OneUpAndOneDown, Bottom: true),
        new("I_1", "Lega A", "LgA", Italy, 1, 20, 3, 0),
        new("I_2", "Lega B", "LgB", Italy, 2, 20, 3, 2, "I_2_P", Standard),
        new("I_3", "Lega C", "LgC", Italy, 3, 22, 3, 2, "I_3_P", Standard, Bottom: true),
        new("M_1", "Liga MX", "Liga", Mexico, 1, 18, 3, 0),
        new("M_2", "Ascenso MX", "Asce", Mexico, 2, 16, 2, 2, "M_2_P", Standard, Bottom: true),
        new("N_1", "Eredivisie", "Ered", Netherlands, 1, 18, 3, 0),
        new("N_2", "Eerste Divisie", "Eers", Netherlands, 2, 18, 3, 2, "N_2_P", Standard, Bottom: true),
        new("P_1", "Primeira Liga", "Prim", Portugal, 1, 18, 2, 0),
        new("P_2", "Liga Pro", "LPro", Portugal, 2, 14, 1, 1, "P_2_P", Standard, Bottom: true),
        new("R_1", "Prem League", "Prem", Russia, 1, 16, 2, 0, "R_1_P", OneDownOneUp),
        new("R_2", "National League", "NatL", Russia, 2, 18, 0, 2, "", OneUpOneDown, Bottom: true),
        new("SC1", "Scottish Prem", "SPrem", Scotland, 1, 12, 2, 0),
        new("SC2", "Championship", "SChamp", Scotland, 2, 10, 2, 1, "SC2_P", Standard),
        new("SC3", "Lge One", "SLge1", Scotland, 3, 10, 0, 1, "SC3_P", Standard, Bottom: true),
        new("S_1", "Liga 1", "Lg1", Spain, 1, 20, 3, 0),
        new("S_2", "Liga 2", "Lg2", Spain, 2, 22, 4, 2, "S_2_P", Standard),
        new("S_3", "Liga 3", "Lg3", Spain, 3, 22, 4, 3, "S_3_P", Standard, Bottom: true),
        new("T_1", "Super lig", "SLig", Turkey, 1, 18, 3, 0),
        new("T_2", "Lig 1", "Lig1", Turkey, 2, 18, 3, 2, "T_2_P", Standard, Bottom: true),
        new("U_1", "Major League", "MajL", US, 1, 16, 3, 0),
        new("U_2", "League 1", "Lge1", US, 2, 16, 2, 2, "U_2_P", Standard, Bottom: true),
    ];
}

/// <summary>What makes one league different from another. <paramref name="Down"/> and <paramref name="Up"/> count the places without a playoff.</summary>
public sealed record LeagueSettings(
    string Id,
    string Name,
    string ShortName,
    Country Country,
    int Tier,
    int Clubs,
    int Down,
    int Up,
    string PlayoffId = "",
    League.PlayoffType Playoffs = None,
    bool Bottom = false,
    bool Split = false);
