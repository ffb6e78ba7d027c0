namespace Pitchwright.Game;

/// <summary>The goals of a match, with those of a shoot-out in brackets; before the match a v.</summary>
public sealed class ScoreChip : Chip
{
    private const float Widest = 84;

    public ScoreChip() => (Height, FontSize) = (24, Letter.Body);

    public void Show(Fixture fixture)
    {
        var shootOut = fixture._played && fixture.WentToPenalties() ? $" ({NumberText.ShootOut(fixture._homePenalties, fixture._awayPenalties)})" : "";
        Show(fixture._played ? NumberText.Score(fixture.HomeMatchScore, fixture.AwayMatchScore) + shootOut : ScriptLocalization.v,
            fixture._played ? Theme.Control : Colour.Clear);
        (Width, Colour) = (shootOut.Length > 0 ? Widest : 54, fixture._played ? Theme.Text : Theme.Faint);
    }
}
