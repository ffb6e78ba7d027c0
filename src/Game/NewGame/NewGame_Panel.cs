/*
 * Runs the welcome, from typed names to a created user. OnCreated ties fields, settings and button
 * together, OnShow prepares the settings, and OnStarted copies the entries of an earlier panel if
 * there is one. Each change in a field goes to ShowWhetherComplete, which enables the button only
 * while all fields have a value.
 */
namespace Pitchwright.Game;

/// <summary>The welcome: the user says who he is and where he would like to work.</summary>
public sealed partial class NewGame_Panel : BasePanel
{
    /// <summary>The same step in the language before: what the user had written and chosen there stays.</summary>
    public NewGame_Panel? Before { get; init; }

    /// <summary>
    /// The order matters: the cursor goes to the first field that won't do, and OnStarted pairs
    /// these with the earlier panel's fields by position.
    /// </summary>
    private NameField[] Fields => [_inputFirstName, _inputLastName, _inputNationality];

    public void NewGame_Pressed()
    {
        if (_inputFirstName.Value is not { } firstName || _inputLastName.Value is not { } lastName || _inputNationality.Value is not { } nationality)
            return;

        // The user must exist before the next panel opens, as that one loads his face when shown.
        UserCreation.CreateUser(firstName, lastName, settingsPanel.GetSetPrefferedCountry(), nationality);
        PanelManager.Open<FirstFacePanel>();
    }

    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        Stage!.Input.Focus = _inputFirstName.Input;
    }

    protected override void OnCreated()
    {
        settingsPanel.CountryChanged = ShowCountry;
        continueBtn.Clicked = NewGame_Pressed;
        // Submitting any field presses the button if all will do.
        foreach (var field in Fields)
            (field.Changed, field.Submitted) = (ShowWhetherComplete, () => NameField.GoOnOrAsk(Fields, continueBtn.Click));
    }

    protected override void OnStarted()
    {
        Stage!.Input.Focus = _inputFirstName.Input;
        if (Before is null)
            return;
        // Copies the raw text and not Value, so that an unfinished or unfit name is carried over
        // too.
        foreach (var (field, written) in Fields.Zip(Before.Fields))
            field.Input.Text = written.Input.Text;
        settingsPanel.TakeOver(Before.settingsPanel);
        ShowCountry(settingsPanel.GetSetPrefferedCountry());
        ShowWhetherComplete();
    }

    protected override void OnShow()
    {
        Listen(CloudServiceManager.Instance.FolderChanged, LookIntoFolder);
        settingsPanel.InitialiseSettings();
        ShowCountry(settingsPanel.GetSetPrefferedCountry());
        ShowWhetherComplete();
    }

    /// <summary>A career may be waiting there.</summary>
    private void LookIntoFolder()
    {
        // Without a folder there is nothing to look into; with one, the startup scene is loaded
        // and this form is left.
        if (CloudServiceManager.Instance.Folder is null)
            return;
        Stage!.Scenes.Load((int)SceneID.Startup);
    }

    private void ShowWhetherComplete() => continueBtn.Enabled = Fields.All(field => field.Value is not null);

    /// <summary>
    /// Only the note changes: a country without a job for a beginner can still be chosen.
    /// </summary>
    private void ShowCountry(Country country) => (_countryNote.Term, _countryNote.Colour) = UserCreation.HasJobForBeginner(country)
        ? (ScriptTerms.NewCareerCountryOpen, Theme.Quiet)
        : (ScriptTerms.NewCareerCountryClosed, Theme.Middling);
}
