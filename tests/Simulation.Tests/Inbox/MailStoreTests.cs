using static Pitchwright.Simulation.Mail;

namespace Pitchwright.Simulation.Tests;

public class MailStoreTests
{
    private readonly SmallWorld _world = new();

    private static MailManager Inbox => MailManager.Instance;

    [Theory]
    [InlineData(0, MailAction.Information, "-----")]
    [InlineData(0, MailAction.Attention, "H----")]
    [InlineData(2, MailAction.Attention, "H----")]
    [InlineData(2, MailAction.Due, "H-HHH")]
    [InlineData(0, 3, "---HH")]
    [InlineData(1, 1, "-HHHH")]
    public void A_mail_halts_the_days_when_it_needs_the_player(int delay, int action, string halts)
    {
        var seen = Halts(() => Inbox.AddMail(MailType.WeeklyFinance, "", expiry: 9, delay, action));
        for (var day = 1; day < halts.Length; day++)
        {
            Assert.Equal(day > delay ? 1 : 0, Inbox.GetMail(true).Count);
            seen += Halts(NextDay);
        }

        Assert.Equal(halts, seen);
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 3, 5)]
    [InlineData(0, 0, null)]
    public void A_mail_stays_for_its_days_from_its_arrival_and_its_going_is_told(int expiry, int delay, int? goneOnDay)
    {
        Inbox.AddMail(MailType.WeeklyFinance, "", expiry, delay);
        var (day, toldOn) = (0, (int?)null);
        Inbox.MailBoxUpdated.Add(() => toldOn = Inbox.AllMail.Any() ? null : day);
        for (day = 1; day < 9; day++)
            NextDay();
        Assert.Equal(goneOnDay, toldOn);
    }

    [Fact]
    public void Clearing_takes_only_what_matches_delivered_or_not()
    {
        var (one, other) = (_world.Mine._squadController.GetPlayers()[0], _world.Mine._squadController.GetPlayers()[1]);
        Inbox.AddMail(MailType.LoanExpired, "", 7, player: one);
        Inbox.AddMail(MailType.LoanExpired, "", 7, delay: 2, player: one);
        Inbox.AddMail(MailType.SponsorOfferGood, "", 7, value1: 5);
        Mail[] kept = [Inbox.AddMail(MailType.LoanExpired, "", 7, player: other), Inbox.AddMail(MailType.SponsorOfferGood, "", 7, value1: 5, value2: 1)];

        Inbox.ClearMailForPlayer(MailType.LoanExpired, one);
        Inbox.ClearMailWithArgs(MailType.SponsorOfferGood, 5, 0);
        Assert.Equal(kept, Inbox.AllMail);
    }

    [Fact]
    public void Mails_come_back_from_a_save_as_they_were()
    {
        var (player, caretaker) = (DataManager.Instance.GetPlayer(0)!, _world.Mine.GetStaffMember(StaffType.Physiotherapist)!);
        Inbox.AddMail(MailType.TransferOfferReceived1, "A", 14, delay: 1, MailAction.Due, player, club: _world.Other, value1: 2_000_000, value3: 2);
        Inbox.AddMail(MailType.ManagerStaffMemberNoGood, "B", 7, action: MailAction.Attention, staff: caretaker);
        Inbox.AddMail(MailType.ContractExpired, "", 0, action: MailAction.Due, fixedString: "Ünal\nO'Shea").SetRead();
        var saved = Inbox.Save();
        Assert.Contains("\"_staffID\":-1013", saved);
        Assert.DoesNotContain("\"_playerID\":0", saved);

        var loaded = new MailManager();
        loaded.Load(saved);
        Assert.Equal(saved, loaded.Save());
        Assert.Equal([MailType.ManagerStaffMemberNoGood, MailType.ContractExpired], loaded.GetMail(false).Select(mail => mail._mailType));
        Assert.Same(caretaker, loaded.GetMail(true).Single().GetStaff());
        Assert.Same(player, loaded.AllMail.Last().GetPlayer());
        Assert.Equal(3u, loaded.TakeMailNumber());
    }

    [Theory]
    [InlineData(-50)]
    [InlineData(-2593)]
    [InlineData(-9993)]
    public void A_code_that_names_no_caretaker_means_nobody_and_stops_no_save(int code)
    {
        Inbox.Load($$"""{"$values":[{"_staffID":{{code}},"_mailType":56}]}""");
        Assert.Null(Inbox.AllMail.Single().GetStaff());
        Assert.Contains($"{code}", Inbox.Save());
    }

    [Theory]
    [InlineData("")]
    [InlineData("[null]")]
    [InlineData("{\"$values\":[{\"_mailID\":")]
    public void A_file_that_is_no_inbox_is_refused(string text) => Assert.ThrowsAny<Newtonsoft.Json.JsonException>(() => Inbox.Load(text));

    private static void NextDay()
    {
        DateManager.Instance.SetDate(Today.AddDays(1));
        Inbox.AdvanceDate(1);
    }

    private static string Halts(Action what)
    {
        var game = GameController.Instance!;
        game.StartAdvance();
        what();
        var halted = game._haltAdvancement;
        game.StopAdvance();
        return halted ? "H" : "-";
    }
}
