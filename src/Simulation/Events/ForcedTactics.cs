using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>The user tells somebody how the team is to play.</summary>
public static class ForcedTactics
{
    private const int LastPliablePersonality = 3;

    /// <summary>
    /// He gives in, and resents it, unless he is the assertive or the controlling sort. Either way he answers. Nobody has to be told to go on as he is.
    /// </summary>
    public static void Tell(Staff staff, FormationID formation, Mentality inPossession, DefensiveTactic outOfPossession)
    {
        if ((staff.PreferredFormation, staff.Mentality, staff.Tactic) == (formation, inPossession, outOfPossession))
            return;

        var agrees = staff.Personality <= LastPliablePersonality;
        if (agrees)
        {
            (staff.PreferredFormation, staff.Mentality, staff.Tactic) = (formation, inPossession, outOfPossession);
            staff.GetClub()?._squadController.UpdateSquadStatuses();
            MoraleManager.Instance.AdjustMoraleAfterForcingTactics(staff);
        }
        var answer = agrees ? TickerTapePanelType.ManagerForceTacticsAgree : TickerTapePanelType.ManagerForceTacticsDisagree;
        TickerTapeList.Instance.NewMessage(staff, answer, null, ScriptLocalization.ButtonOkay, AtOnce);
    }
}
