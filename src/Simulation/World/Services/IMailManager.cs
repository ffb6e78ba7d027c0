namespace Pitchwright.Simulation;

/// <summary>The player's inbox, as the rules of the world write to it.</summary>
public interface IMailManager
{
    /// <summary>Sends a message; <paramref name="requiresAction"/> is -2 for information, -1 for attention, 0 for due now, else the days left.</summary>
    void AddMail(Mail.MailType type, string sender, int mailExpiry, int mailDelay, int requiresAction, Player? player = null, Staff? staff = null,
        Club? club = null, int value1 = -1, string fixedString = "", int value2 = -1, int value3 = -1, int value4 = -1, int value5 = -1);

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
    void IMailManager.AddMail(Mail.MailType type, string sender, int mailExpiry, int mailDelay, int requiresAction, Player? player, Staff? staff, Club? club, int value1, string fixedString, int value2, int value3, int value4, int value5) => Heard("AddMail", type, sender, mailExpiry, mailDelay, requiresAction, player, staff, club, value1, fixedString, value2, value3, value4, value5);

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
