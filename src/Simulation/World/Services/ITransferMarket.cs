namespace Pitchwright.Simulation;

/// <summary>The market of players.</summary>
public interface ITransferMarket
{
    int GetNextRequestID();

    void MakeOffer(Player offeree, PlayerTransferOffer offer);

    bool HasReachedMaxDailyOffers();

    void ListPlayer(Player player);

    void UnlistPlayer(Player player);

    void AddToTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee);

    void AddToGlobalTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee);

    bool IsShortlisted(Player player);

    void AddShortlistedPlayer(Player player, StaffType foundBy);

    void RemoveShortlistedPlayer(Player player);

    void AddSearchRequest(PlayerSearchRequest request);

    void RemoveSearchRequest(PlayerSearchRequest request);

    bool WasPlayerRecentManagerRequest(int playerID, out TransferPrio priority);

    bool IsManagerReqActive();

    bool FindImmediateBuyersForPlayer(Player player, int valuation, bool sellByBoard);

    bool HasOfferBeenMadeForPlayer(Player player);

    void ClearPlayerBid(Player player);

    void ClearPlayerBids();

    int GetLastPlayerBidAmount(Player player);

    void PlayerWagesProposed(Player player, bool rejectedOutright);

    /// <summary>Counts one of the few offers that the user can make in a day.</summary>
    void PlayerOrStaffOfferMade();

    /// <summary>What is paid at one stage of an offer for the user's player.</summary>
    int GetTransferNegotiationPayement(Mail.MailType forMailType, int fullOffer, int offerType);

    /// <summary>Whether the board sells a player whom the user wouldn't; if so, it is done.</summary>
    bool AreBoardSellingPlayer(Club biddingClub, Player player, int offer, int wage, int term);

    void FindLoanTargetsForPlayer(Player player, int delay);

    void FindLoaneeOffer();

    void FindYouthPlayerToRecommend();

    void FindU23PlayerToRecommend(bool inTransferWindow);

    void RecommendOverseasPlayer();

    void CancelScoutSearch(PlayingPosition position);

    void OptimizeScoutSearch(PlayingPosition position);

    void ClearManagerRequest(bool adjustMorale);

    void ClearTransferHistory();

    void DailyUpdate();

    /// <summary>Begins a transfer window.</summary>
    void Reset();

    void TransferWindowUpdate();

    void OutOfTransferWindowUpdate();

    void ProcessOffers(bool endOfWindow);

    /// <summary>Ends all searches with the transfer window.</summary>
    void WipeSearches();
}

public sealed partial class SilentServices : ITransferMarket
{
    int ITransferMarket.GetNextRequestID() => 0;

    void ITransferMarket.MakeOffer(Player offeree, PlayerTransferOffer offer) => Heard("MakeOffer", offeree, offer);

    bool ITransferMarket.HasReachedMaxDailyOffers() => false;

    void ITransferMarket.ListPlayer(Player player) => Heard("ListPlayer", player);

    void ITransferMarket.UnlistPlayer(Player player) => Heard("UnlistPlayer", player);

    void ITransferMarket.AddToTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee) => Heard("AddToTransferHistory", player, date, from, to, fee);

    void ITransferMarket.AddToGlobalTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee) => Heard("AddToGlobalTransferHistory", player, date, from, to, fee);

    bool ITransferMarket.IsShortlisted(Player player) => Heard("IsShortlisted", player);

    void ITransferMarket.AddShortlistedPlayer(Player player, StaffType foundBy) => Heard("AddShortlistedPlayer", player, foundBy);

    void ITransferMarket.RemoveShortlistedPlayer(Player player) => Heard("RemoveShortlistedPlayer", player);

    void ITransferMarket.AddSearchRequest(PlayerSearchRequest request) => Heard("AddSearchRequest", request);

    void ITransferMarket.RemoveSearchRequest(PlayerSearchRequest request) => Heard("RemoveSearchRequest", request);

    bool ITransferMarket.WasPlayerRecentManagerRequest(int playerID, out TransferPrio priority)
    {
        priority = default;
        return Heard("WasPlayerRecentManagerRequest", playerID);
    }

    bool ITransferMarket.IsManagerReqActive() => Heard("IsManagerReqActive");

    bool ITransferMarket.FindImmediateBuyersForPlayer(Player player, int valuation, bool sellByBoard) => Heard("FindImmediateBuyersForPlayer", player, valuation, sellByBoard);

    bool ITransferMarket.HasOfferBeenMadeForPlayer(Player player) => Heard("HasOfferBeenMadeForPlayer", player);

    void ITransferMarket.ClearPlayerBid(Player player) => Heard("ClearPlayerBid", player);

    void ITransferMarket.ClearPlayerBids() => Heard("ClearPlayerBids");

    int ITransferMarket.GetLastPlayerBidAmount(Player player) => 0;

    void ITransferMarket.PlayerWagesProposed(Player player, bool rejectedOutright) => Heard("PlayerWagesProposed", player, rejectedOutright);

    void ITransferMarket.PlayerOrStaffOfferMade() => Heard("PlayerOrStaffOfferMade");

    int ITransferMarket.GetTransferNegotiationPayement(Mail.MailType forMailType, int fullOffer, int offerType) => 0;

    bool ITransferMarket.AreBoardSellingPlayer(Club biddingClub, Player player, int offer, int wage, int term) => Heard("AreBoardSellingPlayer", biddingClub, player, offer, wage, term);

    void ITransferMarket.FindLoanTargetsForPlayer(Player player, int delay) => Heard("FindLoanTargetsForPlayer", player, delay);

    void ITransferMarket.FindLoaneeOffer() => Heard("FindLoaneeOffer");

    void ITransferMarket.FindYouthPlayerToRecommend() => Heard("FindYouthPlayerToRecommend");

    void ITransferMarket.FindU23PlayerToRecommend(bool inTransferWindow) => Heard("FindU23PlayerToRecommend", inTransferWindow);

    void ITransferMarket.RecommendOverseasPlayer() => Heard("RecommendOverseasPlayer");

    void ITransferMarket.CancelScoutSearch(PlayingPosition position) => Heard("CancelScoutSearch", position);

    void ITransferMarket.OptimizeScoutSearch(PlayingPosition position) => Heard("OptimizeScoutSearch", position);

    void ITransferMarket.ClearManagerRequest(bool adjustMorale) => Heard("ClearManagerRequest", adjustMorale);

    void ITransferMarket.ClearTransferHistory() => Heard("ClearTransferHistory");

    void ITransferMarket.DailyUpdate() => Heard("DailyUpdate");

    void ITransferMarket.Reset() => Heard("Reset");

    void ITransferMarket.TransferWindowUpdate() => Heard("TransferWindowUpdate");

    void ITransferMarket.OutOfTransferWindowUpdate() => Heard("OutOfTransferWindowUpdate");

    void ITransferMarket.ProcessOffers(bool endOfWindow) => Heard("ProcessOffers", endOfWindow);

    void ITransferMarket.WipeSearches() => Heard("WipeSearches");
}

public static class TransferMarket
{
    public static ITransferMarket Instance => GameSession.Current.TransferMarket;
}
