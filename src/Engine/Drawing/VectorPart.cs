using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>One drawing of a pack: fills, strokes and clips in order, some of them in colours the caller mixes.</summary>
public sealed class VectorPart
{
    private readonly List<Step> _steps = [];

    internal VectorPart(string name, BinaryReader from)
    {
        Box = SKRect.Create(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle());
        var layer = 0;
        while (true)
        {
            var kind = (StepKind)from.ReadByte();
            switch (kind)
            {
                case StepKind.End:
                    return;
                case StepKind.Layer:
                    layer = from.ReadByte();
                    break;
                case StepKind.Fill:
                case StepKind.Stroke:
                    _steps.Add(new Step(kind, layer)
                    {
                        Tint = from.ReadByte(),
                        Colour = from.ReadUInt32(),
                        Alpha = from.ReadSingle(),
                        Width = from.ReadSingle(),
                        Path = ReadPath(from),
                    });
                    break;
                case StepKind.Clip:
                    _steps.Add(new Step(kind, layer) { Path = ReadPath(from) });
                    break;
                case StepKind.Move:
                    _steps.Add(new Step(kind, layer) { Matrix = ReadMatrix(from) });
                    break;
                case StepKind.Restore:
                    _steps.Add(new Step(kind, layer));
                    break;
                default:
                    throw new InvalidDataException($"The drawing {name} holds the unknown step {kind}.");
            }
        }
    }

    public SKRect Box { get; }

    /// <summary>The first shape of a layer, for callers that cut other drawings with it.</summary>
    public SKPath? Shape(int layer) => _steps.Find(step => step.Layer == layer && step.Path != null)?.Path;

    /// <summary>Draws one layer in the drawing's own measure; a tint answers from the table by its number.</summary>
    public void Draw(SKCanvas canvas, ReadOnlySpan<SKColor> tints, int layer = 0)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        var entered = canvas.SaveCount;
        foreach (var step in _steps)
        {
            if (step.Layer != layer)
            {
                continue;
            }

            switch (step.Kind)
            {
                case StepKind.Clip:
                    canvas.Save();
                    canvas.ClipPath(step.Path!, SKClipOperation.Intersect, true);
                    break;
                case StepKind.Move:
                    canvas.Save();
                    canvas.Concat(step.Matrix);
                    break;
                case StepKind.Restore:
                    canvas.Restore();
                    break;
                default:
                    var colour = step.Tint > 0 && step.Tint < tints.Length ? tints[step.Tint] : new SKColor(step.Colour);
                    paint.Color = colour.WithAlpha((byte)(colour.Alpha * step.Alpha + 0.5f));
                    paint.Style = step.Kind == StepKind.Fill ? SKPaintStyle.Fill : SKPaintStyle.Stroke;
                    paint.StrokeWidth = step.Width;
                    canvas.DrawPath(step.Path!, paint);
                    break;
            }
        }

        canvas.RestoreToCount(entered);
    }

    private static SKPath ReadPath(BinaryReader from)
    {
        var evenOdd = from.ReadBoolean();
        var path = SKPath.ParseSvgPathData(from.ReadString()) ?? throw new InvalidDataException("A drawing holds a broken path.");
        path.FillType = evenOdd ? SKPathFillType.EvenOdd : SKPathFillType.Winding;
        return path;
    }

    private static SKMatrix ReadMatrix(BinaryReader from)
    {
        var (a, b, c, d, e, f) = (from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle());
        return new SKMatrix(a, c, e, b, d, f, 0, 0, 1);
    }

    private enum StepKind : byte
    {
        End, Layer, Fill, Stroke, Clip, Move, Restore,
    }

    private sealed record Step(StepKind Kind, int Layer)
    {
        public int Tint { get; init; }

        public uint Colour { get; init; }

        public float Alpha { get; init; }

        public float Width { get; init; }

        public SKPath? Path { get; init; }

        public SKMatrix Matrix { get; init; }
    }
}
