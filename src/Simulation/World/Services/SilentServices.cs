namespace Pitchwright.Simulation;

/// <summary>
/// Stands in for the services of a career where nobody listens: headless seasons and tests. It changes nothing, answers
/// every question with "no" and, when <see cref="Keep"/> is set, remembers what it was asked.
/// Its answers stand in the files of the services.
/// </summary>
public sealed partial class SilentServices
{
    public static readonly SilentServices Instance = new();

    private readonly List<ServiceCall> _calls = [];

    public bool Keep { get; init; }

    public IReadOnlyList<ServiceCall> Calls => _calls;

    /// <summary>The calls of one operation, in their order.</summary>
    public IEnumerable<ServiceCall> CallsOf(string operation) => _calls.Where(c => c.Operation == operation);

    private bool Heard(string operation, params ReadOnlySpan<object?> arguments)
    {
        if (Keep)
            _calls.Add(new ServiceCall(operation, arguments.ToArray()));
        return false;
    }
}

/// <summary>One thing that the rules asked of a service.</summary>
public sealed record ServiceCall(string Operation, object?[] Arguments);
