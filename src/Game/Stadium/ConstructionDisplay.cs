/*
 * Shows one building job as a heading with its percentage, a bar, the time left and a button to
 * speed it up. The constructor builds the rows once; UpdateStatus then refills them from the job
 * it is given. Nothing here follows the job by itself, so the figures stand still until
 * UpdateStatus is called again. A press on the button hands the job back to the stadium panel.
 */
namespace Pitchwright.Game;

/// <summary>How far a job has come, and the button that speeds it up. Without a job it takes no room.</summary>
public class ConstructionDisplay : Column
{
    /// <summary>
    /// The limit itself still counts as days: 28 is shown in days, 29 in weeks.
    /// </summary>
    private const int MostDaysShown = 28;

    private readonly Stadium_Panel _stadium;
    private readonly Label _result = new() { Weight = FontWeight.Medium, Grow = 1, Fit = true, SmallestFontSize = 11 };
    private readonly Label _percentComplete = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, Colour = Theme.Middling, Firm = true };
    private readonly Bar _progressBar = new() { Height = 10, Corners = 5, Fill = Theme.Middling };
    private readonly AmountRow _remainingDuration = new();
    private readonly PushButton _expediteButton = new() { Icon = Icons.Fast, Kind = ButtonKind.Filled };

    public ConstructionDisplay(Stadium_Panel stadium)
    {
        (_stadium, Gap) = (stadium, Space.Row);
        var sign = new Image { Sprite = Icons.Construction, Size = new(20), Tint = Theme.Middling };
        var head = new Row { Gap = Space.Row, Align = Align.Centre, Children = [sign, _result, _percentComplete] };
        Children = [head, _progressBar, _remainingDuration, _expediteButton];
    }

    public void UpdateStatus(ConstructionJob? job)
    {
        Active = job is not null;
        if (job is null)
            return;
        var days = job.DaysToGo;
        if (days > MostDaysShown)
            _remainingDuration.Show(ScriptLocalization.RemainingDurationAmountWeeks, StadiumTexts.Weeks(days));
        else
            _remainingDuration.Show(ScriptLocalization.RemainingDurationAmountDays, days);
        _result.Text = StadiumTexts.Result(_stadium.Club, job._jobType, job._newLevel);
        _progressBar.Value = job.Progress;
        // The cast cuts off the fraction, so a progress of 0.999 reads 99 and not 100.
        _percentComplete.Text = NumberText.Percent((int)(job.Progress * 100));
        _expediteButton.Term = job._expedited ? ScriptTerms.BuildingExpedited : ScriptTerms.Expedite;
        _expediteButton.Enabled = !job._expedited;
        // Assigned anew at each update, so the button acts on the job now shown and not on an
        // earlier one.
        _expediteButton.Clicked = () => _stadium.OnExpedite(job);
    }
}
