/*
 * Holds the look of each sponsor's logo as data, which SponsorLogo reads when it paints. The
 * sponsor's id is the position in All, counted from 0, so an entry put in the middle or moved
 * would give every later sponsor a wrong look; new ones belong at the end. Colours are written as
 * 0xRRGGBB. Split counts letters from 0, spaces included: the 9 of Mossgate Homes passes over
 * "Mossgate " and colours "Homes". A Split of 0 leaves the whole name in the first ink, and
 * SecondInk is then not used.
 */
using static Pitchwright.Game.SponsorStyle.Lettering;

namespace Pitchwright.Game;

/// <summary>How a sponsor writes its name, and on what plate. From the letter <paramref name="Split"/> on it has the second colour.</summary>
internal sealed record SponsorStyle(int Plate, SponsorStyle.Outline Shape, int Ink, FontWeight Weight, SponsorStyle.Lettering Letters, int SecondInk = 0,
    int Split = 0)
{
    /// <summary>
    /// SponsorLogo.PlateOf turns these into paths. Slant moves the top left and bottom right
    /// corners inwards by 12, so the plate leans to the right. Cut takes those same two corners
    /// off, and Ticket brings both ends to a point at half height. The other four are rectangles
    /// that differ only in their corners, with radii of 3 for Square, 13 for Soft, 31 for Pill, and
    /// 24 and 3 in turn for Leaf. A new name without a case there would be drawn like Square.
    /// </summary>
    public enum Outline { Square, Soft, Pill, Slant, Cut, Leaf, Ticket }

    /// <summary>
    /// Each value is a bit of its own, so they can be joined, and a further one would have to be
    /// 64. Gemmering's Capitals | Narrow | Spaced is 1 + 8 + 32 = 41: upper case, letters at 0.8 of
    /// their width, and a gap of 0.09 of the font size after each. Some pairs exclude each other in
    /// SponsorLogo, where Capitals wins over Small and Narrow over Wide. Plain has no bit and
    /// changes nothing: the name stays as written, upright, at the ordinary width of 0.96 with
    /// letters slightly closer.
    /// </summary>
    [Flags]
    public enum Lettering { Plain = 0, Capitals = 1, Small = 2, Slanted = 4, Narrow = 8, Wide = 16, Spaced = 32 }

    /// <summary>By the sponsor's id, as its mark in the folder of drawings.</summary>
    public static IReadOnlyList<SponsorStyle> All { get; } =
    [
        new(0x0B2A5B, Outline.Slant, 0xFFFFFF, FontWeight.Bold, Slanted, 0xFF8A3D, 9), // Kestrava Air
        new(0xFBEFE0, Outline.Pill, 0x4A1238, FontWeight.Medium, Narrow), // Brambleford
        new(0x16161A, Outline.Slant, 0xFFFFFF, FontWeight.Black, Slanted | Capitals), // Voltessa
        new(0x0E3B3A, Outline.Square, 0xFFFFFF, FontWeight.Regular, Capitals, 0xE3C27A, 9), // Norhaven Bank
        new(0xFFFFFF, Outline.Soft, 0x141A33, FontWeight.Regular, Slanted, 0x2947B8, 5), // Quillmark
        new(0x0C6FA8, Outline.Pill, 0xFFFFFF, FontWeight.Bold, Small | Wide), // Tidewick
        new(0xF2B01E, Outline.Square, 0x2A1C0C, FontWeight.Black, Capitals | Narrow), // Oxbarrow
        new(0x2B1457, Outline.Square, 0xFFFFFF, FontWeight.Black, Small, 0x39F0C8, 5), // Pixelmoor
        new(0x4A1410, Outline.Leaf, 0xFFE9CF, FontWeight.Bold, Plain), // Hearthley
        new(0x12A594, Outline.Pill, 0xFFFFFF, FontWeight.Bold, Small), // Zumbrello
        new(0x1F4021, Outline.Ticket, 0xF6EBC8, FontWeight.Bold, Capitals | Narrow), // Hopperdale
        new(0x3A4149, Outline.Cut, 0xFFFFFF, FontWeight.Black, Slanted, 0xFF6A1A, 4), // Gearhollow
        new(0x1B1740, Outline.Pill, 0xFFFFFF, FontWeight.Regular, Small | Spaced, 0xFFD84D, 4), // Lumivale
        new(0xE4F1DC, Outline.Leaf, 0x1C3F28, FontWeight.Medium, Slanted, 0x2E7D46, 4), // Fernwhistle
        new(0x5B21C9, Outline.Soft, 0xFFFFFF, FontWeight.Medium, Small | Wide), // Orbiquay
        new(0xE5243B, Outline.Slant, 0xFFFFFF, FontWeight.Black, Slanted | Capitals), // Dashmere
        new(0xF7DFB2, Outline.Ticket, 0x5B2E0E, FontWeight.Black, Plain), // Ovenleigh
        new(0xC9D1D9, Outline.Square, 0x1C242C, FontWeight.Black, Capitals | Wide, 0xC2410C, 4), // Ironwren
        new(0xDFF4FF, Outline.Soft, 0x0B3A66, FontWeight.Bold, Small, 0x1E88D6, 5), // Polarnook
        new(0x20306B, Outline.Cut, 0xFFFFFF, FontWeight.Bold, Slanted), // Parcelune
        new(0xFFFFFF, Outline.Square, 0x27352A, FontWeight.Medium, Narrow, 0x4F8F3A, 9), // Mossgate Homes
        new(0xFF4F9A, Outline.Pill, 0xFFFFFF, FontWeight.Black, Slanted | Small), // Fizzabel
        new(0x101010, Outline.Square, 0xFFFFFF, FontWeight.Regular, Capitals | Spaced), // Tockworth
        new(0xFFFFFF, Outline.Leaf, 0x0A5C8C, FontWeight.Regular, Small | Wide, 0x17A8E0, 4), // Rillspring
        new(0x3B2416, Outline.Pill, 0xF8ECDC, FontWeight.Medium, Capitals, 0xD9A066, 4), // Beanhallow
        new(0x263445, Outline.Cut, 0xFFFFFF, FontWeight.Bold, Capitals | Wide), // Castlewyn
        new(0xFFD21F, Outline.Pill, 0x17171C, FontWeight.Bold, Slanted | Small, 0xD62839, 5), // Spokewell
        new(0xF26A1B, Outline.Soft, 0xFFFFFF, FontWeight.Medium, Capitals | Spaced), // Sunderay
        new(0xFFFFFF, Outline.Pill, 0x17406B, FontWeight.Bold, Wide, 0x0FB5A0, 3), // Medrova
        new(0x2F80ED, Outline.Soft, 0xFFFFFF, FontWeight.Regular, Small, 0xBFE6FF, 5), // Cloudwhit
        new(0x1A1A1A, Outline.Cut, 0xF5D90A, FontWeight.Black, Slanted | Capitals | Wide), // Trundlo
        new(0xFFFFFF, Outline.Soft, 0x23233A, FontWeight.Black, Narrow, 0xE8336D, 8), // Daubery Paints
        new(0x22433B, Outline.Cut, 0xFFFFFF, FontWeight.Bold, Capitals | Narrow), // Cragmantle
        new(0x3D2A05, Outline.Ticket, 0xFFF3D0, FontWeight.Medium, Slanted, 0xFFC226, 6), // Combersweet
        new(0x7A1230, Outline.Slant, 0xFFFFFF, FontWeight.Bold, Slanted | Capitals, 0xF4C9A0, 9), // Vantrack Rail
        new(0xF1ECFF, Outline.Pill, 0x2B1A57, FontWeight.Regular, Capitals | Spaced, 0x7C4DDB, 3), // Ocuvane
        new(0x232B63, Outline.Pill, 0xC9D2FF, FontWeight.Bold, Small | Wide), // Snoozeby
        new(0x111827, Outline.Soft, 0xFFFFFF, FontWeight.Black, Small, 0xFF5A5F, 4), // Wavelark
        new(0x0A4D68, Outline.Ticket, 0xFFFFFF, FontWeight.Bold, Narrow | Slanted, 0xF7C548, 6), // Herringold
        new(0x2A0F2E, Outline.Leaf, 0xFFFFFF, FontWeight.Regular, Capitals | Narrow | Spaced), // Gemmering
        new(0xFFF1D6, Outline.Pill, 0x53301A, FontWeight.Black, Small, 0xE2582B, 3), // Pawlington
        new(0x5C3A1E, Outline.Square, 0xFFFFFF, FontWeight.Black, Capitals), // Timbrook
        new(0x14783C, Outline.Ticket, 0xFFFFFF, FontWeight.Black, Slanted), // Slicerio
        new(0xFFFFFF, Outline.Soft, 0x1D7A3A, FontWeight.Black, Small | Narrow, 0xE03A2F, 6), // Basketon
        new(0x8E0E1C, Outline.Ticket, 0xFFFFFF, FontWeight.Medium, Capitals | Spaced), // Reelbury
        new(0x10BCD0, Outline.Leaf, 0xFFFFFF, FontWeight.Bold, Slanted | Wide), // Isladora
        new(0xF4EFE4, Outline.Square, 0x1E2433, FontWeight.Medium, Narrow, 0x8A6A1F, 9), // Rookwell & Dunn
        new(0x0A0E27, Outline.Cut, 0xFFFFFF, FontWeight.Medium, Capitals | Wide | Slanted, 0x4DD2FF, 3), // Zenthrust
    ];
}
