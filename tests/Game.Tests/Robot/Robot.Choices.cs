namespace Pitchwright.Game.Tests;

/// <summary>What the robot does next.</summary>
internal sealed partial class Robot
{
    /// <summary>Of a hundred times that it could let days pass, how often it looks round first.</summary>
    private const int Curiosity = 12;

    /// <summary>It watches one match in so many to its end, and skips the others.</summary>
    private const int MatchesForOneWatched = 15;

    private static readonly string[] s_words = ["Ada", "Quill", "Marsh", "an", "Øster", "Longbottom-Featherstone"];

    private readonly Dictionary<string, int> _pressed = [];
    private int _stepsToWander;
    private int _stepsAway;

    private void Act(Sight sight)
    {
        if (Stage.Scenes.Active is StartupScene)
            Tap(sight.Front is LoadSaveGamePanel ? Key.Enter : Key.Escape);
        else if (sight.Front is SimpleQuestionPopUp or StartNewGameWarning)
            Tap(Key.Escape);
        else if (sight.Controls.OfType<InputField>().FirstOrDefault(field => field.Text.Length == 0) is { } field && Chance(70))
            Write(field);
        else if (!Surprise(sight))
            Press(Choose(sight));
    }

    private bool Surprise(Sight sight)
    {
        var mayLeave = Controller is not null && !User.ChoosingFirstJob;
        switch (_dice.Range(0, 1000))
        {
            case < 15:
                Tap(Key.Escape);
                return true;
            case < 25:
                Tap(Key.Enter);
                return true;
            case < 27 when mayLeave:
                Note("closes the window");
                Stage.Device.Quit();
                return true;
            case < 28 when mayLeave && Stage.Scenes.Active is HubScene:
                Note("turns the screen");
                Orientation.ChangeOrientation();
                return true;
            case < 90 when sight.Lists.ToList() is [_, ..] lists:
                Stage.Input.MovePointer(Sight.MiddleOf(_dice.Pick(lists)));
                Stage.Input.TurnWheel(new(0, _dice.Range(-8, 4)));
                return true;
            default:
                return false;
        }
    }

    private void InterruptDays()
    {
        if (Screens.Attention.HasFlag(Attention.Calendar))
            Seen.Add(typeof(CalendarDisplay));
        switch (_dice.Range(0, 3000))
        {
            case < 5:
                Tap(Key.Space);
                break;
            case 5:
                Note("closes the window while days pass");
                Stage.Device.Quit();
                break;
        }
    }

    private Control Choose(Sight sight)
    {
        var controls = sight.Controls.Where(control => !(Skips(control) && IsWatching(sight))).DefaultIfEmpty(sight.Controls[0]).ToList();
        if (_stepsToWander-- > 0)
            return Draw(controls, control => control is AdvanceButton ? 0.01f : 1f / MathF.Pow(1 + _pressed.GetValueOrDefault(Sight.KindOf(control)), 2));
        if (controls.OfType<AdvanceButton>().FirstOrDefault() is { } advance && (MyClub is not null || Chance(40)))
        {
            TakeRole();
            (_stepsAway, _stepsToWander) = (0, Chance(Curiosity) ? _dice.Range(5, 60) : 0);
            return _stepsToWander > 0 ? Choose(sight) : advance;
        }

        var hasBusiness = Controller is null || MyClub is null || Controller.NextStep == NextStep.ReadMail;
        if (controls.OfType<RailEntry>().FirstOrDefault(entry => entry.Leads.Screen == ScreenID.Home) is { } home && ++_stepsAway > (hasBusiness ? 6 : 0))
        {
            _stepsAway = 0;
            return home;
        }
        return Draw(controls, Eagerness);
    }

    /// <summary>On its way it goes for what looks like the next thing to do; in a match, for the end of it.</summary>
    private static float Eagerness(Control control) => control switch
    {
        RailEntry or CoinsPill or ProfileSmall => 0.01f,
        RepeatButton => 2,
        PushButton when Skips(control) => 25,
        PushButton { Kind: ButtonKind.Filled } => 30,
        PushButton { Kind: ButtonKind.Danger } => 3,
        PushButton => 10,
        _ => control.FindAbove<ScrollView>() is null ? 1 : 0.3f,
    };

    private bool IsWatching(Sight sight) => sight.Front is ActiveMatch_Panel { IsOver: false } && Matches.Count % MatchesForOneWatched == 1;

    private static bool Skips(Control control) => control is PushButton { Icon: var icon } && Equals(icon, Icons.Fast);

    private void TakeRole()
    {
        if (AsManager && MyClub is not null && !User.PlayingInManagerRole)
            Controller!.ToggleManagerRole();
    }

    private Control Draw(List<Control> controls, Func<Control, float> weigh)
    {
        var weights = controls.ConvertAll(control => weigh(control));
        var draw = _dice.Range(0f, weights.Sum());
        return controls.Where((_, i) => (draw -= weights[i]) <= 0).FirstOrDefault() ?? controls[^1];
    }

    private void Press(Control control)
    {
        var kind = Sight.KindOf(control);
        _pressed[kind] = _pressed.GetValueOrDefault(kind) + 1;
        var (middle, clicks) = (Sight.MiddleOf(control), Chance(4) ? 2 : 1);
        Note($"presses \"{Sight.CaptionOf(control)}\" in {control.FindAbove<BasePanel>()?.Name ?? "the frame"}{(clicks > 1 ? " twice" : "")}");
        for (var click = 1; click <= clicks; click++, Clicks++)
        {
            Stage.Input.PressPointer(middle, clicks: click);
            Stage.Input.ReleasePointer(middle);
            Game.Run();
        }
    }

    private void Write(InputField field)
    {
        var word = _dice.Pick(s_words);
        Note($"types \"{word}\"");
        Stage.Input.Click(field);
        Stage.Input.Type(word);
    }

    private void Tap(Key key)
    {
        Note($"taps {key}");
        Stage.Input.Tap(key);
    }

    private bool Chance(int percent) => _dice.Range(0, 100) < percent;
}
