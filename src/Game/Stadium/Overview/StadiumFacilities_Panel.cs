/*
 * Shows the facilities' picture, level and revenue per head, with a button that orders the next
 * level. Show takes one ConstructionOrder and draws level, price and the state of the button from
 * it, so that these agree with each other.
 */
namespace Pitchwright.Game;

/// <summary>The overview's card of the stadium's facilities, from which the next level can be ordered.</summary>
public sealed class StadiumFacilities_Panel : Card
{
    private readonly AreaPicture _picture;
    private readonly LevelSummary _level = new();
    private readonly AmountRow _matchdayRevenuePerHead = new();
    private readonly PushButton _upgrade = new() { Firm = true };

    public StadiumFacilities_Panel(Stadium_Panel stadium, GroundsPainter painter)
    {
        Title = ScriptTerms.Facilities;
        // The order is made anew at each click, so it follows the club's level at that moment and
        // not the one last shown.
        _upgrade.Clicked = () => stadium.OnUpgrade(ConstructionOrder.Next(stadium.Club, ConstructionType.facilities));
        Children = [_picture = new(painter), new Column { Firm = true, Children = [_level, _matchdayRevenuePerHead] }, _upgrade];
    }

    public void Show(Club club)
    {
        var next = ConstructionOrder.Next(club, ConstructionType.facilities);
        // Setting an equal look keeps the painted picture, so calling Show often costs no
        // repainting.
        _picture.Look = AreaLook.Of(club, FocusTarget.Facilities);
        _level.Show(
            next, ScriptLocalization.UpgradeStadiumFacilitiesLevel, club.GetStadiumFacilitiesRatingString(true), ScriptLocalization.CostUpgradeFacilities);
        _matchdayRevenuePerHead.Show(ScriptLocalization.CurrentAverageRevPerHeadAmount, Utils.GetFormattedPriceCurrency(club.GetMatchdayRevenuePerHead()));
        _upgrade.Enabled = next.IsAllowed;
        // A resting button carries the reason in place of its name, for example that other work is
        // under way.
        _upgrade.Text = next.IsAllowed ? Localization.Text(ScriptTerms.Upgrade_Facilities) : StadiumTexts.Refusal(next);
    }
}
