namespace Pitchwright.Game;

/// <summary>An area that answers clicks, and can be heard doing so, only while it has something to do.</summary>
public class ClickArea : Button
{
    public override bool TakesFocus => IsClickable;

    public override bool IsClickable => Clicked is not null;

    protected override void OnClicked()
    {
        if (IsClickable)
            SoundManager.Get().PlaySoundEffect(SFX.buttonclick);
        base.OnClicked();
    }
}
