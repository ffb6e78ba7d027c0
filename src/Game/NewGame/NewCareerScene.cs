namespace Pitchwright.Game;

/// <summary>From a name to a club: the steps of a new career, with a line below them that shows how far the player has come.</summary>
public sealed class NewCareerScene : PanelScene
{
    private const string StepsGroup = "Steps";

    protected override bool NeedsCareer => true;

    protected override IEnumerable<PanelGroup> MakeGroups() =>
    [
        new(StepsGroup)
        {
            m_playTransitionSound = true,
            m_panels =
            [
                new NewGame_Panel { m_startActive = true },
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

    protected override Element Surround(Element screens)
    {
        screens.Grow = 1;
        return new Column { Children = [screens, new CareerSteps(Panels, StepsGroup)] };
    }

    protected internal override IEnumerable<Element> TitleBarEnd() =>
        [new CoinsPill { Clicked = Panels.Has(ScreenID.EarnCoins) ? () => Panels.Show(ScreenID.EarnCoins) : null }];
}
