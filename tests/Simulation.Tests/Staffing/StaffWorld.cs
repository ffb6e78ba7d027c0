namespace Pitchwright.Simulation.Tests;

/// <summary>Short ways to people and to what has been said, for the tests of staff and contracts.</summary>
internal static class StaffWorld
{
    public static List<TickerTapeEntry.TickerTapePanelType> Said => [.. TickerTapeList.Instance.tickerMessages.Select(entry => entry.panelType)];

    public static Staff AddFreeStaff(this SmallWorld world, StaffType role, int rating)
    {
        var member = world.AddStaff(world.Other, role, rating);
        member.SetClub(null);
        return member;
    }

    /// <summary>Hires him, and forgets what was said about it.</summary>
    public static Staff Employ(this SmallWorld world, Club club, StaffType role, int rating, int wage = 500)
    {
        var member = world.AddFreeStaff(role, rating);
        club._staffController.Hire(member, wage, 0, 3, -1);
        TickerTapeList.Instance.ClearAllMessages();
        return member;
    }

    public static void EndContractIn(this Person person, int year)
    {
        var (start, end) = (new DateTime(2017, 7, 1), new DateTime(year, 6, 30));
        (person as Player)?.SetContract(start, end);
        (person as Staff)?.SetContract(start, end);
    }

    public static Mail MailOf(Mail.MailType type) => MailManager.Instance.AllMail.Single(mail => mail._mailType == type);
}
