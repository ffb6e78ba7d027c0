namespace Pitchwright.Simulation;

/// <summary>What the club offers the user for running it, and how hard that job is.</summary>
public sealed partial class Club
{
    public int GetMonthlyWageCalc()
    {
        var budget = _financeController.GetWageBudget(FinanceController.GetExpectationsModifier(GetExpectedFinish()));
        return Rounded(budget / 52 * 0.00025f + (9 - Tier) * 100, 100, 100, 2_000);
    }

    public int GetWinBonusCalc() => Rounded((GetExpectedFinishLowerBound() + 1) * 0.5f * 25 + 50, 100, 100, 500);

    public int GetHitTargetBonusCalc() => Rounded(GetJobDifficulty() / 20 * 200 + 500, 100, 100, 2_000);

    /// <summary>From 1, a pleasant task, to 100.</summary>
    public int GetJobDifficulty()
    {
        var clubRating = GetClubRating();
        var average = _currentLeague?.GetAverageSquadRating() ?? clubRating;
        var score = 5 * (average - clubRating)
            + 5 * (2 - (int)GetExpectedFinish() % 6)
            + 2 * (average - GetStaffRating())
            + 5 * _financeController.FinancialHealth - 15;
        var difficulty = (int)Math.Clamp(score * 1.25f + 50, 1, 100);
        Log.Info($"{ClubName} difficulty: {difficulty}");
        return difficulty;
    }

    /// <summary>The factor by which a new contract changes the user's terms.</summary>
    public float GetNewContractScoreMultiplier(int endSeasonReviewScore, int tierChange, bool finalOffer) => 1
        + Utils.RoundToIncrement(Math.Min(endSeasonReviewScore - 10, 20), 5) / 100
        + Math.Sign(tierChange) * 0.15f
        + (User.currentAgent != -1 ? 0.1f : 0)
        + (finalOffer ? 0.1f : 0);

    public int GetNewContractMonthlyWageCalc(int endSeasonReviewScore, int tierChange, bool finalOffer)
    {
        var wage = User.GetMonthlyWage();
        return wage == 0
            ? Rounded(FirstOffer(GetMonthlyWageCalc(), finalOffer), 100, 100, 1_500)
            : Renewed(wage, wage > 2_499 ? 2_500 : 2_000, endSeasonReviewScore, tierChange, finalOffer);
    }

    public int GetNewContractWinBonusCalc(int endSeasonReviewScore, int tierChange, bool finalOffer)
    {
        var bonus = User.GetWinBonus();
        return bonus == 0
            ? Rounded(FirstOffer(GetWinBonusCalc(), finalOffer), 100, 100, int.MaxValue)
            : Renewed(bonus, 400, endSeasonReviewScore, tierChange, finalOffer);
    }

    public int GetNewContractDrawBonusCalc(int endSeasonReviewScore, int tierChange, bool finalOffer) =>
        GetNewContractWinBonusCalc(endSeasonReviewScore, tierChange, finalOffer) / 4;

    public int GetNewContractHitTargetBonusCalc(int endSeasonReviewScore, int tierChange, bool finalOffer)
    {
        var bonus = User.GetHitTargetBonus();
        return bonus == 0
            ? Rounded(FirstOffer(GetHitTargetBonusCalc(), finalOffer), 100, 100, int.MaxValue)
            : Renewed(bonus, bonus > 2_000 ? 2_000 : 1_500, endSeasonReviewScore, tierChange, finalOffer);
    }

    private static int Rounded(float amount, int step, int least, int most) =>
        (int)Math.Clamp((double)Utils.RoundToIncrement(amount, step), least, most);

    private static float FirstOffer(int terms, bool finalOffer) => finalOffer ? terms * 1.1f : terms;

    private int Renewed(int current, int most, int endSeasonReviewScore, int tierChange, bool finalOffer) =>
        (int)Utils.RoundToIncrement(Math.Min(GetNewContractScoreMultiplier(endSeasonReviewScore, tierChange, finalOffer) * current, most), 10);
}
