namespace Pitchwright.Game;

/// <summary>The user proposes a formation and a way of playing to a member of his staff. The proposal stays as he left it last time.</summary>
public sealed partial class ForceTacticsPopUp : PopUp
{
    private Staff staff = null!;

    public override Attention Holds => Attention.Conversation;

    private FormationID Formation => (FormationID)formation.Value;

    public void SetStaff(Staff staffMember) => staff = staffMember;

    public void OnAccept()
    {
        ForcedTactics.Tell(staff, Formation, (Mentality)inPosMentality.Value, (DefensiveTactic)outPosMentality.Value);
        PanelManager.Instance.ShowAnew();
        Dismiss();
    }

    protected override void OnShow()
    {
        _listener.Show(staff, Utils.StringFormat(ScriptLocalization.TacticsAsTheyAre,
            Utils.GetFormationString(staff.PreferredFormation), inPosMentality.Options[(int)staff.Mentality], outPosMentality.Options[(int)staff.Tactic]));
        ShowFormation();
    }

    private void ShowFormation()
    {
        _pitch.Clear();
        for (var position = 0; position < 11; position++)
            _pitch.Put(Marker(), Pitch.SpotOf(FormationManager.GetPositionOrigin(Formation, position)));
    }
}
