/*
 * Draws 25 rows of nine labels over and over in a hidden window, moving the table a little before
 * each frame. Run leaves 120 frames uncounted, times 600 and prints mean, median and a slow
 * outlier. The exit code is 0 if the mean is at most 8 ms.
 */
using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long a frame takes while a full table of text moves across a 1280 x 720 screen.</summary>
public static class TableBench
{
    private const int Rows = 25;
    private const int Warm = 120;
    private const int Frames = 600;

    private static readonly string[] Clubs = ["Saltmarsh Town", "Kingsmoor", "Harrowgate Vale", "Dunbrook Rovers", "Eastwick Albion", "Merrow City"];

    public static int Run(string[] arguments)
    {
        using var window = new GameWindow("Table", hidden: true);
        var stage = new Stage { Device = window };
        var table = stage.Scenes.Open(new Scene { Children = [Table()] }).Children[0];
        window.Connect(stage);

        var times = new double[Frames];
        // Negative numbers are the frames for warming up; they are drawn like the others but have
        // no place in the array.
        for (var i = -Warm; i < Frames; i++)
        {
            // In the counted frames the table goes from -8 to 7 and jumps back: frame 17 gives 1 -
            // 8 = -7. It never stays in place from one frame to the next.
            table.AnchoredPosition = new(0, i % 16 - 8);
            var start = Stopwatch.GetTimestamp();
            window.Frame(stage, 1 / 60f);
            window.Finish();
            if (i >= 0)
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        // Sorted times make the two indexes below meaningful: 300 is the median, and 600 * 99 /
        // 100 = 594 has only five slower frames behind it.
        Array.Sort(times);
        var on = window.HasGraphics ? "GL" : "bitmap";
        Console.WriteLine(
            $"table: {times.Average():0.00} ms a frame, median {times[Frames / 2]:0.00}, slowest of a hundred {times[Frames * 99 / 100]:0.00} ({on})");
        return times.Average() <= 8 ? 0 : 1;
    }

    private static Column Table() => new()
    {
        Padding = Space.Page,
        Background = Theme.Page,
        Children = [.. Enumerable.Range(0, Rows).Select(Row)],
    };

    /// <summary>
    /// The contents follow from the row number alone, so each run draws the same text. Row 3 has 3
    /// * 2 * 7 % 97 = 42 in its second column of figures.
    /// </summary>
    private static Row Row(int number) => new()
    {
        Grow = 1,
        Gap = Space.Row,
        Padding = (Space.Row, 0),
        Background = number % 2 == 0 ? Theme.Card : null,
        Children =
        [
            new Label { Text = $"{number + 1}", Width = 40, Colour = Theme.Quiet },
            new Label { Text = Clubs[number % Clubs.Length], Grow = 1, Weight = FontWeight.Medium },
            .. Enumerable.Range(1, 7).Select(column => new Label { Text = $"{number * column * 7 % 97}", Width = 90, TextAlign = Align.End }),
        ],
    };
}
