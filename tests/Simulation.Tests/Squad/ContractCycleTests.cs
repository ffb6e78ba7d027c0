/*
 * Checks how contracts are renewed, run out and are repriced over the year. Each test builds a
 * world, moves the date or a contract's end to the moment in question, calls one or more of the
 * yearly steps on the squad controller, and compares expiry years, wages and letters. Several run
 * the same step for the user's club and for the other one, because the other club acts by itself
 * while the user's players keep their contracts and the user gets mail.
 */
namespace Pitchwright.Simulation.Tests;

public class ContractCycleTests
{
    /// <summary>
    /// A 25-year-old rated 50 is let go by a club with 22 others but kept by one with 17. At 19, a
    /// potential of 70 earns a renewal even with a rating of 50, and a year more with 61. In every
    /// row the user's own player stays at 2020.
    /// </summary>
    [Theory]
    [InlineData(22, 25, 61, 61, 2022)]
    [InlineData(22, 25, 50, 50, 2020)]
    [InlineData(17, 25, 50, 50, 2022)]
    [InlineData(22, 19, 61, 70, 2023)]
    [InlineData(22, 19, 50, 70, 2022)]
    public void InFebruaryAClubKeepsWhomItRatesOrNeeds(int others, int age, float rating, float potential, int until)
    {
        var world = new SmallWorld(others);
        var (theirs, mine) = (Add(world.Other), Add(world.Mine));
        DateManager.Instance.SetDate(new DateTime(2020, 2, 29));

        world.Other._squadController.RenegotiateContracts();
        world.Mine._squadController.RenegotiateContracts();

        Assert.Equal((until, 2020), (theirs.GetContractExpiryYear(), mine.GetContractExpiryYear()));

        Player Add(Club club)
        {
            var player = world.AddTo(club, PlayingPosition.GK, rating, age);
            player.Potential = potential;
            player.EndContractIn(2020);
            return player;
        }
    }

    [Fact]
    public void ALentPlayersRenewalLeavesTheBorrowersWageAlone()
    {
        // With only 17 others the club needs its man, so the renewal is sure to be tried.
        var world = new SmallWorld(17);
        var player = world.AddTo(world.Other, PlayingPosition.CM, 60);
        player.EndContractIn(2019);
        world.Mine._squadController.Loan(player, 200);

        world.Other._squadController.RenegotiateContracts();

        // The new contract shows in ContractWage and in the expiry year, while Wage stays at the
        // 200 agreed for the loan.
        Assert.Equal((200, 2021), (player.Wage, player.GetContractExpiryYear()));
        Assert.True(player.ContractWage > 1000);
    }

    [Fact]
    public void OnTheLastDayTheUsersBestLeaveFirstAndAllAreNamed()
    {
        var world = new SmallWorld();
        var squad = world.Mine._squadController;
        Player[] ending = [.. ((float[])[65, 50, 52]).Select(rating => world.AddTo(world.Mine, PlayingPosition.CM, rating))];
        Array.ForEach(ending, player => player.EndContractIn(2019));

        // The calls follow the order of the last day: the first resolving takes one of the 25
        // players, leaving 24, and the second takes the rest.
        squad.FinalPlayerContractsExpiringReminder();
        squad.ResolveContracts();
        Assert.Equal(24, squad.GetPlayerCount());
        squad.ResolveRemainingContracts();

        Assert.All(ending, player => Assert.Equal(ClubIds.FreeAgents, player.ClubID));
        // Ratings 65, 52, 50: one letter names the three from best to worst, although they left in
        // two steps.
        Assert.Equal($"{ending[0].PlayerName}, {ending[2].PlayerName}, {ending[1].PlayerName}",
            StaffWorld.MailOf(Mail.MailType.ContractExpired)._fixedString1);
    }

    [Fact]
    public void TheBoardNamesAllWhoseContractsEndButThoseWhoStopPlaying()
    {
        var world = new SmallWorld();
        Player[] ending = [.. ((float[])[50, 50, 50, 75]).Select(rating => world.AddTo(world.Mine, PlayingPosition.CM, rating))];
        Array.ForEach(ending, player => player.EndContractIn(2019));
        // Of these two only the retiring player is missing from the letter. The one who refuses a
        // new contract is still named.
        ending[1].SetRetiring(true);
        ending[2].SetWontRenewContract();

        world.Mine._squadController.FinalPlayerContractsExpiringReminder();

        Assert.Equal($"{ending[3].PlayerName}, {ending[2].PlayerName}, {ending[0].PlayerName}",
            StaffWorld.MailOf(Mail.MailType.BoardContractsExpiring)._fixedString1);
    }

    [Theory]
    [InlineData(50, 0)]
    [InlineData(75, 115)]
    public void ALoanDoesntChangeHowLongAPlayerWaitsForANewContract(float rating, int deadline)
    {
        var world = new SmallWorld();
        var player = world.AddTo(world.Mine, PlayingPosition.CM, rating);
        // Pins the value before the loan, so that a difference afterwards can only come from the
        // move to the other club.
        Assert.Equal(deadline, player.GetDaysToContractDeadline());

        world.Other._squadController.Loan(player, 100);

        Assert.Equal(deadline, player.GetDaysToContractDeadline());
    }

    [Theory]
    [InlineData(2019, false)]
    [InlineData(2020, true)]
    public void NobodyAnnouncesHisLastSeasonWhenItIsOver(int end, bool writes)
    {
        var world = new SmallWorld();
        // On 30 June 2019 a contract ending in 2019 is over, so nothing is announced; one ending
        // in 2020 leaves a last season to write about.
        DateManager.Instance.SetDate(new DateTime(2019, 6, 30));
        var player = world.AddTo(world.Mine, PlayingPosition.CM, 50);
        player.EndContractIn(end);
        player.SetRetiring(true);

        world.Mine._squadController.DetermineRetirees();

        Assert.Equal(writes, world.Mails.Contains(Mail.MailType.PersonRetiring));
    }

