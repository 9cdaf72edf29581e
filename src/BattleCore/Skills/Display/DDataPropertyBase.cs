using System.Collections.Concurrent;
using System.Reflection;

namespace DEditorUIRuntime;

/// <summary>Base of the groups of settings in a skill's display data.</summary>
public abstract class DDataPropertyBase
{
    private static readonly ConcurrentDictionary<Type, (FieldInfo Field, bool Shared)[]> s_fields = new();

    /// <summary>Copies all values from another object of the same class. Nested groups are copied, too, not shared.</summary>
    public virtual void Clone(DDataPropertyBase src)
    {
        foreach ((var field, var shared) in s_fields.GetOrAdd(GetType(), FieldsOf))
        {
            var value = field.GetValue(src);
            if (!shared && value is DDataPropertyBase inner && field.GetValue(this) is DDataPropertyBase own)
                own.Clone(inner);
            else
                field.SetValue(this, value is Array array ? array.Clone() : value);
        }
    }

    private static (FieldInfo Field, bool Shared)[] FieldsOf(Type type) =>
        [.. type.GetFields(BindingFlags.Instance | BindingFlags.Public).Select(field => (field, field.IsDefined(typeof(SharedByClones))))];
}

/// <summary>A nested group, which is copied together with the outer one.</summary>
public abstract class DSubDataPropertyBase : DDataPropertyBase;

/// <summary>Marks a group that copies share instead of copying it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SharedByClones : Attribute;
