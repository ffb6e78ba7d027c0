using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>
/// All moving sprites as one mesh: each keeps its vertices, and only the order is written anew in every frame.
/// A layer's vertices go clockwise from its upper left; the setters name a layer by the offset of its first vertex (0, 4, 8...).
/// </summary>
public sealed class QuadBatch(int Capacity)
{
    private readonly List<TQuadEle> _sortList = new(Capacity);
    private int _vertsUsed;

    public SpriteMesh Mesh { get; } = new(Capacity * 4, Capacity * 6);

    public int iIndicesUsed { get; private set; }

    public void SetTexture(MeshTexture tex) => Mesh.Texture = tex;

    public TQuadEle Quad_Create(int iLayers)
    {
        var quad = new TQuadEle(_vertsUsed, iLayers);
        _vertsUsed += iLayers * 4;
        return quad;
    }

    public void Quad_AddToSorted(TQuadEle pQuad, int iZ)
    {
        pQuad.iSort = iZ;
        _sortList.Add(pQuad);
    }

    /// <summary>Of two quads with one key the older lies behind, so that they don't flicker.</summary>
    public void Batch_SortList() => _sortList.Sort(static (a, b) => a.iSort != b.iSort ? a.iSort.CompareTo(b.iSort) : a.pV.CompareTo(b.pV));

    public void Batch_AddSorted()
    {
        iIndicesUsed = 0;
        foreach (var quad in _sortList)
            Quad_Add(quad);
        _sortList.Clear();
    }

    /// <summary>From now on the mesh shows this frame's quads, and no others.</summary>
    public void Apply()
    {
        Mesh.Indices.AsSpan(iIndicesUsed).Clear();
        Mesh.Apply();
    }

    /// <summary>A sprite that stands on its anchor.</summary>
    public void SetQuadVerts(TQuadEle pQuad, int iVertBase, Vector2 vPos, in SpritePageElement Ele) => SetScaled(pQuad, iVertBase, vPos, Ele, 0.7f, 0.8f);

    /// <summary>A sprite in twice its size, in the first layer.</summary>
    public void SetQuad(TQuadEle pQuad, Vector2 vPos, in SpritePageElement Ele) => SetScaled(pQuad, 0, vPos, Ele, 2, 2);

    /// <summary>A sprite whose upper edge is pushed to the right and down, as its shadow falls.</summary>
    public void SetQuadVertsSkew(TQuadEle pQuad, int iVertBase, Vector2 vPos, in SpritePageElement Ele, float fSkew)
    {
        var (left, right, top, bottom) = (vPos.X + Ele.iTLX, vPos.X + Ele.iBRX, vPos.Y - Ele.iTLY - fSkew, vPos.Y - Ele.iBRY);
        SetCorners(pQuad, iVertBase, new(left + fSkew, top), new(right + fSkew, top), new(right, bottom), new(left, bottom));
        SetImage(pQuad, iVertBase, Ele);
    }

    /// <summary>A square of side 2 x <paramref name="fScale"/>, turned clockwise by radians.</summary>
    public void SetQuadVertsRotScale(TQuadEle pQuad, int iVertBase, Vector2 vPos, in SpritePageElement Ele, float fRot, float fScale)
    {
        var (sin, cos) = MathF.SinCos(fRot);
        var (x, y, a, b) = (vPos.X, vPos.Y, (sin + cos) * fScale, (cos - sin) * fScale);
        SetCorners(pQuad, iVertBase, new(x - b, y + a), new(x + a, y + b), new(x + b, y - a), new(x - a, y - b));
        SetImage(pQuad, iVertBase, Ele);
    }

    /// <summary>Anchored at the middle of its lower edge, 2 x <paramref name="w"/> wide, its upper edge pushed to the right.</summary>
    public void SetQuadVertsWHSkew(TQuadEle pQuad, int iVertBase, Vector2 vPos, in SpritePageElement Ele, float w, float h, float fTopSkew)
    {
        var (x, y) = (vPos.X, vPos.Y);
        SetCorners(pQuad, iVertBase, new(x - w + fTopSkew, y + h), new(x + w + fTopSkew, y + h), new(x + w, y), new(x - w, y));
        SetImage(pQuad, iVertBase, Ele);
    }

