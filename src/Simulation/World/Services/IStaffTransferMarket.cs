namespace Pitchwright.Simulation;

/// <summary>The market of staff.</summary>
public interface IStaffTransferMarket
{
    void AddToGlobalTransferHistory(Staff transferStaff, DateTime transferDate, Club? transferFrom, Club? transferTo, int term);

    void AddSearchRequest(StaffSearchRequest request);

    void RemoveSearchRequest(StaffSearchRequest request);

    StaffSearchRequest? DoesRequestExistForClub(Club club, StaffType role);

    void MakeOffer(Staff offeree, StaffTransferOffer offer);

    void SetUpStaffApplicants(StaffType staffType);

    bool HasOfferBeenMadeForStaffMember(Staff staffMember);

    void ClearPlayerBid(Staff staff);

    int GetLastPlayerBidAmount(Staff staff);

    void PlayerWagesProposed(Staff staff, bool rejectedOutright);

    Staff? FindNextBestStaffMemberForClub(Club forClub, StaffType staffType, List<int>? rejectees, bool forceHireForMyClub);

    void DailyUpdate();

    void ProcessSearches();

    void ProcessSearchesForMyClub();

    void ProcessOffers();

    void ClearSearchRequests();
}

public sealed partial class SilentServices : IStaffTransferMarket
{
    void IStaffTransferMarket.AddToGlobalTransferHistory(Staff transferStaff, DateTime transferDate, Club? transferFrom, Club? transferTo, int term) => Heard("AddToGlobalTransferHistory", transferStaff, transferDate, transferFrom, transferTo, term);

    void IStaffTransferMarket.AddSearchRequest(StaffSearchRequest request) => Heard("AddSearchRequest", request);

    void IStaffTransferMarket.RemoveSearchRequest(StaffSearchRequest request) => Heard("RemoveSearchRequest", request);

    StaffSearchRequest? IStaffTransferMarket.DoesRequestExistForClub(Club club, StaffType role) => null;

    void IStaffTransferMarket.MakeOffer(Staff offeree, StaffTransferOffer offer) => Heard("MakeOffer", offeree, offer);

    void IStaffTransferMarket.SetUpStaffApplicants(StaffType staffType) => Heard("SetUpStaffApplicants", staffType);

    bool IStaffTransferMarket.HasOfferBeenMadeForStaffMember(Staff staffMember) => Heard("HasOfferBeenMadeForStaffMember", staffMember);

    void IStaffTransferMarket.ClearPlayerBid(Staff staff) => Heard("ClearPlayerBid", staff);

    int IStaffTransferMarket.GetLastPlayerBidAmount(Staff staff) => 0;

    void IStaffTransferMarket.PlayerWagesProposed(Staff staff, bool rejectedOutright) => Heard("PlayerWagesProposed", staff, rejectedOutright);

    Staff? IStaffTransferMarket.FindNextBestStaffMemberForClub(Club forClub, StaffType staffType, List<int>? rejectees, bool forceHireForMyClub) => null;

    void IStaffTransferMarket.DailyUpdate() => Heard("DailyUpdate");

    void IStaffTransferMarket.ProcessSearches() => Heard("ProcessSearches");

    void IStaffTransferMarket.ProcessSearchesForMyClub() => Heard("ProcessSearchesForMyClub");

    void IStaffTransferMarket.ProcessOffers() => Heard("ProcessOffers");

    void IStaffTransferMarket.ClearSearchRequests() => Heard("ClearSearchRequests");
}

public static class StaffTransferMarket
{
    public static IStaffTransferMarket Instance => GameSession.Current.StaffTransferMarket;
}
