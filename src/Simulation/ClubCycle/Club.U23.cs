namespace Pitchwright.Simulation;

/// <summary>The weekly friendly of the user's young players: arranged on Monday, played on Friday, and kept in no table.</summary>
public sealed partial class Club
{
    /// <summary>The user reads of every third match or so. His word on guests holds until he is asked again.</summary>
    private const int DaysBetweenU23Letters = 20;

    private const int GoalsThatLeaveNobodyToPraise = 3;
    private const int OldestU23Guest = 29;

    public void CheckForU23Game()
    {
        User.U23OpponentClubID = CanPlayU23GameThisWeek() && SelectU23OpponentAndSendMail() is { } opponent ? opponent.ClubID : -1;
        SeasonMarks.Instance.U23GameArranged = Today;
    }

    public static bool IsU23Season => Today.Month is not (5 or 6 or 7);

    public bool CanPlayU23GameThisWeek() =>
        IsU23Season
        && GetStaffMember(StaffType.U23Manager) is not null
        && FixtureManager.Instance.GetNextFixtureForClub(this) is { _matchDate.DayOfWeek: < DayOfWeek.Tuesday or > DayOfWeek.Thursday };

    public Club? SelectU23OpponentAndSendMail()
    {
        if (GetStaffMember(StaffType.U23Manager) is not { } u23Manager)
            return null;

        var tiers = Math.Min(CompetitionManager.Instance.GetLeagueCountForCountry(Country), 3);
        var candidates = DataManager.Instance.Clubs
            .Where(club => club.Tier >= 1 && club.Tier <= tiers && club.Country == Country && club != this && club.ClubID != User.U23OpponentClubID)
            .ToList();
        if (candidates.Count == 0)
            return null;

        var opponent = Dice.Pick(candidates);
        if (!SeasonMarks.Instance.TakeTurn(Mail.MailType.U23GameThisWeek, DaysBetweenU23Letters))
            return opponent;

        User.FirstTeamPlayersApprovedForNextU23Match = true;
        var (type, sender) = User.PlayingInManagerRole
            ? (Mail.MailType.U23GameThisWeekToManager, GetStaffMember(StaffType.AssistantManager))
            : (Mail.MailType.U23GameThisWeek, u23Manager);
        if (sender is not null)
            MailManager.Instance.AddMail(type, sender.Name, expiry: 7, action: MailAction.Attention,
                club: opponent, fixedString: GetFirstTeamPlayersInU23MatchString());
        return opponent;
    }

    /// <summary>The three youngest reserves who are fit and lack practice.</summary>
    public List<Player> GetFirstTeamPlayersInU23Match() =>
    [
        .. _squadController.GetPlayers()
            .Where(player => player is { _squadStatus: SquadStatus.Reserves, matchSharpness: <= 69, Fitness: > 90 } && player.GetAge() <= OldestU23Guest)
            .OrderBy(player => player.GetAge())
            .Take(3),
    ];

    public string? GetFirstTeamPlayersInU23MatchString() =>
        GetFirstTeamPlayersInU23Match() is [_, ..] players ? string.Join('\n', players.Select(player => player.PlayerName)) : null;

    public List<Player> GetAllPlayersInU23Match() =>
    [
        .. GetProspectsInU23Match(),
        .. User.FirstTeamPlayersApprovedForNextU23Match ? GetFirstTeamPlayersInU23Match() : [],
        .. YouthManager.Instance.GetYouths(),
    ];

    /// <summary>A prospect who has made the first eleven isn't needed here.</summary>
    private List<Player> GetProspectsInU23Match() =>
        _squadController.GetProspectPlayers().FindAll(player => !player.IsInjured() && !_squadController.WasPlayerInLastStartingEleven(player));

    /// <summary>Guests from the first team are nobody's discovery. They are named only for want of others.</summary>
    private List<Player> GetYoungstersToPraise()
    {
        List<Player> youngsters = [.. GetProspectsInU23Match(), .. YouthManager.Instance.GetYouths()];
        return youngsters.Count < 2 ? GetAllPlayersInU23Match() : youngsters;
    }

    public void CheckForU23Result()
    {
        if (SeasonMarks.Instance.U23GameArranged != Today.AddDays(DayOfWeek.Monday - DayOfWeek.Friday)
            || GetStaffMember(StaffType.U23Manager) is not { } u23Manager
            || DataManager.Instance.GetClub(User.U23OpponentClubID) is not { } opponent)
            return;

        var (home, away) = Dice.Range(0, 100) < 51 ? (opponent, this) : (this, opponent);
        var game = new Fixture { _fixtureType = FixtureType.U23, _compID = CompetitionId.U23, _matchDate = Today }.SetPairing(home, away);
        new MatchEngine(GameSession.Current).QuickSimFixture(game, forceLoss: false);

        if (GetYoungstersToPraise() is not { Count: >= 2 } players || !SeasonMarks.Instance.TakeTurn(Mail.MailType.U23Game, DaysBetweenU23Letters))
            return;

        var wasThrashed = game.GetLoser() == this && Math.Abs(game._homeScore - game._awayScore) >= GoalsThatLeaveNobodyToPraise;
        var (first, second) = wasThrashed ? (-1, -1) : DrawTwo(players);
        MailManager.Instance.AddMail(Mail.MailType.U23Game, u23Manager.Name, expiry: 7, action: MailAction.Attention, club: opponent,
            value1: first, fixedString: $"{home.ClubName} {game._homeScore} - {away.ClubName} {game._awayScore}", value2: second);
    }

    private static (int First, int Second) DrawTwo(List<Player> players)
    {
        var first = Dice.Pick(players);
        players.Remove(first);
        return (first._pID, Dice.Pick(players)._pID);
    }
}
