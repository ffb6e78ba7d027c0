using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>One message in the user's inbox. It knows people and clubs by their ids, so that a save holds it as plain data.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed partial class Mail
{
    private const int Nobody = -1;

    private Player? _player;
    private Staff? _staff;
    private Club? _club;

    internal Mail(MailType emailType, string? sender, int mailExpiry, int requiresAction, int mailDelay, Player? player, Staff? staff, Club? club,
        int value1, string? data, int value2, int value3, int value4, int value5)
    {
        _mailID = MailManager.Instance.TakeMailNumber();
        (_mailType, _fixedString1) = (emailType, data);
        _sender = SignatureOf(sender);
        _appearDate = Today.AddDays(mailDelay);
        _sendDate = DateText.Long(_appearDate);
        (_requiresAction, _mailExpiry) = (requiresAction, mailExpiry);
        (_player, _staff, _club) = (player, staff, club);
        _playerID = player?._pID ?? Nobody;
        _staffID = staff is null ? Nobody : CaretakerCode.IdOf(staff);
        _clubID = club?.ClubID ?? Nobody;
        (_value1, _value2, _value3, _value4, _value5) = (value1, value2, value3, value4, value5);
    }

    [JsonConstructor]
    private Mail()
    {
    }

    [JsonProperty] public uint _mailID { get; private set; }

    [JsonProperty] public string? _sender { get; private set; }

    [JsonProperty] public string? _sendDate { get; private set; }

    /// <summary>A <see cref="MailAction"/>, or the days left until it is due.</summary>
    [JsonProperty] public int _requiresAction { get; internal set; }

    /// <summary>The days it stays in the inbox; one that arrives with none stays for good.</summary>
    [JsonProperty] public int _mailExpiry { get; internal set; }

    [JsonProperty] public bool _read { get; private set; }

    [JsonProperty] public DateTime _appearDate { get; private set; }

    [JsonProperty] public int _playerID { get; private set; }

    /// <summary>A caretaker has no id: for him this is a code of his club and his role.</summary>
    [JsonProperty] public int _staffID { get; private set; }

    [JsonProperty] public int _clubID { get; private set; }

    [JsonProperty] public string? _fixedString1 { get; private set; }

    [JsonProperty] public int _value1 { get; private set; }

    [JsonProperty] public int _value2 { get; private set; }

    [JsonProperty] public int _value3 { get; private set; }

    [JsonProperty] public int _value4 { get; private set; }

    [JsonProperty] public int _value5 { get; private set; }

    [JsonProperty] public MailType _mailType { get; private set; }

    [JsonProperty] internal Wordings Words { get; private set; } = new();

    /// <summary>Whether no day passes until the user has opened or decided it.</summary>
    public bool HoldsAdvance => _requiresAction is MailAction.Attention or MailAction.Due;

    /// <summary>Whether it needs the user, now or in some days.</summary>
    public bool NeedsAnswer => _requiresAction >= MailAction.Attention;

    /// <summary>The term for what it needs of him: some mails only have to be opened.</summary>
    public string NeedTerm => _requiresAction == MailAction.Attention ? ScriptTerms.MailToRead : ScriptTerms.MailAnswer;

    /// <summary>The sender of what is written in a club's name.</summary>
    public static string GetManagerAtClubAddressLine(Club? club) =>
        club is null ? "" : $"{club.GetStaffMember(StaffType.Manager)?.Name ?? ScriptLocalization.Caretaker} - {club.ClubName}";

    public Player? GetPlayer() => _player ??= _playerID < 0 ? null : DataManager.Instance.GetPlayer(_playerID);

    public Club? GetClub() => _club ??= _clubID < 0 ? null : DataManager.Instance.GetClub(_clubID);

    public Staff? GetStaff()
    {
        if (_staff is null && _staffID >= 0)
            _staff = DataManager.Instance.GetStaff(_staffID);
        else if (_staff is null)
            RevertCaretakerID();
        return _staff;
    }

    /// <summary>Lets a mail about a caretaker mean whoever has that role at his club today. The user has no number either, and keeps the code.</summary>
    public void RevertCaretakerID()
    {
        if (!CaretakerCode.IsCode(_staffID))
            return;

        _staff = CaretakerCode.Find(_staffID);
        if (_staff is null || _staff.StaffID < 0)
            return;

        Log.Warning("Mail staff reference is no longer a caretaker");
        _staffID = _staff.StaffID;
    }

    public bool IsUnread() => !_read;

    public void SetRead()
    {
        _read = true;
        MailManager.Instance.ReadMail();
    }

    /// <summary>The user's own player, whether he is with the club or lent out by it.</summary>
    public static bool BelongsToMyClub(Player? player) =>
        player is not null && MyClub is { } club && (player.ClubID == club.ClubID || club._squadController.IsLoanedOutFromThisClub(player));
}
