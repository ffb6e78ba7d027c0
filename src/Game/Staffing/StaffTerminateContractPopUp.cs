/*
 * Puts the cost of ending a contract before the user and, on his word, passes the request on.
 * SetPerson has to come before the pop-up is shown, since OnShow reads that person's wage, agent
 * and severance from Client.Of. OnAccept closes the pop-up and asks ContractTermination, and if
 * the request is taken it leads to the home screen and shows the board's notice.
 */
namespace Pitchwright.Game;

/// <summary>An agent says what ending his client's contract costs; the user may then ask the board for it.</summary>
public sealed class StaffTerminateContractPopUp : PersonPopUp
{
    private readonly PersonLine _member = new() { Padding = 0, Grow = 1 };
    private readonly Label _compensation = new() { FontSize = Letter.Headline, Weight = FontWeight.Black, Colour = Theme.Poor, TextAlign = Align.End };
    /// <summary>
    /// Set while BuildCard runs, so the card must be built before OnShow makes the agent speak.
    /// </summary>
    private SpokenText _talk = null!;
    private Person _person = null!;

    public void SetPerson(Person person) => _person = person;

    public void OnAccept()
    {
        // A press that comes when the pop-up isn't open does nothing, so it can't send another
        // request.
        if (!IsOpen)
            return;
        Dismiss();
        // When the request is refused the user stays on the screen he was on, and no notice
        // appears here.
        if (!ContractTermination.Request(_person))
            return;
        FindAbove<HubScene>()?.GoTo(ScreenID.Home);
        PanelManager.Instance.ShowBoardsNotice(ScriptLocalization.ReceivedRequest);
    }

    protected override void OnShow()
    {
        var client = Client.Of(_person);
        var wage = Utils.StringFormat(ScriptLocalization.WageHeader, Utils.GetFormattedCurrency(client.Wage));
        // Show has one form for players and one for staff. Whoever is not a Player must be Staff,
        // or the cast throws.
        if (_person is Player player)
            _member.Show(player, wage);
        else
            _member.Show((Staff)_person, wage);
        Face.SetFromSeed(Utils.GetAgentAvatar(client.Agent));
        (Title.Term, Subtitle.Text) = (ScriptTerms.Contract_Termination, $"{Utils.GetAgentName(client.Agent)} · {ScriptLocalization.Agent}");
        _compensation.Text = Utils.GetFormattedCurrency(client.Severance);
        _talk.Say(Utils.StringFormat(ScriptLocalization.TerminateClientContract, _person.GetRemainingContractMonths()));
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Head(),
        _talk = new SpokenText { Speaker = Face, FontSize = 18 },
        new Card
        {
            Children =
            [
                new Row
                {
                    Align = Align.Centre,
                    Children = [_member, new Column { Children = [new Caption(ScriptTerms.TerminationCost) { TextAlign = Align.End }, _compensation] }],
                },
            ],
        },
        Buttons(CancelButton(ScriptTerms.Cancel),
            new PushButton { Term = ScriptTerms.Terminate_Contract, Kind = ButtonKind.Danger, Deliberate = true, Clicked = OnAccept }),
    ];
}
