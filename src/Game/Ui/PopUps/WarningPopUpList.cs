using System.Runtime.CompilerServices;

namespace Pitchwright.Game;

/// <summary>The warnings of a career, shown one after another. They outlive the scenes.</summary>
public sealed class WarningPopUpList
{
    private static readonly ConditionalWeakTable<GameSession, WarningPopUpList> Lists = [];

    private readonly Queue<WarningEntry> _warnings = [];

    /// <summary>The list of the career that the running thread works on.</summary>
    public static WarningPopUpList Instance => Lists.GetOrCreateValue(GameSession.Current);

    public IReadOnlyCollection<WarningEntry> warnings => _warnings;

    public void NewWarning(string title, string message, int avatar, bool isPlayer, bool offerTierUpgrade, Player? player = null, Staff? staff = null)
    {
        _warnings.Enqueue(new WarningEntry(title, message, avatar, isPlayer, offerTierUpgrade, player, staff));
        ShowNextWarning();
    }

    /// <summary>Shows the oldest warning, unless one is shown already. They wait where the scene has no pop-up, or is about to end.</summary>
    public void ShowNextWarning()
    {
        if (_warnings.Count == 0 || !PanelScene.IsShown || Stage.Current.Scenes.IsChanging)
            return;
        if (PanelManager.Instance.GetWarningPopUp() is { IsBusy: false } popUp)
            popUp.ShowWarning(_warnings.Dequeue());
    }
}
