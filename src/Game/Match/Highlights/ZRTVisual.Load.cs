using SkiaSharp;
using static Pitchwright.Game.ZRTData;

namespace Pitchwright.Game;

public sealed partial class ZRTVisual
{
    private const int MarkerVariance = 3;

    /// <summary>Two texels to a sprite's pixel, which is drawn about three quarters of a unit wide.</summary>
    private const float TexelsPerUnit = 2.5f;

    private static readonly SKColor Shadow = SKColors.Black.WithAlpha(128);

    private readonly HighlightFiles _files;
    private readonly TSpritePage _page;
    private readonly int _hairBase;
    private readonly int _skinBase;
    private readonly int[] _kitBases;
    private readonly TQuadEle[] _players;
    private readonly TQuadEle _ball;
    private readonly TQuadEle _ballShadow;
    private readonly GoalNets _goals;
    private readonly Precipitation _weather;

    public ZRTVisual(HighlightFiles files, Team home, Team away, EWeather weather, EPitch pitch, Rng dice, CancellationToken unwanted = default)
    {
        _files = files;
        using (_page = TSpritePage.Load(files, "ZRT/INGAME", leastElements: (int)IGTPAGE.IG_CORNERFLAG + 1))
        {
            unwanted.ThrowIfCancellationRequested();
            _hairBase = AddLayer("ZRT/KITS/HAIR", 70);
            AddLayer("ZRT/KITS/HAIRLONG", 130);
            _skinBase = AddLayer("ZRT/KITS/SKIN", 190);
            unwanted.ThrowIfCancellationRequested();
            _kitBases = [AddKit(home, 430), AddKit(away, 730)];
            unwanted.ThrowIfCancellationRequested();
            pBatch.SetTexture(new(_page.tex, TexelsPerUnit));
        }
        _players = [.. Enumerable.Range(0, Replay.Players).Select(_ => pBatch.Quad_Create(4))];
        (_ball, _ballShadow) = (pBatch.Quad_Create(1), pBatch.Quad_Create(1));
        _goals = new(pBatch, _page);
        _weather = new(weather, pBatch, _page, dice);
        Ground = HighlightPitch.Create(files, weather, pitch);
        PlayersInitVisual(dice);
        pBatch.SetQuadEleColours(_ball, 0, weather == EWeather.Snow ? new(255, 128, 64) : SKColors.White);
        pBatch.SetQuadEleColours(_ballShadow, 0, Shadow);
    }

    public HighlightPitch Ground { get; }

    public void Dispose()
    {
        pBatch.Mesh.Texture?.Dispose();
        Ground.Dispose();
    }

    private int AddLayer(string sName, int ivOffset)
    {
        using var picture = _files.ReadTexture(sName + "/Image");
        return _page.LoadTo(sName, ivOffset, picture);
    }

    private int AddKit(Team pT, int ivOffset)
    {
        var name = KitFilename(pT.eKitStyle);
        using var picture = _files.ReadTexture(name + "/Image");
        Colourizer.Colourize_Image(picture.Pixels, [.. MarkerHues.Zip(pT.cCols, (hue, colour) => new Colourizer.TColourizer(hue, MarkerVariance, colour))]);
        return _page.LoadTo(name, ivOffset, picture);
    }

    private void PlayersInitVisual(Rng dice)
    {
        foreach (var player in _players)
        {
            var (skin, hair) = (dice.Value, dice.Value);
            pBatch.SetQuadEleColours(player, 0, Shadow);
            pBatch.SetQuadEleColours(player, SkinLayer, new((byte)(200 * skin), (byte)(90 * skin), (byte)(27 * skin)));
            pBatch.SetQuadEleColours(player, HairLayer, new((byte)(200 * hair), (byte)(200 * hair), 0));
        }
    }

    /// <summary>A side's kit: its pattern, and a colour for each of <see cref="EKitColours"/>.</summary>
    public sealed record Team(EKit eKitStyle, IReadOnlyList<SKColor> cCols);
}
