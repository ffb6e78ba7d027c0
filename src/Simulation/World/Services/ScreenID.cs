namespace Pitchwright.Simulation;

/// <summary>The screens that the rules, the frame and other subjects ask for without anything to hand them.</summary>
public enum ScreenID
{
    Home,
    Inbox,
    Squad,
    Staff,
    Transfers,
    Leagues,
    Finances,
    Profile,
    Options,

    /// <summary>Upright: what has no room on the bar.</summary>
    More,

    /// <summary>The user's own club as a whole.</summary>
    Club,
    Fixtures,
    Leaders,
    Trophies,
    Friendlies,
    Hints,

    SquadReport,

    Board,
    Jobs,

    Academy,
    Training,

    Accounts,
    Budgets,
    MatchDayIncome,
    Sponsors,
    Advertising,
    Investors,
    NotEnoughFunds,

    PlayerMarket,
    Shortlist,
    Scouting,
    StaffMarket,

    /// <summary>What coins can buy.</summary>
    Extras,
    Agents,
    CoachingBadges,
    Achievements,
    EarnCoins,

    NameEditor,
}
