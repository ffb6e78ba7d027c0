/*
 * Opens the screens and pop-ups that the rest of the game asks for. A call looks its panel up with
 * Get, which readies it through its group, and passes the result to Found, which logs a complaint
 * when there is none. Where a panel needs data first, the private Open fills it and then brings it
 * in, while Notify leaves the opening to the action it is given. Warnings go another way, through
 * WarningPopUpList, and so raise no complaint here.
 */
namespace Pitchwright.Game;

/// <summary>The screens and pop-ups that the whole game opens. One that the scene lacks is reported, and nothing happens.</summary>
public sealed partial class PanelManager
{
    /// <summary>Opens the panel of a class, as a button does: <c>Clicked = PanelManager.Open&lt;SettingsPanel&gt;</c>.</summary>
    public static void Open<T>() where T : BasePanel => Found(Instance.Get<T>(), typeof(T).Name + " does not exist")?.BringIn();

    /// <summary>
    /// Get passes over a panel that isn't offered, so a screen that the scene has but doesn't offer
    /// is logged as missing too. Has tells whether it is there at all.
    /// </summary>
    public void Show(ScreenID screen) => Found(Get(screen), screen + " does not exist")?.BringIn();

    public void ShowWarning(string title, string message, int avatar = -1, bool isPlayer = false, bool offerTierUpgrade = false) =>
        WarningPopUpList.Instance.NewWarning(title, message, avatar, isPlayer, offerTierUpgrade);

    public void ShowWarning(string title, string message, int avatar, bool isPlayer, bool offerTierUpgrade, Player player) =>
        WarningPopUpList.Instance.NewWarning(title, message, avatar, isPlayer, offerTierUpgrade, player);

    /// <summary>
    /// The staff argument is named because the sixth place belongs to the player.
    /// </summary>
    public void ShowWarning(string title, string message, int avatar, bool isPlayer, bool offerTierUpgrade, Staff staff) =>
        WarningPopUpList.Instance.NewWarning(title, message, avatar, isPlayer, offerTierUpgrade, staff: staff);

    public void Ask(Question question) => Found(Get<YesNoPopUp>(), "Question popup does not exist")?.Ask(question);

    public void ShowAvatarEditorPopUp() => EditFace(editor => editor.EditUser());

    public void ShowAvatarEditorPopUp(Player player) => EditFace(editor => editor.EditPlayer(player));

    public void ShowAvatarEditorPopUp(Staff staff) => EditFace(editor => editor.EditStaff(staff));

    public void ShowTextEntryPopUp(bool surname) => OpenTextEntry(entry => entry.SetUserName(surname));

    public void ShowTextEntryPopUp(Club editClub, bool mainName) => OpenTextEntry(entry => entry.SetClub(editClub, mainName));

    public void ShowTextEntryPopUp(Player editPlayer) => OpenTextEntry(entry => entry.SetPlayer(editPlayer));

    public void ShowTextEntryPopUp(Staff editStaff) => OpenTextEntry(entry => entry.SetPlayer(editStaff));

    public void ShowTextEntryPopUp(string competitionID) => OpenTextEntry(entry => entry.SetCompetition(competitionID));

    public void ShowSimpleQuestionPopUp(SimpleQuestionPopUp.SimpleQuestions question) =>
        Open<SimpleQuestionPopUp>("Simple Question popup does not exist", popUp => popUp.SetQuestion(question));

    /// <summary>
    /// A missing pop-up isn't logged here; the caller gets null and has to deal with it.
    /// </summary>
    public WarningsPopUp? GetWarningPopUp() => Get<WarningsPopUp>();

    public void DoNotifiedSave() => Notify(notice => notice.DoNotificationSave());

    public void ShowProcessingMessage() => Notify(notice => notice.ShowProcessingMessage());

    public void ShowImportingMessage() => Notify(notice => notice.ShowImportingMessage());

    public void ShowExportingMessage() => Notify(notice => notice.ShowExportingMessage());

    public void DismissProcessingMessage() => Notify(notice => notice.DismissProcessingMessage());

    /// <summary>Closes the notice of some work, and says in its place how that has ended.</summary>
    public void EndProcessing(string title, string message) => Notify(notice =>
    {
        // One pop-up serves both notices, so the dismissal comes before BringIn; after it, it
        // would be aimed at the result just opened.
        notice.DismissProcessingMessage();
        notice.SetMessageText(title, message);
        notice.BringIn();
    });

    public void ShowKitEditor(Club club) => Open<KitEditor>("Kit editor popup does not exist", editor => editor.SetEditClub(club));

    /// <summary>
    /// Without arguments this is the static Open, which works on Instance, the manager of the scene
    /// that is shown.
    /// </summary>
    public void GoToLoginPanel() => Open<LoginPanel>();

    void IPanelManager.PlaySound(int sfx) => SoundManager.m_instance?.PlaySoundEffect((SFX)sfx, loop: false, pauseable: false);

    void IPanelManager.ShowRatingPrompt() => Stage!.Services.Rating.Show();

    /// <summary>From here on nobody speaks in this scene: what is due waits for the next.</summary>
    void IPanelManager.LoadScene(SceneID scene)
    {
        // Without this flag Attention contains Elsewhere, so LetNextSpeak shows nothing until
        // OnStarted sets it again.
        _isAudience = false;
        LoadingScene.Load(scene);
    }

    /// <summary>
    /// Hands the panel back unchanged, so that callers can go on with ?. or a pattern.
    /// </summary>
    private static T? Found<T>(T? panel, string complaint) where T : class
    {
        if (panel is null)
            Log.Error(complaint);
        return panel;
    }

    /// <summary>Prepares a panel, then opens it.</summary>
    private void Open<T>(string complaint, Action<T> prepare) where T : class
    {
        if (Found(Get<T>(), complaint) is not { } panel)
            return;
        // Get yields nothing but panels, so the cast below holds even when T is an interface. If
        // prepare throws, the panel stays closed.
        prepare(panel);
        ((BasePanel)(object)panel).BringIn();
    }

    private void EditFace(Action<CreateAvatar_Panel> prepare) => Open("Avatar editor popup does not exist", prepare);

    private void OpenTextEntry(Action<TextEntryPopUp> prepare) => Open("TextEntry popup does not exist", prepare);

    private void Notify(Action<NotificationPopUp> tell)
    {
        if (Found(Get<NotificationPopUp>(), "Notification Pop Up does not exist") is { } notice)
            tell(notice);
    }
}
