using static Pitchwright.Simulation.FormationID;

namespace Pitchwright.Simulation.Tests;

public class FormationTests
{
    [Theory]
    [InlineData(_442, 9, 7, 22)]
    [InlineData(_442, 0, 10, 0)]
    [InlineData(_541, 11, 5, 0)]
    [InlineData(Count, 3, 5, 0)]
    public void EveryPlaceHasACellEvenOneThatDoesNotExist(FormationID formation, int position, int x, int y) =>
        Assert.Equal(new PitchCoord(x, y), FormationManager.GetPositionOrigin(formation, position));

    [Theory]
    [InlineData(3, 12, PlayingPosition.CDM, PlayerRole.Midfielder)]
    [InlineData(17, 17, PlayingPosition.WM, PlayerRole.Midfielder)]
    [InlineData(17, 18, PlayingPosition.WF, PlayerRole.Forward)]
    [InlineData(4, 19, PlayingPosition.CAM, PlayerRole.Midfielder)]
    [InlineData(1, 21, PlayingPosition.CF, PlayerRole.Forward)]
    [InlineData(5, 0, PlayingPosition.CB, PlayerRole.GoalKeeper)]
    [InlineData(1, -1, PlayingPosition.FB, PlayerRole.Defender)]
    public void ACellStandsForAPositionAndARole(int x, int y, PlayingPosition position, PlayerRole role)
    {
        Assert.Equal(position, FormationManager.GetPosForPitchCoord(new PitchCoord(x, y)));
        Assert.Equal(role, FormationManager.GetRoleForPitchCoord(new PitchCoord(x, y)));
    }

    [Fact]
    public void EveryFormationHasElevenPlacesOfItsOwn()
    {
        for (var formation = _352; formation < Count; formation++)
        {
            var places = Enumerable.Range(0, 11).Select(i => FormationManager.GetPositionOrigin(formation, i)).ToList();
            Assert.Equal(11, places.Distinct().Count());
            Assert.Equal(FormationManager.GetFormationString(formation)![0] - '0', places.Count(place => place.y is > 0 and < 10));
            Assert.Equal(20 * 5, places.Skip(1).Sum(place => place.x));
        }
    }

    [Theory]
    [InlineData(13, 14, 1)]
    [InlineData(10, 17, 3)]
    [InlineData(11, 15, 1)]
    [InlineData(0, 0, 19)]
    public void AStepAlongThePitchCountsTwice(int x, int y, int distance) =>
        Assert.Equal(distance, new PitchCoord(10, 14).Distance(new PitchCoord(x, y)));
}
