/*
 * Checks how a club's staff controller fills its roles, swaps holders and works out ratings, wages
 * and morale. xUnit builds a new instance for each test, so `_world` starts afresh. Most tests act
 * on the user's club through `Staff`; where staff must be taken over from the world, a second club
 * gets its people first and `Initialise` is called after that.
 */
namespace Pitchwright.Simulation.Tests;

public class StaffControllerTests
{
    private readonly SmallWorld _world = new();

    private StaffController Staff => _world.Mine._staffController;

    [Fact]
    public void EmptyRolesGetCaretakersButTheLastTwo()
    {
        var coach = Staff.GetStaffMember(StaffType.Coach)!;

        Assert.Equal((-1, StaffType.Coach, SmallWorld.MyClubID), (coach.StaffID, coach.Position, coach.ClubID));
        Assert.InRange(coach.Rating, 48, 52);
        Assert.True(coach.Wage > 0);
        Assert.Same(coach, Staff.GetStaffMember(StaffType.Coach));
        Assert.Null(Staff.GetStaffMember(StaffType.OverseasScout));
        Assert.Null(Staff.GetStaffMember(StaffType.U23Manager));
        Assert.Null(Staff.GetStaffMember((StaffType)10));
    }

    /// <summary>
    /// The second coach has the higher rating, 90 against 50, so it is the order of adding that
    /// decides and not quality.
    /// </summary>
    [Fact]
    public void OfTwoInOneRoleTheSecondRetires()
    {
        var club = _world.AddClub(3, 11);
        var first = _world.AddStaff(club, StaffType.Coach, 50);
        var second = _world.AddStaff(club, StaffType.Coach, 90);

        club.Initialise(false);

        Assert.Same(first, club.GetStaffMember(StaffType.Coach));
        Assert.Equal(ClubIds.JustRetired, second.ClubID);
    }

    [Fact]
    public void TheUserCanTakeTheTeamAndGiveItBack()
    {
        var manager = Staff.GetStaffMember(StaffType.Manager);

        _world.User.PlayingInManagerRole = true;
        Staff.SetPlayerAsManager();
        Assert.Equal(-2, Staff.GetStaffMember(StaffType.Manager)!.StaffID);

        _world.User.PlayingInManagerRole = false;
        Staff.RestoreNonPlayerManager();
        Assert.Same(manager, Staff.GetStaffMember(StaffType.Manager));
    }

    /// <summary>
    /// The assistant's 71 becomes 56, 15 points less, and the formation is carried over. Adding him
    /// to a running club is not enough; the number is reached only after `Initialise` on the club
    /// he belongs to.
    /// </summary>
    [Fact]
    public void ACaretakerCanFollowTheAssistant()
    {
        var assistant = _world.AddStaff(_world.Mine, StaffType.AssistantManager, 71);
        assistant.PreferredFormation = FormationID._532;
        Assert.NotEqual(56, Staff.CreateCaretakerFromAssistantManager(StaffType.Manager).Rating);

        var club = _world.AddClub(3, 11);
        assistant.ClubID = 3;
        club.Initialise(false);
        var caretaker = club._staffController.CreateCaretakerFromAssistantManager(StaffType.Manager);

        Assert.Equal((56, FormationID._532, StaffType.Manager), (caretaker.Rating, caretaker.PreferredFormation, caretaker.Position));
    }

    [Fact]
    public void RatingsCountEveryHolder()
    {
        // `OfType` also drops the nulls of roles without a holder.
        foreach (var holder in Staff.GetAllStaff().OfType<Staff>())
            holder.Rating = 90;
        Assert.Equal(90, Staff.GetStaffRating());
        Assert.Equal(90, Staff.GetWeightedStaffRating());
        Assert.Equal(0.9f, Staff.GetCommercialLevel());
        Assert.Contains(AchievementManager.Achievement.Have90PlusRatedStaff, Honours.Unlocked);

        // One point less for one holder must show: a mean rounded to the nearest number would
        // still be 90.
        Staff.GetStaffMember(StaffType.Coach)!.Rating = 89;
        Assert.Equal(89, Staff.GetStaffRating());
    }

    [Fact]
    public void FirstWagesGoToThoseWithoutOne()
    {
        var manager = Staff.GetStaffMember(StaffType.Manager)!;
        var commercial = Staff.GetStaffMember(StaffType.CommercialManager)!;
        manager.Wage = 0;

        Staff.InitialiseWages();

        Assert.Equal(6500, manager.Wage);
        Assert.Equal(500, commercial.Wage);
    }

    [Fact]
    public void MoraleStaysWithinItsBounds()
    {
        var manager = Staff.GetStaffMember(StaffType.Manager)!;
        manager.Morale = 95;
        // 95 + 20 would be 115, so the cap of 100 applies.
        Staff.BoostStaffMoraleByAmount(20);
        Assert.Equal(100, manager.Morale);

        Staff.AdjustStaffMoraleForAnyClubMode();
        Assert.InRange(manager.Morale, 45, 85);
    }
}
