namespace Pitchwright.Game;

/// <summary>The one sum that a pop-up is about, and below it what the budget holds.</summary>
internal sealed class SumInQuestion : Column
{
    private readonly Label _sum = new() { FontSize = Letter.Display, LineHeight = 1.25f, Weight = FontWeight.Bold, TextAlign = Align.Centre, Fit = true };
    private readonly Label _budget = new() { TextAlign = Align.Centre };

    public SumInQuestion(string term) => Children = [new Caption(term) { TextAlign = Align.Centre }, _sum, _budget];

    public void Show(int sum, string budgetSentence, int budget)
    {
        _sum.Text = Utils.GetFormattedCurrency(sum);
        _budget.Text = Utils.StringFormat(budgetSentence, Utils.GetFormattedCurrency(budget));
        _budget.Colour = sum > budget ? Theme.Bad : Theme.Quiet;
    }
}
