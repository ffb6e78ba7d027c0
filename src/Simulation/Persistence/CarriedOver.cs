namespace Pitchwright.Simulation;

/// <summary>What a restart takes from one career into the next. It waits in the preferences until the new career is saved.</summary>
public sealed record CarriedOver(int Coins, float Reputation, int ManagerialRating, int Badge)
{
    private const string CoinsKey = "BackedUpCoins";
    private const string ReputationKey = "BackedUpRep";
    private const string RatingKey = "BackedUpManRating";
    private const string BadgeKey = "Badge";

    /// <summary>Coins and badge always; the user's standing only if it is to be kept, else at least what a newcomer gets.</summary>
    public static CarriedOver From(QXVUser user, bool keepStanding) => keepStanding
        ? new CarriedOver(Math.Max(0, user.GetCoinBalance()), user.reputation, user.managerialRating, user.GetCoachingLevel())
        : new CarriedOver(Math.Max(QXVUser.FirstCoins, user.GetCoinBalance()), 0, 0, user.GetCoachingLevel());

    /// <summary>What waits from an earlier restart, if anything does.</summary>
    public static CarriedOver? Find(Preferences preferences) => preferences.HasKey(CoinsKey)
        ? new CarriedOver(preferences.GetInt(CoinsKey), preferences.GetFloat(ReputationKey), preferences.GetInt(RatingKey), preferences.GetInt(BadgeKey))
        : null;

    public static void Forget(Preferences preferences)
    {
        preferences.DeleteKey(CoinsKey);
        preferences.DeleteKey(ReputationKey);
        preferences.DeleteKey(RatingKey);
    }

    public void Keep(Preferences preferences)
    {
        preferences.SetInt(CoinsKey, Coins);
        preferences.SetFloat(ReputationKey, Reputation);
        preferences.SetInt(RatingKey, ManagerialRating);
        preferences.SetInt(BadgeKey, Badge);
    }
}
