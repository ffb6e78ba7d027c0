namespace Pitchwright.Game;

/// <summary>The still pictures of a club's training ground and academy, which grow in turn.</summary>
public sealed class TrainingGroundDisplay : Column
{
    private readonly AreaPicture _training;
    private readonly AreaPicture _academy;

    /// <param name="training">What stands below the first picture.</param>
    /// <param name="academy">What stands below the second.</param>
    public TrainingGroundDisplay(GroundsPainter painter, Element training, Element academy)
    {
        (Grow, Gap) = (1, Space.Row);
        Children = [_training = new(painter), training, _academy = new(painter), academy];
    }

    public void UpdateDisplay(Club club) =>
        (_training.Look, _academy.Look) = (AreaLook.Of(club, FocusTarget.TrainingGround), AreaLook.Of(club, FocusTarget.YouthGround));
}
