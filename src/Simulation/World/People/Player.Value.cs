namespace Pitchwright.Simulation;

/// <summary>What he is worth, what he asks for, and whether he would come.</summary>
public sealed partial class Player
{
    private const int HighestMinimumWage = 270_000;

    /// <summary>How much more than his worth he asks for; the last negotiation sets it.</summary>
    private float _baseRatingModifier = 1.3f;

    /// <summary>What people in the game would say he is worth.</summary>
    public int GetGenericPlayerValuation()
    {
        if (_currentClub is null)
            return 0;
        var quality = MathF.Max(0.15f, GetQuality(_currentClub, ageOfDecline: 32));
        var factor = _squadStatus switch
        {
            SquadStatus.FirstString => 8,
            SquadStatus.Reserves => 6,
            SquadStatus.Prospects or SquadStatus.Surplus => 4,
            _ => 0,
        };
        return RoundAmount(quality * 0.8f * GetPricedRating() * AverageWage(_currentClub) * factor);
    }

    /// <summary>The lowest fee that his club asks for; less when it wants to sell.</summary>
    public int GetMinTransferFee(bool listed)
    {
        if (_currentClub is null)
            return 0;
        var quality = MathF.Max(0.05f, GetQuality(_currentClub, ageOfDecline: 30)) * 0.8f;
        var (listedFactor, factor, starFactor) = _squadStatus switch
        {
            SquadStatus.FirstString => (6f, 8f, 1.5f),
            SquadStatus.Reserves => (5f, 6f, 1.4f),
            SquadStatus.Prospects => (4f, 5f, 1f),
            SquadStatus.Surplus => (2.5f, 4f, 1.5f),
            _ => (0f, 0f, 0f),
        };
        var fee = quality * GetPricedRating() * AverageWage(_currentClub) * (listed ? listedFactor : factor);
        return RoundAmount(IsStarPlayer() ? fee * starFactor : fee);
    }

    /// <summary>The lowest fee that his club takes today: time is on the buyer's side.</summary>
    public int GetMinFeeThatTheClubWillAccept()
    {
        var patience = Math.Clamp(GetRemainingContractMonths() / 12f * 0.25f + 0.5f, IsStarPlayer() ? 0.9f : 0.5f, 1.25f);
        var fee = patience * GetMinTransferFee(IsTransferListed());
        return RoundWage(IsTransferListed() ? MathF.Min(fee, ListedValue) : fee);
    }

    public int GetBaseValueToClub(Club club)
    {
        var clubRating = club.GetClubRating();
        var age = GetAge();
        if (age <= 20)
        {
            var promise = (Overall + Potential) / 2;
            return (int)(promise * AverageWage(club) * (MathF.Max(-0.85f, (promise - clubRating) * 0.02f) + 1) * 3);
        }
        var above = (Overall - clubRating) * (Overall > clubRating ? 0.03f : 0.05f);
        return (int)(Overall * AverageWage(club) * (MathF.Max(-0.85f, above + Math.Min(0, 29 - age) * 0.05f) + 1) * 5);
    }

    /// <summary>The lowest wage that somebody of his rating works for.</summary>
    public float GetMinimumWage()
    {
        var level = Math.Clamp((Overall - 40) / 30, 0, 1.6f) - 1.4f;
        var wage = level < 0
            ? MathF.Max(MathF.Pow(2, 10 * level) * 50_000 + 50, 250)
            : MathF.Max((MathF.Pow(2, 10 * level) + 2) * 20_000, 100);
        return MathF.Min(MathF.Max(Utils.RoundToSignificantFigure(wage), wage), HighestMinimumWage);
    }

    /// <summary>What a club expects to pay him, never twice the same.</summary>
    public int GetWageEstimateForClub(Club club) => GetWageEstimateForClub(club, Dice);

    internal int GetWageEstimateForClub(Club club, Rng dice)
    {
        var above = Overall - club.GetClubRating();
        var (mood, slope, cap) = above > 0
            ? (dice.Range(1.24f, 1.28f), dice.Range(0.1f, 0.11f), 3f)
            : (dice.Range(1f, 1.05f), dice.Range(0.045f, 0.05f), 1.9f);
        return Math.Max(150, (int)(mood * AverageWage(club) * Math.Clamp(above * slope + 1, 0.1f, cap)));
    }

