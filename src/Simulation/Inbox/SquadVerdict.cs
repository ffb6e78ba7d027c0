namespace Pitchwright.Simulation;

/// <summary>What a manager makes of his squad: two elevens in his formation, advice on everybody else, and two thoughts.</summary>
public sealed class SquadVerdict
{
    private readonly List<Player> _pool;
    private readonly int _clubRating;
    private readonly float _firstStringNeed, _reserveNeed;

    public SquadVerdict(Club club, Staff manager)
    {
        (Manager, _clubRating, _pool) = (manager, club.GetClubRating(), [.. club._squadController.GetPlayers()]);
        FirstString = PickEleven(hopelessBelow: 18, out _firstStringNeed);
        Reserves = [.. PickEleven(hopelessBelow: 19, out _reserveNeed).OrderByDescending(place => place.UpgradePriority)];
        Others = [.. _pool.Select(AdviseOn).OrderBy(place => place.Advice)];
    }

    public Staff Manager { get; }

    /// <summary>By the places of the manager's formation.</summary>
    public IReadOnlyList<PlayerAdvice> FirstString { get; }

    /// <summary>The holes first, then whoever most needs bettering.</summary>
    public IReadOnlyList<PlayerAdvice> Reserves { get; }

    public IReadOnlyList<PlayerAdvice> Others { get; }

    /// <summary>The term of his main concern.</summary>
    public string Thought1
    {
        get
        {
            if (FirstString.Any(place => place.Player is null))
                return ScriptTerms.ManagersAdvFirstStringHoles;
            if (Reserves.Any(place => place.Player is null))
                return ScriptTerms.ManagersAdvReserveHoles;

            if (_firstStringNeed > 0)
                return _reserveNeed > 2 * _firstStringNeed ? ScriptTerms.ManagersAdvFirstStringUpgrades1 : ScriptTerms.ManagersAdvFirstStringUpgrades2;
            return _reserveNeed > 0 ? ScriptTerms.ManagersAdvReserveUpgrades : ScriptTerms.ManagersAdvHappy;
        }
    }

    /// <summary>The term of what he thinks of those in neither eleven.</summary>
    public string Thought2 =>
        Others.Count(place => place.Advice == ManagerAdvice.OneToWatch) > 3 ? ScriptTerms.ManagersAdvProspects1
        : Others.Any(place => place.Advice is ManagerAdvice.Sell or ManagerAdvice.Release) ? ScriptTerms.ManagersAdvProspects2
        : ScriptTerms.ManagersAdvProspects3;

    /// <summary>The need is the worst among the places that are held by a stand-in or for which there is somebody else to weigh up.</summary>
    private PlayerAdvice[] PickEleven(int hopelessBelow, out float need)
    {
        var formation = Manager.PreferredFormation;
        PlayerAdvice[] places =
        [
            .. SideSelection.TakeEleven(formation, _pool).Select((player, slot) => Judge(player, FormationManager.GetRoleForPos(formation, slot))),
        ];
        need = places.Where(IsWeighedUp).Select(place => place.UpgradePriority).DefaultIfEmpty().Max();
        return places;

        PlayerAdvice Judge(Player? player, PlayingPosition position)
        {
            if (player is null)
                return PlayerAdvice.Hole(position);
            var rating = player.Position == position ? player.Overall : player.GetRatingForPosition(position);
            return PlayerAdvice.Of(player, position, 1 - Math.Clamp((rating - (_clubRating - hopelessBelow)) / 15, 0, 1));
        }
    }

    private bool IsWeighedUp(PlayerAdvice place) => place.Player is { } holder && (holder.Position != place.ActivePos
        || _pool.Exists(player => player.GetPositionalEffectiveness(place.ActivePos) > SquadController.PlaysThereWell));

    private PlayerAdvice AdviseOn(Player player) => PlayerAdvice.Of(player, player.Position, advice: player switch
    {
        _ when player.IsOnLoan() => ManagerAdvice.None,
        _ when player.GetAge() < 21 => ManagerAdvice.OneToWatch,
        _ when player.Overall >= _clubRating - 2 => ManagerAdvice.None,
        _ => player.GetRemainingContractWeeks() < 52 ? ManagerAdvice.Release : ManagerAdvice.Sell,
    });
}
