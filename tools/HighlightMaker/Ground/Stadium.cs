/*
 * Lays out the surroundings of the pitch as a list of tinted quads and writes them with the sheet
 * of sprites that they use. The constructor does the work: it draws the spectators, then calls the
 * Add methods in an order that lets later quads cover earlier ones. Keep stores a sprite and
 * returns its index, which the quads carry into the file, so the sprites must reach the sheet in
 * the same order. Patch, Stand and Add turn places in yards into quads, the second coordinate
 * growing up the screen.
 */
using static Pitchwright.HighlightMaker.Spectator;

namespace Pitchwright.HighlightMaker;

/// <summary>What stands around the pitch, as quads from back to front: track, stands with a quad for each spectator, boards and flags. In yards.</summary>
internal sealed class Stadium
{
    /// <summary>
    /// Texels to a world unit. Stand divides by it, so the pictures that it places must be drawn
    /// with it.
    /// </summary>
    public const float Sharpness = 1.5f;

    private const float UnitsPerYard = 22.5f;
    private const float FileUnitsPerYard = 3;
    private const float Far = 56;
    private const float FarEnd = 71;
    private const float SideStand = 43.2f;
    private const float EndStand = 64.7f;
    private const float BoardLength = 8.2f;
    private const float BoardHeight = 1.05f;
    private const float Row = 0.76f;
    private const float Seat = 0.64f;
    private const int Block = 17;
    private const int Looks = 56;

    private static readonly (string Words, uint Ground, uint Ink)[] Adverts =
    [
        ("PITCHWRIGHT", 0x101827, 0xF2C14E), ("QUILLBY TEA", 0xB8323C, 0xFFFFFF), ("ORVANE AIR", 0xEEF3FA, 0x24509A), ("TUNNOW TYRES", 0xF0BE36, 0x1A1D24),
        ("MARLEBECK", 0x24509A, 0xFFFFFF), ("FIZZWICK", 0x17805A, 0xFFFFFF), ("HOLM & DARROW", 0x2A2140, 0xE9DDF7),
    ];

    private static readonly SKColor Concrete = Pen.Rgb(0x4A5362);

    private readonly Rng _dice = new(1863);
    /// <summary>
    /// Sprite 0 has to stay the plain one, as Patch names it by number; being white, it takes on
    /// the quad's own colour.
    /// </summary>
    private readonly List<Picture> _sprites = [Picture.Plain(SKColors.White)];
    private readonly List<(int Sprite, Vector2[] Corners, SKColor Colour)> _quads = [];
    private readonly int[][] _spectators;

    private Stadium()
    {
        // The outer array follows the values of Facing, which AddSpectator uses as its index. Four
        // ways of looking with 56 looks each make 224 pictures.
        _spectators = [.. Enum.GetValues<Facing>().Select(facing => Enumerable.Range(0, Looks).Select(_ => Keep(Draw(_dice, facing))).ToArray())];
        AddTrack();
        AddEnd(1);
        AddSide(-1);
        AddSide(1);
        AddBoards([.. Adverts.Select(advert => Keep(Board(advert.Words, advert.Ground, advert.Ink)))]);
        // The near stand comes after the boards because it lies in front of them.
        AddEnd(-1);
        var flag = Keep(CornerFlag());
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            Stand(flag, new(x * Field.HalfWidth, z * Field.GoalLine), SKColors.White);
    }

    public static void Write(Package package)
    {
        var stadium = new Stadium();
        SpriteSheet.Write(package, "ZRT/STAD", stadium._sprites, mostRows: 1024, width: 1024);
        package.Write("ZRT/STAD/Stad", stadium.WriteQuads);
    }

    public static Picture CornerFlag() => Picture.Drawn(new(-4, -40, 24, 4), Sharpness, canvas =>
    {
        canvas.Line(new(0, 0), new(16, -18), 1.8f, SKColors.Black.WithAlpha(80));
        canvas.Shape("M0 -36Q7 -37 14 -31Q8 -29 0 -24Z", Pen.Rgb(0xF7C52E));
        canvas.Shape("M0 -30L14 -31Q8 -29 0 -24Z", Pen.Rgb(0xE2503C));
        canvas.Line(new(0, 0), new(0, -36), 1.9f, SKColors.White);
    });

