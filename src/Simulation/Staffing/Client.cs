namespace Pitchwright.Simulation;

/// <summary>A player or a member of staff as his agent represents him, at the moment at which a talk about him begins.</summary>
public abstract class Client
{
    private readonly int _clubID;

    private protected Client(Person person, PlayStyle agent)
    {
        Person = person;
        Agent = agent;
        _clubID = person.ClubID;
    }

    public Person Person { get; }

    /// <summary>An agent is known by the style of those whom he represents.</summary>
    public PlayStyle Agent { get; }

    public abstract string Name { get; }

    public abstract string Role { get; }

    public abstract int Rating { get; }

    /// <summary>The wage of his contract.</summary>
    public abstract int Wage { get; }

    /// <summary>What ending his contract would cost the user's club.</summary>
    public abstract int Severance { get; }

    public DateTime ContractEnd => Person.GetContractExpiry();

    internal bool HasMoved => Person.ClubID != _clubID;

    internal bool IsAtAnotherClub => Person._currentClub is { IsUsersClub: false };

    /// <summary>The fee that the user has agreed with his club.</summary>
    internal int AgreedFee { get; private protected init; }

    internal abstract bool HasOtherOffers { get; }

    internal virtual bool SignsForOneYearOnly => false;

    public static Client Of(Person person) => person is Player player ? new PlayerClient(player) : new StaffClient((Staff)person);

    public void SayHeHasLeft() => Screens.ShowWarning(Name, Utils.StringFormat(ScriptLocalization.ClientHasLeft, Name));

    internal abstract bool BelongsTo(Club club);

    internal abstract bool IsOpenTo(Club club);

    internal abstract (int Asking, int Minimum) GetDemands(Club club);

    internal abstract (int Least, int Most) GetDesiredTerms(Club club);

    internal abstract int GetOpeningTerm();

    internal abstract int GetAdvisedWage(Club club);

    /// <summary>By what share the board lets his signing overrun the wage budget.</summary>
    internal abstract float GetSigningMargin(Club club);

    internal virtual bool IsPlaceTakenAt(Club club) => false;

    internal abstract void NoteWagesProposed();

    internal abstract void LeaveOfferWithMarket(Club club, int wage, int term, int signingOnFee, bool isTooLow);

    internal abstract void Renew(int wage, int term, int signingOnFee);

    internal abstract void Sign(Club club, int wage, int term, int signingOnFee);

    /// <summary>The refusal with which the board answers the wish to end his contract; none if it agrees.</summary>
    internal abstract Mail.MailType? GetObjectionToTermination(Club club);

    internal abstract void Terminate(Club club);

    /// <summary>A letter of the board about him.</summary>
    internal void SendMail(Mail.MailType type, int delay, int expiry = 14, int action = MailAction.Information, Club? club = null, int value1 = 0) =>
        MailManager.Instance.AddMail(type, ScriptLocalization.The_Board, expiry: expiry, delay: delay, action: action,
            player: Person as Player, staff: Person as Staff, club: club, value1: value1);

    private protected bool IsTooDearToPayOff(Club club) => Severance >= 1 && club._financeController.GetRemainingTransferBudget(true) < Severance;
}
