namespace Pitchwright.Game;

/// <summary>The settings as a screen of their own.</summary>
public sealed class SettingsPanel : BasePanel
{
    private readonly SettingsChoices _choices = new();

    /// <summary>Whether there is a career whose favourite country can be chosen.</summary>
    public bool HasCareer { init => _choices.OffersCountries = value; }

    /// <summary>Stands where the settings stood in the language before.</summary>
    public void TakeOver(SettingsPanel before)
    {
        BringInAtOnce();
        _choices.TakeOver(before._choices);
    }

    protected override void OnShow() => _choices.InitialiseSettings();

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children = [new TitleBar { Title = ScriptTerms.Settings, Back = GoToLastPanel }, new MiddleColumn(_choices)],
    };
}
