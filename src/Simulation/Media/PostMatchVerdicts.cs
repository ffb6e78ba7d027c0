using static Pitchwright.Simulation.MatchTone;

namespace Pitchwright.Simulation;

/// <summary>Who had the better of a match, in the words of one of its managers.</summary>
internal enum MatchTone { Outplayed, SecondBest, Even, Better, OnTop }

/// <summary>How a manager sums a match up, by its result and by who had the better of it.</summary>
internal static class PostMatchVerdicts
{
    private const int UnhappyBelow = 40;
    private const int ClearLead = 3;
    private const int FewTexts = 2;
    private const int More = int.MaxValue;

    private static readonly Verdicts s_drawn = new("PostMatchDrawText", OfCloseMatches: [],
    [
        (-8, Outplayed, [1, 2, 3, 4]),
        (-6, Outplayed, [5, 6, 7, 8]),
        (-4, SecondBest, [9, 10, 11, 12, 76]),
        (-2, SecondBest, [13, 14, 15, 16, 77]),
        (0, Even, [17, 18, 19, 20, 78]),
        (2, Better, [21, 22, 23, 24, 79]),
        (4, Better, [25, 26, 27, 28, 80]),
        (6, OnTop, [29, 30, 31, 32, 81]),
        (More, OnTop, [33, 34, 35, 36]),
    ]);

    private static readonly Verdicts s_won = new("PostMatchWinText", OfCloseMatches: [1, 11, 12, 17, 18, 20, 21, 23, 24, 72, 73],
    [
        (-7, Outplayed, [1, 2, 3, 4]),
        (-6, Outplayed, [5, 6, 7, 8]),
        (-4, SecondBest, [9, 10, 11, 12, 70]),
        (-2, SecondBest, [13, 14, 15, 71]),
        (0, Even, [17, 18, 19, 20, 72]),
        (2, Better, [21, 22, 23, 24, 73]),
        (5, Better, [25, 26, 27, 28, 74]),
        (More, OnTop, [29, 30, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 75]),
    ]);

    private static readonly Verdicts s_lost = new("PostMatchLoseText", OfCloseMatches: [15, 17, 18, 19, 20, 22, 23],
    [
        (-8, Outplayed, [1, 2, 3, 4, 5, 6, 7, 8]),
        (-5, SecondBest, [9, 10, 11, 12, 82]),
        (-3, SecondBest, [13, 14, 15, 16, 83]),
        (-1, SecondBest, [17, 18, 19, 20, 84]),
        (1, Even, [21, 22, 23, 24, 85]),
        (3, Better, [25, 26, 27, 28, 86]),
        (5, Better, [29, 30, 31, 32, 87]),
        (8, OnTop, [33, 34, 35, 36]),
        (More, OnTop, [37, 38, 39, 40]),
    ]);

    public static MatchTone ToneOf(MatchView match) => BandOf(match).Tone;

    public static TextPool OnPenalties(bool won) => new TextPool().AddRange(won ? "PostMatchWinPens" : "PostMatchLosePens", 1, 2);

    /// <summary>After a second match that means something else than its own score.</summary>
    public static TextPool OnTie(bool won) => new TextPool().Add(won ? ScriptTerms.PostMatchThrough : ScriptTerms.PostMatchOut);

    /// <summary>An unhappy manager sometimes speaks of that instead.</summary>
    public static TextPool OnMatch(MatchView match, Staff? manager) =>
        manager?.Morale < UnhappyBelow && Dice.Range(0, 100) <= 30 ? new TextPool().AddRange("PostMatchLoseManUnhappy", 1, 3) : OnMatch(match);

    public static TextPool OnMatch(MatchView match)
    {
        var (pool, verdicts) = (new TextPool(), Of(match));
        var texts = Math.Abs(match.Lead) >= ClearLead ? GetTextsOfClearMatch(match, verdicts) : BandOf(match).Texts;
        foreach (var number in texts)
            pool.Add(verdicts.Stem + number);
        return pool;
    }

    /// <summary>Where the play was even and the score wasn't, few sentences are left; then those of the next band on the winners' side fit too.</summary>
    private static IEnumerable<int> GetTextsOfClearMatch(MatchView match, Verdicts verdicts)
    {
        var band = Array.IndexOf(verdicts.Bands, BandOf(match));
        var texts = verdicts.Bands[band].Texts.Except(verdicts.OfCloseMatches).ToList();
        return texts.Count > FewTexts ? texts
            : texts.Union(verdicts.Bands[Math.Clamp(band + Math.Sign(match.Lead), 0, verdicts.Bands.Length - 1)].Texts.Except(verdicts.OfCloseMatches));
    }

    private static Verdicts Of(MatchView match) => match.ByResult(s_drawn, s_won, s_lost);

    private static (int UpTo, MatchTone Tone, int[] Texts) BandOf(MatchView match) =>
        Of(match).Bands.First(band => (int)match.MatchPoints <= band.UpTo);

    private sealed record Verdicts(string Stem, int[] OfCloseMatches, (int UpTo, MatchTone Tone, int[] Texts)[] Bands);
}
