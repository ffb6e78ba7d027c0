namespace Pitchwright.Game.Tests;

/// <summary>The whole game, opened in the stadium scene of a club with money, a third stadium and two steps of seats.</summary>
internal sealed class StadiumGame : IDisposable
{
    public StadiumGame(bool portrait = false, GameWindow? window = null, Action<Club>? prepare = null)
    {
        Game = new HubGame(portrait);
        window?.Connect(Stage);
        Stage.Resize(portrait ? 720 : 1280, portrait ? 1280 : 720);
        var club = MyClub!;
        (club.StadiumLevel, club.FacilitiesLevel, club.TrainingLevel, club.YouthLevel, club.FitnessLevel, club.MedicalLevel) = (12, 3, 4, 3, 4, 6);
        club._financeController.TransferBudget = 90_000_000;
        prepare?.Invoke(club);
        Enter();
    }

    public HubGame Game { get; }

    public Stage Stage => Game.Stage;

    public StadiumController Grounds => PanelManager.Instance.Get<Stadium_Panel>()!.Grounds;

    public AreaLook this[FocusTarget area] => Grounds.Model[area].Look;

    public Stepper Stepper => Stage.Root.FindAll<Stepper>().Single(stepper => stepper.IsLive);

    public void Enter()
    {
        Stage.Scenes.Load((int)SceneID.Stadium);
        Stage.Run(2);
        Game.WaitFor<StadiumScene>();
        Stage.Run(60);
    }

    public void Click(Element element, int times = 1)
    {
        for (var i = 0; i < times; i++)
            Stage.Input.Click(element);
        Stage.Run(80);
    }

    /// <summary>The topmost button whose text contains this.</summary>
    public PushButton Button(string text) => Stage.Root.FindAll<PushButton>().Last(button => button.IsLive && button.Text.Contains(text));

    public void Press(string text, int times = 1) => Click(Button(text), times);

    public void Dispose() => Game.Dispose();
}
