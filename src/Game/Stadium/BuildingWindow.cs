namespace Pitchwright.Game;

/// <summary>The card of one of the five smaller areas: its level and what the next one takes, or the work on it.</summary>
public abstract partial class BuildingWindow(Stadium_Panel parentPanel, ConstructionType type, string title, Sprite icon) : StadiumWindow(parentPanel)
{
    protected ConstructionOrder Next => ConstructionOrder.Next(Club, type);

    public override void UpdateStatus()
    {
        var (order, job, level) = (Next, Owner.JobOf(type), Club.GetLevel(type));
        _card.Show(Localization.Text(title), level, type);
        _progressBar.SetProgress(Math.Min(level, _progressBar.Segments), order.IsAllowed || job is not null ? Math.Min(order.Level, _progressBar.Segments) : 0);
        _constructionDisplay.UpdateStatus(job);
        _regularDisplay.Active = job is null;

        _refusal.Text = StadiumTexts.Refusal(order);
        _refusal.Active = !order.IsAllowed;
        _costText.Active = _durationText.Active = _upgradeButton.Enabled = _previewButton.Enabled = order.IsAllowed;
        _costText.Show(ScriptLocalization.UpgradeCostAmount, Utils.GetFormattedCurrency(order.Cost));
        _durationText.Show(ScriptLocalization.ConstructionDurationAmountWeeks, StadiumTexts.Weeks(order.Days));
        _previewButton.Term = Owner.Grounds.IsPreviewActive ? ScriptTerms.HIDEPREVIEW : ScriptTerms.PREVIEW_UPGRADE;
    }

    private void UpgradePressed() => Owner.OnUpgrade(Next);

    private void PreviewPressed()
    {
        Owner.PreviewNextRank();
        UpdateStatus();
    }
}
