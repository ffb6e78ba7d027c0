using static Pitchwright.Simulation.StaffDataCardTrainingIntensity;

namespace Pitchwright.Simulation;

/// <summary>How the club is judged: its ratings, what the board expects, its form and its honours.</summary>
public sealed partial class Club
{
    /// <summary>What a point of the user's own rating adds to his club's appeal to players.</summary>
    internal const float UsersShareInAppeal = 0.125f;

    private int _clubRating = -1;
    private int _staffRating = -1;

    public int GetClubRating()
    {
        if (_clubRating == -1)
            UpdateClubRating();
        return _clubRating;
    }

    public void UpdateClubRating() => _clubRating = _squadController.GetClubRating();

    public int GetStaffRating()
    {
        if (_staffRating == -1)
            UpdateStaffRating();
        return _staffRating;
    }

    public void UpdateStaffRating() => _staffRating = _staffController.GetStaffRating();

    public float GetClubSizeRating() => Math.Min(96, 45 + Fanbase * 0.000009f * (GetTier(true) + 0.5f));

    public float GetFacilitiesReputation() => Tier / 2.5f
        + (2 * YouthLevel + 5 * GetStadiumTier() + FacilitiesLevel + 3 * TrainingLevel + MedicalLevel + FitnessLevel) / 5f;

    /// <summary>How much players want to play here; 0 without a manager.</summary>
    public float GetClubAttractiveness()
    {
        if (GetStaffMember(StaffType.Manager) is not { } manager)
            return 0;

        var userRating = HasUser ? User.GetRating() : 0;
        var score = (userRating + 2 * GetClubRating() + 3 * manager.Rating + 2 * GetClubSizeRating()) * UsersShareInAppeal
            + GetFacilitiesReputation() * 0.5f;
        if (Today.Month <= 5 && _leagueRank > 0)
            score += 1 + 2f / _leagueRank;
        if (GetTier(true) == 1 && _lastSeasonRank is >= 1 and <= 8)
            score += LastSeasonAppeal();
        return score;
    }

    /// <summary>How fast the club's players recover, around 1.</summary>
    public float GetHealingModifier()
    {
        var physio = GetStaffMember(StaffType.Physiotherapist);
        var modifier = (physio is null ? 0.7f : (physio.Rating - 60) / 200f + 1) * (MedicalLevel * 0.04f + 0.9f);
        if (!IsUsersClub)
            return modifier;

        return (HasUser ? (TrainingIntensity)User.trainingIntensity : TrainingIntensity.Balanced) switch
        {
            TrainingIntensity.VeryIntense => modifier + 0.05f,
            TrainingIntensity.Relaxed => modifier - 0.05f,
            _ => modifier,
        };
    }

    /// <summary>The worst league position that still meets an expectation.</summary>
    public static int GetExpectedFinishLowerBound(ExpectedFinish expectedFinish, int tier, Country country)
    {
        if (!HasLeagueOfTier(tier, country))
            return 9;
        if (CompetitionManager.Instance.GetLeague(country, tier) is not { } league)
            return 1;

        var teams = league.GetTeamCount();
        var relegated = league.GetRelegationCount(true);
        var promoted = league.GetPromotionCount(true);
        return (expectedFinish, tier == 1) switch
        {
            (ExpectedFinish.Win, true) => 1,
            (ExpectedFinish.TopFour, true) => 4,
            (ExpectedFinish.QualifyEuropa, true) => 6,
            (ExpectedFinish.Promotion, false) => promoted,
            (ExpectedFinish.Playoffs, false) => promoted + 4,
            (ExpectedFinish.UpperMid, false) => teams / 2 - 2,
            (ExpectedFinish.MidTable, _) => teams / 2 + 2,
            (ExpectedFinish.LowerMid, _) => teams - relegated - 1,
            _ => teams - relegated,
        };
    }

    /// <summary>What a league position means to a board.</summary>
    public static ExpectedFinish GetExpectedFinish(int expectedRank, int tier, Country country)
    {
        if (!HasLeagueOfTier(tier, country))
            return ExpectedFinish.UpperMid;

        foreach (var finish in tier == 1 ? s_topTierFinishes : s_lowerTierFinishes)
        {
            if (GetExpectedFinishLowerBound(finish, tier, country) >= expectedRank)
                return finish;
        }

        // Where nobody goes down, nobody fights for survival.
        return CompetitionManager.Instance.GetLeague(country, tier)?.SendsClubsDown == false ? ExpectedFinish.LowerMid : ExpectedFinish.AvoidRelegation;
    }

