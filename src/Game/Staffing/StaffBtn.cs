namespace Pitchwright.Game;

/// <summary>A member of staff as a row of a list; a click opens his page, or his card on the market.</summary>
public sealed class StaffBtn : Element
{
    public StaffBtn(Staff staff)
    {
        var line = new PersonLine { Aside = [new RatingChip { Rating = staff.Rating }], Clicked = () => Screens.ShowStaffMember(staff) };
        line.Show(staff);
        Children = [line];
    }
}