    private static Picture Board(string words, uint ground, uint ink)
    {
        var area = SKRect.Create(BoardLength * UnitsPerYard, BoardHeight * UnitsPerYard);
        return Picture.Drawn(area, Sharpness, canvas =>
        {
            using var typeface = SKTypeface.FromStream(typeof(Stadium).Assembly.GetManifestResourceStream("Lettering"));
            using var font = new SKFont(typeface, 17, scaleX: 1.12f) { Hinting = SKFontHinting.None, Subpixel = true };
            using var paint = new SKPaint { Color = Pen.Rgb(ink), IsAntialias = true };
            canvas.Clear(Pen.Rgb(0x161B24));
            canvas.Box(SKRect.Inflate(area, -1, -1.6f), 1, Pen.Rgb(ground));
            // DrawText takes the baseline, so it lies 6 below the middle to centre the capitals.
            canvas.DrawText(words, area.MidX, area.MidY + 6, SKTextAlign.Center, font, paint);
        });
    }

    private int Keep(Picture sprite)
    {
        _sprites.Add(sprite);
        return _sprites.Count - 1;
    }

    private void AddTrack()
    {
        var track = Pen.Rgb(0x2B323D);
        foreach (var side in new[] { -1, 1 })
        {
            Patch(side * Field.SideBoards, -FarEnd, side * Far, FarEnd, track);
            Patch(-Far, side * Field.EndBoards, Far, side * FarEnd, track);
        }
        // These two strips lie just inside the near and left boards, the ones that AddBoards tints
        // darker.
        Patch(-Field.SideBoards, -Field.EndBoards, Field.SideBoards, -Field.EndBoards + 0.3f, SKColors.Black.WithAlpha(60));
        Patch(-Field.SideBoards, -Field.EndBoards, -Field.SideBoards + 0.4f, Field.EndBoards, SKColors.Black.WithAlpha(60));
    }

    private void AddEnd(int end)
    {
        var rows = Enumerable.Range(0, (int)((FarEnd - EndStand) / Row)).ToArray();
        foreach (var row in rows)
        {
            var front = end * (EndStand + row * Row);
            Patch(-Far, front, Far, front + end * Row, Concrete.Times(Light(row)));
            Patch(-Far, front, Far, front + end * 0.22f, Concrete.Times(Light(row) * 0.62f));
        }
        // This goes down the screen: the far stand starts with its last row, the near one with row
        // 0 beside the pitch. So nearer people cover those behind them.
        foreach (var row in rows.OrderByDescending(row => end * row))
        {
            // Seats run from -87 to 87. The added 8 puts gangways at seats -8 and -7 and at 9 and
            // 10, which leaves a block behind the goal.
            for (var seat = -(int)(Far / Seat); seat * Seat < Far; seat++)
                AddSpectator(end > 0 ? Facing.Down : Facing.Up, new(seat * Seat, end * (EndStand + row * Row) + (end > 0 ? 0.1f : -1)), row, seat + Block / 2);
        }
        // The far rail stands in front of its first row, so it is drawn after the people.
        if (end > 0)
            Patch(-Far, EndStand - 0.3f, Far, EndStand + 0.15f, Pen.Rgb(0x7C8696));
    }

    private void AddSide(int side)
    {
        var rows = Enumerable.Range(0, (int)((Far - SideStand) / Row)).ToArray();
        foreach (var row in rows)
        {
            var front = side * (SideStand + row * Row);
            Patch(front, -EndStand, front + side * Row, EndStand - 0.3f, Concrete.Times(Light(row)));
            Patch(front, -EndStand, front + side * 0.18f, EndStand - 0.3f, Concrete.Times(Light(row) * 0.62f));
        }
        Patch(side * (SideStand - 0.25f), -EndStand, side * SideStand, EndStand, Pen.Rgb(0x7C8696));
        var facing = side > 0 ? Facing.Left : Facing.Right;
        // Seats are the outer loop so that the crowd is drawn from the top of the screen down.
        // Taking a whole row at a time would let people further up cover nearer ones in the row
        // beside them.
        for (var seat = (int)((EndStand - 1.6f) / Row); seat * Row > -EndStand; seat--)
        {
            foreach (var row in rows)
                AddSpectator(facing, new(side * (SideStand + (row + 0.6f) * Row), seat * Row + row % 2 * 0.2f), row, seat);
        }
        var steward = Keep(Draw(_dice, side > 0 ? Facing.Right : Facing.Left, coatColour: 0xF58A1F));
        // The stewards stand 12.92 yards apart and do not overlap, so they may go up the screen.
        for (var z = -54f; z < 60; z += Block * Row)
            Stand(steward, new(side * (SideStand - 0.7f), z), SKColors.White);
    }

