/*
 * Tests the shared pop-ups and the two kinds of text that is written out by letters. The
 * constructor opens a KitScene whose PanelManager shows warnings, questions and text entries;
 * tests then call the pop-up's handlers or use the keyboard and look at the changed club, player,
 * user or recorded call. Pop-ups need stage steps to open and close, so Run stands between an
 * action and its check. Some tests replace the scene with one of their own.
 */
namespace Pitchwright.Game.Tests;

public class PopUpTests
{
    /// <summary>
    /// Calls are kept so that a test can look up their arguments afterwards.
    /// </summary>
    private readonly Recorder _heard = new() { Keep = true };
    private readonly Club _club = new() { ClubID = 20, ClubName = "Saltmarsh Town", Ground = "Breakwater Park" };
    private readonly Stage _stage = new();
    private readonly PanelManager _panels;

    public PopUpTests()
    {
        var session = new GameSession();
        GameSession.Current = session;
        session.ListenWith(_heard);
        session.DataManager.CurrentUser = new QXVUser { _firstName = "Ada", _lastName = "Lowe" };
        _panels = _stage.Scenes.Open(new KitScene()).Panels;
    }

    [Fact]
    public void The_career_speaks_through_the_scene_that_is_shown()
    {
        Assert.Same(_panels, GameSession.Current.PanelManager);
        // A plain scene has no panels, so the session falls back to the shared recorder.
        _stage.Scenes.Open(new Scene());
        Assert.Same(Recorder.Instance, GameSession.Current.PanelManager);
    }

    [Fact]
    public void Warnings_wait_for_each_other_and_for_an_agent()
    {
        var conversation = new TickerTapePopUp();
        var panels = _stage.Scenes.Open(new ConversationScene(conversation)).Panels;
        panels.ShowWarning("One", "", 5, true, false, new Player { _pID = 77, PreferredPlaystyle = PlayStyle.Counter });
        panels.ShowWarning("Two", "");
        panels.ShowWarning("Three", "");
        _stage.Run(30);
        Assert.Equal("One", Title(panels));

        // Bypassing the warning turns it into an offer in the ticker, which carries the player's
        // _pID, 77, as param1.
        panels.GetWarningPopUp()!.OnWarningBypass();
        _stage.Run(30);
        var offer = Assert.Single(TickerTapeList.Instance.tickerMessages);
        Assert.Equal((3, TickerTapeEntry.TickerTapePanelType.AgentBribe, "No", "Yes", -1, 77),
            (offer.agent, offer.panelType, offer.backBtnText, offer.advanceBtnText, offer.delay, offer.param1));
        // Two and Three are still waiting here. They are held back until the conversation about
        // the offer has ended, which OnDecline does below.
        Assert.False(panels.IsPopUpActive());

        conversation.BringIn();
        _stage.Run(30);
        conversation.OnDecline();
        _stage.Run(40);
        Assert.Equal("Two", Title(panels));

        panels.GetWarningPopUp()!.OnDismiss();
        // Four is added just after Two is dismissed, before Three has appeared, and must still
        // queue behind Three.
        panels.ShowWarning("Four", "");
        _stage.Run(40);
        Assert.Equal("Three", Title(panels));
        panels.GetWarningPopUp()!.OnDismiss();
        _stage.Run(40);
        Assert.Equal("Four", Title(panels));
    }

    /// <summary>
    /// The name is split at its first dot, so A.B.Cole gives A and B.Cole. A null result means the
    /// entry is refused, as with an empty initial, a blank surname or one of 47 characters.
    /// </summary>
    [Theory]
    [InlineData("J.Smith", "J", "Smith", "K", "Smythe ", "K.Smythe")]
    [InlineData("A.B.Cole", "A", "B.Cole", "A", "B.Cole", "A.B.Cole")]
    [InlineData("Zezinho", "", "Zezinho", "", "Zezinho", null)]
    [InlineData("J.Smith", "J", "Smith", "J", "   ", null)]
    [InlineData("J.Smith", "J", "Smith", "J", "A name that is longer than forty letters can be", null)]
    public void A_persons_name_is_written_in_two_parts(string name, string initial, string surname, string newInitial, string newSurname, string? result)
    {
        var player = new Player { PlayerName = name };
        // The club's entry is opened and dismissed first, so that the check at the end can show
        // that nothing typed for the player lands on the club.
        _panels.ShowTextEntryPopUp(_club, true);
        _stage.Run(30);
        _panels.Get<TextEntryPopUp>()!.Dismiss();
        _panels.ShowTextEntryPopUp(player);
        _stage.Run(30);
        var entry = _panels.Get<TextEntryPopUp>()!;
        var fields = entry.FindAll<InputField>(evenInactive: false).ToList();
        Assert.Equal([initial, surname], fields.Select(field => field.Text));

        (fields[0].Text, fields[1].Text) = (newInitial, newSurname);
        entry.OnEndEdit();
        Assert.Equal(result ?? name, player.PlayerName);
        // A refused entry leaves the pop-up open for another try; an accepted one closes it.
        Assert.Equal(result is null, entry.GetParentGroup()!.IsPanelActive());
        Assert.Equal("Saltmarsh Town", _club.ClubName);
    }

