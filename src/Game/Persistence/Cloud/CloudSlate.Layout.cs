namespace Pitchwright.Game;

public sealed partial class CloudSlate
{
    private static readonly Dictionary<CopyState, string> s_explanations = new()
    {
        [CopyState.None] = ScriptTerms.CloudNoCopy,
        [CopyState.Arriving] = ScriptTerms.CloudArriving,
        [CopyState.TooLarge] = ScriptTerms.CloudTooLarge,
        [CopyState.OfLaterGame] = ScriptTerms.CloudOfLaterGame,
    };

    private readonly Label _account = new() { Colour = Theme.Faint, FontSize = Letter.Small };
    private readonly Column _summary = new();
    private readonly StatusLine _status = new();
    private readonly Column _buttons = new() { Gap = Space.Row };

    protected override Element? Build()
    {
        (Title, Background, Gap) = (ScriptTerms.CloudBackUp, SaveLooks.Solid, Space.Row + 2);
        Children = [_summary, _status, _buttons, _account];
        return base.Build();
    }

    private void ShowWork(string text)
    {
        Show([]);
        _status.ShowWork(text);
    }

    private void ShowSignIn()
    {
        Show([new PushButton { Term = ScriptTerms.LogIn, Icon = Icons.Unlock, Clicked = PanelManager.Instance.GoToLoginPanel }]);
        _status.Show(ScriptLocalization.CloudSignInFirst, Theme.Quiet);
    }

    private void ShowCopy(CloudCopy copy)
    {
        _copy = copy;
        EnableButtons(true);
        Show(ButtonsFor(copy));
        var explanation = s_explanations.TryGetValue(copy.State, out var term) ? Localization.Text(term) : "";
        _status.Show(explanation, copy.State == CopyState.None ? Theme.Quiet : Theme.Middling);
    }

    private void ShowProblem(string sentence)
    {
        EnableButtons(true);
        var buttons = _copy is null ? [] : ButtonsFor(_copy);
        Show(_copy is null or { State: CopyState.Whole } ? [.. buttons, LookAgainButton()] : buttons);
        _status.ShowError(sentence);
    }

    private void Show(List<Element> buttons)
    {
        var save = _copy is { State: CopyState.Whole } ? _copy.AsSave : null;
        (_summary.Children, _summary.Active) = (save is null ? [] : [SaveLooks.Summary(save)], save is not null);
        (_buttons.Children, _buttons.Active) = (buttons, buttons.Count > 0);
        (_account.Text, _account.Active) = (Utils.StringFormat(ScriptLocalization.CloudSignedInAs, Cloud.Account?.DisplayName ?? ""), Cloud.IsSignedIn);
    }

    /// <summary>What a later version of the game has written is left alone.</summary>
    private List<Element> ButtonsFor(CloudCopy copy)
    {
        var mayChange = copy.State != CopyState.OfLaterGame;
        var first = copy.State == CopyState.Whole ? LoadButton() : LookAgainButton();
        var delete = new IconButton { Icon = Icons.Delete, Hint = ScriptLocalization.CloudDelete, Clicked = OnDeleteCloudSave };
        var upload = new PushButton { Term = ScriptTerms.SaveLocalSaveToCloud, Icon = Icons.Share, Clicked = OnSaveLocalSaveToCloud };
        (first.Grow, delete.Active, upload.Active) = (1, mayChange && copy.State != CopyState.None, mayChange && local is { State: SlotState.Good });
        return [new Row { Gap = Space.Row, Align = Align.Centre, Children = [first, delete] }, upload];
    }

    private PushButton LoadButton() =>
        new() { Term = ScriptTerms.LoadCloudSave, Icon = Icons.Load, Kind = local is null ? ButtonKind.Filled : ButtonKind.Plain, Clicked = OnLoadCloudSave };

    private PushButton LookAgainButton() => new() { Term = ScriptTerms.LookAgain, Icon = Icons.Search, Clicked = LookAgain };
}
