/*
 * Provides the scene that the panel, pop-up and picture tests open on a stage. KitScene puts three
 * SamplePanels into one navigation group and adds the shared pop-up groups behind it. SamplePanel
 * builds an ordinary screen, counts how often it is shown and can be told to fail, so that tests
 * can follow what the panel code did with it.
 */
namespace Pitchwright.Game.Tests;

/// <summary>A small scene of panels for tests: three screens and the pop-ups that every scene has.</summary>
internal sealed class KitScene : PanelScene
{
    public SamplePanel Home { get; } = new() { Name = "Home", m_startActive = true };

    public SamplePanel Squad { get; } = new() { Name = "Squad" };

    public SamplePanel Report { get; } = new() { Name = "Report" };

    /// <summary>
    /// The order matters: tests take the screens as group 0, treat the groups after it as pop-ups,
    /// and expect Home to be the first SamplePanel found.
    /// </summary>
    protected override IEnumerable<PanelGroup> MakeGroups() =>
        [new("MainNav") { m_playTransitionSound = true, m_panels = [Home, Squad, Report] }, .. SharedPopUps.Groups()];
}

/// <summary>A screen with everything that screens are made of.</summary>
internal sealed class SamplePanel : BasePanel
{
    public int Shown { get; private set; }

    /// <summary>
    /// Set by Build, so it is null until the panel has been built.
    /// </summary>
    public PushButton Next { get; private set; } = null!;

    /// <summary>Fails when it is opened.</summary>
    public bool Breaks { get; set; }

    protected override void OnShow()
    {
        // Counted before the possible throw, so an opening that fails is counted too.
        Shown++;
        if (Breaks)
            throw new InvalidOperationException("Broken on purpose.");
    }

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar
            {
                // The name is read once, while building, so a panel needs its Name before then.
                TitleText = Name,
                Subtitle = "24 players · 1 injured",
                Back = GoToLastPanel,
                Aside = [new PushButton { Text = "Report", Icon = Icons.Chart }],
            },
            new Tabs { Terms = ["1st Team Squad", "Academy", "Transfers"] },
            new Card
            {
                Grow = 1,
                Title = "Fixtures",
                Aside = "4 unread",
                Children = [new Label { Text = "Anything can stand here." }],
            },
            new Row
            {
                Gap = Space.Row,
                Justify = Align.End,
                Children =
                [
                    new PushButton { Text = "Sack him", Kind = ButtonKind.Danger },
                    new PushButton { Text = "Turn it down", Kind = ButtonKind.Quiet },
                    new PushButton { Text = "Ask for more" },
                    new PushButton { Text = "Not now", Enabled = false },
                    Next = new PushButton { Text = "Accept £8.4M", Kind = ButtonKind.Filled, Icon = Icons.Check },
                ],
            },
        ],
    };
}
