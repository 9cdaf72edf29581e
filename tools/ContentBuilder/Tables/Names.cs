namespace ContentBuilder;

/// <summary>A number in a table may be written as the name that the code has for it: ID_LABEL_COMM_CONFIRM, or ColorQuality.COLOR_LV.</summary>
internal static class Names
{
    /// <summary>Null stands for a name with several values.</summary>
    private static readonly Dictionary<string, long?> s_values = Collect();

    public static long Find(string name) =>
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
