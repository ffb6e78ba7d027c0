/*
 * Builds the art pack: the makers' drawings go in first, then the SVG files of the source folder,
 * and the pack is saved once at the end. Given a third argument, it also writes each maker's
 * drawing there as SVG.
 */
using Pitchwright.ArtMaker;

if (args.Length < 2)
{
    Console.Error.WriteLine("ArtMaker FOLDER_OF_SVG PACK [FOLDER_FOR_DRAWN_SVG]");
    return 1;
}

var (source, pack, copies) = (args[0], args[1], args.Length > 2 ? args[2] : null);
var packer = new Packer();

void Add(string name, Sketch sketch)
{
    var svg = sketch.Svg();
    packer.Add(name, svg);
    if (copies != null)
    {
        var copy = Path.Combine(copies, name + ".svg");
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        File.WriteAllText(copy, svg);
    }
}

FaceMaker.Add(Add);
HairMaker.Add(Add);
BeardMaker.Add(Add);
ClothesMaker.Add(Add);
KitMaker.Add(Add);
BadgeMaker.Add(source, Add);
TrophyMaker.Add(Add);

// Runs after the makers, so a file named like a drawn one replaces it; kits/3.svg becomes kits/3.
foreach (var file in Directory.EnumerateFiles(source, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
{
    if (Path.GetFileName(Path.GetDirectoryName(file)) == "charges")
        continue;
    packer.Add(Path.ChangeExtension(Path.GetRelativePath(source, file), null).Replace('\\', '/'), File.ReadAllText(file));
}

packer.Save(pack);
Console.WriteLine($"{packer.Count} drawings, {new FileInfo(pack).Length / 1024} KB");
return 0;
