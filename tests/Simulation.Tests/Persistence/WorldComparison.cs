using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Pitchwright.Simulation.Tests;

/// <summary>
/// Walks two sessions side by side, through every field of everything that hangs on them. A difference is named by the class and the field
/// that holds it. People, clubs and fixtures are paired by their ids, so the order of their lists doesn't count.
/// </summary>
internal sealed partial class WorldComparison(IReadOnlyList<MayDiffer> excuses)
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly Dictionary<Type, Member[]> _fields = [];
    private readonly Dictionary<string, (int Count, string Example)> _differences = [];
    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);
    private readonly Queue<(object Before, object After, string Owner)> _waiting = [];

    /// <summary>One line for each field that differs anywhere.</summary>
    public List<string> Compare(GameSession before, GameSession after)
    {
        Compare(before, after, nameof(GameSession), "");
        while (_waiting.TryDequeue(out var next))
            CompareFields(next.Before, next.After, next.Owner);
        return [.. _differences.Select(found => $"{found.Key} differs {found.Value.Count} times, as in {found.Value.Example}").Order()];
    }

    private void Compare(object? before, object? after, string field, string owner)
    {
        // Nearly all of the millions of fields are plain and equal.
        if (ReferenceEquals(before, after) || IsPlain(before) && before!.Equals(after) || before is Delegate or Signal || IsBlank(before) && IsBlank(after))
            return;

        if (before is null || after is null || IsPlain(before) || AreOfTwoKinds(before, after) || IdOf(before) != IdOf(after))
            Note(field, owner, before, after);
        else if (before is IEnumerable items)
            CompareItems(InOrder(items), InOrder((IEnumerable)after), field, owner);
        else if (before is ITuple || before.GetType().Name == typeof(KeyValuePair<,>).Name)
            CompareItems(PartsOf(before), PartsOf(after), field, owner);
        else if (before.GetType().IsValueType || _seen.Add(before))
            _waiting.Enqueue((before, after, IdOf(before) ?? owner));
    }

    private void CompareItems(List<object?> before, List<object?> after, string field, string owner)
    {
        if (before.Count != after.Count)
        {
            Note(field, owner, $"{before.Count} items", after.Count);
            return;
        }
        foreach (var (one, other) in before.Zip(after))
            Compare(one, other, field, owner);
    }

    private void CompareFields(object before, object after, string owner)
    {
        foreach (var (field, name, excused) in FieldsOf(before.GetType()))
        {
            if (!IsExcused(before, excused))
                Compare(field.GetValue(before), field.GetValue(after), name, owner);
        }
    }

    private void Note(string field, string owner, object? before, object? after) => _differences[field] = _differences.TryGetValue(field, out var found)
        ? (found.Count + 1, found.Example)
        : (1, $"{owner}: {IdOf(before) ?? before ?? "null"} -> {IdOf(after) ?? after ?? "null"}");

    private Member[] FieldsOf(Type type)
    {
        if (_fields.TryGetValue(type, out var known))
            return known;

        var own = from field in type.GetFields(Own)
                  let name = $"{type.Name}.{MadeName().Replace(field.Name, "$1")}"
                  select new Member(field, name, [.. excuses.Where(excuse => excuse.Fields.Contains(name) || excuse.Fields.Contains(type.Name))]);
        return _fields[type] = [.. own, .. type.BaseType is { } parent ? FieldsOf(parent) : []];
    }

    private static bool IsExcused(object holder, MayDiffer[] excuses)
    {
        foreach (var excuse in excuses)
        {
            if (excuse.Of?.Invoke(holder) ?? true)
                return true;
        }
        return false;
    }

    /// <summary>Numbers, truth values, enums, dates and texts.</summary>
    private static bool IsPlain(object? value) => value is IConvertible;

    private static bool AreOfTwoKinds(object before, object after) => before.GetType() != after.GetType() && before is not IEnumerable;

    /// <summary>A record keeps no difference between no text and an empty one.</summary>
    private static bool IsBlank(object? value) => value is null or "";

    private static List<object?> PartsOf(object pair) => [.. pair.GetType().GetFields(Own).Select(field => field.GetValue(pair))];

    private static List<object?> InOrder(IEnumerable items) => items is IDictionary map
        ? [.. map.Keys.Cast<object>().OrderBy(key => IdOf(key) ?? key.ToString(), StringComparer.Ordinal).Select(key => (object)(key, map[key]))]
        : [.. items.Cast<object?>().OrderBy(IdOf, StringComparer.Ordinal)];

    private static string? IdOf(object? value) => value switch
    {
        Player player => $"player {player._pID}",
        Staff member => $"staff {member.StaffID}",
        Club club => $"club {club.ClubID}",
        Fixture fixture => $"fixture {fixture._gameID}",
        _ => null,
    };

    /// <summary>How the compiler names the field behind a property or a parameter.</summary>
    [GeneratedRegex("^<(.+)>.*")]
    private static partial Regex MadeName();

    private sealed record Member(FieldInfo Field, string Name, MayDiffer[] Excuses);
}

/// <summary>Fields, or whole classes, that a load needn't bring back.</summary>
/// <param name="Of">For whom that holds, if not for all.</param>
internal sealed record MayDiffer(string Reason, string[] Fields, Func<object, bool>? Of = null);
