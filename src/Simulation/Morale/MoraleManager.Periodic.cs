/*
 * Moves the moods at the user's club between matches and decides who speaks about them. The
 * two-weekly update shifts staff, players and the confidences of fans and board, then runs the
 * squad check and the manager check, which may each post a ticker message. The season's end
 * overwrites morale instead of shifting it, lifts the confidences up to a limit and clears the
 * week marks those checks keep on the user. Without a club these methods do nothing.
 */
using static Pitchwright.Simulation.MoraleTuning;
using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>How the mood of the user's club drifts by itself, who speaks up about it, and how a new season sets it back.</summary>
public sealed partial class MoraleManager
{
    /// <summary>So many speak for a squad that is unhappy all at once; a queue of men with the same words would tell no more.</summary>
    private const int MostComplaintsAtOnce = 3;

    /// <summary>The trip is proposed tomorrow and takes two days.</summary>
    private const int DaysUntilBackFromCamp = 3;

    /// <summary>
    /// The first of each pair is what gets proposed. Each check looks at the other's pair, so that
    /// squad and manager aren't sent away at once.
    /// </summary>
    private static readonly TickerTapePanelType[] s_tripOfSquad = [TickerTapePanelType.ManagerRequestMoraleCamp, TickerTapePanelType.SquadMoraleCamp];
    private static readonly TickerTapePanelType[] s_tripOfManager = [TickerTapePanelType.ManagerMoraleLow, TickerTapePanelType.ManagerAwayTrip];

    /// <summary>In June and July nobody plays, and nobody's mood drifts.</summary>
    public void UpdateMoraleBiWeekly()
    {
        if (Today.Month is 6 or 7 || MyClub is not { } club)
            return;

        var climate = new ClubClimate(club);
        // Staff move before players because a player's rise is capped at the manager's new morale
        // plus 15. With the manager at 50, a player at 63 who should gain 5 gains 2.
        MoveStaff(club, climate.For);
        MovePlayers(club, climate.For);
        UpdateFansConfidenceInYou(climate.FansInYou);
        UpdateFansConfidenceInManager(climate.FansInManager);
        UpdateBoardConfidenceInManager(climate.BoardInManager);
        UpdateBoardConfidenceInFinances(climate.BoardInFinances);
        UpdateBoardConfidenceInYou(climate.BoardInYou);
        PostMoraleUpdateChecks();
    }

    /// <summary>When a transfer window opens, the unhappiest come to ask for a move.</summary>
    public void SeasonPlayerMoraleChecks()
    {
        var unhappy = (MyClub?._squadController.GetPlayers() ?? [])
            .Where(player => player._squadStatus != SquadStatus.Prospects && player.Morale < 25 && !player.IsTransferListed()
                && !player.IsOnLoan() && !player.IsRetiring());
        // Lowest morale first, so the limit of three drops the least unhappy.
        foreach (var player in unhappy.OrderBy(player => player.Morale).Take(MostComplaintsAtOnce))
            TickerTapeList.Instance.NewMessage(player, TickerTapePanelType.PlayerUnhappy, ScriptLocalization.Refuse, ScriptLocalization.AGREE, delay: 0);
    }

    public void UpdateMoraleAfterSeasonFinish()
    {
        if (MyClub is not { } club)
            return;

        var fellShort = club.GetRankDifference() > 0;
        // Written directly, past the damping and the manager's cap, so a morale above the range
        // comes down too.
        foreach (var person in club._staffController.GetAllStaff().OfType<Person>().Concat(club._squadController.GetPlayers()))
            person.Morale = fellShort ? Dice.Range(58f, 62f) : Dice.Range(68f, 72f);

        var user = User;
        user.FansConfidenceInYou = Recovered(user.FansConfidenceInYou, 75);
        user.FansConfidenceInManager = Recovered(user.FansConfidenceInManager, 75);
        user.SetBoardConfidenceInYou(Recovered(user.BoardConfidenceInYou, fellShort ? 60 : 75));
        user.BoardConfidenceInManager = Recovered(user.BoardConfidenceInManager, fellShort ? 60 : 75);
        // IsRecent reads 0 as no mark, so last season's squad message can't silence a new one.
        user.ConfidenceInManagerQuestioned = user.LastSquadMoraleMessage = user.LastManagerMoraleMessage = 0;
        user.ManagerHiredMidSeason = user.ManagerRequestedSupport = false;
        PostMoraleUpdateChecks();

        // With a limit of 75, a confidence of 40 becomes 70 and one of 90 drops to 75; with 60 as
        // the limit, both end at 60.
        static float Recovered(float confidence, float most) => Math.Min(confidence + fansAndBoardMoraleBoostAfterSeasonFinish, most);
    }

