namespace Pitchwright.Simulation;

/// <summary>The terms on which the user could take a club. Who has bought his way to any club is asked no rating, and is paid only for success.</summary>
public sealed record JobOffer(Club Club, bool AnyClub = false)
{
    public int MonthlyWage => AnyClub ? 0 : Club.GetMonthlyWageCalc();

    public int WinBonus => AnyClub ? 0 : Club.GetWinBonusCalc();

    /// <summary>What a draw will really pay.</summary>
    public int DrawBonus => WinBonus / 4;

    public int HitTargetBonus => Club.GetHitTargetBonusCalc();

    /// <summary>What he could spend on wages in a week. What is overspent now, he wouldn't answer for.</summary>
    public int WageBudget => Math.Max(Club._financeController.GetWeeklyWageBudget(), Club._financeController.GetTotalWageBill(true));

    public int TransferFunds => Math.Max(0, Club._financeController.GetRemainingTransferBudget(true));

    /// <summary>Late in the year a contract runs a year longer.</summary>
    public int Years => AnyClub ? 1 : Club.IsCustomClub() ? 100 : Today.Month >= 11 ? 3 : 2;

    /// <summary>How hard the job is, from 1 to 5.</summary>
    public int Stars => (Club.GetJobDifficulty() + 19) / 20;

    /// <summary>0 where none is asked.</summary>
    public int RequiredRating => AnyClub ? 0 : User.GetRatingAskedBy(Club);

    public bool IsWithinReach => AnyClub || User.CanApplyForJob(Club);

    /// <summary>False, and nothing happens, if the club wouldn't have him or a day is being worked out.</summary>
    public bool Take()
    {
        if (!IsWithinReach || !Club.KeepsLeague || Club == MyClub || GameController.Instance is not { IsDayAtWork: false } career)
            return false;

        career.SetClub(Club, anyClubMode: AnyClub);
        return true;
    }
}
