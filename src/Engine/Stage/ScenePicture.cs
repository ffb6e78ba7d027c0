namespace Pitchwright.Engine;

/// <summary>Draws a scene to a PNG file, with no window.</summary>
public static class ScenePicture
{
    /// <returns>The stage, with the scene still on it.</returns>
    public static Stage Save(Scene scene, string path, int width = 1280, int height = 720, int frames = 3)
    {
        var stage = new Stage(width, height);
        stage.Scenes.Open(scene);
        stage.Run(frames);
        stage.SavePicture(path);
        return stage;
    }
}