    public ExpectedFinish GetExpectedFinish() => GetExpectedFinish(ExpectedRank, Tier, Country);

    public int GetExpectedFinishLowerBound() => GetExpectedFinishLowerBound(GetExpectedFinish(), Tier, Country);

    /// <summary>How many places the club stands below what the board expects.</summary>
    public int GetRankDifference() => _leagueRank - GetExpectedFinishLowerBound();

    /// <summary>The next step up on the board's scale of positions.</summary>
    public int GetNextHighestExpectedRank()
    {
        if (LeagueOfTier() is not { } league)
            return 1;

        var (teams, promoted, relegated) = Places(league);
        if (Tier == 1)
        {
            if (ExpectedRank < 5)
                return 1;
            if (ExpectedRank < 8)
                return 4;
            if (ExpectedRank <= teams / 2 + 2)
                return 7;
        }
        else
        {
            if (ExpectedRank <= promoted)
                return 1;
            if (ExpectedRank <= promoted + 4)
                return promoted;
            if (ExpectedRank <= teams / 2 - 2)
                return promoted + 4;
            if (ExpectedRank <= teams / 2 + 2)
                return teams / 2 - 2;
        }
        return ExpectedRank < teams - relegated ? teams / 2 + 2 : teams - relegated - 1;
    }

    /// <summary>The next step down on the board's scale of positions.</summary>
    public int GetNextLowestExpectedRank()
    {
        if (LeagueOfTier() is not { } league)
            return 1;

        var (teams, promoted, relegated) = Places(league);
        if (Tier == 1)
        {
            if (ExpectedRank <= 1)
                return 4;
            if (ExpectedRank < 5)
                return 7;
            if (ExpectedRank < 8)
                return teams / 2 + 2;
        }
        else
        {
            if (ExpectedRank <= promoted)
                return promoted + 4;
            if (ExpectedRank <= promoted + 4)
                return teams / 2 - 2;
            if (ExpectedRank <= teams / 2 - 2)
                return teams / 2 + 2;
        }
        return teams - relegated - 1;
    }

    /// <summary>What the board expects in return for more money. A step on its scale may stay within one target, so this goes on until it is another.</summary>
    public int GetRankOfHigherTarget()
    {
        var rank = GetNextHighestExpectedRank();
        while (rank > 1 && GetExpectedFinish(rank, Tier, Country) == GetExpectedFinish())
            rank--;
        return rank;
    }

    /// <summary>What the board settles for in return for less money: never a place that meets the present target.</summary>
    public int GetRankOfLowerTarget() => Math.Max(GetNextLowestExpectedRank(), GetExpectedFinishLowerBound() + 1);

    public ExpectedFinish GetNextHighestExpectedFinish() => GetExpectedFinish(GetRankOfHigherTarget(), Tier, Country);

    public bool HasLowerTarget => GetExpectedFinish() switch
    {
        ExpectedFinish.AvoidRelegation => false,
        ExpectedFinish.LowerMid => LeagueOfTier()?.SendsClubsDown != false,
        _ => true,
    };

    public ExpectedFinish GetNextLowestExpectedFinish() => GetExpectedFinish(GetRankOfLowerTarget(), Tier, Country);

    /// <summary>A place in a table, standing alone: 1st.</summary>
    public static string GetPositionString(int pos) => Utils.StringFormat(ScriptLocalization.PlaceInTable, pos);

    /// <summary>Until its league has a result, a club's rank is left over from last season or from the alphabet.</summary>
    public bool HasLeaguePlace => _currentLeague is { HasResult: true };

    public bool IsOnLeagueTarget => HasLeaguePlace && GetRankDifference() <= 0;

    /// <summary>Whether the club is among the last three who stay up, or below them.</summary>
    public bool IsNearTheDrop =>
        _currentLeague is { SendsClubsDown: true } league && _leagueRank > league.GetTeamCount() - league.GetRelegationCount(automaticOnly: true) - 3;

    /// <summary>A dash while it has no place.</summary>
    public string GetCurrentPositionString() => HasLeaguePlace ? GetPositionString(_leagueRank) : "-";

    public string GetExpectedFinishAsString() => Utils.GetExpectedFinishAsString(GetExpectedFinish(), Country) ?? "";

