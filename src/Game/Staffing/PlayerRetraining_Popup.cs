/*
 * Builds one card for each position that PlayerRetraining returns for the player, and closes once
 * a purchase goes through. The player has to be handed over before the pop-up is shown, because
 * OnShow reads him for the face, the heading and the options. Each card's button carries its own
 * option into Buy.
 */
namespace Pitchwright.Game;

/// <summary>Offers the positions that a player could learn, each with its price.</summary>
public sealed class PlayerRetraining_Popup : PersonPopUp
{
    private readonly RoleChip _position = new();
    private readonly RatingChip _rating = new();
    private readonly TermLabel _explanation = new() { Wrap = true, FontSize = Letter.Lead };
    private readonly Row _options = new() { Gap = Space.Card };
    private Player _player = null!;

    /// <summary>
    /// Only stores the player; the positions themselves are looked up in OnShow.
    /// </summary>
    public void GetPotentialPositions(Player player) => _player = player;

    protected override void OnShow()
    {
        Face.SetPlayer(_player);
        (Title.Term, Subtitle.Text) = (ScriptTerms.TrainingButton, _player.PlayerName);
        (_position.Position, _rating.Rating) = (_player.Position, _player.Overall);
        _options.Children = [.. PlayerRetraining.GetPotentialPositions(_player).Select(OptionCard)];
        // With no options the row is hidden and the explanation says that there are none.
        _options.Active = _options.Children.Count > 0;
        _explanation.Term = _options.Active ? ScriptTerms.TrainingPlayerTime : ScriptTerms.RetrainingNone;
    }

    protected override IReadOnlyList<Element> BuildCard() => [Head(_position, _rating), _explanation, _options, Buttons(CancelButton())];

    private Card OptionCard(PlayerRetraining.Option option)
    {
        var price = new CoinPrice { FontSize = Letter.Title, AlignSelf = Align.Centre };
        price.ShowPrice(option.Price);
        return new Card
        {
            Grow = 1,
            Gap = 12,
            Children =
            [
                new RoleChip { Position = option.Position, Size = new(76, 38), FontSize = Letter.Title, Corners = Corner.Control, AlignSelf = Align.Centre },
                new Figure(ScriptTerms.RetrainingRatingThere) { Grow = 0, Rating = option.Rating },
                price,
                BuyButton(ScriptTerms.RetrainingStart, () => Buy(option)),
            ],
        };
    }

    private void Buy(PlayerRetraining.Option option)
    {
        // IsOpen is tested first, so a click that arrives after closing buys nothing. A purchase
        // that returns false leaves the cards up for another choice.
        if (IsOpen && PlayerRetraining.Buy(_player, option))
            Dismiss();
    }
}
