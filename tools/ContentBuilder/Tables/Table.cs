using System.Collections;
using System.Reflection;

namespace ContentBuilder;

/// <summary>A built table of the client or the battle: its records, and the rows that they were read from.</summary>
/// <param name="FirstColumn">The first column that is a field of the record, or "".</param>
internal sealed record Table(string Name, Type Record, string FirstColumn, List<TableRow> Rows, IList Records)
{
    /// <summary>The integers under a path such as "UpNeedDemand.FashionID", including those in arrays.</summary>
    public static IEnumerable<long> NumbersIn(object record, string path) => ValuesIn(record, path).Select(Convert.ToInt64);

    public static IEnumerable<object> ValuesIn(object record, string path) =>
        path.Split('.').Aggregate<string, IEnumerable<object>>([record], (owners, name) => owners.SelectMany(o => Values(o, name)));

    public static bool HasPath(Type record, string path) => path.Split('.').Aggregate<string, Type?>(record, FieldType) is not null;

    private static IEnumerable<object> Values(object owner, string name) => owner.GetType().GetField(name)!.GetValue(owner) switch
    {
        Array entries => entries.Cast<object>(),
        var value => [value!],
    };

    private static Type? FieldType(Type? owner, string name)
    {
        var type = owner?.GetField(name, BindingFlags.Public | BindingFlags.Instance)?.FieldType;
        return type?.GetElementType() ?? type;
    }
}
