/*
 * Shows the fans' confidence in the user and in the manager as two meters on a home tile. The
 * constructor only puts the rows on the card; RefreshPanel reads both figures from User and fills
 * them, so it has to be called again whenever those figures or the user's role change.
 */
namespace Pitchwright.Game;

/// <summary>The home screen's tile for what the fans think of the user and of the manager.</summary>
public sealed class FansSnapshotPanel : HomeTile
{
    private readonly MeterRow _chairmanConfidence = new(ScriptTerms.You);
    private readonly MeterRow _managerConfidence = new(ScriptTerms.Manager);

    public FansSnapshotPanel()
    {
        Card.Title = ScriptTerms.Fan_Confidence;
        Card.Children = [_chairmanConfidence, _managerConfidence];
    }

    public static int GetFansConfidenceInYou() => (int)User.FansConfidenceInYou;

    public static int GetFansConfidenceInManager() => (int)User.FansConfidenceInManager;

    public void RefreshPanel()
    {
        _chairmanConfidence.Term = UsersRole.Pick(ScriptTerms.You, ScriptTerms.TrustAsDirector);
        _managerConfidence.Term = UsersRole.Pick(ScriptTerms.Manager, ScriptTerms.TrustAsManager);
        Show(_chairmanConfidence, GetFansConfidenceInYou());
        Show(_managerConfidence, GetFansConfidenceInManager());
    }

    /// <summary>
    /// The row gets the number and the same number as a share of 100, so 65 fills 0.65 of the
    /// meter.
    /// </summary>
    private static void Show(MeterRow row, int confidence) => row.Show(confidence, confidence / 100f, MoneyShades.OfConfidence(confidence));
}
