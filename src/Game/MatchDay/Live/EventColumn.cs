namespace Pitchwright.Game;

/// <summary>One side's goals, cards and substitutions in their order. It keeps the newest in sight.</summary>
public sealed class EventColumn : Card
{
    private readonly Column _entries = new();
    private readonly ScrollView _window;
    private readonly TermLabel _nothing = new(ScriptTerms.MatchDayNothingYet) { Colour = Theme.Faint, Wrap = true };
    private int _shown;

    public EventColumn(Club club)
    {
        TitleText = club.ClubName;
        Children = [_nothing, _window = new ScrollView { Grow = 1, Content = _entries }];
    }

    public void Append(Element entry)
    {
        _nothing.Active = false;
        _entries.Add(entry);
    }

    protected override void OnLateFrame()
    {
        var shown = _entries.Children.Count(entry => entry.Active);
        if (shown == _shown)
            return;
        _shown = shown;
        _window.Position = Vector2.UnitY;
    }
}
