/*
 * Lays out the job search screen: a title bar above a job browser whose head holds the mode tabs
 * and the league pickers. Build fills the fields that start as null, and the other half of the
 * class then sets them whenever the mode changes. The two dropdowns feed that half through their
 * Changed handlers.
 */
namespace Pitchwright.Game;

public sealed partial class JobsScreen_Panel
{
    private readonly Image countryImage = new() { Size = new(30, 20), AlignSelf = Align.Centre };
    private readonly Dropdown countryDropdown = new() { Grow = 2 };
    private readonly Dropdown competitionDropdown = new() { Grow = 3 };
    private TitleBar _title = null!;
    private Row _modes = null!;
    private Row _leagues = null!;
    private ChoiceTile _vacancies = null!;
    private ChoiceTile _anyClub = null!;
    private JobBrowser _browser = null!;

    protected override Element Build()
    {
        // A new country refills the competition dropdown before it lists clubs, while a new
        // competition only lists them again.
        countryDropdown.Changed = _ => CountryChanged();
        competitionDropdown.Changed = _ => PopulateJobsList();
        _vacancies = ChoiceTile.Tab(ScriptTerms.JobsVacancies, OnCarrerMode);
        // The tab goes through AskForAnyClub, not straight to OnChooseAnyClub, so that the price
        // is put to the user before it is taken.
        _anyClub = ChoiceTile.Tab(ScriptTerms.Chooseanyclub, AskForAnyClub);
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                _title = new TitleBar { Title = ScriptTerms.Available_Jobs, Back = GoToLastPanel },
                _browser = new JobBrowser
                {
                    Grow = 1,
                    Head =
                    [
                        _modes = new Row { Gap = 6, Firm = true, Children = [_vacancies, _anyClub] },
                        _leagues = new Row
                        {
                            Gap = Space.Row,
                            Firm = true,
                            Padding = new(6, 0, 0, 0),
                            Children = [countryImage, countryDropdown, competitionDropdown],
                        },
                    ],
                },
            ],
        };
    }
}
