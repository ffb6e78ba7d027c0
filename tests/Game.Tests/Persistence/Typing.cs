namespace Pitchwright.Game.Tests;

/// <summary>What the tests of the shared folder and the name editor do with the screens.</summary>
internal static class Typing
{
    /// <summary>Writes into the fields of the topmost pop-up, one text each.</summary>
    public static void Fill(this PlayedGame game, params string[] texts)
    {
        foreach (var (field, text) in Front().FindAll<InputField>().Where(field => field.IsLive).Zip(texts))
        {
            game.Stage.Input.Click(field);
            field.SelectAll();
            game.Stage.Input.Type(text);
        }
        game.Stage.Run();
    }

    /// <summary>Presses a button of the topmost panel, whatever lies below it.</summary>
    public static void Answer(this PlayedGame game, string text)
    {
        game.PlayUntil(() => !UIManager.Instance.InputLocked());
        game.Stage.Input.Click(Front().FindAll<PushButton>().First(button => button.IsLive && button.Text == text));
        game.Stage.Run(30);
    }

    public static void WaitForText(this PlayedGame game, string text)
    {
        game.PlayUntil(() => game.Shows(text));
        game.Stage.Run(30);
    }

    private static BasePanel Front() => PanelManager.Instance.m_panelGroups.Last(group => group.IsPanelActive()).ActivePanel!;
}
