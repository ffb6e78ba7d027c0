namespace Pitchwright.Simulation;

/// <summary>What players and staff have in common: an age, a wage, a mood and a contract with a club.</summary>
public abstract class Person
{
    /// <summary>The wage as it stands, without any rounding.</summary>
    internal int wage;

    private protected DateTime _contractStartDate;
    private protected DateTime _contractEndDate;

    private string _dateOfBirth = "";
    private DateTime? _dob;

    /// <summary>Month/day/year.</summary>
    public string DateOfBirth
    {
        get => _dateOfBirth;
        set => (_dateOfBirth, _dob) = (value, null);
    }

    public string Nationality { get; set; } = "";

    /// <summary>His face, as <see cref="AvatarSeed"/> packs it.</summary>
    public int _avatarID { get; set; }

    /// <summary>His club, or one of the <see cref="ClubIds"/>.</summary>
    public int ClubID { get; internal set; }

    /// <summary>What he earns a week at the club he works for; what is set becomes a round sum.</summary>
    public int Wage
    {
        get => wage;
        internal set => wage = (int)Utils.RoundToSignificantFigure(value);
    }

    public float Morale { get; set; }

    public float MoraleChange { get; set; }

    /// <summary>Month/day/year.</summary>
    public string ContractStart { get; internal set; } = "";

    public bool _wontRenew { get; private protected set; }

    /// <summary>The club he works for; none for free agents, retired people and spare records.</summary>
    public Club? _currentClub { get; private protected set; }

    public int GetAge()
    {
        var born = GetBirthDate();
        var today = Today;
        return today.Year - born.Year - (today.DayOfYear < born.DayOfYear ? 1 : 0);
    }

    public DateTime GetContractExpiry() => _contractEndDate;

    /// <summary>The last day of a contract, as people name it: until it is read from a file again, a new one ends a day later.</summary>
    public static DateTime GetLastDay(DateTime contractEnd) => new(contractEnd.Year, 6, 30);

    public DateTime GetLastContractDay() => GetLastDay(_contractEndDate);

    public DateTime ContractStartDate() => _contractStartDate;

    public int GetContractExpiryYear() => _contractEndDate.Year;

    public int GetRemainingContractDays() =>
        ClubID == ClubIds.FreeAgents ? 0 : Math.Max(0, (_contractEndDate - Today).Days);

    public int GetRemainingContractMonths() => GetRemainingContractDays() / 30;

    /// <summary>In days; -1 without a job.</summary>
    public int GetTimeInJob() => ClubID == ClubIds.FreeAgents ? -1 : (Today - _contractStartDate).Days;

    /// <summary>The birth date that stands in for one that can't be read.</summary>
    private protected abstract string ReplaceBirthDate(string unreadable);

    private protected void SetContractStart(DateTime start)
    {
        _contractStartDate = start;
        ContractStart = StoredDate.Write(start);
    }

    private protected DateTime GetBirthDate()
    {
        if (_dob is { } known)
            return known;
        if (!StoredDate.TryParse(_dateOfBirth, out var born))
        {
            _dateOfBirth = ReplaceBirthDate(_dateOfBirth);
            _ = StoredDate.TryParse(_dateOfBirth, out born);
        }
        _dob = born;
        return born;
    }
}
