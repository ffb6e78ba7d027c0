namespace Pitchwright.Game;

/// <summary>The ways to the contract table, to a member's page and to what coins buy for one player.</summary>
public sealed partial class PanelManager
{
    public void OpenContractTalks(Person person) => Log.Error("The contract table does not exist");

    public void OpenRenewalTalks(Person person) => Log.Error("The contract table does not exist");

    public void OpenTermination(Person person) => Log.Error("Termination popup does not exist");

    public void OpenRetraining(Player player) => Log.Error("Retraining popup does not exist");

    public void OpenSpecialistTraining(Player player) => Log.Error("Specialist training popup does not exist");

    public void OpenRehabilitation(Player player) => Log.Error("Physio popup does not exist");

    public void ShowStaffMember(Staff member) => Log.Error("Staff page does not exist");
}
