namespace Pitchwright.Game;

/// <summary>A pop-up in which the board's face stands beside what it has to say about money.</summary>
public abstract class BoardPopUp : PopUp
{
    private readonly Avatar _boardAvatar = new() { Size = new(88), Firm = true };

    protected override float CardWidth => 600;

    protected override void OnShow() => _boardAvatar.SetFromSeed(AvatarSeed.GetSeedForBoard(MyClub));

    protected Row Speech(string heading, params IReadOnlyList<Element> lines) => new()
    {
        Gap = Space.Page,
        Align = Align.Start,
        Children = [_boardAvatar, new Column { Grow = 1, Gap = Space.Row, Children = [Heading(heading), .. lines] }],
    };

    protected PushButton Cancel() => new() { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss };

    /// <summary>The board answers by mail at once, so the user is taken to it, or told of it where there is no inbox.</summary>
    protected void Ask(Action<FinanceController> request)
    {
        if (MyClub is not { } club)
            return;

        request(club._financeController);
        Dismiss();
        if (PanelManager.Instance.Has(ScreenID.Inbox))
            Screens.ShowMail(MailManager.Instance.GetMail(false)[^1]);
        else
            PanelManager.Instance.ShowBoardsNotice(ScriptLocalization.ReceivedRequest);
    }
}
