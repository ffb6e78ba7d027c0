using static Pitchwright.Simulation.FormationID;

namespace Pitchwright.Simulation.Tests;

public class FormationTests
{
    [Theory]
    [InlineData(_442, 9, DefensiveTactic.HighPressing, 7, 24)]
    [InlineData(_442, 9, DefensiveTactic.DropOff, 7, 21)]
    [InlineData(_442, 9, DefensiveTactic.Balanced, 7, 22)]
    [InlineData(_442, 0, DefensiveTactic.HighPressing, 10, 0)]
    [InlineData(_541, 11, DefensiveTactic.Balanced, 5, 0)]
    [InlineData(Count, 3, DefensiveTactic.Balanced, 5, 0)]
    public void TheDefensiveLineMovesEverybodyButTheKeeper(FormationID formation, int position, DefensiveTactic tactic, int x, int y) =>
        Assert.Equal(new PitchCoord(x, y), FormationManager.GetPositionOrigin(formation, position, tactic));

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
            Assert.Equal(10, FormationManager.GetDefenderCount(formation) + FormationManager.GetMidfielderCount(formation)
                + FormationManager.GetForwardCount(formation));
            Assert.Equal(FormationManager.GetDefenderCount(formation), places.Count(place => place.y is > 0 and < 10));
            Assert.Equal(20 * 5, places.Skip(1).Sum(place => place.x));
        }
    }

    [Theory]
    [InlineData("442D", _442D)]
    [InlineData("442d", _433)]
    [InlineData("4-4-2", _433)]
    [InlineData("541", _541)]
    public void AShortTextNamesAFormation(string text, FormationID formation) =>
        Assert.Equal(formation, FormationManager.GetFormationFromString(text));

    [Theory]
    [InlineData(13, 14, 1)]
    [InlineData(10, 17, 3)]
    [InlineData(11, 15, 1)]
    [InlineData(0, 0, 19)]
    public void AStepAlongThePitchCountsTwice(int x, int y, int distance) =>
        Assert.Equal(distance, new PitchCoord(10, 14).Distance(new PitchCoord(x, y)));
}
