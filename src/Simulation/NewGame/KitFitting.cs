namespace Pitchwright.Simulation;

/// <summary>A club tries on a new kit. It wears the colours while they are mixed, and keeps them only if they are confirmed.</summary>
public sealed class KitFitting(Club club)
{
    private (string First, string Second) _kept = (club.Color1, club.Color2);

    public void Wear(Colour first, Colour second) => (club.Color1, club.Color2) = (Utils.ColorToHex(first), Utils.ColorToHex(second));

    /// <summary>The colours that it wears become its own, on a shirt of that style.</summary>
    public void Confirm(int kitStyle)
    {
        club.KitStyle = kitStyle;
        _kept = (club.Color1, club.Color2);
        GameSession.Current.Saves.TakeUp();
    }

    /// <summary>Takes off whatever was not confirmed.</summary>
    public void End() => (club.Color1, club.Color2) = _kept;
}
