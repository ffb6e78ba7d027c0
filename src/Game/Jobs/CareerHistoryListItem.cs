namespace Pitchwright.Game;

/// <summary>One job of the user's career: the club, from when to when, and with what results.</summary>
public sealed class CareerHistoryListItem : Row
{
    public CareerHistoryListItem(QXVUser.ClubRecord record)
    {
        (Gap, Align, Height) = (12, Align.Centre, 68);
        var club = DataManager.Instance.GetClub(record._clubID);
        var badge = new ClubBadge { Size = new(40, 44) };
        badge.SetBadge(club);
        var points = record._leaguePlayed > 0 ? (float)record._points / record._leaguePlayed : 0;
        var results = Utils.StringFormat(
            ScriptLocalization.RecordAtClub, record._played, record._won, record._drawn, record._lost, NumberText.Fixed(points, 2));
        var dates = record._endDate == ""
            ? Utils.StringFormat(ScriptLocalization.JobSince, Day(record._startDate))
            : Utils.StringFormat(ScriptLocalization.JobFromTo, Day(record._startDate), Day(record._endDate));
        Children =
        [
            badge,
            new Column
            {
                Grow = 1,
                Children =
                [
                    new Label { Text = club?.ClubName ?? "", FontSize = 15, Weight = FontWeight.Medium },
                    new Label { Text = dates, FontSize = Letter.Small, Colour = Theme.Quiet },
                    new Label { Text = results, FontSize = 13, Fit = true, SmallestFontSize = 11 },
                ],
            },
        ];
    }

    private static string Day(string stored) => StoredDate.TryParse(stored, out var date) ? DateText.Day(date) : "?";
}
