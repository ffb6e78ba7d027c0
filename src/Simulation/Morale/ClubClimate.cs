using static Pitchwright.Simulation.MoraleTuning;

namespace Pitchwright.Simulation;

/// <summary>What a fortnight at a club does to everybody's mood, as things stand when it is looked at: staff, grounds, money and table.</summary>
internal sealed class ClubClimate
{
    private readonly Club _club;
    private readonly Staff _manager;
    private readonly Staff _assistant;
    private readonly Staff _coach;
    private readonly float _managersMorale;

    public ClubClimate(Club club)
    {
        _club = club;
        _manager = club.GetStaffMember(StaffType.Manager)!;
        _assistant = club.GetStaffMember(StaffType.AssistantManager)!;
        _coach = club.GetStaffMember(StaffType.Coach)!;
        _managersMorale = (_manager.Morale / 20 - 3) * managersMoraleEffectMultiplier;
    }

    public float FansInYou => Facilities + SquadRank + Finances + Riches;

    public float FansInManager => LikeManager(_club.PlayingStyle) + ManagersRating + Expectation + SquadRank;

    public float BoardInManager => ManagersRating + Expectation + WageRank;

    public float BoardInFinances => (Money.GetRemainingWageBudget(true) < 0 ? overWageBudgetEffect : underWageBudgetEffect) + Finances;

    public float BoardInYou => ManagersRating + Facilities + Expectation + SquadRank + WageRank + Riches
        + (_club._staffController.GetWeightedStaffRating() - _club.GetClubRating()) * staffRatingMultiplier
        + (Money.GetFinancialConfidence() - 75) / 100f;

    public float For(Staff member) => Facilities + Expectation + Health + Riches + (member == _manager
        ? HelpersRating + LikeHelpers(_manager.PreferredPlaystyle) + SquadRank
        : ManagersRating + _managersMorale + LikeManager(member.PreferredPlaystyle));

    public float For(Player player) => ManagersRating + _managersMorale + HelpersRating + Training + Intensity + Riches
        + LikeManager(player.PreferredPlaystyle) + LikeHelpers(player.PreferredPlaystyle) + (player.IsInjured() ? injuredMoraleChange : 0);

    private static float Intensity => User.trainingIntensity switch { 0 => -0.5f, 2 => 0.5f, _ => 0 };

    /// <summary>People resent a boss who sits on his coins.</summary>
    private static float Riches => User._coins switch { > 1_000_000 => -3, > 400_000 => -2, _ => 0 };

    private FinanceController Money => _club._financeController;

    private float ManagersRating => (_manager.Rating - _club.GetClubRating()) * managersRatingEffectPerPoint;

    private float HelpersRating => (_assistant.Rating - _club.GetClubRating()) * assManagersRatingEffectPerPoint
        + (_coach.Rating - _club.GetClubRating()) * coachesRatingEffectPerPoint;

    private float Training => _club.LagsBehindStadium(_club.TrainingLevel) ? trainingGroundFacilitiesInSdequateChange : trainingGroundFacilitiesAdequateChange;

    private float Facilities => Training
        + (_club.LagsBehindStadium(_club.YouthLevel) ? youthFacilitiesInAdequateChange : youthFacilitiesAdequateChange)
        + (_club.LagsBehindStadium(_club.FacilitiesLevel) ? commercialFacilitiesInAdequateChange : commercialFacilitiesAdequateChange);

    private float Health => Money.FinancialHealth <= 3 ? financialHealthAboveEffect : financialHealthBelowEffect;

    private float Finances => (6 - Money.FinancialHealth) * 0.25f - 0.75f;

    /// <summary>Until the club has a result, its place in the table is only that of its name.</summary>
    private float Expectation => _club._leagueInfo.played == 0 ? 0
        : _club._leagueRank <= _club.ExpectedRank ? inLineWExpectationsEffect : notInLineWExpectationsEffect;

    private float SquadRank => _club.GetPlaceInLeagueBy(club => club.GetClubRating()) switch
    {
        0 => 0,
        var place => place <= _club.ExpectedRank ? higherThanSquadRatingExp : lowerThanSquadRatingExp,
    };

    private float WageRank => _club.GetPlaceInLeagueBy(club => club._financeController.WageBudget) / 10f - _club.ExpectedRank / 10f;

    private float LikeManager(PlayStyle style) => style == _manager.PreferredPlaystyle ? matchManagersPlayingStyle : doesntMatchManagersPlayingStyle;

    private float LikeHelpers(PlayStyle style) => (style == _coach.PreferredPlaystyle ? matchCoachesPlayingStyle : doesntMatchCoachesPlayingStyle)
        + (style == _assistant.PreferredPlaystyle ? matchAssManagersPlayingStyle : doesntMatchAssManagersPlayingStyle);
}
