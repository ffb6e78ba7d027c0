namespace Pitchwright.Game;

/// <summary>A row that shows its item's text.</summary>
public sealed class PickerItem_Text : ManagedScrollItem
{
    private readonly Label _textField = new() { Padding = (Space.Card, 0) };
    private IListData? _item;

    public PickerItem_Text()
    {
        Height = 40;
        Children = [_textField];
        Clicked = () => FindAbove<Picker>()?.OnSelect(_item!);
    }

    public override void UpdateData(IListData data)
    {
        _item = data;
        _textField.Text = data.ToString() ?? "";
        Background = FindAbove<Picker>()?.IsSelected(data) == true ? ClubTheme.Accent : null;
    }
}
