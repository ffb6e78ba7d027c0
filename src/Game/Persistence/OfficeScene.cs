namespace Pitchwright.Game;

/// <summary>The hub in its plainest form: who the player is, where his career stands, and the way to saves and settings.</summary>
public sealed class OfficeScene(Careers careers) : PanelScene
{
    protected override bool NeedsCareer => true;

    protected override IEnumerable<PanelGroup> MakeGroups() =>
    [
        new("MainNav")
        {
            m_playTransitionSound = true,
            m_panels = [new Office_Panel { m_startActive = true }, new OptionsPanel(careers), new SettingsPanel(), new HelpPanel(careers.Store.Folder)],
        },
        .. SharedPopUps.Groups(),
    ];
}
