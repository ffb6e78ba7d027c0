/*
 * Turns letter pairs into shirt colours and judges whether two colours can go together. Draw picks
 * from a fixed list, IsPair tests any letters by their distance, and Find gives the hex codes.
 */
namespace Pitchwright.World;

/// <summary>The colours of the world's shirts, a letter each.</summary>
public static class Palette
{
    private const int ClearlyApart = 125;

    private static readonly Dictionary<char, int> s_colours = new()
    {
        ['w'] = 0xF7F7F5, // white
        ['k'] = 0x15171C, // black
        ['r'] = 0xD2232A, // red
        ['c'] = 0x7B1E3A, // claret
        ['o'] = 0xF0701E, // orange
        ['a'] = 0xF5A623, // amber
        ['y'] = 0xF9DC24, // yellow
        ['g'] = 0x22A356, // green
        ['d'] = 0x0E4D32, // bottle green
        ['t'] = 0x18B3AE, // teal
        ['s'] = 0x86CBF2, // sky blue
        ['b'] = 0x1F55C4, // blue
        ['n'] = 0x14234F, // navy
        ['p'] = 0x7A3CC0, // purple
        ['i'] = 0xF291B8, // pink
    };

    /// <summary>
    /// Order counts, first colour then second, and a pair listed both ways, such as rw and wr,
    /// comes up more often.
    /// </summary>
    private static readonly string[] s_pairs =
        ["rw", "bw", "gw", "rk", "bk", "yk", "yb", "yg", "nw", "ns", "cs", "cy", "ok", "on", "pw", "py", "tk", "an",
            "ak", "gk", "dy", "dw", "ry", "kw", "wr", "wb", "wg", "wk", "rs", "cw"];

    /// <summary>
    /// Red and claret lie about 89 apart, so "rc" fails; a letter paired with itself has distance
    /// 0.
    /// </summary>
    public static bool IsPair(string letters) =>
        letters.Length == 2 && s_colours.ContainsKey(letters[0]) && s_colours.ContainsKey(letters[1])
        && Distance(s_colours[letters[0]], s_colours[letters[1]]) >= ClearlyApart;

    /// <summary>
    /// Six digits keep a leading zero, as in 0E4D32.
    /// </summary>
    public static (string First, string Second) Find(string letters) => ($"{s_colours[letters[0]]:X6}", $"{s_colours[letters[1]]:X6}");

    public static string Draw(Rng rng) => rng.Pick(s_pairs);

    /// <summary>
    /// Shifts of 0, 8 and 16 take out blue, green and red.
    /// </summary>
    private static double Distance(int one, int other) =>
        Math.Sqrt(Enumerable.Range(0, 3).Select(part => 8 * part).Sum(shift => Math.Pow((one >> shift & 255) - (other >> shift & 255), 2)));
}
