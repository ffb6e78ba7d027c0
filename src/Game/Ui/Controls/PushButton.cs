namespace Pitchwright.Game;

/// <summary>The game's button: a term or a text, an icon if wanted, and a click that can be heard.</summary>
public class PushButton : Button
{
    private const float LeastMargin = 7;

    private readonly TermLabel _label =
        new() { Weight = FontWeight.Medium, FontSize = Letter.Body, TextAlign = Align.Centre, Fit = true, SmallestFontSize = 11 };
    private readonly Image _icon = new() { Width = 18, Height = 18, Active = false };
    private ButtonKind _kind;

    public PushButton()
    {
        Height = 42;
        Padding = (18, 0);
        Children = [new Row { Gap = Space.Row, Justify = Align.Centre, Align = Align.Centre, Children = [_icon, _label] }];
        Dress();
    }

    public string Term { get => _label.Term; set => (_label.Term, _label.Active) = (value, value.Length > 0 || Icon is null); }

    /// <summary>A text of its own, where no fixed term says it.</summary>
    public string Text { get => _label.Text; set => (_label.Term, _label.Text, _label.Active) = ("", value, value.Length > 0 || Icon is null); }

    public Sprite? Icon
    {
        get => _icon.Sprite;
        set
        {
            _icon.Sprite = value;
            _icon.Active = value is not null;
            _label.Active = _label.Text.Length > 0 || value is null;
        }
    }

    public ButtonKind Kind
    {
        get => _kind;
        set
        {
            _kind = value;
            Dress();
        }
    }

    public float FontSize
    {
        get => _label.FontSize;
        set
        {
            _label.FontSize = value;
            _icon.Size = new(value + 4);
        }
    }

    /// <summary>It spends, signs, sells, sacks, resigns, deletes or is one answer of several: Enter doesn't press it by itself.</summary>
    public bool Deliberate { get; set; }

    public SFX m_buttonSound { get; init; } = SFX.buttonclick;

    public void PlayButtonSound() => SoundManager.Get().PlaySoundEffect(m_buttonSound);

    /// <summary>A long caption takes the margins before it becomes smaller.</summary>
    protected override void Arrange(float width, float height)
    {
        base.Arrange(width, height);
        var (face, room) = (Children[0], height - Padding.Height);
        var wanted = Math.Min(SizeOf(face, float.PositiveInfinity, room).X, width - 2 * LeastMargin);
        if (wanted > width - Padding.Width)
            Put(face, (width - wanted) / 2, Padding.Top, wanted, room);
    }

    protected override void OnEnabled() => Dress();

    protected override void OnClicked()
    {
        PlayButtonSound();
        base.OnClicked();
    }

    private void Dress()
    {
        Background = Kind switch
        {
            ButtonKind.Filled => Glow(ClubTheme.Accent),
            ButtonKind.Danger => Glow(Theme.Danger),
            ButtonKind.Plain => Theme.Control,
            _ => null,
        };
        Border = Kind == ButtonKind.Quiet ? Colour.White.WithAlpha(0.16f) : null;
    }

    /// <summary>Never lighter than the colour itself, on which the white text can just be read.</summary>
    private static Fill Glow(Colour colour) => Fill.Down(colour, Colour.Lerp(colour, Colour.Black, 0.08f));
}
