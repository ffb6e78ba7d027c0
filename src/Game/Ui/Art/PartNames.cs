namespace Pitchwright.Game;

/// <summary>The names under which the parts of faces stand in the pack of drawings.</summary>
internal static class PartNames
{
    public static string Face(int id, int gender, int age) => gender == 0
        ? $"face-m-{(age == 1 ? id + 16 : id):00}"
        : $"face-f-{(age == 1 ? id % 8 + 8 : id % 8):00}";

    public static string Hair(int id, int gender) => gender == 0 ? $"hair-m-{id:00}" : $"hair-f-{id % 32:00}";

    public static string Clothes(int id, int gender) => $"clothes-{(gender == 0 ? 'm' : 'f')}-{id}";
}
