namespace Pitchwright.Simulation;

/// <summary>What a manager tells the press after a match: his verdict and, unless more than the match was decided, a remark.</summary>
public sealed record PostMatchSpeech(Club Club, Staff? Manager, string Verdict, string Remark)
{
    private const float PointsForAHeadline = 4;
    private const int GoalsOfAWorthyLoser = 3;

    /// <summary>Friendlies interest nobody, and a loaded match has no figures to talk about.</summary>
    public static bool IsHeldAfter(Fixture fixture) =>
        !CompetitionId.IsFirstTeamFriendly(fixture._compID) && fixture.GetTeamStats(home: true) is not null && fixture.GetTeamStats(home: false) is not null;

    /// <summary>Lets one side's manager speak. What the user's own says may make tomorrow's front page.</summary>
    public static PostMatchSpeech Give(Fixture fixture, bool home)
    {
        var club = (home ? fixture._homeTeam : fixture._awayTeam)!;
        var match = new MatchView(fixture.GetTeamStats(home)!, fixture.GetTeamStats(!home)!)
        {
            IsOurLast = !FixtureManager.Instance.AnyRemainingSeasonFixturesForClub(club.ClubID),
        };
        var manager = match.Ours._manager ?? club.GetStaffMember(StaffType.Manager);
        if (League.IsPromotedBy(fixture, club))
            return new(club, manager, Wordings.Next(ScriptTerms.PostMatchPromoted), "");
        if (League.IsWonBy(fixture, club))
            return new(club, manager, Wordings.Next(ScriptTerms.PostMatchChampions), "");
        if (League.IsRelegatedBy(fixture, club))
            return new(club, manager, Wordings.Next(ScriptTerms.PostMatchRelegated), "");

        var penaltyLead = (fixture._homePenalties - fixture._awayPenalties) * (home ? 1 : -1);
        if (penaltyLead != 0)
            return new(club, manager, PostMatchVerdicts.OnPenalties(penaltyLead > 0).Draw(), "");
        if (TwoLegTie.GetMeaning(Math.Sign(match.Lead), fixture, club) is var meaning && meaning != Math.Sign(match.Lead))
            return new(club, manager, PostMatchVerdicts.OnTie(meaning > 0).Draw(), "");

        CheckMatchPointsForHeadline(fixture, match, club);

        // The user speaks for himself, and his mood is his own affair.
        var verdict = PostMatchVerdicts.OnMatch(match, UsersRole.IsManager && club == MyClub ? null : manager).Draw();
        return new(club, manager, verdict, PostMatchRemarks.Draw(match, club._squadController));
    }

    public static string GetResultText(Fixture fixture)
    {
        var (home, away) = (Side(fixture._homeTeam, fixture.HomeMatchScore), Side(fixture._awayTeam, fixture.AwayMatchScore));
        return fixture.WentToPenalties() ? $"{home}\u00a0({fixture._homePenalties}) - {away}\u00a0({fixture._awayPenalties})" : $"{home} - {away}";

        // No line breaks between a club and its goals.
        static string Side(Club? club, int goals) => $"{club?.ClubName}\u00a0{goals}";
    }

    private static void CheckMatchPointsForHeadline(Fixture fixture, MatchView match, Club club)
    {
        if (club != MyClub || Newspaper.IsAnyWaiting)
            return;
        var isClearDefeat = match.Lead < 0
            && (fixture.IsThrashing || match is { MatchPoints: < -PointsForAHeadline, Ours._goals: < GoalsOfAWorthyLoser });
        if (match is { MatchPoints: > PointsForAHeadline, Lead: > 0 } && club._squadController.GetLastMatchHero() is { Position: not PlayingPosition.GK } hero)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.NewsHeadlineScoreWin, fixture._gameID, null, hero._pID);
        else if (isClearDefeat && club._squadController.GetLastMatchCulprit() is { } culprit)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.NewsHeadlineScoreLose, fixture._gameID, null, culprit._pID);
    }
}
