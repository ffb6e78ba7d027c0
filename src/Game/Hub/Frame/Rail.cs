namespace Pitchwright.Game;

/// <summary>The way to every part of the game: a rail at the left, upright a bar at the bottom. The entry of the shown screen is lit.</summary>
public sealed class Rail(HubScene hub) : Element
{
    private static readonly Colour Shade = Colour.Rgb(0x070B13);

    private readonly ClubBadge _badge = new() { Place = Place.Centre, Size = new(44, 48) };
    private List<RailEntry> _entries = [];
    private ClickArea? _club;

    protected override Element Build()
    {
        (Firm, Background) = (true, Shade);
        return Stage!.IsPortrait ? BuildBar() : BuildRail();
    }

    protected override void OnEnabled()
    {
        Listen(hub.Panels.Changed, Refresh);
        Listen(MailManager.Instance.MailBoxUpdated, Refresh);
        Listen(GameController.Instance?.AdvanceStarted, Refresh);
        Listen(GameController.Instance?.AdvanceFinished, Refresh);
        Refresh();
    }

    private Column BuildRail()
    {
        Width = 76;
        _entries = [.. Destination.OnRail.Where(place => place.IsIn(hub)).Select(Entry)];
        var menu = Entry(Destination.Menu);
        var rail = new Column
        {
            Padding = (8, 10),
            Gap = 4,
            Children = [_club = new ClickArea { Height = 58, Children = [_badge] }, .. _entries, new Element { Grow = 1 }, menu],
        };
        _entries.Add(menu);
        return rail;
    }

    private Row BuildBar()
    {
        Height = 76;
        _entries = [.. Destination.OnBar.Where(place => place.IsIn(hub)).Select(Entry)];
        foreach (var entry in _entries)
            (entry.Grow, entry.Height) = (1, 60);
        return new Row { Padding = (10, 8), Gap = 6, Children = _entries };
    }

    private RailEntry Entry(Destination place) => new(place) { Clicked = () => place.Go(hub) };

    private void Refresh()
    {
        Interactable = hub.Panels.Attention is Attention.Nobody or Attention.Elsewhere && GameController.Instance is not { _advancing: true };
        _badge.SetBadge(MyClub);
        if (_club is not null)
            (_club.Hint, _club.Clicked) = (MyClub?.ClubName, MyClub is not null && Destination.Club.IsIn(hub) ? () => Destination.Club.Go(hub) : null);

        var lit = LitEntry();
        foreach (var entry in _entries)
            entry.Show(entry == lit, entry.Leads.Screen == ScreenID.Inbox ? MailManager.Instance.GetMail(unreadOnly: true).Count : 0);
    }

    /// <summary>The last screen on the user's way that belongs to an entry; upright, those without a place on the bar belong to its last.</summary>
    private RailEntry? LitEntry()
    {
        var section = hub.Main.m_panelHistory.Append(hub.Main.ActivePanel).Select(panel => panel?.Section ?? panel?.ID).LastOrDefault(Destination.IsSection);
        return _entries.Find(entry => entry.Leads.Screen == section && section is not null)
            ?? _entries.Find(entry => entry.Leads == Destination.More && section is not null);
    }
}
