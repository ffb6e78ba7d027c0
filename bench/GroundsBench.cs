namespace Pitchwright.Bench;

/// <summary>Draws the sheets of all stadiums and other buildings, with GL and without: <c>grounds --to FOLDER</c>.</summary>
public static class GroundsBench
{
    public static int Run(string[] arguments)
    {
        var folder = new Options(arguments).GetText("to") ?? "artifacts/grounds";
        using var window = new GameWindow("Grounds", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        AreaLook[] close =
        [
            new(FocusTarget.Stadium, 1, 2) { SeatingUnderWork = 3 }, new(FocusTarget.Stadium, 2, 3), new(FocusTarget.Stadium, 3, 2),
            new(FocusTarget.Stadium, 4, 3) { SeatingUnderWork = 4 }, new(FocusTarget.Stadium, 5, 4), new(FocusTarget.Stadium, 6) { UnderWork = true },
            new(FocusTarget.Stadium, 7), new(FocusTarget.MedicalCenter, 3) { UnderWork = true },
        ];
        GroundsSheet.Save(Path.Combine(folder, "gl.png"), stage.Graphics);
        GroundsSheet.Save(Path.Combine(folder, "flat.png"), null);
        GroundsSheet.Save(Path.Combine(folder, "close.png"), stage.Graphics, close, columns: 2, width: 880);
        Console.WriteLine($"grounds: three sheets in {folder}");
        return 0;
    }
}
