/*
 * Gives four findings on a player as the user's club would see him, each a sentence with a value
 * beside it.
 */
namespace Pitchwright.Game;

/// <summary>What the scout thinks of a player, as a card for the player's screen.</summary>
public sealed class ScoutReport : Card
{
    private readonly Finding _quality = new() { Grow = 1 };
    private readonly Finding _style = new() { Grow = 1 };
    private readonly Finding _status = new() { Grow = 1 };
    private readonly Finding _interest = new() { Grow = 1 };

    public ScoutReport()
    {
        Title = ScriptTerms.ScoutsReport;
        Children = [_quality, _style, _status, _interest];
    }

    public void SetPlayer(Player player)
    {
        // The verdicts need a club to compare with; without one the findings keep whatever they
        // showed before.
        if (MyClub is not { } club)
        {
            Log.Error("User has no club");
            return;
        }

        _quality.Show(ScoutVerdict.OnQuality(player, club), ScoutVerdict.GetGain(player, club));
        _style.Show(ScoutVerdict.OnStyle(player, club), ScoutVerdict.SuitsManager(player.PreferredPlaystyle, club));
        // Status passes a constant 0 where the other findings pass a value worked out for this
        // player.
        _status.Show(ScoutVerdict.OnStatus(player, club), 0);
        _interest.Show(ScoutVerdict.OnInterest(player, club), ScoutVerdict.GetInterest(player, club));
    }
}
