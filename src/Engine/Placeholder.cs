namespace Pitchwright.Engine;

internal static class Placeholder;
