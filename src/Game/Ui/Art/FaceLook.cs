namespace Pitchwright.Game;

/// <summary>The nine part numbers of a face, as its seed packs them.</summary>
public readonly record struct FaceLook(int Gender, int Age, int Face, int Skin, int Hair, int FacialHair, int HairColour, int Accessory, int Clothes)
{
    public static FaceLook FromSeed(int seed)
    {
        var bits = (uint)seed;
        int Field(int from, int width) => (int)(bits >> from) & ((1 << width) - 1);
        return new(Field(0, 1), Field(1, 1), Field(2, 4), Field(6, 4), Field(10, 6), Field(16, 3), Field(19, 4), Field(23, 3), Field(26, 3));
    }
}
