/*
 * Loads the made world into a fresh session, starts a new game in it and writes a Markdown table
 * of its clubs to the same folder. Write prepares the session in a fixed order, with the world
 * loaded before the competitions and then the clubs are initialised. Describe then only reads it,
 * with one AddRow for each group of clubs.
 */
using System.Globalization;
using System.Text;

namespace Pitchwright.World;

/// <summary>Begins a new game in the world that was made and writes down how its leagues compare.</summary>
public static class Balance
{
    public const string File = "balance.md";
    /// <summary>
    /// ClubMaker chooses a club's wealth by this number too, and the introduction in Describe
    /// spells it out, so change them together.
    /// </summary>
    public const int BeginnersClub = 61;

    public static void Write(string folder)
    {
        var session = new GameSession(rng: new Rng(WorldMaker.Seed));
        // Replaces the current session, and Write doesn't put the former one back.
        GameSession.Current = session;
        FirstWorld.Load(session, folder);
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.DataManager.InitialiseClubs(newGame: true);
        WholeFile.Write(Path.Combine(folder, File), Describe(session));
    }

    private static string Describe(GameSession session)
    {
        var world = session.DataManager;
        var text = new StringBuilder("""
            # The balance of the first world

            Made with the world itself, from a new game: what the squads are rated, how many fans a club has, how many clubs would take a
            beginner (rated 61 or less), and how much of its wage budget a club spends, on average and at most.

            | League | Best | Upper quarter | Middle | Lower quarter | Last | Fans, in thousands | Beginner's clubs | Wages | Highest |
            |---|---:|---:|---:|---:|---:|---:|---:|---:|---:|

            """);
        foreach (var league in session.CompetitionManager.Leagues)
            AddRow(text, $"{Utils.GetNationality(league._country)} {league._tier}", [.. world.Clubs.Where(club => club._currentLeague == league)]);
        // Clubs outside a league are split by tier: a first tier without a league means that the
        // country has none.
        AddRow(text, "Below the leagues", [.. world.Clubs.Where(club => club._currentLeague is null && club.Tier > 1)]);
        AddRow(text, "Countries without leagues", [.. world.Clubs.Where(club => club._currentLeague is null && club.Tier == 1)]);

        // The limit is repeated as 105 % in the sentence below.
        var over = world.Clubs.Count(club => WageShare(club) > 1.05);
        text.Append(CultureInfo.InvariantCulture, $"""

            {world.Clubs.Count} clubs, {world.Players.Count} players and {world.Staff.Count} members of staff;
            {over} clubs spend more than 105 % of their wage budget.

            """);
        return text.ToString();
    }

    /// <summary>
    /// The list must not be empty, or the first rating, the maximum and the average would throw.
    /// </summary>
    private static void AddRow(StringBuilder text, string name, List<Club> clubs)
    {
        // Best first, so fixed fractions of the count give the quarters: of 20 clubs, indexes 0,
        // 5, 10, 15 and 19.
        var ratings = clubs.Select(club => club.GetClubRating()).OrderDescending().ToList();
        var wages = clubs.ConvertAll(WageShare);
        // P0 multiplies by a hundred, so a share of 0.93 is written as 93 %.
        text.AppendLine(CultureInfo.InvariantCulture,
            $"| {name} | {ratings[0]} | {ratings[ratings.Count / 4]} | {ratings[ratings.Count / 2]} | {ratings[ratings.Count * 3 / 4]} | {ratings[^1]} | "
            + $"{clubs.Max(club => club.Fanbase) / 1000} to {clubs.Min(club => club.Fanbase) / 1000} | "
            + $"{ratings.Count(rating => rating <= BeginnersClub)} | {wages.Average():P0} | {wages.Max():P0} |");
    }

    /// <summary>
    /// The cast keeps the fraction, and makes a budget of zero give infinity instead of an
    /// exception.
    /// </summary>
    private static double WageShare(Club club) =>
        club._financeController.GetTotalWageBill(true) / (double)club._financeController.GetWeeklyWageBudget();
}
