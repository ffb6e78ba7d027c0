/*
 * Offers the usual places as ready values, all built by Of: equal anchors tie an element to one
 * point, and anchors that differ span the parent along that axis.
 */
namespace Pitchwright.Engine;

/// <summary>Where an element is tied to its parent: two anchors and a pivot, with y growing upwards.</summary>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot)
{
    public static readonly Place Fill = Of(0, 0, 1, 1);

    public static readonly Place TopLeft = Of(0, 1, 0, 1);
    public static readonly Place TopCentre = Of(0.5f, 1, 0.5f, 1);
    public static readonly Place TopRight = Of(1, 1, 1, 1);
    public static readonly Place CentreLeft = Of(0, 0.5f, 0, 0.5f);
    public static readonly Place Centre = Of(0.5f, 0.5f, 0.5f, 0.5f);
    public static readonly Place CentreRight = Of(1, 0.5f, 1, 0.5f);
    public static readonly Place BottomLeft = Of(0, 0, 0, 0);
    public static readonly Place BottomCentre = Of(0.5f, 0, 0.5f, 0);
    public static readonly Place BottomRight = Of(1, 0, 1, 0);

    /// <summary>Along the whole edge.</summary>
    public static readonly Place Top = Of(0, 1, 1, 1, 0.5f, 1);
    public static readonly Place Bottom = Of(0, 0, 1, 0, 0.5f, 0);
    public static readonly Place Left = Of(0, 0, 0, 1, 0, 0.5f);
    public static readonly Place Right = Of(1, 0, 1, 1, 1, 0.5f);

    /// <summary>
    /// A negative pivot coordinate means not given and becomes the middle of the two anchors: Of(0,
    /// 0, 1, 1) gets the pivot (0.5, 0.5), and Of(1, 1, 1, 1) gets (1, 1). A pivot that is really
    /// negative has to go through the constructor.
    /// </summary>
    private static Place Of(float minX, float minY, float maxX, float maxY, float pivotX = -1, float pivotY = -1) => new(
        new(minX, minY),
        new(maxX, maxY),
        new(pivotX < 0 ? (minX + maxX) / 2 : pivotX, pivotY < 0 ? (minY + maxY) / 2 : pivotY));
}
