using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>Now and then, at the end of a month, a player has misbehaved.</summary>
internal sealed class MonthlyTopic(Club club) : MessageRules(club)
{
    private const int DaysBetweenLikeOffences = 270;

    private Offence[] Offences =>
    [
        new(PlayerBehaviour1, squad => squad.GetPlayers(), MoraleLoss: -30),
        new(PlayerBehaviour2, squad => [.. squad.GetPlayers().Where(WouldPlayAnotherWay)], MoraleLoss: -40),
        new(PlayerBehaviour3, squad => squad.GetFirstStringPlayers().FindAll(IsFit), MoraleLoss: -40),
        new(PlayerBehaviour4, squad => squad.GetSurplusAndReservePlayers(), MoraleLoss: -30, CostsFitness: true),
        new(PlayerBehaviour5, squad => squad.GetFirstStringPlayers().FindAll(IsFit), MoraleLoss: -30, Witness: StaffType.Coach),
        new(PlayerBehaviour6, squad => [.. squad.GetSurplusAndReservePlayers().Where(IsFit)], MoraleLoss: -30, CostsFitness: true),
    ];

    public void Check()
    {
        var (roll, offences) = (Dice.Range(0, 25), Offences);
        if (roll < offences.Length)
            Report(offences[roll]);
        else if (roll == offences.Length && IsDirector)
            Quarrel();
    }

    private static bool IsFit(Player player) => !player.IsInjured();

    private bool WouldPlayAnotherWay(Player player) => player.PreferredPlaystyle != Manager.PreferredPlaystyle;

    private void Report(Offence offence)
    {
        if (AnyOf(offence.Suspects(Squad)) is not { } culprit || !SeasonMarks.Instance.TakeTurn(offence.Type, DaysBetweenLikeOffences))
            return;

        if (offence.CostsFitness && !culprit.IsInjured())
            culprit.DropFitnessAfterBadBehaviour();
        Say(ManagerOr(offence.Witness), offence.Type, ScriptLocalization.Decline, ScriptLocalization.AGREE, param1: culprit._pID, param2: offence.MoraleLoss);
    }

    private void Quarrel()
    {
        if (AnyOf(Squad.GetFirstStringPlayers().FindAll(player => IsFit(player) && WouldPlayAnotherWay(player))) is { } rebel)
            Say(Manager, PlayerBehaviour7, param1: rebel._pID, param2: -40);
    }

    /// <summary>The witness tells of it where the user is the manager himself.</summary>
    private sealed record Offence(TickerTapeEntry.TickerTapePanelType Type, Func<SquadController, IReadOnlyList<Player>> Suspects, int MoraleLoss,
        bool CostsFitness = false, StaffType Witness = StaffType.AssistantManager);
}
