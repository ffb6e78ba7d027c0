using SkiaSharp;

namespace Pitchwright.Game.Tests;

/// <summary>Finds the texts that have no room, as they are drawn just now.</summary>
internal static class TextRoom
{
    /// <summary>Letters don't fill their line to its edges.</summary>
    private const float Slack = 1.5f;

    /// <summary>All that is wrong at and below an element which has come to rest.</summary>
    public static List<CutText> Cuts(Element top)
    {
        top.Stage!.EnsureLayout();
        var seen = Visible(top).ToList();
        var labels = seen.OfType<Label>().Where(label => label.Text.Any(char.IsLetterOrDigit)).ToList();
        var things = labels.Concat<Element>(seen.OfType<PushButton>()).ToLookup(LayerOf);
        return
        [
            .. from label in labels
               let fault = FaultWithin(label) ?? FaultAround(label) ?? Overlap(label, things[LayerOf(label)])
               where fault is not null
               select new CutText(label.Text, fault, label),
            .. seen.OfType<InputField>().Where(CutsPlaceholder).Select(field => new CutText(field.Placeholder, "cut off", field)),
        ];
    }

    /// <summary>What is wrong within a label's own box, wherever that stands or moves.</summary>
    public static string? FaultWithin(Label label) => label switch
    {
        { Shortens: true, LettersThatFit: > 2 } => null,
        { IsCut: true } => label.LettersThatFit > 2 && IsAName(label.Text) ? null : "cut off",
        { BreaksAWord: true } => IsAName(label.Text) ? null : "a word is broken",
        _ => label.TextArea.Height > label.Size.Y + 2 * Slack && label.Text.Any(char.IsLetterOrDigit) ? "higher than its box" : null,
    };

    private static bool IsAName(string text) => GameSession.IsOpen && Names().Any(name => name == text || Localization.Capitals(name) == text);

    private static IEnumerable<string> Names() =>
    [
        User._firstName, User._lastName, $"{User._firstName} {User._lastName}", User.GetFormalName(),
        .. DataManager.Instance.Clubs.Select(club => club.ClubName),
        .. DataManager.Instance.Players.SelectMany(player => new[] { player.PlayerName, player.ShirtName() }),
        .. DataManager.Instance.Staff.Select(member => member.Name),
    ];

    private static IEnumerable<Element> Visible(Element element) =>
        element is { IsLive: true, Opacity: > 0, Scale: { X: not 0, Y: not 0 } } ? element.Children.SelectMany(Visible).Prepend(element) : [];

    /// <summary>A pop-up may cover what lies below it.</summary>
    private static PanelGroup? LayerOf(Element element) => element.FindAbove<BasePanel>()?.GetParentGroup() is { IsPopUp: true } popUps ? popUps : null;

    private static string? FaultAround(Label label)
    {
        var (across, down) = (true, true);
        for (var box = label.Parent; box is not null; box = box.Parent)
        {
            if (box is ScrollView list)
                (across, down) = (across && !list.Horizontal, down && !list.Vertical);
            across &= !IsGlidingDays(box);
            if (box is { Clips: false, Background: null, Border: null, Parent: not null })
                continue;
            var area = Seen(label.TextArea, label, box);
            if (across && (area.Left < -Slack || area.Right > box.Size.X + Slack) || down && (area.Top < -Slack || area.Bottom > box.Size.Y + Slack))
                return box.Parent is null ? "leaves the screen" : box.Clips ? "clipped" : "leaves its box";
        }
        return null;
    }

    private static bool IsGlidingDays(Element box) => box.Children is [CalendarEntry, ..];

    private static string? Overlap(Label label, IEnumerable<Element> neighbours)
    {
        var own = SKRect.Inflate(Unclipped(label), -Slack, -Slack);
        if (own.Width <= 0 || own.Height <= 0)
            return null;
        var onStage = Seen(own, label, label.Stage!.Root);
        var other = neighbours.FirstOrDefault(other => other != label && other != label.FindAbove<PushButton>()
            && Seen(SKRect.Inflate(SKRect.Create(other.Size.X, other.Size.Y), 20, 20), other, label.Stage.Root).IntersectsWith(onStage)
            && Unclipped(other) is { IsEmpty: false } area && Seen(area, other, label).IntersectsWith(own));
        return other is null ? null : $"overlaps \"{Sight.CaptionOf(other)}\"";
    }

    /// <summary>What hasn't been scrolled out of sight, in the element's own measures.</summary>
    private static SKRect Unclipped(Element element)
    {
        var area = element is Label label ? label.TextArea : SKRect.Create(element.Size.X, element.Size.Y);
        for (var box = element.Parent; box is not null; box = box.Parent)
        {
            if (box.Clips)
                area = SKRect.Intersect(area, Seen(SKRect.Create(box.Size.X, box.Size.Y), box, element));
        }
        return area;
    }

    /// <summary>An area of one element in the measures of another.</summary>
    private static SKRect Seen(SKRect area, Element of, Element from)
    {
        var (corner, other) = (from.ToLocal(of.ToStage(new(area.Left, area.Top))), from.ToLocal(of.ToStage(new(area.Right, area.Bottom))));
        return new SKRect(corner.X, corner.Y, other.X, other.Y).Standardized;
    }

    private static bool CutsPlaceholder(InputField field) =>
        new Paragraph([new(field.Placeholder)], new TextStyle(field.FontSize, FontWeight.Regular)).Width > field.Size.X - field.Padding.Width + 0.01f;
}
