namespace Pitchwright.Game;

/// <summary>The way into the game.</summary>
public static class Program
{
    public static int Main(string[] args) => args.Length;
}
