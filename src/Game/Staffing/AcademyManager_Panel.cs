namespace Pitchwright.Game;

/// <summary>The academy by itself: its boys can be looked at and signed even while a caretaker minds it.</summary>
public sealed partial class AcademyManager_Panel : StaffScreen
{
    protected override void Refresh()
    {
        var club = MyClub;
        (_content.Active, _noClub.Active, _title.Subtitle) = (club is not null, club is null, "");
        if (club?.GetStaffMember(StaffType.AcademyManager) is not { } head)
            return;

        _title.Subtitle = Utils.StringFormat(ScriptLocalization.AcademyPlaces, YouthManager.Instance.GetYouths().Count, YouthManager.Places);
        _head.Show(club, head);
        _head.Clicked = head.IsCaretaker ? null : () => Screens.ShowStaffMember(head);
        _level.TitleText = Utils.StringFormat(ScriptLocalization.AcademyLevel, club.YouthLevel);
        _levelBar.SetProgress(club.YouthLevel, 0);
        _youths.Show(club, head);
    }
}
