namespace Pitchwright.Simulation;

/// <summary>The top continental cup.</summary>
public sealed partial class ChampionsLeague : ContinentalCup
{
    public void Initialise() => throw new NotImplementedException();
}
