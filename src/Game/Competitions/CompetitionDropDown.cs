namespace Pitchwright.Game;

/// <summary>Picks a competition, by its name and badge. An option that is no competition's id is shown as it stands.</summary>
public sealed class CompetitionDropDown : Dropdown
{
    public CompetitionDropDown() => Height = 40;

    /// <summary>The ids, or plain labels.</summary>
    public IReadOnlyList<string> IDs
    {
        get;
        set
        {
            field = value;
            Options = [.. value.Select(id => NameOf(id) is { Length: > 0 } name ? name : id)];
        }
    } = [];

    public string Picked => IDs.ElementAtOrDefault(Value) ?? "";

    public override Element? MakeSign(int option) => NameOf(IDs[option]).Length > 0 ? CompetitionBadge.Of(IDs[option]) : null;

    private static string NameOf(string id) => CompetitionManager.Instance.GetCompetitionName(id);
}
