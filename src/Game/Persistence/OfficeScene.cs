namespace Pitchwright.Game;

/// <summary>The hub in its plainest form: who the player is, where his career stands, and the way to saves and settings.</summary>
public sealed class OfficeScene(Careers careers) : PanelScene
{
    private readonly SettingsPanel _settings = new();
    private readonly OptionsPanel _options = new(careers);
    private readonly HelpPanel _help = new(careers.Store.Folder);

    protected override bool NeedsCareer => true;

    protected override IEnumerable<PanelGroup> MakeGroups() =>
    [
        new("MainNav")
        {
            m_playTransitionSound = true,
            m_panels =
            [
                new Office_Panel
                {
                    m_startActive = true,
                    OptionsChosen = _options.BringIn,
                    SettingsChosen = _settings.BringIn,
                    HelpChosen = _help.BringIn,
                },
                _options,
                _settings,
                _help,
            ],
        },
        .. SharedPopUps.Groups(),
    ];
}
