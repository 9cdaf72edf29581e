namespace Engine;

/// <summary>The 32 layers of scene objects by name: cameras and casts choose among them.</summary>
public static class Layers
{
    private static readonly string[] s_names = new string[32];

    public static void Define(int index, string name) => s_names[index] = name;

    /// <summary>The layer's index; -1 for an unknown name.</summary>
    public static int IndexOf(string name) => Array.IndexOf(s_names, name);

    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
        {
            var index = IndexOf(name);
            mask |= index < 0 ? 0 : 1 << index;
        }

        return mask;
    }
}
