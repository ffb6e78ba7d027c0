namespace Pitchwright.Game;

/// <summary>Says on a side's chevrons what it is doing.</summary>
public sealed class DisplayArrow : Column
{
    public enum DisplayEvent { Possession, Attacking, Shot, Save, Miss, Corner, FreeKick, PenaltyGiven, PenaltyTaken, Goal }

    private static readonly Dictionary<DisplayEvent, (string Term, int Colour)> Looks = new()
    {
        [DisplayEvent.Possession] = (ScriptTerms.Possession, 0x139E25),
        [DisplayEvent.Attacking] = (ScriptTerms.PitchAttacking, 0xD24E06),
        [DisplayEvent.Shot] = (ScriptTerms.Chance, 0xA30000),
        [DisplayEvent.Save] = (ScriptTerms.Saved, 0x000096),
        [DisplayEvent.Miss] = (ScriptTerms.Off_Target, 0x000096),
        [DisplayEvent.Corner] = (ScriptTerms.Corner, 0x035100),
        [DisplayEvent.PenaltyGiven] = (ScriptTerms.Penalty, 0x000000),
        [DisplayEvent.PenaltyTaken] = (ScriptTerms.Shot, 0x000000),
        [DisplayEvent.Goal] = (ScriptTerms.Goal, 0x139E25),
    };

    private readonly Label _eventText = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, TextAlign = Align.Centre };
    private readonly Label _teamText = new() { FontSize = Letter.Small, Weight = FontWeight.Medium, TextAlign = Align.Centre };

    public DisplayArrow()
    {
        (Padding, Corners, MinWidth, Active) = ((Space.Page, Space.Row), Corner.Control, 150, false);
        (Border, Children) = (Colour.White.WithAlpha(0.7f), [_teamText, _eventText]);
    }

    public void SetTeam(string teamName) => _teamText.Text = teamName;

    /// <param name="at">Where it stands, as a share of the pitch's length.</param>
    public void SetEvent(float at, DisplayEvent displayEvent, string who = "")
    {
        if (Looks.TryGetValue(displayEvent, out var look))
            (_eventText.Text, Background) = (Caption(Localization.Text(look.Term), who), (Fill)Colour.Rgb(look.Colour));
        (Place, Active) = (new(new(at, 0.5f), new(at, 0.5f), new(at, 0.5f)), true);
    }

    public void Hide() => Active = false;

    private static string Caption(string what, string who) => who == "" ? what : Utils.StringFormat(ScriptLocalization.ArrowWithPlayer, what, who);
}
