namespace Pitchwright.Simulation;

/// <summary>The ways in which the paper sets its front page.</summary>
public enum PageLayout { Splash, Poster, Banner }
