namespace Pitchwright.Simulation;

/// <summary>The ways to the contract table, to a member's page and to what coins buy for one player.</summary>
public partial interface IPanelManager
{
    /// <summary>Sits down with his agent: to renew if he is the user's own, else to sign him.</summary>
    void OpenContractTalks(Person person);

    /// <summary>The same for a renewal only: of somebody who has left meanwhile it says so.</summary>
    void OpenRenewalTalks(Person person);

    void OpenTermination(Person person);

    void OpenRetraining(Player player);

    void OpenRehabilitation(Player player);

    /// <summary>His page if he works for the user, else his card on the market.</summary>
    void ShowStaffMember(Staff member);
}

public sealed partial class Recorder
{
    void IPanelManager.OpenContractTalks(Person person) => Heard("OpenContractTalks", person);

    void IPanelManager.OpenRenewalTalks(Person person) => Heard("OpenRenewalTalks", person);

    void IPanelManager.OpenTermination(Person person) => Heard("OpenTermination", person);

    void IPanelManager.OpenRetraining(Player player) => Heard("OpenRetraining", player);

    void IPanelManager.OpenRehabilitation(Player player) => Heard("OpenRehabilitation", player);

    void IPanelManager.ShowStaffMember(Staff member) => Heard("ShowStaffMember", member);
}
