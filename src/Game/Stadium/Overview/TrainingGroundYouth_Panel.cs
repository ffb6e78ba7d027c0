/*
 * Shows the training ground and the academy on one card, each as a picture with its level below.
 * Show updates the pictures and then both summaries from the club.
 */
namespace Pitchwright.Game;

/// <summary>The overview's card of training ground and academy.</summary>
public sealed class TrainingGroundYouth_Panel : Card
{
    /// <summary>
    /// Both summaries are placed by TrainingGroundDisplay, each under its own picture; they are
    /// kept here because this class fills them.
    /// </summary>
    private readonly LevelSummary _training = new();
    private readonly LevelSummary _academy = new();
    private readonly TrainingGroundDisplay _pictures;

    public TrainingGroundYouth_Panel(GroundsPainter painter)
    {
        Title = ScriptTerms.Tap_to_View_Academy_Training_Ground;
        Children = [_pictures = new(painter, _training, _academy)];
    }

    /// <summary>
    /// Each summary gets the next order of its own type, and its texts must be of the same type, as
    /// LevelSummary does not check that they match.
    /// </summary>
    public void Show(Club club)
    {
        _pictures.UpdateDisplay(club);
        _training.Show(
            ConstructionOrder.Next(club, ConstructionType.trainingGround),
            ScriptLocalization.TrainingGroundLevel,
            club.GetTrainingGroundRatingString(true),
            ScriptLocalization.CostUpgradeTrainingGround);
        _academy.Show(
            ConstructionOrder.Next(club, ConstructionType.academy),
            ScriptLocalization.AcademyLevel,
            club.GetAcademyRatingString(true),
            ScriptLocalization.CostUpgradeAcademy);
    }
}
