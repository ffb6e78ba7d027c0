namespace Pitchwright.Simulation;

/// <summary>The way from the world to the user's screen. What only one subject asks of it stands in that subject's folder.</summary>
public partial interface IPanelManager
{
    Attention Attention { get; }

    void ShowWarning(string title, string message, int avatar = -1, bool isPlayer = false, bool offerTierUpgrade = false);

    /// <summary>Plays one of the game's effects by its number.</summary>
    void PlaySound(int sfx);

    void Show(ScreenID screen);

    /// <summary>Saves the game and tells the user so.</summary>
    void DoNotifiedSave();

    /// <summary>Says that the coins don't suffice and shows how to earn more.</summary>
    void ShowBuyCoinsPanel(bool notEnoughCoinsError);

    /// <summary>Asks the user at a happy moment what he thinks of the game.</summary>
    void ShowRatingPrompt();

    /// <summary>Goes to another scene by way of the loading scene.</summary>
    void LoadScene(SceneID scene);
}

public sealed partial class Recorder : IPanelManager
{
    public Attention Attention { get; set; } = Attention.Elsewhere;

    void IPanelManager.ShowWarning(string title, string message, int avatar, bool isPlayer, bool offerTierUpgrade) =>
        Heard("ShowWarning", title, message, avatar, isPlayer, offerTierUpgrade);

    void IPanelManager.PlaySound(int sfx) => Heard("PlaySound", sfx);

    void IPanelManager.Show(ScreenID screen) => Heard("Show", screen);

    void IPanelManager.DoNotifiedSave() => Heard("DoNotifiedSave");

    void IPanelManager.ShowBuyCoinsPanel(bool notEnoughCoinsError) => Heard("ShowBuyCoinsPanel", notEnoughCoinsError);

    void IPanelManager.ShowRatingPrompt() => Heard("ShowRatingPrompt");

    void IPanelManager.LoadScene(SceneID scene) => Heard("LoadScene", scene);
}
