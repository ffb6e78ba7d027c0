namespace Pitchwright.Game;

/// <summary>The pop-ups that every scene with a career has, lowest first: a warning may come while a name is being written.</summary>
public static class SharedPopUps
{
    public static IEnumerable<PanelGroup> Groups() =>
    [
        Alone(new TextEntryPopUp()),
        Alone(new SimpleQuestionPopUp()),
        Alone(new WarningsPopUp()),
        Alone(new YesNoPopUp()),
        Alone(new NotificationPopUp()),
    ];

    /// <summary>A pop-up in a group of its own, so that it closes no other.</summary>
    public static PanelGroup Alone(BasePanel panel) =>
        new(panel.Name.Contains("PopUp", StringComparison.OrdinalIgnoreCase) ? panel.Name : panel.Name + "PopUp") { m_playTransitionSound = true, m_panels = [panel] };
}
