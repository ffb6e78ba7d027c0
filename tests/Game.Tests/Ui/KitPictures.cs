/*
 * Walks one KitScene through a screen, a warning, a question, a text entry and a save notice, and
 * saves a picture at every stop. The session, club and user are put in place before the stage
 * opens the scene. Nothing is asserted, so a run fails only when something throws.
 */
namespace Pitchwright.Game.Tests;

/// <summary>Pictures of the kit, to look at while working on it: set PICTURES to a folder.</summary>
public class KitPictures
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void Draw(int width, int height)
    {
        // Without a folder the test passes and draws nothing, which keeps ordinary runs free of
        // files.
        if (Environment.GetEnvironmentVariable("PICTURES") is not { Length: > 0 } folder)
            return;

        var club = new Club { ClubID = 20, ClubName = "Saltmarsh Town", Ground = "Breakwater Park", Color1 = "1E7D5A", Color2 = "F2C14E" };
        var session = new GameSession();
        GameSession.Current = session;
        session.DataManager.AddClub(club);
        session.DataManager.CurrentUser = new QXVUser { _club = 20 };
        GameController.Create(session);

        var stage = new Stage(width, height);
        var scene = stage.Scenes.Open(new KitScene());
        scene.Squad.BringIn();
        Save("screen");

        var panels = scene.Panels;
        panels.ShowWarning("Owen Tarrant", "He has been with us since he was nine. If we sell him now, the dressing room will not forgive us before Christmas.",
            AvatarSeed.GetRandomSeed(0, 1), false, true, new Player());
        Save("warning");
        // Escape closes the pop-up on show, so that the next one does not have to wait behind it
        // or share its picture.
        stage.Input.Tap(Key.Escape);
        panels.ShowSimpleQuestionPopUp(SimpleQuestionPopUp.SimpleQuestions.RestartGame);
        Save("question");
        stage.Input.Tap(Key.Escape);
        stage.Run(30);
        panels.ShowTextEntryPopUp(club, true);
        Save("text-entry");
        stage.Input.Tap(Key.Escape);
        stage.Run(30);
        panels.DoNotifiedSave();
        Save("notice");

        void Save(string name)
        {
            // The steps let the opening movement finish before the picture is taken. The width in
            // the file name keeps the two runs apart, as in screen-1280.png and screen-720.png.
            stage.Run(25);
            stage.SavePicture(Path.Combine(folder, $"{name}-{width}.png"));
        }
    }
}
