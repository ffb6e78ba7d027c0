namespace Pitchwright.Game;

/// <summary>How a line-up is to play: its formation, and what it does with and without the ball.</summary>
public sealed class TacticsChoice : Grid
{
    private const int Formations = 16;

    private readonly LineUp _lineUp;
    private readonly Action _changed;

    public TacticsChoice(LineUp lineUp, Action changed)
    {
        (_lineUp, _changed, Gap, Firm) = (lineUp, changed, Space.Row, true);
        var formations = Enumerable.Range(0, Formations).Select(formation => Utils.GetFormationString((FormationID)formation));
        _formationDropdown = Offer(ScriptTerms.Formation, [.. formations], chosen => lineUp.Formation = (FormationID)chosen);
        _mentalityDropdown = Offer(
            ScriptTerms.In_Possession,
            [ScriptLocalization.Cautious, ScriptLocalization.Balanced, ScriptLocalization.Attacking],
            chosen => lineUp.Mentality = (Mentality)chosen);
        _tacticDropdown = Offer(
            ScriptTerms.Out_of_Possession,
            [ScriptLocalization.Low_Pressing, ScriptLocalization.PressingBalanced, ScriptLocalization.High_Pressing],
            chosen => lineUp.Tactic = (DefensiveTactic)chosen);
    }

    public Dropdown _formationDropdown { get; }

    public Dropdown _mentalityDropdown { get; }

    public Dropdown _tacticDropdown { get; }

    /// <summary>Adds a choice under its caption.</summary>
    public Dropdown Offer(string term, IReadOnlyList<string> options, Action<int> choose)
    {
        var dropdown = new Dropdown { Options = options, Padding = new(10, 0, 26, 0), Changed = Choose };
        Add(new Column { Gap = Space.Tight, Children = [new TermLabel(term) { FontSize = Letter.Small, Colour = Theme.Quiet }, dropdown] });
        return dropdown;

        void Choose(int chosen)
        {
            choose(chosen);
            _changed();
        }
    }

    public void Show()
    {
        _formationDropdown.SetQuietly((int)_lineUp.Formation);
        _mentalityDropdown.SetQuietly((int)_lineUp.Mentality);
        _tacticDropdown.SetQuietly((int)_lineUp.Tactic);
    }
}