    private static void PostMoraleUpdateChecks()
    {
        if (MyClub is not { } club)
            return;

        // The squad goes first, so a camp proposed here can hold back the manager's own trip.
        CheckAverageSquadMorale(club);
        CheckManagerMorale(club);
    }

    private static void CheckAverageSquadMorale(Club myClub)
    {
        if (!IsInSeason(myClub) || IsRecent(User.LastSquadMoraleMessage, weeks: 12) || myClub._squadController.GetPlayerCount() == 0)
            return;

        // Whoever is away himself makes no plans for the others.
        if (IsUnderWay(s_tripOfManager))
            return;

        var morale = myClub._squadController.GetSquadMorale();
        var last = FixtureManager.Instance.GetLastXFixturesForClub(myClub.ClubID, 1).FirstOrDefault();
        // High spirits are mentioned only after a win, low ones only after a match not won, draws
        // included. From 50 to 70 nobody speaks.
        var isWorthAWord = morale > 70 ? last?.GetWinner() == myClub : morale < 50 && last?.GetWinner() != myClub && HasTimeForCamp(myClub);
        if (!isWorthAWord)
            return;

        // Good and bad news share this mark: after a message in week 10, the next of either kind
        // can come in week 22.
        User.LastSquadMoraleMessage = Week;
        var assistant = myClub.GetStaffMember(StaffType.AssistantManager);
        if (morale > 70)
            TickerTapeList.Instance.NewMessage(assistant, TickerTapePanelType.SquadMoraleHigh, ScriptLocalization.ButtonOkay, ScriptLocalization.View_Squad,
                delay: 1);
        else
            Propose(User.PlayingInManagerRole ? assistant : ManagerOf(myClub),
                TickerTapePanelType.ManagerRequestMoraleCamp, StoreManager.PurchaseID.MoraleCamp);
    }

    private static void CheckManagerMorale(Club myClub)
    {
        // A user in the manager's role gets no such message, and a caretaker or a leaving manager
        // isn't worth the trip.
        if (User.PlayingInManagerRole || Week < User.LastManagerMoraleMessage + 9 || DaysToNextMatch(myClub) <= DaysUntilBackFromCamp
            || IsUnderWay(s_tripOfSquad) || ManagerOf(myClub) is not { IsCaretaker: false, IsLeaving: false, Morale: < LowMorale })
            return;

        Propose(myClub.GetStaffMember(StaffType.AssistantManager), TickerTapePanelType.ManagerMoraleLow, StoreManager.PurchaseID.ManagerAwayTrip);
        User.LastManagerMoraleMessage = Week;
    }

    /// <summary>From the proposal until they are back.</summary>
    private static bool IsUnderWay(TickerTapePanelType[] trip) => trip.Any(TickerTapeList.Instance.IsTickerTapePending);

    private static bool HasTimeForCamp(Club club) => DaysToNextMatch(club) > DaysUntilBackFromCamp;

    /// <summary>
    /// Null without a next fixture, and comparing null gives false: there is then no time for a
    /// camp, but the manager's trip isn't held back. With a match in 3 days neither is proposed, in
    /// 4 days both can be.
    /// </summary>
    private static int? DaysToNextMatch(Club club) => (FixtureManager.Instance.GetNextFixtureForClub(club)?._matchDate - Today)?.Days;

    /// <summary>
    /// A match in the last 7 days keeps the season open for a week after the final fixture.
    /// </summary>
    private static bool IsInSeason(Club club) => Today.Month is not (6 or 7)
        && (FixtureManager.Instance.AnyRemainingSeasonFixturesForClub(club.ClubID) || FixtureManager.Instance.MatchPlayedInLastXDaysForClub(7, club.ClubID));

    private static void Propose(Staff? speaker, TickerTapePanelType proposal, StoreManager.PurchaseID remedy) =>
        TickerTapeList.Instance.NewMessage(speaker, proposal, ScriptLocalization.BtnNo, ScriptLocalization.BtnYes, delay: 1,
            param1: StoreManager.GetBasePrice(remedy));
}
