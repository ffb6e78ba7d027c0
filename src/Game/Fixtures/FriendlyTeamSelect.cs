namespace Pitchwright.Game;

/// <summary>The clubs that would come for one more friendly before the season. A click books it.</summary>
public sealed class FriendlyTeamSelect : BasePanel
{
    private const int Slots = 9;

    private readonly TitleBar _title = new() { Title = ScriptTerms.FriendlyPick };
    private readonly Grid _teams = new() { Gap = Space.Card };
    private readonly TermLabel _nobody = new(ScriptTerms.StoreNeedsClub) { Grow = 1, Colour = Theme.Quiet, TextAlign = Align.Centre };
    private bool _isBooked;

    public void OnSelectTeam(FriendlyOffer offer)
    {
        if (_isBooked || MyClub is not { } club || !offer.Book(club))
            return;

        _isBooked = true;
        GoToLastPanel();
        GetParentGroup()!.Forget(this);
    }

    protected override void OnShow()
    {
        (_isBooked, _nobody.Active, _title.Subtitle) = (false, MyClub is null, DateText.DayOfSeason(FriendlyOffer.Date));
        var offers = MyClub is { } club ? FriendlyOffer.Draw(club, Slots) : [];
        _teams.Children = [.. offers.Select(offer => new FriendlyTeam(offer) { Clicked = () => OnSelectTeam(offer) })];
    }

    protected override Element Build()
    {
        _title.Back = GoToLastPanel;
        (_teams.Columns, _teams.CellHeight) = Stage!.IsPortrait ? (1, 104) : (3, 182);
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, _teams, _nobody] };
    }
}
