/*
 * Runs the player's card: SetPlayer takes the player and asks for an update, and RefreshPanel
 * fills the cards, the report and the buttons. What can be done comes as a list of offers, one
 * list each for a youth, the user's own player and an outsider, and UpdateButtons lays it over the
 * fixed buttons. While the card is shown, changes in deals and retraining ask for another update.
 * A paid approach is noted in a flag that OnFrame acts on later.
 */
namespace Pitchwright.Game;

/// <summary>A player's card: all there is to know about him, and all that can be done about him.</summary>
public sealed partial class PlayerInfo_Panel : LivePanel
{
    /// <summary>
    /// Null until SetPlayer, which has to be called before the card is refreshed or shown.
    /// </summary>
    private Player _player = null!;
    private PlayerActions _actions = null!;
    /// <summary>
    /// What was last known, so that ShowReport can tell a report that has just come in from one
    /// that was there before.
    /// </summary>
    private bool _wasScouted;
    private bool _setupPaidForBid;

    public Player Player => _player;

    public void SetPlayer(Player player)
    {
        // The check comes before the assignment, so a null leaves the earlier player in place.
        _player = player ?? throw new ArgumentNullException(nameof(player), "Null player passed through to player info panel");
        (_actions, _wasScouted, _setupPaidForBid) = (new(player), player.CanSeePotential(), false);
        // An outsider already scouted opens on his potential, the user's own player on the
        // opinion. Since _wasScouted is already set, ShowReport does not take the report for a new
        // one and change the tab.
        _reportTabs.Selected = _wasScouted && !_actions.IsMine ? 1 : 0;
        NeedsUpdate();
    }

    public override void RefreshPanel()
    {
        // A youth is shown under the user's club. For others no club means a free agent.
        var club = _actions.IsYouth ? MyClub : _player._currentClub;
        (_title.TitleText, _title.Subtitle) = (_player.PlayerName, club?.ClubName ?? ScriptLocalization.FreeAgent);
        _portrait.Show(_player, club);
        _ability.SetPlayer(_player);
        _form.SetPlayer(_player);
        _statsDisplay.Active = !_actions.IsYouth;
        _statsDisplay.SetPlayer(_player);
        _contract.SetPlayer(_player);
        ShowReport();
        UpdateButtons();
    }

    /// <summary>
    /// Selecting the tab is not enough: ShowReport still shows the potential only if it can be
    /// seen.
    /// </summary>
    public void ShowPotential()
    {
        _reportTabs.Selected = 1;
        ShowReport();
    }

    protected override void OnShow()
    {
        base.OnShow();
        Listen(TransferMarket.Instance.DealsChanged, NeedsUpdate);
        Listen(PlayerRetraining.Triggered, NeedsUpdate);
        Listen(User.ApproachPaidFor, NotePayment);
    }

    /// <summary>An approach that has been paid for goes on by itself, once the agent has finished.</summary>
    protected override void OnFrame()
    {
        // The payment may be noted while a pop-up is still open, so the approach waits until none
        // is.
        if (!_setupPaidForBid || PanelManager.Instance.IsPopUpActive())
            return;

        // Cleared before the call, so one payment starts one approach and a payment noted during
        // the call is not wiped out.
        _setupPaidForBid = false;
        _actions.OnClickMakeApproach();
    }

    private void NotePayment() => _setupPaidForBid = User.HasPaidToApproach(_player);

    private void ShowReport()
    {
        var isScouted = _player.CanSeePotential();
        // The tab jumps once, when the report comes in. After that the user's own choice of tab
        // stands.
        if (isScouted && !_wasScouted)
            _reportTabs.Selected = 1;
        _wasScouted = _reportTabs.Active = isScouted;
        // Just one of the three reports ends up active. On the first tab an outsider gets the
        // scout's report, while a youth, the user's own player, or anyone when the user has no
        // club gets the opinion.
        _potentialReport.Active = isScouted && _reportTabs.Selected == 1;
        _scoutReport.Active = !_potentialReport.Active && MyClub is not null && !_actions.IsMine && !_actions.IsYouth;
        _opinion.Active = !_potentialReport.Active && !_scoutReport.Active;
        if (_potentialReport.Active)
            _potentialReport.SetPlayer(_player);
        else if (_scoutReport.Active)
            _scoutReport.SetPlayer(_player);
        else
            _opinion.SetPlayer(_player);
    }

