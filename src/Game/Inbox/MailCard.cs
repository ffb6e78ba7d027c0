/*
 * Gives the cards below a letter their plate and the parts to fill it. A derived card makes a head
 * with Head and facts with the Fact helpers, then passes them to Show, which replaces all its
 * children. Until Show is called the plate is empty.
 */
namespace Pitchwright.Game;

/// <summary>What the cards below a letter share: a dark plate with a picture, a name, a rating, and facts in a row.</summary>
public abstract class MailCard : ClickArea
{
    protected MailCard() => (Padding, Corners, Background, Border) = (Space.Card, Corner.Card, Theme.Ink.WithAlpha(0.4f), Theme.Edge);

    protected static Label NameLabel(string name) => new() { Text = name, FontSize = 18, Weight = FontWeight.Bold };

    protected static Label Note(string text) => new() { Text = text, Colour = Theme.Quiet };

    protected static string AgeAndOrigin(Person person, string? role) => $"{role} · {person.GetAge()} · {Localization.Text(person.Nationality)}";

    /// <summary>
    /// The status is left out when it is empty or repeats the text, so nothing is said twice.
    /// </summary>
    protected static Row ClubLine(Club? club, string text, string status)
    {
        var badge = new ClubBadge { Size = new(18, 20), Firm = true };
        badge.SetBadge(club);
        return new Row { Gap = 6, Align = Align.Centre, Children = [badge, Note(status.Length == 0 || status == text ? text : $"{text} · {status}")] };
    }

    /// <summary>
    /// Without a rating the figure is not created at all, and the lines take its room.
    /// </summary>
    protected static Row Head(Element picture, float? rating, params IReadOnlyList<Element> lines) => new()
    {
        Gap = Space.Card,
        Align = Align.Centre,
        Children =
        [
            picture,
            new Column { Grow = 1, Gap = 3, Children = lines },
            .. rating is { } value ? [new Figure(ScriptTerms.Rating) { Grow = 0, Width = 72, Rating = value }] : (Element[])[],
        ],
    };

    /// <summary>
    /// A long value shrinks to fit its column, though not below size 11.
    /// </summary>
    protected static Column Fact(string term, string value) =>
        Fact(term, new Label { Text = value, FontSize = Letter.Lead, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = 11 });

    protected static Column Fact(string term, Element value) => new() { Gap = 2, Children = [new Caption(term), value] };

    /// <summary>Somebody without a club has no wage, which is not to say that he would come for nothing.</summary>
    protected static Column WageFact(int wage) => Fact(ScriptTerms.Weekly_Wage, wage > 0 ? Utils.GetFormattedCurrency(wage) : "-");

    /// <summary>
    /// The club is checked first, so the contract day is asked only of somebody who has one.
    /// </summary>
    protected static Column ContractFact(Person person) =>
        Fact(ScriptTerms.Contract_Expiry, person._currentClub is null ? "-" : DateText.Month(person.GetLastContractDay()));

    /// <summary>
    /// Four facts fill a row and a fifth starts the next. A card with only a head, such as
    /// ClubMailCard, hides the grid.
    /// </summary>
    protected void Show(Row head, params IReadOnlyList<Element> facts) => Children =
    [
        new Column { Gap = Space.Card, Children = [head, new Grid { Columns = 4, Gap = Space.Card, Active = facts.Count > 0, Children = facts }] },
    ];
}
