namespace Pitchwright.Game;

/// <summary>The figures of the player who was clicked last.</summary>
public sealed class PlayerInfoView : Card
{
    private static readonly (string Term, Func<Player, float> Value)[] Figures =
    [
        (ScriptTerms.GK, player => player.GetGoalkeeping(false)),
        (ScriptTerms.Defence, player => player.GetDefense(false)),
        (ScriptTerms.Midfield, player => player.GetPossession(false)),
        (ScriptTerms.Attack, player => player.GetAttacking(false)),
        (ScriptTerms.Finishing, player => player.GetFinishing(false)),
        (ScriptTerms.Fitness, player => player.Fitness),
        (ScriptTerms.MatchDayMorale, player => player.Morale),
    ];

    private readonly Label _nameText = new() { FontSize = Letter.Lead, Weight = FontWeight.Bold };
    private readonly Label[] _values =
        [.. Figures.Select(_ => new Label { FontSize = Letter.Title, LineHeight = 1.15f, Weight = FontWeight.Bold, TextAlign = Align.Centre })];

    public PlayerInfoView()
    {
        (Padding, Gap, Firm) = ((Space.Card, 10), 2, true);
        Children = [_nameText, new Row { Justify = Align.Fill, Children = [.. Figures.Zip(_values, (figure, value) => Named(value, figure.Term))] }];
    }

    public Player? Player { get; private set; }

    public void SetPlayer(Player player)
    {
        (Player, _nameText.Text) = (player, player.PlayerName);
        foreach (var (figure, label) in Figures.Zip(_values))
        {
            // A week's training may lift the best above the scale.
            var value = Math.Min(100, figure.Value(player));
            (label.Text, label.Colour) = ($"{(int)value}", Shades.OfRating(value));
        }
    }

    private static Column Named(Label value, string term) =>
        new() { Children = [value, new TermLabel(term) { FontSize = 11, Colour = Theme.Quiet, TextAlign = Align.Centre }] };
}
