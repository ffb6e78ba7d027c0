namespace Pitchwright.Engine;

/// <summary>What only a desktop can do. Without a window it remembers what was asked of it.</summary>
public class Device
{
    public virtual string Clipboard { get; set; } = "";

    /// <summary>The last link that was opened.</summary>
    public string? OpenedLink { get; protected set; }

    public bool IsQuitting { get; protected set; }

    public virtual bool IsFullScreen { get; set; }

    /// <summary>Opens a web or mail address in the system's own program.</summary>
    public virtual void OpenLink(string address) => OpenedLink = address;

    /// <summary>Ends the program after this frame.</summary>
    public virtual void Quit() => IsQuitting = true;

    /// <summary>Turns the window upright or sideways.</summary>
    public virtual void Turn(Stage stage, bool portrait)
    {
        if (portrait != stage.IsPortrait)
            stage.Resize(stage.Pixels.Height, stage.Pixels.Width);
    }
}
