namespace Pitchwright.Game;

/// <summary>How far the board trusts the user and the manager.</summary>
public sealed class BoardSnapshotPanel : HomeTile
{
    private readonly MeterRow _you = new(ScriptTerms.You);
    private readonly MeterRow _manager = new(ScriptTerms.Manager);

    public BoardSnapshotPanel()
    {
        Card.Title = ScriptTerms.Board_Confidence;
        Card.Children = [_you, _manager];
    }

    public static int GetBoardConfidenceInYou() => (int)User.BoardConfidenceInYou;

    public static int GetBoardConfidenceInManager() => (int)User.BoardConfidenceInManager;

    public void RefreshPanel()
    {
        _you.Term = UsersRole.Pick(ScriptTerms.You, ScriptTerms.TrustAsDirector);
        _manager.Term = UsersRole.Pick(ScriptTerms.Manager, ScriptTerms.TrustAsManager);
        Show(_you, GetBoardConfidenceInYou());
        Show(_manager, GetBoardConfidenceInManager());
    }

    private static void Show(MeterRow row, int confidence) => row.Show(confidence, confidence / 100f, MoneyShades.OfConfidence(confidence));
}
