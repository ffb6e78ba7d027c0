namespace Pitchwright.Bench;

/// <summary>Eleven and a bench of seven for 4-4-2, each as good in his place as the rating says.</summary>
internal sealed class MadeUpSquad
{
    public const int InjuriesBefore = 4;

    private static readonly int[] s_bench = [0, 1, 3, 5, 7, 9, 10];

    private readonly MatchSquad _squad;
    private readonly Player[] _players;

    public MadeUpSquad(int rating)
    {
        _squad = new MatchSquad
        {
            _manager = MakeStaff(StaffType.Manager, rating),
            _assManager = MakeStaff(StaffType.AssistantManager, rating),
            _coach = MakeStaff(StaffType.Coach, rating),
            _formation = FormationID._442,
            _playStyle = PlayStyle.Possession,
            _defenseTactic = DefensiveTactic.Balanced,
            _mentality = Mentality.Balanced,
            gamePlan = GamePlan.Normal,
            _initialised = true,
        };
        _players = [.. Enumerable.Range(0, MatchSquad.Size).Concat(s_bench)
            .Select((place, number) => MakePlayer(_squad, number, FormationManager.GetRoleForPos(_squad._formation, place), rating))];
    }

    /// <summary>The side as it was picked first: rested, unhurt and free to play.</summary>
    public MatchSquad GetReady()
    {
        foreach (var player in _players)
        {
            while (player.IsInjured())
                player.UpdateRecovery();
            while (player.IsSuspended())
                player.DecrementSuspension();
            player.Fitness = 100;
            player.UpdateMatchModifiers();
            player.ClearLastMatchStats();
        }

        Array.Copy(_players, _squad._activePlayers, MatchSquad.Size);
        _squad._reserves.Clear();
        _squad._reserves.AddRange(_players[MatchSquad.Size..]);
        _squad._injuries = InjuriesBefore;
        _squad.UpdateActivePlayers();
        foreach (var player in _squad._activePlayers)
            player!._lastMatchStats._startTime = 0;
        return _squad;
    }

    private static Staff MakeStaff(StaffType role, int rating) => new()
    {
        ClubID = ClubIds.FreeAgents,
        Position = role,
        Rating = rating,
        PreferredFormation = FormationID._442,
        PreferredPlaystyle = PlayStyle.Possession,
    };

    /// <summary>The same squad for the same rating: character, style and age are spread evenly over its players.</summary>
    private static Player MakePlayer(MatchSquad squad, int number, PlayingPosition position, int rating)
    {
        var player = new Player
        {
            Position = position,
            Overall = rating,
            Aggression = 20 + number * 31 % 80,
            PreferredPlaystyle = (PlayStyle)(1 + number % 4),
            Morale = 75,
            DateOfBirth = $"1/1/{1986 + number * 7 % 15}",
            _squadRef = squad,
        };
        ShapeByRole(player, rating);
        var scale = (rating - 2) / (player.GetRatingForPosition(position) - 2);
        player.Goalkeeping *= scale;
        player.Defending *= scale;
        player.Midfielding *= scale;
        player.Attacking *= scale;
        player.Finishing *= scale;
        return player;
    }

    /// <summary>The middle of what a new player of that role can bring.</summary>
    private static void ShapeByRole(Player player, float best)
    {
        (player.Goalkeeping, player.Defending, player.Midfielding, player.Attacking, player.Finishing) = player.GetRole() switch
        {
            PlayerRole.GoalKeeper => (best, 25, 25, 25, 25),
            PlayerRole.Defender => (25, best, 0.7f * best, 0.7f * best - 2.5f, 0.7f * best - 2.5f),
            PlayerRole.Midfielder => (25, 0.65f * best, best, 0.65f * best, 0.65f * best),
            _ => (25f, 0.7f * best - 2.5f, 0.7f * best, best, best),
        };
    }
}
