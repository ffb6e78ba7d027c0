namespace Pitchwright.Game;

/// <summary>Edits faces.</summary>
public interface IAvatarEditor
{
    void EditUser();

    void EditPlayer(Player player);

    void EditStaff(Staff staff);
}

/// <summary>Edits something of one club: its kit, its people, or the club as a whole.</summary>
public interface IClubEditor
{
    void Edit(Club club);
}

/// <summary>Lets the telephone ring.</summary>
public interface IPhoneCallPopUp
{
    void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, Staff? staffCaller, Player? playerArg);

    void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, int callerArg, int arg1, int arg2, int arg3, int arg4);
}

/// <summary>Presents the awards of a season.</summary>
public interface IAwardsPanel
{
    void StartAwards();
}
