namespace Pitchwright.Game;

/// <summary>A row of a <see cref="ManagedScrollList"/>. The list gives it another item whenever it moves to another place.</summary>
public abstract class ManagedScrollItem : ClickArea
{
    protected ManagedScrollItem() => Corners = 0;

    /// <summary>Fills the row.</summary>
    public abstract void UpdateData(IListData data);

    protected override void OnFocus(bool focused)
    {
        base.OnFocus(focused);
        if (focused && Stage!.Input.FocusByKeyboard)
            FindAbove<ManagedScrollList>()?.Reveal(this);
    }
}
