namespace Pitchwright.Game;

/// <summary>The pop-ups that every scene with a career has, lowest first: a warning may come while a name is being written.</summary>
public static class SharedPopUps
{
    public static IEnumerable<PanelGroup> Groups() =>
    [
        Alone(new NotEnoughFundsPopUp { ID = ScreenID.NotEnoughFunds }),
        Alone(new TextEntryPopUp()),
        Alone(new SharedFolderPopUp()),
        Alone(new SimpleQuestionPopUp()),
        Together("CareerPopUps", new HireAgentPopUp { ID = ScreenID.Agents }, new UpgradeTierPopUp(),
            new UpgradeCoachingBadgePopUp { ID = ScreenID.CoachingBadges }),
        Together("CoinsPopUps", new PurchaseCoinsPopUp(), new EarnCoins_Panel { ID = ScreenID.EarnCoins }),
        Alone(new WarningsPopUp()),
        Alone(new YesNoPopUp()),
        Alone(new NotificationPopUp()),
    ];

    /// <summary>A pop-up in a group of its own, so that it closes no other.</summary>
    public static PanelGroup Alone(BasePanel panel) =>
        new(panel.Name.Contains("PopUp", StringComparison.OrdinalIgnoreCase) ? panel.Name : panel.Name + "PopUp")
        {
            m_playTransitionSound = true,
            m_inSound = panel.EntranceSound,
            m_panels = [panel],
        };

    /// <summary>Pop-ups that take each other's place.</summary>
    private static PanelGroup Together(string id, params BasePanel[] panels) => new(id) { m_playTransitionSound = true, m_panels = panels };
}
