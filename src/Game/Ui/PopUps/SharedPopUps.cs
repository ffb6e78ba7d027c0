namespace Pitchwright.Game;

/// <summary>The pop-ups that every scene with a career has, lowest first: a warning may come while a name is being written.</summary>
public static class SharedPopUps
{
    public static IEnumerable<PanelGroup> Groups() =>
    [
        Alone("TextEntryPopUp", new TextEntryPopUp()),
        Alone("QuestionPopUp", new SimpleQuestionPopUp()),
        Alone("WarningPopUp", new WarningsPopUp()),
        Alone("NoticePopUp", new NotificationPopUp()),
    ];

    private static PanelGroup Alone(string id, BasePanel panel) => new(id) { m_playTransitionSound = true, m_panels = [panel] };
}
