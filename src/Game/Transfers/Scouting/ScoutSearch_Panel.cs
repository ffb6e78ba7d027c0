namespace Pitchwright.Game;

/// <summary>The form on which the user says whom the scout shall look for.</summary>
public sealed partial class ScoutSearch_Panel : PopUp
{
    protected override void OnShow() =>
        _scout.Show(MyClub!.GetStaffMember(StaffType.Scout)!, ScriptLocalization.Let_me_know_what_sort_of_players_you_are_looking_f);

    /// <summary>The form makes room before the scout answers; it stays when he is looking for that position already.</summary>
    private void SearchClicked()
    {
        if (!TransferMarket.Instance.DoesScoutSearchAlreadyExist(_position.Value))
            Dismiss();
        TransferMarket.Instance.StartScoutSearch(_position.Value, _ages.Value, _forLoan.Value);
    }
}
