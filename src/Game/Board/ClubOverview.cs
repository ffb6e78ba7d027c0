/*
 * Puts a club on one page: a banner with its kit, reputation and fans, and below it four cards for
 * board and squad, ground, money and staff. Show reads the club once and replaces everything on
 * the page, so it must be called again after the club changes. Each card comes from its own static
 * method, and these share the small row builders Sum, Rated, Level and Rule. Show reads Stage, so
 * the element has to be on one by then.
 */
namespace Pitchwright.Game;

/// <summary>All there is to know about a club on one page: who it is, its board, its ground, its money, its squad and its staff.</summary>
public sealed class ClubOverview : Column
{
    public ClubOverview() => Gap = Space.Card;

    /// <summary>Whether there is a table worth looking at: not between the seasons.</summary>
    public static bool IsTableInSeason => Today.Month is >= 10 or <= 4;

    /// <param name="offer">The job there, if he looks at the club for that: he sees what he would have to spend.</param>
    public void Show(Club club, JobOffer? offer = null)
    {
        // The order here is the order on the page, read row by row.
        Card[] cards = [Board(club), Ground(club), Money(club, offer), People(club)];
        var kit = new KitColorer { Size = new(80) };
        kit.SetKit(club);
        // Chunk deals the four cards into rows: two rows of two in portrait, otherwise one row of
        // four.
        Children =
        [
            new ClubBanner(club, Number(ScriptTerms.Reputation, $"{club.GetReputation()}"),
                Number(ScriptTerms.Club_Fanbase, NumberText.Whole(club.Fanbase)), kit)
            {
                Height = Stage!.IsPortrait ? 130 : 100,
                Corners = Corner.Card,
            },
            .. cards.Chunk(Stage.IsPortrait ? 2 : 4).Select(some => new Row { Grow = 1, Gap = Space.Card, Children = some }),
        ];
    }

    private static Column Number(string term, string value) => new()
    {
        Firm = true,
        Align = Align.End,
        Padding = (Space.Row, 0),
        Children = [new Label { Text = value, FontSize = Letter.Title, Weight = FontWeight.Bold }, new Caption(term)],
    };

    /// <summary>
    /// Rows are spread by Justify and not by a gap, so cards with different numbers of rows can
    /// fill the same height.
    /// </summary>
    private static Card Page(string title, params IReadOnlyList<Element> rows) => new()
    {
        Title = title,
        Grow = 1,
        Gap = 0,
        Justify = Align.Fill,
        Children = rows,
    };

    private static Element Rule() => new() { Height = 1, Background = Theme.Edge };

    /// <summary>
    /// Red marks amounts below zero only; zero is shown as plain text.
    /// </summary>
    private static FactRow Sum(string term, int amount) => new(term, MoneyLabel.Short(amount)) { ValueColour = amount < 0 ? Theme.Bad : Theme.Text };

    private static FactRow Rated(string term, int rating) => new(term, $"{rating}") { ValueColour = Shades.OfRating(rating) };

    /// <summary>
    /// A club without a league place is shown in the quiet colour before its target is looked at,
    /// so it is never painted as failing. A missing under-23 squad counts as 0. A contract counts
    /// as expiring with fewer than 12 months left: 11 counts, 12 does not.
    /// </summary>
    private static Card Board(Club club)
    {
        var squad = club._squadController;
        return Page(ScriptTerms.OverviewBoardAndSquad,
            new FactRow(ScriptTerms.Expectations, club.GetExpectedFinishAsString()),
            new FactRow(ScriptTerms.League_Position, club.GetCurrentPositionString())
            {
                ValueColour = !club.HasLeaguePlace ? Theme.Quiet : club.IsOnLeagueTarget ? Theme.Good : Theme.Bad,
            },
            new FactRow(ScriptTerms.Board_Style, club.GetBoardStyleString()),
            new FactRow(ScriptTerms.Playing_Style, Utils.GetPlayingStyleString(club.PlayingStyle)),
            Rule(),
            Rated(ScriptTerms.Squad_Rating, club.GetClubRating()),
            Rated(ScriptTerms.Staff_Rating, club.GetStaffRating()),
            new FactRow(ScriptTerms.Squad_Size, $"{squad.GetPlayerCount()}"),
            new FactRow(ScriptTerms.U23_Players, $"{squad.GetU23Squad()?.Count ?? 0}"),
            new FactRow(ScriptTerms.Players_Contracts_Expiring, $"{squad.GetPlayers().Count(player => player.GetRemainingContractMonths() < 12)}"));
    }

