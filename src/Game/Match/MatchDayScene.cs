/*
 * Builds the panels of a match day around one fixture and one match panel. The match panel is
 * handed to the panels that need it for changes, breaks and the summary, so they all act on the
 * same match. The sound element is shared as well: the match panel plays through it, while
 * Surround places it in the scene.
 */
namespace Pitchwright.Game;

/// <summary>The user's match, from the team sheet to the final whistle.</summary>
public sealed class MatchDayScene : PanelScene
{
    private readonly MatchSFX _sounds = new();

    protected override bool NeedsCareer => true;

    protected override IEnumerable<PanelGroup> MakeGroups()
    {
        // This check must come first, as MatchKits.Today below relies on today's fixture being
        // there. A missing or played fixture, or one without the user's club, sends him back to
        // the hub with no panels built.
        if (GameController.Instance?._todaysFixture is not { _played: false } fixture || !fixture.Involves(MyClub))
        {
            Log.Error("No valid fixture for today");
            Stage!.Scenes.Load((int)SceneID.Hub);
            return [];
        }

        var viewer = new HighlightViewer();
        viewer.Prepare(MatchKits.Today.Home, MatchKits.Today.Away);
        var match = new ActiveMatch_Panel(fixture, viewer, _sounds);
        // Made ahead of the list because the fixtures panel before it needs its BringIn as the
        // next step.
        var homePreview = new SquadPreviewPanel { Role = SquadPreviewPanel.Home };
        return
        [
            new("Match")
            {
                m_panels =
                [
                    new TeamSelection_Panel(fixture) { m_startActive = true },
                    new TodaysFixturesPanel { Continue = homePreview.BringIn },
                    homePreview,
                    new SquadPreviewPanel { Role = SquadPreviewPanel.Away },
                    new MatchDayPrePressConference_Panel { Ended = match.BringIn },
                    match,
                    new MatchChangesPanel(match),
                    new HalfTimePanel(fixture, match),
                    new EndMatchPanel(fixture) { m_allowBackOnEsc = false },
                    new EndGameStats_Panel(fixture),
                    new PostMatchSummary_Panel(fixture, match),
                ],
            },
            .. SharedPopUps.Groups(),
        ];
    }

    /// <summary>Whistle and crowd stand beside the screens, so that they sound on when one of them is left.</summary>
    protected override Element Surround(Element screens) => new() { Children = [_sounds, screens] };
}
