namespace Pitchwright.Game;

/// <summary>The member of staff whom a mail is about.</summary>
public sealed class StaffMailDataCard : MailCard
{
    public StaffMailDataCard(Staff staff)
    {
        var avatar = new Avatar { Size = new(76), Firm = true };
        avatar.SetStaff(staff);
        Clicked = () => Screens.ShowStaffMember(staff);
        Show(
            Head(avatar, staff.Rating, NameLabel(staff.Name), Note(AgeAndOrigin(staff, Utils.GetRoleString(staff.Position))),
                ClubLine(staff.GetClub(), staff.GetClub()?.ClubName ?? ScriptLocalization.FreeAgent, staff.GetContractStatusString())),
            Fact(ScriptTerms.MailStyle, Utils.GetPlayingStyleString(staff.PreferredPlaystyle)),
            WageFact(staff.Wage),
            ContractFact(staff));
    }
}