    /// <summary>What his agent opens with, and the least that he signs for.</summary>
    public void GetNewMinimumAndAgentDemands(Club biddingClub, out int agentDemands, out int minWage)
    {
        var isCurrent = biddingClub == _currentClub;
        var isOwn = isCurrent || biddingClub._squadController.IsLoanedOutFromThisClub(this);
        var rating = GetRoundedOverallRating();
        var minimum = GetMinimumWage();

        float baseWage = ContractWage;
        if (isOwn)
            _baseRatingModifier = 1.1f;
        else if (_currentClub is not null)
            _baseRatingModifier = 1.2f;
        else
            baseWage = ((rating - 40) / -55f + 2) * minimum;

        var above = Math.Clamp((rating - biddingClub.GetClubRating()) * 0.05f, -0.4f, 0.45f);
        var firmness = Math.Clamp(above / 3, 0.05f, 0.28f);
        var greed = Math.Clamp(above + _baseRatingModifier, isCurrent ? 1.2f : 1.3f, 2.5f);
        var raise = (GetWageEstimateForClub(biddingClub) - baseWage) / 1.75f;
        var premium = (greed - 1) * 0.25f;
        if (isOwn)
        {
            raise = MathF.Max(raise, 0);
            premium = (greed - 1) / 5;
        }

        var youth = Math.Clamp((28 - GetAge()) / 50f + 1, 0.9f, 1.25f);
        var fair = (baseWage + raise) * (premium + 1) * youth;
        var demand = RoundWage(Math.Max((int)(greed * fair), (int)(1.25f * minimum)));
        if (isOwn)
            fair += (demand - fair) * (0.8f - Morale / 100);

        minWage = (int)Utils.RoundToSignificantFigure(MathF.Max(fair, (int)MathF.Max(demand * (firmness + 0.65f), minimum)));
        agentDemands = (int)Utils.RoundToSignificantFigure(demand);
    }

    /// <summary>What he wants for staying when a better club calls.</summary>
    public int GetDisgruntledWageDemand(Club interestedClub) => _currentClub is null
        ? 0
        : RoundWage(((interestedClub.GetClubRating() - _currentClub.GetClubRating()) * 0.05f + 1.4f) * Wage);

    /// <summary>The amount in whole fifties.</summary>
    public static int RoundWage(float amount) => (int)Utils.RoundToIncrement(amount, 50);

    /// <summary>The best rating that a club can attract, as this player sees it.</summary>
    public float GetAttractiveness(Club? club)
    {
        if (club?.GetStaffMember(StaffType.Manager) is null)
            return 0;
        var years = GetAge() - 28;
        return club.GetClubAttractiveness() + (years > 0 ? years / 2 : years / 5);
    }

    public bool IsPlayerAttractedToClub(Club? club) =>
        club is not null && HasUser && GetAttractiveness(club) >= GetRoundedOverallRating();

    public bool CanPlayerBePersuadedToJoinClub(Club? club) =>
        club is not null && HasUser && GetAttractiveness(club) + 2 >= GetRoundedOverallRating();

    /// <summary>Whether he would at least hear the user out if the user had the best coaching badge.</summary>
    public bool IsSwayedByBadge(Club club) => GetAttractiveness(club) + Club.UsersShareInAppeal * User.GainByBadge + 2 >= GetRoundedOverallRating();

    /// <summary>Whether a player of the user's club is glad of a new contract.</summary>
    public bool IsPlayerAttractedToNewContract()
    {
        if (MyClub is not { } club || _wontRenew || Morale < 20)
            return false;
        if (_currentClub != club && !club._squadController.IsLoanedOutFromThisClub(this))
            return false;
        if (club.GetStaffMember(StaffType.Manager) is not { } manager)
            return false;

        var limit = (Morale - 50) * 0.15f + club.GetFacilitiesReputation() + 2.5f
            + (User.GetRating() + 2 * club.GetClubRating() + 3 * manager.Rating) / 6f;
        return GetActiveRating() <= limit;
    }

    /// <summary>How he compares with the club, before any floor: 1 is as good as the others.</summary>
    private float GetQuality(Club club, int ageOfDecline)
    {
        var clubRating = club.GetClubRating();
        if (_squadStatus == SquadStatus.Prospects)
            return 1 + (GetPricedRating() - clubRating) * 0.02f;
        var slope = Overall > clubRating ? 0.04f : 0.06f;
        return 1 + (Overall - clubRating) * slope + Math.Min(0, ageOfDecline - GetAge()) * 0.08f;
    }

    /// <summary>A prospect is paid for as half of what he may become.</summary>
    private float GetPricedRating() => _squadStatus == SquadStatus.Prospects ? (Overall + Potential) / 2 : Overall;

    private static int AverageWage(Club club) => club._financeController.GetAverageWage();

    private static int RoundAmount(float amount) => (int)Utils.RoundToSignificantFigure((int)amount);
}
