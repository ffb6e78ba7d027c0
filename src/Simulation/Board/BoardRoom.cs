using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>What the user can go to his board for. Without a club there is nobody to go to.</summary>
public static class BoardRoom
{
    public static void MeetTheBoard()
    {
        if (MyClub is { } club)
            TickerTapeList.Instance.NewMessage(club, TickerTapePanelType.TalkToBoardIntro, null, ScriptLocalization.ButtonOkay, AtOnce, showInstQuit: true);
    }

    public static void ChangePhilosophy()
    {
        if (MyClub is { } club)
            TickerTapeList.Instance.NewMessage(club, TickerTapePanelType.BoardSetPhilosophy, null, ScriptLocalization.ButtonOkay, AtOnce,
                param1: (int)club.PlayingStyle);
    }
}
