namespace Pitchwright.Game;

/// <summary>A fixed text, named by its term.</summary>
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

    /// <summary>A text that was set by itself stays.</summary>
    private void Refresh()
    {
        if (_term.Length == 0)
            return;
        var text = Localization.Text(_term);
        Text = _capitals ? Localization.Capitals(text) : text;
    }
}
