using static Pitchwright.Bench.SaveBench;

namespace Pitchwright.Bench;

/// <summary>The whole first world on its way through a shared folder on the local disk: as a copy, and as a pack of names.</summary>
internal static class CloudBench
{
    public static int Run(string[] args)
    {
        var top = Directory.CreateTempSubdirectory("pitchwright-bench-");
        try
        {
            return Measure(top.CreateSubdirectory("data").FullName, top.CreateSubdirectory("shared").FullName) ? 0 : 1;
        }
        finally
        {
            top.Delete(recursive: true);
        }
    }

    private static bool Measure(string data, string shared)
    {
        var game = Open(data);
        Finish(game, game.Careers.NewGame());
        QuickCareer.BeginIn(clubID: 43);
        game.Careers.SaveGame();
        game.Careers.FinishSaving();

        var files = new SharedFolder(data);
        files.MoveTo(shared);
        var account = new FolderAccounts(files).Create("bench@example.org", Guid.NewGuid().ToString()).Result;
        var export = NamePacks.ExportNames(files, account.UserId, "All names").Result;
        Directory.CreateDirectory(Path.Combine(shared, "datapacks"));
        Directory.Move(Path.Combine(shared, export.Folder), Path.Combine(shared, export.FreeFolder));
        var pack = NamePacks.FindPublished(files).Result.Single();

        var (cloud, copy) = (new CloudSaves(files, account.UserId), new CloudCopy(CopyState.None));
        var (uploads, loads, imports) = (new List<double>(), new List<double>(), new List<double>());
        for (var run = 0; run < 5; run++)
        {
            uploads.Add(Time(() => copy = cloud.UploadToCloud(game.Careers.Store, game.Careers.Latest!, copy).Result));
            loads.Add(Time(() => Finish(game, game.Careers.LoadCopy(cloud, copy))));
            imports.Add(Time(() => pack.Read().Result.Apply()));
        }
        return Say("upload", uploads, 1000) & Say("load", loads, 2000) & Say("import", imports, 300);
    }
}
