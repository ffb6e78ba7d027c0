/*
 * Keeps the home of an unemployed user up to date. OnShow listens for changes, picks the clubs out
 * of reach and then fills every part once. After that each event refreshes only its own part: the
 * date the user's card and league, the mail its count, the jobs the list.
 */
namespace Pitchwright.Game;

/// <summary>Home for somebody without a club: the vacancies as they come and go, and the button that lets the days pass.</summary>
public sealed partial class UnemploymentHub : BasePanel
{
    private const int ClubsOutOfReach = 8;

    /// <summary>
    /// Picked in OnShow and kept, so that the same clubs stay listed while vacancies come and go.
    /// </summary>
    private List<Club> _outOfReach = [];

    protected internal override bool IsOffered => MyClub is null;

    protected internal override bool OnBackKey() => HomeScreen_Panel.AskToQuit();

    protected override void OnShow()
    {
        Listen(MailManager.Instance.MailBoxUpdated, MailUpdated);
        Listen(JobManager.Instance.JobsUpdated, JobsUpdated);
        Listen(DateManager.Instance.DateChanged, RefreshPanel);
        Listen(User.BadgeChanged, OnShow);
        Listen(User.AgentChanged, OnShow);
        _outOfReach = JobSearch.OutOfReach(ClubsOutOfReach);
        RefreshPanel();
        MailUpdated();
        JobsUpdated();
    }

    private void RefreshPanel()
    {
        // Empty texts are dropped before joining, so that no separator is left dangling.
        _you.Show(User._avatar, $"{User._firstName} {User._lastName}",
            string.Join(" · ", new[] { User._nationality, User.GetCoachingLevelString() }.Where(text => text != "")));
        _rating.Percent = User.GetRating();
        // The top league of the preferred country; if there is none, title and table are left
        // empty.
        var league = CompetitionManager.Instance.GetLeague(User._prefCountry, 1);
        (_league.TitleText, _table.Items) = (league?.Name() ?? "", league is null ? [] : LeagueEntry.Of(league));
    }

    private void MailUpdated() => _mailCount.Value = $"{MailManager.Instance.GetMail(unreadOnly: true).Count}";

    /// <summary>
    /// Union keeps the order and drops repeats, so vacancies come first and a club found in both is
    /// listed once.
    /// </summary>
    private void JobsUpdated() => _browser.Show(JobManager.Instance.LatestFirst.Union(_outOfReach.Where(club => club.KeepsLeague)));
}
