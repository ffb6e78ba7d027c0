namespace Pitchwright.Game;

/// <summary>Clubs to choose from, and the chosen one on a card that leads to its interview.</summary>
public sealed class JobBrowser : Element
{
    private readonly ScrollList _jobList = new() { Grow = 1, AdditionalItemSpacing = 2 };
    private readonly JobCard _card = new();

    /// <summary>What stands above the list and says what is in it.</summary>
    public IReadOnlyList<Element> Head { get; init; } = [];

    public float ListWidth { get; init; } = 480;

    public PushButton InterviewButton => _card.InterviewButton;

    public JobOffer? Selected { get; private set; }

    public IEnumerable<JobButton> Rows => _jobList.Items.Cast<JobButton>();

    /// <summary>Lists the clubs. The chosen one stays chosen if it is still among them, else the first is.</summary>
    public void Show(IEnumerable<Club> clubs, bool anyClub = false, string emptyTerm = ScriptTerms.JobsNone)
    {
        var offset = _jobList.Offset;
        _jobList.EmptyTerm = emptyTerm;
        _jobList.ClearList();
        foreach (var offer in clubs.Select(club => new JobOffer(club, anyClub)))
            _jobList.AddItem(new JobButton(offer) { Clicked = () => SelectClub(offer) });

        var stays = Rows.Any(row => row.Offer == Selected);
        if (stays)
            _jobList.Offset = offset;
        SelectClub(stays ? Selected : Rows.FirstOrDefault()?.Offer);
    }

    public void SelectClub(JobOffer? offer)
    {
        Selected = offer;
        foreach (var row in Rows)
            row.IsSelected = row.Offer == offer;
        _card.Show(offer);
    }

    protected override Element Build()
    {
        InterviewButton.Clicked = SeeMore_Pressed;
        var list = new Card { Padding = Space.Row, Children = [.. Head, _jobList] };
        if (Stage!.IsPortrait)
        {
            (list.Grow, _card.Height) = (1, 490);
            return new Column { Gap = Space.Card, Children = [list, _card] };
        }

        (list.Width, _card.Grow) = (ListWidth, 1);
        return new Row { Gap = Space.Card, Children = [list, _card] };
    }

    private void SeeMore_Pressed()
    {
        if (Selected is { } offer)
            Screens.StartInterview(offer.Club, offer.AnyClub ? InterviewType.AnyClub : InterviewType.Standard);
    }
}
