/*
 * Shows how far the user has come in setting up a career, judged by which panel of the group is
 * active. Refresh runs when the row is enabled and each time the panels change, turns the active
 * panel into a number from 0 to 3 and builds all the steps anew from it.
 */
namespace Pitchwright.Game;

/// <summary>The four steps of a new career in a line: those behind the user are ticked, his own is lit.</summary>
public sealed class CareerSteps(PanelManager panels, string group) : Row
{
    private static readonly string[] Steps = [ScriptTerms.Enter_Your_Name, ScriptTerms.Create_Your_Avatar, ScriptTerms.Your_Club, ScriptTerms.Kick_Off];

    protected override void OnEnabled()
    {
        (Height, Gap, Align, Justify, Background) = (44, Space.Row, Align.Centre, Align.Centre, Colour.Rgb(0x070B13));
        Listen(panels.Changed, Refresh);
        Refresh();
    }

    private void Refresh()
    {
        // Panels not named here count as step 2, the club, so a new panel that belongs to another
        // step needs its own case. The group has to exist by now.
        var reached = panels.GetPanelGroup(group)!.ActivePanel switch { null or NewGame_Panel => 0, FirstFacePanel => 1, OrientationSelectPanel => 3, _ => 2 };
        // Each step brings the line that leads to it, a circle and a title. Skip drops the line
        // before the first step, which leaves 11 elements for four steps.
        Children = [.. Steps.SelectMany((term, step) => Step(term, step, reached)).Skip(1)];
    }

    /// <summary>
    /// With reached at 2, steps 0 and 1 are ticked, step 2 is lit and reads 3, and step 3 is dim.
    /// The line before step 2 is already green.
    /// </summary>
    private static Element[] Step(string term, int step, int reached) =>
    [
        new Element { Size = new(44, 2), Background = step <= reached ? Theme.Good : Theme.Control },
        new Element
        {
            Size = new(22),
            Corners = 11,
            Background = step < reached ? Theme.Good : step == reached ? Theme.Text : Theme.Control,
            Children =
            [
                step < reached
                    ? new Image { Sprite = Icons.Check, Place = Place.Centre, Size = new(14), Tint = Theme.Ink }
                    : new Label
                    {
                        Text = $"{step + 1}",
                        FontSize = Letter.Small,
                        Weight = FontWeight.Bold,
                        TextAlign = Align.Centre,
                        Colour = step == reached ? Theme.Ink : Theme.Quiet,
                    },
            ],
        },
        new TermLabel(term) { Weight = FontWeight.Medium, Colour = step == reached ? Theme.Text : Theme.Faint },
    ];
}
