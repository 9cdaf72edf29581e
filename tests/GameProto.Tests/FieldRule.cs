using System.Reflection;
using ProtoBase;

namespace GameProto.Tests;

/// <summary>What a record's declaration says about one of its fields.</summary>
internal sealed record FieldRule(FieldInfo Field)
{
    private static readonly Dictionary<Type, FieldRule[]> s_rules = [];

    public CountAttribute? Count { get; } = Field.GetCustomAttribute<CountAttribute>();

    public int Limit { get; } = Field.GetCustomAttribute<TextAttribute>()?.Limit ?? 0;

    public int Case { get; } = Field.GetCustomAttribute<CaseAttribute>()?.Select ?? 0;

    public int Slots => Count?.Max ?? Field.GetCustomAttribute<FixedAttribute>()?.Size ?? 0;

    public bool IsOptional => Field.IsDefined(typeof(PresentAttribute));

    public bool IsUnion => Field.IsDefined(typeof(SelectAttribute));

    /// <summary>The field that counts, shows or selects this one.</summary>
    public FieldInfo? Control { get; } = Field.DeclaringType!.GetField(
        Field.GetCustomAttribute<CountAttribute>()?.Count ?? Field.GetCustomAttribute<PresentAttribute>()?.Present
        ?? Field.GetCustomAttribute<SelectAttribute>()?.Selector ?? "");

    public static FieldRule[] Of(Type record)
    {
        lock (s_rules)
        {
            if (!s_rules.TryGetValue(record, out var rules))
            {
                rules = [.. record.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance).Select(field => new FieldRule(field))];
                s_rules.Add(record, rules);
            }

            return rules;
        }
    }

    /// <summary>The field behind a property, "&lt;Name&gt;k__BackingField", is filled by asking the property.</summary>
    public object? ValueOf(object record) =>
        Field.IsPublic ? Field.GetValue(record) : Field.DeclaringType!.GetProperty(Field.Name.Split('<', '>')[1])!.GetValue(record);

    public long ControlOf(object record) => Convert.ToInt64(Control!.GetValue(record));

    public void SetControl(object record, long value) => Control!.SetValue(record, Convert.ChangeType(value, Control.FieldType));

    /// <summary>The alternative that the selector chooses from a union, if any.</summary>
    public FieldRule? Chosen(object record) => Of(Field.FieldType).FirstOrDefault(member => member.Case == ControlOf(record));
}
