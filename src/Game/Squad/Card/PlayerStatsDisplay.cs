namespace Pitchwright.Game;

/// <summary>What a player has done this season.</summary>
public sealed class PlayerStatsDisplay : Card
{
    private readonly CardFigure _played = new(ScriptTerms.CardPlayed), _goals = new(ScriptTerms.Goals), _assists = new(ScriptTerms.Assists);
    private readonly CardFigure _starPlayer = new(ScriptTerms.StarPlayer), _passSuccess = new(), _fouls = new(ScriptTerms.Fouls);
    private readonly CardFigure _yellows = new(ScriptTerms.Yellows), _reds = new(ScriptTerms.Reds);

    public PlayerStatsDisplay()
    {
        (Title, Gap) = (ScriptTerms.This_Season, 6);
        _played.Grow = _passSuccess.Grow = 1.8f;
        Children =
        [
            new Row { Gap = Space.Row, Children = [_played, _goals, _assists, _starPlayer] },
            new Row { Gap = Space.Row, Children = [_passSuccess, _fouls, _yellows, _reds] },
        ];
    }

    public void SetPlayer(Player player)
    {
        var stats = player._seasonStats;
        var passes = stats._successfulPasses + stats._failedPasses;
        _played.Value = $"{stats._matchesPlayed} ({stats._subbedOn})";
        (_goals.Value, _assists.Value, _starPlayer.Value) = ($"{stats._goals}", $"{stats._assists}", $"{stats._starPlayer}");
        (_fouls.Value, _yellows.Value, _reds.Value) = ($"{stats._fouls}", $"{stats._yellowCards}", $"{stats._redCards}");
        _passSuccess.Value = passes == 0 ? ScriptLocalization.NotApplicable : NumberText.Percent((int)Math.Round(100.0 * stats._successfulPasses / passes));
        _passSuccess.Meaning = Utils.StringFormat(ScriptLocalization.CardPasses, stats._successfulPasses, passes);
    }
}
