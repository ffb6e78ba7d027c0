namespace Pitchwright.Simulation;

internal static class Placeholder;
