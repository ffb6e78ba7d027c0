namespace Pitchwright.Game;

/// <summary>Asks whether, and how, the career shall begin anew.</summary>
public sealed partial class SimpleQuestionPopUp : PopUp
{
    public enum SimpleQuestions { RestartGame = 0 }

    private SimpleQuestions question;

    public void SetQuestion(SimpleQuestions askQuestion) => question = askQuestion;

    /// <summary>A new career altogether.</summary>
    public void OnOkay1() => Restart(preserveRep: false);

    /// <summary>A new world, in which the user's good name is known.</summary>
    public void OnOkay2() => Restart(preserveRep: true);

    public void OnDecline() => Dismiss();

    private void Restart(bool preserveRep)
    {
        if (question == SimpleQuestions.RestartGame)
            Stage!.Scenes.Show(new Restart(preserveRep));
    }
}
