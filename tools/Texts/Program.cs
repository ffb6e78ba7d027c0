/*
 * Checks the arguments, sorts or marks the folder if asked to, and then reports what is left.
 * Report asks the same Translation that Main has just marked, so its counts include the new marks.
 * The exit code is 2 for a wrong call, 1 while anything is left and 0 when nothing is.
 */
namespace Pitchwright.Texts;

/// <summary>Tells a translator what is left to do in a language. content/texts/README.md describes it.</summary>
internal static class Program
{
    private const string Usage = """
        From the project's folder: dotnet run --project tools/Texts -- FOLDER [sort | done [--changed | KEY...]]
          FOLDER           lists what is missing, what has changed in English, and what is wrong
          sort             sorts the folder's files first
          done             marks the texts that are new as translated from today's English
          done KEY...      marks these too
          done --changed   marks all of them
        """;

    /// <summary>
    /// Relative to the working folder, so a run from elsewhere ends with the usage.
    /// </summary>
    private static readonly string s_english = Path.Combine("content", "texts", Localization.FirstLanguage);

    private static int Main(string[] args)
    {
        if (args is not ([_] or [_, "sort"] or [_, "done", ..]) || !Directory.Exists(args[0]) || !Directory.Exists(s_english))
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        if (args is [_, "sort"])
            Translation.Sort(args[0]);
        // Built after the sort, because the constructor reads the files and would otherwise report
        // the old order.
        var translation = new Translation(args[0], s_english);
        // "--changed" works only as the sole word after done; beside others it is taken for a key,
        // and MarkDone passes over unknown keys.
        if (args is [_, "done", .. var keys])
            translation.MarkDone([.. translation.Unmarked(), .. keys is ["--changed"] ? translation.Changed().Select(line => line.Key) : keys]);
        return Report(translation);
    }

    private static int Report(Translation translation)
    {
        // A key is in at most one of missing, changed and unmarked.
        var (missing, changed, faults, unmarked) = (translation.Missing(), translation.Changed(), translation.Faults(), translation.Unmarked());
        missing.ForEach(line => Print("missing", line));
        changed.ForEach(line => Print("changed", line));
        faults.ForEach(fault => Console.WriteLine("fault\t" + fault));
        Console.WriteLine($"{missing.Count} missing, {changed.Count} changed, {faults.Count} faults, {unmarked.Count} not marked as done");
        return missing.Count + changed.Count + faults.Count + unmarked.Count == 0 ? 0 : 1;
    }

    private static void Print(string what, TextLine english) =>
        Console.WriteLine(string.Join('\t', what, english.File, english.Key, english.Text, english.Note));
}
