/*
 * Plays the season's awards as a series of pages with a spoken line for each. StartAwards brings
 * the panel in, OnShow fetches the pages, and OnNext steps through them until it closes the panel.
 */
namespace Pitchwright.Game;

/// <summary>The ceremony at the end of a season: a presenter leads through the winners, country by country.</summary>
public sealed partial class SeasonAwardsPanel : BarePopUp
{
    private const int PresentersFace = 128520505;

    private List<SeasonAwards.Page> _pages = [];
    private int _page;

    public SeasonAwardsPanel() => m_allowBackOnEsc = false;

    public override Attention Holds => Attention.Awards;

    /// <summary>
    /// Does nothing while the ceremony is running, so a second call can't send it back to the first
    /// page.
    /// </summary>
    public void StartAwards()
    {
        if (!IsActive())
            BringIn();
    }

    public void OnNext()
    {
        if (_page + 1 < _pages.Count)
            ShowPage(_page + 1);
        else
            Dismiss();
    }

    protected override void OnShow()
    {
        _presenterAvatar.SetFromSeed(PresentersFace);
        _pages = SeasonAwards.Instance.Present();
        ShowPage(0);
    }

    /// <summary>
    /// The number must be a valid index into _pages, so OnShow needs at least one page.
    /// </summary>
    private void ShowPage(int number)
    {
        var page = _pages[_page = number];
        _headline.Text = page.Country is { } country ? Utils.GetCountryString(country) : ScriptLocalization.AwardsTitle;
        _count.Text = $"{number + 1} / {_pages.Count}";
        ShowCards(page.GetAwards());
        // Hidden while there is something to say. This comes before Say, so that a speech which
        // finishes at once can still turn the buttons on.
        _buttons.Active = page.Speech.Length == 0;
        _speechText.Say(page.Speech);
        _presenterAvatar.Speak(_speechText.IsSpeaking);
    }

    private void SpeechFinished() => _buttons.Active = true;
}
