namespace ContentBuilder;

/// <summary>Finds the number for an enumeration's name in a table cell: ID_LABEL_COMM_CONFIRM, or ColorQuality.COLOR_LV.</summary>
internal static class EnumNames
{
    /// <summary>Values by name. Null when enumerations have different values under it.</summary>
    private static readonly Dictionary<string, long?> s_values = Collect();

    public static long GetValue(string name) =>
        !s_values.TryGetValue(name, out var value) ? throw new FormatException($"\"{name}\" is neither a number nor a name in the code")
        : value ?? throw new FormatException($"several enumerations have a \"{name}\": write it with the enumeration before it");

    private static Dictionary<string, long?> Collect()
    {
        var values = new Dictionary<string, long?>();
        foreach (var type in Code.Assemblies.SelectMany(a => a.GetExportedTypes()).Where(t => t.IsEnum))
        {
            foreach (var name in Enum.GetNames(type))
            {
                var value = Convert.ToInt64(Enum.Parse(type, name));
                values[$"{type.Name}.{name}"] = value;
                values[name] = values.TryGetValue(name, out var other) && other != value ? null : value;
            }
        }

        return values;
    }
}
