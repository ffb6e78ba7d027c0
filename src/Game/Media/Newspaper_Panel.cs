namespace Pitchwright.Game;

/// <summary>The morning paper, laid over whatever the player was looking at.</summary>
public sealed partial class Newspaper_Panel : BarePopUp
{
    private NewsStory? _story;

    public override Attention Holds => Attention.Newspaper;

    public override SFX EntranceSound => SFX.newshit;

    /// <summary>Brings a story out, in any of the layouts unless one is asked for.</summary>
    public void Print(NewsStory story, FrontPage.Layout? layout = null)
    {
        _story = story;
        _sheet.Clear();
        _sheet.Add(new FrontPage(story, layout ?? Dice.Pick(Enum.GetValues<FrontPage.Layout>())));
        _sharing.Active = Outside.Sharing.IsAvailable;
        BringIn();
    }

    public void OnDismiss()
    {
        if (_story is { } read)
            Newspaper.OnDismissHeadline(read);
        _story = null;
        Dismiss();
    }

    protected internal override bool OnBackKey()
    {
        OnDismiss();
        return true;
    }
}
