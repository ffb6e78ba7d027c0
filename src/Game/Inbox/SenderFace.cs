namespace Pitchwright.Game;

/// <summary>The face of whoever wrote a mail, or an icon for those without one.</summary>
public sealed class SenderFace : Element
{
    private readonly Avatar _avatar = new();
    private readonly Image _icon = new() { Place = Place.Centre, Tint = Theme.Quiet };

    public SenderFace(float side)
    {
        (Size, _avatar.Size, _icon.Size) = (new(side), new(side), new(side * 0.58f));
        (Firm, Corners, Background, CatchesPointer) = (true, Corner.Control, Theme.Control, false);
        Children = [_avatar, _icon];
    }

    public void Show(Mail mail)
    {
        var seed = mail.GetAvatar();
        (_avatar.Active, _icon.Active) = (seed != -1, seed == -1);
        if (seed == -1)
            _icon.Sprite = mail.IsFromSupporters ? Icons.Fans : Icons.Inbox;
        else
            _avatar.SetFromSeed(seed);
    }
}
