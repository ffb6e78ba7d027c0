namespace Pitchwright.Simulation;

/// <summary>The player's inbox, as the rules of the world write to it.</summary>
public interface IMailManager
{
    /// <summary>Sends a message; <paramref name="action"/> is a <see cref="MailAction"/>, or the days left to decide.</summary>
    void AddMail(Mail.MailType type, string sender, int expiry, int delay = 0, int action = MailAction.Information, Player? player = null, Staff? staff = null,
        Club? club = null, int value1 = 0, string? fixedString = null, int value2 = 0, int value3 = 0, int value4 = 0, int value5 = 0);

    bool DoesMailExist(Mail.MailType type);

    void ClearMailForPlayer(Mail.MailType mailType, Player player);

    void ClearMailForStaff(Mail.MailType mailType, Staff staff);

    void ClearMailForRole(Mail.MailType mailType, StaffType staffRole);

    /// <summary>Removes messages about players who are gone or have no club.</summary>
    void ClearNullPlayerEmails();

    bool DoesMailForPlayerExist(Mail.MailType type, Player player);

    /// <summary>Whether an offer for that board waits for an answer.</summary>
    bool DoesAdvertisingOfferExistForTypeMailExist(PremiumAdvertisingType type);

    /// <summary>The delivered messages: all of them, or those that are still to be read.</summary>
    IReadOnlyList<Mail> GetMail(bool unreadOnly);

    void DestroyMail(Mail mail);

    /// <summary>Empties the inbox of somebody who takes another job.</summary>
    void ClearMail();

    /// <summary>Delivers what is due, and forgets what has expired.</summary>
    void AdvanceDate(int numDays);
}

public sealed partial class SilentServices : IMailManager
{
    void IMailManager.AddMail(Mail.MailType type, string sender, int expiry, int delay, int action, Player? player, Staff? staff, Club? club, int value1, string? fixedString, int value2, int value3, int value4, int value5) => Heard("AddMail", type, sender, expiry, delay, action, player, staff, club, value1, fixedString, value2, value3, value4, value5);

    bool IMailManager.DoesMailExist(Mail.MailType type) => Heard("DoesMailExist", type);

    void IMailManager.ClearMailForPlayer(Mail.MailType mailType, Player player) => Heard("ClearMailForPlayer", mailType, player);

    void IMailManager.ClearMailForStaff(Mail.MailType mailType, Staff staff) => Heard("ClearMailForStaff", mailType, staff);

    void IMailManager.ClearMailForRole(Mail.MailType mailType, StaffType staffRole) => Heard("ClearMailForRole", mailType, staffRole);

    void IMailManager.ClearNullPlayerEmails() => Heard("ClearNullPlayerEmails");

    bool IMailManager.DoesMailForPlayerExist(Mail.MailType type, Player player) => Heard("DoesMailForPlayerExist", type, player);

    bool IMailManager.DoesAdvertisingOfferExistForTypeMailExist(PremiumAdvertisingType type) => Heard("DoesAdvertisingOfferExistForTypeMailExist", type);

    IReadOnlyList<Mail> IMailManager.GetMail(bool unreadOnly) => [];

    void IMailManager.DestroyMail(Mail mail) => Heard("DestroyMail", mail);

    void IMailManager.ClearMail() => Heard("ClearMail");

    void IMailManager.AdvanceDate(int numDays) => Heard("AdvanceDate", numDays);
}

public static class MailManager
{
    public static IMailManager Instance => GameSession.Current.MailManager;
}
