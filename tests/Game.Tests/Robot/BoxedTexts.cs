using System.Text.RegularExpressions;

namespace Pitchwright.Game.Tests;

/// <summary>A screen shows one sentence of many. This puts the longest of the others in its place, and finds those that have no room.</summary>
internal sealed partial class BoxedTexts(Tongue tongue)
{
    private const int LongestTried = 6;
    private const int MostAnswers = 4;
    private const string LongName = "Birmingham Corinthians";

    /// <summary>The screen, the file of the texts, which of its keys, and the labels that show them.</summary>
    private static readonly (Type Screen, string File, string Keys, Func<Element, IEnumerable<Label>> Find)[] s_boxes =
    [
        (typeof(TickerTapePopUp), "conversations", "", Speeches),
        (typeof(TickerTapePopUp), "interviews", "", Speeches),
        (typeof(TickerTapePopUp), "buttons", "", NarrowestAnswer),
        (typeof(PhoneCall_Panel), "phone-calls", "", Speeches),
        (typeof(StaffRenewContractPopUp_Panel), "contract-talks", "", Speeches),
        (typeof(MailBox_Panel), "mail-subjects", "^(?!EH_FriendliesB?$)", screen => Within<MailDisplay_Panel>(screen).Where(label => label.MaxLines > 0)),
        (typeof(MailBox_Panel), "buttons", "", screen => Within<MailDisplay_Panel>(screen).Where(label => label.FindAbove<PushButton>() is not null)),
        (typeof(AchievementPanel), "achievements", "^(?!ManagerOfTheMonth$)", screen => Within<AchievementEntry>(screen).Where(label => label.Wrap).Take(1)),
        (typeof(HintsAndTipsPanel), "hints", "^Tips", screen => Within<Element>(screen).Where(label => label.Wrap).Take(1)),
        (typeof(CalendarDisplay), "hints", "^Hints", Within<Hints>),
        (typeof(Newspaper_Panel), "newspaper", "^NewsHeadline", screen => Within<FrontPage>(screen).OrderByDescending(label => label.FontSize).Take(1)),
        (typeof(MatchDayPrePressConference_Panel), "press-before-match", "Qtn$", Speeches),
        (typeof(MatchDayPrePressConference_Panel), "press-before-match", "(Pos|Neg)$", screen => Within<PushButton>(screen).TakeLast(1)),
        (typeof(ActiveMatch_Panel), "commentary", "", Within<CommentaryManager>),
        (typeof(HalfTimePanel), "half-time", "", screen => Within<HalfTimeMsg>(screen).Where(label => label.Wrap)),
        (typeof(EndMatchPanel), "posts", "", screen => Within<SocialMedisTweets>(screen).Where(label => label.Wrap)),
        (typeof(PMPressConference_Panel), "press-after-match", "", Speeches),
    ];

    private readonly HashSet<int> _tried = [];

    /// <summary>The files whose box has not been met yet.</summary>
    public IEnumerable<string> Untried => s_boxes.Where((_, index) => !_tried.Contains(index)).Select(box => box.File);

    /// <summary>Leaves the screen's texts as they were, but a conversation can't be answered afterwards.</summary>
    public List<CutText> Cuts(BasePanel screen)
    {
        var cuts = new List<CutText>();
        foreach (var (index, box) in s_boxes.Index().Where(box => box.Item.Screen == screen.GetType()))
        {
            if (box.Find(screen).ToList() is not [_, ..] labels)
                continue;
            _tried.Add(index);
            var before = labels.ConvertAll(label => label.Runs);
            foreach (var text in Longest(box.File, box.Keys))
            {
                labels.ForEach(label => label.Text = screen is Newspaper_Panel ? Localization.Capitals(text) : text);
                cuts.AddRange(TextRoom.Cuts(screen));
            }
            foreach (var (label, runs) in labels.Zip(before))
                label.Runs = runs;
        }
        return cuts;
    }

    private static IEnumerable<Label> Within<T>(Element screen) where T : Element =>
        screen.FindAll<Label>(evenInactive: false).Where(label => label.FindAbove<T>() is not null);

    private static IEnumerable<Label> Speeches(Element screen) => Within<SpokenText>(screen);

    private static IEnumerable<Label> NarrowestAnswer(Element screen)
    {
        var answers = Enumerable.Range(0, MostAnswers).Select(_ => new PushButton { Text = "…" }).ToList();
        screen.Find<TalkCard>()!.Offer(answers);
        return answers[0].FindAll<Label>();
    }

    /// <summary>The widest texts, and those with the widest words.</summary>
    private IEnumerable<string> Longest(string file, string keys)
    {
        var texts = (
            from line in File.ReadLines(Path.Combine(tongue.Folder, Localization.FirstLanguage, file + ".tsv"))
            let cells = line.Split('\t')
            where Regex.IsMatch(cells[0], keys)
            let text = Utils.StringFormat(Localization.Text(cells[0]), [.. Enumerable.Range(0, 10).Select(place => Example(cells[1], cells[2], place))])
            select (Text: text, Set: new Paragraph([new(text)], new TextStyle(Letter.Body, FontWeight.Regular)))).ToList();
        return texts.OrderByDescending(text => text.Set.Width * text.Set.Lines).Take(LongestTried)
            .Union(texts.OrderByDescending(text => text.Set.WidestWord).Take(LongestTried / 2))
            .Select(text => text.Text);
    }

    private static object Example(string english, string given, int place) =>
        Count().Matches(english).Concat(Goals().Matches(given)).Any(match => match.Groups["place"].Value == $"{place}") ? 25 : LongName;

    [GeneratedRegex(@"\{(?<place>\d+):(?!small)")]
    private static partial Regex Count();

    [GeneratedRegex(@"\{(?<place>\d+)\} (\w+ )?goals")]
    private static partial Regex Goals();
}
