using System.Reflection;

namespace PracticeServer;

/// <summary>Keeps the name of a hero's record in save files when its class is renamed.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SavedAsAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>Without the attribute a record is saved under its class's name.</summary>
    public static string NameOf(Type record) => record.GetCustomAttribute<SavedAsAttribute>()?.Name ?? record.Name;
}
