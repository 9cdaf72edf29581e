/*
 * Flattens the client's state into a dictionary from field path to simple value, so that two
 * states can be compared. The constructor starts at the player's data and at the Instance of each
 * manager class. Read stores simple values and passes collections to ReadAll and objects to
 * ReadFields, which both call Read again with a longer path.
 */
using System.Collections;
using System.Reflection;
using ProtoBase;
using Q9Game;

namespace GameLogic.Tests.Session;

/// <summary>Every value in the client's data managers, by its path of fields.</summary>
internal sealed class ClientSnapshot
{
    /// <summary>
    /// DeclaredOnly keeps inherited fields out, because ReadFields visits the base types itself;
    /// that way it also reaches their private fields.
    /// </summary>
    private const BindingFlags c_fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Holds only the objects on the way from the root to the current value, compared by reference.
    /// A cycle ends there, while an object shared by two owners is read under both paths.
    /// </summary>
    private readonly HashSet<object> m_parents = new(ReferenceEqualityComparer.Instance);

    public ClientSnapshot()
    {
        Read(nameof(PlayerData), DataCenterSys.Instance.m_curPlayerData);
        // FlattenHierarchy also finds an Instance property inherited from a generic base class. A
        // class without one gives null, which Read skips.
        foreach (var type in typeof(DataCenterSys).Assembly.GetTypes().Where(IsManager))
            Read(type.Name, type.GetProperty("Instance", BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy)?.GetValue(null));
    }

    /// <summary>The values by path, without zeros and empty texts.</summary>
    public Dictionary<string, object> Values { get; } = [];

    /// <summary>Data managers are the classes named ...DataMgr and those that override OnRoleLogout.</summary>
    private static bool IsManager(Type type) => !type.IsAbstract && (type.Name.EndsWith("DataMgr", StringComparison.Ordinal)
        || type.GetMethod("OnRoleLogout", BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly) is not null);

    private void Read(string path, object? value)
    {
        if (value is null or Delegate or "" or BaseClientData or GameTimer or UIWindowBase)
            return;

        var type = value.GetType();
        if (type.IsPrimitive || type.IsEnum || value is string)
        {
            // False and enum members of value 0 count as zero too, so a field that was never set
            // looks the same as one that was reset.
            if (value is string || Convert.ToDouble(value) != 0)
                Values[path] = value;

            return;
        }

        if (!m_parents.Add(value))
            return;

        // The order matters, since dictionaries and sets are also enumerable. Entries of a
        // dictionary or a set get their key as index, so a different order of insertion doesn't
        // change the paths.
        if (value is IDictionary entries)
            ReadAll(path, entries.Keys.Cast<object>().Select(key => (key, entries[key])));
        else if (value is IReadOnlySet<uint> numbers)
            ReadAll(path, numbers.Select(static number => ((object)number, (object?)true)));
        else if (value is IEnumerable items)
            ReadAll(path, items.Cast<object?>().Select(static (item, index) => ((object)index, item)));
        else if (type.Namespace is "net" or "Q9Game" || type.IsValueType)
            ReadFields(path, value);

        m_parents.Remove(value);
    }

    private void ReadAll(string path, IEnumerable<(object Key, object? Value)> entries)
    {
        foreach (var (key, value) in entries)
            Read($"{path}[{key}]", value);
    }

    private void ReadFields(string path, object owner)
    {
        for (var type = owner.GetType(); type is not null; type = type.BaseType)
        {
            // Fields that refer to a manager are skipped, as it is read under its own name. The
            // backing field "<Values>k__BackingField" becomes "Values" in the path.
            foreach (var field in type.GetFields(c_fields).Where(static field => !IsManager(field.FieldType)))
                Read($"{path}.{field.Name.Replace("k__BackingField", "").Trim('<', '>')}", GetFieldValue(owner, field));
        }
    }

    /// <summary>Returns the field's value. Lists end at the record's count field.</summary>
    private static object? GetFieldValue(object owner, FieldInfo field) =>
        field.CustomAttributes.FirstOrDefault(static tag => tag.AttributeType == typeof(CountAttribute))?.ConstructorArguments[0].Value is string count
            ? ((IEnumerable?)field.GetValue(owner))?.Cast<object>().Take(Convert.ToInt32(owner.GetType().GetField(count)!.GetValue(owner)))
            : field.GetValue(owner);
}
