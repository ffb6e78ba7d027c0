namespace Pitchwright.Simulation;

/// <summary>The phone call that waits to ring, kept in the player's profile.</summary>
public static class PhoneCallPopUp
{
    public enum PhoneCallType
    {
        None = 0,
        NegotateLoan = 1,
        NegotiateSponsor = 2,
        SackedByBoard = 3,
    }

    public static void SetPendingPhoneCall(PhoneCallType callType)
    {
        if (DataManager.Instance.CurrentUser is { } user)
            user.PendingPhoneCall = (int)callType;
    }

    public static bool IsPendingPhoneCall() => HasUser && User.PendingPhoneCall != (int)PhoneCallType.None;

    public static void MakePendingCall() => Screens.StartPhoneCall((PhoneCallType)User.PendingPhoneCall);
}
