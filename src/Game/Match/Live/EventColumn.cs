namespace Pitchwright.Game;

/// <summary>One side's goals, cards and substitutions in their order. It keeps the newest in sight, and below them who plays best.</summary>
public sealed class EventColumn : Card
{
    private readonly Column _entries = new();
    private readonly ScrollView _window;
    private readonly TermLabel _nothing = new(ScriptTerms.MatchDayNothingYet) { Colour = Theme.Faint, Wrap = true };
    private readonly PersonLine _best = new();
    private readonly RatingChip _bestMark = new();
    private readonly Column _foot = new() { Firm = true, Gap = Space.Tight, Active = false };
    private readonly SquadController _squad;
    private Player? _bestPlayer;
    private int _shown;

    public EventColumn(Club club)
    {
        (TitleText, _squad) = (club.ClubName, club._squadController);
        Children = [_nothing, _window = new ScrollView { Grow = 1, Content = _entries }, _foot];
        (_best.Aside, _foot.Children) = ([_bestMark], [new Caption(ScriptTerms.MatchDayBestSoFar), _best]);
    }

    /// <summary>Equal marks are told apart as for the star player, whom the next screen names.</summary>
    public void ShowBest(MatchSquad side)
    {
        if (side._activePlayers.OfType<Player>().MaxBy(player => (player.Mark(), _squad.GetPlayerExtraMatchPoints(player))) is not { } best)
            return;
        if (best != _bestPlayer)
            _best.Show(_bestPlayer = best, "", MatchKits.LookOf(best));
        (_foot.Active, _bestMark.MatchRating) = (true, best.Mark());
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
