namespace Pitchwright.Simulation;

/// <summary>What a manager makes of his squad: two elevens in his formation, advice on everybody else, and two thoughts.</summary>
public sealed class SquadVerdict
{
    private const int Eleven = 11;
    private const float LeastEffectiveness = 0.93f;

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

    /// <summary>
    /// First everybody in his own position; then, from the front, whoever fills a hole or is clearly better out of it.
    /// The need is the worst among the places for which he had somebody else to weigh up.
    /// </summary>
    private PlayerAdvice[] PickEleven(int hopelessBelow, out float need)
    {
        need = 0;
        var places = new PlayerAdvice[Eleven];
        for (var slot = 0; slot < Eleven; slot++)
        {
            var position = FormationManager.GetRoleForPos(Manager.PreferredFormation, slot);
            places[slot] = Best(player => player.Position == position) is { } best ? Take(best, position, best.Overall) : PlayerAdvice.Hole(position);
        }

        for (var slot = Eleven - 1; slot >= 0; slot--)
        {
            var (holder, position) = (places[slot].Player, places[slot].ActivePos);
            if (Best(player => player.GetPositionalEffectiveness(position) > LeastEffectiveness) is not { } best)
                continue;

            if (holder is null)
            {
                places[slot] = Take(best, position, best.Overall);
            }
            else if (best.GetRatingForPosition(position) is var rating && rating > holder.Overall + 2)
            {
                _pool.Add(holder);
                places[slot] = Take(best, position, rating);
            }

            need = Math.Max(need, places[slot].UpgradePriority);
        }

        return places;

        PlayerAdvice Take(Player player, PlayingPosition position, float rating)
        {
            _pool.Remove(player);
            return PlayerAdvice.Of(player, position, 1 - Math.Clamp((rating - (_clubRating - hopelessBelow)) / 15, 0, 1));
        }
    }

    private Player? Best(Func<Player, bool> suits) => _pool.Where(suits).MaxBy(player => player.Overall);

    private PlayerAdvice AdviseOn(Player player) => PlayerAdvice.Of(player, player.Position, advice: player switch
    {
        _ when player.IsOnLoan() => ManagerAdvice.None,
        _ when player.GetAge() < 21 => ManagerAdvice.OneToWatch,
        _ when player.Overall >= _clubRating - 2 => ManagerAdvice.None,
        _ => player.GetRemainingContractWeeks() < 52 ? ManagerAdvice.Release : ManagerAdvice.Sell,
    });
}
