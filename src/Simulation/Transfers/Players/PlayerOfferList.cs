using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>The offers for one player, in the order in which they came.</summary>
public sealed class PlayerOfferList
{
    [JsonIgnore]
    public Player offeree { get; set; } = null!;

    public List<PlayerTransferOffer> offers { get; } = [];
}
