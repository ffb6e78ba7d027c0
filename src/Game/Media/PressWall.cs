/*
 * Paints a chequered backdrop of 128 by 92 tiles over a gradient in a club's colour. SetClub
 * changes the gradient and the badge, Draw works out the grid, and DrawTile paints one tile with
 * either the badge or the mark. Until SetClub is called the badge tiles show the sprite from
 * NoBadge.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>The board before which one faces the cameras: a club's badge and the paper's mark, turn and turn about.</summary>
internal sealed class PressWall : Element
{
    private static readonly Vector2 Tile = new(128, 92);

    /// <summary>
    /// The mark is the last word of the SportsPress text; a text without a space is used whole.
    /// </summary>
    private readonly Paragraph _mark = new([new(ScriptLocalization.SportsPress.Split(' ')[^1])], new TextStyle(22, FontWeight.Black));
    private Sprite _badge = AvatarManager.Instance.NoBadge();

    protected override bool DrawsWithin => true;

    public void SetClub(Club club)
    {
        Background = Fill.Down(Colour.Lerp(ClubTheme.Of(club), Theme.Ink, 0.3f), Colour.Lerp(ClubTheme.Of(club), Theme.Ink, 0.72f));
        SetLook(ref _badge, AvatarManager.Instance.Badge(club.Badge, Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2)));
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        canvas.ClipRect(SKRect.Create(width, height));
        var columns = (int)MathF.Ceiling(width / Tile.X);
        // The columns are rounded up and the surplus is shared by both edges. At a width of 600
        // there are five columns, 640 in all, so left is -20 and the clip takes 20 off each side.
        var left = (width - columns * Tile.X) / 2;
        for (var row = 0; row * Tile.Y < height; row++)
        {
            for (var column = 0; column < columns; column++)
                DrawTile(canvas, SKRect.Create(left + column * Tile.X, row * Tile.Y, Tile.X, Tile.Y), (row + column) % 2 == 0);
        }
        Brush.Fill(canvas, SKRect.Create(width, height), 0, Theme.Ink.WithAlpha(0.4f));
    }

    private void DrawTile(SKCanvas canvas, SKRect tile, bool isBadge)
    {
        // The test uses the whole tile; after it 5 is taken off each side, which leaves 10 between
        // neighbours.
        if (canvas.QuickReject(tile))
            return;
        tile.Inflate(-5, -5);
        Brush.Fill(canvas, tile, Corner.Small, Colour.White.WithAlpha(isBadge ? 0.1f : 0.04f));
        var badge = new Vector2(_badge.Width / _badge.Height, 1) * 54;
        if (isBadge)
            _badge.Draw(canvas, SKRect.Create(tile.MidX - badge.X / 2, tile.MidY - badge.Y / 2, badge.X, badge.Y), Colour.White);
        else
            _mark.Draw(canvas, tile.Left, tile.MidY - _mark.Height / 2, tile.Width, Align.Centre, Colour.White.WithAlpha(0.5f));
    }
}
