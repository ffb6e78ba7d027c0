namespace Pitchwright.Game;

/// <summary>The quiet strip under a screen along which the latest moves or today's results pass.</summary>
public sealed class NewsBar : Element
{
    private readonly Ticker _ticker = new() { Grow = 1 };

    public NewsBar() => (Height, Background) = (34, Theme.Ink);

    public enum NewsType { transfers, results }

    public NewsType newsType { get; init; }

    /// <summary>The items that are passing now, from left to right.</summary>
    public IEnumerable<string> Passing => _ticker.Passing;

    /// <summary>Looks for news again. What is on its way goes on.</summary>
    public void Startup() =>
        _ticker.Show(newsType == NewsType.results ? () => NewsItems.Results(GameController.Instance?._todaysFixture) : NewsItems.Transfers);

    protected override Element Build() => new Column
    {
        Children =
        [
            new Element { Height = 1, Background = Theme.Edge },
            new Row
            {
                Grow = 1,
                Gap = Space.Page,
                Padding = new(Space.Page, 0, 0, 0),
                Children =
                [
                    new TermLabel(newsType == NewsType.results ? ScriptTerms.RESULTS : ScriptTerms.Transfers) { Weight = FontWeight.Bold, Firm = true },
                    _ticker,
                ],
            },
        ],
    };

    protected override void OnEnabled()
    {
        if (!GameSession.IsOpen)
            return;
        _ticker.WhenEmpty = newsType == NewsType.results ? ScriptTerms.NewsBarNoResults : ScriptTerms.NewsBarQuiet;
        Listen(DateManager.Instance.DateChanged, Startup);
        Listen(GameController.Instance?.AdvanceFinished, Startup);
        Listen(TransferMarket.Instance.DealsChanged, Startup);
        Startup();
    }
}
