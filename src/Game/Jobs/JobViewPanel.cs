namespace Pitchwright.Game;

/// <summary>The club after its interview, with the contract on the table.</summary>
public sealed class JobViewPanel : BasePanel
{
    private readonly TitleBar _title = new() { Title = ScriptTerms.Contract_Offer };
    private readonly ClubOverview _overview = new() { Grow = 1 };
    private readonly Element _pay = new() { Grow = 1 };
    private readonly PushButton _apply = new()
    {
        Term = ScriptTerms.Accept_Job,
        Icon = Icons.Contract,
        Kind = ButtonKind.Filled,
        Deliberate = true,
        FontSize = Letter.Lead,
    };
    private readonly PushButton _leagueTableBtn = new() { Icon = Icons.League, Height = 34 };
    private JobOffer _offer = null!;

    public void Show(JobOffer offer)
    {
        _offer = offer;
        if (GetParentGroup()?.ActivePanel == this)
            OnShow();
        BringIn();
    }

    /// <summary>Who has a club must leave it first; a first job is signed with the last click of the new career.</summary>
    public void ApplyPressed()
    {
        var panels = PanelManager.Instance;
        if (MyClub is not null)
            panels.Get<ResignPopup>()?.Open(toJoin: _offer.Club);
        else if (!_offer.IsWithinReach)
            panels.Get<InterviewPanel>()?.BringInBadgeWarning(_offer.Club);
        else if (panels.Get<OrientationSelectPanel>() is { } orientation)
            orientation.Show(_offer);
        else
            _offer.Take();
    }

    protected override void OnShow()
    {
        var years = Utils.StringFormat(ScriptLocalization.TalkYears, _offer.Years);
        _title.Subtitle = _offer.RequiredRating == 0 ? years
            : $"{years} · {Utils.StringFormat(ScriptLocalization.CandidatesRequiredMinRating, _offer.RequiredRating)}";
        _overview.Show(_offer.Club, _offer);
        _leagueTableBtn.Active = ClubOverview.IsTableInSeason && PanelManager.Instance.Has(ScreenID.Leagues);
        _pay.Children = [PayFigures.Of(_offer)];
        _apply.Enabled = _offer.Club != MyClub && _offer.Club.KeepsLeague;
    }

    protected override Element Build()
    {
        (_title.Back, _apply.Clicked) = (GoToLastPanel, ApplyPressed);
        (_title.Aside, _leagueTableBtn.Clicked) = ([_leagueTableBtn], () => PanelManager.Instance.ShowLeagueOf(_offer.Club));
        (_apply.Width, _apply.Height) = (Stage!.IsPortrait ? 180 : 260, null);
        if (Stage.IsPortrait)
            _leagueTableBtn.Hint = ScriptLocalization.League_Table;
        else
            _leagueTableBtn.Term = ScriptTerms.League_Table;
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                _title,
                _overview,
                new Card { Padding = Space.Row, Firm = true, Children = [new Row { Gap = Space.Row, Children = [_pay, _apply] }] },
            ],
        };
    }
}
