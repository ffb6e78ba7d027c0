/*
 * Describes the tabs of the face editor as data. Each holds functions on a face, so the designer
 * can count, try on and find choices without knowing which feature is open. With returns a changed
 * copy, which lets a preview show a choice that isn't worn.
 */
namespace Pitchwright.Game;

/// <summary>One tab of the face editor: how many choices it has for a face, what each makes of it, and which one it wears.</summary>
public sealed record FaceOptions(string Term, Func<AvatarSeed, int> Count, Func<AvatarSeed, int, AvatarSeed> With, Func<AvatarSeed, int> Worn,
    bool StaffOnly = false)
{
    private static AvatarManager Art => AvatarManager.Instance;

    /// <summary>
    /// The first tab packs face and age into one number: for a man, choice 20 is face 20 % 16 = 4
    /// and age 20 / 16 = 1, and Worn leads back with 4 + 1 * 16 = 20. For stored numbers past the
    /// end, hair wraps round and the beard stops at the last.
    /// </summary>
    public static IReadOnlyList<FaceOptions> Tabs { get; } =
    [
        new(ScriptTerms.FaceTabFace, face => Art.GetFaceCount(face.Gender),
            (face, i) => face with { Face = i % FacesOfAnAge(face), Age = i / FacesOfAnAge(face) },
            face => face.Face % FacesOfAnAge(face) + face.Age * FacesOfAnAge(face)),
        new(ScriptTerms.FaceTabHair, face => Art.GetHairCount(face.Gender), (face, i) => face with { HairStyle = i },
            face => face.HairStyle % Art.GetHairCount(face.Gender)),
        new(ScriptTerms.FaceTabBeard, face => face.Gender == AvatarSeed.Male ? Art.GetFacialHairCount() : 0,
            (face, i) => face with { FacialHair = i }, face => Math.Min(face.FacialHair, Art.GetFacialHairCount() - 1)),
        new(ScriptTerms.FaceTabAccessory, _ => Art.GetAccessoryCount(), (face, i) => face with { Accessory = i }, face => face.Accessory, StaffOnly: true),
        new(ScriptTerms.FaceTabClothes, face => Art.GetClothesCount(face.Gender), (face, i) => face with { Clothes = i }, face => face.Clothes,
            StaffOnly: true),
        new(ScriptTerms.FaceTabGender, _ => 2, (face, i) => face with { Gender = i }, face => face.Gender, StaffOnly: true),
    ];

    private static int FacesOfAnAge(AvatarSeed face) => face.Gender == AvatarSeed.Male ? 16 : 8;
}
