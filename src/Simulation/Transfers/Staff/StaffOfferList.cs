using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>The offers for one staff member, in the order in which they came.</summary>
public sealed class StaffOfferList
{
    [JsonIgnore]
    public Staff offeree { get; set; } = null!;

    public List<StaffTransferOffer> offers { get; } = [];
}
