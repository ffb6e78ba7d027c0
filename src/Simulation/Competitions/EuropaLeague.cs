namespace Pitchwright.Simulation;

/// <summary>The second continental cup.</summary>
public sealed partial class EuropaLeague : ContinentalCup
{
    public void Clear() => throw new NotImplementedException();

    public void Initialise(List<Club> entrants, List<Club> participants) => throw new NotImplementedException();
}
