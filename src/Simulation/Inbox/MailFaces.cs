namespace Pitchwright.Simulation;

/// <summary>Whose face a mail wears; -1 is nobody's.</summary>
internal static class MailFaces
{
    public const int None = -1;

    public static readonly Func<Mail, int> Nobody = _ => None;
    public static readonly Func<Mail, int> Supporters = _ => None;

    public static readonly Func<Mail, int> Board = mail => AvatarSeed.GetSeedForBoard(MyClub ?? mail.GetClub());
    public static readonly Func<Mail, int> Finance = _ => MyClub is { } club ? AvatarSeed.GetSeedForFinance(club) : None;

    public static readonly Func<Mail, int> Manager = _ => MyClub?._staffController.GetEmployee(StaffType.Manager)?._avatarID ?? None;
    public static readonly Func<Mail, int> Assistant = Own(StaffType.AssistantManager);
    public static readonly Func<Mail, int> Physio = Own(StaffType.Physiotherapist);
    public static readonly Func<Mail, int> AcademyManager = Own(StaffType.AcademyManager);
    public static readonly Func<Mail, int> Scout = Own(StaffType.Scout);
    public static readonly Func<Mail, int> OverseasScout = Own(StaffType.OverseasScout);
    public static readonly Func<Mail, int> CommercialManager = Own(StaffType.CommercialManager);
    public static readonly Func<Mail, int> U23Manager = Own(StaffType.U23Manager);

    public static readonly Func<Mail, int> AssistantOrManager = mail =>
        User.PlayingInManagerRole || mail._sender == MyClub?.GetStaffMember(StaffType.AssistantManager)?.Name ? Assistant(mail) : Manager(mail);
    public static readonly Func<Mail, int> ScientistOrManager = InPlaceOfUser(Own(StaffType.SportsScientist));
    public static readonly Func<Mail, int> PhysioOrManager = InPlaceOfUser(Physio);
    public static readonly Func<Mail, int> ScoutOrManager = InPlaceOfUser(Scout);
    public static readonly Func<Mail, int> AcademyOrManager = InPlaceOfUser(AcademyManager);
    public static readonly Func<Mail, int> BoardOrManager = InPlaceOfUser(Board);

    public static readonly Func<Mail, int> ThePerson = mail => mail.GetPerson()?._avatarID ?? None;

    public static readonly Func<Mail, int> Agent = mail =>
        (mail.GetPlayer()?.PreferredPlaystyle ?? mail.GetStaff()?.PreferredPlaystyle) is { } style ? Utils.GetAgentAvatar(style) : None;

    public static readonly Func<Mail, int> DodgyAgent = mail => mail.GetPlayer() is { } player ? Utils.GetAgentAvatar(player, dodgy: true) : None;
    public static readonly Func<Mail, int> YourAgent = mail => mail._value1 == -1 || User.currentAgent == -1 ? None : Utils.GetAgentAvatar(User.currentAgent);

    public static readonly Func<Mail, int> TheirManager = mail => ManagerOf(mail.GetClub());
    public static readonly Func<Mail, int> TheirBoard = mail => BoardOf(mail.GetClub());
    public static readonly Func<Mail, int> TheirOffice = mail => OfficeOf(mail.GetClub());
    public static readonly Func<Mail, int> PlayersManager = mail => ManagerOf(mail.GetPlayer()?._currentClub);
    public static readonly Func<Mail, int> StaffsClub = mail => mail.GetStaff()?.GetClub() is { } club ? OfficeOf(club) : BoardOf(MyClub);

    private static Func<Mail, int> Own(StaffType role) => _ => Of(MyClub, role);

    private static int ManagerOf(Club? club) => club?._staffController.GetManagersVoice()._avatarID ?? None;

    /// <summary>What the manager would write comes from somebody else while the user manages the team himself.</summary>
    private static Func<Mail, int> InPlaceOfUser(Func<Mail, int> other) => mail => User.PlayingInManagerRole ? other(mail) : Manager(mail);

    private static int Of(Club? club, StaffType role) => club?.GetStaffMember(role)?._avatarID ?? None;

    private static int BoardOf(Club? club) => club is null ? None : AvatarSeed.GetSeedForBoard(club);

    private static int OfficeOf(Club? club) => club?.GetStaffMember(StaffType.CommercialManager)?._avatarID ?? BoardOf(club);
}
