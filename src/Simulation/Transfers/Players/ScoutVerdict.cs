namespace Pitchwright.Simulation;

/// <summary>What the scout says of a player.</summary>
public static class ScoutVerdict
{
    /// <summary>1 if he would lift the club's squad, 0 if he would deepen it, -1 if neither.</summary>
    public static int GetGain(Player player, Club club) => (player.GetRoundedOverallRating() - club.GetClubRating()) switch { >= 0 => 1, >= -4 => 0, _ => -1 };

    public static string OnQuality(Player player, Club club) => GetGain(player, club) switch
    {
        1 => ScriptLocalization.ScoutReportAddQuality,
        0 => ScriptLocalization.ScoutReportStrengthen,
        _ => ScriptLocalization.ScoutReportWontImprove,
    };

    public static bool SuitsManager(PlayStyle style, Club club) =>
        Utils.GetPlayingStyleString(style) == Utils.GetPlayingStyleString(club.GetStaffMember(StaffType.Manager)!.PreferredPlaystyle);

    public static string OnStyle(Player player, Club club) => SuitsManager(player.PreferredPlaystyle, club)
        ? UsersRole.Pick(ScriptLocalization.ScoutReportPlayStyleSame, ScriptLocalization.ScoutReportPlayStyleSameManager)
        : ScriptLocalization.ScoutReportPlayStyleDifferent;

    /// <summary>His place at his present club; nothing of the club's own players.</summary>
    public static string OnStatus(Player player, Club club) => player._currentClub is null ? ScriptLocalization.ScoutReportPlayerWithoutClub
        : player._currentClub == club ? ""
        : player.IsTransferListed() ? ScriptLocalization.ScoutReportSquadPlayerDoesntFeature
        : player._squadStatus switch
        {
            SquadStatus.FirstString => ScriptLocalization.ScoutReportImportantFirstTeam,
            SquadStatus.Reserves => ScriptLocalization.ScoutReportSquadPlayerFeatures,
            SquadStatus.Prospects => ScriptLocalization.ScoutReportGoodPotential,
            SquadStatus.Surplus => ScriptLocalization.ScoutReportSquadPlayerDoesntFeature,
            _ => "",
        };

    /// <summary>1 if he would sign for the club, 0 if he might be borrowed or talked round, -1 if neither.</summary>
    public static int GetInterest(Player player, Club club) => player.IsPlayerAttractedToClub(club) ? 1 : player.CanPlayerBePersuadedToJoinClub(club) ? 0 : -1;

    public static string OnInterest(Player player, Club club) => GetInterest(player, club) switch
    {
        1 => ScriptLocalization.ScoutReportInterested,
        < 1 when player.IsPlayerLoanableByClub(club, includeUnlistedProspects: true)
            || MailManager.Instance.DoesMailForPlayerExist(Mail.MailType.LoanOfferClub, player) => ScriptLocalization.ScoutReportLoanOnly,
        0 => ScriptLocalization.ScoutReportPersuadable,
        _ => ScriptLocalization.ScoutReportNotInterested,
    };

    public static string OnPotential(Player player) => player.Potential switch
    {
        > 79 => ScriptLocalization.PotentialReportHighestLevel,
        > 71 => ScriptLocalization.PotentialReportTopLeagues,
        > 63 => ScriptLocalization.PotentialReportSecondTier,
        > 56 => ScriptLocalization.PotentialReportThirdTier,
        > 49 => ScriptLocalization.PotentialReportFourthTier,
        _ => ScriptLocalization.PotentialReportNonLeague,
    };

    /// <summary>What one of his skills may grow to.</summary>
    public static int Project(Player player, float skill) => (int)(player.Potential / player.Overall * skill);
}
