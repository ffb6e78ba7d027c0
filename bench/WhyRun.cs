/*
 * Plays a career to the end of the day given as the first argument and prints, for each mail that
 * appears on that day, its type, the day it was sent and the calls that led to it. The mailbox
 * calls back when it changes, and FindRule reads the stack inside that callback, while the sender
 * is still on it.
 */
using System.Diagnostics;
using System.Globalization;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>Which rule sent each mail that bears a date, and who called it: <c>why 2019-07-01</c>.</summary>
internal static class WhyRun
{
    private const int Callers = 4;

    public static int Run(string[] args)
    {
        if (!DateTime.TryParseExact(args.FirstOrDefault(), "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date))
        {
            Console.Error.WriteLine("Say of which day, as in: why 2019-07-01");
            return 2;
        }

        var options = new Options(args);
        var folder = Directory.CreateTempSubdirectory("pitchwright-bench-").FullName;
        var career = new UnseenCareer(folder, (ulong)options.Get("seed", 1), options.Get("club", 43), asManager: options.Get("manager", 0) == 1);
        var told = new HashSet<Mail>();
        MailManager.Instance.MailBoxUpdated.Add(() =>
        {
            // The callback looks through the whole mailbox again each time, so told lets each mail
            // pass only once.
            foreach (var mail in MailManager.Instance.AllMail.Where(mail => mail._appearDate == date && told.Add(mail)))
                Console.WriteLine($"{mail._mailType}, sent on {Today:yyyy-MM-dd}: {string.Join(" < ", FindRule())}");
        });
        career.PlayUntil(date.AddDays(1));
        career.Careers.FinishSaving();
        Directory.Delete(folder, recursive: true);
        return 0;
    }

    /// <summary>
    /// Keeps the frames of the module that holds Mail, innermost first, without the mail manager's
    /// own; frames that have no file name are dropped.
    /// </summary>
    private static IEnumerable<string> FindRule() => new StackTrace(fNeedFileInfo: true).GetFrames()
        .Where(frame => frame.GetMethod()?.Module == typeof(Mail).Module && frame.GetFileName() is { } file
            && !file.EndsWith("MailManager.cs", StringComparison.Ordinal))
        .Take(Callers)
        .Select(frame => $"{Path.GetFileName(frame.GetFileName())}:{frame.GetFileLineNumber()}");
}
