namespace Pitchwright.Platform;

/// <summary>Whether the outside services can be reached. As it stands: not available.</summary>
public interface IReachability
{
    bool IsOnline => false;
}
