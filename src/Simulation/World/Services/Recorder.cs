namespace Pitchwright.Simulation;

/// <summary>
/// The door and the saves of a career that has no window and no folder: seasons on the bench, tests, the moment between two scenes.
/// It shows and writes nothing and, when <see cref="Keep"/> is set, remembers what it was asked. Its answers stand beside the interfaces.
/// </summary>
public sealed partial class Recorder
{
    /// <summary>Shared by all sessions, as it keeps nothing.</summary>
    public static readonly Recorder Instance = new();

    private readonly List<RecordedCall> _calls = [];

    public bool Keep { get; init; }

    public IReadOnlyList<RecordedCall> Calls => _calls;

    /// <summary>The calls of one operation, in their order.</summary>
    public IEnumerable<RecordedCall> CallsOf(string operation) => _calls.Where(c => c.Operation == operation);

    private void Heard(string operation, params ReadOnlySpan<object?> arguments)
    {
        if (Keep)
            _calls.Add(new RecordedCall(operation, arguments.ToArray()));
    }
}

/// <summary>One thing that the rules asked of the door or of the saves.</summary>
public sealed record RecordedCall(string Operation, object?[] Arguments);