    /// <summary>
    /// From tier 1 to 2 a wage of 100,000 falls to 40,000, and from 2 to 1 it rises to 160,000. The
    /// rise needs more than 60 days in the job: 61 is enough, 60 is not. In 2019 the wage stays
    /// even after 400 days.
    /// </summary>
    [Theory]
    [InlineData(2021, 1, 2, 400, 40_000)]
    [InlineData(2021, 2, 1, 61, 160_000)]
    [InlineData(2021, 2, 1, 60, 100_000)]
    [InlineData(2019, 1, 2, 400, 100_000)]
    public void ANewTierPricesRunningContractsAnew(int year, int lastTier, int tier, int daysInJob, int wage)
    {
        var world = new SmallWorld();
        var player = world.Other._squadController.GetPlayers()[0];
        DateManager.Instance.SetDate(new DateTime(year, 6, 30));
        // Two years still to run, so ResolveContracts reprices this contract and does not end it.
        // The date must be set first, since both ends are counted from Today.
        player.SetContract(Today.AddDays(-daysInJob), Today.AddYears(2));
        (player.Wage, world.Other.LastTier, world.Other.Tier) = (100_000, lastTier, tier);

        world.Other._squadController.ResolveContracts();

        Assert.Equal(wage, player.Wage);
    }

    /// <summary>
    /// From an end in 2020, a player of 30 gets two more years and one of 31 only one. The user's
    /// player keeps 2020, and a letter asks about him instead.
    /// </summary>
    [Theory]
    [InlineData(30, 2022)]
    [InlineData(31, 2021)]
    public void TopPlayersAreBoundAYearEarlyButTheUserIsAsked(int age, int until)
    {
        var world = new SmallWorld();
        var (theirs, mine) = (world.AddTo(world.Other, PlayingPosition.CF, 75, age), world.AddTo(world.Mine, PlayingPosition.CF, 75, age));
        theirs.EndContractIn(2020);
        mine.EndContractIn(2020);

        world.Other._squadController.ExtendTopPlayerDeals();
        world.Mine._squadController.ExtendTopPlayerDeals();

        Assert.Equal((until, 2020), (theirs.GetContractExpiryYear(), mine.GetContractExpiryYear()));
        Assert.InRange(theirs.Wage, 1200, 1500);
        Assert.Contains(Mail.MailType.ManagerKeyPlayerDealRequest, world.Mails);
    }

    [Theory]
    [InlineData(2021, StaffType.Manager)]
    [InlineData(2020, StaffType.AssistantManager)]
    public void AManagerWhoIsLeavingPlansNothingForNextSeason(int managerUntil, StaffType asks)
    {
        var world = new TalkWorld();
        DateManager.Instance.SetDate(new DateTime(2020, 6, 13));
        world.Manager.SetContract(Today.AddYears(-1), new DateTime(managerUntil, 6, 30));
        world.Star.SetContract(Today.AddYears(-1), new DateTime(2021, 6, 30));
        // Empties the post first, so the letter found below comes from this call.
        MailManager.Instance.ClearMail();
        world.Club._squadController.ExtendTopPlayerDeals();
        var letter = MailManager.Instance.AllMail.First(mail => mail._mailType == Mail.MailType.ManagerKeyPlayerDealRequest);
        // The sender's name and face must change together: the manager while his contract runs to
        // 2021, the assistant when it ends this month.
        Assert.Equal((world.Holder(asks).Name, world.Holder(asks)._avatarID), (letter._sender, MailFaces.AssistantOrManager(letter)));
    }

    [Theory]
    [InlineData(1.2f)]
    [InlineData(0.95f)]
    public void AnEarlyDealRaisesAWageToWhatTheClubWouldOfferAndCutsNone(float presentShare)
    {
        var world = new SmallWorld();
        var star = world.AddTo(world.Other, PlayingPosition.CF, 75);
        var worth = star.GetWageEstimateForClub(world.Other);
        star.Wage = (int)(presentShare * worth);
        star.EndContractIn(2020);
        var before = star.Wage;

        world.Other._squadController.ExtendTopPlayerDeals();

        // For a worth of 10,000, a wage of 12,000 gives a range from 12,000 to 12,000, so it may
        // not move; a wage of 9,500 may end anywhere from 9,500 to 11,000.
        Assert.InRange(star.Wage, before, Math.Max(before, 1.1 * worth));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NobodyIsProposedForANewContractWhoHasRefusedOne(bool refuses)
    {
        var world = new SmallWorld();
        var squad = world.Mine._squadController;
        // ToList hires all eight before the first contract is changed; without it each would be
        // hired between the changes to the others.
        foreach (var star in Enumerable.Range(0, 8).Select(_ => world.AddTo(world.Mine, PlayingPosition.CF, 75, age: 29)).ToList())
        {
            star.SetContract(Today.AddYears(-1), new DateTime(2020, 6, 30));
            if (refuses)
                star.SetWontRenewContract();
        }

        squad.ExtendTopPlayerDeals();
        squad.SeeIfAnyPlayersWantToSignForLife();

        // Distinct and Order drop the number and sequence of the letters, so only the kinds count.
        // If all eight have refused, there may be no mail at all.
        Assert.Equal(refuses ? [] : [Mail.MailType.ManagerKeyPlayerDealRequest, Mail.MailType.PlayerWantsToEndCareerWithClub], world.Mails.Distinct().Order());
    }
}
