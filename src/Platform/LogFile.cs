using System.Globalization;
using System.Text;

namespace Pitchwright.Platform;

/// <summary>
/// Keeps this run's warnings and errors in the data folder, beside those of the run before. When it is full its older half goes.
/// A file that cannot be written stops nothing: the error output has every line too.
/// </summary>
public sealed class LogFile : IDisposable
{
    public const string Name = "log.txt";
    public const string NameBefore = "log-before.txt";
    public const int MostBytes = 512 << 10;

    private const int LongestEntry = 16 << 10;

    private readonly Lock _gate = new();
    private readonly string _path;
    private readonly byte[] _heading;

    /// <param name="heading">Its first line, which always stays.</param>
    public LogFile(string folder, string heading)
    {
        (_path, _heading) = (Path.Combine(folder, Name), Encoding.UTF8.GetBytes(heading + "\n"));
        Try(() =>
        {
            if (File.Exists(_path))
                File.Move(_path, Path.Combine(folder, NameBefore), overwrite: true);
            File.WriteAllBytes(_path, _heading);
        });
        Log.Written += Write;
        AppDomain.CurrentDomain.UnhandledException += WriteCrash;
    }

    public void Dispose()
    {
        Log.Written -= Write;
        AppDomain.CurrentDomain.UnhandledException -= WriteCrash;
    }

    /// <summary>An error that ends the program from another thread passes no catch; the runtime tells only the error output.</summary>
    private void WriteCrash(object sender, UnhandledExceptionEventArgs crash) => Write(LogLevel.Error, $"{crash.ExceptionObject}");

    private void Write(LogLevel level, string message)
    {
        if (level == LogLevel.Info)
            return;
        var entry = string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss} {level}: {message[..Math.Min(message.Length, LongestEntry)]}\n");
        Try(() =>
        {
            File.AppendAllText(_path, entry);
            if (new FileInfo(_path).Length > MostBytes)
                DropOlderHalf();
        });
    }

    private void DropOlderHalf()
    {
        var newer = File.ReadAllBytes(_path).AsSpan(^(MostBytes / 2));
        File.WriteAllBytes(_path, [.. _heading, .. newer[(newer.IndexOf((byte)'\n') + 1)..]]);
    }

    private void Try(Action write)
    {
        try
        {
            lock (_gate)
                write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // There is nowhere left to tell of it.
        }
    }
}
