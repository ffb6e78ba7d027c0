namespace Pitchwright.Simulation;

/// <summary>The names, faces and kits that somebody has given the world, on their way to another career. A pack that could be read is applied whole.</summary>
public sealed class NamePack
{
    public const string Players = "PlayerNamesBinary.txt";
    public const string Staff = "StaffNamesBinary.txt";
    public const string Clubs = "ClubNamesBinary.txt";
    public const string Competitions = "CompetitionNamesBinary.txt";
    public const string Description = "Description.txt";

    private const int KitStyles = 7;

    private readonly List<PersonNames> _players;
    private readonly List<PersonNames> _staff;
    private readonly List<ClubNames> _clubs;
    private readonly List<(string Id, string Name)> _competitions;

    /// <summary>Reads the name files that are there. One that is cut short is a <see cref="DamagedRecordException"/>.</summary>
    public NamePack(IReadOnlyDictionary<string, byte[]> files)
    {
        _players = Read(files, Players, PersonNames.DeserializeEditorExportData);
        _staff = Read(files, Staff, PersonNames.DeserializeEditorExportData);
        _clubs = Read(files, Clubs, ClubNames.DeserializeEditorExportData);
        _competitions = Read(files, Competitions, reader => (reader.ReadText(), reader.ReadText()));
    }

    /// <summary>The files that hold names. Any of them may be missing from a pack.</summary>
    public static IReadOnlyList<string> NameFiles { get; } = [Players, Staff, Clubs, Competitions];

    /// <summary>The running career's pack. The description comes last: it is what makes a folder a pack.</summary>
    public static IReadOnlyList<(string Name, byte[] Content)> Write(string description)
    {
        var world = DataManager.Instance;
        return
        [
            (Players, Write(world.Players, (player, writer) => NamesOf(player).SerializeEditorExportData(writer))),
            (Staff, Write(world.Staff, (member, writer) => NamesOf(member).SerializeEditorExportData(writer))),
            (Clubs, Write(world.Clubs, (club, writer) => NamesOf(club).SerializeEditorExportData(writer))),
            (Competitions, CompetitionManager.Instance.SerialiseCompetitionNames()),
            (Description, Write([description], (text, writer) => writer.WriteText(text))),
        ];
    }

    public static string ReadDescription(byte[] content) => new RecordReader(content, Description).ReadText();

    /// <summary>Gives the running career the names. Whoever it lacks is passed over, and a value that nobody could have typed leaves its field alone.</summary>
    public void Apply()
    {
        var world = DataManager.Instance;
        foreach (var names in _players)
        {
            if (world.GetPlayer(names.Id) is { } player)
                (player.PlayerName, player._avatarID) = (NameOr(names.Name, player.PlayerName), names.Avatar);
        }
        foreach (var names in _staff)
        {
            if (world.GetStaff(names.Id) is { } member)
                (member.Name, member._avatarID) = (NameOr(names.Name, member.Name), names.Avatar);
        }
        foreach (var names in _clubs)
        {
            if (world.GetClub(names.Id) is { } club)
                Apply(names, club);
        }
        foreach (var (id, name) in _competitions)
        {
            if (TypedName.TryClean(name, out var clean) || name.Length == 0)
                CompetitionManager.Instance.SetCompetitionName(id, clean);
        }
        GameSession.Current.Saves.TakeUp();
    }

    private static void Apply(ClubNames names, Club club)
    {
        (club.ClubName, club.Ground) = (NameOr(names.Name, club.ClubName), NameOr(names.Ground, club.Ground));
        (club.Color1, club.Color2) = (ColourOr(names.Color1, club.Color1), ColourOr(names.Color2, club.Color2));
        if (names.KitStyle is >= 1 and <= KitStyles)
            club.KitStyle = names.KitStyle;
    }

    private static string NameOr(string name, string old) => TypedName.TryClean(name, out var clean) ? clean : old;

    private static string ColourOr(string colour, string old) => colour.Length == 6 && colour.All(char.IsAsciiHexDigit) ? colour : old;

    private static PersonNames NamesOf(Player player) => new(player._pID, player.PlayerName, player._avatarID);

    private static PersonNames NamesOf(Staff member) => new(member.StaffID, member.Name, member._avatarID);

    private static ClubNames NamesOf(Club club) => new(club.ClubID, club.ClubName, club.Ground, club.KitStyle, club.Color1, club.Color2);

    private static List<T> Read<T>(IReadOnlyDictionary<string, byte[]> files, string name, Func<RecordReader, T> read)
    {
        var records = new List<T>();
        for (var reader = new RecordReader(files.GetValueOrDefault(name, []), name); !reader.AtEnd;)
            records.Add(read(reader));
        return records;
    }

    private static byte[] Write<T>(IReadOnlyList<T> records, Action<T, RecordWriter> write)
    {
        using var writer = new RecordWriter(32 * records.Count);
        foreach (var record in records)
            write(record, writer);
        return writer.ToArray();
    }
}