    [Fact]
    public void A_player_types_a_name_and_presses_enter()
    {
        var heard = 0;
        _panels.Get<TextEntryPopUp>()!.OnGroundNameChanged += () => heard++;
        _panels.ShowTextEntryPopUp(_club, false);
        _stage.Run(30);
        // No field is clicked first, so the pop-up must take the focus itself. The typed text
        // replaces the old ground name and loses its outer spaces.
        _stage.Input.Type(" Gull Lane ");
        _stage.Input.Tap(Key.Enter);
        _stage.Run(30);
        Assert.Equal(("Gull Lane", 1, false), (_club.Ground, heard, _panels.IsPopUpActive()));

        // Without a club or player the entry edits the current user, here the surname.
        _panels.ShowTextEntryPopUp(surname: true);
        _stage.Run(30);
        _stage.Input.Type("Marsh");
        _stage.Input.Tap(Key.Enter);
        Assert.Equal("Marsh", GameSession.Current.DataManager.CurrentUser!._lastName);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_start_keeps_the_good_name_only_if_asked(bool keepName)
    {
        // A restart leads to this scene, so it must be registered before the question is answered.
        _stage.Scenes.Register(0, "Startup", () => new Scene());
        _panels.ShowSimpleQuestionPopUp(SimpleQuestionPopUp.SimpleQuestions.RestartGame);
        // OnOkay2 restarts and keeps the name, OnOkay1 restarts without it; the recorded argument
        // shows which was asked for.
        var question = _panels.Get<SimpleQuestionPopUp>()!;
        (keepName ? (Action)question.OnOkay2 : question.OnOkay1)();
        _stage.Run(3);

        Assert.Equal([keepName], Assert.Single(_heard.CallsOf("Restart")).Arguments);
        Assert.Equal("Startup", _stage.Scenes.Active!.Name);
    }

    [Fact]
    public void A_speaker_writes_letter_by_letter()
    {
        var talk = new TalkText { m_letterdelay = 0.03f, m_minTextDisplayTime = 0.1f };
        _stage.Scenes.Open(new Scene { Children = [talk] });
        talk.Say("Hello");
        talk.Say("Bye");
        _stage.Run(1);
        Assert.Equal("H", talk.Spoken);
        _stage.Run(2);
        Assert.Equal("He", talk.Spoken);
        // Hello needs four delays of 0.03 and then 0.1 on show, about 0.22 in all, before Bye may
        // begin.
        _stage.Run(20);
        Assert.StartsWith("B", talk.Spoken);

        // Drops the sentence being spoken and those waiting, and starts from an empty text.
        talk.SayImmediate("Wait!");
        Assert.Equal("", talk.Spoken);
        // Switching the text off and on must not lose the sentence, or it would never be finished.
        talk.Active = false;
        talk.Active = true;
        _stage.Run(60);
        Assert.Equal(("Wait!", false), (talk.Spoken, talk.IsSpeaking()));
    }

    [Fact]
    public void A_mouth_moves_until_the_last_letter()
    {
        var finished = 0;
        var text = new SpokenText { Speaker = new Avatar(), Finished = () => finished++ };
        _stage.Scenes.Open(new Scene { Children = [text.Speaker, text] });
        text.Say("What will you do about the price of a pie?");
        _stage.Run(20);
        // Letters come at about one a step, so 20 steps show roughly 20 of the 42; the next 40
        // steps finish the line.
        Assert.InRange(text.LettersShown, 18, 24);
        _stage.Run(40);
        Assert.Equal((false, 1), (text.IsSpeaking, finished));

        text.Say("Well?");
        text.Finish();
        // Finishing twice must report once: one call from the first line and one from this make 2.
        text.Finish();
        Assert.Equal((5, 2), (text.LettersShown, finished));
    }

    /// <summary>
    /// Relies on the title being the first label in the warning.
    /// </summary>
    private static string Title(PanelManager panels) => panels.GetWarningPopUp()!.FindAll<Label>().First().Text;

    /// <summary>
    /// Puts a conversation panel in a group of its own, next to the pop-ups that warnings need.
    /// </summary>
    private sealed class ConversationScene(BasePanel conversation) : PanelScene
    {
        protected override IEnumerable<PanelGroup> MakeGroups() => [new("TalkPopUp") { m_panels = [conversation] }, .. SharedPopUps.Groups()];
    }
}
