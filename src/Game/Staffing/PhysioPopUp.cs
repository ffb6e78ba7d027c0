/*
 * Offers specialist treatment for one injured player. ShowInjuredPlayer keeps the player and
 * brings the pop-up in; OnShow then reads everything from him, including the price and whether
 * treatment can help. A purchase goes through Rehabilitation and closes the pop-up only if it
 * succeeds.
 */
namespace Pitchwright.Game;

/// <summary>What is wrong with an injured player, and what it costs to halve his time out.</summary>
public sealed class PhysioPopUp : PersonPopUp
{
    private readonly TermLabel _explanation = new() { Wrap = true, FontSize = Letter.Lead };
    private readonly FactRow _injury = new(ScriptTerms.ColumnInjury) { ValueColour = Theme.Bad };
    private readonly FactRow _returnDate = new(ScriptTerms.Expected_Return);
    private readonly FactRow _returnToTraining = new(ScriptTerms.This_Player_Will_Return_To_Training_In);
    private readonly CoinPrice _cost = new() { FontSize = 22 };
    private PushButton _buy = null!;
    private Player _injuredPlayer = null!;

    public void ShowInjuredPlayer(Player player)
    {
        // Has to be set before BringIn, because OnShow reads it.
        _injuredPlayer = player;
        BringIn();
    }

    public void PurchasePressed()
    {
        // IsOpen is tested first, so a second click during closing never reaches Buy. If Buy
        // returns false the pop-up stays.
        if (IsOpen && Rehabilitation.Buy(_injuredPlayer))
            Dismiss();
    }

    protected override void OnShow()
    {
        var player = _injuredPlayer;
        Face.SetPlayer(player);
        (Title.Term, Subtitle.Text) = (ScriptTerms.SPECIALIST_PLAYER_REHAB, player.PlayerName);
        _injury.Value = InjuryData.GetInjuryName(player._injuryIndex);
        _returnDate.Value = player.GetEstimatedDaysLeftUntilRecoveryString();
        var days = player.GetDaysUntilFit();
        _returnToTraining.Value = Utils.StringFormat(ScriptLocalization.PhysioDays, days);
        _cost.ShowPrice(StoreManager.GetPlayerRehabPrice(player));
        // This one answer also picks the explanation below, so a disabled button always comes with
        // the text that treatment cannot help.
        _buy.Enabled = Rehabilitation.CanHelp(player);
        _explanation.Term = _buy.Enabled ? ScriptTerms.Send_this_player_away_for_specialist_treatment_and : ScriptTerms.RehabCannotHelp;
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Head(),
        new Card { Children = [_injury, _returnDate, _returnToTraining] },
        _explanation,
        PriceAndButtons(_cost, CancelButton(), _buy = BuyButton(ScriptTerms.RehabSend, PurchasePressed)),
    ];
}
