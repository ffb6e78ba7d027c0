using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Paints still pictures of a club's areas; several pictures share its model and its shadows.</summary>
public sealed class GroundsPainter(Club club)
{
    private readonly GroundsModel _model = new(Livery.Of(club), area => AreaLook.Of(club, area));
    private readonly FlatRenderer _renderer = new();

    public SKImage Paint(AreaLook look, int width, int height)
    {
        _model.Show(look);
        return _renderer.Draw(_model.Meshes, _model.ViewOf(look.Area), width, height);
    }
}
