/*
 * Walks two object graphs in step, depth first, and stops at the first difference. FindDifference
 * picks the comparison by runtime type, and the list and field helpers call it again for each
 * child. On the way back each level puts its index or field name in front, so the error reads as a
 * path. Visited objects aren't remembered, so the graphs must have no cycles.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace BattleCore;

/// <summary>Compares two object graphs field by field and returns the first difference. Dictionaries are ignored; the compared records have none.</summary>
public static class ZorObjectCompare
{
    /// <summary>Whether the objects are equal. If not, the error describes the first difference.</summary>
    public static bool Compare(object? obj1, object? obj2, [NotNullWhen(false)] out string? error)
    {
        error = FindDifference(obj1, obj2);
        return error is null;
    }

    private static string? FindDifference(object? obj1, object? obj2)
    {
        if (ReferenceEquals(obj1, obj2))
            return null;

        if (obj1 is null || obj2 is null)
            return "null compare";

        var type = obj1.GetType();
        if (type != obj2.GetType())
            return $"type compare: {type},{obj2.GetType()}";

        // A struct is compared by its own Equals; its fields aren't walked.
        if (type.IsValueType || obj1 is string)
            return obj1.Equals(obj2) ? null : $"value compare: {obj1}, {obj2}";

        // Must come before the generic check, which would report a Dictionary as a difference.
        if (obj1 is IDictionary)
            return null;

        if (obj1 is IList list1)
            return ListDifference(list1, (IList)obj2, type.IsArray);

        // Lists were handled above, so other generic classes, such as HashSet, count as different
        // unless both sides are the same instance.
        return type.IsGenericType ? "not support" : FieldDifference(type, obj1, obj2);
    }

    private static string? ListDifference(IList list1, IList list2, bool isArray)
    {
        if (list1.Count != list2.Count)
            return isArray ? $"array len compare: {list1.Count},{list2.Count}" : $"list count compare: {list1.Count}, {list2.Count}";

        for (var i = 0; i < list1.Count; i++)
        {
            // A differing third element gives, for example, "[2] value compare: 5, 6".
            if (FindDifference(list1[i], list2[i]) is { } error)
                return $"[{i}] {error}";
        }

        return null;
    }

    private static string? FieldDifference(Type type, object obj1, object obj2)
    {
        // Reflection leaves out private fields declared in base classes, so these aren't compared.
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (FindDifference(field.GetValue(obj1), field.GetValue(obj2)) is { } error)
                return $"{field.Name} {error}";
        }

        return null;
    }
}
