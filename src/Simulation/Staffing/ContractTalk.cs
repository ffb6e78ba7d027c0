using static Pitchwright.Simulation.StaffRenewContractPopUp;

namespace Pitchwright.Simulation;

/// <summary>One sitting with the agent of a player or a member of staff, to renew a contract or to sign him. This file has the terms on the table.</summary>
public sealed partial class ContractTalk
{
    private const int Weeks = 52;
    private const int LongestTerm = 5;
    private const float UsualSigningOnShare = 0.1f;
    private const float LeastSigningOnShare = 0.05f;

    private readonly Club _club;
    private readonly int _minWage;
    private readonly int _maxWage;
    private readonly int _maxTerm;

    /// <summary>The user must have a club, and the person must be somebody to talk about: see <see cref="CanTalkAbout"/>.</summary>
    public ContractTalk(Person person)
    {
        _club = MyClub ?? throw new InvalidOperationException("Without a club there is no contract to offer.");
        Client = Client.Of(person);
        IsRenewal = Client.BelongsTo(_club);
        (Asking, Minimum) = Client.GetDemands(_club);
        (MinDesiredTerm, MaxDesiredTerm) = Client.GetDesiredTerms(_club);
        StartingTerm = Math.Clamp(Client.GetOpeningTerm(), MinDesiredTerm, MaxDesiredTerm);

        var advised = Round(Client.GetAdvisedWage(_club));
        var startingWage = IsRenewal ? Client.Wage : advised;
        RecommendedWage = Asking < startingWage ? Round(Asking) : advised;
        _minWage = AsStored(startingWage / 2);
        _maxWage = AsStored(4f * Math.Max(startingWage, Asking));
        _maxTerm = Client.SignsForOneYearOnly ? 1 : LongestTerm;
        Wage = IsRenewal ? AsStored(startingWage) : Math.Max(AsStored(Math.Min(startingWage, Asking)), _minWage);
        Term = Math.Clamp(StartingTerm, 1, _maxTerm);
        SigningOnFee = Math.Max(ShareOfWages(Wage, Term, UsualSigningOnShare), MinSigningOnFee);
        State = HasRivals ? WageOfferState.otherBidsIntro : WageOfferState.agentIntro;
    }

    /// <summary>The terms that an agent can change in a counter-offer.</summary>
    [Flags]
    public enum Terms
    {
        None = 0,
        Wage = 1,
        SigningOnFee = 2,
        Term = 4,
    }

    public Client Client { get; }

    public bool IsRenewal { get; }

    /// <summary>The weekly wage that the agent opens with.</summary>
    public int Asking { get; }

    public int StartingTerm { get; }

    public int RecommendedWage { get; }

    public int Wage { get; private set; }

    public int SigningOnFee { get; private set; }

    public int Term { get; private set; }

    /// <summary>What the agent's counter-offer has changed.</summary>
    public Terms Changed { get; private set; }

    public int MinSigningOnFee => ShareOfWages(Wage, Term, LeastSigningOnShare);

    public int AnnualWage => Utils.ClampMoney((long)Wage * Weeks);

    public int AgentsFee => _club._financeController.GetAgentFee(Wage, Term);

    public int Year1Cost => Utils.ClampMoney((long)AnnualWage + SigningOnFee + AgentsFee);

    public int TotalContractCost => Utils.ClampMoney((long)Term * AnnualWage + SigningOnFee + AgentsFee);

    /// <summary>What his club is owed if he signs.</summary>
    public int TransferFee => IsRenewal ? 0 : Client.AgreedFee;

    public DateTime NewContractEnd => IsRenewal ? Client.ContractEnd.AddYears(Term) : new DateTime(Today.Year + Term, 7, 1);

    /// <summary>The weekly wage that the deal adds to the club's bill.</summary>
    public int ExtraWage => IsRenewal ? Wage - Client.Wage : Wage;

    /// <summary>What leaves the transfer budget on the day of the signature.</summary>
    public int CostAtOnce => Utils.ClampMoney((long)SigningOnFee + AgentsFee + TransferFee);

    public bool CanIncreaseWage => IsBargaining && Wage < _maxWage;

    public bool CanDecreaseWage => IsBargaining && Wage > _minWage;

    public bool CanDecreaseSigningFee => IsBargaining && SigningOnFee > MinSigningOnFee;

    public bool CanIncreaseTerm => IsBargaining && Term < _maxTerm;

    public bool CanDecreaseTerm => IsBargaining && Term > 1;

    /// <summary>The least that the agent signs for, which he keeps to himself.</summary>
    internal int Minimum { get; }

    internal int MinDesiredTerm { get; }

    internal int MaxDesiredTerm { get; }

    /// <summary>Whether he is the club's own, or free, or his club has agreed to let him go.</summary>
    public static bool CanTalkAbout(Person person) => MyClub is { } club && Client.Of(person).IsOpenTo(club);

    public static bool IsOwn(Person person) => MyClub is { } club && Client.Of(person).BelongsTo(club);

    public void IncreaseWage() => Offer(Math.Min(Step(Wage, up: true), _maxWage), SigningOnFee, Term);

    public void DecreaseWage() => Offer(Math.Max(Step(Wage, up: false), _minWage), SigningOnFee, Term);

    public void IncreaseSigningFee() => Offer(Wage, Step(SigningOnFee, up: true), Term);

    public void DecreaseSigningFee() => Offer(Wage, Step(SigningOnFee, up: false), Term);

    public void IncreaseTerm() => Offer(Wage, SigningOnFee, Term + 1);

    public void DecreaseTerm() => Offer(Wage, SigningOnFee, Term - 1);

    /// <summary>Lays other terms on the table, while the agent still listens to any.</summary>
    internal void Offer(int wage, int signingOnFee, int term)
    {
        if (!IsBargaining)
            return;

        Wage = AsStored(wage);
        Term = Math.Clamp(term, 1, _maxTerm);
        SigningOnFee = Math.Max(signingOnFee, MinSigningOnFee);
    }

    private static int Round(float amount) => (int)Utils.RoundToSignificantFigure(amount);

    /// <summary>A wage as a contract will hold it.</summary>
    private static int AsStored(float wage) => Round(RoundWage(wage));

    private static int Step(int amount, bool up) => Utils.ClampMoney(amount + (up ? 1L : -1L) * (int)Utils.GetSignificantFigureInterval(amount, up));

    private static int ShareOfWages(int wage, int term, float share) => Round((long)wage * term * Weeks * share);
}
