using System.Collections;

namespace Pitchwright.Game;

/// <summary>The manager's squad report: his eleven on the pitch, the reserves and the others below it, and what he thinks of them.</summary>
public sealed partial class ManagerAdvice_Panel : BasePanel
{
    private const float LettersPerSecond = 100;

    protected override void OnShow()
    {
        StopRoutines();
        var verdict = SquadReport.Instance.Make();
        (_report.Active, _noSquad.Active) = (verdict is not null, verdict is null);
        if (verdict is null)
            return;

        _clubBadge.SetBadge(MyClub);
        var speaker = MyClub!._staffController.GetManagersVoice();
        _managerAvatar.SetStaff(speaker);
        (_managersName.Text, _formation.Text) = (speaker.Name, Utils.GetFormationString(verdict.Manager.PreferredFormation));
        ShowPlayers(verdict);
        (_thought1.Text, _thought2.Text) = (SquadReport.Instance.GetManagersThoughts1(), SquadReport.Instance.GetManagersThoughts2());
        _thought1.LettersShown = _thought2.LettersShown = 0;
        Start(TypeThoughts());
    }

    private void ShowPlayers(SquadVerdict verdict)
    {
        var spots = SpotsOf(verdict.Manager.PreferredFormation);
        for (var slot = 0; slot < _firstString.Length; slot++)
        {
            _firstString[slot].SetPlayer(verdict.FirstString[slot]);
            _pitchDisplay.Put(_firstString[slot], spots[slot]);
            _reserves[slot].SetPlayer(verdict.Reserves[slot]);
        }

        _surplus.ClearList();
        foreach (var place in verdict.Others)
        {
            var tile = new PlayerAdvice_Display { AlignSelf = Align.Centre };
            tile.SetPlayer(place);
            _surplus.AddItem(tile);
        }
    }

    private IEnumerator TypeThoughts()
    {
        _managerAvatar.Speak(true);
        for (var letters = 0f; _thought2.LettersShown < _thought2.Text.Length; letters += Stage!.Clock.RealDelta * LettersPerSecond)
        {
            _thought1.LettersShown = Math.Min((int)letters, _thought1.Text.Length);
            _thought2.LettersShown = Math.Clamp((int)letters - _thought1.Text.Length, 0, _thought2.Text.Length);
            yield return null;
        }

        _managerAvatar.Speak(false);
    }

    private static void OnManagersReport()
    {
        SquadReport.Instance.OnManagersReport();
        TickerTapeList.Instance.ShowNextMessage();
    }
}