    public void SetQuadPosSize(TQuadEle pQuad, int iVertBase, Vector2 vPos, float size) =>
        SetQuadRect(pQuad, iVertBase, vPos.X - size, vPos.Y + size, vPos.X + size, vPos.Y - size);

    /// <summary>A thin triangle that slants up to the right.</summary>
    public void SetQuadSpecial(TQuadEle pQuad, int iVertBase, Vector2 vPos, float xs, float yz)
    {
        var tip = new SKPoint(vPos.X + 2 * xs, vPos.Y + yz);
        SetCorners(pQuad, iVertBase, new(vPos.X - xs, vPos.Y), new(vPos.X + xs, vPos.Y), tip, tip);
    }

    public void SetQuadRect(TQuadEle pQuad, int iVertBase, float x, float y, float x2, float y2) =>
        SetCorners(pQuad, iVertBase, new(x, y), new(x2, y), new(x2, y2), new(x, y2));

    /// <summary>Shows a part of the element: from (u, v) to (s, t), as shares of it from its upper left.</summary>
    public void SetQuadUVCrop(TQuadEle pQuad, int iVertBase, in SpritePageElement Ele, float u, float v, float s, float t)
    {
        var (left, right) = (float.Lerp(Ele.fU0, Ele.fU1, u), float.Lerp(Ele.fU0, Ele.fU1, s));
        var (top, bottom) = (float.Lerp(Ele.fV0, Ele.fV1, v), float.Lerp(Ele.fV0, Ele.fV1, t));
        var uvs = Mesh.Uvs.AsSpan(pQuad.pV + iVertBase, 4);
        (uvs[0], uvs[1], uvs[2], uvs[3]) = (new(left, top), new(right, top), new(right, bottom), new(left, bottom));
    }

    public void SetQuadEleColours(TQuadEle pQuad, int iVertBase, SKColor col, int iLayerCount = 1) =>
        Mesh.Colours.AsSpan(pQuad.pV + iVertBase, iLayerCount * 4).Fill(col);

    public void SetQuadEleAlpha(TQuadEle pQuad, int iVertBase, byte alpha, int iLayerCount = 1)
    {
        foreach (ref var colour in Mesh.Colours.AsSpan(pQuad.pV + iVertBase, iLayerCount * 4))
            colour = colour.WithAlpha(alpha);
    }

    public void SetVertexY(TQuadEle pQuad, int vertex, float y) => Mesh.Vertices[pQuad.pV + vertex].Y = y;

    /// <summary>The two triangles of the four vertices from <paramref name="first"/> on.</summary>
    internal static void WriteTriangles(Span<ushort> indices, int first)
    {
        ReadOnlySpan<int> corners = [0, 1, 2, 2, 3, 0];
        for (var i = 0; i < corners.Length; i++)
            indices[i] = (ushort)(first + corners[i]);
    }

    private void Quad_Add(TQuadEle pQuad)
    {
        for (var layer = 0; layer < pQuad.iLayers; layer++, iIndicesUsed += 6)
            WriteTriangles(Mesh.Indices.AsSpan(iIndicesUsed), pQuad.pV + layer * 4);
    }

    private void SetScaled(TQuadEle quad, int vertBase, Vector2 at, in SpritePageElement element, float across, float up)
    {
        SetQuadRect(quad, vertBase, at.X + across * element.iTLX, at.Y - up * element.iTLY, at.X + across * element.iBRX, at.Y - up * element.iBRY);
        SetImage(quad, vertBase, element);
    }

    private void SetImage(TQuadEle quad, int vertBase, in SpritePageElement element) => SetQuadUVCrop(quad, vertBase, element, 0, 0, 1, 1);

    private void SetCorners(TQuadEle quad, int vertBase, SKPoint a, SKPoint b, SKPoint c, SKPoint d)
    {
        var corners = Mesh.Vertices.AsSpan(quad.pV + vertBase, 4);
        (corners[0], corners[1], corners[2], corners[3]) = (a, b, c, d);
    }
}