    /// <summary>The higher rows lie in the shade of the roof.</summary>
    private static float Light(int row) => Math.Max(0.5f, 0.92f - 0.028f * row);

    private void AddSpectator(Facing facing, Vector2 seatPlace, int row, int seat)
    {
        // Two seats in 17 stay free. Adding 170 keeps the sum positive for seats down to -85; a
        // negative one would have a remainder of zero or less and count as a gangway.
        var isGangway = (seat + 10 * Block) % Block < 2;
        if (isGangway || _dice.Value < 0.03f)
            return;
        var place = seatPlace + new Vector2(_dice.Range(-0.08f, 0.08f), _dice.Range(-0.06f, 0.1f));
        Stand(_dice.Pick(_spectators[(int)facing]), place, Picture.Grey(Light(row) * _dice.Range(0.88f, 1.05f)));
    }

    private void AddBoards(int[] adverts)
    {
        const int AlongSide = 16;
        const float SideLength = 2 * Field.EndBoards / AlongSide;
        for (var i = 0; i < AlongSide; i++)
        {
            var (near, far) = (i * SideLength - Field.EndBoards, (i + 1) * SideLength - Field.EndBoards);
            var (foot, top) = (Field.SideBoards, Field.SideBoards + 0.85f);
            // Corners start at the picture's upper left and go on to its upper right, lower right
            // and lower left. So the words read up the screen on the left and down it on the
            // right, their feet towards the pitch.
            _quads.Add((adverts[i % adverts.Length], [new(-top, near), new(-top, far), new(-foot, far), new(-foot, near)], Picture.Grey(0.85f)));
            // Starting 3 further on in a list of 7 keeps an advert from facing itself across the
            // pitch.
            _quads.Add((adverts[(i + 3) % adverts.Length], [new(top, far), new(top, near), new(foot, near), new(foot, far)], SKColors.White));
        }
        for (var i = 0; i < 10; i++)
        {
            var left = i * BoardLength - Field.SideBoards;
            Add(adverts[(i + 3) % adverts.Length], left, Field.EndBoards + BoardHeight, left + BoardLength, Field.EndBoards, SKColors.White);
            Add(adverts[(i + 1) % adverts.Length], left, -Field.EndBoards, left + BoardLength, -Field.EndBoards - BoardHeight, Picture.Grey(0.9f));
        }
    }

    private void Stand(int sprite, Vector2 at, SKColor light)
    {
        const float TexelsPerYard = Sharpness * UnitsPerYard;
        var picture = _sprites[sprite];
        // Top is negative for what rises above the anchor, and subtracting it turns the picture's
        // downward axis up. A spectator's -48 texels, at 33.75 to the yard, put his top 1.42 yards
        // above his place.
        var (left, top) = (at.X + picture.Left / TexelsPerYard, at.Y - picture.Top / TexelsPerYard);
        Add(sprite, left, top, left + picture.Width / TexelsPerYard, top - picture.Height / TexelsPerYard, light);
    }

    private void Patch(float x, float z, float x2, float z2, SKColor colour) => Add(0, x, z, x2, z2, colour);

    private void Add(int sprite, float left, float top, float right, float bottom, SKColor colour) =>
        _quads.Add((sprite, [new(left, top), new(right, top), new(right, bottom), new(left, bottom)], colour));

    private void WriteQuads(BinaryWriter writer)
    {
        writer.Write(_quads.Count);
        // Each record takes 96 bytes: 8 of zeros, 4 for the sprite, four corners of 16, and 20
        // more zeros.
        foreach (var (sprite, corners, colour) in _quads)
        {
            writer.Write(0L);
            writer.Write(sprite);
            foreach (var corner in corners)
            {
                writer.Write(corner.X * FileUnitsPerYard);
                writer.Write(0f);
                writer.Write(corner.Y * FileUnitsPerYard);
                writer.Write([colour.Red, colour.Green, colour.Blue, colour.Alpha]);
            }
            writer.Write(new byte[20]);
        }
    }
}
