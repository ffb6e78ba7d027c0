namespace Pitchwright.Game;

/// <summary>Picks a country by its name and flag, or what stands in a country's place: the user's club, a continental cup.</summary>
public sealed class CountryDropDown : Dropdown
{
    public CountryDropDown() => Height = 40;

    public IReadOnlyList<Choice> Choices
    {
        get;
        set
        {
            field = value;
            Options = [.. value.Select(choice => choice.Name)];
        }
    } = [];

    public Choice Picked => Choices[Value];

    public static Choice[] ContinentalCups => [new(Country.Max, CompetitionId.ChampionsLeague), new(Country.Max, CompetitionId.EuropaLeague)];

    public static IEnumerable<Choice> Countries => CompetitionManager.Instance.GetCountriesWithLeagues().Select(country => new Choice(country));

    public static Image Flag(Country country) => new() { Sprite = AvatarManager.Instance.GetCountryBadge((int)country), Size = new(24, 16) };

    /// <summary>Picks without telling anybody; the first choice if that one isn't offered.</summary>
    public void Pick(Choice choice) => SetQuietly(Math.Max(0, Choices.ToList().IndexOf(choice)));

    public override Element? MakeSign(int option) => Choices[option].Cup is { } cup ? CompetitionBadge.Of(cup) : Flag(Choices[option].Country);

    public sealed record Choice(Country Country, string? Cup = null, bool IsMyClub = false)
    {
        public string Name => IsMyClub ? ScriptLocalization.Your_Club
            : Cup is null ? Utils.GetCountryString(Country)
            : CompetitionManager.Instance.GetCompetitionName(Cup);
    }
}
