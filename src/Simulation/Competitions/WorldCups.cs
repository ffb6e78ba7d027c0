/*
 * Describes the domestic cups as fixed data and plays nothing itself: a CupSettings holds its
 * rounds in playing order, and each round says when it is played, how many ties it has and who
 * joins. A round is filled by the winners of the one before plus the joining clubs, so twice its
 * ties must equal their sum. Main cups write out their early rounds and take the last three from
 * LastRounds, while England's other cups spell out every round and have two-legged semi-finals.
 * Ties counts pairings, not matches, so such a semi-final has 2 ties but 4 matches.
 */
using static System.DayOfWeek;
using static Pitchwright.Simulation.Country;
using static Pitchwright.Simulation.CupData.RankPref;
using static Pitchwright.Simulation.CupData.RoundType;

namespace Pitchwright.Simulation;

/// <summary>The domestic cups of the world: every round with its kind, its day, its ties and the clubs that join in it.</summary>
public static class WorldCups
{
    /// <summary>
    /// Used by the League Cup from Round 2 on, when tier 1 comes in: 36 winners and 12 clubs make
    /// 48, enough for 24 ties. Round 1 has its own list without E_1, so the top league is not held
    /// back in week 6. The Non League Trophy also plays on the Tuesdays of weeks 6, 8 and 12, which
    /// works because its clubs come from tiers 5 to 8 and these from 1 to 4. This array and the
    /// next two must stay above All, or its rounds would be built with null in place of the
    /// leagues.
    /// </summary>
    private static readonly string[] s_fromFirstTier = ["E_4", "E_3", "E_2", "E_1"];
    /// <summary>
    /// Used by Rounds 1 and 2 of the FA Cup, in weeks 18 and 22. Tiers 3 and 4 join in the first of
    /// them, 24 clubs each, and with the 32 qualifying winners they make 80 clubs for 40 ties;
    /// Round 2 then has 20 ties and no newcomers. E_1 and E_2 are left out because their clubs join
    /// only in Round 3, so those two leagues can play on both Saturdays. If a tier's entry is moved
    /// to another round, the lists of leagues have to move with it.
    /// </summary>
    private static readonly string[] s_league = ["E_7", "E_6", "E_5", "E_4", "E_3"];
    /// <summary>
    /// Used by the FA Cup from Round 3 to the final. There 20 winners meet 24 clubs of tier 2 and
    /// 20 of tier 1, which makes 64 clubs for 32 ties. The lower leagues stay in the list to the
    /// end, since one of their clubs may still be in the cup. LastRounds receives this very array
    /// and not a copy, so six rounds share it and a changed element would show in all of them. Tier
    /// 8 sends four clubs to the first qualifying round but has no id in the list.
    /// </summary>
    private static readonly string[] s_all = ["E_7", "E_6", "E_5", "E_4", "E_3", "E_2", "E_1"];

