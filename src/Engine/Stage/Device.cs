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

    /// <summary>Takes back what <see cref="Quit"/> asked for.</summary>
    public void Stay() => IsQuitting = false;

    /// <summary>Gives the window the shape that the stage has turned to.</summary>
    public virtual void Turn(Stage stage)
    {
        var (longSide, shortSide) = (Math.Max(stage.Pixels.Width, stage.Pixels.Height), Math.Min(stage.Pixels.Width, stage.Pixels.Height));
        if (stage.IsPortrait)
            stage.Resize(shortSide, longSide);
        else
            stage.Resize(longSide, shortSide);
    }
}
