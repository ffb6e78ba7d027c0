using static Pitchwright.Simulation.Mail;

namespace Pitchwright.Game.Tests;

public class InboxScreenTests
{
    private static MailManager Inbox => MailManager.Instance;

    private static Club Other => DataManager.Instance.GetClub(110)!;

    [Fact]
    public void An_offer_rises_with_each_refusal_and_the_sum_accepted_is_the_sum_booked()
    {
        using var game = InAugust();
        var player = MyClub!._squadController.GetPlayers().MinBy(player => player.Overall)!;
        Inbox.ClearMail();
        Offer(player);
        foreach (var (sum, answer) in new[] { ("£1,000,000", "Reject"), ("£1,400,000", "Reject"), ("£2,000,000", "Accept") })
        {
            Assert.Equal("1", UnreadOnRail(game));
            game.Hub.Panels.ShowMail(Inbox.GetMailThatHoldsAdvance()!);
            game.Stage.Run(30);
            Assert.True(game.Shows(sum), sum);
            Assert.Null(UnreadOnRail(game));
            game.Press(answer);
            DateManager.Instance.SetDate(Today.AddDays(1));
            Inbox.AdvanceDate(1);
            game.Stage.Run(2);
        }

        Assert.Equal((Other, 2_000_000), (player._currentClub, MyClub._financeController._twTransferFeesIncome));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_a_button_decides_and_a_double_click_decides_once(bool portrait)
    {
        using var game = InAugust(portrait);
        var (panel, players) = (game.Hub.Panels.Get<MailBox_Panel>()!, MyClub!._squadController.GetPlayers());
        Inbox.ClearMail();
        var (first, second) = (Offer(players[0]), Offer(players[1]));
        game.Hub.GoTo(ScreenID.Inbox);
        game.Stage.Run(30);
        Assert.Equal([second, first], panel.FindAll<EmailEntry>().Select(row => row.GetMail()));

        game.Stage.Input.Click(panel.FindAll<EmailEntry>().First());
        foreach (var key in new[] { Key.Enter, Key.Escape })
        {
            game.Stage.Run(30);
            game.Stage.Input.Tap(key);
        }

        game.Stage.Run(30);
        Assert.Equal((false, true, true), (second.IsUnread(), second.HoldsAdvance, first.HoldsAdvance));

        game.Hub.Panels.ShowMail(first);
        game.Stage.Run(30);
        var reject = panel.FindAll<PushButton>().Single(button => button.Term == ScriptTerms.Reject);
        for (var click = 0; click < 2; click++)
        {
            game.Stage.Input.Click(reject);
            game.Stage.Run(6);
        }

        Assert.Equal((second, true), (panel.OpenMail, second.HoldsAdvance));
        Assert.DoesNotContain(first, Inbox.AllMail);

        Inbox.DestroyMail(second);
        Assert.Null(panel.OpenMail);
    }

    [Fact]
    public void A_letter_puts_no_price_on_a_player_who_is_only_borrowed()
    {
        using var game = InAugust();
        var player = Other._squadController.GetPlayers()[0];
        MyClub!._squadController.Loan(player, 1000);
        game.Hub.Panels.ShowMail(Inbox.AllMail.First(mail => mail._mailType == MailType.LoanOfferClubAccept));
        game.Stage.Run(30);
        Assert.True(game.Shows(player.PlayerName));
        Assert.False(game.Shows(Utils.GetFormattedCurrency(player.GetGenericPlayerValuation())));
    }

    [Fact]
    public void The_way_back_from_the_player_the_club_and_the_report_leads_to_the_undecided_mail()
    {
        using var game = InAugust();
        var offer = Offer(MyClub!._squadController.GetPlayers()[0]);
        game.Hub.Panels.ShowMail(offer);
        game.Stage.Run(30);
        var reader = game.Hub.Find<MailDisplay_Panel>()!;
        Visit<PlayerInfo_Panel>(reader.Find<PlayerDataCard>()!);
        Visit<SquadList_Panel>(reader.FindAll<ClickArea>().First(area => area.Hint == Other.ClubName));
        Visit<ManagerAdvice_Panel>(reader.FindAll<PushButton>().Single(button => button.Term == ScriptTerms.View_Squad_Report));

        void Visit<T>(Element way) where T : BasePanel
        {
            game.Stage.Input.Click(way);
            game.Stage.Run(30);
            Assert.Contains(game.Hub.FindAll<T>(), screen => screen.IsLive);
            game.Stage.Input.Tap(Key.Escape);
            game.Stage.Run(30);
            Assert.Equal((true, offer, true), (reader.IsLive, reader.GetMail(), offer.HoldsAdvance));
        }
    }

    [Fact]
    public void A_double_click_on_the_advance_button_sells_nobody()
    {
        using var game = InAugust(portrait: true);
        Inbox.ClearMail();
        var offer = Offer(MyClub!._squadController.GetPlayers()[0]);
        game.Stage.Run(30);
        game.Stage.Input.Click(game.Hub.Find<HomeScreen_Panel>()!.Find<AdvanceButton>()!);
        game.Stage.Run(18);
        game.Hub.Find<MailDisplay_Panel>()!.FindAll<PushButton>().Single(button => button.Term == ScriptTerms.Accept).Click();

        Assert.Equal((offer, true), (game.Hub.Find<MailBox_Panel>()!.OpenMail, offer.HoldsAdvance));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_layout_keeps_its_buttons_in_sight(bool portrait)
    {
        using var game = InAugust(portrait);
        var (own, theirs) = (MyClub!._squadController.GetPlayers(), Other._squadController.GetPlayers());
        var (coach, manager) = (Other.GetStaffMember(StaffType.Coach)!, MyClub.GetStaffMember(StaffType.Manager)!.Name);
        own[4].PlayerName = "M.Featherstonehaugh-Cholmondeley";
        Inbox.AddMail(MailType.FansNotHappyStadium, "Supporters' club", 7);
        (string Name, Mail Mail)[] mails =
        [
            ("list", Inbox.AddMail(MailType.BoardContractsExpiring, "The board", 7,
                fixedString: string.Join("\n", own.Concat(theirs).Take(30).Select(p => p.PlayerName)))),
            ("offer", Offer(own[4])),
            ("staff", Inbox.AddMail(MailType.ManagerStaffRecommend, manager, 7, action: MailAction.Attention, staff: coach)),
            ("compare",
                Inbox.AddMail(MailType.ManagerSigningReq1stString, manager, 7, action: 3, player: theirs.First(p => p.Position == PlayingPosition.CB))),
            ("sponsor",
                Inbox.AddMail(MailType.SponsorOfferGood, "T.Weir", 7, 0, MailAction.Due, club: MyClub, value1: 1, value2: 9, value3: 90_000, value4: 2)),
            ("applicants", Inbox.AddMail(MailType.MultipleStaffJobApply, "The board", 7, staff: coach,
                fixedString: string.Join(',', DataManager.Instance.GetStaffList(StaffType.Coach).Take(4).Select(member => member.StaffID)))),
            ("loan", Inbox.AddMail(MailType.LoanEnquiryPlayer, GetManagerAtClubAddressLine(Other), 7, player: own[9], club: Other)),
            ("over", Inbox.AddMail(MailType.OfferWithNoFee, "Somebody", 7, player: theirs[0], club: Other)),
        ];
        game.Open(ScreenID.Inbox);
        game.Picture("inbox");
        foreach (var (name, mail) in mails)
        {
            game.Hub.Panels.ShowMail(mail);
            game.Stage.Run(5);
            game.Picture("mail-" + name);
            var buttons = game.Hub.Find<MailDisplay_Panel>()!.FindAll<PushButton>(evenInactive: false).ToList();
            // The offer still waits, so putting a mail away leads to it.
            var left = mail.GetLetter().Left == MailButton.BackToInbox ? ScriptTerms.NextLetter : mail.GetLetter().Left.Term;
            Assert.Contains(buttons, button => button.Term == left);
            Assert.All(buttons, button => Assert.Equal(42, button.Size.Y));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_squad_report_shows_holes_and_says_so_when_there_is_no_squad(bool portrait)
    {
        using var game = new HubGame(portrait);
        Look("report");
        Assert.True(game.Shows(SquadReport.Instance.GetManagersThoughts2()));

        foreach (var formation in Enum.GetValues<FormationID>().Take(16))
        {
            MyClub!.GetStaffMember(StaffType.Manager)!.PreferredFormation = formation;
            game.Open(ScreenID.Inbox);
            game.Open(ScreenID.SquadReport);
            game.Picture("report-" + formation);
            var tiles = game.Hub.Find<ManagerAdvice_Panel>()!.Find<Pitch>()!.Children;
            Assert.False(tiles.Any(tile => tiles.Any(other => other != tile && Covers(tile, other))), $"Tiles cover each other in {formation}");
        }

        var squad = MyClub!._squadController;
        foreach (var player in squad.GetPlayers().Skip(12).ToList())
            squad.ReleasePlayer(player, false, null, 0);
        TickerTapeList.Instance.ClearAllMessages();
        Look("report-12");
        Assert.True(game.Shows("???"));

        GameController.Instance!.BindClub(null);
        Look("report-none");
        Assert.True(game.Shows(ScriptLocalization.AdviceNoSquad));

        void Look(string name)
        {
            game.Open(ScreenID.Inbox);
            game.Open(ScreenID.SquadReport);
            game.Stage.Run(120);
            game.Picture(name);
        }
    }

    private static bool Covers(Element tile, Element other) =>
        System.Numerics.Vector2.Abs(tile.LocalPosition - other.LocalPosition) is var apart && apart.X < tile.Size.X && apart.Y < tile.Size.Y;

    /// <summary>A time in which a player may be sold.</summary>
    private static HubGame InAugust(bool portrait = false) => new(portrait, prepare: () => DateManager.Instance.SetDate(new DateTime(2019, 8, 1)));

    private static Mail Offer(Player player) => Inbox.AddMail(MailType.TransferOfferReceived1, GetManagerAtClubAddressLine(Other), 14, action: MailAction.Due,
        player: player, club: Other, value1: 2_000_000, value2: 900_000, value3: 2);

    private static string? UnreadOnRail(HubGame game) => game.Hub.FindAll<RailEntry>().Single(entry => entry.Leads.Screen == ScreenID.Inbox)
        .FindAll<Label>().FirstOrDefault(label => label.IsLive && int.TryParse(label.Text, out _))?.Text;
}
