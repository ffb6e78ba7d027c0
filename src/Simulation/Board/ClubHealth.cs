/*
 * Rates the club behind MyClub and words the matching tip. GetHealth reads the club's present
 * figures on each call, boils the chosen area down to one number or mood, and lets Above, Below,
 * Within or OfMood turn that into a Health. GetHealthText doesn't work out the health: its caller
 * passes one in, and both enum names become part of the text's key.
 */
namespace Pitchwright.Simulation;

/// <summary>How well the user's club is doing in each of eleven areas, and a tip for each.</summary>
public static class ClubHealth
{
    public enum HintType
    {
        ManagerRating,
        ManagerMorale,
        StaffRating,
        SquadRating,
        SquadMorale,
        SquadFitness,
        Injuries,
        AverageAge,
        Playstyle,
        Atrractiveness,
        ProfitLoss,
        /// <summary>
        /// The upper bound that GetHealthText checks against, so new areas belong before it.
        /// </summary>
        Max,
    }

    public enum Health
    {
        Poor,
        Okay,
        Good,
    }

    /// <summary>
    /// What can't be judged counts as Okay: no club, no manager for his two areas, no league for
    /// the squad's rating.
    /// </summary>
    public static Health GetHealth(HintType type)
    {
        if (MyClub is not { } club)
            return Health.Okay;

        var (squad, rating, manager) = (club._squadController, club.GetClubRating(), club.GetStaffMember(StaffType.Manager));
        // The order of the ProfitLoss arms matters: debt together with a yearly loss is Poor
        // before the result per fan is looked at.
        return type switch
        {
            HintType.ManagerRating when manager is not null => Above(manager.Rating - rating, 3, -2),
            HintType.ManagerMorale when manager is not null => OfMood(manager.Morale),
            HintType.StaffRating => Above(club.GetStaffRating() - rating, 3, -2),
            HintType.SquadRating when club._currentLeague is { } league => Above(rating - league.GetAverageSquadRating(), 3, -3),
            HintType.SquadMorale => OfMood(Mean(squad.GetPlayers().Select(player => player.Morale))),
            HintType.SquadFitness => Within(Mean(squad.GetPlayers().Where(player => !player.IsInjured()).Select(player => player.Fitness)), 70, 90),
            HintType.Injuries => Below(squad.GetNumInjuredPlayers(), 1, 4),
            HintType.AverageAge => Below(GetAgeOfTeam(squad), 24, 29),
            HintType.Playstyle => Within(squad.GetStyleRating(), 0, 2),
            HintType.Atrractiveness => Above(club.GetClubAttractiveness() - rating, 6, 2),
            HintType.ProfitLoss when club._financeController is { Balance: < 0 } money && money.GetAnnualNet() < 0 => Health.Poor,
            HintType.ProfitLoss when club.GetTier(applyLowerLimit: true) == 1 => Within(GetResultPerFan(club), -8, 10),
            HintType.ProfitLoss => Within(GetResultPerFan(club), -2, 2),
            _ => Health.Okay,
        };
    }

    /// <summary>
    /// SquadMorale with Poor looks up "TipsSquadMoralePoor"; a value outside either enum gives an
    /// empty text.
    /// </summary>
    public static string GetHealthText(HintType type, Health health) =>
        type is >= 0 and < HintType.Max && Enum.IsDefined(health) ? Utils.StringFormat(Localization.Text($"Tips{type}{health}{WordingOf(type)}")) : "";

    private static string WordingOf(HintType type) => type is HintType.ManagerRating or HintType.ManagerMorale ? EventWords.ByRole() : "";

    private static Health OfMood(float morale) => Utils.GetMoraleState(morale) switch
    {
        Utils.MoraleState.VeryHappy or Utils.MoraleState.Happy => Health.Good,
        Utils.MoraleState.Okay => Health.Okay,
        _ => Health.Poor,
    };

    /// <summary>
    /// Both bounds are exclusive: with 3 and -2, 4 is Good, 3 is Okay and -2 is Poor.
    /// </summary>
    private static Health Above(float value, float good, float okay) => value > good ? Health.Good : value > okay ? Health.Okay : Health.Poor;

    /// <summary>
    /// With 1 and 4, no injuries are Good, 1 to 3 Okay, 4 Poor.
    /// </summary>
    private static Health Below(int value, int good, int okay) => value < good ? Health.Good : value < okay ? Health.Okay : Health.Poor;

    /// <summary>Okay from the one bound up to and including the other.</summary>
    private static Health Within(float value, float least, float most) => value > most ? Health.Good : value >= least ? Health.Okay : Health.Poor;

    /// <summary>
    /// Average throws on an empty sequence, so nobody to count gives 0.
    /// </summary>
    private static float Mean(IEnumerable<float> values) => values.DefaultIfEmpty().Average();

    /// <summary>
    /// Whole division drops the fraction towards zero: -29000 over 10000 fans is -2, still Okay
    /// against a bound of -2.
    /// </summary>
    private static int GetResultPerFan(Club club) => club._financeController.GetAnnualNet() / Math.Max(1, club.Fanbase);

    private static int GetAgeOfTeam(SquadController squad)
    {
        var team = squad.GetFirstStringPlayers() is { Count: > 0 } firstString ? firstString : squad.GetPlayers();
        // Rounds down: 318 years over 11 players give 28.
        return team.Sum(player => player.GetAge()) / Math.Max(1, team.Count);
    }
}
