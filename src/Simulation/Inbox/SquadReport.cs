using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>The manager's report on the user's squad. It remembers his last thoughts.</summary>
public sealed class SquadReport
{
    private (string First, string Second)? _thoughts;

    public static SquadReport Instance => GameSession.Current.SquadReport;

    /// <summary>His verdict on the squad as it is today; none without a club.</summary>
    public SquadVerdict? Make()
    {
        if (MyClub is not { } club || club.GetStaffMember(StaffType.Manager) is not { } manager)
            return null;

        var verdict = new SquadVerdict(club, manager);
        _thoughts = (verdict.Thought1, verdict.Thought2);
        return verdict;
    }

    public string GetManagersThoughts1() => Say(thoughts => thoughts.First);

    public string GetManagersThoughts2() => Say(thoughts => thoughts.Second);

    /// <summary>Lets the manager explain it, whose thoughts can be read on it; to the user in that role, the assistant.</summary>
    public void OnManagersReport()
    {
        if (MyClub?._staffController.GetManagersVoice() is not { } manager)
            return;

        TickerTapeList.Instance.NewMessage(manager, TickerTapePanelType.ManagersThoughtsIntro, null, ScriptLocalization.ButtonOkay, AtOnce);
    }

    /// <summary>A conversation may outlast the session in which the report was made: then he thinks again.</summary>
    private string Say(Func<(string First, string Second), string> pick)
    {
        if (_thoughts is null)
            Make();
        return _thoughts is { } thoughts ? Localization.Text(pick(thoughts)) : "";
    }
}
