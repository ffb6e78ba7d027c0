/*
 * Leads the user through a Conversation on a TalkCard. OnShow begins one, introduces its speaker
 * and asks the first question; if there is none, the pop-up goes away at once. The buttons, the
 * close button and the back key all come back through Answer, which passes the reply on and then
 * looks at what the conversation has become: it follows a referral to another screen, dismisses
 * the card, or asks the next question. The speaker is introduced only in OnShow, so later entries
 * of the same conversation change the words and the answers but not the face.
 */
namespace Pitchwright.Game;

/// <summary>The card on which the first in the queue speaks. It stays for as long as the same person goes on.</summary>
public sealed partial class TickerTapePopUp : BarePopUp
{
    private Conversation? _talk;
    /// <summary>
    /// Set once a referral has opened a screen and cleared at the next OnShow; Holds reads it.
    /// </summary>
    private bool _hasLedAway;

    /// <summary>After an answer that opens a screen, the next in line leaves the user to it.</summary>
    public override Attention Holds => _hasLedAway ? Attention.Nobody : Attention.Conversation;

    /// <summary>
    /// The number is the position in talk.Answers, with empty places counted, and not the position
    /// of the button on the card.
    /// </summary>
    public void OnAccept(int acceptBtnNumber) => Answer(talk => talk.Accept(acceptBtnNumber));

    public void OnDecline() => Answer(talk => talk.Decline());

    /// <summary>Leaves without an answer.</summary>
    public void DismissThisPanel() => Answer(talk => talk.Quit());

    protected override void OnShow()
    {
        (_talk, _hasLedAway) = (Conversation.Begin(), false);
        if (_talk is null)
        {
            Dismiss();
            return;
        }

        Introduce(_talk.Entry);
        Ask(_talk);
    }

    /// <summary>The back key never answers.</summary>
    protected internal override bool OnBackKey()
    {
        // The first press shows the rest of the words, and only the next one leaves, provided the
        // close button is there. Otherwise the key does nothing.
        if (_card.Words.IsSpeaking)
            _card.Words.Finish();
        else if (_quit.Active)
            DismissThisPanel();
        return true;
    }

    private void Answer(Action<Conversation> give)
    {
        // Also turns away a press when there is no conversation or it has ended, so a late second
        // click can't answer twice.
        if (_talk is not { IsOver: false } talk)
            return;

        // Kept to compare afterwards: if the reply leaves the same entry in place, the question
        // isn't spoken again. A referral is looked at first, so it is followed even when the
        // conversation is over.
        var asked = talk.Entry;
        try
        {
            give(talk);
            if (talk.Referral is { } referral)
                GoTo(referral);
            else if (talk.IsOver)
                Dismiss();
            else if (talk.Entry != asked)
                Ask(talk);
        }
        catch
        {
            _hasLedAway = false;
            Dismiss();
            throw;
        }
    }

    private void GoTo(Referral referral)
    {
        // The stadium is a scene of its own, loaded without opening a panel, dismissing the card
        // or setting _hasLedAway.
        if (referral is Referral.Stadium)
        {
            LoadingScene.Load(SceneID.Stadium);
            return;
        }

        // The card holds the attention until the screen is there: what fills itself in may ask for the next in line.
        Open(PanelManager.Instance, referral);
        // A web page and a job search don't count as leading away, so Holds stays at Conversation
        // for them. This is set before Dismiss, so that the new value already stands when the card
        // goes.
        _hasLedAway = referral is not (Referral.WebPage or Referral.JobSearch);
        Dismiss();
    }

