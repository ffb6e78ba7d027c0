/*
 * Builds the help screen from two fixed tables, one of keys and one of links. Build turns the key
 * rows into lines with KeyLine, passes three facts about saves, the log and the version through
 * Fact, and makes buttons of the links that are not empty. The screen keeps no state of its own:
 * the one outside value is the saves folder given to the constructor, which is put into a text
 * while building.
 */
namespace Pitchwright.Game;

/// <summary>How the game is used and kept, and where its people can be found.</summary>
public sealed class HelpPanel(string savesFolder) : BasePanel
{
    /// <summary>
    /// An empty link gets no button in Build, so emptying a link is enough to take its button away.
    /// The order here is the order of the buttons in their row.
    /// </summary>
    private static readonly (string Term, string Link)[] s_links =
    [
        (ScriptTerms.Facebook, Links.SupportersPage),
        (ScriptTerms.Twitter, Links.ShortPosts),
        (ScriptTerms.Forums, Links.Forum),
        (ScriptTerms.SendFeedback, Links.Feedback),
    ];

    /// <summary>
    /// Both halves are terms for a TermLabel, not finished texts: the first stands on the drawn
    /// key, the second beside it.
    /// </summary>
    private static readonly (string Key, string Term)[] s_keys =
    [
        (ScriptTerms.KeyEnter, ScriptTerms.HelpKeyEnter),
        (ScriptTerms.KeyEscape, ScriptTerms.HelpKeyEscape),
        (ScriptTerms.KeyTab, ScriptTerms.HelpKeyTab),
        (ScriptTerms.KeySpace, ScriptTerms.HelpKeySpace),
        (ScriptTerms.KeyPlusMinus, ScriptTerms.HelpKeyPlusMinus),
        (ScriptTerms.KeyPages, ScriptTerms.HelpKeyPages),
        (ScriptTerms.KeyFullScreen, ScriptTerms.HelpKeyFullScreen),
    ];

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar { Title = ScriptTerms.Help_Support, Back = GoToLastPanel },
            new MiddleColumn(
            [
                new Card { Title = ScriptTerms.HelpKeysTitle, Children = [.. s_keys.Select(KeyLine)] },
                new Card
                {
                    Title = ScriptTerms.HelpSavesTitle,
                    Gap = Space.Page,
                    Children =
                    [
                        Fact(Icons.Save, new TermLabel(ScriptTerms.SavesByThemselves)),
                        Fact(Icons.Load, new Label { Text = Utils.StringFormat(ScriptLocalization.SavesFolder, savesFolder) }),
                        Fact(Icons.Help, new Label { Text = Utils.StringFormat(ScriptLocalization.HelpLogAndVersion, LogFile.Name, Program.Version) }),
                    ],
                },
                new Row
                {
                    Gap = Space.Row,
                    Children =
                    [
                        .. s_links.Where(link => link.Link.Length > 0)
                            .Select(link => new PushButton { Term = link.Term, Grow = 1, Clicked = () => Stage!.Device.OpenLink(link.Link) }),
                    ],
                },
            ]),
        ],
    };

    /// <summary>
    /// The explanation grows and wraps, so a long translation takes more lines instead of pushing
    /// the key aside.
    /// </summary>
    private static Row KeyLine((string Key, string Term) line) => new()
    {
        Gap = Space.Card,
        Align = Align.Centre,
        Children =
        [
            new Element
            {
                // The fixed width of 112 lets the explanations start at the same place in every
                // line, however long the key's name is.
                Size = new(112, 34),
                Firm = true,
                Corners = Corner.Small,
                Background = Theme.Control,
                Border = Theme.Edge,
                Children = [new TermLabel(line.Key) { Weight = FontWeight.Medium, Place = Place.Centre }],
            },
            new TermLabel(line.Term) { Grow = 1, Wrap = true },
        ],
    };

    /// <summary>
    /// Changes the label it is given and then puts it into the row, so the caller has to hand over
    /// a new label for each fact.
    /// </summary>
    private static Row Fact(Sprite icon, Label text)
    {
        (text.Wrap, text.Grow) = (true, 1);
        return new Row { Gap = Space.Card, Align = Align.Centre, Children = [new Image { Sprite = icon, Size = new(22), Tint = Theme.Quiet }, text] };
    }
}
