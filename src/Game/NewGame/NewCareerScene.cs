/*
 * Puts the panels of a new career into one group, starting with NewGame_Panel, and adds the
 * interview and the shared pop-ups in groups of their own. Surround lays the line of steps below
 * the screens. When a twin of the scene is made, it receives the present welcome panel, so that
 * its own can take over what was entered.
 */
namespace Pitchwright.Game;

/// <summary>From a name to a club: the steps of a new career, with a line below them that shows how far the user has come.</summary>
public sealed class NewCareerScene : PanelScene
{
    private const string StepsGroup = "Steps";

    /// <summary>
    /// Set only by MakeTwin; otherwise null, and the welcome starts blank.
    /// </summary>
    private NewGame_Panel? _welcomeBefore;

    protected override bool NeedsCareer => true;

    protected override IEnumerable<PanelGroup> MakeGroups() =>
    [
        new(StepsGroup)
        {
            m_playTransitionSound = true,
            m_panels =
            [
                new NewGame_Panel { m_startActive = true, Before = _welcomeBefore },
                new FirstFacePanel(),
                new GameIntro(),
                new CareerOptionsPanel(),
                new JobsScreen_Panel { ID = ScreenID.Jobs },
                new JobViewPanel(),
                new ClubCreation_Panel(),
                new OrientationSelectPanel(),
            ],
        },
        SharedPopUps.Alone(new InterviewPanel()),
        .. SharedPopUps.Groups(),
    ];

    protected override PanelScene MakeTwin() => new NewCareerScene { _welcomeBefore = Panels.Get<NewGame_Panel>() };

    protected override Element Surround(Element screens)
    {
        screens.Grow = 1;
        return new Column { Children = [screens, new CareerSteps(Panels, StepsGroup)] };
    }

    /// <summary>
    /// The pill can be clicked only if this scene has a screen for earning coins.
    /// </summary>
    protected internal override IEnumerable<Element> TitleBarEnd() =>
        [new CoinsPill { Clicked = Panels.Has(ScreenID.EarnCoins) ? () => Panels.Show(ScreenID.EarnCoins) : null }];
}
