namespace Pitchwright.Game;

/// <summary>The still picture of a club's stadium, with whatever is being built there.</summary>
public sealed class StadiumView(GroundsPainter painter) : AreaPicture(painter)
{
    public void UpdateStadium(Club club) => Look = AreaLook.Of(club, FocusTarget.Stadium);
}
