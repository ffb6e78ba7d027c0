/*
 * Merges key lists into one generated source file, and writes nothing if a key is listed twice.
 */
using Pitchwright.Terms;

if (args.Length < 2)
{
    Console.Error.WriteLine("usage: Terms OUTPUT.cs KEYS.txt...");
    return 1;
}

var keys = args[1..].SelectMany(File.ReadLines).Where(line => line.Length > 0).Order(StringComparer.Ordinal).ToList();
// Sorting has put equal keys side by side, so comparing neighbours finds them.
var repeated = keys.Where((key, i) => i > 0 && key == keys[i - 1]).ToList();
foreach (var key in repeated)
    Console.Error.WriteLine($"Terms : error TERM01: the key \"{key}\" is listed twice");
if (repeated.Count > 0)
    return 1;

var output = Path.GetFullPath(args[0]);
Directory.CreateDirectory(Path.GetDirectoryName(output)!);
File.WriteAllText(output, TermSource.Write(keys));
return 0;
