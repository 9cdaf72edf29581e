using System.Collections.Concurrent;
using System.Reflection;

namespace DEditorUIRuntime;

/// <summary>A group of settings in a skill's display data.</summary>
public abstract class DDataPropertyBase
{
    private static readonly ConcurrentDictionary<Type, (FieldInfo Field, bool Shared)[]> s_fields = new();

    /// <summary>Takes over every value of another group of the same class. Groups inside are copied into this one's own.</summary>
    public virtual void Clone(DDataPropertyBase src)
    {
        foreach ((FieldInfo field, bool shared) in s_fields.GetOrAdd(GetType(), FieldsOf))
        {
            object? value = field.GetValue(src);
            if (!shared && value is DDataPropertyBase inner && field.GetValue(this) is DDataPropertyBase own)
                own.Clone(inner);
            else
                field.SetValue(this, value is Array array ? array.Clone() : value);
        }
    }

    private static (FieldInfo Field, bool Shared)[] FieldsOf(Type type) =>
        [.. type.GetFields(BindingFlags.Instance | BindingFlags.Public).Select(field => (field, field.IsDefined(typeof(SharedByClones))))];
}

/// <summary>A group inside another; it is copied with that one.</summary>
public abstract class DSubDataPropertyBase : DDataPropertyBase;

/// <summary>A group of settings that copies have in common.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SharedByClones : Attribute;
