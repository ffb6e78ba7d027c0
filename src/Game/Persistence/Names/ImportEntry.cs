/*
 * Draws one pack as a card with its description, its folder and an import button. The row decides
 * nothing itself: the button runs the action it was given, which in the import panel first asks
 * the user.
 */
namespace Pitchwright.Game;

/// <summary>A pack in the list: what it says about itself, where it lies, and its button.</summary>
public sealed class ImportEntry : Row
{
    public ImportEntry(PackOffer pack, Action import)
    {
        (Padding, Gap, Align) = ((Space.Page, Space.Card), Space.Card, Align.Centre);
        (Background, Border, Corners) = (Card.Surface, Theme.Edge, Corner.Card);
        Children =
        [
            new Image { Sprite = Icons.Contract, Size = new(28), Tint = Theme.Quiet },
            new Column
            {
                Grow = 1,
                Gap = 2,
                Children =
                [
                    new Label
                    {
                        // The text comes from the pack, not from the export field, so it may be
                        // longer than that field allows. It is cut at 120 and then held to two
                        // lines.
                        Text = TypedName.Cut(pack.Description, EditorExport.LongestDescription),
                        FontSize = Letter.Lead,
                        Weight = FontWeight.Bold,
                        Wrap = true,
                        MaxLines = 2,
                        Shortens = true,
                    },
                    new Label { Text = pack.Folder, Colour = Theme.Quiet, FontSize = Letter.Small },
                ],
            },
            new PushButton { Term = ScriptTerms.PackImport, Icon = Icons.Load, Clicked = import },
        ];
    }
}
