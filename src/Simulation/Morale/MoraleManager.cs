using static Pitchwright.Simulation.MoraleTuning;

namespace Pitchwright.Simulation;

/// <summary>The mood of the user's club: every change of a morale or a confidence passes through here, and is damped at both ends of the scale.</summary>
public sealed partial class MoraleManager
{
    private const float lowerBound = 25;
    private const float upperBound = 75;
    private const float scaleAppliedToLowHighMorale = 3.5f;

    /// <summary>Below this a manager worries press and staff; an injury takes no player below it.</summary>
    internal const float LowMorale = 40;

    /// <summary>Some days away take a manager at least to here, so that the next defeats don't make him the talk of the town again.</summary>
    private const float RestedMorale = 60;

    public static MoraleManager Instance => GameSession.Current.MoraleManager;

    /// <summary>
    /// What a change comes to: outside the middle band the scale is stiffer, and works like a spring.
    /// Whatever doesn't push a value further out, a change of 0 too, lets it snap most of the way back.
    /// </summary>
    public static float GetAdjustedMoraleChange(float currentMorale, float moraleChange)
    {
        var next = currentMorale + moraleChange;
        if (currentMorale < lowerBound && moraleChange < 0)
            return moraleChange / scaleAppliedToLowHighMorale;
        if (next < lowerBound)
            return lowerBound - currentMorale + (next - lowerBound) / scaleAppliedToLowHighMorale;
        if (currentMorale > upperBound && moraleChange > 0)
            return moraleChange / scaleAppliedToLowHighMorale;
        if (next > upperBound)
            return upperBound - currentMorale + (next - upperBound) / scaleAppliedToLowHighMorale;
        return moraleChange;
    }

    public static float GetNewMoraleAfterMoraleChange(Staff? staffMember, float moraleChange) =>
        staffMember is null ? 0 : staffMember.Morale + GetAdjustedMoraleChange(staffMember.Morale, moraleChange);

    /// <summary>Changes somebody's morale, however his manager feels.</summary>
    public void AdjustSTaffMorale(Staff? staffMember, float moraleChange) =>
        staffMember?.AdjustMorale(GetAdjustedMoraleChange(staffMember.Morale, moraleChange));

    /// <summary>For one member, <paramref name="percentage"/> is in points of the scale.</summary>
    public void AdjustStaffMoraleByPercentage(Club club, StaffType staffType, float percentage) =>
        UpdateStaffMorale(club.GetStaffMember(staffType), ManagerOf(club), percentage);

    /// <summary>The manager gains so many points, the others so many percent of what they have.</summary>
    public void AdjustAllStaffMoraleByPercentage(Club club, float percentage)
    {
        AdjustStaffMoraleByPercentage(club, StaffType.Manager, percentage);
        foreach (var member in OtherStaff(club))
            UpdateStaffMorale(member, ManagerOf(club), percentage / 100 * member.Morale);
    }

    /// <summary>Every player gains so many points.</summary>
    public void AdjustAllPlayersMoraleByPrecentage(Club club, float percentage) => MovePlayers(club, _ => percentage);

    public void AdjustPlayersMorale(Player player, float amount) => UpdatePlayersMorale(player, ManagerOf(player._currentClub), amount);

    /// <summary>A squad begins afresh when the user leaves it.</summary>
    public void ResetAllPlayersMorale(Club club)
    {
        foreach (var player in club._squadController.GetPlayers())
            player.Morale = FreshMorale();
    }

    private static float FreshMorale() => Dice.Range(70f, 80f);

    private static Staff? ManagerOf(Club? club) => club?.GetStaffMember(StaffType.Manager);

    private static IEnumerable<Staff> OtherStaff(Club club) => club._staffController.GetAllStaff().Skip(1).OfType<Staff>();

    private static void Spread(Club club, float change)
    {
        MoveStaff(club, _ => change);
        MovePlayers(club, _ => change);
    }

    /// <summary>The manager first: the others can rise only so far above him.</summary>
    private static void MoveStaff(Club club, Func<Staff, float> change)
    {
        if (ManagerOf(club) is not { } manager)
            return;

        UpdateStaffMorale(manager, manager, change(manager));
        MoveOtherStaff(club, manager, change);
    }

    private static void MoveOtherStaff(Club club, Staff? manager, Func<Staff, float> change)
    {
        foreach (var member in OtherStaff(club))
            UpdateStaffMorale(member, manager, change(member));
    }

    private static void MovePlayers(Club club, Func<Player, float> change)
    {
        var manager = ManagerOf(club);
        foreach (var player in club._squadController.GetPlayers())
            UpdatePlayersMorale(player, manager, change(player));
    }

    private static void UpdateStaffMorale(Staff? staffMember, Staff? manager, float moraleChange)
    {
        if (staffMember is null || manager is null)
            return;

        if (staffMember == manager)
            UpdateManagersMorale(manager, moraleChange);
        else if (BelowManager(staffMember, manager, moraleChange) is { } change)
            staffMember.AdjustMorale(GetAdjustedMoraleChange(staffMember.Morale, change));
    }

    private static void UpdateManagersMorale(Staff manager, float moraleChange)
    {
        var before = manager.Morale;
        manager.AdjustMorale(GetAdjustedMoraleChange(before, moraleChange));
        if (before >= LowMorale && manager.Morale < LowMorale && !User.PlayingInManagerRole && !IsRecent(User.PreMatchManagerMoraleQuestioned, weeks: 6))
            MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.ManagerMorale);
    }

    private static void UpdatePlayersMorale(Player player, Staff? manager, float moraleChange)
    {
        if (manager is null || BelowManager(player, manager, moraleChange) is not { } change)
            return;

        var adjusted = GetAdjustedMoraleChange(player.Morale, change);
        if (adjusted >= 0 || !player.IsInjured() || player.Morale + adjusted >= LowMorale)
            player.AdjustMorale(adjusted);
        else if (player.Morale > LowMorale)
            player.AdjustMorale(LowMorale - player.Morale);
    }

    /// <summary>As much of a rise as the manager's own mood allows; none for somebody who is already there.</summary>
    private static float? BelowManager(Person person, Staff manager, float change)
    {
        var room = manager.Morale + maxPlayerMoraleRelativeToManager - person.Morale;
        if (change <= 0 || change <= room)
            return change;
        return room > 0 ? room : null;
    }

    private static int Week => DateManager.Instance.GetWeek();

    /// <summary>Whether a mark of this season is less than so many weeks old.</summary>
    private static bool IsRecent(int mark, int weeks) => mark != 0 && Week < mark + weeks;
}
