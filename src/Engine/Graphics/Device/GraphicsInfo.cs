namespace Engine;

/// <summary>The graphics card and its driver, for reports; empty without a window.</summary>
public static class GraphicsInfo
{
    public static string Name { get; internal set; } = "";

    public static string Vendor { get; internal set; } = "";

    public static string Version { get; internal set; } = "";

    /// <summary>The graphics memory in megabytes; 0 where it is unknown.</summary>
    public static int Memory { get; internal set; }

    public static TextureFormats Formats { get; internal set; }
}

/// <summary>Ways to compress textures that a device can read.</summary>
[Flags]
public enum TextureFormats
{
    None = 0,
    Etc1 = 1,
    Etc2 = 2,
    Astc = 4,
    Pvrtc = 8,
    Dxt1 = 16,
}
