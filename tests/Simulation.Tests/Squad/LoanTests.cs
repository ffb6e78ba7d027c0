/*
 * Checks loans between two clubs from both sides: the borrower's squad and wages, and the lender's
 * list of loaned players and its share of the wage. Loan is called on the borrower's controller
 * and RetrieveLoan on the lender's, and a player on loan carries the lender's id in LastClubID.
 * The tests follow a loan to its possible ends, which are a return, a sale, a release, a recall or
 * a long injury, and check that both clubs then agree about the player.
 */
namespace Pitchwright.Simulation.Tests;

public class LoanTests
{
    private readonly SmallWorld _world = new();

    private SquadController Mine => _world.Mine._squadController;

    private SquadController Other => _world.Other._squadController;

    /// <summary>
    /// The results fit rounding to the nearest 50 with halves going to the even step: 425 is 8.5
    /// steps and becomes 8, or 400; 475 is 9.5 and becomes 10, or 500; 449 becomes 450.
    /// </summary>
    [Theory]
    [InlineData(425, 400)]
    [InlineData(475, 500)]
    [InlineData(449, 450)]
    public void ALoanDividesTheWageAndTheReturnRestoresIt(int portion, int loanWage)
    {
        var player = Other.GetPlayers()[4];
        var finances = _world.Other._financeController;
        // Taken before the loan, as the figure to which the bill must return.
        var bill = finances.GetTotalWageBill(true);

        Mine.Loan(player, portion);

        // During the loan Wage is the borrower's part, while ListedValue is expected at the full
        // 1000 that Wage has again after the return.
        Assert.Equal((SmallWorld.MyClubID, SmallWorld.OtherClubID, loanWage, 1000, 3),
            (player.ClubID, player.LastClubID, player.Wage, player.ListedValue, player.TransferState));
        // The lender goes on paying the rest: with a loan wage of 400 it keeps 600, and its bill
        // falls by 400.
        Assert.Equal((1000 - loanWage, bill - loanWage), (finances._loanedOutWages, finances.GetTotalWageBill(true)));
        Assert.True(Other.IsLoanedOutFromThisClub(player));
        Assert.DoesNotContain(player, Other.GetPlayers());
        Assert.Contains(player, Mine.GetPlayers());

        Other.RetrieveLoan(player, false);

        Assert.Equal((SmallWorld.OtherClubID, 1000, 0), (player.ClubID, player.Wage, player.TransferState));
        Assert.Equal((0, bill), (finances._loanedOutWages, finances.GetTotalWageBill(true)));
        Assert.Contains(player, Other.GetPlayers());
        Assert.DoesNotContain(player, Mine.GetPlayers());
        Assert.Equal([Mail.MailType.LoanOfferClubAccept, Mail.MailType.LoanExpired], _world.Mails);
    }

    [Fact]
    public void ThreePlayersCanBeBorrowed()
    {
        // Copied with ToList because each loan takes a player out of the squad that is being read.
        foreach (var player in Other.GetPlayers().Take(3).ToList())
        {
            Assert.True(Mine.CanLoan());
            Mine.Loan(player, 500);
        }

        Assert.False(Mine.CanLoan());
        Other.RetrieveLoans();
        Assert.True(Mine.CanLoan());
        Assert.Equal((22, 22, 0), (Mine.GetPlayerCount(), Other.GetPlayerCount(), Other.GetLoanedPlayers().Count));
    }

    [Fact]
    public void WhoeverComesOrGoesChangesWhatTheOthersAreToTheClub()
    {
        // At his own club he is marked as surplus, so becoming a first-string player after the
        // loan shows that the borrower has judged him anew.
        var star = _world.AddTo(_world.Other, PlayingPosition.CF, 75, 30);
        star.SetSquadStatus(SquadStatus.Surplus);

        Mine.Loan(star, 500);
        Assert.Equal((SquadStatus.FirstString, 11), (star._squadStatus, Mine.GetFirstStringPlayers().Count));

        Other.RetrieveLoan(star, false);
        Assert.Equal(11, Mine.GetFirstStringPlayers().Count);

        // Releasing a first-string player must move another one up, which keeps the number at 11.
        Mine.ReleasePlayer(Mine.GetFirstStringPlayers()[0], false, null, 0);
        Assert.Equal(11, Mine.GetFirstStringPlayers().Count);
    }

    [Fact]
    public void ASaleEndsTheLoanFirst()
    {
        var player = Other.GetPlayers()[4];
        Mine.Loan(player, 500);
        var third = _world.AddClub(3, 11);
        // The world's constructor has bound only its own two clubs, so this one must be
        // initialised before it can hire.
        third.Initialise(false);

        third._squadController.Hire(player, 2000, 100_000, 2, 0);

        // LastClubID names the owner and not the borrower, and the fee goes to the owner as well.
        Assert.Equal((3, SmallWorld.OtherClubID, false), (player.ClubID, player.LastClubID, player.IsOnLoan()));
        Assert.Equal(100_000, _world.Other._financeController._twTransferFeesIncome);
        Assert.Empty(Other.GetLoanedPlayers());
        // The borrower is back at its 22, the owner is one short, and the buyer has its 11 and the
        // new man.
        Assert.Equal((22, 21, 12), (Mine.GetPlayerCount(), Other.GetPlayerCount(), third._squadController.GetPlayerCount()));
    }

