namespace Pitchwright.Game;

/// <summary>A fixed text: it holds a term and reads it again when the language has changed.</summary>
public class TermLabel : Label
{
    private string _term = "";
    private bool _capitals;

    public TermLabel()
    {
    }

    public TermLabel(string term) => Term = term;

    public string Term
    {
        get => _term;
        set
        {
            _term = value;
            if (value.Length == 0)
                Text = "";
            Refresh();
        }
    }

    public bool Capitals
    {
        get => _capitals;
        set
        {
            _capitals = value;
            Refresh();
        }
    }

    /// <summary>Reads the term again. A text that was set by itself stays.</summary>
    public void Refresh()
    {
        if (_term.Length == 0)
            return;
        var text = Localization.Text(_term);
        Text = _capitals ? Localization.Capitals(text) : text;
    }

    protected override void OnEnabled() => Refresh();
}
