using System.Globalization;

namespace Pitchwright.Simulation.Tests;

public class PlayerSeasonTests
{
    private readonly PersonsWorld _world = new();

    [Theory]
    [InlineData(0, 880, Player.MatchRatingEvent.Save, 905)]
    [InlineData(0, 905, Player.MatchRatingEvent.SuccessfulPass, 920)]
    [InlineData(6, 400, Player.MatchRatingEvent.RedCard, 300)]
    [InlineData(22, 940, Player.MatchRatingEvent.Goal, 950)]
    [InlineData(22, 600, Player.MatchRatingEvent.Save, 600)]
    [InlineData(0, 600, Player.MatchRatingEvent.Conceded, 440)]
    public void Deeds_move_the_mark_of_a_match(int row, int before, Player.MatchRatingEvent deed, int after)
    {
        var player = new Player();
        player.SetActivePosition(0, new PitchCoord(10, row));
        player.ForceSetMatchRating(before);
        player.AdjustMatchRating(deed);
        Assert.Equal(after, player._matchRating[0]);
    }

    [Fact]
    public void The_average_forgets_the_fourth_match()
    {
        var player = new Player();
        player.ForceSetMatchRating(900);
        player.NewMatchRating();
        player.ForceSetMatchRating(651);
        player.NewMatchRating();
        player.NewMatchRating();
        player.ForceSetMatchRating(651);
        Assert.Equal([651, 650, 651], player._matchRating);
    }

    [Theory]
    [InlineData(-1, 0, 0)]
    [InlineData(0, 1, 0)]
    [InlineData(3000, 1, 1)]
    public void The_season_counts_matches_and_substitutions(int start, int played, int subbedOn)
    {
        var player = new Player { _lastMatchStats = new PlayerMatchStats { _startTime = (short)start, _goals = 2, _fouls = 3 } };
        player._seasonStats._goals = 9;
        player.UpdateSeasonStats();
        var stats = player._seasonStats;
        Assert.Equal((played, subbedOn, 11, 3), (stats._matchesPlayed, stats._subbedOn, stats._goals, stats._fouls));
    }

    [Theory]
    [InlineData(1, true, null, 0)]
    [InlineData(2, true, Mail.MailType.PlayerSuspended, 1)]
    [InlineData(1, false, Mail.MailType.PlayerSuspendedManyYellows, 1)]
    public void A_ban_is_told_when_a_match_is_still_to_come(int matches, bool includesCurrent, Mail.MailType? mail, int told)
    {
        var player = _world.AddPlayer(_world.Mine);
        _world.AddPlayer(_world.Other).SuspendPlayer(3, false, 5);
        player.SuspendPlayer(matches, includesCurrent, 5);

        var mails = MailManager.Instance.AllMail.ToList();
        Assert.Equal(mail is null ? 0 : 1, mails.Count);
        if (mail is not null)
            Assert.Equal((mail.Value, told), (mails[0]._mailType, mails[0]._value1));

        for (var i = 0; i < matches; i++)
        {
            Assert.True(player.IsSuspended());
            player.DecrementSuspension();
        }
        player.DecrementSuspension();
        Assert.Equal(0, player.GetBanDuration());
    }

    [Fact]
    public void A_new_season_leaves_an_injury_as_far_healed_as_it_was()
    {
        var squad = new SmallWorld().Other._squadController.GetPlayers();
        SmallWorld.Injure(squad[0], fitness: 68);
        squad[0].NewSeason();
        squad[1].NewSeason();
        Assert.Equal((68, 40), (squad[0].Fitness, squad[1].Fitness));
    }
}
