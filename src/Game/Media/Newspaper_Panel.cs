namespace Pitchwright.Game;

/// <summary>The morning paper, laid over whatever the user was looking at.</summary>
public sealed partial class Newspaper_Panel : BarePopUp
{
    private NewsStory? _story;

    public override Attention Holds => Attention.Newspaper;

    public override SFX EntranceSound => SFX.newshit;

    public void Print(NewsStory story, PageLayout layout)
    {
        _story = story;
        _sheet.Clear();
        _sheet.Add(new FrontPage(story, layout));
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
