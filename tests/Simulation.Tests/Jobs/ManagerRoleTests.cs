/*
 * Checks what changes when the user takes the manager's post himself through ToggleManagerRole:
 * his own habits, the pay and records of the man he displaces, board confidence, and messages
 * meant for a director. Most tests build a SmallWorld, toggle the role, trigger one event and look
 * at mail, the ticker queue, wages or records. The first works on a career in a temporary folder
 * instead, because it has to save and load.
 */
using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation.Tests;

/// <summary>The user as his own manager.</summary>
public class ManagerRoleTests
{
    private static GameController Controller => GameController.Instance!;

    [Fact]
    public void HisTacticsAndHisMoodOutlastANewNameALoadAndANewClub()
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-test-").FullName;
        var career = new UnseenCareer(folder, club: 43, asManager: true);
        var you = User.GetYourselfAsManager();
        var habits = (FormationID._352, Mentality.Cautious, DefensiveTactic.HighPressing, 19f);
        (you.PreferredFormation, you.Mentality, you.Tactic, you.Morale) = habits;

        User.SetName("Quite", "Another");
        career.SaveAndLoad();
        // Fetched again from the club, because the earlier reference belongs to the career as it
        // was before loading.
        you = MyClub!.GetStaffMember(StaffType.Manager)!;
        Assert.Equal(habits, (you.PreferredFormation, you.Mentality, you.Tactic, you.Morale));

        Controller.SetClub(DataManager.Instance.GetClub(44));
        career.SaveAndLoad();
        // The role does not carry over to the new club, so it has to be taken up again before the
        // team sheet can show his habits.
        Controller.ToggleManagerRole();
        var sheet = new TeamSheet(FixtureManager.Instance.GetNextFixtureForClub(MyClub)!, MyClub!);
        Assert.Equal(habits, (sheet.Formation, sheet.Mentality, sheet.Tactic, User.GetYourselfAsManager().Morale));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void TheManagerWhoStandsAsideIsPaid()
    {
        var world = new SmallWorld();
        // The two wages differ widely, so the bill would change if the user's 500 took the place
        // of the manager's 12,345.
        world.Mine.GetStaffMember(StaffType.Manager)!.Wage = 12_345;
        world.User.monthlyWage = 500;
        var bill = world.Mine._staffController.GetTotalStaffWage();

        Controller.ToggleManagerRole();

        Assert.Equal(bill, world.Mine._staffController.GetTotalStaffWage());
    }

    [Fact]
    public void AManagerWhoStandsAsideIsNeitherWarnedNorAScapegoat()
    {
        var world = new SmallWorld();
        Controller.ToggleManagerRole();
        world.User.BoardConfidenceInManager = 12;

        // A drop of 5 from 12 would leave 7, low enough to matter, yet neither a mail nor a
        // headline may follow.
        MoraleManager.Instance.UpdateBoardConfidenceInManager(-5);

        Assert.Empty(world.Mails);
        Assert.Equal((0, 0), (world.User.ConfidenceInManagerQuestioned, world.User.PendingNewsPaperHeadline));

        // GetEmployee is used because GetStaffMember returns the user while he holds the post.
        // Sacking the displaced man must not lift the board's confidence back to 12.
        world.Mine._staffController.Fire(world.Mine._staffController.GetEmployee(StaffType.Manager), severance: true, retiring: false, firedByBoard: false);
        Assert.True(world.User.BoardConfidenceInManager < 12);
    }

    [Fact]
    public void AManagerWhoStandsAsideGetsNoResultsAndHisSackingNoHeadline()
    {
        var world = new SmallWorld();
        world.User.AddResultToRecords(1, leagueGame: true);
        Controller.ToggleManagerRole();

        world.User.AddResultToRecords(-1, leagueGame: true);
        // The win before the toggle counts for manager and club alike, the defeat after it for the
        // club alone: 1 match against 2.
        Assert.Equal((1, 2), ((int)world.User._currentManagerRecords._played, (int)world.User._currentClubRecords._played));

        world.Mine._staffController.Fire(world.Mine._staffController.GetEmployee(StaffType.Manager), severance: true, retiring: false, firedByBoard: false);
        Assert.Equal(0, world.User.PendingNewsPaperHeadline);
    }

    [Fact]
    public void WhatWaitedForADirectorIsDroppedOrWordedForHim()
    {
        var world = new SmallWorld();
        var queue = TickerTapeList.Instance;
        foreach (var type in new[] { ManagerIntroduction, ManagersMoodNotHelping, ManagerMoraleLow, CoachDoesntSuitManager, PlayersAskforChange })
            queue.NewMessage(world.Mine.GetStaffMember(StaffType.AssistantManager), type, null, null, delay: 0);

        Controller.ToggleManagerRole();
        SquadReport.Instance.OnManagersReport();

        Assert.DoesNotContain(queue.tickerMessages, entry => entry.GetMsgStaff()!.IsUser);
        // OfType drops entries that yield no text, so the count of 3 covers only messages that say
        // something.
        var said = queue.tickerMessages.Select(TickerTapeEntry.GetMessage).OfType<string>().ToList();
        Assert.Equal(3, said.Count);
        Assert.All(said, text => Assert.DoesNotMatch("manager|gaffer|Manager", text));
    }

    [Fact]
    public void HisAssistantAsksHimToBindHisBestPlayers()
    {
        var world = new SmallWorld();
        Controller.ToggleManagerRole();
        var best = world.AddTo(world.Mine, PlayingPosition.CF, 75);
        best.EndContractIn(Today.Year + 1);

        world.Mine._squadController.ExtendTopPlayerDeals();

        // The contract year is unchanged: with the user in charge, the assistant sends a request
        // by mail and extends nothing himself.
        Assert.Equal(Today.Year + 1, best.GetContractExpiryYear());
        Assert.Contains(MailManager.Instance.AllMail,
            mail => mail.GetPlayer() == best && mail._sender == world.Mine.GetStaffMember(StaffType.AssistantManager)!.Name);
    }
}
