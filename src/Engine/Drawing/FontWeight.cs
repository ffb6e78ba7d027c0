namespace Pitchwright.Engine;

/// <summary>The weights of the game's typeface.</summary>
public enum FontWeight { Regular, Medium, Bold, Black }
