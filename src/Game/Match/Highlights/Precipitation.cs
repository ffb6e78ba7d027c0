using static Pitchwright.Game.ZRTData;

namespace Pitchwright.Game;

/// <summary>Rain with its splashes, or snow, around the camera. Each speck counts down: it waits, appears, lives, and appears again.</summary>
internal sealed class Precipitation
{
    private const int Falling = 64;
    private const int Splashes = 12;
    private const byte RainAlpha = 168;

    private readonly QuadBatch _batch;
    private readonly TSpritePage _page;
    private readonly Rng _dice;
    private readonly Speck[] _specks;

    public Precipitation(EWeather weather, QuadBatch batch, TSpritePage page, Rng dice)
    {
        (_batch, _page, _dice) = (batch, page, dice);
        _specks = weather switch
        {
            EWeather.Rain => [.. Make(Falling, Kind.Drop, 60, 150), .. Make(Splashes, Kind.Splash, 13, 45)],
            EWeather.Snow => Make(Falling, Kind.Flake, 60, 150),
            _ => [],
        };
    }

    private enum Kind { Drop, Splash, Flake }

    /// <summary>A sixtieth of a second.</summary>
    public void Step(Vector2 camera)
    {
        foreach (var speck in _specks)
        {
            var (life, birth) = speck.Kind == Kind.Splash ? (11, 13) : (59, 60);
            speck.Count--;
            speck.Shown = speck.Count >= 0 && speck.Count <= life;
            if (speck.Count == birth || speck.Count == -1)
                Respawn(speck, camera, life);
            else if (speck.Shown && speck.Kind == Kind.Drop)
                speck.Place -= new Vector2(4.8f, 12);
            else if (speck.Shown && speck.Kind == Kind.Flake)
                Drift(speck);
        }
    }

    public void Queue()
    {
        foreach (var speck in _specks)
        {
            if (!speck.Shown)
                continue;
            if (speck.Kind == Kind.Drop)
            {
                _batch.SetQuadSpecial(speck.Quad, 0, speck.Place, 2, 12);
            }
            else if (speck.Kind == Kind.Splash)
            {
                _batch.SetQuad(speck.Quad, speck.Place, _page.GetElement(IGTPAGE.IG_SPLASH5 - speck.Count / 2));
            }
            else
            {
                _batch.SetQuadPosSize(speck.Quad, 0, speck.Place, speck.Size);
                _batch.SetQuadEleAlpha(speck.Quad, 0, (byte)(speck.Alpha * 255));
            }
            _batch.Quad_AddToSorted(speck.Quad, 0);
        }
    }

    private Speck[] Make(int count, Kind kind, int leastWait, int mostWait) =>
    [
        .. Enumerable.Range(0, count).Select(_ =>
        {
            var quad = _batch.Quad_Create(1);
            _batch.SetQuadUVCrop(quad, 0, _page.GetElement(kind == Kind.Flake ? IGTPAGE.IG_SNOW : IGTPAGE.IG_NOTEXTURE), 0, 0, 1, 1);
            _batch.SetQuadEleAlpha(quad, 0, RainAlpha);
            return new Speck(kind, quad) { Count = _dice.Range(leastWait, mostWait) };
        }),
    ];

    private void Respawn(Speck speck, Vector2 camera, int life)
    {
        speck.Place = camera + ZRTVisual.YARDSIZE * new Vector2(_dice.Range(-30f, 30f), _dice.Range(-10, 30));
        (speck.Count, speck.Size, speck.Alpha) = (life, 3 + 5 * _dice.Value, 0);
    }

    private static void Drift(Speck flake)
    {
        flake.Size *= 0.985f;
        flake.Alpha += (1 - flake.Alpha) * 0.1f;
        flake.Place += flake.Size * ((flake.Count & 16) != 0 ? new(-0.1f, -0.2f) : flake.Count % 8 != 0 ? new(0.1f, -0.2f) : new Vector2(0.2f, -0.1f));
    }

    private sealed class Speck(Kind kind, TQuadEle quad)
    {
        public Kind Kind { get; } = kind;

        public TQuadEle Quad { get; } = quad;

        public Vector2 Place { get; set; }

        public int Count { get; set; }

        public bool Shown { get; set; }

        public float Size { get; set; }

        public float Alpha { get; set; }
    }
}
