namespace Pitchwright.Game;

/// <summary>A goal, across whichever view is open: the scorer on his side's colour, and the new score.</summary>
public sealed class GoalBanner : Row
{
    private const float Seconds = 1.7f;
    private const float Entrance = 0.22f;

    private readonly Avatar _scorer = new() { Shoulders = true, Size = new(188, 200), AlignSelf = Align.End };
    private readonly Label _name = new() { FontSize = 24, Weight = FontWeight.Bold, Fit = true };
    private readonly Label _score = new() { FontSize = Letter.Display, Weight = FontWeight.Black, Firm = true };
    private float _time;

    public GoalBanner()
    {
        (Place, Height, Active) = (new(new(0, 0.5f), new(1, 0.5f), new(0.5f)), 210, false);
        (Gap, Padding, Align, Corners) = (Space.Page, new(Space.Page, 0, 36, 0), Align.Centre, Corner.Card);
        Border = Colour.White.WithAlpha(0.4f);
        var goal = new TermLabel(ScriptTerms.Goal) { Capitals = true, FontSize = 84, LineHeight = 1.1f, Weight = FontWeight.Black, Fit = true };
        Children = [_scorer, new Column { Grow = 1, Children = [goal, _name] }, _score];
    }

    public void Show(Player scorer, bool home, string score)
    {
        _scorer.Show(scorer, MatchKits.LookOf(scorer));
        (_name.Text, _score.Text) = (scorer.PlayerName, score);
        Background = Fill.Across(Colour.Lerp(MatchKits.ShadeOf(home), Theme.Ink, 0.6f), MatchKits.ShadeOf(home));
        (_time, Scale, Active) = (0, new(1, 0), Parent!.IsLive);
    }

    protected override void OnFrame()
    {
        _time += Stage!.Clock.Delta;
        var open = Math.Clamp(Math.Min(_time, Seconds - _time) / Entrance, 0, 1);
        (Scale, Active) = (new(1, 1 - MathF.Pow(1 - open, 3)), _time < Seconds);
    }

    protected override void OnDisabled() => _time = Seconds;
}
