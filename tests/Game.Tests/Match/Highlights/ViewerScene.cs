namespace Pitchwright.Game.Tests;

/// <summary>A scene of nothing but a highlight viewer.</summary>
internal sealed class ViewerScene(HighlightViewer viewer) : PanelScene
{
    public static Player PlayerWith(int skin, int hairColour, int hairStyle = 1) =>
        new() { _avatarID = new AvatarSeed(0, 0, 0, skin, hairStyle, 0, hairColour, 0, 0).Pack() };

    protected override IEnumerable<PanelGroup> MakeGroups() => [];

    protected override Element Surround(Element screens) => new() { Children = [screens, viewer] };
}
