/*
 * Cycles through league tables, giving each one eight seconds. OnEnabled starts a rotation at the
 * user's own league, OnFrame moves it on when the time is up, and SetUpLeagueTable shows whichever
 * league the rotation now points to.
 */
namespace Pitchwright.Game;

/// <summary>The tables of the world, one after another, beginning with the user's own.</summary>
public sealed class PMLeagueTable_Panel : Card
{
    private const float ViewLeagueDuration = 8;

    private readonly CompetitionBadge _badge = new() { Size = new(32) };
    private readonly Label _leagueName = new() { Grow = 1, FontSize = Letter.Lead, Weight = FontWeight.Bold };
    private readonly LeagueTable_Display _leagueTable = new() { Grow = 1 };
    private LeagueRotation? _rotation;
    private float _timeOnLeague;

    public PMLeagueTable_Panel()
    {
        (Padding, Gap) = (6, 2);
        Children = [new Row { Padding = (10, 4), Gap = 10, Align = Align.Centre, Firm = true, Children = [_badge, _leagueName] }, _leagueTable];
    }

    protected override void OnEnabled()
    {
        // Enabling the card again begins a new rotation at the user's league. Without a club no
        // rotation is made, and OnFrame then does nothing.
        if (MyClub is { } club)
            SetUpLeagueTable(_rotation = new(club.Country, club.GetTier()));
    }

    protected override void OnFrame()
    {
        // Time is added up frame by frame, and only once a rotation exists.
        if (_rotation is null || (_timeOnLeague += Stage!.Clock.Delta) < ViewLeagueDuration)
            return;
        // Moves the same rotation object on, so the call below reads the new country and tier from
        // it.
        _rotation.GetNextLeague();
        SetUpLeagueTable(_rotation);
    }

    private void SetUpLeagueTable(LeagueRotation league)
    {
        var id = CompetitionManager.Instance.GetLeagueID(league.currentCountry, league.currentTier);
        (_leagueName.Text, _timeOnLeague) = (CompetitionManager.Instance.GetCompetitionName(id), 0);
        _badge.SetCompetition(id);
        _leagueTable.SetCountry(league.currentCountry);
        _leagueTable.SetTier(league.currentTier);
    }
}
