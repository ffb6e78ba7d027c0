namespace Pitchwright.Simulation;

/// <summary>What the press, a supporter and a player post when the whistle has gone.</summary>
public sealed class MatchPosts(Fixture fixture, Club club)
{
    public const string PressHandle = "@SportsDesk";

    private const int FansForAFollower = 20_000;
    private const int SecondsInAnHour = 3600;

    private readonly int _result = fixture.GetWinner() == club ? 1 : fixture.GetLoser() == club ? -1 : 0;

    private bool Won => Meaning > 0;

    private bool Lost => Meaning < 0;

    private int Meaning => TwoLegTie.GetMeaning(_result, fixture, club);

    /// <summary>Nobody cheers a win that puts the club out, or moans about a defeat that takes it through or a draw that decides its season.</summary>
    private bool IsMixedBlessing => !IsPromotion && !IsTitle && !IsRelegation
        && ((!fixture.WentToPenalties() && Meaning != _result) || (_result == 0 && Newspaper.IsOutcomeWaiting));

    private bool IsPromotion => League.IsPromotedBy(fixture, club);

    private bool IsTitle => League.IsWonBy(fixture, club);

    /// <summary>The league match that sends the club down: nobody writes of anything else.</summary>
    private bool IsRelegation => League.IsRelegatedBy(fixture, club);

    private bool IsLastOfSeason => !FixtureManager.Instance.AnyRemainingSeasonFixturesForClub(club.ClubID);

    private SquadController Squad => club._squadController;

    private int Reach => Math.Max(club.Fanbase / FansForAFollower, 1);

    /// <summary>
    /// A win ends a bad run only if no other lies just behind it, in whatever competition. A defeat straight after a win is no part of one.
    /// After the last match it's over.
    /// </summary>
    private bool IsInBadForm => !IsLastOfSeason && IsBadRun(leagueOnly: false)
        && (Won || (IsBadRun(leagueOnly: true) && club.GetPointsEarnedInLastXGames(2, leagueOnly: false) < 3));