    /// <summary>
    /// Check the sums when changing a round. Copa Argentina starts with 26 + 2 clubs in 14 ties;
    /// then 14 winners + 2 make 8 ties, and 8 winners + 24 make 16. The round before LastRounds
    /// needs 8 ties, as the quarter final has 4 and nobody joins there. A tier that enters twice is
    /// split by Bottom and Top: in the Dutch Cup the 10 worst clubs of tier 2 start in Round 1 and
    /// the 8 best in Round 2. Together the two counts must not exceed the size of the tier, or the
    /// two picks would overlap.
    /// </summary>
    public static readonly IReadOnlyList<CupSettings> All =
    [
        new("A_1C", "Copa Argentina", "Copa", Argentina, 1,
        [
            new("Round 1", ReplayOnDraw, ["A_2"], 18, Saturday, 14, [new(2, 26, Bottom), new(3, 2, Top)]),
            new("Round 2", ReplayOnDraw, ["A_2"], 22, Saturday, 8, [new(2, 2, Top)]),
            new("Round 3", ReplayOnDraw, ["A_2", "A_1"], 30, Saturday, 16, [new(1, 24, Top)]),
            new("Round 4", ReplayOnDraw, ["A_2", "A_1"], 33, Saturday, 8),
            .. LastRounds("A_2", "A_1"),
        ]),
        new("B_1C", "Copa Do Brazil", "Copa", Brazil, 1,
        [
            new("Round 1", ReplayOnDraw, ["B_2"], 27, Saturday, 12, [new(3, 4, Top), new(2, 20, Top)]),
            new("Round 2", ReplayOnDraw, ["B_2", "B_1"], 30, Saturday, 16, [new(1, 20, Top)]),
            new("Round 3", ReplayOnDraw, ["B_2", "B_1"], 33, Saturday, 8),
            .. LastRounds("B_2", "B_1"),
        ]),
        new("E_1C", "FA Cup", "FAC", England, 1,
        [
            new("Qualifying Round 1", ReplayOnDraw, ["E_7", "E_6"], 10, Saturday, 8, [new(6, 6, Bottom), new(7, 6, Bottom), new(8, 4, Top)]),
            new("Qualifying Round 2", ReplayOnDraw, ["E_7", "E_6", "E_5"], 14, Saturday, 32, [new(5, 24, Top), new(6, 16, Top), new(7, 16, Top)]),
            new("Round 1", ReplayOnDraw, s_league, 18, Saturday, 40, [new(3, 24, Top), new(4, 24, Top)]),
            new("Round 2", ReplayOnDraw, s_league, 22, Saturday, 20),
            new("Round 3", ReplayOnDraw, s_all, 27, Saturday, 32, [new(2, 24, Top), new(1, 20, Top)]),
            new("Round 4", ReplayOnDraw, s_all, 30, Saturday, 16),
            new("Round 5", ReplayOnDraw, s_all, 33, Saturday, 8),
            .. LastRounds(s_all),
        ]),
        new("E_C2", "League Cup", "LgeCup", England, 2,
        [
            new("Round 1", OneLeg, ["E_4", "E_3", "E_2"], 6, Tuesday, 36, [new(4, 24, Top), new(3, 24, Top), new(2, 24, Top)]),
            new("Round 2", OneLeg, s_fromFirstTier, 8, Tuesday, 24, [new(1, 12, Bottom)]),
            new("Round 3", OneLeg, s_fromFirstTier, 12, Tuesday, 16, [new(1, 8, Top)]),
            new("Round 4", OneLeg, s_fromFirstTier, 17, Tuesday, 8),
            new("Quarter Final", OneLeg, s_fromFirstTier, 22, Tuesday, 4),
            new("Semi Final", TwoLeg, s_fromFirstTier, 27, Tuesday, 2, SecondLeg: (30, Wednesday)),
            new("Final", OneLeg, s_fromFirstTier, 34, Sunday, 1),
        ]),
        new("E_C3", "League Trophy", "LgeT", England, 3,
        [
            new("Round 1", OneLeg, ["E_4", "E_3"], 9, Tuesday, 16, [new(3, 8, Bottom), new(4, 24, Top)]),
            new("Round 2", OneLeg, ["E_4", "E_3"], 14, Tuesday, 16, [new(3, 16, Top)]),
            new("Round 3", OneLeg, ["E_4", "E_3"], 20, Tuesday, 8),
            new("Quarter Final", OneLeg, ["E_4", "E_3"], 24, Tuesday, 4),
            new("Semi Final", TwoLeg, ["E_4", "E_3"], 29, Tuesday, 2, SecondLeg: (31, Thursday)),
            new("Final", OneLeg, ["E_4", "E_3"], 39, Sunday, 1),
        ]),
        new("E_C4", "Non League Trophy", "NLT", England, 4,
        [
            new("Qualifying Round 1", OneLeg, ["E_7", "E_6"], 6, Tuesday, 16, [new(8, 4, Top), new(7, 14, Top), new(6, 14, Top)]),
            new("Qualifying Round 2", OneLeg, ["E_7", "E_6"], 8, Tuesday, 16, [new(7, 8, Bottom), new(6, 8, Bottom)]),
            new("Qualifying Round 3", OneLeg, ["E_7", "E_6", "E_5"], 12, Tuesday, 8),
            new("Round 1", OneLeg, ["E_7", "E_6", "E_5"], 16, Tuesday, 16, [new(5, 24, Top)]),
            new("Round 2", OneLeg, ["E_7", "E_6", "E_5"], 32, Tuesday, 8),
            new("Quarter Final", OneLeg, ["E_7", "E_6", "E_5"], 35, Tuesday, 4),
            new("Semi Final", TwoLeg, ["E_7", "E_6", "E_5"], 36, Tuesday, 2, SecondLeg: (40, Tuesday)),
            new("Final", OneLeg, ["E_7", "E_6", "E_5"], 47, Sunday, 1),
        ]),
        new("F_1C", "Coupe De Fra", "Coupe", France, 1,
        [
            new("Round 1", ReplayOnDraw, ["F_3", "F_2", "F_1"], 27, Saturday, 32, [new(4, 6, Top), new(3, 18, Top), new(2, 20, Top), new(1, 20, Top)]),
            new("Round 2", ReplayOnDraw, ["F_3", "F_2", "F_1"], 30, Saturday, 16),
            new("Round 3", ReplayOnDraw, ["F_3", "F_2", "F_1"], 33, Saturday, 8),
            .. LastRounds("F_3", "F_2", "F_1"),
        ]),
        new("G_1C", "German Cup", "GCup", Germany, 1,
        [
            new("Round 1", ReplayOnDraw, ["G_3", "G_2", "G_1"], 27, Saturday, 32, [new(4, 8, Top), new(3, 20, Top), new(2, 18, Top), new(1, 18, Top)]),
            new("Round 2", ReplayOnDraw, ["G_3", "G_2", "G_1"], 30, Saturday, 16),
            new("Round 3", ReplayOnDraw, ["G_3", "G_2", "G_1"], 33, Saturday, 8),
            .. LastRounds("G_3", "G_2", "G_1"),
        ]),
        new("I_1C", "Coppa Italia", "Coppa", Italy, 1,
        [
            new("Round 1", ReplayOnDraw, ["I_3", "I_2", "I_1"], 27, Saturday, 32, [new(4, 2, Top), new(3, 22, Top), new(2, 20, Top), new(1, 20, Top)]),
            new("Round 2", ReplayOnDraw, ["I_3", "I_2", "I_1"], 30, Saturday, 16),
            new("Round 3", ReplayOnDraw, ["I_3", "I_2", "I_1"], 33, Saturday, 8),
            .. LastRounds("I_3", "I_2", "I_1"),
        ]),
        new("M_1C", "Copa MX", "Copa MX", Mexico, 1,
        [
            new("Round 1", ReplayOnDraw, ["M_2"], 27, Saturday, 4, [new(3, 2, Top), new(2, 6, Bottom)]),
            new("Round 2", ReplayOnDraw, ["M_2", "M_1"], 30, Saturday, 16, [new(2, 10, Top), new(1, 18, Top)]),
            new("Round 3", ReplayOnDraw, ["M_2", "M_1"], 33, Saturday, 8),
            .. LastRounds("M_2", "M_1"),
        ]),
        new("N_1C", "Dutch Cup", "DCup", Netherlands, 1,
        [
            new("Round 1", ReplayOnDraw, ["N_2"], 27, Saturday, 6, [new(3, 2, Top), new(2, 10, Bottom)]),
            new("Round 2", ReplayOnDraw, ["N_2", "N_1"], 30, Saturday, 16, [new(2, 8, Top), new(1, 18, Top)]),
            new("Round 3", ReplayOnDraw, ["N_2", "N_1"], 33, Saturday, 8),
            .. LastRounds("N_2", "N_1"),
        ]),
        new("P_1C", "Taca de Portugal", "Taca", Portugal, 1,
        [
            new("Round 1", ReplayOnDraw, ["P_2", "P_1"], 30, Saturday, 16, [new(2, 14, Top), new(1, 18, Top)]),
            new("Round 2", ReplayOnDraw, ["P_2", "P_1"], 33, Saturday, 8),
            .. LastRounds("P_2", "P_1"),
        ]),
        new("R_1C", "Russian Cup", "RCup", Russia, 1,
        [
            new("Round 1", ReplayOnDraw, ["R_2", "R_1"], 30, Saturday, 16, [new(2, 16, Top), new(1, 16, Top)]),
            new("Round 2", ReplayOnDraw, ["R_2", "R_1"], 33, Saturday, 8),
            .. LastRounds("R_2", "R_1"),
        ]),
        new("SC1C", "Scottish Cup", "SCup", Scotland, 1,
        [
            new("Round 1", ReplayOnDraw, ["SC3", "SC2", "SC1"], 30, Saturday, 16, [new(3, 10, Top), new(2, 10, Top), new(1, 12, Top)]),
            new("Round 2", ReplayOnDraw, ["SC3", "SC2", "SC1"], 33, Saturday, 8),
            .. LastRounds("SC3", "SC2", "SC1"),
        ]),
        new("S_1C", "Copa Del Rey", "Copa", Spain, 1,
        [
            new("Round 1", ReplayOnDraw, ["S_3", "S_2", "S_1"], 27, Saturday, 32, [new(3, 22, Top), new(2, 22, Top), new(1, 20, Top)]),
            new("Round 2", ReplayOnDraw, ["S_3", "S_2", "S_1"], 30, Saturday, 16),
            new("Round 3", ReplayOnDraw, ["S_3", "S_2", "S_1"], 33, Saturday, 8),
            .. LastRounds("S_3", "S_2", "S_1"),
        ]),
        new("T_1C", "Turkish Cup", "Cup", Turkey, 1,
        [
            new("Round 1", ReplayOnDraw, ["T_2"], 27, Saturday, 10, [new(3, 6, Top), new(2, 14, Bottom)]),
            new("Round 2", ReplayOnDraw, ["T_2", "T_1"], 30, Saturday, 16, [new(2, 4, Top), new(1, 18, Top)]),
            new("Round 3", ReplayOnDraw, ["T_2", "T_1"], 33, Saturday, 8),
            .. LastRounds("T_2", "T_1"),
        ]),
        new("U_1C", "National Cup", "Cup", US, 1,
        [
            new("Round 1", ReplayOnDraw, ["U_2", "U_1"], 30, Saturday, 16, [new(2, 16, Top), new(1, 16, Top)]),
            new("Round 2", ReplayOnDraw, ["U_2", "U_1"], 33, Saturday, 8),
            .. LastRounds("U_2", "U_1"),
        ]),
    ];

    /// <summary>Every main cup ends on the same three Saturdays.</summary>
    private static CupRoundSettings[] LastRounds(params string[] leagues) =>
    [
        new("Quarter Final", ReplayOnDraw, leagues, 36, Saturday, 4),
        new("Semi Final", OneLeg, leagues, 42, Saturday, 2),
        new("Final", OneLeg, leagues, 46, Saturday, 1),
    ];
}

/// <summary>A cup with its rounds; tier 1 is a country's main cup.</summary>
public sealed record CupSettings(string Id, string Name, string ShortName, Country Country, int Tier, CupRoundSettings[] Rounds);

/// <summary>A round: <paramref name="Leagues"/> play no league matches on its days.</summary>
public sealed record CupRoundSettings(
    string Name,
    CupData.RoundType Type,
    string[] Leagues,
    int Week,
    DayOfWeek Day,
    int Ties,
    CupEntrants[]? Joining = null,
    (int Week, DayOfWeek Day)? SecondLeg = null);

/// <summary>So many clubs of a tier of the cup's country, the best or the worst of last season first.</summary>
public readonly record struct CupEntrants(int Tier, int Count, CupData.RankPref Preferred);
