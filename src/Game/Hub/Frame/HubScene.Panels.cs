namespace Pitchwright.Game;

public sealed partial class HubScene
{
    /// <summary>A panel costs nothing until it is first opened.</summary>
    private IEnumerable<BasePanel> MakeScreens() =>
    [
        // Without a club
        new UnemploymentHub { ID = ScreenID.Home, m_startActive = MyClub is null },

        // Home, squads and leagues
        new HomeScreen_Panel { ID = ScreenID.Home, m_startActive = MyClub is not null },
        new PlayerInfo_Panel(),
        new SquadList_Panel { ID = ScreenID.Squad },
        new SquadList_Panel { Role = PanelRole.Team },
        new SquadList_Panel { Role = PanelRole.Editor },
        new SquadDisplay_Panel { Section = ScreenID.Squad },
        new CompetitionDisplay_Panel { ID = ScreenID.Leagues },
        new CompetitionDisplay_Panel { Role = PanelRole.Editor },
        new FixturesResultsDisplay_Panel { ID = ScreenID.Fixtures, Section = ScreenID.Leagues },
        new PlayerStatsPanel { ID = ScreenID.Leaders, Section = ScreenID.Leagues },
        new ClubOverviewPanel { ID = ScreenID.Club },
        new ClubOverviewPanel { Role = PanelRole.Editor },
        new TrophyCabinetPanel { ID = ScreenID.Trophies },
        new FriendlyTeamSelect { ID = ScreenID.Friendlies },
        new HintsAndTipsPanel { ID = ScreenID.Hints },

        // Inbox
        new MailBox_Panel { ID = ScreenID.Inbox },
        new ManagerAdvice_Panel { ID = ScreenID.SquadReport },

        // The board and the career
        new BoardOfDirectorsPanel { ID = ScreenID.Board },
        new MyProfilePanel { ID = ScreenID.Profile },
        new JobsScreen_Panel { ID = ScreenID.Jobs },
        new JobViewPanel(),

        // Staff and academy
        new Staff_Panel { ID = ScreenID.Staff },
        new Staff_Panel { Role = PanelRole.Editor },
        new MyStaffDataCard(),
        new AcademyManager_Panel { ID = ScreenID.Academy },

        // Transfers
        .. TransferPanels.Screens(),

        // Money
        new FinancesPanel(),
        new FinancialBreakdown_Panel(),
        new BudgetsPanel(),
        new MatchdayRevenuePanel(),
        new CommercialSponsorshipPanel(),
        new StadiumAdvertisingPanel(),

        // Coins and honours
        new UpgradesPanel { ID = ScreenID.Extras },
        new AchievementPanel { ID = ScreenID.Achievements },

        // The name editor
        new EditorMain { ID = ScreenID.NameEditor },
        new EditorImport(careers.Store.Folder),

        // The frame's own
        new MenuPanel { ID = ScreenID.Options },
        new MorePanel { ID = ScreenID.More },
        new OptionsPanel(careers),
        new SettingsPanel(),
        new HelpPanel(careers.Store.Folder),
    ];

    /// <summary>Lowest first: each may come over those before it.</summary>
    private IEnumerable<BasePanel> MakePopUps() =>
    [
        // The board and the career
        new ResignPopup(),
        new InterviewPanel(),
        new ForceTacticsPopUp(),

        // Staff and contracts
        new StaffRenewContractPopUp_Panel(),
        new StaffTerminateContractPopUp(),
        new StaffTrainingPopUp(),
        new TrainingPopUp { ID = ScreenID.Training },
        new PlayerRetraining_Popup(),
        new PhysioPopUp(),

        // Transfers
        .. TransferPanels.PopUps(),

        // Money
        new BudgetIncreasePopUp(),
        new SetTicketPricePopUp(),
        new SponsorshipContractPopUp(),
        new InvestmentPanel { ID = ScreenID.Investors },

        // The name editor
        new EditorExport(),

        // Faces and kits
        new CreateAvatar_Panel(),
        new KitEditor(),

        // Coins
        new PurchasePopup(),
        new ScoutSpeedupPurchase_Popup(),

        // The calendar
        new CalendarDisplay(),

        // Awards
        new SeasonAwardsPanel(),

        // The newspaper
        new Newspaper_Panel(),

        // Rewards
        new RewardsPopUp(),
        new BadgeAchievementRewardPopUp(),

        // Conversations and calls
        new TickerTapePopUp(),
        new PhoneCall_Panel(),
    ];
}
