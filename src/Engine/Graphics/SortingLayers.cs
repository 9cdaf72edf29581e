namespace Engine;

/// <summary>The sorting layers, the first criterion of the draw order. The game defines them once, before it creates anything.</summary>
public static class SortingLayers
{
    public const string Default = "Default";

    private static readonly List<string> s_names = [Default];

    public static void Define(params ReadOnlySpan<string> fromBackToFront)
    {
        s_names.Clear();
        s_names.AddRange(fromBackToFront);
    }

    /// <summary>The layer's index from back to front; that of the default layer for an unknown name.</summary>
    public static int IndexOf(string name)
    {
        var index = s_names.IndexOf(name);
        return index >= 0 ? index : Math.Max(0, s_names.IndexOf(Default));
    }

    public static string NameOf(int index) => index >= 0 && index < s_names.Count ? s_names[index] : Default;
}
