namespace Pitchwright.Game;

/// <summary>The form for a filter of players: the market's asks for age and rating, the shortlist's for who found him.</summary>
internal sealed class PlayerChoices(bool forShortlist)
{
    private readonly Choice<PlayingPosition> _position = new(ScriptTerms.Position, FilterOptions.Positions);
    private readonly Choice<(int Min, int Max)> _age = new(ScriptTerms.Age, FilterOptions.Ages);
    private readonly Choice<PlayerFilterStatus> _status = new(ScriptTerms.Status, FilterOptions.Statuses);
    private readonly Choice<(int Min, int Max)> _rating = new(ScriptTerms.Rating, FilterOptions.PlayerRatings);
    private readonly Choice<PlayStyle> _style = new(ScriptTerms.Playing_Style, FilterOptions.Styles);
    private readonly Choice<bool> _interested =
        new(ScriptTerms.Interested_Only, forShortlist ? FilterOptions.ShortlistInterests : FilterOptions.Interests);
    private readonly Choice<int> _order = new(ScriptTerms.Sort_By, FilterOptions.Orders);
    private readonly Choice<int> _finder = new(ScriptTerms.Shortlisted_By, FilterOptions.Finders);

    public IReadOnlyList<Choice> Shown => forShortlist
        ? [_position, _status, _style, _interested, _finder, _order]
        : [_position, _age, _status, _rating, _style, _interested, _order];

    /// <summary>A question that isn't shown keeps its first answer, which lets everybody pass.</summary>
    public PlayerFilter GetFilter() => new()
    {
        _playingPosition = _position.Value,
        _status = _status.Value,
        _playStyle = _style.Value,
        _minAge = _age.Value.Min,
        _maxAge = _age.Value.Max,
        _minRating = _rating.Value.Min,
        _maxRating = _rating.Value.Max,
        _interested = _interested.Value,
        sortOrder = _order.Value,
        shortlistedBy = _finder.Value,
    };

    /// <summary>Back to the first answers.</summary>
    public void Clear()
    {
        foreach (var choice in Shown)
            choice.List.SetQuietly(0);
    }
}
