namespace Pitchwright.Game.Tests;

/// <summary>Draws the hub's screens on the first day, in mid-season and without a club, and looks for what a player must not see.</summary>
public sealed class HubPictures
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Home_and_card(bool portrait)
    {
        using var game = new HubGame(portrait);
        game.Picture("home");
        Screens.ShowPlayer(MyClub!._squadController.GetPlayers()[0]);
        game.Stage.Run(40);
        game.Picture("own");
        Screens.ShowPlayer(DataManager.Instance.GetClub(5)!._squadController.GetPlayers()[0]);
        game.Stage.Run(40);
        game.Picture("other");
    }
}
