namespace Pitchwright.Engine;

/// <summary>Some letters of a text in a colour of their own; a fully transparent colour keeps their place empty.</summary>
public readonly record struct TextRun(string Text, Colour? Colour = null, FontWeight? Weight = null);
