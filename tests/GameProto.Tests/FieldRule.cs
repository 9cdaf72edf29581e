using System.Reflection;
using ProtoBase;

namespace GameProto.Tests;

/// <summary>The declaration of a record's field, read from its attributes.</summary>
internal sealed record FieldRule(FieldInfo Field)
{
    private static readonly Dictionary<Type, FieldRule[]> s_rules = [];

    public CountAttribute? Count { get; } = Field.GetCustomAttribute<CountAttribute>();

    public int Limit { get; } = Field.GetCustomAttribute<TextAttribute>()?.Limit ?? 0;

    public int Case { get; } = Field.GetCustomAttribute<CaseAttribute>()?.Select ?? 0;

    public int Slots => Count?.Max ?? Field.GetCustomAttribute<FixedAttribute>()?.Size ?? 0;

    /// <summary>The type in which a list's count is sent; null for an array.</summary>
    public Type? CountType => Count?.GetType().GenericTypeArguments.FirstOrDefault();

    public Type EntryType => Field.FieldType.GetElementType() ?? Field.FieldType.GenericTypeArguments[0];

    public bool IsOptional => Field.IsDefined(typeof(PresentAttribute));

    public bool IsUnion => Field.IsDefined(typeof(SelectAttribute));

    /// <summary>The field with this one's count, presence flag or selector.</summary>
    public FieldInfo? Control { get; } = Field.DeclaringType!.GetField(
        Field.GetCustomAttribute<CountAttribute>()?.Count ?? Field.GetCustomAttribute<PresentAttribute>()?.Present
        ?? Field.GetCustomAttribute<SelectAttribute>()?.Selector ?? "");

    public static FieldRule[] GetRules(Type record)
    {
        lock (s_rules)
        {
            if (!s_rules.TryGetValue(record, out var rules))
            {
                rules = [.. record.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => new FieldRule(field))];
                s_rules.Add(record, rules);
            }

            return rules;
        }
    }

    /// <summary>Returns an empty entry for a list, with its default values.</summary>
    public object CreateEntry()
    {
        if (EntryType == typeof(string))
            return "";

        var entry = Activator.CreateInstance(EntryType)!;
        EntryType.GetMethod("create", [])?.Invoke(entry, null);
        return entry;
    }

    public long GetControl(object record) => Convert.ToInt64(Control!.GetValue(record));

    public void SetControl(object record, long value) => Control!.SetValue(record, Convert.ChangeType(value, Control.FieldType));

    /// <summary>Returns the union's member that the selector chooses, if any.</summary>
    public FieldRule? GetSelectedMember(object record) => GetRules(Field.FieldType).FirstOrDefault(member => member.Case == GetControl(record));
}
