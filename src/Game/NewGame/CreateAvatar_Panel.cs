namespace Pitchwright.Game;

/// <summary>Edits one face in the hub: the user's own, a footballer's or a staff member's. Nothing is written until it is confirmed.</summary>
public sealed class CreateAvatar_Panel : PopUp
{
    private readonly FaceDesigner _designer = new();
    private Person? _person;

    protected override float CardWidth => 1180;

    public void EditUser() => _person = null;

    public void EditPlayer(Player player) => _person = player;

    /// <summary>The user as his own manager wears the face of his profile.</summary>
    public void EditStaff(Staff staff) => _person = staff.IsUser ? null : staff;

    public int GetAvatarID() => _designer.Face.Pack();

    public void OnEndEdit()
    {
        if (_person is null)
            User.SetAvatarID(GetAvatarID());
        else
            _person._avatarID = GetAvatarID();
        GameSession.Current.Saves.TakeUp();
        PanelManager.Instance.ShowAnew();
        Dismiss();
    }

    protected override void OnShow()
    {
        if (_person is Player player)
            _designer.Load(player);
        else if (_person is Staff staff)
            _designer.Load(staff);
        else
            _designer.Load(User);
    }

    protected override IReadOnlyList<Element> BuildCard()
    {
        _designer.Height = Stage!.IsPortrait ? 1040 : 540;
        return
        [
            _designer,
            Buttons(
                new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, MinWidth = 130, Clicked = Dismiss },
                new PushButton { Term = ScriptTerms.Confirmed, Kind = ButtonKind.Filled, MinWidth = 180, Clicked = OnEndEdit }),
        ];
    }
}