    private static Card Ground(Club club)
    {
        // This maximum serves the five facilities below; the stadium has one of its own, so its
        // bar may have another number of steps.
        var most = Club.GetMaxFacilityTier();
        return Page(ScriptTerms.Stadium,
            new Column
            {
                Children =
                [
                    new Label { Text = club.GetGroundName(), FontSize = Letter.Lead, Weight = FontWeight.Bold },
                    new Label { Text = Utils.StringFormat(ScriptLocalization.Capacity, club.GetCapacity(true)), Colour = Theme.Quiet },
                ],
            },
            Level(ScriptTerms.Stadium, club.GetStadiumTier(), Club.GetMaxStadiumTier(), club.GetStadiumRatingString(false)),
            Level(ScriptTerms.Facilities, club.FacilitiesLevel, most, club.GetStadiumFacilitiesRatingString(false)),
            Level(ScriptTerms.Training_Ground, club.TrainingLevel, most, club.GetTrainingGroundRatingString(false)),
            Level(ScriptTerms.Youth_Academy, club.YouthLevel, most, club.GetAcademyRatingString(false)),
            Level(ScriptTerms.MedicalFacilities, club.MedicalLevel, most, club.GetMedicalFacilitiesRatingString(false)),
            Level(ScriptTerms.FitnessFacilities, club.FitnessLevel, most, club.GetFitnessFacilitiesRatingString(false)));
    }

    /// <summary>
    /// Draws one step for each possible level and lights those below the club's own: with level 3
    /// of 5, steps 0, 1 and 2 are lit, and 3 and 4 are not. Level 0 lights none, and a level above
    /// the maximum lights all without adding steps.
    /// </summary>
    private static Column Level(string term, int level, int most, string word) => new()
    {
        Children =
        [
            new FactRow(term, $"{word} · {level}"),
            new Row
            {
                Gap = 3,
                Height = 4,
                Children = [.. Enumerable.Range(0, most).Select(step => new Element
                {
                    Grow = 1,
                    Corners = 2,
                    Background = step < level ? Theme.Information : Theme.Edge,
                })],
            },
        ],
    };

    /// <summary>
    /// With a job offer, its transfer funds and wage budget stand in place of the club's; all other
    /// sums still come from the club's books. An offered 0 is shown as 0, since only null falls
    /// back.
    /// </summary>
    private static Card Money(Club club, JobOffer? offer)
    {
        var money = club._financeController;
        // Null for a club without players, which leaves the last row's value blank. Among equal
        // wages the first player found is taken.
        var best = club._squadController.GetPlayers().MaxBy(player => player.Wage);
        return Page(ScriptTerms.OverviewMoney,
            new FactRow(ScriptTerms.Financial_Health, money.GetFinancialHealthString() ?? ""),
            Sum(ScriptTerms.Bank_Balance, money.Balance),
            Sum(ScriptTerms.Profit_Loss, money.GetAnnualNet()),
            Sum(ScriptTerms.MoneyLeftForTransfers, offer?.TransferFunds ?? money.GetRemainingTransferBudget(true)),
            Rule(),
            Sum(ScriptTerms.Wage_Budget, offer?.WageBudget ?? money.GetWeeklyWageBudget()),
            Sum(ScriptTerms.Current_Wage_Bill, money.GetTotalWageBill(true)),
            Sum(ScriptTerms.Player_Wages, money.GetTotalPlayerWageBill(false)),
            Sum(ScriptTerms.Average_Wage, money.GetAveragePlayerWageBill()),
            new FactRow(ScriptTerms.Highest_Earner, best is null ? "" : $"({best.PlayerName}) {MoneyLabel.Short(best.Wage)}"));
    }

    private static Card People(Club club)
    {
        // The manager has a fuller line than the others. It is placed on the card even when the
        // post is vacant, only without a person shown in it.
        var manager = new PersonLine { Padding = 0 };
        if (club.GetStaffMember(StaffType.Manager) is { } holder)
            manager.Show(holder);
        // Goes through the role numbers from 1 up to the one before Max, leaving out 0 and Max
        // itself. OfType drops the nulls of vacant posts, so these take no row.
        var others = Enumerable.Range(1, (int)StaffType.Max - 1).Select(role => club.GetStaffMember((StaffType)role)).OfType<Staff>();
        return Page(ScriptTerms.Staff, [manager, .. others.Select(member => new Row
        {
            Gap = Space.Row,
            MinHeight = 24,
            Children =
            [
                new Label { Text = Utils.GetRoleString(member.Position) ?? "", Colour = Theme.Quiet, Grow = 1 },
                new Label { Text = member.Name, Weight = FontWeight.Medium },
            ],
        })]);
    }
}
