namespace Pitchwright.Simulation;

/// <summary>A club as it was at one moment, without any tie to the world.</summary>
public sealed record ClubCopy(
    FinanceCopy _financeController, int ClubID, string ClubName, Country Country, int Tier, int LastTier, string Ground, int BoardStyle,
    PlayStyle PlayingStyle, int StadiumLevel, int FacilitiesLevel, int TrainingLevel, int YouthLevel, int FitnessLevel, int MedicalLevel, int KitStyle,
    string Color1, string Color2, int Fanbase, int ExpectedRank, int _oldRank, int _lastSeasonRank)
{
    public static ClubCopy? Of(Club? club) => club is null ? null : new(
        FinanceCopy.Of(club._financeController), club.ClubID, club.ClubName, club.Country, club.Tier, club.LastTier, club.Ground, club.BoardStyle,
        club.PlayingStyle, club.StadiumLevel, club.FacilitiesLevel, club.TrainingLevel, club.YouthLevel, club.FitnessLevel, club.MedicalLevel, club.KitStyle,
        club.Color1, club.Color2, club.Fanbase, club.ExpectedRank, club._oldRank, club._lastSeasonRank);
}
