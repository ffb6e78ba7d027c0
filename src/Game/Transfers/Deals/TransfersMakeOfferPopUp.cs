/*
 * Runs the haggling over a transfer fee on top of a FeeNegotiation, which holds the offer, its
 * range, the budget and the state. SetPlayer must come before the pop-up is shown, because OnShow
 * and nearly everything after it read _talk. An accepted answer goes through ProcessOffer and then
 * SetupState, which redraws buttons, colours and speech from the new state, while a step up or
 * down redraws only the figures. Once a fee is agreed, OnSaid starts a timed Leave that closes the
 * pop-up.
 */
namespace Pitchwright.Game;

/// <summary>The talk about a fee, across the other manager's desk.</summary>
public sealed partial class TransfersMakeOfferPopUp : BarePopUp
{
    private const float SecondsToEnjoyADeal = 2;

    /// <summary>The button that made an offer accepts his price next: the second half of a double click must not.</summary>
    private const float SecondsBetweenAnswers = 0.4f;

    /// <summary>
    /// Seconds since SetupState last ran. OnFrame adds to it, and OnAccept ignores a click while it
    /// is below SecondsBetweenAnswers.
    /// </summary>
    private float _sinceAnswer;
    private FeeNegotiation _talk = null!;
    private Routine? _leaving;

    public override Attention Holds => Attention.Conversation;

    protected override Element? FirstFocus => _offer.More.Enabled ? _offer.More : _offer.Less;

    private bool IsAgreed => _talk.State == TransferOfferState.feeAgreed;

    public void SetPlayer(Player player, Club buyer, int startValue) => _talk = new FeeNegotiation(player, buyer, startValue);

    protected override void OnShow()
    {
        var (player, seller) = (_talk.Player, _talk.Player._currentClub);
        var manager = seller?.GetStaffMember(StaffType.Manager);
        _desk.SetClub(seller);
        _avatar.SetStaff(manager);
        (_avatarName.Text, _avatarClubName.Text) = (manager?.Name ?? "", Localization.Capitals(seller?.ClubName ?? ""));
        _playerFace.SetPlayer(player);
        _playerName.Text = Utils.StringFormat(ScriptLocalization.OfferForPlayer, player.PlayerName);
        (_position.Position, _rating.Rating) = (player.Position, player.Overall);
        _valuation.Text = Utils.StringFormat(ScriptLocalization.PlayerValuation, Utils.GetFormattedCurrency(player.GetGenericPlayerValuation()));
        _header.Background = Fill.Across(Colour.Lerp(ClubTheme.Accent, Theme.Ink, 0.5f), Theme.Ink);
        SetupState();
    }

    protected override void OnFrame() => _sinceAnswer += Stage!.Clock.Delta;

    protected internal override bool OnBackKey()
    {
        OnBack();
        return true;
    }

    private void SetupState()
    {
        // A farewell still waiting from an earlier state would close the pop-up in the middle of
        // this one.
        _leaving?.Stop();
        _sinceAnswer = 0;
        _back.Active = !IsAgreed;
        _back.Term = _talk.IsHaggling ? ScriptTerms.Back : _talk.IsTakeItOrLeaveIt ? ScriptTerms.PullOut : ScriptTerms.ButtonOkay;
        _accept.Active = _talk.IsHaggling || _talk.IsTakeItOrLeaveIt;
        _accept.Term = _talk.IsHaggling ? ScriptTerms.SUBMIT_OFFER : ScriptTerms.Accept;
        _offer.Less.Active = _offer.More.Active = _talk.IsHaggling;
        _offer.Value.Colour = IsAgreed ? Theme.Good : _talk.IsTakeItOrLeaveIt ? Theme.Coins : Theme.Text;
        _whoseOffer.Term = _talk.IsTakeItOrLeaveIt ? ScriptTerms.TheirPrice : ScriptTerms.YourOffer;
        ShowOffer();
        _speech.Say(_talk.Speech);
    }

    private void ShowOffer()
    {
        // The share divides the offer by the budget as floats: 5 million out of 20 million fills
        // 0.25. Math.Max keeps a budget of zero or less from being the divisor, and an offer above
        // the budget turns the bar to the bad colour.
        var (offer, budget) = (_talk.GetActualOffer(), _talk.Budget);
        // Less works only above the bottom of the range and More only below its top, so a step
        // can't start from the edge outwards.
        _offer.Show(Utils.GetFormattedCurrency(offer), offer > _talk.Range.Min, offer < _talk.Range.Max);
        (_share.Value, _share.Fill) = ((float)offer / Math.Max(1, budget), offer > budget ? Theme.Bad : Theme.Good);
        _availableFunds.Text = Utils.StringFormat(ScriptLocalization.TransferFundsAmount, Utils.GetFormattedCurrency(budget));
    }

    private void Step(int way)
    {
        if (way > 0)
            _talk.IncreaseOffer();
        else
            _talk.DecreaseOffer();
        ShowOffer();
    }

    private void OnAccept()
    {
        if (_sinceAnswer < SecondsBetweenAnswers)
            return;

        _talk.ProcessOffer();
        if (_talk.State != TransferOfferState.blocked)
        {
            SetupState();
            return;
        }

        // A blocked talk has no further state to draw, so the pop-up goes first and the board's
        // notice comes up in its place.
        Dismiss();
        PanelManager.Instance.ShowBoardsNotice(ScriptLocalization.Offerreceived);
    }

    private void OnBack()
    {
        _talk.PullOut();
        Dismiss();
    }

    /// <summary>
    /// Cuts the speech short. With a fee agreed it also leaves at once, without the pause that
    /// Leave would make.
    /// </summary>
    private void OnClickThrough()
    {
        _speech.Finish();
        if (IsAgreed)
            Dismiss();
    }

    private void OnSaid()
    {
        if (IsAgreed)
            _leaving = Start(Leave());
    }

    private IEnumerator Leave()
    {
        yield return Wait.Seconds(SecondsToEnjoyADeal);
        Dismiss();
    }
}
