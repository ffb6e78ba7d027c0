namespace Pitchwright.Simulation;

/// <summary>The user's phone: it takes one call at a time, and his profile keeps the one that waits to ring.</summary>
public static class PhoneCallPopUp
{
    public enum PhoneCallType
    {
        None = 0,
        NegotateLoan = 1,
        NegotiateSponsor = 2,
        SackedByBoard = 3,
    }

    public static bool inPhoneCall => TickerTapeList.Instance.CallOnTheLine is not null;

    public static void SetPendingPhoneCall(PhoneCallType callType)
    {
        if (HasUser)
            User.PendingPhoneCall = (int)callType;
    }

    public static bool IsPendingPhoneCall() => HasUser && User.PendingPhoneCall != (int)PhoneCallType.None;

    /// <summary>Only the chairman's call can wait, and only for somebody who has a job to lose.</summary>
    public static void MakePendingCall()
    {
        if ((PhoneCallType)User.PendingPhoneCall == PhoneCallType.SackedByBoard && MyClub is not null)
            Screens.StartPhoneCall(PhoneCallType.SackedByBoard);
        else
            SetPendingPhoneCall(PhoneCallType.None);
    }

    public static void StartPhoneCall(PhoneCallType callType, Staff? staffCaller, Player? player)
    {
        if (inPhoneCall)
            return;

        if (callType == PhoneCallType.SackedByBoard && MyClub is { } club)
            Ring(new SackingCall(club));
        else if (callType == PhoneCallType.NegotateLoan && staffCaller?.GetClub() is { } borrower && player is not null)
            Ring(new LoanCall(staffCaller, borrower, player));
        else
            Log.Error($"Nobody is there to make the call {callType}.");
    }

    public static void StartPhoneCall(int sponsor, SponsorshipType type, int weeklyOffer, int term, int remainingOffers)
    {
        if (!inPhoneCall && MyClub is { } club)
            Ring(new SponsorCall(club, sponsor, type, weeklyOffer, term, remainingOffers));
    }

    /// <summary>While somebody else has the user's attention, the call waits on the line.</summary>
    private static void Ring(PhoneCall call)
    {
        GameController.Instance?.HaltAdvance();
        TickerTapeList.Instance.CallOnTheLine = call;
        if (Screens.Attention == Attention.Nobody)
            Screens.ShowPhoneCall(call);
    }
}
