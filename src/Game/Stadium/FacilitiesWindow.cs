/*
 * Adds two rows to the common building card: what a visitor spends at today's facilities level and
 * what is expected at the next one. Both go through SpentAt, so they differ in nothing but the
 * level.
 */
namespace Pitchwright.Game;

/// <summary>The card of the stadium's facilities, with what each visitor spends there.</summary>
public sealed class FacilitiesWindow(Stadium_Panel parentPanel) : BuildingWindow(parentPanel, ConstructionType.facilities, ScriptTerms.Facilities, Icons.Ticket)
{
    private readonly AmountRow _currentRphText = new();
    private readonly AmountRow _newRphText = new();

    protected override IEnumerable<Element> OwnRows => [_currentRphText, _newRphText];

    public override void UpdateStatus()
    {
        base.UpdateStatus();
        _currentRphText.Show(ScriptLocalization.CurrentAverageRevPerHeadAmount, SpentAt(Club.FacilitiesLevel));
        // Without an allowed next level there is no estimate, and the row is given null.
        _newRphText.Show(ScriptLocalization.EstimatedNewRevPerHeadAmount, Next.IsAllowed ? SpentAt(Next.Level) : null);
    }

    private string SpentAt(int level) => Utils.GetFormattedPriceCurrency(Club.GetMatchdayRevenuePerHead(level));
}
