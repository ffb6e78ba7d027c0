using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>How long he stays, and whether he wants to.</summary>
public sealed partial class Staff
{
    private static readonly DateTime s_firstContractStart = new(2017, 6, 7);

    /// <summary>Takes the dates of the contract from what the record stores.</summary>
    public void InitialiseContract()
    {
        _ = StoredDate.TryParse(ContractStart, out _contractStartDate);
        _contractEndDate = new DateTime(Math.Clamp(ContractEnd == 0 ? 2001 : ContractEnd, 1, 9999), 6, 30);
    }

    public void SetContract(DateTime start, DateTime end)
    {
        SetContractStart(start);
        SetContractEnd(end);
    }

    /// <summary>Adds years to his contract; his club pays his agent and him for it.</summary>
    public void ExtendContract(int years, int withAlternateSigningOnFee)
    {
        SetContractEnd(_contractEndDate.AddYears(years));
        _currentClub?._financeController.PayForContract(Wage, years, withAlternateSigningOnFee, false);
    }

    /// <summary>The user has no contract as his own manager, only his job.</summary>
    public DateTime InChargeSince => IsUser ? Today.AddDays(-User.GetTimeInCurrentJob()) : ContractStartDate();

    public void SetWontRenewContract() => _wontRenew = true;

    public bool GetWontRenewContract() => _wontRenew;

    /// <summary>In whole weeks.</summary>
    public int GetRemainingContract() => GetRemainingContractDays() / 7;

    /// <summary>With fewer days left than this he will not renew.</summary>
    public int GetDaysToContractDeadline() => Rating + GetAge() - 20;

    /// <summary>Whether it is settled that he goes when his contract ends.</summary>
    public bool IsLeaving => !IsUser && (_wontRenew || GetRemainingContractDays() < GetDaysToContractDeadline());

    public string GetContractExpiryYearString() =>
        GetClub() is null ? "-" : _contractEndDate.Year.ToString(CultureInfo.InvariantCulture);

    public string GetContractStartDateString()
    {
        if (GetClub() is null)
            return "-";
        if (_contractStartDate.Year == 1)
            _contractStartDate = s_firstContractStart;
        return StoredDate.Write(_contractStartDate);
    }

    public string GetContractStatusString()
    {
        if (_currentClub is null)
            return ScriptLocalization.FreeAgent;
        if (IsLeaving)
            return ScriptLocalization.Won_tRenew;
        return GetRemainingContractMonths() > 11 ? ScriptLocalization.Undercontract : ScriptLocalization.ContractExp;
    }

    private void SetContractEnd(DateTime end)
    {
        _contractEndDate = end;
        ContractEnd = end.Year;
        _wontRenew = false;
    }
}
