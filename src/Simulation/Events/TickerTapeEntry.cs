using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>One thing that somebody in the football world has to say to the user.</summary>
public sealed partial class TickerTapeEntry
{
    /// <summary>The delay of what is due now and goes before everything else.</summary>
    public const int AtOnce = -1;

    public int staffID;
    public int playerID;
    public int clubID;
    public int agent;
    public TickerTapePanelType panelType;
    public string? backBtnText;
    public string? advanceBtnText;
    public int delay;
    public int param1;
    public int param2;
    public int param3;
    public bool showInstQuit;

    private Staff? _staff;
    private Player? _player;
    private Club? _club;

    /// <summary>Who says it; nobody, if he has left the world since a save.</summary>
    [JsonIgnore]
    public Speaker Speaker
    {
        get
        {
            if (GetMsgStaff() is { } staff)
                return staff;
            if (GetMsgPlayer() is { } player)
                return player;
            if (GetMsgClub() is { } club)
                return club;
            return agent == -1 ? default : Speaker.OfAgent(agent);
        }
        init
        {
            (_staff, _player, _club, agent) = (value.Staff, value.Player, value.Board, value.Agent ?? -1);
            WriteIds();
        }
    }

    [JsonProperty] internal Wordings Words { get; private set; } = new();

    [JsonIgnore]
    public bool IsDue => delay <= 0;

    public static Staff? GetStaff(int id) => id < 0 ? null : DataManager.Instance.GetStaff(id);

    public static Player? GetPlayer(int id) => id < 0 ? null : DataManager.Instance.GetPlayer(id);

    public static Club? GetClub(int id) => id < 0 ? null : DataManager.Instance.GetClub(id);

    /// <summary>What is said, as things stand now; nothing when it has lost its point.</summary>
    public static string? GetMessage(TickerTapeEntry entry) => EventTypes.Of(entry.panelType)?.Say(entry);

    public Staff? GetMsgStaff() => _staff ??= CaretakerCode.IsCode(staffID) ? CaretakerCode.Find(staffID) : GetStaff(staffID);

    public Player? GetMsgPlayer() => _player ??= GetPlayer(playerID);

    public Club? GetMsgClub() => _club ??= GetClub(clubID);

    /// <summary>Finds the speaker by his number, and writes down the number that he has now.</summary>
    internal void RefreshIds()
    {
        (_staff, _player, _club) = (GetMsgStaff(), GetMsgPlayer(), GetMsgClub());
        WriteIds();
    }

    private void WriteIds() => (staffID, playerID, clubID) = (_staff is null ? -1 : CaretakerCode.IdOf(_staff), _player?._pID ?? -1, _club?.ClubID ?? -1);
}