    private void Open(PanelManager panels, Referral referral)
    {
        // A screen that the panel manager doesn't have falls through to the default and throws;
        // Answer then dismisses the card and passes the error on.
        switch (referral)
        {
            case Referral.Screen screen when panels.Has(screen.ID):
                panels.Show(screen.ID);
                break;
            case Referral.ScoutSearch:
                panels.Show(ScreenID.Scouting);
                panels.OpenScoutSearch();
                break;
            case Referral.PlayerCard card:
                panels.ShowPlayer(card.Player);
                break;
            case Referral.StaffCard card:
                panels.ShowStaffMember(card.Staff);
                break;
            case Referral.Tactics tactics:
                panels.ShowForceTactics(tactics.Manager);
                break;
            case Referral.JobSearch search:
                panels.ShowAgentSearch(search.HigherRated, search.PreferredCountry);
                break;
            case Referral.Coins:
                panels.ShowBuyCoinsPanel(notEnoughCoinsError: true);
                break;
            case Referral.WebPage page:
                Stage!.Device.OpenLink(page.Link);
                break;
            default:
                throw new UserException(ScriptLocalization.ScreenMissing);
        }
    }

    private void Introduce(TickerTapeEntry entry)
    {
        // The first of staff, player, board and agent that is set decides the face and the name.
        // With none of them, the card shows the null avatar and no text.
        var (speaker, face) = (entry.Speaker, _card.Face);
        if (speaker.Staff is { } staff)
        {
            face.SetStaff(staff);
            // For this kind of entry param1 names a player. The staff member keeps his own name
            // but is shown with that player's role and, if the user has a club, in its colours.
            var retired = entry.panelType == TickerTapeEntry.TickerTapePanelType.PlayerRetiresDueToInjury ? TickerTapeEntry.GetPlayer(entry.param1) : null;
            if (retired is not null && MyClub is { } club)
                face.SetPlayerClothes(1, Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2));
            Introduce(staff.Name, retired?.GetRoleString() ?? Utils.GetRoleString(staff.Position), staff.GetClub());
        }
        else if (speaker.Player is { } player)
        {
            face.SetPlayer(player);
            Introduce(player.PlayerName, player.GetRoleString(), player.GetClub());
        }
        else if (speaker.Board is { } club)
        {
            face.SetFromSeed(AvatarSeed.GetSeedForBoard(club));
            Introduce(ScriptLocalization.Chairman, ScriptLocalization.Board_of_Directors, club);
        }
        else if (speaker.Agent is { } agent)
        {
            face.SetFromSeed(Utils.GetAgentAvatar(agent));
            Introduce(Utils.GetAgentName(agent), ScriptLocalization.Agent, null);
        }
        else
        {
            face.SetNullAvatar();
            Introduce("", "", null);
        }
    }

    private void Introduce(string name, string? role, Club? club)
    {
        // The emblem is that of the speaker's club, while the lights take the colours of the
        // user's club whoever speaks.
        _card.Introduce(name, role ?? "", club is null ? null : Emblem.Of(club, TalkCard.EmblemHeight));
        _card.Light(MyClub);
    }

    private void Ask(Conversation talk)
    {
        (_quit.Active, _coins.Active) = (talk.Entry.showInstQuit, talk.Stakes == Stakes.Coins);
        _card.Words.Say(talk.Text);
        _card.Offer(ButtonsFor(talk));
    }

    /// <summary>Enter presses only what decides nothing: an answer without a choice, or the one that just takes note.</summary>
    private List<PushButton> ButtonsFor(Conversation talk)
    {
        // The index is taken before empty answers are dropped, so each button keeps its place in
        // the conversation: from [null, "Yes"] comes one button that calls OnAccept(1).
        var answers = talk.Answers.Index().Where(answer => answer.Item is not null)
            .Select(answer => new PushButton { Text = answer.Item!, Clicked = () => OnAccept(answer.Index) }).ToList();
        // A refusal that just takes note stands last and is the filled button; the answers before
        // it stay unfilled, even a single one.
        if (talk is { Refusal: not null, RefusalTakesNote: true })
            return [.. answers, new PushButton { Text = talk.Refusal, Kind = ButtonKind.Filled, Clicked = OnDecline }];

        // A single answer is filled, but it is also marked Deliberate as soon as there is a
        // refusal beside it or something at stake. Two or more answers are left plain.
        if (answers is [var only])
            (only.Kind, only.Deliberate) = (ButtonKind.Filled, talk.Refusal is not null || talk.Stakes != Stakes.None);
        return talk.Refusal is null ? answers : [new PushButton { Text = talk.Refusal, Clicked = OnDecline }, .. answers];
    }
}
