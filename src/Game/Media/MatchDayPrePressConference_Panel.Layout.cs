using Response = Pitchwright.Simulation.PressQuestion.Response;

namespace Pitchwright.Game;

public sealed partial class MatchDayPrePressConference_Panel
{
    private PressRoom _room = null!;
    private SpokenText introText = null!;
    private Column _answers = null!;
    private Dictionary<Response, PushButton> responseBtns = null!;
    private PushButton skipThroughBtn = null!;

    protected override Element Build()
    {
        var managerAvatar = new Avatar { Size = new(92), Corners = Corner.Card }.Showing(Portrait.Reporter);
        responseBtns = Enum.GetValues<Response>().ToDictionary(response => response, AnswerButton);
        skipThroughBtn = new PushButton { Term = ScriptTerms.Skip, Icon = Icons.Fast, Kind = ButtonKind.Quiet, Firm = true, Clicked = OnClickThrough };
        introText = new SpokenText { Grow = 1, FontSize = 26, LineHeight = 1.35f, Fit = true, Speaker = managerAvatar, SecondsForALetter = timeToNextLetter };
        return _room = new PressRoom
        {
            Proceedings =
            [
                new Row
                {
                    Gap = Space.Card,
                    Align = Align.Centre,
                    Firm = true,
                    Children =
                    [
                        managerAvatar,
                        new Column
                        {
                            Grow = 1,
                            Children =
                            [
                                new Caption(ScriptTerms.PRE_MATCH_PRESS_CONFERENCE) { Colour = Theme.Coins },
                                new TermLabel(ScriptTerms.SportsPress) { FontSize = Letter.Title, Weight = FontWeight.Bold },
                                new Label { Text = MatchPosts.PressHandle, Colour = Theme.Quiet },
                            ],
                        },
                        skipThroughBtn,
                    ],
                },
                introText,
                _answers = new Column { Gap = 10, Firm = true, Children = [.. responseBtns.Values] },
            ],
        };
    }

    private PushButton AnswerButton(Response response) => new() { Height = 54, FontSize = 18, Deliberate = true, Clicked = () => OnResponse(response) };
}
