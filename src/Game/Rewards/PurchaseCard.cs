namespace Pitchwright.Game;

/// <summary>Something that coins buy, on a card: its picture, what it does and its present price. One that can't be bought rests and says why.</summary>
public abstract class PurchaseCard : ClickArea
{
    private readonly PurchasePicture _picture = new() { Grow = 1, MinHeight = 60 };
    private readonly Label _nameText = new() { FontSize = Letter.Lead, Weight = FontWeight.Bold, Grow = 1, Fit = true, SmallestFontSize = Letter.Small };
    private readonly Label _descriptionText = new() { FontSize = Letter.Small, Colour = Theme.Quiet, Wrap = true, MinHeight = 34, VerticalAlign = Align.Start };
    private readonly Label _effect = new() { Weight = FontWeight.Medium, MinHeight = 20, Fit = true, SmallestFontSize = 11 };
    private readonly CoinPrice _price = new();
    private string? _locked;

    protected PurchaseCard(StoreManager.PurchaseID id)
    {
        PurchaseID = id;
        (Corners, Background, Border, Padding) = (Corner.Card, Card.Surface, Theme.Edge, Space.Row);
        Children =
        [
            new Column
            {
                Children =
                [
                    _picture,
                    new Column
                    {
                        Padding = new(6, Space.Row, 6, 2),
                        Gap = Space.Tight,
                        Firm = true,
                        Children = [new Row { Gap = Space.Row, Align = Align.Centre, Children = [_nameText, _price] }, _descriptionText, _effect],
                    },
                ],
            },
        ];
    }

    public StoreManager.PurchaseID PurchaseID { get; }

    /// <summary>The term of a reason that the screen has for keeping it from being bought.</summary>
    public string? Locked
    {
        get => _locked;
        set
        {
            _locked = value;
            if (IsLive)
                Refresh();
        }
    }

    public void Refresh()
    {
        var purchase = StoreManager.GetPurchaseData(PurchaseID);
        var reason = Locked ?? StoreManager.WhyNot(PurchaseID);
        (_nameText.Text, _descriptionText.Text, _effect.Text) = TextsOf(purchase);
        if (reason is not null)
            _effect.Text = Localization.Text(reason);
        (_effect.Colour, _picture.Opacity, _price.Opacity) = reason is null ? (Theme.Good, 1f, 1f) : (Theme.Middling, 0.4f, 0.5f);
        Clicked = reason is null ? Choose : null;
        _picture.Show(PurchaseID);
        _price.ShowPrice(purchase.GetPrice());
    }

    protected abstract (string Name, string Description, string Effect) TextsOf(StoreManager.CurrencyPurchase purchase);

    protected abstract void Choose();

    /// <summary>The balance changes before a purchase has its effect, so the card looks again a moment later.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        Listen(User.BalanceChanged, () => Invoke(Refresh, 0));
        Refresh();
    }
}
