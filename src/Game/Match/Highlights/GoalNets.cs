using SkiaSharp;
using static Pitchwright.Game.ZRTData;

namespace Pitchwright.Game;

/// <summary>Both goals with their shadows. Each is two rows of four quads, so that the back edge of its net can ripple.</summary>
internal sealed class GoalNets
{
    private const int Columns = 4;
    private const float Line = ZRTVisual.Pitch_GetTop;
    private const float HalfWidth = 4.1f * ZRTVisual.YARDSIZE;
    private const float Depth = 2.1f * ZRTVisual.YARDSIZE;
    private const float TopRest = Line + 2 * Depth - 12;
    private const float BottomRest = -Line - 2 * ZRTVisual.YARDSIZE;
    private const float BottomHeight = 4.4f * ZRTVisual.YARDSIZE;
    private const float UpperShare = 0.3f;

    private readonly QuadBatch _batch;
    private readonly TQuadEle _goalTs;
    private readonly TQuadEle _goalBs;
    private readonly TQuadEle _goalT;
    private readonly TQuadEle _goalB;
    private EEnd? _rippling = EEnd.NORTH;
    private float _amplitude = 1;
    private float _phase;

    public GoalNets(QuadBatch batch, TSpritePage page)
    {
        _batch = batch;
        _goalTs = Shadow(page.GetElement(IGTPAGE.GOALTS), Line, 70);
        _goalBs = Shadow(page.GetElement(IGTPAGE.GOALBS), -Line - Depth, 84);
        _goalT = Goal(page.GetElement(IGTPAGE.GOALT), Line + 2 * Depth, Line);
        _goalB = Goal(page.GetElement(IGTPAGE.GOALB), BottomRest + BottomHeight, BottomRest);

        // The first, faint ripple lets the top net sag to where it rests.
        Step();
    }

    public void Ripple(EEnd end) => (_rippling, _amplitude) = (end, 12);

    /// <summary>A sixtieth of a second.</summary>
    public void Step()
    {
        if (_rippling is null)
            return;
        for (var i = 0; i < Columns - 1; i++)
        {
            var wave = MathF.Sin(0.9f * i + _phase) * _amplitude;
            var (goal, rest, left, right) = _rippling == EEnd.NORTH ? (_goalT, TopRest, 1, 4) : (_goalB, BottomRest, 18, 23);
            _batch.SetVertexY(goal, 4 * i + left, rest + wave);
            _batch.SetVertexY(goal, 4 * i + right, rest + wave);
        }
        _phase += 0.1f;
        _amplitude = _amplitude * 37 / 38;
        if (_amplitude < 1)
            _rippling = null;
    }

    public void Queue()
    {
        _batch.Quad_AddToSorted(_goalTs, -1310);
        _batch.Quad_AddToSorted(_goalT, -1300);
        _batch.Quad_AddToSorted(_goalBs, 1359);
        _batch.Quad_AddToSorted(_goalB, 1360);
    }

    private TQuadEle Shadow(SpritePageElement picture, float y, float height)
    {
        var quad = _batch.Quad_Create(1);
        _batch.SetQuadVertsWHSkew(quad, 0, new(0, y), picture, 90, height, 25);
        _batch.SetQuadEleColours(quad, 0, SKColors.Black.WithAlpha(128));
        return quad;
    }

    private TQuadEle Goal(SpritePageElement picture, float top, float bottom)
    {
        var quad = _batch.Quad_Create(2 * Columns);
        for (var layer = 0; layer < 2 * Columns; layer++)
        {
            var (u, s) = ((float)(layer % Columns) / Columns, (layer % Columns + 1f) / Columns);
            var (v, t) = layer < Columns ? (0, UpperShare) : (UpperShare, 1f);
            _batch.SetQuadRect(quad, 4 * layer, (2 * u - 1) * HalfWidth, float.Lerp(top, bottom, v), (2 * s - 1) * HalfWidth, float.Lerp(top, bottom, t));
            _batch.SetQuadUVCrop(quad, 4 * layer, picture, u, v, s, t);
        }
        return quad;
    }
}
