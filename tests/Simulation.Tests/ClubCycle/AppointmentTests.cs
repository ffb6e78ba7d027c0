using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation.Tests;

public class AppointmentTests
{
    [Theory]
    [InlineData(false, Newspaper.NewsPaperHeadline.YouAppointedNeg)]
    [InlineData(true, Newspaper.NewsPaperHeadline.YouAppointed)]
    public void Only_in_his_first_job_is_somebody_asked_who_he_is(bool hadAnotherClub, Newspaper.NewsPaperHeadline headline)
    {
        var world = new TalkWorld();
        (User.reputation, User.managerialRating) = (10, 10);
        User._playerClubRecords.Clear();
        if (hadAnotherClub)
            User._playerClubRecords.Add(new());

        world.Club.SetupNewClubMessage(switchedFromAnotherClub: false, term: 1);

        Assert.Equal(headline, TalkWorld.Headline);
        Assert.Equal(!hadAnotherClub, TalkWorld.Drain().Contains(AssistantManPlayerConcerns));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_who_only_stands_in_looks_after_the_sponsors(bool standsIn)
    {
        var world = new TalkWorld();
        if (standsIn)
            world.Club._staffController.Fire(world.Holder(StaffType.CommercialManager), severance: false, retiring: false, firedByBoard: false);
        TalkWorld.Drain();

        world.Club.SetupNewClubMessage(switchedFromAnotherClub: false, term: 1);

        Assert.Equal(!standsIn, TalkWorld.Drain().Contains(ComManagerIntroduction));
    }
}
