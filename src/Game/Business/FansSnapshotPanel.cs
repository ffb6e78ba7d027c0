/*
 * Shows two confidence meters and refreshes them when the tile is enabled, when the date changes
 * and when the club's finances are updated.
 */
namespace Pitchwright.Game;

/// <summary>The home screen's tile for what the fans think of the user and of the manager. It leads to the match day's money.</summary>
public sealed class FansSnapshotPanel : ClickArea
{
    private readonly MeterRow _chairmanConfidence = new(ScriptTerms.You);
    private readonly MeterRow _managerConfidence = new(ScriptTerms.Manager);

    public FansSnapshotPanel()
    {
        Corners = Corner.Card;
        Children = [new Card { Title = ScriptTerms.Fan_Confidence, Children = [_chairmanConfidence, _managerConfidence] }];
    }

    public static int GetFansConfidenceInYou() => (int)User.FansConfidenceInYou;

    public static int GetFansConfidenceInManager() => (int)User.FansConfidenceInManager;

    public void RefreshPanel()
    {
        // Set at each refresh and not once, so that the tile follows the books of the club the
        // user has now.
        Listen(MyClub?._financeController.FinancesUpdated, RefreshPanel);
        // Without a club the tile has no click action.
        Clicked = MyClub is null ? null : () => Screens.Show(ScreenID.MatchDayIncome);
        Show(_chairmanConfidence, GetFansConfidenceInYou());
        Show(_managerConfidence, GetFansConfidenceInManager());
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Listen(DateManager.Instance.DateChanged, RefreshPanel);
        RefreshPanel();
    }

    /// <summary>
    /// The meter's bar takes a fraction: a confidence of 60 fills 0.6.
    /// </summary>
    private static void Show(MeterRow row, int confidence) => row.Show(confidence, confidence / 100f, MoneyShades.OfConfidence(confidence));
}