    public string GetBoardStyleString() => BoardStyle switch
    {
        1 => ScriptLocalization.Loyal,
        2 => ScriptLocalization.Supportive,
        3 => ScriptLocalization.Expectant,
        4 => ScriptLocalization.Impatient,
        5 => ScriptLocalization.Erratic,
        _ => "",
    };

    /// <summary>The last results as letters, newest first.</summary>
    public string GetMatchHistory(int count) => string.Join("   ",
        FixtureManager.Instance.GetLastXFixturesForClub(ClubID, count).Select(fixture => fixture.GetWinner() switch
        {
            null => ScriptLocalization.DrawnShort,
            var winner when winner == this => ScriptLocalization.WonShort,
            _ => ScriptLocalization.LostShort,
        }));

    /// <summary>League points of the last matches; -1 when the club hasn't played so many.</summary>
    public int GetPointsEarnedInLastXGames(int numGames, bool leagueOnly)
    {
        var fixtures = leagueOnly && _currentLeague is { } league
            ? FixtureManager.Instance.GetLastXFixturesForClubAndCompetition(ClubID, league._compID, numGames)
            : FixtureManager.Instance.GetLastXFixturesForClub(ClubID, numGames);
        if (fixtures.Count < numGames)
            return -1;

        return fixtures.Sum(fixture => fixture.GetPoints(this));
    }

    /// <summary>Whether all the club's league matches are played and it stands first.</summary>
    public bool HasWonLeague() => _leagueRank == 1
        && _currentLeague is { } league
        && _leagueInfo.played == league.Meetings * (league.GetTeamCount() - 1);

    public bool HasWonDomesticCup()
    {
        var competitions = CompetitionManager.Instance;
        for (var tier = 1; tier <= competitions.GetCupCountForCountry(Country); tier++)
        {
            if (competitions.GetCompetitionWinner(competitions.GetCupID(Country, tier)) == this)
                return true;
        }
        return false;
    }

    public bool HasWonEuropeanCup() => CompetitionManager.Instance.GetCompetitionWinner(CompetitionId.ChampionsLeague) == this
        || CompetitionManager.Instance.GetCompetitionWinner(CompetitionId.EuropaLeague) == this;

    /// <summary>The share by which the board lets its budgets be overspent.</summary>
    public float GetBudgetMargin() => Today.Month == 7 ? 0.2f : 0.04f + (6 - BoardStyle) * 0.01f;

    /// <summary>Counts the days on which the user's club is over its budgets; without a new day only the first is counted.</summary>
    public void CheckBudgets(bool newDay)
    {
        if (!IsUsersClub)
            return;

        var margin = GetBudgetMargin();
        var overWages = (1 + margin) * _financeController.GetWeeklyWageBudget() < _financeController.GetTotalWageBill(true);
        var overTransfers = _financeController.GetRemainingTransferBudget(true) < -(int)(margin * _financeController.TransferBudget);
        User.DaysOverBudget = DaysOver(User.DaysOverBudget, overWages, newDay);
        User.DaysOverTransferBudget = DaysOver(User.DaysOverTransferBudget, overTransfers, newDay);
    }

    private static readonly ExpectedFinish[] s_topTierFinishes =
        [ExpectedFinish.Win, ExpectedFinish.TopFour, ExpectedFinish.QualifyEuropa, ExpectedFinish.MidTable, ExpectedFinish.LowerMid];

    private static readonly ExpectedFinish[] s_lowerTierFinishes =
        [ExpectedFinish.Promotion, ExpectedFinish.Playoffs, ExpectedFinish.UpperMid, ExpectedFinish.MidTable, ExpectedFinish.LowerMid];

    private static int DaysOver(int days, bool over, bool newDay)
    {
        if (!over)
            return Math.Min(days, 0);
        return newDay || days == 0 ? days + 1 : days;
    }

    private static (int Teams, int Promoted, int Relegated) Places(League league) =>
        (league.GetTeamCount(), league.GetPromotionCount(true), league.GetRelegationCount(false));

    private League? LeagueOfTier() => HasLeagueOfTier(Tier, Country) ? CompetitionManager.Instance.GetLeague(Country, Tier) : null;

    private float LastSeasonAppeal() => Country is Country.England or Country.France or Country.Germany or Country.Italy or Country.Spain
        ? Math.Max(0, (8 - _lastSeasonRank) * 0.5f)
        : Math.Max(0, (4 - _lastSeasonRank) / 1.5f);
}
