namespace Pitchwright.Simulation;

/// <summary>A face as nine part numbers, which a record keeps packed in one number.</summary>
public readonly record struct AvatarSeed(
    int Gender, int Age, int Face, int SkinColor, int HairStyle, int FacialHair, int HairColor, int Accessory, int Clothes)
{
    public const int Male = 0;
    public const int Female = 1;
    public const int Young = 0;
    public const int Older = 1;
    public const int NoAccessory = 7;

    private static readonly int[] s_boardFaces =
    [
        new AvatarSeed(0, 1, 14, 1, 51, 6, 1, 3, 5).Pack(),
        new AvatarSeed(0, 1, 14, 2, 55, 6, 1, 7, 7).Pack(),
        new AvatarSeed(1, 0, 12, 3, 5, 7, 4, 7, 3).Pack(),
        new AvatarSeed(0, 1, 1, 2, 45, 6, 1, 0, 6).Pack(),
        new AvatarSeed(0, 1, 7, 0, 15, 6, 1, 7, 4).Pack(),
        new AvatarSeed(0, 1, 7, 3, 54, 6, 1, 6, 6).Pack(),
        new AvatarSeed(0, 1, 7, 4, 63, 3, 0, 6, 5).Pack(),
        new AvatarSeed(0, 1, 8, 1, 3, 6, 1, 7, 7).Pack(),
        new AvatarSeed(0, 1, 5, 5, 15, 6, 8, 7, 6).Pack(),
        new AvatarSeed(0, 1, 5, 4, 27, 6, 8, 7, 4).Pack(),
        new AvatarSeed(0, 1, 1, 3, 55, 0, 1, 7, 6).Pack(),
        new AvatarSeed(0, 1, 7, 2, 45, 1, 8, 7, 4).Pack(),
        new AvatarSeed(0, 1, 4, 1, 56, 1, 1, 4, 7).Pack(),
        new AvatarSeed(0, 1, 13, 3, 39, 7, 6, 0, 7).Pack(),
        new AvatarSeed(1, 0, 11, 2, 27, 7, 6, 0, 1).Pack(),
    ];

    public bool IsGrey => HairColor < 2;

    public int Pack() =>
        Gender | Age << 1 | Face << 2 | SkinColor << 6 | HairStyle << 10 | FacialHair << 16 | HairColor << 19 | Accessory << 23 | Clothes << 26;

    public static AvatarSeed Unpack(int seed) => new(
        seed & 1, seed >>> 1 & 1, seed >>> 2 & 15, seed >>> 6 & 15, seed >>> 10 & 63, seed >>> 16 & 7, seed >>> 19 & 15, seed >>> 23 & 7,
        seed >>> 26 & 7);

    /// <summary>The face of somebody new; a gender or age other than 0 and 1 is left to chance.</summary>
    public static int GetRandomSeed(int gender, int age) => Random(gender, age).Pack();

    public static AvatarSeed Random(int gender, int age)
    {
        var dice = Dice;
        gender = gender is Male or Female ? gender : dice.Range(0, 2);
        age = age is Young or Older ? age : dice.Range(0, 2);
        var face = dice.Range(0, 16);
        var skinColor = dice.Range(0, 9);
        var hairStyle = dice.Range(0, age == Older ? 64 : 60);
        var hairColor = dice.Range(age == Older ? 0 : 2, 9);
        var accessory = age == Young || dice.Range(0, 2) == 1 ? NoAccessory : dice.Range(0, 7);
        var facialHair = dice.Range(0, 3) == 0 ? dice.Range(0, 5) : dice.Range(5, 8);
        return new AvatarSeed(gender, age, face, skinColor, hairStyle, facialHair, hairColor, accessory, dice.Range(0, 8));
    }

    /// <summary>The face of a club's board; new owners of the user's club bring another.</summary>
    public static int GetSeedForBoard(Club? club)
    {
        if (club is null)
            return s_boardFaces[0];
        var newOwners = club.IsUsersClub && User.BoardTakenOver;
        return GetSeedForBoard(club.ClubID + (newOwners ? 1 : 0));
    }

    public static int GetSeedForBoard(int clubID)
    {
        var entry = clubID % s_boardFaces.Length;
        return entry < 0 ? -1 : s_boardFaces[entry];
    }

    /// <summary>The face of a club's finance director.</summary>
    public static int GetSeedForFinance(Club club) => GetSeedForBoard(club.ClubID + 5);
}
