namespace Pitchwright.Game;

/// <summary>The colours of a drawing that are mixed when it is shown; a drawing names them by class.</summary>
internal enum Tint : byte
{
    None,
    Skin, SkinShade, SkinDeep, SkinLight, Blush, Lip, LipLight, Line, Iris,
    Hair, HairShade, HairLight, Brow,
    First, FirstShade, FirstLight,
    Second, SecondShade, SecondLight,
    Ink, InkSoft,
    Count,
}
