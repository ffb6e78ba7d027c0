namespace Pitchwright.Engine;

/// <summary>The open list of a drop-down, above everything else; a click beside it, or Escape, closes it.</summary>
internal sealed class DropdownList : Button
{
    private const float RowHeight = 34;

    private readonly Dropdown _owner;

    public DropdownList(Dropdown owner)
    {
        _owner = owner;
        Corners = 0;
        Clicked = owner.Close;
    }

    public override bool IsClickable => false;

    protected override Element Build()
    {
        var stage = Stage!;
        var corner = _owner.ToStage(Vector2.Zero);
        var below = stage.Size.Y - corner.Y - _owner.Size.Y - Space.Row;
        var wanted = _owner.Options.Count * RowHeight + 2 * Space.Tight;
        var opensUp = below < wanted && corner.Y > below;
        var height = Math.Min(wanted, opensUp ? corner.Y - Space.Row : below);
        var top = opensUp ? corner.Y - height - Space.Tight : corner.Y + _owner.Size.Y + Space.Tight;
        return new ScrollView
        {
            Place = Place.TopLeft,
            AnchoredPosition = new(corner.X, -top),
            Size = new(_owner.Size.X, height),
            Background = Theme.Control,
            Border = Theme.Faint,
            Corners = Corner.Small,
            Content = new Column { Padding = Space.Tight, Children = [.. _owner.Options.Select(Row)] },
        };
    }

    protected override void OnFrame()
    {
        if (Stage!.Input.IsReleased(Key.Escape))
            _owner.Close();
    }

    protected override void DrawOver(SkiaSharp.SKCanvas canvas, float width, float height)
    {
    }

    private Element Row(string option, int number) => new Button
    {
        Height = RowHeight,
        Corners = Corner.Small,
        Padding = (Space.Row, 0),
        Background = number == _owner.Value ? Colour.White.WithAlpha(0.08f) : null,
        Clicked = () =>
        {
            _owner.Close();
            _owner.Value = number;
        },
        Children = [_owner.MakeSign(number) is { } sign
            ? new Row { Gap = Space.Row, Align = Align.Centre, Children = [sign, new Label { Text = option, Grow = 1 }] }
            : new Label { Text = option }],
    };
}
