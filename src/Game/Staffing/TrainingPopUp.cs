/*
 * Lets the user set the squad's training focus and intensity, and shows how sharp, fit and injured
 * the squad is. OnShow copies the stored settings into the tabs and reads the squad's figures.
 * BuildCard ties the tabs to the same settings, so a choice counts at once and the okay button
 * merely closes the pop-up.
 */
using static Pitchwright.Simulation.StaffDataCardTrainingFocus;
using static Pitchwright.Simulation.StaffDataCardTrainingIntensity;

namespace Pitchwright.Game;

/// <summary>The training week: what the squad works on, how hard, and how it is bearing up.</summary>
public sealed class TrainingPopUp : PopUp
{
    /// <summary>
    /// The index of a tab is cast straight to TrainingFocus, so these terms must stand in the order
    /// of that enum's numbers.
    /// </summary>
    private readonly Tabs _focus = new() { Terms = [ScriptTerms.Defending, ScriptTerms.Possession, ScriptTerms.SkillAttacking, ScriptTerms.Finishing] };
    /// <summary>
    /// Tied to the numbers of TrainingIntensity in the same way.
    /// </summary>
    private readonly Tabs _intensity = new() { Terms = [ScriptTerms.VeryIntense, ScriptTerms.TrainingBalanced, ScriptTerms.TrainingRelaxed] };
    private readonly TermLabel _intensityInfo = new() { Wrap = true, Colour = Theme.Quiet };
    private readonly MeterRow _sharpness = new(ScriptTerms.Sharpness);
    private readonly MeterRow _condition = new(ScriptTerms.Condition);
    private readonly FactRow _injured = new(ScriptTerms.Injured_Players);
    private PushButton _okay = null!;

    /// <summary>
    /// Null until BuildCard has made the button.
    /// </summary>
    protected internal override Button DefaultButton => _okay;

    protected override void OnShow()
    {
        (_focus.Selected, _intensity.Selected) = ((int)StaffDataCardTrainingFocus.Focus, (int)Intensity);
        _intensityInfo.Term = IntensityExplained;
        var squad = MyClub?._squadController;
        // Without a club or a squad all three figures fall back to 0.
        _sharpness.Percent = squad?.GetAverageSquadSharpness() ?? 0;
        _condition.Percent = squad?.GetAverageSquadCondition() ?? 0;
        _injured.Value = $"{squad?.GetNumInjuredPlayers() ?? 0}";
    }

    protected override IReadOnlyList<Element> BuildCard()
    {
        _focus.Changed = focus => StaffDataCardTrainingFocus.Focus = (TrainingFocus)focus;
        _intensity.Changed = SetIntensity;
        return
        [
            Heading(ScriptTerms.Training_Schedule),
            new Column { Gap = Space.Row, Children = [new Caption(ScriptTerms.Training_Focus), _focus] },
            new Column { Gap = Space.Row, Children = [new Caption(ScriptTerms.Training_Intensity), _intensity, _intensityInfo] },
            new Card { Title = ScriptTerms.TrainingSquadState, Children = [_condition, _sharpness, _injured] },
            Buttons(_okay = new PushButton { Term = ScriptTerms.ButtonOkay, Kind = ButtonKind.Filled, MinWidth = 130, Clicked = Dismiss }),
        ];
    }

    private void SetIntensity(int intensity)
    {
        Intensity = (TrainingIntensity)intensity;
        // Read again after the new intensity is stored; before that it would still explain the old
        // one.
        _intensityInfo.Term = IntensityExplained;
    }
}
