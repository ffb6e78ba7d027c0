namespace Pitchwright.Game;

/// <summary>The evening after the user's match.</summary>
public sealed class PostMatchScene : PanelScene
{
    protected override bool NeedsCareer => true;

    protected override IEnumerable<PanelGroup> MakeGroups()
    {
        if (GameController.Instance?._todaysFixture is { _played: true } fixture)
        {
            var results = new PMResults_Panel(fixture) { m_startActive = true };
            return [new("Results") { m_panels = [results, new PMPressConference_Panel { Ended = results.LoadScene }] }, .. SharedPopUps.Groups()];
        }
        Log.Error("No valid fixture for today");
        Stage!.Scenes.Load((int)SceneID.Hub);
        return [];
    }
}
