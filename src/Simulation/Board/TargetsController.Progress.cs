namespace Pitchwright.Simulation;

/// <summary>How far each target has been met. Nothing is ticked off: the club is looked at whenever somebody asks.</summary>
public sealed partial class TargetsController
{
    /// <summary>The league first, then every slot that holds a target; none without a club.</summary>
    public List<BoardTarget> GetChecklist() => MyClub is not { } club ? [] :
    [
        new(ScriptLocalization.League, club.GetExpectedFinishAsString(), club.HasLeaguePlace ? club.GetCurrentPositionString() : "", club.IsOnLeagueTarget),
        .. Enumerable.Range(0, maxSlots).Select(GetSubTargetInfo).OfType<BoardTarget>(),
    ];

    public bool HasHitTarget(int slot) => GetSubTargetInfo(slot) is { IsMet: true };

    public bool HasHitDomesticCupTarget() => HasHitTarget(Array.IndexOf(subTargets, SubTargetType.DomesticCup));

    /// <summary>None for a slot that is empty or doesn't exist.</summary>
    public BoardTarget? GetSubTargetInfo(int slot) =>
        slot is >= 0 and < maxSlots && MyClub is { } club ? Judge(club, subTargets[slot], subTargetValues[slot]) : null;

    private static BoardTarget? Judge(Club club, SubTargetType type, int goal)
    {
        var (money, cups) = (club._financeController, CompetitionManager.Instance);
        return type switch
        {
            SubTargetType.DomesticCup when cups.GetCupID(club.Country, 1) is not "" and var cup => InCup(cups.GetCompetitionName(cup), cup),
            SubTargetType.ChampionsLeague => InCup(ScriptLocalization.ChampionsLeague, CompetitionId.ChampionsLeague),
            SubTargetType.EuropaLeague => InCup(ScriptLocalization.EuropaLeague, CompetitionId.EuropaLeague),
            SubTargetType.MakeProfit => new(ScriptLocalization.Finances, ScriptLocalization.MakeAProfit, Sum(money.GetAnnualNet()), money.GetAnnualNet() > 0),
            SubTargetType.StaffRating => Reach(ScriptLocalization.Staff, ScriptLocalization.ReachRating, club.GetStaffRating()),
            SubTargetType.SquadRating => Reach(ScriptLocalization.Squad, ScriptLocalization.ReachRating, club.GetClubRating()),
            SubTargetType.PromoteYouth => Task(ScriptLocalization.PromoteAYouth, goal == 0),
            >= SubTargetType.TrainingGround and <= SubTargetType.Medical when FacilityOf(club, type) is var (name, level) =>
                Reach(name, ScriptLocalization.UpgradeToLevel, level),
            SubTargetType.StadiumCapacity =>
                new(ScriptLocalization.Stadium, Utils.StringFormat(ScriptLocalization.Capacity, goal), NumberText.Whole(club.GetCapacity(true)),
                    club.GetCapacity(true) >= goal),
            SubTargetType.SponsorshipRevenue =>
                Earn(Utils.StringFormat(ScriptLocalization.SponsorshipRevenue, Sum(goal)), money.GetSponsorshipRevenue(SponsorshipType.max, true)),
            SubTargetType.Under23Side => Task(ScriptLocalization.EstablishU23Side, club.GetStaffMember(StaffType.U23Manager) is not null),
            SubTargetType.Revenue => Earn(Utils.StringFormat(ScriptLocalization.EarnRevenue, Sum(goal)), money.GetAnnualIncome()),
            _ => null,
        };

        BoardTarget InCup(string title, string compID)
        {
            var met = HasHitCupTarget(club, compID, (CupTarget)goal, out var current);
            return new(title, GetCompetitionTargetString((CupTarget)goal), current, met);
        }

        BoardTarget Reach(string title, string format, int present) => new(title, Utils.StringFormat(format, goal), $"{present}", present >= goal);

        BoardTarget Earn(string expectation, int present) => new(ScriptLocalization.Finances, expectation, Sum(present), present >= goal);

        static BoardTarget Task(string expectation, bool done) =>
            new(ScriptLocalization.Squad, expectation, done ? ScriptLocalization.SubTaskComplete : ScriptLocalization.SubTaskNotComplete, done);

        static string Sum(int amount) => Utils.GetFormattedCurrency(amount);
    }

    private static (string Name, int Level) FacilityOf(Club club, SubTargetType type) => type switch
    {
        SubTargetType.TrainingGround => (ScriptLocalization.Training_Ground, club.TrainingLevel),
        SubTargetType.YouthGround => (ScriptLocalization.Youth_Academy, club.YouthLevel),
        SubTargetType.Fitness => (ScriptLocalization.FitnessFacilities, club.FitnessLevel),
        _ => (ScriptLocalization.MedicalFacilities, club.MedicalLevel),
    };

    /// <summary>A round is reached as soon as the club is drawn in it.</summary>
    private static bool HasHitCupTarget(Club club, string compID, CupTarget cupTarget, out string current)
    {
        var cups = CompetitionManager.Instance;
        if (cups.GetCompetitionWinner(compID) == club)
        {
            current = ScriptLocalization.RewardCupWin;
            return true;
        }

        var round = FixtureManager.Instance.GetAllFixturesForClubInCompetition(club.ClubID, compID).Select(match => (int)match._round).DefaultIfEmpty(-1).Max();
        current = round < 0 ? "" : cups.GetRoundName(compID, round);
        return cupTarget switch
        {
            CupTarget.Win => false,
            CupTarget.SemiFinals or CupTarget.QuarterFinals or CupTarget.Last16 => round >= cups.GetRoundCount(compID) - (int)cupTarget,
            CupTarget.ThirdRound => round >= FirstRoundOf(compID) + 2,
            _ => round >= FirstRoundOf(compID),
        };
    }

    /// <summary>Qualifying rounds come before the first one.</summary>
    private static int FirstRoundOf(string compID) =>
        (CompetitionManager.Instance.GetCompetition(compID) as CupData)?._rounds.First(round => round._roundName == ScriptTerms.Round_1)._roundIndex ?? 1;

    private static string GetCompetitionTargetString(CupTarget cupTarget) => cupTarget switch
    {
        CupTarget.Win => ScriptLocalization.Win,
        CupTarget.SemiFinals => ScriptLocalization.Semifinals,
        CupTarget.QuarterFinals => ScriptLocalization.Quarterfinals,
        CupTarget.Last16 => ScriptLocalization.Last16,
        CupTarget.ThirdRound => ScriptLocalization.ThirdRound,
        _ => ScriptLocalization.FirstRound,
    };
}
