/*
 * Chooses the league and the figure, and fills the table from Leaders. The first showing opens at
 * the country and tier of the user's club; later ones keep the pickers and just load the list
 * again, until OnReturnHome clears _listInitialised. Both ways end in PopulateList.
 */
using static Pitchwright.Simulation.Leaders;

namespace Pitchwright.Game;

/// <summary>The twenty best players of a league, by a figure that the user picks.</summary>
public sealed partial class PlayerStatsPanel : BasePanel
{
    /// <summary>In the order of <see cref="StatType"/>.</summary>
    private static readonly string[] s_offered =
        [ScriptTerms.Played, ScriptTerms.Assists, ScriptTerms.SHOTS, ScriptTerms.Goals, ScriptTerms.GoalsPerGame, ScriptTerms.StarPlayer];

    private List<Player> _leaders = [];
    private bool _listInitialised;

    /// <summary>
    /// The picker's index is cast straight to the enum, so figures that are not offered, such as
    /// Fouls, have to come after the offered ones in StatType.
    /// </summary>
    private StatType SortType => (StatType)_statSelect.Value;

    protected internal override void OnReturnHome() => _listInitialised = false;

    protected override void OnShow()
    {
        _statSelect.Options = [.. s_offered.Select(Localization.Text)];
        _countryDropdown.Choices = [.. CountryDropDown.Countries];
        if (_listInitialised)
        {
            PopulateList();
            return;
        }

        _listInitialised = true;
        _countryDropdown.Pick(new(MyClub?.Country ?? Country.Max));
        CountryChanged(MyClub?.GetTier() ?? 1);
    }

    private void CountryChanged(int tier)
    {
        _tierSelect.IDs = CompetitionManager.Instance.GetLeagueIDs(_countryDropdown.Picked.Country);
        // Tiers count from 1 and the picker from 0: tier 2 of 4 gives index 1. A tier beyond the
        // last league becomes the last. Clamp throws when its upper bound is below 1, so a country
        // offered here needs at least one league.
        _tierSelect.SetQuietly(Math.Clamp(tier, 1, _tierSelect.IDs.Count) - 1);
        PopulateList();
    }

    private void PopulateList()
    {
        _title.Subtitle = $"{CompetitionManager.Instance.GetCompetitionName(_tierSelect.Picked)} · {ScriptLocalization.Allcomps}";
        // _leaders is assigned before Items, so the rank column already finds the new players in
        // it.
        _playerList.Items = _leaders = Of(_countryDropdown.Picked.Country, _tierSelect.Value + 1, SortType);
    }

    /// <summary>
    /// A figure of 0 is written as a number; the substitutes are for players who have no figure at
    /// all.
    /// </summary>
    private static string GetText(Player player, StatType type) =>
        GetFigure(player, type) is { } figure ? NumberText.Fixed(figure, DecimalsOf(type))
        : type == StatType.PassingAccuracy ? ScriptLocalization.NotApplicable : "-";

    private static int DecimalsOf(StatType type) => type switch { StatType.GoalsPerGame => 2, StatType.PassingAccuracy => 1, _ => 0 };
}
