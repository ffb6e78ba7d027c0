using System.Diagnostics;
using System.Globalization;

namespace Pitchwright.Simulation.Tests;

/// <summary>A real program that saves and saves is killed again and again. No save that it spoke of is ever lost.</summary>
public class KillTests
{
    [Fact]
    public void A_program_killed_in_mid_save_twenty_times_loses_nothing_it_had_saved()
    {
        using var folder = new TempFolder();
        var random = new Random(7);
        var last = 0;
        var interrupted = 0;
        for (var kill = 0; kill < 20; kill++)
        {
            using var program = Process.Start(new ProcessStartInfo("dotnet",
                ["exec", typeof(KillTests).Assembly.Location, folder.Path, SavedCareer.FirstWorld])
            { RedirectStandardOutput = true })!;
            var found = Read(program);
            Assert.InRange(found, last, last + 1);
            for (var saves = random.Next(1, 3); saves > 0; saves--)
                last = Read(program);
            SpinWait.SpinUntil(() => Directory.GetDirectories(folder.Path, "*.new").Length > 0, 1000);
            Thread.Sleep(random.Next(25));
            program.Kill();
            while (program.StandardOutput.ReadLine() is { } line)
                last = int.Parse(line, CultureInfo.InvariantCulture);
            program.WaitForExit();
            if (Directory.GetDirectories(folder.Path).Length > Math.Min(last, SaveStore.SaveCount))
                interrupted++;
        }

        Assert.True(interrupted >= 5, $"only {interrupted} of the kills fell into a save");
    }

    private static int Read(Process program) =>
        int.Parse(program.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The program ended by itself."), CultureInfo.InvariantCulture);
}

/// <summary>The program to kill: goes on with the career in a folder, or begins one, and says the number of every save that is done.</summary>
public static class SavingProgram
{
    public static void Main(string[] arguments)
    {
        var career = new SavedCareer(arguments[0], firstWorld: arguments[1]);
        if (career.Careers.IsFirstStart)
            career.Begin();
        else if (career.Load() is { Notice: { } notice })
            throw new InvalidDataException(notice);

        Console.WriteLine(career.Careers.Latest?.SaveNumber ?? 0);
        while (true)
            Console.WriteLine(career.Save().Slot!.SaveNumber);
    }
}
