namespace Pitchwright.Game.Tests;

public class MarketPictures
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_screen_of_the_markets_opens(bool portrait)
    {
        using var game = MarketGame.InJuly(portrait);
        var (market, squad) = (TransferMarket.Instance, MyClub!._squadController);
        var wanted = MarketGame.ForSale();
        var others = market.GetAvailablePlayers(new PlayerFilter { _minRating = MyClub.GetClubRating() - 5, _status = PlayerFilterStatus.Listed });
        others.Remove(wanted);
        squad.Hire(others[0], 4_000, 1_200_000, 3, -1);
        squad.Loan(others[1], 2_000);
        others[2]._currentClub!._squadController.Hire(squad.GetPlayers()[4], 5_000, 2_500_000, 3, -1);
        squad.ReleasePlayer(squad.GetPlayers()[9], severance: false, null, 0);
        foreach (var (index, player) in others.Skip(2).Take(8).Index())
            market.AddShortlistedPlayer(player, index % 3 == 0 ? StaffType.Max : StaffType.Scout);
        MyClub.GetStaffMember(StaffType.Scout)!.Rating = 66;
        market.StartScoutSearch(PlayingPosition.CM, ScoutAges.Young, forLoan: false);
        market.UpdateScoutSearches();
        TickerTapeList.Instance.ClearAllMessages();
        game.Stage.Run(60);
        PanelManager.Instance.Get<TickerTapePopUp>()?.Dismiss();

        Look<TransferMarketMain_Panel>("home", () => Screens.Show(ScreenID.Transfers));
        Look<TransferMarket_Panel>("list", () => Screens.Show(ScreenID.PlayerMarket));
        Look<TransferMarketShortlist_Panel>("shortlist", () => Screens.Show(ScreenID.Shortlist));
        if (portrait)
            Look<Choice>("filter", () => game.Press(ScriptLocalization.Filter_List));
        Look<Scouting_Panel>("scouting", () => Screens.Show(ScreenID.Scouting));
        Look<StaffTransferMarket_Panel>("staff", () => Screens.Show(ScreenID.StaffMarket));
        Look<StaffSearchDataCard>("card", () => Screens.ShowStaffCard(MarketGame.CoachUnderContract()));
        Look<StaffAgreeCompensationPopUp>("compensation", () => PanelManager.Instance.OpenCompensation(MarketGame.CoachUnderContract()));
        Look<TransfersMakeOfferPopUp>("bid", () => Screens.OpenBid(wanted));
        Look<TransferListPlayerPopUp>("listing", () => Screens.OpenListing(squad.GetPlayers()[2]));
        Look<LoanAgreement_Popup>("loan", () => Screens.OpenLoan(wanted));
        Look<ScoutSearch_Panel>("form", Screens.OpenScoutSearch);
        Look<PlayerSearchPanel>("name", PanelManager.Open<PlayerSearchPanel>);
        Look<ScoutReport>("report", () => Screens.ShowPlayer(wanted));
        Look<PotentialReportPopUp>("offer", () => Screens.OpenPotentialReport(wanted));
        wanted.PotentialScouted();
        Look<PotentialReport>("potential", () => Screens.ShowPlayer(wanted));

        void Look<T>(string name, Action open) where T : Element
        {
            open();
            game.Stage.Run(90);
            game.Picture("market-" + name);
            if (game.Shown<T>() is BasePanel panel && panel.GetParentGroup()!.IsPopUp)
                panel.Dismiss();
        }
    }
}
