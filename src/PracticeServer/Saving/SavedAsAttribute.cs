using System.Reflection;

namespace PracticeServer;

/// <summary>Name of a record in save files, for a class that was renamed.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SavedAsAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>The record's name in save files: that of the attribute, else the class name.</summary>
    public static string NameOf(Type record) => record.GetCustomAttribute<SavedAsAttribute>()?.Name ?? record.Name;
}
