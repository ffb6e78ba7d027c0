namespace Pitchwright.Game;

/// <summary>A block on a member's page that shows some of his work.</summary>
internal interface IStaffWork
{
    void Show(Club club, Staff member);
}
