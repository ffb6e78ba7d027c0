namespace Pitchwright.Simulation.Tests;

public class SquadReportTests
{
    [Theory]
    [InlineData(0, 11, 11, ScriptTerms.ManagersAdvFirstStringHoles)]
    [InlineData(12, 0, 10, ScriptTerms.ManagersAdvReserveHoles)]
    [InlineData(22, 0, 0, ScriptTerms.ManagersAdvHappy)]
    public void Holes_come_before_all_other_concerns(int squad, int firstHoles, int reserveHoles, string thought)
    {
        _ = new SmallWorld(squad);
        var verdict = SquadReport.Instance.Make()!;
        Assert.Equal(firstHoles, verdict.FirstString.Count(place => place.Player is null));
        Assert.Equal(reserveHoles, verdict.Reserves.TakeWhile(place => place.Player is null).Count());
        Assert.Equal(Localization.Text(thought), SquadReport.Instance.GetManagersThoughts1());
    }

    [Fact]
    public void The_better_man_takes_the_place_and_the_others_get_their_advice()
    {
        var world = new SmallWorld();
        var star = world.AddTo(world.Mine, PlayingPosition.CF, 80);
        var (youth, forSale, ending) = (Add(20), Add(25), Add(25));
        ending.SetContract(Today, Today.AddDays(7 * 51));

        var verdict = SquadReport.Instance.Make()!;
        Assert.Equal(ManagerAdvice.Star, verdict.FirstString.Single(place => place.Player == star).Advice);
        Assert.Equal([(youth, ManagerAdvice.OneToWatch), (forSale, ManagerAdvice.Sell), (ending, ManagerAdvice.Release)],
            verdict.Others.Take(3).Select(place => (place.Player!, place.Advice)));
        Assert.Equal(ScriptTerms.ManagersAdvProspects2, verdict.Thought2);

        Player Add(int age) => world.AddTo(world.Mine, PlayingPosition.CM, 40, age);
    }

    [Fact]
    public void A_weak_keeper_is_to_be_bettered_the_more_the_weaker_he_is()
    {
        var world = new SmallWorld();
        var rating = world.Mine.GetClubRating();
        var keepers = world.Mine._squadController.GetPlayers().Where(player => player.Position == PlayingPosition.GK).ToList();
        (keepers[0].Overall, keepers[1].Overall) = (rating - 10.5f, rating - 19);
        keepers.ForEach(keeper => keeper.Goalkeeping = keeper.Overall);

        var verdict = SquadReport.Instance.Make()!;
        Assert.Equal((0.5f, 1f), (verdict.FirstString[0].UpgradePriority, verdict.Reserves[0].UpgradePriority));
        Assert.Equal(ScriptTerms.ManagersAdvFirstStringUpgrades2, verdict.Thought1);

        keepers[0].Overall = keepers[0].Goalkeeping = rating;
        Assert.Equal(ScriptTerms.ManagersAdvHappy, SquadReport.Instance.Make()!.Thought1);
        world.AddTo(world.Mine, PlayingPosition.GK, 20);
        Assert.Equal(ScriptTerms.ManagersAdvReserveUpgrades, SquadReport.Instance.Make()!.Thought1);
    }
}
