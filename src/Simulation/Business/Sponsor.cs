namespace Pitchwright.Simulation;

/// <summary>A company that pays for a place at a club, with the name and the face of whoever calls in its name.</summary>
public sealed record Sponsor(string Name, string AgentName, int AgentAvatar)
{
    /// <summary>The id of a place that nobody has.</summary>
    public const int None = -1;

    /// <summary>Saves and logos know a sponsor by its place in this list: new ones join at the end.</summary>
    public static IReadOnlyList<Sponsor> All { get; } =
    [
        new("Kestrava Air", "H.Lindqvar", 336635280),
        new("Brambleford", "M.Ottley", 462894599),
        new("Voltessa", "D.Ferreiro", 269978716),
        new("Norhaven Bank", "C.Ashgrove", 329190791),
        new("Quillmark", "E.Penhallow", 330401972),
        new("Tidewick", "J.Marrable", 330373464),
        new("Oxbarrow", "G.Thackery", 355956085),
        new("Pixelmoor", "K.Oyelaran", 397808852),
        new("Hearthley", "B.Coalbrook", 462919995),
        new("Zumbrello", "S.Vantongel", 263187624),
        new("Hopperdale", "W.Maltby", 465023338),
        new("Gearhollow", "R.Brandauer", 264206601),
        new("Lumivale", "A.Sorrel", 465521126),
        new("Fernwhistle", "P.Anandan", 395803733),
        new("Orbiquay", "N.Takemura", 462906780),
        new("Dashmere", "T.Okonjo", 466079906),
        new("Ovenleigh", "F.Leaven", 328672497),
        new("Ironwren", "V.Dobrev", 329481246),
        new("Polarnook", "I.Halvorsby", 239018349),
        new("Parcelune", "L.Duchamel", 462906800),
        new("Mossgate Homes", "O.Tilbrook", 530527320),
        new("Fizzabel", "Z.Carvalhal", 396333069),
        new("Tockworth", "U.Zeller", 397794370),
        new("Rillspring", "M.Ardenne", 429333997),
        new("Beanhallow", "Y.Tesfahun", 398009444),
        new("Castlewyn", "D.Garrick", 531957268),
        new("Spokewell", "J.Verhulst", 398962789),
        new("Sunderay", "R.Almazan", 331319532),
        new("Medrova", "H.Kessling", 263663857),
        new("Cloudwhit", "S.Raghunath", 398279136),
        new("Trundlo", "B.Kowalec", 328537452),
        new("Daubery Paints", "C.Ochre", 364355033),
        new("Cragmantle", "A.MacRaild", 331868234),
        new("Combersweet", "E.Mellifont", 465553813),
        new("Vantrack Rail", "G.Stannard", 270252144),
        new("Ocuvane", "L.Perrault", 482319546),
        new("Snoozeby", "N.Dormer", 247922707),
        new("Wavelark", "K.Adjetey", 340123026),
        new("Herringold", "T.Skarsvold", 398933541),
        new("Gemmering", "I.Rubinek", 531565750),
        new("Pawlington", "W.Barkham", 331359760),
        new("Timbrook", "O.Lehtovaara", 262089859),
        new("Slicerio", "F.Moscatelli", 239578438),
        new("Basketon", "P.Greenaway", 466028825),
        new("Reelbury", "V.Lumley", 506949698),
        new("Isladora", "M.Quintanar", 515342816),
        new("Rookwell & Dunn", "Q.Rookwell", 464462297),
        new("Zenthrust", "X.Weiland", 261713096),
    ];

    public static Sponsor? Find(int id) => id >= 0 && id < All.Count ? All[id] : null;
}
