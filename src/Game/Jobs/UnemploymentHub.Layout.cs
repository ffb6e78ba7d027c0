/*
 * Lays out the home of a user without a club: the job browser, a card about himself, a narrow
 * league table and the button that advances the days. Build arranges the same parts in two ways,
 * depending on whether the stage is upright. The other half of the class fills them, so Build must
 * have run before it shows anything.
 */
namespace Pitchwright.Game;

public sealed partial class UnemploymentHub
{
    /// <summary>
    /// The rank and name columns are narrower than a full table would want, since the league card
    /// is at most 304 wide on a wide stage. They hold no state of the panel, so they can be static.
    /// </summary>
    private static readonly TableColumn<LeagueEntry> NarrowRank =
        TableColumn.Number<LeagueEntry>("", 20, entry => entry.Rank, dash: true, colour: Theme.Quiet);

    /// <summary>
    /// The name takes the width that rank and points leave, starting from 110.
    /// </summary>
    private static readonly TableColumn<LeagueEntry> NarrowName =
        TableColumn.Of<LeagueEntry, ClubCell>(ScriptTerms.ColumnClub, 110, (cell, entry) => cell.Show(entry.Club, false), grow: 1);

    private readonly PersonLine _you = new() { Padding = 0, Clicked = () => Screens.Show(ScreenID.Profile) };
    private readonly MeterRow _rating = new(ScriptTerms.Rating, 50);
    private readonly FactRow _mailCount = new(ScriptTerms.JobsUnreadMail);
    private readonly Table<LeagueEntry> _table = new(NarrowRank, NarrowName, StandingColumns.Points) { Grow = 1, RowHeight = 30 };
    /// <summary>
    /// Its title is the league's name, which RefreshPanel sets along with the table's rows.
    /// </summary>
    private readonly Card _league = new() { Grow = 1, Padding = new(Space.Row, Space.Card, Space.Row, Space.Row) };
    private readonly AdvanceButton _advance = new();
    /// <summary>
    /// Made in Build, and null until then; JobsUpdated fills it.
    /// </summary>
    private JobBrowser _browser = null!;

    /// <summary>
    /// Upright, the user's card and the advance button stand beside the league in a row 196 high,
    /// with the browser below. Wide, the browser takes the left and the rest goes into a column of
    /// 304, with the league filling the height between the card and the button.
    /// </summary>
    protected override Element Build()
    {
        _league.Children = [_table];
        _browser = new JobBrowser { Grow = 1, ListWidth = 376, Head = [ListHead()] };
        // The interview button is toned down after the browser has made it.
        _browser.InterviewButton.Kind = ButtonKind.Plain;
        var you = new Card { Firm = true, Gap = 6, Children = [_you, _rating, _mailCount] };
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                new TitleBar { Title = ScriptTerms.OutOfWork },
                Stage!.IsPortrait
                    ? new Column
                    {
                        Grow = 1,
                        Gap = Space.Card,
                        Children =
                        [
                            new Row
                            {
                                Height = 196,
                                Gap = Space.Card,
                                Children = [new Column { Grow = 1, Gap = Space.Row, Children = [you, _advance] }, _league],
                            },
                            _browser,
                        ],
                    }
                    : new Row
                    {
                        Grow = 1,
                        Gap = Space.Card,
                        Children = [_browser, new Column { Width = 304, Gap = Space.Card, Children = [you, _league, _advance] }],
                    },
            ],
        };
    }

    /// <summary>
    /// The search button leads to the full jobs screen, where the user can also open other leagues;
    /// this list only has the vacancies and a few clubs out of reach.
    /// </summary>
    private static Row ListHead() => new()
    {
        Firm = true,
        Align = Align.Centre,
        Padding = new(Space.Row, 0, 0, 0),
        Children =
        [
            new Caption(ScriptTerms.Available_Jobs) { Grow = 1 },
            new PushButton
            {
                Term = ScriptTerms.JobsLookFurther,
                Icon = Icons.Search,
                Kind = ButtonKind.Quiet,
                Height = 34,
                Clicked = () => Screens.Show(ScreenID.Jobs),
            },
        ],
    };
}
