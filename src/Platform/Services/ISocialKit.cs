namespace Pitchwright.Platform;

/// <summary>A network's own kit, which has to be started and may cover the game with its dialogs. As it stands: not available.</summary>
public interface ISocialKit
{
    bool IsInitialised => false;

    /// <param name="done">Called when the attempt is over, whether or not it succeeded.</param>
    /// <param name="gameShown">Called with false when the kit covers the game, and with true when it uncovers it.</param>
    void Initialise(Action done, Action<bool> gameShown) => done();

    /// <summary>Tells the kit that the game runs, and answers whether it has heard.</summary>
    bool ReportActivation() => false;
}
