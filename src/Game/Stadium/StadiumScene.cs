namespace Pitchwright.Game;

/// <summary>The club's grounds: the model with its bars, over it one card at a time, and the pop-ups in which things are bought.</summary>
public sealed class StadiumScene : PanelScene
{
    protected override bool NeedsCareer => true;

    protected override IEnumerable<PanelGroup> MakeGroups()
    {
        if (MyClub is not { } club)
        {
            Stage!.Scenes.Load((int)SceneID.Unemployment);
            return [];
        }
        var stadium = new Stadium_Panel(club) { m_startActive = true };
        return
        [
            new("Grounds") { m_panels = [stadium] },
            new("Windows") { m_panels = [.. stadium.Windows] },
            SharedPopUps.Alone(new FacilitiesUpgradePopUp(stadium)),
            .. SharedPopUps.Groups(),
        ];
    }

    protected internal override IEnumerable<Element> TitleBarEnd() => [new CoinsPill { Clicked = () => Screens.ShowBuyCoinsPanel(notEnoughCoinsError: false) }];

    protected override bool OnKey(KeyEvent key) => !Panels.IsPopUpActive() && Panels.Get<Stadium_Panel>() is { } stadium && stadium.Steer(key.Key);
}