    /// <summary>Nobody writes of the user's own mood, or of a caretaker's.</summary>
    private string? UnhappyManager =>
        !User.PlayingInManagerRole && club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false, Morale: < 45 } manager ? manager.Name : null;

    /// <summary>None after a friendly.</summary>
    public List<SocialPost> Write() =>
        CompetitionId.IsFirstTeamFriendly(fixture._compID) || IsMixedBlessing ? [] : [.. new[] { ByPress(), ByFan(), ByPlayer() }.OfType<SocialPost>()];

    internal TextPool PressTexts()
    {
        if (IsPromotion)
            return new TextPool().Add("SM_Press_Promoted", club.ClubName);
        if (IsTitle)
            return new TextPool().Add("SM_Press_Champions", club.ClubName);
        if (IsRelegation)
            return new TextPool().Add("SM_Press_Relegated", club.ClubName);
        if (Lost && fixture.IsThrashing)
            return new TextPool().Add("SM_Press_Thrashed", club.ClubName);
        var pool = new TextPool().AddRange(Won ? "SM_Press_Win" : Lost ? "SM_Press_Lose" : "SM_Press_Draw", 1, Won || Lost ? 8 : 6, club.ClubName);
        if (!Won && !Lost)
            return pool;
        var stem = Won ? "SM_Press_Win" : "SM_Press_Loss";
        if (IsInBadForm)
            AddThree(pool, stem + "_badform");
        if (UnhappyManager is { } manager)
            pool.Add(stem + "_ManagerConflow", manager).AddRange(stem + "_ManagerConflow", 1, 2, manager, club.ClubName);
        return WithExcuses(pool, "SM_Press_Lose");
    }

    internal TextPool FanTexts()
    {
        if (IsPromotion)
            return new TextPool().Add("SM_Fans_Promoted", club.ClubName);
        if (IsTitle)
            return new TextPool().Add("SM_Fans_Champions", club.ClubName);
        if (IsRelegation)
            return new TextPool().Add("SM_Fans_Relegated", club.ClubName);
        var pool = new TextPool().AddRange(Won ? "SM_Fan_Win" : Lost ? "SM_Fan_Loss" : "SM_Fan_Draw", 1, Lost ? 8 : 6, club.ClubName);
        if (!Won && !Lost)
            return pool;
        var stem = Won ? "SM_Fans_Win" : "SM_Fans_Loss";
        if (IsInBadForm)
            AddThree(pool, stem + "_badform");
        if (UnhappyManager is { } manager)
        {
            pool.Add(stem + "_ManagerConflow", manager)
                .Add(stem + "_ManagerConflow1", manager, club.ClubName)
                .Add(stem + "_ManagerConflow2", club.ClubName, manager);
        }
        return WithExcuses(pool, "SM_Fans_Lose");
    }

    internal TextPool PlayerTexts() => Lost
        ? new TextPool().Add("SM_Player_Loss_Notpicked", club.ClubName).AddRange("SM_Player_Loss_Notpicked", 1, 3, club.ClubName)
        : new TextPool().AddRange(Won ? "SM_Player_Win" : "SM_Player_Draw", 1, Won ? 6 : 4, club.ClubName);

    private static string HandleOf(string name) => "@" + name.Replace(".", "").Replace(" ", "");

    private bool IsBadRun(bool leagueOnly) => club.GetPointsEarnedInLastXGames(6, leagueOnly) is >= 0 and <= 5;

    private SocialPost ByPress() =>
        new(PressHandle, ScriptLocalization.SportsPress, Portrait.Reporter, PressTexts().Draw(), Noticed(3) / 10 * 4, Noticed(3) / 10 * 3, Noticed(3));

    /// <summary>Somebody from the club's country whom the user won't know from any bench, nor take for one of his players, now or once.</summary>
    private SocialPost ByFan()
    {
        var namesOfPlayers = DataManager.Instance.Players.Where(player => player.ClubID == club.ClubID || player.LastClubID == club.ClubID)
            .Select(player => player.PlayerName).ToHashSet();
        var people = DataManager.Instance.Staff.Where(person => person is { _currentClub: null, Position: not StaffType.Manager }
            && person.LastClub != club.ClubID && !namesOfPlayers.Contains(person.Name)).ToList();
        var locals = people.FindAll(person => person.Nationality == Utils.GetNationality(club.Country));
        var fan = Dice.Pick(locals.Count > 0 ? locals : people);
        return new(HandleOf(fan.Name), fan.Name, Portrait.Of(fan)!, FanTexts().Draw(), Reach * 2 / 10 * 2, Reach * 2 / 10, Reach);
    }

    /// <summary>What players write looks ahead to the next match, so there has to be one.</summary>
    private SocialPost? ByPlayer() => IsLastOfSeason || (Lost ? PickLeftOut() : PickFromPitch()) is not { } player ? null : new(
        HandleOf(player.PlayerName), (player._currentClub ?? club).ClubName, Portrait.Of(player)!, PlayerTexts().Draw(),
        Noticed(6) / 10 * 6, Noticed(6) / 10 * 5, Noticed(6));

    /// <summary>Who came on late has no tired legs to write of.</summary>
    private Player? PickFromPitch()
    {
        var players = Squad.GetMatchDaySquad()._activePlayers.OfType<Player>().Where(player => player._lastMatchStats._startTime <= SecondsInAnHour).ToList();
        return players.Count == 0 ? null : Dice.Pick(players);
    }

    /// <summary>
    /// After a defeat only somebody who stayed on the bench has anything to say, and not always. Whoever wasn't on it may be injured or suspended,
    /// and a second keeper is used to it.
    /// </summary>
    private Player? PickLeftOut()
    {
        if (Dice.Range(0, 100) < 51)
            return null;
        var leftOut = Squad.GetLastStartingSubs().FindAll(player => player._lastMatchStats._startTime < 0 && player.Position != PlayingPosition.GK);
        return leftOut.Count == 0 ? null : Dice.Pick(leftOut);
    }

    private int Noticed(int least) => Reach * Dice.Range(least, least + 2);

    private TextPool WithExcuses(TextPool pool, string stem)
    {
        if (Lost && Squad.GetSquadMorale() < 50)
            AddThree(pool, stem + "_SquadConflow");
        if (Lost && Squad.GetSquadFitness() < 50)
            AddThree(pool, stem + "_Squadfitnesslow");
        return pool;
    }

    private void AddThree(TextPool pool, string stem) => pool.Add(stem, club.ClubName).AddRange(stem, 1, 2, club.ClubName);
}
