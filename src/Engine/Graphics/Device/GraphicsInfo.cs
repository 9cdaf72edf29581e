namespace Engine;

/// <summary>What draws the game, for reports; empty without a window.</summary>
public static class GraphicsInfo
{
    public static string Name { get; internal set; } = "";

    public static string Vendor { get; internal set; } = "";

    public static string Version { get; internal set; } = "";
}
