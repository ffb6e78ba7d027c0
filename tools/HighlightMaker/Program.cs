namespace Pitchwright.HighlightMaker;

/// <summary>Makes everything that the highlights show, from fixed seeds: players, goals, ground and clips.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        if (arguments is not [var folder])
        {
            Console.Error.WriteLine("Name the folder to write into.");
            return 2;
        }

        var package = new Package(folder);
        var report = "";
        Parallel.Invoke(
            () => report = ClipLibrary.Write(package),
            () => PlayerSets.Write(package),
            () => InGamePage.Write(package),
            () => Grass.Write(package),
            () => Markings.Write(package),
            () => Stadium.Write(package));

        // Written last: the build takes it as the sign that all is there.
        File.WriteAllText(Path.Combine(folder, "report.txt"), report);
        return 0;
    }
}
