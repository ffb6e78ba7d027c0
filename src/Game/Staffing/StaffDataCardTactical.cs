/*
 * Sets out a staff member's preferences as a row of labelled facts, with an optional pitch and up
 * to two notes. Brief and WithPitch make the card, and the pitch passed on there decides whether
 * ShowFormation draws anything. Show fills the facts from the member, takes the notes also from
 * the club and the static User state, and hides a note that came out empty.
 */
namespace Pitchwright.Game;

/// <summary>How a member of staff wants football played.</summary>
internal sealed class StaffDataCardTactical : Card, IStaffWork
{
    private readonly Label _manner = Value(), _style = Value(), _formation = Value(), _mentality = Value(), _defence = Value();
    private readonly Label _extraInfo = new() { Wrap = true, Colour = Theme.Quiet };
    private readonly Label _extraStyle = new() { Wrap = true, Colour = Theme.Information };
    private readonly Pitch? _pitch;

    private StaffDataCardTactical(Pitch? pitch)
    {
        _pitch = pitch;
        (Title, Gap) = (ScriptTerms.Tactical_Preferences, 12);
        Element[] facts =
        [
            Fact(ScriptTerms.Formation, _formation),
            Fact(ScriptTerms.Playing_Style, _style),
            Fact(ScriptTerms.In_Possession, _mentality),
            Fact(ScriptTerms.Out_of_Possession, _defence),
            Fact(ScriptTerms.Management_Style, _manner),
        ];
        // The pitch stands between the facts and the notes; without one the spread adds nothing.
        Children = [new Row { Gap = Space.Row, Firm = true, Children = facts }, .. pitch is null ? [] : new Element[] { pitch }, _extraInfo, _extraStyle];
    }

    public static StaffDataCardTactical Brief() => new(null) { Firm = true };

    public static StaffDataCardTactical WithPitch() => new(new Pitch { Grow = 1, Margin = new(28, 34, 28, 20) }) { Grow = 1 };

    public void Show(Club club, Staff member)
    {
        _manner.Text = Utils.GetPersonalityString(member.Personality);
        // Asks for the style without the user's intervention; a style that the user has imposed is
        // told apart from it, by GetAdoptedStyle.
        _style.Text = Utils.GetPlayingStyleString(member.GetPreferredPlaystyle(withoutIntervention: true));
        _formation.Text = Utils.GetFormationString(member.PreferredFormation);
        _mentality.Text = Utils.GetMentalityString((int)member.Mentality) ?? "";
        _defence.Text = Utils.GetTacticString((int)member.Tactic) ?? "";
        (_extraInfo.Text, _extraStyle.Text) = (GetExtraInfo(club, member), GetAdoptedStyle(member));
        (_extraInfo.Active, _extraStyle.Active) = (_extraInfo.Text.Length > 0, _extraStyle.Text.Length > 0);
        ShowFormation(member.PreferredFormation);
    }

    /// <summary>
    /// A manager's note is his record as kept in User. Assistants and coaches are compared in play
    /// style with the club's manager, who must exist. Other roles give empty text, and Show then
    /// hides the line.
    /// </summary>
    private static string GetExtraInfo(Club club, Staff member) => member.Position switch
    {
        StaffType.Manager => Utils.GetRecordAsString(User._currentManagerRecords),
        StaffType.AssistantManager or StaffType.Coach =>
            Utils.GetTacticalInfoString((int)member.prefferedPlayStyle, (int)club.GetStaffMember(StaffType.Manager)!.prefferedPlayStyle),
        _ => "",
    };

    /// <summary>
    /// A manager qualifies when he is not the user and the user's flag is 1; a coach needs only the
    /// flag for coaches. Other cases pass an empty format, on which Show relies to hide the line.
    /// </summary>
    private static string GetAdoptedStyle(Staff member) => Utils.StringFormat(
        member.Position switch
        {
            StaffType.Manager when !member.IsUser && User.ForceManagerToMatchYourPlayStyle == 1 => ScriptLocalization.HasAdoptedStyleRequested,
            StaffType.Coach when User.ForceCoachToMatchYourPlayStyle == 1 => ScriptLocalization.CoachingStyleRequested,
            _ => "",
        },
        Utils.GetPlayingStyleString(User.PreferredPlaystyle));

    private void ShowFormation(FormationID formation)
    {
        if (_pitch is null)
            return;

        // The markers of the last showing have to go first, or the new formation would be laid
        // over the old.
        _pitch.Clear();
        // The same index gives both the role and the spot, which keeps each marker in its right
        // place.
        for (var place = 0; place < MatchSquad.Size; place++)
        {
            // Corners of 17 are half the size of 34, which rounds the chip into a circle.
            var marker = new RoleChip
            {
                Position = FormationManager.GetRoleForPos(formation, place),
                Size = new(34),
                Corners = 17,
                Border = Colour.White,
                BorderWidth = 2,
            };
            _pitch.Put(marker, Pitch.SpotOf(FormationManager.GetPositionOrigin(formation, place)));
        }
    }

    private static Label Value() => new() { FontSize = Letter.Lead, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = 11 };

    private static Column Fact(string term, Label value) => new()
    {
        Grow = 1,
        Children = [value, new TermLabel(term) { FontSize = Letter.Small, Colour = Theme.Quiet, Fit = true, SmallestFontSize = 10 }],
    };
}
