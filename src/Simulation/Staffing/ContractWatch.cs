namespace Pitchwright.Simulation;

/// <summary>The days on which somebody speaks up about a contract that ends, counted back from the day on which its holder makes up his mind.</summary>
internal enum ContractMark
{
    None,
    Doubt,
    Advice,
    Wish,
    LastCall,
    TooLate,
}

/// <summary>
/// How far the contracts at the user's club have run. A birthday or a new rating moves their marks, so a warning comes on the first day at or past its mark,
/// and once.
/// </summary>
public sealed class ContractWatch
{
    /// <summary>By the ids of those who hold them.</summary>
    internal Dictionary<int, WatchedContract> Contracts { get; set; } = [];

    /// <summary>Whether the user has been asked for a new contract in time.</summary>
    internal bool HasAsked(int id) => Contracts.GetValueOrDefault(id)?.Warned >= ContractMark.Wish;

    internal static ContractMark GetMark(int daysBeforeDeadline) => daysBeforeDeadline switch
    {
        <= -1 => ContractMark.TooLate,
        <= 1 => ContractMark.LastCall,
        <= 30 => ContractMark.Wish,
        <= 35 => ContractMark.Advice,
        <= 65 => ContractMark.Doubt,
        _ => ContractMark.None,
    };

    /// <summary>Goes through all contracts once a day. The mark is asked for by the days left, and the warning says whether it had anything to say.</summary>
    internal void Check<T>(IEnumerable<T> people, Func<T, int> getID, Func<T, int, ContractMark> getMark, Func<T, ContractMark, bool> warn)
        where T : Person
    {
        var contracts = new Dictionary<int, WatchedContract>();
        foreach (var person in people)
        {
            var (id, endYear, daysLeft) = (getID(person), person.GetContractExpiry().Year, person.GetRemainingContractDays());
            var yesterday = Contracts.GetValueOrDefault(id) is { } known && known.EndYear == endYear
                ? known
                : new WatchedContract(endYear, getMark(person, daysLeft + 1), ContractMark.None);
            var mark = getMark(person, daysLeft);
            var isWarned = mark > yesterday.Mark && mark > yesterday.Warned && warn(person, mark);
            contracts[id] = new WatchedContract(endYear, mark, isWarned ? mark : yesterday.Warned);
        }

        Contracts = contracts;
    }
}

/// <summary>The mark that a contract had reached on the last day, and the last that was spoken of.</summary>
internal sealed record WatchedContract(int EndYear, ContractMark Mark, ContractMark Warned);
