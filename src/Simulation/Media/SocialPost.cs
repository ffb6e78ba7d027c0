namespace Pitchwright.Simulation;

/// <summary>Something written in public about a match, and how many have taken notice.</summary>
public sealed record SocialPost(string Handle, string Name, Portrait Face, string Text, int Comments, int Retweets, int Likes);
