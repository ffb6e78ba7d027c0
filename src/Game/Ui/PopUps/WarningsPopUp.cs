namespace Pitchwright.Game;

/// <summary>A warning: who speaks, what he says, and what can be done about it.</summary>
public sealed partial class WarningsPopUp : PopUp
{
    private Player? paramPlayer;
    private Staff? paramStaff;
    private BasePanel? _conversation;
    private PanelBackground? _dark;

    /// <summary>While a warning is shown, and while an agent speaks about one.</summary>
    public bool IsBusy => IsActive() || _conversation is not null;

    public void ShowWarning(WarningEntry warning)
    {
        GameController.Instance?.HaltAdvance();
        Fill(warning);
        (paramPlayer, paramStaff) = (warning.player, warning.staff);
        BringIn();
    }

    /// <summary>The dark behind stays until the next warning, if there is one, has taken this one's place.</summary>
    public override void Dismiss()
    {
        if (_dark is null && WarningPopUpList.Instance.warnings.Count > 0 && GetParentGroup() is { } group && group.ActivePanel == this)
        {
            _dark = group.m_background;
            _dark?.Show();
        }
        base.Dismiss();
    }

    /// <summary>Shows the next warning once this one has gone.</summary>
    public override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        WarningPopUpList.Instance.ShowNextWarning();
        _dark?.Hide();
        _dark = null;
    }

    public void OnDismiss() => Dismiss();

    /// <summary>Makes way for the offer of a better coaching badge.</summary>
    public void UpgradeTier()
    {
        Dismiss();
        PanelManager.Open<UpgradeTierPopUp>();
    }

    /// <summary>Lets the person's agent offer a way around the warning. What else waits comes after he has spoken.</summary>
    public void OnWarningBypass()
    {
        if (paramPlayer is { } player)
            LetAgentSpeak(player.PreferredPlaystyle, player._pID, isStaff: false);
        else if (paramStaff is { } staff)
            LetAgentSpeak(staff.PreferredPlaystyle, staff.StaffID, isStaff: true);
        else
            Dismiss();
    }

    private void LetAgentSpeak(PlayStyle style, int person, bool isStaff)
    {
        WaitForConversation();
        Dismiss();
        TickerTapeList.Instance.NewMessage(Speaker.OfAgent((int)style - 1), TickerTapeEntry.TickerTapePanelType.AgentBribe,
            ScriptLocalization.BtnNo, ScriptLocalization.BtnYes, delay: -1, person, param2: isStaff ? 1 : -1);
    }

    private void WaitForConversation()
    {
        _conversation = PanelManager.Instance.GetTickerTapePopUp();
        if (_conversation is not null)
            _conversation.DismissComplete += EndConversation;
    }

    private void EndConversation()
    {
        _conversation!.DismissComplete -= EndConversation;
        _conversation = null;
        WarningPopUpList.Instance.ShowNextWarning();
    }
}