    [Fact]
    public void ABorrowedPlayerWhoIsReleasedIsForgottenByHisClub()
    {
        var player = Other.GetPlayers()[4];
        Mine.Loan(player, 500);

        Mine.ReleasePlayer(player, false, null, 0);

        // The borrower releases him, yet the entry in the owner's list must go too.
        Assert.Empty(Other.GetLoanedPlayers());
        Assert.False(player.IsOnLoan());
    }

    [Fact]
    public void LoadedLoansFindTheirParentClub()
    {
        var lent = BorrowedFrom(SmallWorld.OtherClubID);
        // No club has the id 77, so this loan has no parent to return to. The player stays with
        // club 3 as its own and is no longer on loan.
        var orphan = BorrowedFrom(77);
        var club = _world.AddClub(3, 11);

        club.Initialise(false);
        club.PostInitialisation();

        Assert.Equal([lent], Other.GetLoanedPlayers());
        // The lender's part is worked out again from the loaded player: 1000 of full wage less the
        // 800 he has now.
        Assert.Equal(200, _world.Other._financeController._loanedOutWages);
        Assert.Equal((3, false), (orphan.ClubID, orphan.IsOnLoan()));

        Player BorrowedFrom(int parent)
        {
            var player = _world.AddPlayer(3, PlayingPosition.CB, 50);
            // Called while his wage is still 1000; the part paid by the borrower is set only
            // afterwards.
            player.LoanOut();
            (player.LastClubID, player.Wage) = (parent, 800);
            return player;
        }
    }

    /// <summary>
    /// With one man lent the owner has 21. Three injuries leave 18 fit and he is called back; two
    /// leave 19 and he is not. Nor is he on day 59 of the loan, though on day 60 he is.
    /// </summary>
    [Theory]
    [InlineData(3, 60, true)]
    [InlineData(2, 60, false)]
    [InlineData(3, 59, false)]
    public void AClubShortOfPlayersCallsItsOwnBackButNobodyWhomItHasJustLent(int injured, int days, bool recalled)
    {
        var player = Other.GetPlayers()[0];
        Mine.Loan(player, 500);
        DateManager.Instance.SetDate(Today.AddDays(days));
        foreach (var other in Other.GetPlayers().Take(injured))
            SmallWorld.Injure(other);

        // The check runs on the borrower's controller, which looks after the needs of the clubs it
        // borrowed from.
        Mine.CheckForLoanPlayerRecalls();

        Assert.Equal(recalled, player.ClubID == SmallWorld.OtherClubID);
        Assert.Equal(recalled, _world.Mails.Contains(Mail.MailType.LoanPlayerClubRecall));
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void BeforeAMatchTheBestLoaneesComeBack(bool playsTomorrow, int recalled)
    {
        var loanees = Mine.GetPlayers().Take(3).ToList();
        foreach (var (player, rating) in loanees.Zip([70, 75, 75]))
        {
            player.Overall = rating;
            Other.Loan(player, 500);
        }

        // The loanees have left the squad, so these are three others: 19 players with 16 fit. Two
        // returns make 18, which is why the two rated 75 come back and the one rated 70 stays.
        foreach (var player in Mine.GetPlayers().Take(3))
            SmallWorld.Injure(player);
        if (playsTomorrow)
        {
            var fixture = new Fixture { _compID = "F", _matchDate = _world.Session.DateManager.gameDate.AddDays(1) };
            _world.Session.FixtureManager.AddFixture(fixture.SetPairing(_world.Mine, _world.Other));
        }

        Mine.CheckMySquadSizeAndRecallLoanPlayersIfLess18();

        Assert.Equal(loanees.Skip(1).Take(recalled), loanees.Where(player => player.ClubID == SmallWorld.MyClubID));
        var news = TickerTapeList.Instance.tickerMessages.Where(entry => entry.panelType is TickerTapeEntry.TickerTapePanelType.RetrieveLoan).ToList();
        Assert.Equal(playsTomorrow ? 1 : 0, news.Count);
        // One message names both who return, in place of a message for each.
        Assert.All(news, entry => Assert.EndsWith($": {loanees[1].PlayerName}, {loanees[2].PlayerName}.", TickerTapeEntry.GetMessage(entry)));
    }

    [Fact]
    public void WhoComesBackFromALoanIsJudgedByHisOwnClub()
    {
        var player = Mine.GetPlayers()[4];
        player.Overall = 20;
        Other.Loan(player, 500);
        // Set while he is at the borrower; with a rating of 20 his own club must not keep that
        // status when he returns.
        player.SetSquadStatus(SquadStatus.FirstString);

        Mine.RetrieveLoan(player, false);

        Assert.NotEqual(SquadStatus.FirstString, player._squadStatus);
    }

    [Fact]
    public void LongInjuriesEndALoan()
    {
        var (patient, bruised) = (Mine.GetPlayers()[3], Mine.GetPlayers()[4]);
        Other.Loan(patient, 500);
        Other.Loan(bruised, 500);
        // Far below zero, which makes this a long injury, while the 59 of the other is too slight
        // to end his loan.
        SmallWorld.Injure(patient, -1000);
        SmallWorld.Injure(bruised, 59);

        Mine.CheckLoanedPlayersForLongInjuries();

        Assert.Equal([bruised], Mine.GetLoanedPlayers());
        Assert.Contains(Mail.MailType.InjuredLoanBackToOurClub, _world.Mails);
    }
}
