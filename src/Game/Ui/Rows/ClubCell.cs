namespace Pitchwright.Game;

/// <summary>A club's badge and name.</summary>
public sealed class ClubCell : Row
{
    private readonly ClubBadge _badge = new();
    private readonly Label _name = new() { Grow = 1 };

    public ClubCell()
    {
        (Gap, Align) = (10, Align.Centre);
        Children = [_badge, _name];
    }

    /// <summary>Whether the name stands before the badge, as for the home side of a fixture.</summary>
    public bool BadgeLast
    {
        set
        {
            _badge.SiblingIndex = value ? 1 : 0;
            _name.TextAlign = value ? Align.End : Align.Start;
        }
    }

    /// <summary>Somebody's club, or that he has none.</summary>
    public void ShowEmployer(Club? club)
    {
        Show(club);
        _name.Text = club?.ClubName ?? ScriptLocalization.FreeAgent;
    }

    /// <summary>One side of a match, which may not be drawn yet.</summary>
    public void ShowSide(Club? club, Club? winner = null)
    {
        Show(club, club is not null && club == winner);
        (_name.Text, _badge.Shown) = (club?.ClubName ?? "???", club is not null);
    }

    public void Show(Club? club, bool strong = false)
    {
        _badge.Shown = true;
        _badge.SetBadge(club);
        _name.Text = club?.ClubName ?? "-";
        _name.Weight = strong ? FontWeight.Bold : FontWeight.Regular;
    }
}
