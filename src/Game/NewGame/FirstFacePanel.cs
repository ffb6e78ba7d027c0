namespace Pitchwright.Game;

/// <summary>The second step of a new career. The face can't be discarded: it is kept on the way on, and on the way back to the names.</summary>
public sealed class FirstFacePanel : BasePanel
{
    private readonly FaceDesigner _designer = new() { Grow = 1 };

    public override void Dismiss(bool calledByManager)
    {
        User.SetAvatarID(_designer.Face.Pack());
        base.Dismiss(calledByManager);
    }

    protected override void OnShow() => _designer.Load(User);

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar { Title = ScriptTerms.Create_Your_Avatar, Back = GoToLastPanel },
            _designer,
            new StepButton { Term = ScriptTerms.Finish_Avatar, Clicked = PanelManager.Open<GameIntro> },
        ],
    };
}