    private void UpdateButtons()
    {
        var offers = (_actions.IsYouth ? ForYouth() : _actions.IsMine ? ForOwnPlayer() : ForOutsider()).ToList();
        // A player of the user's who is still growing has six offers, which fills the six buttons.
        // A seventh would not appear without another button.
        foreach (var (index, button) in _buttons.Index())
        {
            button.Active = index < offers.Count;
            if (!button.Active)
                continue;

            // A null WhyNot means the offer can be taken; otherwise the button is disabled and the
            // reason becomes its hint.
            var offer = offers[index];
            (button.Term, button.Icon, button.Enabled, button.Hint) = (offer.Term, offer.Icon, offer.WhyNot is null, offer.WhyNot);
            // The action runs first, then the update that shows its result. Assigning instead of
            // adding keeps handlers from piling up with each refresh.
            button.Clicked = offer.Act + NeedsUpdate;
        }
    }

    private IEnumerable<Offer> ForYouth() =>
        [new(ScriptTerms.Offer_Pro_Contract, Icons.Contract, _actions.PromoteYouth, _actions.WhyNotAct), Potential(ScriptTerms.Get_Potential_Report)];

    private IEnumerable<Offer> ForOwnPlayer()
    {
        // The first offer lands on the large filled button, so the order here also sets the rank.
        yield return new(ScriptTerms.New_Contract, Icons.Contract, _actions.OnClickRenewContract, _actions.WhyNotRenew);
        // Outside the transfer window the button reads Transfer_List even for a player who is
        // listed.
        yield return new(GameController.IsTransferWindowOpen() && _player.IsTransferListed() ? ScriptTerms.RemoveFromTransferList : ScriptTerms.Transfer_List,
            Icons.Transfers, _actions.OnClickTransferListPlayer, _actions.WhyNotList);
        yield return new(_actions.IsLoanedOut ? ScriptTerms.Recall_Player : ScriptTerms.PlayerLendOut, Icons.Handshake, _actions.OnClickLoanOutPlayer,
            _actions.WhyNotLoan);
        yield return new(ScriptTerms.TrainingButton, Icons.Pitch, _actions.GetPotentialPositions_Pressed, _actions.WhyNotRetrain);
        if (_actions.IsStillGrowing)
            yield return Potential(ScriptTerms.PotentialReport);
        yield return new(ScriptTerms.Release_Player, Icons.Exit, () => Screens.OpenTermination(_player), _actions.WhyNotAct);
    }

    private IEnumerable<Offer> ForOutsider()
    {
        yield return new(_actions.NeedsNoBid ? ScriptTerms.Offer_Contract : ScriptTerms.Make_Approach, Icons.Contract, _actions.OnClickMakeApproach,
            _actions.WhyNotApproach);
        if (_actions.IsLoanOffered)
            yield return new(ScriptTerms.Loan_Player, Icons.Handshake, _actions.OnClickLoanPlayer, _actions.WhyNotLoan);
        yield return TransferMarket.Instance.IsShortlisted(_player)
            ? new(ScriptTerms.RemoveFromShortlist, Icons.StarFull, _actions.OnShortlist, _actions.WhyNotAct)
            : new(ScriptTerms.Shortlist_Player, Icons.Star, _actions.OnShortlist, _actions.WhyNotAct);
        // A player who has stopped growing keeps this button if his potential can already be seen.
        if (_actions.IsStillGrowing || _player.CanSeePotential())
            yield return Potential(ScriptTerms.Get_Potential_Report);
    }

    /// <summary>
    /// One button for two states: it opens the purchase until the potential can be seen, and shows
    /// the report from then on.
    /// </summary>
    private Offer Potential(string termToBuy) => _player.CanSeePotential()
        ? new(ScriptTerms.ViewPotential, Icons.Chart, ShowPotential, _actions.WhyNotAct)
        : new(termToBuy, Icons.Chart, () => Screens.OpenPotentialReport(_player), _actions.WhyNotAct);

    private sealed record Offer(string Term, Sprite Icon, Action Act, string? WhyNot);
}
